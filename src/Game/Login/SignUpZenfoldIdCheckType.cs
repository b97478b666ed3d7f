namespace Game.Login;

public class SignUpZenfoldIdCheckType
{
}
