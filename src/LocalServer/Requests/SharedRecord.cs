namespace LocalServer.Requests;

/// <summary>The records that several subsystems fill together.</summary>
public static class SharedRecord
{
    /// <summary>The player's record, which every reply carries that changed something.</summary>
    public const string PlayerInfo = "playerInfo";

    /// <summary>What the home screen shows: badges, events, count-downs.</summary>
    public const string Home = "home";
}
