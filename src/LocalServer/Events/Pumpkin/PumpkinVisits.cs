using LocalServer.Events.Festivals;

namespace LocalServer.Events.Pumpkin;

/// <summary>What the player has had from the pumpkin in this festival. The day's number is the version of its list of offers.</summary>
public sealed class PumpkinVisits() : ExpiringSection(Line)
{
    private const string Line = "halloween";

    /// <summary>How often each of the offers that come once a festival was taken.</summary>
    public Dictionary<int, int> Taken { get; set; } = [];

    [Action("HalloweenEventService.getAvailable")]
    public static void GetOffers(Request request, JsonObject reply) => Open(request.Player).Describe(request.Player, reply);

    [Action("HalloweenEventService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var player = request.Player;
        var visits = Open(player);
        int id = request.Int("pumpkinId");
        var offer = PumpkinOffer.All.FirstOrDefault(offer => offer.Id == id && !offer.IsGreeting) ?? throw new Refusal(ErrorCode.NotThere);
        Refusal.Unless(visits.IsOpen(player, offer), EventError.OfferUsedUp);

        if (offer.Cost > 0)
            player.Pay(Goods.Item(Festival.Running(player)!.Item, offer.Cost));
        if (offer.IsPerDay)
            player.Section<Today>().Count(offer.Key);
        else
            visits.Taken[id] = visits.Taken.GetValueOrDefault(id) + 1;
        reply["cost"] = offer.Cost;
        reply["rewards"] = RewardRecord.Set(request.World, player.GiveLoot(offer.Key));
        reply["finished"] = visits.IsOpen(player, offer) ? 0 : id;
        if (request.Int("pumpkinVersion") != player.Today)
            reply["syncGDS"] = visits.Describe(player, []);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (Festival.Running(player) is { Key: Line } festival)
            home["halloweenEvent"] = new JsonObject { ["countDown"] = Calendar.At(Line, player.Now).Left(player.Now), ["costItem"] = festival.Item };
    }

    [TakesOver("PumpkinVisits.Day")]
    public static void TakeOver(EarlierDay day)
    {
        if (day.OfToday(day.Section<PumpkinVisits>())?["Taken"] is not { } taken)
            return;
        foreach (var offer in PumpkinOffer.All.Where(offer => offer.IsPerDay))
            day.Player.Section<Today>().Counts[offer.Key] = EarlierDay.Number(taken, $"{offer.Id}");
    }

    private static PumpkinVisits Open(Player player)
    {
        player.Require(Feature.Festivals);
        Calendar.Running(Line, player.Now);
        return player.Section<PumpkinVisits>();
    }

    private bool IsOpen(Player player, PumpkinOffer offer) =>
        offer.IsGreeting || ((offer.Needs is not { } feature || player.HasUnlocked(feature))
            && (offer.IsPerDay ? player.Section<Today>()[offer.Key] : Taken.GetValueOrDefault(offer.Id)) < offer.Times);

    private JsonObject Describe(Player player, JsonObject record)
    {
        record["version"] = player.Today;
        record["toNextDay"] = Calendar.UntilTomorrow(player.Now);
        record["list"] = Wire.List(PumpkinOffer.All.Where(offer => IsOpen(player, offer)).Select(offer => offer.ToJson()));
        return record;
    }
}
