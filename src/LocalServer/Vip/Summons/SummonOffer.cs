using LocalServer.Inventory;
using LocalServer.World;

namespace LocalServer.Vip.Summons;

/// <summary>A line of offers.table.</summary>
/// <param name="Line">Its line in the calendar; null for an offer that stays.</param>
public sealed record SummonOffer(
    int Id, string Key, OfferKind Kind, string[] Costs, int Times, bool IsPartial, int Rate, bool AllowsRetry, string? Line, int Page)
{
    private static readonly DataRow[] Tiers = [.. DataRow.Read(DataFiles.PathOf("Vip", "tiers.table"))];

    public static IReadOnlyList<SummonOffer> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Vip", "offers.table")).Select(row => new SummonOffer(
        row.Number("id"), row["key"], row.Choice<OfferKind>("kind"), row["cost"].Split(','), row.Number("times"), row.Number("partial") == 1,
        row.Number("rate"), row.Number("retry") == 1, row["calendar"] == "-" ? null : row["calendar"], row.Number("page")))];

    public static int TierCount => Tiers.Length;

    /// <summary>The step of a tier summon, from 1 on; 0 for other offers.</summary>
    public int Tier { get; private init; }

    /// <summary>What comes on top of a press.</summary>
    public Goods[] Gifts { get; private init; } = [];

    public string Table => Tier == 0 ? $"summon.{Key}" : FormattableString.Invariant($"summon.{Key}.{Tier}");

    /// <summary>The offers that run now, each as it stands for this player.</summary>
    public static IEnumerable<SummonOffer> For(Player player) =>
        All.Where(offer => offer.Line == null || Calendar.At(offer.Line, player.Now).IsRunning).Select(offer => offer.AsFor(player));

    /// <summary>
    /// The running offer of this id and one of these kinds, or a refusal. An edition that has begun since the player got the list
    /// is refused as well, for its steps and prices aren't those on the screen.
    /// </summary>
    public static SummonOffer Require(Player player, int id, params OfferKind[] kinds)
    {
        var offer = All.FirstOrDefault(offer => offer.Id == id && kinds.Contains(offer.Kind)) ?? throw new Refusal(ErrorCode.NotThere);
        bool isOver = (offer.Line != null && !Calendar.At(offer.Line, player.Now).IsRunning)
            || player.Section<Summoner>().KnewEarlier(offer, player.Now);
        Refusal.Unless(!isOver, ErrorCode.NotRunning);
        return offer.AsFor(player);
    }

    /// <summary>A page's text can tell what one summon costs, and how many a press makes at most.</summary>
    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var offer in All.Where(offer => offer.Kind == OfferKind.Plain))
            texts.Fill(FormattableString.Invariant($"gacha.desc.{offer.Id}"), ItemShop.PriceOf(offer.Costs[0], 1).Count, offer.Times);
    }

    public Period PeriodAt(long now) => Line == null ? default : Calendar.At(Line, now);

    public SummonOffer AtTier(int step)
    {
        var row = Tiers[step - 1];
        return this with { Tier = step, Costs = row["cost"].Split(','), Times = row.Number("times"), Gifts = Goods.List(row["rewards"]) };
    }

    /// <summary>Takes what one press costs and says how many summons that is. The client's button adds up the same way.</summary>
    public int Charge(Player player)
    {
        var prices = Array.ConvertAll(Costs, cost => ItemShop.PriceOf(cost, 1));
        for (int paid = 0; paid < Times; paid++)
        {
            int way = Array.FindIndex(prices, player.Has);
            if (way < 0 && IsPartial && paid > 0)
                return paid;
            player.Pay(way < 0 ? prices[^1] : prices[way]);
        }

        return Times;
    }

    private SummonOffer AsFor(Player player) =>
        Kind == OfferKind.Tiers ? AtTier(player.Section<Summoner>().ProgressIn(this, player.Now).Presses % TierCount + 1) : this;
}
