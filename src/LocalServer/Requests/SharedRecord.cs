namespace LocalServer.Requests;

/// <summary>The records that several subsystems fill together.</summary>
public static class SharedRecord
{
    /// <summary>The player's record, which every reply carries that changed something.</summary>
    public const string PlayerInfo = "playerInfo";

    /// <summary>What the home screen shows: badges, events, count-downs.</summary>
    public const string Home = "home";

    /// <summary>The reply that opens a member's guild hall: the wars add "warInfo", "timeInfo", "warResult" and "gvgInfo".</summary>
    public const string Guild = "guild";

    /// <summary>The world map. A mode appends its place to the list "maps".</summary>
    public const string WorldMap = "worldMap";

    /// <summary>The same in the nightmare.</summary>
    public const string NightmareMap = "nightmareMap";
}
