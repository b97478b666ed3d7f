namespace Game.Shop.Auctions;

[StartupModel(64)]
public sealed class AuctionProxy() : Proxy("AuctionProxy")
{
    public static AuctionProxy Instance => ProxyManager.GetProxy<AuctionProxy>()!;

    public void GetAuction() =>
        Ask<GetAuctionVO>("AuctionService.getAuction", [], reply => SendNotification(ApplicationFacade.MODULE_AUCTION_PUSH, reply));

    /// <summary>Asked in passing, while the player looks at what is known of the card.</summary>
    public void GetAuctionCard(int id) => Ask<GetAuctionCardVO>(
        "AuctionService.getAuctionCard",
        new() { ["id"] = Utils.IntToString(id) },
        reply => SendNotification(ApplicationFacade.MODULE_AUCTION_GET_CARD, reply),
        inBackground: true);

    public void Bid(int id, int gems) => Ask<AuctionBidVO>(
        "AuctionService.bid",
        new() { ["id"] = Utils.IntToString(id), ["gems"] = Utils.IntToString(gems) },
        reply => SendNotification(ApplicationFacade.MODULE_AUCTION_BID, reply));

    public void ClaimReward() => Ask<ClaimAuctionRewardVO>(
        "AuctionService.claimReward", [], reply => SendNotification(ApplicationFacade.MODULE_AUCTION_CLAIM_REWARD, reply));

    public void GetRewards() => Ask<AuctionRewardsVO>(
        "AuctionService.getRewards", [], reply => SendNotification(ApplicationFacade.MODULE_AUCTION_REWARDS_REP, reply));

    public void GetHistory() => Ask<AuctionHistoryVO>(
        "AuctionService.getHistory", [], reply => SendNotification(ApplicationFacade.MODULE_AUCTION_HISTORY_REP, reply));
}
