namespace Game.Login.Realms;

public class ServerMigrationVO : BaseVO
{
    /// <summary>The gems paid back.</summary>
    public int gems;
}
