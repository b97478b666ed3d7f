namespace Game.Login;

public class RealmSwitchVO
{
}
