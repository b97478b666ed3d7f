namespace Game.Player;

public class LoginRewardVO
{
}
