using LocalServer.Decks;

namespace LocalServer.Upgrades;

public static class DecomposeActions
{
    private const int SummonStone = 4;
    private const int CardShard = 10064;

    [Action("CardDecompositionService.getUserCard")]
    public static void GetCards(Request request, JsonObject reply)
    {
        var player = request.Player;
        var times = player.Section<Decomposing>();
        reply["cards"] = Wire.List(OutsideParties(player).Select(card => card.ToJson(player.World, player.Now)));
        reply["countdown"] = times.TimesLeft > 0 ? 0 : times.Left(player.Now);
        reply["extractCountDown"] = Math.Max(0, player.Section<Extracting>().Next - player.Now);
        reply["sacrifice"] = times.Describe(player);
    }

    [Action("CardDecompositionService.sacrifice")]
    public static void Decompose(Request request, JsonObject reply)
    {
        var player = request.Player;
        var times = player.Section<Decomposing>();
        Refusal.Unless(times.TimesLeft > 0, UpgradeError.NoTimesLeft);
        int stars = player.Spend([request.Int("tarCardGid")])[0].Data.Star;
        times.Done++;

        var yield = Goods.Sum([Goods.Item(SummonStone, Draw(Decomposing.StonesOf(stars))), Goods.Item(CardShard, Draw(Decomposing.ShardsOf(stars)))]);
        player.Give(yield);
        player.Did(Deed.CardDecomposed);
        reply["rewards"] = RewardRecord.List(yield);
        reply["sacrifice"] = times.Describe(player);
        reply["leftTimes"] = times.TimesLeft;
        reply["refreshCountDown"] = times.Left(player.Now);

        int Draw((int Least, int Most) range) => player.Random.Next(range.Least, range.Most + 1);
    }

    /// <summary>An evolved card becomes as many first forms as its evolve level, the fewest that can have gone into it.</summary>
    [Action("CardDecompositionService.extraction")]
    public static void Extract(Request request, JsonObject reply)
    {
        var player = request.Player;
        var extraction = player.Section<Extracting>();
        Refusal.Unless(extraction.Next <= player.Now, UpgradeError.CoolingDown);
        var card = player.Spend([request.Int("tarCardGid")])[0].Data;
        Refusal.Unless(card.EvolveLevel > 1, UpgradeError.NotEvolved);
        player.Pay(Goods.Gold(Extracting.PriceOf(card.Star, card.EvolveLevel)));

        var copies = Goods.Card(card.BaseId, card.EvolveLevel);
        player.Give(copies);
        extraction.Next = player.Now + Extracting.RestSeconds;
        reply["rewards"] = RewardRecord.List([copies]);
        reply["countdown"] = Extracting.RestSeconds;
    }

    [Action("AdServingService.watchAdAddSacrifice")]
    public static void WatchAdvert(Request request, JsonObject reply)
    {
        request.Player.Section<Decomposing>().WatchAdvert();
        request.Player.Did(Deed.AdvertWatched);
    }

    [Action("AdServingService.claimSacrificeCount")]
    public static void ClaimWeekCard(Request request, JsonObject reply) => request.Player.Section<Decomposing>().ClaimWeekCard(request.Player);

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) =>
        home["sacrificeLeft"] = OutsideParties(player).Any(card => !card.IsLockedAt(player.Now)) ? player.Section<Decomposing>().TimesLeft : 0;

    private static IEnumerable<OwnedCard> OutsideParties(Player player)
    {
        var inUse = Parties.CardsInUse(player);
        return player.Section<CardCollection>().Cards.Where(card => !inUse.Contains(card.Gid));
    }
}
