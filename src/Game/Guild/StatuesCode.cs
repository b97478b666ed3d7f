namespace Game.Guild;

/// <summary>Where a player stands with guilds.</summary>
public static class StatuesCode
{
    public const int CAN_GREATE_JOIN = 0;
    public const int IN_A_GUILD = 1;
    public const int NEED_LEVEL = 2;
    public const int NEED_GOLD = 3;
}
