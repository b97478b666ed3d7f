namespace Game.Login;

public class VerifyVO
{
}
