namespace Game.Login;

public class MigrationItemVO
{
}
