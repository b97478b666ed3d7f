namespace Game.Login.Realms;

public class MigrationParams
{
    public List<int>? saveList;
}
