using LocalServer.Events;
using LocalServer.Vip.Previews;
using LocalServer.World;

namespace LocalServer.MiniGames.Harvest;

/// <summary>Three closed things, one pick. Each edition has its own art and prices; the home screen shows them in turns.</summary>
public static class HarvestActions
{
    internal const int EventType = 1002;

    private const int Options = 3;

    private static readonly Lazy<Dictionary<int, DataRow>> Editions = new(() =>
        DataRow.Read(DataFiles.PathOf("MiniGames", "harvest.table")).ToDictionary(row => row.Number("id")));

    [Action("MiniGameService.getMiniGame")]
    public static void Open(Request request, JsonObject reply)
    {
        var player = request.Player;
        var edition = Describe(request, reply);
        KeepLeftovers(request);
        if (player.HasUnlocked(Feature.MiniGames) && player.IsFirstToday(HarvestBasket.Line))
            request.HandOut(Goods.Item(HarvestBasket.Ticket, edition.Number("tickets")), "mg.harvestMain.daily");
    }

    [Action("MiniGameService.playMiniGame")]
    public static void Play(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.MiniGames);
        var period = EventTime.Running(HarvestBasket.Line, request.Now);
        request.Int("position", least: 1, most: Options);
        bool isBatch = request.Int("batch", most: 1) == 1;
        var edition = Describe(request, reply);
        // A screen that was left open shows the edition before; its things and prices are gone.
        Refusal.Unless(edition == EditionOf(period), EventError.Over);
        var basket = KeepLeftovers(request);

        var tickets = Goods.Item(HarvestBasket.Ticket, edition.Number("tickets"));
        if (isBatch)
            player.Pay(Goods.Gems(edition.Number("batchGems")));
        else
            player.Pay(player.Has(tickets) ? tickets : Goods.Gems(edition.Number("gems")));

        Goods[][] draws =
            [.. Enumerable.Range(0, isBatch ? edition.Number("batch") : Options).Select(_ => Loot.Roll(LootOf(edition), player.Random))];
        reply[isBatch ? "rewards" : "reward"] = Wire.List(draws.Select(draw => RewardRecord.Set(request.World, draw)));
        // In its first hour an edition still finds the basket of the last one, which would end while the player decides.
        basket.Begin(request.Now);
        basket.Draws = [.. draws.Take(isBatch ? draws.Length : 1).Select(draw => Goods.Text(draw))];
        foreach (string _ in basket.Draws)
            player.Did(Deed.GamePlayed, subject: EventType);
    }

    [Action("MiniGameService.keepReward")]
    public static void Keep(Request request, JsonObject reply) => Decide(request, reply, isKept: true);

    [Action("MiniGameService.dismissReward")]
    public static void Discard(Request request, JsonObject reply) => Decide(request, reply, isKept: false);

    [Action("MiniGameService.batchrewards")]
    public static void KeepSome(Request request, JsonObject reply)
    {
        Describe(request, reply);
        var basket = request.Player.Section<HarvestBasket>();
        int[] kept = request.Json<int[]>("saveList");
        Refusal.Unless(basket.Draws.Count > 1, ErrorCode.NothingToClaim);
        Refusal.Unless(kept.All(index => index >= 0 && index < basket.Draws.Count), ErrorCode.Malformed);
        basket.Empty(request.Player, index => kept.Contains(index));
    }

    /// <summary>The client asks with the same id for every edition, so this is the one on the home screen.</summary>
    [RewardPreview(EventType)]
    public static JsonArray Preview(Request request, int eventId) =>
        Loot.DescribeTiers(LootOf(EditionOf(Calendar.At(HarvestBasket.Line, request.Now))));

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (!player.HasUnlocked(Feature.MiniGames) || Calendar.At(HarvestBasket.Line, player.Now) is not { IsRunning: true } period)
            return;
        home["miniGame"] = new JsonObject { ["id"] = EditionOf(period).Number("id"), ["countdown"] = period.Left(player.Now) };
    }

    /// <summary>The first edition's text has no number.</summary>
    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var (id, edition) in Editions.Value)
            texts.Fill("mg.harvestMain.desc" + (id == 1 ? "" : edition["id"]), edition.Number("tickets"), edition.Number("gems"));
    }

    private static DataRow EditionOf(Period period) => Editions.Value[(int)(period.Edition % Editions.Value.Count) + 1];

    private static string LootOf(DataRow edition) => "harvest." + edition["id"];

    private static void Decide(Request request, JsonObject reply, bool isKept)
    {
        Describe(request, reply);
        var basket = request.Player.Section<HarvestBasket>();
        Refusal.Unless(basket.Draws.Count == 1, ErrorCode.NothingToClaim);
        basket.Empty(request.Player, _ => isKept);
    }

    /// <summary>Whoever left without deciding keeps everything.</summary>
    private static HarvestBasket KeepLeftovers(Request request)
    {
        var basket = request.Player.Section<HarvestBasket>();
        if (basket.Draws.Count > 0)
            request.Hint("mg.harvestMain.leftovers");
        basket.Empty(request.Player, _ => true);
        return basket;
    }

    private static DataRow Describe(Request request, JsonObject reply)
    {
        Refusal.Unless(Editions.Value.TryGetValue(request.Int("gameId"), out var edition), ErrorCode.NotThere);
        reply["status"] = 0;
        reply["gems"] = edition.Number("gems");
        reply["token"] = edition.Number("tickets");
        reply["type"] = edition.Number("type");
        reply["banner"] = new OwnedCard { Id = edition.Number("banner") }.ToJson(request.World);
        reply["batch"] = new JsonObject { ["cost"] = edition.Number("batchGems"), ["times"] = edition.Number("batch") };
        return edition;
    }
}
