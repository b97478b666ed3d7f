namespace Game.Player.LoginRewards;

public class NewLoginRewardVO : BaseVO
{
    public RewardInterVO? newLoginReward;
}
