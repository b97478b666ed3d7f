namespace Game.Login.Realms;

/// <summary>A realm and the player's character there.</summary>
public sealed partial class RealmInfo
{
    public int WorldID;
    public string? Language;

    /// <summary>Empty or "-" when the player has no character there.</summary>
    public string? PlayerName;

    public int SecondsSinceLastLogin;
    public EWorldStatus WorldStatus;

    public enum EWorldStatus
    {
        EWS_Disable = 0,
        EWS_Maintenance = 1,
        EWS_Smooth = 2,

        /// <summary>Full: no new characters.</summary>
        EWS_Suspend = 3,
    }
}
