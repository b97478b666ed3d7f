using System.Globalization;

namespace LocalServer.Inventory;

/// <summary>Gifts that wait until the player collects them. After a month, or from a full box, they go on by mail.</summary>
public sealed class GiftBox
{
    private const int MostGifts = 50;
    private const int KeptSeconds = 30 * Player.SecondsPerDay;

    public List<Parcel> Parcels { get; set; } = [];

    public int NextGid { get; set; } = 1;

    /// <param name="from">The key of the text that says where it comes from.</param>
    /// <param name="day">The number that this text names, if any.</param>
    public void Park(Player player, Goods goods, string from, int day = 0)
    {
        ForwardOverdue(player);
        if (Parcels.Count == MostGifts)
            Forward(player, [Parcels[0]]);
        Parcels.Add(new Parcel { Gid = NextGid++, Goods = goods.ToString(), From = from, Day = day, Until = player.Now + KeptSeconds });
    }

    internal void Collect(Player player, int gid, JsonObject reply)
    {
        ForwardOverdue(player);
        HandOut(player, [Parcels.Find(p => p.Gid == gid) ?? throw new Refusal(ErrorCode.AlreadyClaimed)], reply);
    }

    /// <summary>Chests come first, for the client shows the first gift above what they held.</summary>
    internal void CollectAll(Player player, JsonObject reply)
    {
        ForwardOverdue(player);
        Refusal.Unless(Parcels.Count > 0, ErrorCode.NothingToClaim);
        HandOut(player, [.. Parcels.OrderBy(p => ChestOf(player, Goods.Parse(p.Goods)) == null)], reply);
    }

    internal void Describe(Player player, JsonObject reply)
    {
        ForwardOverdue(player);
        long deadline = Parcels.Count > 0 ? Parcels.Min(p => p.Until) : player.Now + KeptSeconds;
        reply["gifts"] = Wire.List(Parcels.Select(parcel => ToJson(player, parcel)));
        reply["maxGift"] = MostGifts;
        reply["deadline"] = Wire.ShownDate(player, deadline);
    }

    /// <summary>The home screen shows its button only while something waits, so whoever comes home too late finds the gifts in the mail.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var box = player.Section<GiftBox>();
        box.ForwardOverdue(player);
        home["isShowTreasury"] = box.Parcels.Count > 0;
    }

    private void ForwardOverdue(Player player) => Forward(player, Parcels.FindAll(p => p.Until <= player.Now));

    private void Forward(Player player, List<Parcel> parcels)
    {
        Parcels.RemoveAll(parcels.Contains);
        Mail.Send(player, "giftbox", parcels.Select(p => Goods.Parse(p.Goods)));
    }

    private void HandOut(Player player, List<Parcel> parcels, JsonObject reply)
    {
        Parcels.RemoveAll(parcels.Contains);
        var found = new List<Goods>();
        foreach (var goods in parcels.Select(p => Goods.Parse(p.Goods)))
        {
            if (ChestOf(player, goods) is { } chest)
                found.AddRange(ItemEffects.Open(player, chest, goods.Count));
            else
                player.Give(goods);
        }

        reply["gifts"] = Wire.List(parcels.Select(p => p.Gid));
        reply["chest"] = Wire.List(Goods.Sum(found).Select(ToJson));
    }

    /// <summary>A chest among the gifts is opened on the spot.</summary>
    private static ItemData? ChestOf(Player player, Goods goods) =>
        goods.Type == GoodsType.Item && player.World.Item(goods.Id) is { } item && ItemEffects.CanOpen(item) ? item : null;

    private static JsonObject ToJson(Player player, Parcel parcel)
    {
        var goods = Goods.Parse(parcel.Goods);
        var gift = ToJson(goods);
        gift["giftGid"] = parcel.Gid;
        gift["from"] = parcel.From;
        gift["day"] = parcel.Day;
        gift["source"] = ChestOf(player, goods) == null ? "1" : "4";
        return gift;
    }

    private static JsonObject ToJson(Goods goods) => new()
    {
        ["type"] = ((int)goods.Type).ToString(CultureInfo.InvariantCulture),
        ["id"] = goods.Id,
        ["count"] = goods.Count,
    };

    public sealed class Parcel
    {
        public int Gid { get; set; }

        public string Goods { get; set; } = "";

        public string From { get; set; } = "";

        public int Day { get; set; }

        public long Until { get; set; }
    }
}
