using System.Globalization;
using LocalServer.Shop.Subscriptions;
using LocalServer.World;

namespace LocalServer.Shop.Offers;

/// <summary>A pop-up that tells of something in the game. A player meets one a day at most.</summary>
/// <param name="Triggers">The client's moments at which it may come, a bit each.</param>
public sealed record Promotion(int Id, string Name, int Triggers, string LeadsTo)
{
    private const int None = -1;

    /// <summary>One shows itself a day.</summary>
    private const string Shown = "promotion";

    /// <summary>The minutes after which the client asks again without an occasion.</summary>
    private const int Interval = 30;

    private static readonly Promotion[] All = [.. DataRow.Read(DataFiles.PathOf("Shop", "promotions.table"))
        .Select(row => new Promotion(row.Number("id"), row["name"], row.Number("triggers"), row["leadsTo"]))];

    [Action("GameService.getInterstitialAd", DuringHumanCheck = true)]
    public static void GetAtOccasion(Request request, JsonObject reply) => Choose(request, reply);

    [Action("GameService.getTrigger", DuringHumanCheck = true)]
    public static void GetAtTrigger(Request request, JsonObject reply)
    {
        if (Choose(request, reply) is not { } chosen)
            return;
        reply["triggerFlag"] = 1;
        reply["triggerID"] = chosen.Id.ToString(CultureInfo.InvariantCulture);
    }

    [Action("GameService.trackInterstitialAdClick", DuringHumanCheck = true)]
    public static void Track(Request request, JsonObject reply)
    {
        if (!request.Flag("justView"))
            Follow(request.Player, request.Int("campaignId"));
    }

    [Action("GameService.recordBiTrigger", DuringHumanCheck = true)]
    public static void TrackTrigger(Request request, JsonObject reply) => Follow(request.Player, request.Int("triggerID"));

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["interval_time"] = Interval;

    [TakesOver("Shopper.PromotedOn")]
    public static void TakeOver(EarlierDay day) => day.CountGift<Shopper>(Shown, "PromotedOn");

    private static void Follow(Player player, int id)
    {
        Refusal.Unless(All.Any(promotion => promotion.Id == id), ErrorCode.NotThere);
        player.Section<Shopper>().Followed.Add(id);
    }

    private static Promotion? Choose(Request request, JsonObject reply)
    {
        var player = request.Player;
        var shopper = player.Section<Shopper>();
        int triggers = request.Int("triggerType");
        bool isTheirTurn = Shopper.MeetsPopUps(player) && !BeginnerOffer.IsOpen(player, player.Now) && SpecialOffer.NewsFor(player) == null;
        var chosen = isTheirTurn && player.Section<Today>()[Shown] == 0
            ? Array.Find(All, promotion =>
                (promotion.Triggers & triggers) != 0 && !shopper.Followed.Contains(promotion.Id) && !promotion.IsRunningFor(player))
            : null;
        reply["campaignId"] = chosen?.Id ?? None;
        if (chosen == null)
            return null;
        player.Section<Today>().Count(Shown);
        chosen.Describe(request, reply);
        return chosen;
    }

    /// <summary>Whoever has a card needn't hear of it until it ends.</summary>
    private bool IsRunningFor(Player player) => Name switch
    {
        "monthly" => player.Section<MonthlyCard>().DaysLeft(player) > 0,
        "week" => player.Section<WeekCard>().DaysLeft(player) > 0,
        _ => false,
    };

    private void Describe(Request request, JsonObject reply)
    {
        reply["pic"] = $"promo_{Name}";
        reply["adIconPic"] = $"promo_{Name}_icon";
        reply["adDesc"] = request.World.TextOf($"promotion.{Name}", request.Language);
        reply["adButtonKey"] = request.World.TextOf("promotion.go", request.Language);
        reply["adClickAction"] = "direct";
        reply["adActionParam"] = LeadsTo;
        (reply["iconPositionX"], reply["iconPositionY"]) = (-230, 10);
        (reply["descPositionX"], reply["descPositionY"]) = (140, 50);
        (reply["buttonPositionX"], reply["buttonPositionY"]) = (140, -140);
    }
}
