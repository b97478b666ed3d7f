using System.Text.Json.Serialization;
using LocalServer.Home;
using LocalServer.Quests;
using LocalServer.Upgrades;
using LocalServer.World;

namespace LocalServer.Events.Boat;

/// <summary>Six cards become one with a star more. What nobody has collected an hour after the event comes by mail.</summary>
public sealed class MagicBoat() : ExpiringSection(Line, after: Calendar.Hour)
{
    public const int CardsPerFusion = 6;

    private const string Line = "boat";
    private const int IconType = 2;
    private const int Fusing = 1;
    private const int Idle = -1;

    private static readonly Dictionary<int, DataRow> Slots =
        DataRow.Read(DataFiles.PathOf("Events", "boat.table")).ToDictionary(slot => slot.Number("star"));

    /// <summary>By the stars of the cards that they make.</summary>
    public Dictionary<int, Fusion> Fusions { get; set; } = [];

    [JsonIgnore]
    public override IEnumerable<Goods> Owed => Fusions.Values.SelectMany(fusion => fusion.Cards);

    /// <summary>Answers after the event too, for a player who is still aboard and collects.</summary>
    [Action("CardService.enterFuseCards")]
    public static void Enter(Request request, JsonObject reply)
    {
        var boat = Of(request.Player);
        var period = Calendar.At(Line, request.Now);
        var edition = Calendar.Line(Line).Of(period.Edition, null);
        reply["star"] = Wire.List(Slots.Keys.Select(star => boat.DescribeSlot(star, request.Now)));
        reply["conf"] = Wire.List(Slots.Select(slot => new JsonObject
        {
            ["star"] = slot.Key,
            ["mat"] = CardsPerFusion,
            ["time"] = slot.Value.Number("seconds"),
            ["gold"] = slot.Value.Number("gold"),
            ["cards"] = Wire.List(CardTables.IdsOf(slot.Key).Select(id => new JsonObject { ["id"] = id, ["weight"] = 1 })),
        }));
        reply["times"] =
            new JsonObject { ["start"] = Wire.Date(edition.Start), ["end"] = Wire.Date(edition.End), ["countdown"] = period.Left(request.Now) };
    }

    [Action("CardService.fuseCards")]
    public static void Fuse(Request request, JsonObject reply)
    {
        var player = request.Player;
        var boat = Of(player);
        int star = request.Int("star");
        int[] gids = request.Ints("gids", most: 2_000);
        Refusal.Unless(Slots.TryGetValue(star, out var slot) && gids.Length % CardsPerFusion == 0, ErrorCode.Malformed);
        Refusal.Unless(!boat.Fusions.ContainsKey(star), EventError.FusionRuns);

        int count = gids.Length / CardsPerFusion;
        int seconds = count * slot.Number("seconds");
        Refusal.Unless(seconds < Calendar.At(Line, request.Now).Left(request.Now), EventError.OutOfTime);
        Refusal.Unless(player.Spend(gids).All(card => card.Data.Star == star - 1), EventError.WrongStars);
        player.Pay(Goods.Gold(count * slot.Number("gold")));
        player.Did(Deed.GamePlayed, count, IconType);

        boat.Fusions[star] = new Fusion { Ready = request.Now + seconds, Cards = Loot.Roll(CardTables.Of(star), request.Random, count) };
    }

    [Action("CardService.getFuseCard")]
    public static void Collect(Request request, JsonObject reply)
    {
        Refusal.Unless(Of(request.Player).Fusions.Remove(request.Int("star"), out var fusion), ErrorCode.NothingToClaim);
        Refusal.Unless(fusion.Ready <= request.Now, EventError.FusionRuns);
        request.Player.Give(fusion.Cards);
    }

    /// <summary>Planned by earlier versions.</summary>
    [OnAgenda("boat.leave")]
    public static void Leave(Turn turn, AgendaEntry entry) => turn.FindOther(entry.Id)?.EndIfOver(typeof(MagicBoat));

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.Events, Line, IconType);

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddToMap(Player player, JsonObject worldMap)
    {
        if (player.HasUnlocked(Feature.Events) && Calendar.At(Line, player.Now) is { IsRunning: true } period)
            MapSite.Add(worldMap, "magicboat", id: "1", name: "MagicShip.window.01", picture: "magicboat")["countdown"] = period.Left(player.Now);
    }

    [Moment("boat.open")]
    public static void Reach(Journey journey) => journey.Attend(Line);

    private static MagicBoat Of(Player player)
    {
        player.Require(Feature.Events);
        return player.Section<MagicBoat>();
    }

    private JsonObject DescribeSlot(int star, long now) => Fusions.TryGetValue(star, out var fusion)
        ? new JsonObject
        {
            ["star"] = star,
            ["status"] = Fusing,
            ["reTime"] = Math.Max(0, fusion.Ready - now),
            ["cards"] = Wire.List(fusion.Cards.Select(cards => new JsonObject { ["id"] = cards.Id, ["cnt"] = cards.Count })),
        }
        : new JsonObject { ["star"] = star, ["status"] = Idle, ["reTime"] = 0 };
}
