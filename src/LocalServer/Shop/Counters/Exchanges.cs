using LocalServer.Inventory;
using LocalServer.MiniGames.Slots;
using LocalServer.World;

namespace LocalServer.Shop.Counters;

/// <summary>The shops that take tokens: the exchange, the slot machine's prizes and the duel shop.</summary>
public sealed class Exchanges : LimitedPurchases
{
    public const int Exchange = 1;
    public const int SlotMachine = 4;
    public const int Duel = 5;

    /// <summary>The calendar's line by which cards change.</summary>
    internal const string Week = "exchangeWeek";

    /// <summary>An entry's id ends in that of its goods, so a list from last week can't buy this week's card.</summary>
    private const int IdsPerLine = 100_000;

    private static readonly DataRow[] Lines = [.. DataRow.Read(DataFiles.PathOf("Shop", "exchanges.table"))];

    public static JsonArray List(Player player, int shop) => Wire.List(
        from ware in WaresOf(player, shop)
        where ware.Goods != Goods.Item(SlotActions.Gem) || SlotActions.SellsGemsTo(player)
        select new JsonObject
        {
            ["exchangeId"] = ware.Id,
            ["normalCost"] = ware.Price,
            ["tag"] = 1,
            ["bought"] = ware.PurchasesOf(player).BoughtOf(ware.Id),
            ["purchaselimit"] = ware.Limit,
            ["isWeekly"] = ware.IsWeekly,
            ["reward"] = RewardRecord.Entry(player.World, ware.Goods),
        });

    [ShopCounter(Exchange)]
    [ShopCounter(SlotMachine)]
    [ShopCounter(Duel)]
    public static void Sell(Request request, JsonObject reply, int id, int count)
    {
        var player = request.Player;
        int shop = request.Int("shopIndex");
        var ware = WaresOf(player, shop).FirstOrDefault(ware => ware.Id == id) ?? throw new Refusal(ShopError.OfferGone);
        Refusal.Unless(ware.Goods != Goods.Item(SlotActions.Gem), ItemError.NotForSale);
        var purchases = ware.PurchasesOf(player);
        int bought = purchases.BoughtOf(id) + count;
        Refusal.Unless(ware.Limit == 0 || bought <= ware.Limit, ShopError.SoldOut);
        player.Pay(ItemShop.PriceOf(ware.Price, count));
        player.Give(ware.Goods with { Count = ware.Goods.Count * count });
        player.Did(Deed.ItemBought, count, ware.Goods.Id);
        purchases.Bought[id] = bought;
        reply["buyItem"] = new JsonObject { ["itemId"] = $"{shop}_{id}", ["bought"] = bought, ["purchaselimit"] = ware.Limit };
    }

    /// <summary>For what is listed here but sold elsewhere, as the slot machine sells its gems.</summary>
    public static Goods PriceOf(Player player, int shop, Goods goods, int count) =>
        ItemShop.PriceOf(WaresOf(player, shop).First(ware => ware.Goods == goods).Price, count);

    /// <summary>The client marks the exchange as new when this number changes.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => home["exchangeshopTimestep"] = WeekOf(player);

    private static long WeekOf(Player player) => Calendar.At(Week, player.Now).Edition;

    private static IEnumerable<Ware> WaresOf(Player player, int shop) =>
        from line in Lines
        where line.Number("shop") == shop && player.Section<Progress>().Level >= line.Number("level")
        let goods = line["goods"] is ['@', .. var table]
            ? Loot.Roll(table, player.Server.Luck("exchange", WeekOf(player), line.Number("id")))[0]
            : Goods.Parse(line["goods"])
        where goods.Type != GoodsType.Equipment || player.HasUnlocked(Feature.Equipment)
        select new Ware(line.Number("id") * IdsPerLine + goods.Id, goods, line["price"], line.Number("limit"), line["per"] == "Week");

    /// <param name="Limit">0 for none.</param>
    /// <param name="IsWeekly">The limit is for a week, not for a day.</param>
    private sealed record Ware(int Id, Goods Goods, string Price, int Limit, bool IsWeekly)
    {
        public LimitedPurchases PurchasesOf(Player player) => IsWeekly ? player.Section<WeeklyExchanges>() : player.Section<Exchanges>();
    }
}
