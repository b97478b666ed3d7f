namespace Game.Shop.Auctions;

public sealed class AuctionRewardsVO : BaseVO
{
    public List<AuctionReward> rewards = [];
}
