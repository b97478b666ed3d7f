namespace Game.Login;

public class ServerMigrationVO
{
}
