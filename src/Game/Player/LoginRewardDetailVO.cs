namespace Game.Player;

/// <summary>The login reward that the player just got.</summary>
public class LoginRewardDetailVO : BaseVO
{
    public RewardVO? secretReward;
}
