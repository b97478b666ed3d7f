using LocalServer.World;

namespace LocalServer.Inventory;

/// <summary>A few gifts on each day for those who stay: the next one comes some minutes after the one before.</summary>
public sealed class SpecialGifts
{

    /// <summary>The client's clock may run ahead of ours by this much.</summary>
    private const int Leeway = 3;

    private static readonly Lazy<(int Seconds, Goods[] Rewards)[]> Gifts = new(() =>
        [.. DataRow.Read(DataFiles.PathOf("Inventory", "specialGifts.table")).Select(row => (row.Number("minutes") * 60, Goods.List(row["rewards"])))]);

    /// <summary>Gifts taken since <see cref="Since"/>.</summary>
    public int Taken { get; set; }

    /// <summary>When the player came on this day, or took the last gift.</summary>
    public long Since { get; set; }

    internal Goods[] Take(Player player)
    {
        // A wait that the client was told of goes on over midnight; the new day begins when its gift is taken.
        if (Since == 0)
            Since = player.Now;
        Refusal.Unless(Taken < Gifts.Value.Length && player.Now + Leeway >= Since + Gifts.Value[Taken].Seconds, ErrorCode.NothingToClaim);
        var rewards = Gifts.Value[Taken].Rewards;
        (Taken, Since) = (IsNewDay(player.Now) ? 0 : Taken + 1, player.Now);
        player.Give(rewards);
        return rewards;
    }

    /// <summary>The next gift of today, if there is one.</summary>
    internal JsonObject? Next(long now)
    {
        Begin(now);
        return Taken == Gifts.Value.Length ? null : new JsonObject
        {
            ["eventType"] = 0,
            ["countDown"] = Math.Max(0, Since + Gifts.Value[Taken].Seconds - now),
            ["subtype"] = Taken,
        };
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["specialGift"] = player.Section<SpecialGifts>().Next(player.Now);

    private void Begin(long now)
    {
        if (IsNewDay(now))
            (Taken, Since) = (0, now);
    }

    private bool IsNewDay(long now) => Since / Player.SecondsPerDay != now / Player.SecondsPerDay;
}
