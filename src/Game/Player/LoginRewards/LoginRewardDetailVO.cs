namespace Game.Player.LoginRewards;

/// <summary>The login reward that the player just got.</summary>
public sealed class LoginRewardDetailVO : BaseVO
{
    public RewardVO? secretReward;
}
