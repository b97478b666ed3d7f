namespace Game.Login.Realms;

public sealed class RealmSwitchVO : BaseVO
{
    /// <summary>The realm asked for.</summary>
    public int world;

    /// <summary>Not 0 when the switch was made.</summary>
    public int Result;

    public RealmInfo.EWorldStatus WorldStatus;
}
