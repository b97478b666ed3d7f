namespace Game.Shop.Auctions;

[StartupModel(64)]
public class AuctionProxy() : BaseProxy("AuctionProxy")
{
    public static AuctionProxy Instance => ProxyManager.GetProxy<AuctionProxy>()!;

    public void GetAuction() => Ask<GetAuctionVO>(GenDic("AuctionService.getAuction", "api/auction/getauction.php"), ApplicationFacade.MODULE_AUCTION_PUSH);

    /// <summary>Asked in passing, while the player looks at what is known of the card.</summary>
    public void GetAuctionCard(int id)
    {
        Dictionary<string, string?> form = GenDic("AuctionService.getAuctionCard", "api/auction/getauctioncard.php");
        form["id"] = Utils.IntToString(id);
        form["ignoreRetry"] = "true";
        Ask<GetAuctionCardVO>(form, ApplicationFacade.MODULE_AUCTION_GET_CARD);
    }

    public void Bid(int id, int gems)
    {
        Dictionary<string, string?> form = GenDic("AuctionService.bid");
        form["id"] = Utils.IntToString(id);
        form["gems"] = Utils.IntToString(gems);
        Ask<AuctionBidVO>(form, ApplicationFacade.MODULE_AUCTION_BID);
    }

    public void ClaimReward() =>
        Ask<ClaimAuctionRewardVO>(GenDic("AuctionService.claimReward", "api/auction/claimreward.php"), ApplicationFacade.MODULE_AUCTION_CLAIM_REWARD);

    public void GetRewards() =>
        Ask<AuctionRewardsVO>(GenDic("AuctionService.getRewards", "api/auction/getrewards.php"), ApplicationFacade.MODULE_AUCTION_REWARDS_REP);

    public void GetHistory() =>
        Ask<AuctionHistoryVO>(GenDic("AuctionService.getHistory", "api/auction/gethistory.php"), ApplicationFacade.MODULE_AUCTION_HISTORY_REP);

    private void Ask<T>(Dictionary<string, string?> form, string notification) where T : BaseVO =>
        Post<T>(form, reply => SendNotification(notification, reply));
}
