namespace Game.Shop.Auctions;

public sealed class GetAuctionCardVO : BaseVO
{
    public AuctionCard? card;
}
