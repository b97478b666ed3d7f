namespace Game.Shop.Auctions;

public sealed class GetAuctionVO : BaseVO
{
    public List<AuctionCard> cards = [];
    public AuctionReward? reward;

    /// <summary>Seconds until the auction ends.</summary>
    public int countdown;
}
