namespace Game.Login;

public class VerifyCodeParam
{
}
