namespace Game.Login;

public class LoginVO
{
}
