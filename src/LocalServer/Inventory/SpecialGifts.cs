using LocalServer.World;

namespace LocalServer.Inventory;

/// <summary>A few gifts on each day for those who stay: the next one comes some minutes after the one before.</summary>
public sealed class SpecialGifts
{
    /// <summary>The client's clock may run ahead of ours by this much.</summary>
    private const int Leeway = 3;

    private static readonly Lazy<(int Seconds, Goods[] Rewards)[]> Gifts = new(() =>
        [.. DataRow.Read(DataFiles.PathOf("Inventory", "specialGifts.table")).Select(
            row => (row.Number("minutes") * 60, Goods.List(row["rewards"])))]);

    /// <summary>Gifts taken on the day of <see cref="Since"/>.</summary>
    public int Taken { get; set; }

    /// <summary>When the player took the last gift.</summary>
    public long Since { get; set; }

    internal Goods[] Take(Player player)
    {
        var (taken, since) = Today(player);
        Refusal.Unless(taken < Gifts.Value.Length && player.Now + Leeway >= since + Gifts.Value[taken].Seconds, ErrorCode.NothingToClaim);
        var rewards = Gifts.Value[taken].Rewards;
        (Taken, Since) = (taken + 1, player.Now);
        player.Give(rewards);
        return rewards;
    }

    /// <summary>The next gift of today, if there is one.</summary>
    internal JsonObject? Next(Player player)
    {
        var (taken, since) = Today(player);
        return taken == Gifts.Value.Length ? null : new JsonObject
        {
            ["eventType"] = 0,
            ["countDown"] = Math.Max(0, since + Gifts.Value[taken].Seconds - player.Now),
            ["subtype"] = taken,
        };
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["specialGift"] = player.Section<SpecialGifts>().Next(player);

    /// <summary>A day's first wait begins with the sign-in or the last gift, so one that the client was told of goes on over midnight.</summary>
    private (int Taken, long Since) Today(Player player) => Since / Calendar.Day == player.Today
        ? (Taken, Since)
        : (0, Math.Max(player.Section<Profile>().LastSignIn, Since));
}
