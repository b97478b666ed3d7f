namespace Game.Quests.Sweeps;

/// <summary>A plan of the sweep: its length, its two costs, and the bounds of what it gathers.</summary>
public sealed class CityEventSweepItemVO
{
    public int plan;

    /// <summary>In seconds.</summary>
    public int time;

    public int item1_id = 33;
    public int item1_num = 1000;
    public int item2_id = 34;
    public int item2_num = 1000;

    public int bosscard_min;
    public int bosscard_max;
    public int normalcard_min;
    public int normalcard_max;
    public int score_min;
    public int score_max;
    public int goldenarse_min;
    public int goldenarse_max;

    /// <summary>Score on top.</summary>
    public int coinadd;
}
