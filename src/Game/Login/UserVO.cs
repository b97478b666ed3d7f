namespace Game.Login;

public class UserVO
{
}
