namespace LocalServer.Players;

/// <summary>Why names, points and daily quests refuse.</summary>
public static class PlayerError
{
    public const int NameUnfit = 13011;
    public const int NameTaken = 13012;
    public const int NoPointsSpent = 13013;
    public const int NoSwapsLeft = 13020;
    public const int NotSwappable = 13021;
}
