namespace Game.MiniGames.SnowballFight;

/// <summary>What one cell of the board holds.</summary>
public sealed class FieldVO
{
    private const int SnowField = -1;
    private const int Empty = 0;
    private const int Monster = 2;

    public int land;

    /// <summary>A monster's hit points, the hits that snow still bears, or those that the reward of a cleared cell gives the player.</summary>
    public int HP;

    public int ATK;

    /// <summary>A monster's look.</summary>
    public int icon;

    public int hurtHP;

    /// <summary>The rounds for which a monster still sleeps.</summary>
    public int sleep;

    public List<QuestRewardNewVO>? reward;

    public bool IsAlive => HP > 0;

    public bool IsSnowField => land == SnowField && IsAlive;

    public bool IsMonster => land == Monster && IsAlive;

    public bool IsEmpty => land == Empty;

    public bool IsReward => reward != null;

    public bool InSleep => sleep > 0;
}
