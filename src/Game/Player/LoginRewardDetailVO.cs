namespace Game.Player;

public class LoginRewardDetailVO
{
}
