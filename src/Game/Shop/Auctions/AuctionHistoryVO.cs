namespace Game.Shop.Auctions;

public sealed class AuctionHistoryVO : BaseVO
{
    public List<AuctionHistoryItemVO> items = [];
}
