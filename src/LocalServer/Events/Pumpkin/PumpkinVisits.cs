using LocalServer.Events.Festivals;

namespace LocalServer.Events.Pumpkin;

/// <summary>What the player has had from the pumpkin today and in this festival. The day's number is the version of its list of offers.</summary>
public sealed class PumpkinVisits
{
    private const string Line = "halloween";

    public long Day { get; set; }

    /// <summary>How often each offer was taken.</summary>
    public Dictionary<int, int> Taken { get; set; } = [];

    [Action("HalloweenEventService.getAvailable")]
    public static void GetOffers(Request request, JsonObject reply) => Open(request.Player).Describe(request, reply);

    [Action("HalloweenEventService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var player = request.Player;
        var visits = Open(player);
        int id = request.Int("pumpkinId");
        var offer = PumpkinOffer.All.FirstOrDefault(offer => offer.Id == id && !offer.IsGreeting) ?? throw new Refusal(ErrorCode.NotThere);
        Refusal.Unless(visits.IsOpen(offer), EventError.OfferUsedUp);

        if (offer.Cost > 0)
            player.Pay(Goods.Item(Festival.Running(player)!.Item, offer.Cost));
        visits.Taken[id] = visits.Taken.GetValueOrDefault(id) + 1;
        reply["cost"] = offer.Cost;
        reply["rewards"] = RewardRecord.Set(request.World, player.GiveLoot(offer.Key));
        reply["finished"] = visits.IsOpen(offer) ? 0 : id;
        if (request.Int("pumpkinVersion") != visits.Day)
            reply["syncGDS"] = visits.Describe(request, []);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (Festival.Running(player) is { Key: Line } festival)
            home["halloweenEvent"] = new JsonObject { ["countDown"] = Calendar.At(Line, player.Now).Left(player.Now), ["costItem"] = festival.Item };
    }

    private static PumpkinVisits Open(Player player)
    {
        player.Require(Feature.Festivals);
        var period = Calendar.Running(Line, player.Now);
        var visits = player.Section<PumpkinVisits>();
        if (visits.Day != player.Today)
            (visits.Taken, visits.Day) = (visits.Taken.Where(taken => visits.Counts(taken.Key, player, period)).ToDictionary(), player.Today);
        return visits;
    }

    /// <summary>Whether what was taken of this offer still counts today.</summary>
    private bool Counts(int offer, Player player, Period period) =>
        Day == player.Today || (Day >= period.Start / Calendar.Day && PumpkinOffer.All.Any(known => known.Id == offer && !known.IsPerDay));

    private bool IsOpen(PumpkinOffer offer) => offer.IsGreeting || Taken.GetValueOrDefault(offer.Id) < offer.Times;

    private JsonObject Describe(Turn turn, JsonObject record)
    {
        record["version"] = Day;
        record["toNextDay"] = Calendar.UntilTomorrow(turn.Now);
        record["list"] = Wire.List(PumpkinOffer.All.Where(IsOpen).Select(offer => offer.ToJson()));
        return record;
    }
}
