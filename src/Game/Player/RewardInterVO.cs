namespace Game.Player;

public class RewardInterVO
{
}
