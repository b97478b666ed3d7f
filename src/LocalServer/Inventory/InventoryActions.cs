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
        Describe(reply, request, request.Player.Section<Backpack>().All.Where(item => item.Id != SubscriptionChest.Item));
        reply["specialItems"] = SubscriptionChest.Entries(request.Player);
    }

    [Action("PackService.getCardVault")]
    public static void GetCardVault(Request request, JsonObject reply)
    {
        var vault = request.Player.Section<CardVault>();
        vault.HasNews = false;
        Describe(reply, request, vault.Stacks);
        request.SendPlayerInfo();
    }

    [Action("ItemService.unLockInventorySlots")]
    public static void AddPage(Request request, JsonObject reply)
    {
        var pages = request.Player.Section<BackpackPages>();
        Refusal.Unless(pages.Count < BackpackPages.Most, ItemError.NoMorePages);
        request.Player.Pay(Goods.Gems(BackpackPages.PriceAfter(pages.Count)));
        pages.Count++;
    }

    /// <summary>Takes what is named, or else everything, into the realm: all of it or nothing.</summary>
    [Action("PackService.collectCardtoDeck")]
    public static void Collect(Request request, JsonObject reply)
    {
        var vault = request.Player.Section<CardVault>();
        Goods[] wanted = request.TextOr("content", Everything, LongestContent) == Everything ? [.. vault.Stacks] : Named(request);
        foreach (var goods in wanted)
            vault.Take(goods);

        // What finds no room comes straight back to the vault.
        long left = vault.Stacks.Sum(stack => (long)stack.Count);
        request.Player.Give(wanted);
        Refusal.Unless(vault.Stacks.Sum(stack => (long)stack.Count) == left, ItemError.NoRoom);
        reply["added"] = RewardRecord.List(wanted);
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

    private static void Describe(JsonObject reply, Request request, IEnumerable<Goods> content)
    {
        reply["slotNum"] = request.Player.Section<BackpackPages>().Count * BackpackPages.SlotsOfPage;
        reply["properties"] = RewardRecord.Entries(request.World, content);
        reply["specialItems"] = new JsonArray();
        reply["numbersOfGlobal"] = new JsonArray();
        reply["slotCost"] = Wire.Map(
            Enumerable.Range(1, BackpackPages.Most - 1), pages => pages * BackpackPages.SlotsOfPage, pages => BackpackPages.PriceAfter(pages));
    }

    [GeneratedRegex(@"^([1-4]_[0-9]{1,9}(:[0-9]{1,3})?:[1-9][0-9]{0,8}(,|\z))+\z")]
    private static partial Regex ItemStrings();
}
