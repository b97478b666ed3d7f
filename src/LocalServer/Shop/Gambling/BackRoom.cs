using LocalServer.Quests;
using LocalServer.World;

namespace LocalServer.Shop.Gambling;

/// <summary>The smugglers' boat on the world map. It has a few sealed offers for each player, and each is sold once.</summary>
public sealed class BackRoom
{
    public const int RenewalGems = 20;
    public const int FreeRenewalSeconds = 4 * Calendar.Hour;

    private const int OfferCount = 6;
    private const int CardPack = 2;
    private const int Equipment = 4;

    private static readonly Dictionary<int, DataRow> Lines =
        DataRow.Read(DataFiles.PathOf("Shop", "gambling.table")).ToDictionary(line => line.Number("id"));

    public long Renewed { get; set; }

    /// <summary>The lines of the table by offer. No id comes twice, so an outdated list buys nothing.</summary>
    public Dictionary<int, int> Offers { get; set; } = [];

    public int NextId { get; set; } = 1;

    [Action("PirateboatService.getPirateInfo")]
    public static void Enter(Request request, JsonObject reply)
    {
        var room = Of(request.Player);
        if (room.Renewed / Calendar.Day != request.Today)
            room.Renew(request);
        room.Describe(request, reply);
    }

    [Action("PirateboatService.refreshPirateInfo")]
    public static void Refresh(Request request, JsonObject reply)
    {
        var room = Of(request.Player);
        if (room.UntilFreeRenewal(request) > 0)
            request.Player.Pay(Goods.Gems(RenewalGems));
        room.Renew(request);
        room.Describe(request, reply);
    }

    [Action("PirateboatService.buy")]
    public static void Buy(Request request, JsonObject reply)
    {
        var player = request.Player;
        var room = Of(player);
        Refusal.Unless(room.Offers.Remove(request.Int("id"), out int lineId), ShopError.OfferGone);
        var line = Lines[lineId];
        player.Pay(line.Number("gold") > 0 ? Goods.Gold(line.Number("gold")) : Goods.Gems(line.Number("gems")));
        var won = player.GiveLoot(line["loot"], Math.Max(line.Number("count"), 1));
        player.Did(Deed.ItemBought);
        var results = RewardRecord.Entries(request.World, won);
        RewardRecord.Identify(player, results.Select(entry => entry!["card"]));
        reply["results"] = results;
        room.Describe(request, reply);
    }

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddToMap(Player player, JsonObject worldMap)
    {
        if (player.HasUnlocked(Feature.Events))
            MapSite.Add(worldMap, "pirateBoat", id: "1", name: "gamblingshop.title", picture: "pirateBoat")["countdown"] =
                Calendar.UntilTomorrow(player.Now);
    }

    private static BackRoom Of(Player player)
    {
        player.Require(Feature.Events);
        return player.Section<BackRoom>();
    }

    private static JsonObject Describe(int id, DataRow line) => new()
    {
        ["id"] = id,
        ["type"] = line.Number("type"),
        ["star"] = line.Number("star"),
        ["count"] = line.Number("count"),
        ["golds"] = line.Number("gold"),
        ["gems"] = line.Number("gems"),
        ["cards"] = Wire.List(line.Number("type") == CardPack ? Loot.Preview(line["loot"]).Select(chance => chance.Goods.Id) : []),
    };

    private long UntilFreeRenewal(Turn turn) => Math.Max(Renewed + FreeRenewalSeconds - turn.Now, 0);

    /// <summary>What is on offer already comes last. Equipment is only for those who can wear it.</summary>
    private void Renew(Request request)
    {
        bool canWear = request.Player.HasUnlocked(Feature.Equipment);
        int[] lines = [.. Lines.Keys.Where(id => canWear || Lines[id].Number("type") != Equipment)];
        request.Random.Shuffle(lines);
        Offers = lines.OrderBy(Offers.ContainsValue).Take(OfferCount).Order().ToDictionary(_ => NextId++);
        Renewed = request.Now;
    }

    private void Describe(Turn turn, JsonObject reply)
    {
        reply["items"] = Wire.List(Offers.Select(offer => Describe(offer.Key, Lines[offer.Value])));
        reply["refreshCountdown"] = UntilFreeRenewal(turn);
        reply["refreshGems"] = RenewalGems;
    }
}
