namespace Game.Player;

public class NewLoginRewardVO : BaseVO
{
    public RewardInterVO? newLoginReward;
}
