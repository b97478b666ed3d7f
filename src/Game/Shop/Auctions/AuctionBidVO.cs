namespace Game.Shop.Auctions;

public class AuctionBidVO : BaseVO
{
    public AuctionCard? card;
    public AuctionReward? reward;
}
