namespace Game.Login;

public class MigrationParams
{
    public List<int>? saveList;
}
