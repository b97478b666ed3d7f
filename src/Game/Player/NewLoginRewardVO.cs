namespace Game.Player;

public class NewLoginRewardVO
{
}
