using System.Globalization;
using LocalServer.Cards;

namespace LocalServer.Vip.Summons;

/// <summary>An offer as the client's list shows it.</summary>
internal static class OfferRecord
{
    /// <summary>The event type under which the odds of offers are asked for.</summary>
    public const int PreviewType = 1001;

    public const string BoxReward = "summon.box.emptied";

    private const int RateUnit = 10_000;

    /// <summary>An offer whose best cards have no more stars than this is named by its best, any other by its least.</summary>
    private const int HumbleStars = 4;

    public static JsonObject Describe(Request request, SummonOffer offer)
    {
        var groups = Odds.ByStars(request.World.Book<CardBook>(), offer.Table);
        var record = new JsonObject
        {
            ["gachaId"] = offer.Id.ToString(CultureInfo.InvariantCulture),
            ["name"] = request.Fill(FormattableString.Invariant($"gacha.name.{offer.Id}")),
            ["desc"] = request.Fill(FormattableString.Invariant($"gacha.desc.{offer.Id}")),
            ["pic"] = offer.Key,
            ["cost"] = Wire.List(offer.Costs.Select(Cost)),
            ["keepTimes"] = FormattableString.Invariant($"{(offer.IsPartial ? 1 : 0)},{offer.Times}"),
            ["stars"] = groups[0].Key <= HumbleStars ? -groups[0].Key : groups[^1].Key,
            ["targetable"] = offer.Rate > 1,
            ["addRate"] = offer.Rate * RateUnit,
            ["count"] = offer.PeriodAt(request.Now).End is > 0 and long end ? end - request.Now : 0,
            ["tierId"] = offer.Page.ToString(CultureInfo.InvariantCulture),
            ["rewardPreviewId"] = offer.Kind is OfferKind.Box or OfferKind.Wheel ? "" : FormattableString.Invariant($"{PreviewType}_{offer.Id}"),
        };
        if (offer.Kind == OfferKind.Tiers)
            AddTier(request, offer, groups, record);
        else if (offer.Kind == OfferKind.Box)
            AddBox(request, offer, record);
        return record;
    }

    private static JsonObject Cost(string price)
    {
        int colon = price.LastIndexOf(':');
        return new JsonObject { ["costType"] = price[..colon], ["costCount"] = price[(colon + 1)..] };
    }

    private static void AddTier(Request request, SummonOffer offer, List<IGrouping<int, LootChance>> groups, JsonObject record)
    {
        const int greatStars = 6;
        double great = groups.Where(group => group.Key >= greatStars).Sum(group => group.Sum(card => card.Chance));
        record["isTireSommon"] = true;
        record["tierStr"] = request.Fill("gacha.tier.step", offer.Tier, SummonOffer.TierCount);
        record["tierCardName"] = request.Fill("gacha.tier.cards", offer.Times);
        record["tierDropRateStrUp"] = request.Fill("gacha.tier.rate", greatStars, Odds.Percent(great, request.Language));
        record["tierRewards"] = RewardRecord.Entries(request.World, offer.Gifts);
        record["tierCountDown"] = offer.PeriodAt(request.Now).Left(request.Now);
    }

    private static void AddBox(Request request, SummonOffer offer, JsonObject record)
    {
        int left = request.Player.Section<Summoner>().ProgressIn(offer, request.Now).Box.Left(offer.Table);
        record["isBoxGacha"] = true;
        record["canDoGacha"] = left > 0;
        record["leftCardCount"] = left;
        record["finalReward"] = RewardRecord.Entries(request.World, Loot.Preview(BoxReward).Select(chance => chance.Goods));
    }
}
