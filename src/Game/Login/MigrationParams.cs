namespace Game.Login;

public class MigrationParams
{
}
