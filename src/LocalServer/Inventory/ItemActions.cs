using LocalServer.Guild.Shop;
using LocalServer.Shop.Counters;

namespace LocalServer.Inventory;

public static class ItemActions
{
    public const int MostAtOnce = 999;
    private const int MostToSell = 9999;
    public const int MostToFuse = 99;

    private static readonly Dictionary<string, ItemEffect> Effects =
        Marked.Methods<ItemUseAttribute, ItemEffect>().ToDictionary(entry => entry.Mark.Kind, entry => entry.Run);

    private static readonly Dictionary<int, Sale> Counters =
        Marked.Methods<ShopCounterAttribute, Sale>().ToDictionary(entry => entry.Mark.ShopIndex, entry => entry.Run);

    /// <summary>Every item of the world with the player's count of it.</summary>
    [Action("ItemService.getItems", DuringHumanCheck = true)]
    public static void GetItems(Request request, JsonObject reply) => Describe(request, reply);

    /// <summary>The same list, asked for on the way to the backpack, where things have their selling prices.</summary>
    [Action("ItemService.getItemConfig")]
    public static void GetItemConfig(Request request, JsonObject reply) => Describe(request, reply);

    [Action("ItemService.buyItem")]
    public static void Buy(Request request, JsonObject reply)
    {
        Refusal.Unless(Counters.TryGetValue(request.Int("shopIndex"), out var sell), ItemError.NotForSale);
        sell(request, reply, request.Int(request.Has("itemId") ? "itemId" : "exchangeId"), request.Int("itemCount", least: 1, MostAtOnce));
        ListCounts(request, reply);
    }

    /// <summary>A use on the spot, where the player has agreed to buy what is missing.</summary>
    [Action("ItemService.useItem")]
    public static void Use(Request request, JsonObject reply)
    {
        var (item, count) = Named(request, MostAtOnce);
        Refusal.Unless(Effects.ContainsKey(item.Kind), ItemError.NotUsable);
        ItemShop.SpendOrBuy(request.Player, item.Id, count);
        TakeEffect(request.Player, item, count);
        ListCounts(request, reply);
    }

    [Action("ItemService.useItemEx")]
    public static void UseFromBackpack(Request request, JsonObject reply)
    {
        var (item, count) = Named(request, MostAtOnce);
        Refusal.Unless(item.Usable && Effects.ContainsKey(item.Kind), ItemError.NotUsable);
        request.Player.Pay(Goods.Item(item.Id, count));
        var added = TakeEffect(request.Player, item, count);
        reply["added"] = RewardRecord.List(added);

        // What gives things shows them. With all else the player hears what it has done.
        if (added.Length == 0)
            request.Hint(
                "item.used", request.World.TextOf($"item.name.{item.Id}", request.Language),
                request.World.TextOf($"item.desc.{item.Id}", request.Language));
        ListCounts(request, reply);
    }

    [Action("ItemService.sellItem")]
    public static void Sell(Request request, JsonObject reply)
    {
        var (item, count) = Named(request, MostToSell);
        Refusal.Unless(item.Gold > 0, ItemError.Worthless);
        request.Player.Pay(Goods.Item(item.Id, count));
        request.Player.Give(Goods.Gold(checked(item.Gold * count)));
        ListCounts(request, reply);
    }

    /// <summary>Makes stones out of lesser ones, by the recipes that clients read.</summary>
    [Action("ItemService.fuseStone")]
    public static void Fuse(Request request, JsonObject reply)
    {
        int target = request.Int("id");
        int count = request.Int("count", least: 1, MostToFuse);
        var recipe =
            request.World.StaticData["fuseStone"]!.AsObject().Select(row => row.Value!).FirstOrDefault(row => (int)row["target_stone"]! == target)
            ?? throw new Refusal(ErrorCode.NotThere);
        request.Player.Pay(Goods.Item((int)recipe["source_stone"]!, count * (int)recipe["source_cost"]!));
        request.Player.Give(Goods.Item(target, count));
        request.Player.Did(Deed.ItemFused, count);
    }

    private static (ItemData Item, int Count) Named(Request request, int most) =>
        (request.World.Item(request.Int("itemId")) ?? throw new Refusal(ErrorCode.NotThere), request.Int("itemCount", least: 1, most));

    private static Goods[] TakeEffect(Player player, ItemData item, int count)
    {
        player.Did(Deed.ItemUsed, count, item.Id);
        return Effects[item.Kind](player, item, count);
    }

    private static void ListCounts(Request request, JsonObject reply)
    {
        var backpack = request.Player.Section<Backpack>();
        reply["userItems"] = Wire.List(backpack.Changed.Select(id => new JsonObject { ["itemId"] = id, ["itemCount"] = backpack[id] }));
    }

    private static void Describe(Request request, JsonObject reply)
    {
        var backpack = request.Player.Section<Backpack>();
        reply["items"] = Wire.List(request.World.Items.Select(item => backpack.Describe(request.Player, item.Id, request.Language)));
        reply["exchangeItems"] = Exchanges.List(request.Player, Exchanges.Exchange);
        reply["slotMachineItems"] = Exchanges.List(request.Player, Exchanges.SlotMachine);
        reply["duelShop"] = Exchanges.List(request.Player, Exchanges.Duel);
        reply["guildItems"] = GuildShop.List(request.Player);
    }
}
