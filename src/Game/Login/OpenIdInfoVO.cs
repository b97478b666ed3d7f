namespace Game.Login;

public class OpenIdInfoVO
{
}
