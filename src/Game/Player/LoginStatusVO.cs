namespace Game.Player;

public class LoginStatusVO
{
}
