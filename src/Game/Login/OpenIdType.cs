namespace Game.Login;

public class OpenIdType
{
}
