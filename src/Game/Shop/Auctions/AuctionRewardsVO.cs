namespace Game.Shop.Auctions;

public class AuctionRewardsVO : BaseVO
{
    public List<AuctionReward> rewards = [];
}
