namespace Game.Login;

public class SignUpZenfoldReward
{
}
