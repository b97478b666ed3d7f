namespace Game.Login;

public class OpenIdLoginRequestVO
{
}
