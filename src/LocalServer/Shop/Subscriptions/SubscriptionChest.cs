namespace LocalServer.Shop.Subscriptions;

/// <summary>
/// A chest in the backpack that has something for each of seven days, from the day on which it is first opened. What
/// isn't fetched on its day is gone. One runs at a time; further ones wait as items.
/// </summary>
public sealed class SubscriptionChest
{
    public const int Item = 15002;

    /// <summary>By this the client tells it from other items.</summary>
    private const int SpecialType = 4;

    /// <summary>What the last day brings stays a secret until it has come.</summary>
    private static readonly Goods[] Contents = Goods.List("1_2:3,3_4:40000,3_6:30,1_1:3,1_1002:1,1_4:2,2_62:1");

    private enum Status { FirstGet = 1, FirstMiss = 2, Get = 3, Miss = 4, Locked = 5, Unknown = 6 }

    /// <summary>The id of the chest that runs, or else of the next one.</summary>
    public int Id { get; set; } = 1;

    /// <summary>The running chest's first day, counted from 1970; null while none runs.</summary>
    public long? FirstDay { get; set; }

    /// <summary>For each day that the player knows of, whether they fetched its reward.</summary>
    public List<bool> Fetched { get; set; } = [];

    /// <summary>The one that runs is counted too.</summary>
    public static int CountOf(Player player) =>
        player.Section<Backpack>()[Item] + (player.Section<SubscriptionChest>().FirstDay == null ? 0 : 1);

    /// <summary>The backpack's entry for the chests, if there are any.</summary>
    public static JsonArray Entries(Player player)
    {
        var chest = player.Section<SubscriptionChest>();
        int count = CountOf(player);
        if (count == 0)
            return [];
        var entry = RewardRecord.Entry(player.World, Goods.Item(Item, count));
        var thing = entry["extra"]!;
        int today = chest.DayOf(player);
        (thing["specialType"], thing["gId"]) = (SpecialType, chest.Id);
        thing["param1"] = today >= chest.Fetched.Count && today < Contents.Length ? 1 : 0;
        return [entry];
    }

    /// <summary>Looking into the chest takes today's reward.</summary>
    [Action("PackService.viewSubChest")]
    public static void View(Request request, JsonObject reply)
    {
        var player = request.Player;
        var chest = player.Section<SubscriptionChest>();
        Refusal.Unless(request.Int("gid") == chest.Id, ErrorCode.NotThere);
        if (chest.FirstDay == null)
        {
            player.Pay(Goods.Item(Item));
            player.Did(Deed.ChestOpened, 1, Item);
            chest.FirstDay = player.Today;
        }

        int today = chest.DayOf(player);
        int known = chest.Fetched.Count;
        for (int day = known; day <= today && day < Contents.Length; day++)
        {
            chest.Fetched.Add(day == today);
            if (day == today)
                player.Give(Contents[day]);
        }

        int daysLeft = Contents.Length - chest.Fetched.Count;
        reply["itemId"] = Item;
        reply["daysLeft"] = daysLeft;
        reply["showBuy"] = daysLeft == 0 && player.Section<Backpack>()[Item] == 0;
        reply["rewards"] = Wire.List(Contents.Select((_, day) => Describe(player, day, day == today, chest.StatusOf(day, known))));
        if (daysLeft == 0)
            (chest.Id, chest.FirstDay, chest.Fetched) = (chest.Id + 1, null, []);
    }

    private static JsonObject Describe(Player player, int day, bool isToday, Status status) => new()
    {
        ["day"] = day + 1,
        ["isToday"] = isToday,
        ["status"] = (int)status,
        ["reward"] = status == Status.Unknown ? null : RewardRecord.Entry(player.World, Contents[day]),
    };

    /// <summary>From 0.</summary>
    private int DayOf(Player player) => (int)(player.Today - (FirstDay ?? player.Today));

    private Status StatusOf(int day, int known)
    {
        if (day >= Fetched.Count)
            return day == Contents.Length - 1 ? Status.Unknown : Status.Locked;
        if (day < known)
            return Fetched[day] ? Status.Get : Status.Miss;
        return Fetched[day] ? Status.FirstGet : Status.FirstMiss;
    }
}
