using System.Globalization;

namespace LocalServer.Inventory;

/// <summary>Gifts that wait until the player collects them. After a month, or from a full box, they go on by mail.</summary>
public sealed class GiftBox
{
    private const int MostGifts = 50;
    private const int KeptSeconds = 30 * Player.SecondsPerDay;

    public List<Parcel> Parcels { get; set; } = [];

    public int NextGid { get; set; } = 1;

    /// <param name="from">The key of the text that tells where it comes from.</param>
    public void Park(Player player, Goods goods, string from)
    {
        ForwardOverdue(player);
        if (Parcels.Count == MostGifts)
            Forward(player, [Parcels[0]]);
        Parcels.Add(new Parcel { Gid = NextGid++, Goods = goods.ToString(), From = from, Until = player.Now + KeptSeconds });
    }

    internal void Collect(Player player, int gid)
    {
        ForwardOverdue(player);
        var parcel = Parcels.Find(p => p.Gid == gid) ?? throw new Refusal(ErrorCode.AlreadyClaimed);
        Parcels.Remove(parcel);
        player.Give(Goods.Parse(parcel.Goods));
    }

    internal int[] CollectAll(Player player)
    {
        ForwardOverdue(player);
        Refusal.Unless(Parcels.Count > 0, ErrorCode.NothingToClaim);
        int[] gids = [.. Parcels.Select(p => p.Gid)];
        foreach (int gid in gids)
            Collect(player, gid);
        return gids;
    }

    internal void Describe(Player player, JsonObject reply)
    {
        ForwardOverdue(player);
        long deadline = Parcels.Count > 0 ? Parcels.Min(p => p.Until) : player.Now + KeptSeconds;
        reply["gifts"] = Wire.List(Parcels.Select(ToJson));
        reply["maxGift"] = MostGifts;
        reply["deadline"] = Wire.Date(deadline);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["isShowTreasury"] = true;

    private void ForwardOverdue(Player player) => Forward(player, Parcels.FindAll(p => p.Until <= player.Now));

    private void Forward(Player player, List<Parcel> parcels)
    {
        Parcels.RemoveAll(parcels.Contains);
        Mail.Send(player, "giftbox", parcels.Select(p => Goods.Parse(p.Goods)));
    }

    private static JsonObject ToJson(Parcel parcel)
    {
        var goods = Goods.Parse(parcel.Goods);
        return new JsonObject
        {
            ["giftGid"] = parcel.Gid,
            ["type"] = ((int)goods.Type).ToString(CultureInfo.InvariantCulture),
            ["id"] = goods.Id,
            ["count"] = goods.Count,
            ["from"] = parcel.From,
            ["source"] = "1",
        };
    }

    public sealed class Parcel
    {
        public int Gid { get; set; }

        public string Goods { get; set; } = "";

        public string From { get; set; } = "";

        public long Until { get; set; }
    }
}
