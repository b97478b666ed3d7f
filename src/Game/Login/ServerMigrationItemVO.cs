namespace Game.Login;

public class ServerMigrationItemVO
{
}
