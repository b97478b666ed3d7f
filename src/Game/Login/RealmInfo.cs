namespace Game.Login;

public class RealmInfo
{
}
