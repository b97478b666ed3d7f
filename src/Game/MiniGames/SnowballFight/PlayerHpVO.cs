namespace Game.MiniGames.SnowballFight;

public sealed class PlayerHpVO
{
    public int current;
    public int max;

    /// <summary>What one purchase gives.</summary>
    public int add;

    /// <summary>In gems.</summary>
    public int addPrice;

    public int shield;
}
