using System.Globalization;

namespace LocalServer.Inventory;

/// <summary>Gifts that wait until the player collects them, for a month.</summary>
public sealed class GiftBox
{
    private const int MostGifts = 50;
    private const int KeptSeconds = 30 * Player.SecondsPerDay;

    public List<Parcel> Parcels { get; set; } = [];

    public int NextGid { get; set; } = 1;

    /// <param name="from">The key of the text that tells where it comes from.</param>
    public void Park(Player player, Goods goods, string from)
    {
        Drop(player.Now);
        // a full box loses its oldest, as its count promises
        if (Parcels.Count == MostGifts)
            Parcels.RemoveAt(0);
        Parcels.Add(new Parcel { Gid = NextGid++, Goods = goods.ToString(), From = from, Until = player.Now + KeptSeconds });
    }

    internal void Collect(Player player, int gid)
    {
        Drop(player.Now);
        var parcel = Parcels.Find(p => p.Gid == gid) ?? throw new Refusal(ErrorCode.AlreadyClaimed);
        Parcels.Remove(parcel);
        player.Give(Goods.Parse(parcel.Goods));
    }

    internal int[] CollectAll(Player player)
    {
        Drop(player.Now);
        Refusal.Unless(Parcels.Count > 0, ErrorCode.NothingToClaim);
        int[] gids = [.. Parcels.Select(p => p.Gid)];
        foreach (int gid in gids)
            Collect(player, gid);
        return gids;
    }

    internal void Describe(Player player, JsonObject reply)
    {
        Drop(player.Now);
        long deadline = Parcels.Count > 0 ? Parcels.Min(p => p.Until) : player.Now + KeptSeconds;
        reply["gifts"] = Wire.List(Parcels.Select(ToJson));
        reply["maxGift"] = MostGifts;
        reply["deadline"] = Wire.Date(deadline);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["isShowTreasury"] = true;

    private void Drop(long now) => Parcels.RemoveAll(p => p.Until <= now);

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
