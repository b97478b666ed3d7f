namespace Game.Shop.Auctions;

public class GetAuctionCardVO : BaseVO
{
    public AuctionCard? card;
}
