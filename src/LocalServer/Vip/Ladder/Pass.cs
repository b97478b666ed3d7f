using LocalServer.Inventory;
using LocalServer.Vip.Gifts;
using LocalServer.World;

namespace LocalServer.Vip.Ladder;

/// <summary>An item that brings VIP time and experience.</summary>
public sealed record Pass(int Item, int Days, int Experience)
{
    private static readonly Pass[] All =
        [.. DataRow.Read(DataFiles.PathOf("Vip", "passes.table")).Select(
            row => new Pass(row.Number("item"), row.Number("days"), row.Number("experience")))];

    private bool IsUsedUp => this == All[0];

    [Action("GameService.getVIPPacks")]
    public static void List(Request request, JsonObject reply)
    {
        reply["items"] = Wire.List(All.Select(pass => new JsonObject
        {
            ["itemId"] = pass.Item,
            ["itemCount"] = request.Player.Section<Backpack>()[pass.Item],
            ["normalCost"] = pass.IsUsedUp ? "gems:-1" : request.World.Item(pass.Item)!.Price,
        }));
        reply["CanClaimGift"] = VipGifts.IsWaiting(request.Player);
        request.SendPlayerInfo();
    }

    /// <summary>The first pass is taken from the backpack, the others are paid for.</summary>
    [Action("GameService.vipBuyVip")]
    public static void Take(Request request, JsonObject reply)
    {
        var player = request.Player;
        var pass = Of(request.Int("itemId"));
        player.Pay(pass.IsUsedUp ? Goods.Item(pass.Item, 1) : ItemShop.PriceOf(request.World.Item(pass.Item)!.Price, 1));
        VipStanding.Add(player, pass.Experience, pass.Days);
    }

    [ItemUse("Vip")]
    public static Goods[] Use(Player player, ItemData item, int count)
    {
        var pass = Of(item.Id);
        VipStanding.Add(player, pass.Experience * count, pass.Days * count);
        return [];
    }

    private static Pass Of(int item) => Array.Find(All, pass => pass.Item == item) ?? throw new Refusal(ErrorCode.NotThere);
}
