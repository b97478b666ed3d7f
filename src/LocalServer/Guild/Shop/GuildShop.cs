using LocalServer.Inventory;
using LocalServer.Shop.Counters;
using LocalServer.World;

namespace LocalServer.Guild.Shop;

/// <summary>Sells members a few things a day, for friend points, gold or feats. Higher guild levels bring more of them.</summary>
public sealed class GuildShop : LimitedPurchases
{
    private const int ShopIndex = 2;

    private static readonly Ware[] Wares = [.. DataRow.Read(DataFiles.PathOf("Guild", "shop.table"))
        .Select(row => new Ware(row.Number("item"), row["price"], row.Number("daily"), row.Number("level")))];

    /// <summary>What the item list has under "guildItems".</summary>
    public static JsonArray List(Player player) => Wire.List(OnOffer(player).Select(ware => new JsonObject
    {
        ["itemId"] = ware.Item,
        ["normalCost"] = ware.Price,
        ["tag"] = 1,
        ["bought"] = player.Section<GuildShop>().BoughtOf(ware.Item),
        ["purchaselimit"] = ware.Daily,
        ["reward"] = RewardRecord.Entry(player.World, Goods.Item(ware.Item)),
    }));

    [ShopCounter(ShopIndex)]
    public static void Sell(Request request, JsonObject reply, int id, int count)
    {
        var player = request.Player;
        var ware = OnOffer(player).FirstOrDefault(ware => ware.Item == id) ?? throw new Refusal(ItemError.NotForSale);
        var shop = player.Section<GuildShop>();
        int bought = shop.BoughtOf(id) + count;
        Refusal.Unless(bought <= ware.Daily, GuildError.SoldOut);
        player.Pay(ItemShop.PriceOf(ware.Price, count));
        player.Give(Goods.Item(id, count));
        player.Did(Deed.ItemBought, count, id);
        shop.Bought[id] = bought;
        reply["buyItem"] = new JsonObject { ["itemId"] = Goods.Item(id).Kind, ["bought"] = bought, ["purchaselimit"] = ware.Daily };
    }

    private static IEnumerable<Ware> OnOffer(Player player)
    {
        int level = Guilds.Of(player)?.Level ?? 0;
        return Wares.Where(ware => ware.Level <= level);
    }

    private sealed record Ware(int Item, string Price, int Daily, int Level);
}
