namespace Game.Quests.Dragons;

public sealed class DragonNestItemVO
{
    public int bossId;

    /// <summary>Names its small picture.</summary>
    public int cardId;

    public int battleId;
    public DragonNestStatus status;

    /// <summary>The most victories in a row.</summary>
    public int highCnt;

    // Runs allowed, and runs used.
    public int total;
    public int cnt;

    // What a run costs.
    public int ticketId;
    public int ticketCnt;
}
