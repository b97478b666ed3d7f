namespace Game.Shop.Auctions;

public sealed class AuctionBidVO : BaseVO
{
    public AuctionCard? card;
    public AuctionReward? reward;
}
