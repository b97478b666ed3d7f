namespace Game.Login;

public class RealmsInfosVO
{
}
