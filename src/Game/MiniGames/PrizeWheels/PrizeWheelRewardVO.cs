namespace Game.MiniGames.PrizeWheels;

public sealed class PrizeWheelRewardVO : BaseVO
{
    /// <summary>The range of the winning segment.</summary>
    public int rewardType;

    public int rewardWorldGem;

    /// <summary>What the next spin costs.</summary>
    public int spendGem;
}
