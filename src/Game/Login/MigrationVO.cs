namespace Game.Login;

public class MigrationVO
{
}
