namespace Game.Data;

/// <summary>The player's settings and flags on this machine.</summary>
[StartupModel(13)]
public partial class PlayerSettingsProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerSettingsProxy";
}
