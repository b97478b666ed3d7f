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

    /// <summary>The first can't be bought on the VIP screen, so it is there to be used, even if the player has none.</summary>
    private bool IsOnlyUsed => this == All[0];

    [Action("GameService.getVIPPacks")]
    public static void List(Request request, JsonObject reply)
    {
        var backpack = request.Player.Section<Backpack>();
        reply["items"] = Wire.List(All.Select(pass => new JsonObject
        {
            ["itemId"] = pass.Item,
            ["itemCount"] = backpack[pass.Item],
            ["normalCost"] = pass.IsOnlyUsed || backpack[pass.Item] > 0 ? "gems:-1" : request.World.Item(pass.Item)!.Price,
        }));
        reply["CanClaimGift"] = VipGifts.IsWaiting(request.Player);
        request.SendPlayerInfo();
    }

    /// <summary>Whoever uses a pass never pays for one, even when another window has used up the last.</summary>
    [Action("GameService.vipBuyVip")]
    public static void Take(Request request, JsonObject reply)
    {
        var player = request.Player;
        var pass = Of(request.Int("itemId"));
        player.Pay(pass.IsOnlyUsed || request.Flag("isUse") ? Goods.Item(pass.Item, 1) : ItemShop.PriceOf(request.World.Item(pass.Item)!.Price, 1));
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
