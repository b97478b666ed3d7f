namespace Game.Login;

public class ZIDReLoginViewVO
{
}
