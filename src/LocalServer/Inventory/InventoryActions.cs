using System.Text.RegularExpressions;
using LocalServer.Shop.Subscriptions;

namespace LocalServer.Inventory;

/// <summary>The backpack and the card vault.</summary>
public static partial class InventoryActions
{
    private const int LongestContent = 20_000;

    /// <summary>Stands for a list that the client has left out. An empty one must not mean the same.</summary>
    private const string Everything = "*";

    [Action("ItemService.getPrivateInventoryEx")]
    public static void GetBackpack(Request request, JsonObject reply)
    {
        var backpack = request.Player.Section<Backpack>();
        Describe(reply, request, [.. backpack.All.Where(item => item.Id != SubscriptionChest.Item)],
            backpack.Imports, SubscriptionChest.Entries(request.Player));
    }

    [Action("PackService.getCardVault")]
    public static void GetCardVault(Request request, JsonObject reply)
    {
        var vault = request.Player.Section<CardVault>();
        vault.HasNews = false;
        Describe(reply, request, [.. vault.Stacks], vault.Imports, []);
        request.SendPlayerInfo();
    }

    [Action("ItemService.unLockInventorySlots")]
    public static void AddPage(Request request, JsonObject reply)
    {
        int pages = BackpackPages.Of(request.Player);
        Refusal.Unless(pages < BackpackPages.Most, ItemError.NoMorePages);
        request.Player.Pay(Goods.Gems(BackpackPages.PriceAfter(pages)));
        request.Player.Section<BackpackPages>().Count = pages + 1;
    }

    /// <summary>Takes what is named, or else everything, into the realm. What finds no room stays.</summary>
    [Action("PackService.collectCardtoDeck")]
    public static void Collect(Request request, JsonObject reply)
    {
        var vault = request.Player.Section<CardVault>();
        var wanted = request.TextOr("content", Everything, LongestContent) == Everything ? [.. vault.Stacks] : Goods.Sum(Named(request));
        var taken = new List<Goods>();
        foreach (var goods in wanted)
        {
            int before = vault.CountOf(goods);
            vault.Take(goods);
            request.Player.GiveFinds(goods);
            if (before - vault.CountOf(goods) is > 0 and int count)
                taken.Add(goods with { Count = count });
        }

        Refusal.Unless(taken.Count > 0 || wanted.Length == 0, ItemError.NoRoom);
        reply["added"] = RewardRecord.List(taken);
    }

    [Action("PackService.sellCardtoDeck")]
    public static void Sell(Request request, JsonObject reply)
    {
        long gold = 0;
        foreach (var cards in Named(request))
        {
            Refusal.Unless(cards.Type == GoodsType.Card, ItemError.Worthless);
            request.Player.Section<CardVault>().Take(cards);
            gold += (long)request.World.Card(cards.Id).PriceAt(1) * cards.Count;
            request.Player.Did(Deed.CardSold, cards.Count);
        }

        var price = Goods.Gold((int)Math.Min(gold, int.MaxValue));
        request.Player.Give(price);
        reply["added"] = RewardRecord.List([price]);
    }

    /// <summary>The stacks that the client names. Their middle number is a card's level, and that is always 1 in the vault.</summary>
    private static Goods[] Named(Request request)
    {
        string content = request.Text("content", LongestContent);
        Refusal.Unless(ItemStrings().IsMatch(content), ErrorCode.Malformed);
        return Array.ConvertAll(Goods.List(content), goods => goods with { Special = 0 });
    }

    /// <param name="boxes">The client puts them before the rest, and counts them with it.</param>
    private static void Describe(JsonObject reply, Request request, Goods[] content, Imports imports, JsonArray boxes)
    {
        reply["slotNum"] = BackpackPages.Of(request.Player) * BackpackPages.SlotsOfPage;
        reply["properties"] = RewardRecord.Entries(request.World, content);
        reply["specialItems"] = boxes;
        reply["numbersOfGlobal"] = Wire.List([.. boxes.Select(_ => 0), .. content.Select(imports.Of)]);
        reply["slotCost"] = Wire.Map(
            Enumerable.Range(1, BackpackPages.Most - 1), pages => pages * BackpackPages.SlotsOfPage, pages => BackpackPages.PriceAfter(pages));
    }

    [GeneratedRegex(@"^([1-4]_[0-9]{1,9}(:[0-9]{1,3})?:[1-9][0-9]{0,8}(,|\z))+\z")]
    private static partial Regex ItemStrings();
}
