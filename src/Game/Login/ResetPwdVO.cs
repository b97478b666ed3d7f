namespace Game.Login;

public class ResetPwdVO
{
}
