namespace Game.Shop.Auctions;

[StartupModel(64)]
public class AuctionProxy() : Proxy("AuctionProxy")
{
    public static AuctionProxy Instance => ProxyManager.GetProxy<AuctionProxy>()!;

    public void GetAuction() => Announce<GetAuctionVO>("AuctionService.getAuction", [], ApplicationFacade.MODULE_AUCTION_PUSH);

    /// <summary>Asked in passing, while the player looks at what is known of the card.</summary>
    public void GetAuctionCard(int id) => Announce<GetAuctionCardVO>(
        "AuctionService.getAuctionCard", new() { ["id"] = Utils.IntToString(id) }, ApplicationFacade.MODULE_AUCTION_GET_CARD, inBackground: true);

    public void Bid(int id, int gems) => Announce<AuctionBidVO>(
        "AuctionService.bid", new() { ["id"] = Utils.IntToString(id), ["gems"] = Utils.IntToString(gems) }, ApplicationFacade.MODULE_AUCTION_BID);

    public void ClaimReward() =>
        Announce<ClaimAuctionRewardVO>("AuctionService.claimReward", [], ApplicationFacade.MODULE_AUCTION_CLAIM_REWARD);

    public void GetRewards() =>
        Announce<AuctionRewardsVO>("AuctionService.getRewards", [], ApplicationFacade.MODULE_AUCTION_REWARDS_REP);

    public void GetHistory() =>
        Announce<AuctionHistoryVO>("AuctionService.getHistory", [], ApplicationFacade.MODULE_AUCTION_HISTORY_REP);

    private void Announce<T>(string action, Dictionary<string, string?> parameters, string notification, bool inBackground = false) where T : BaseVO =>
        Ask<T>(action, parameters, reply => SendNotification(notification, reply), inBackground: inBackground);
}
