namespace Game.Shop.Auctions;

public sealed class ClaimAuctionRewardVO : BaseVO
{
    /// <summary>The tier that comes next.</summary>
    public AuctionReward? reward;
}
