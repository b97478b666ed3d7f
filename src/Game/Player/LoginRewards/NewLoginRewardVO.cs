namespace Game.Player.LoginRewards;

public sealed class NewLoginRewardVO : BaseVO
{
    public RewardInterVO? newLoginReward;
}
