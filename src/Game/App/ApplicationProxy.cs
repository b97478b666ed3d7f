namespace Game.App;

/// <summary>The boot's requests, sign-in and the heartbeat.</summary>
[StartupModel(1)]
public partial class ApplicationProxy() : Proxy(NAME)
{
    public const string NAME = "ApplicationProxy";
}
