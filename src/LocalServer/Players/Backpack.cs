using System.Text.Json.Serialization;
using LocalServer.Inventory;
using LocalServer.Shop.Subscriptions;

namespace LocalServer.Players;

/// <summary>The player's items by id. Every count that changes reaches the client with the answer.</summary>
public sealed class Backpack : IGoodsKeeper
{
    private readonly SortedSet<int> changed = [];

    [JsonInclude]
    private Dictionary<int, int> Counts { get; set; } = [];

    public Imports Imports { get; set; } = new();

    [JsonIgnore]
    public IReadOnlyCollection<int> Changed => changed;

    public int this[int item] => Counts.GetValueOrDefault(item);

    /// <summary>Everything in it.</summary>
    [JsonIgnore]
    public IEnumerable<Goods> All => Counts.OrderBy(item => item.Key).Select(item => Goods.Item(item.Key, item.Value));

    public int Count(Player player, int id) => this[id];

    /// <summary>It always finds room: a mode that counts its tickets here couldn't be played without them.</summary>
    public void Add(Player player, Goods goods) => Set(goods.Id, Purse.Sum(this[goods.Id], goods.Count));

    public void Take(Player player, Goods goods) => Set(goods.Id, this[goods.Id] - goods.Count);

    /// <summary>An item as the client lists it, with the player's count of it.</summary>
    public JsonObject Describe(Player player, int item, string language)
    {
        var data = player.World.Item(item);
        var record = data?.ToJson(player.World, language) ?? new JsonObject { ["itemId"] = item };
        if (data != null)
            Shop.Counters.DailyDeal.AddTo(player, data, record);
        record["itemCount"] = this[item];
        return record;
    }

    /// <summary>How many more of an item fit on the pages. Only chests need room there, for nothing but the backpack opens them.</summary>
    public int RoomFor(Player player, int item)
    {
        if (player.World.Item(item) is not { Kind: "Chest", Usable: true })
            return int.MaxValue;

        // The last stack can always be filled up.
        int stack = StackOf(player, item);
        long free = Math.Max(BackpackPages.Of(player) * BackpackPages.SlotsOfPage - StacksIn(player), 0);
        return (int)Math.Min((free + StacksOf(player, item, this[item])) * stack - this[item], int.MaxValue);
    }

    /// <summary>How many places the pages show as taken.</summary>
    public int StacksIn(Player player) =>
        Counts.Where(item => item.Key != SubscriptionChest.Item).Sum(item => StacksOf(player, item.Key, item.Value))
        + StacksOf(player, SubscriptionChest.Item, SubscriptionChest.CountOf(player));

    private static int StacksOf(Player player, int item, int count)
    {
        int stack = StackOf(player, item);
        return (int)(((long)count + stack - 1) / stack);
    }

    private static int StackOf(Player player, int item) => Math.Max(player.World.Item(item)?.Stack ?? int.MaxValue, 1);

    private void Set(int item, int count)
    {
        if (count == 0)
            Counts.Remove(item);
        else
            Counts[item] = count;
        Imports.Limit(Goods.Item(item, count));
        changed.Add(item);
    }
}
