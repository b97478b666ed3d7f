namespace Game.Login;

public class MobileInfo
{
}
