namespace Game.Platform;

/// <summary>The platform's game service, with the player's identity, achievements and leaderboards. A desktop has none.</summary>
public partial class GoogleGameCenter
{
    private static GoogleGameCenter? instance;

    public static GoogleGameCenter Instance => instance ??= new GoogleGameCenter();

    /// <summary>Whether players can sign in at all.</summary>
    public bool IsAvailable => false;

    public bool IsAuthenticated() => false;

    public string GetAccountName() => "";

    /// <summary>Lets the player sign in.</summary>
    public void ManualAuthenticate() { }

    /// <summary>Shows the service's own quests.</summary>
    public void StartGPGS() { }
}
