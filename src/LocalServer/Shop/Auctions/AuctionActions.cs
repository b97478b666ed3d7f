namespace LocalServer.Shop.Auctions;

public static class AuctionActions
{
    private const int BidsPerCard = 3;
    private const int Claimable = 1;
    private const int Claimed = 2;

    [Action("AuctionService.getAuction")]
    public static void GetAuction(Request request, JsonObject reply)
    {
        var (period, auction) = Open(request);
        var bidders = Auction.Bidders(request);
        reply["cards"] = Wire.List(Lot.Of(request, period.Edition).Select(lot => Describe(request, lot, bidders)));
        reply["reward"] = NextReward(request.Player);
        reply["countdown"] = period.Left(request.Now);
    }

    [Action("AuctionService.getAuctionCard")]
    public static void GetCard(Request request, JsonObject reply) => reply["card"] = Describe(request, LotOf(request), Auction.Bidders(request));

    [Action("AuctionService.bid")]
    public static void PlaceBid(Request request, JsonObject reply)
    {
        var player = request.Player;
        var (period, auction) = Open(request);
        var lot = LotOf(request);
        int gems = request.Int("gems", least: 1, most: lot.MaxBid);
        var own = OwnBids(player, auction, lot);
        Refusal.Unless(own.Count < BidsPerCard, ShopError.NoBidsLeft);
        Refusal.Unless(!own.Contains(gems), ShopError.BidMadeAlready);

        int realmGems = player.PutIn(Goods.Gems(gems)).Where(goods => goods.Id == (int)PlayerValue.RealmGems).Sum(goods => goods.Count);
        auction.Bids.Add(new Bid(lot.Id, player.Uid, player.Section<Profile>().Name, gems, realmGems));
        request.Keep(period.Edition, auction);
        request.Agenda.Plan(period.End, Auction.Closing, (int)period.Edition);
        player.Did(Deed.BidPlaced);
        request.Hint("auction.placed");
        reply["card"] = Describe(request, lot, Auction.Bidders(request));
        reply["reward"] = NextReward(player);
    }

    [Action("AuctionService.claimReward")]
    public static void ClaimReward(Request request, JsonObject reply)
    {
        Open(request);
        request.Player.Give(request.Player.Section<Patronage>().Claim());
        request.Hint("auction.claimed");
        reply["reward"] = NextReward(request.Player);
    }

    [Action("AuctionService.getRewards")]
    public static void GetRewards(Request request, JsonObject reply)
    {
        Open(request);
        reply["rewards"] = Wire.List(Enumerable.Range(0, Patronage.Tiers.Count).Select(tier => Describe(request.Player, tier)));
    }

    [Action("AuctionService.getHistory")]
    public static void GetHistory(Request request, JsonObject reply)
    {
        var (period, _) = Open(request);
        var winners = Enumerable.Range(1, Auction.Remembered)
            .Select(ago => period.Edition - ago)
            .SelectMany(edition => (request.Find<Auction>(edition) ?? new Auction()).Winners(request, edition));
        reply["items"] = Wire.List(winners.Select(winner => new JsonObject
        {
            ["cardId"] = winner.Lot.CardId,
            ["cardLevel"] = 1,
            ["winner"] = winner.Bid.Name,
            ["gems"] = winner.Bid.Gems,
        }));
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        if (player.HasUnlocked(Feature.Auction))
            home["auctionCountdown"] = Calendar.At(Auction.Key, player.Now).Left(player.Now);
    }

    /// <summary>An auction is stored from its first bid on.</summary>
    private static (Period Period, Auction Auction) Open(Request request)
    {
        request.Player.Require(Feature.Auction);
        var period = Calendar.Running(Auction.Key, request.Now);
        return (period, request.Find<Auction>(period.Edition) ?? new Auction());
    }

    private static Lot LotOf(Request request) =>
        Lot.Of(request, Open(request).Period.Edition).FirstOrDefault(lot => lot.Id == request.Int("id")) ?? throw new Refusal(ShopError.OfferGone);

    private static List<int> OwnBids(Player player, Auction auction, Lot lot) =>
        [.. auction.Bids.Where(bid => bid.Lot == lot.Id && bid.Uid == player.Uid).Select(bid => bid.Gems)];

    private static JsonObject Describe(Request request, Lot lot, List<Inhabitant> bidders)
    {
        var (period, auction) = Open(request);
        var own = OwnBids(request.Player, auction, lot);
        double elapsed = (double)(request.Now - period.Start) / (period.End - period.Start);
        return new JsonObject
        {
            ["id"] = lot.Id,
            ["cardId"] = lot.CardId,
            ["cardLevel"] = 1,
            ["maxBid"] = lot.MaxBid,
            ["bidChances"] = BidsPerCard - own.Count,
            ["myBids"] = Wire.List(own),
            ["allBids"] = auction.Bids.Count(bid => bid.Lot == lot.Id) + (int)Math.Ceiling(elapsed * lot.RivalBids(request, bidders).Count),
        };
    }

    private static JsonObject NextReward(Player player) => Describe(player, player.Section<Patronage>().Claimed);

    private static JsonObject Describe(Player player, int index)
    {
        var (tier, patronage) = (Patronage.Tiers[index], player.Section<Patronage>());
        return new JsonObject
        {
            ["curBid"] = patronage.Paid,
            ["tarBid"] = tier.Gems,
            ["status"] = index < patronage.Claimed ? Claimed : patronage.Paid >= tier.Gems ? Claimable : 0,
            ["items"] = RewardRecord.Entries(player.World, tier.Goods),
        };
    }
}
