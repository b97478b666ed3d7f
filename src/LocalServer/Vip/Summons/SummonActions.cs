using System.Globalization;
using LocalServer.Cards;
using LocalServer.Vip.Previews;

namespace LocalServer.Vip.Summons;

public static class SummonActions
{
    private const string Storm = "gachaStorm";

    [Action("GachaService.getGacha")]
    public static void List(Request request, JsonObject reply)
    {
        var offers = SummonOffer.For(request.Player).Where(offer => offer.Kind != OfferKind.Wheel);
        var cardOfTheDay = Loot.Roll("summon.banner", request.Server.Luck("summon.banner", request.Today))[0];
        reply["gacha"] = Wire.List(offers.Select(offer => OfferRecord.Describe(request, offer)));
        reply["banner"] = new JsonArray(new JsonObject { ["card"] = new OwnedCard { Id = cardOfTheDay.Id }.ToJson(request.World) });
        request.SendPlayerInfo();
    }

    [Action("GachaService.doGacha")]
    public static void Summon(Request request, JsonObject reply)
    {
        var player = request.Player;
        var offer = SummonOffer.Require(player, request.Int("gachaId"), OfferKind.Plain, OfferKind.Tiers);
        Press(request, offer, reply);
        if (offer.Kind != OfferKind.Tiers)
            return;

        player.Give(offer.Gifts);
        player.Section<Summoner>().ProgressIn(offer, request.Now).Presses++;
        reply["rewardItems"] = RewardRecord.Entries(request.World, offer.Gifts);
        reply["nextTier"] = OfferRecord.Describe(request, offer.AtTier(offer.Tier % SummonOffer.TierCount + 1));
    }

    /// <summary>The odds are those of the summon that is tried again, whatever target the client names now.</summary>
    [Action("GachaService.doVipGachaRetry")]
    public static void Retry(Request request, JsonObject reply) =>
        request.Player.Section<Summoner>().Retry(request, request.Int("cardId"), reply);

    [Action("GachaService.getTargetGacha")]
    public static void ListTargets(Request request, JsonObject reply)
    {
        var offer = SummonOffer.Require(request.Player, request.Int("gachaId"), OfferKind.Plain, OfferKind.Wheel);
        Refusal.Unless(offer.Rate > 1, ErrorCode.NotThere);
        reply["cardIds"] = Wire.List(CardsOf(offer).Select(id => id.ToString(CultureInfo.InvariantCulture)));
    }

    [Action("GachaService.getGachaEvent")]
    public static void ListRecent(Request request, JsonObject reply) =>
        reply["events"] = Wire.List(request.Player.Section<Summoner>().Recent.Select(entry => entry.ToJson(request.Player.Uid)));

    [RewardPreview(OfferRecord.PreviewType)]
    public static JsonArray? Preview(Request request, int offerId)
    {
        if (!SummonOffer.All.Any(offer => offer.Id == offerId && offer.Kind is OfferKind.Plain or OfferKind.Tiers))
            return null;
        var offer = SummonOffer.Require(request.Player, offerId, OfferKind.Plain, OfferKind.Tiers);
        return Wire.List(Odds.ByStars(request.World.Book<CardBook>(), offer.Table).Select(group => new JsonObject
        {
            ["rare"] = OddsTitles.Of(group),
            ["cardId"] = string.Join(',', group.Select(card => card.Goods.Kind)),
        }));
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var storm = Calendar.At(Storm, player.Now);
        home["gachaStormEndCountdown"] = storm.Left(player.Now);
        home["gachaStormStartCountdown"] = storm.IsRunning ? 0 : Calendar.Next(Storm, player.Now).Until(player.Now);
    }

    /// <summary>Charges one press, draws its cards with the request's target and gives them.</summary>
    internal static int[] Press(Request request, SummonOffer offer, JsonObject reply)
    {
        int target = request.IntOr("targetId", 0);
        Refusal.Unless(target == 0 || (offer.Rate > 1 && CardsOf(offer).Contains(target)), ErrorCode.NotThere);

        var player = request.Player;
        int[] cards =
            [.. Enumerable.Range(0, offer.Charge(player)).Select(_ => Odds.Draw(request.World, offer.Table, request.Random, target, offer.Rate))];
        player.Section<Summoner>().Deliver(request, offer, target, cards, reply);
        return cards;
    }

    private static IEnumerable<int> CardsOf(SummonOffer offer) => Loot.Preview(offer.Table).Select(chance => chance.Goods.Id).Distinct();
}
