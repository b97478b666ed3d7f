namespace Game.Shop.Auctions;

public class AuctionHistoryVO : BaseVO
{
    public List<AuctionHistoryItemVO> items = [];
}
