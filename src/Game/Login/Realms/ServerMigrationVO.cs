namespace Game.Login.Realms;

public sealed class ServerMigrationVO : BaseVO
{
    /// <summary>The gems paid back.</summary>
    public int gems;
}
