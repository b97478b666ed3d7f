using LocalServer.Shop.Subscriptions;

namespace LocalServer.Upgrades;

/// <summary>How often a player may still take cards apart.</summary>
public sealed class Decomposing
{
    private const int TimesADay = 3;
    private const int AdvertsADay = 2;

    /// <summary>The day of the counts below.</summary>
    public long Day { get; set; }

    public int Done { get; set; }

    /// <summary>Each brings one more time.</summary>
    public int AdvertsWatched { get; set; }

    /// <summary>The times of the day's adverts were taken without watching them.</summary>
    public bool WeekCardClaimed { get; set; }

    /// <summary>The second from which a card can be extracted again.</summary>
    public long NextExtraction { get; set; }

    internal int TimesLeft => TimesADay + AdvertsWatched - Done;

    internal static (int Least, int Most) StonesOf(int stars) => (stars / 4, Math.Max(1, stars / 2));

    internal static (int Least, int Most) ShardsOf(int stars) => (stars, 3 * stars);

    internal static int ExtractionPrice(int stars, int form) => 250 * stars * stars * form;

    /// <summary>The player's section, begun anew if it is of another day.</summary>
    internal static Decomposing Of(Player player)
    {
        var times = player.Section<Decomposing>();
        if (times.Day != player.Today)
            (times.Day, times.Done, times.AdvertsWatched, times.WeekCardClaimed) = (player.Today, 0, 0, false);
        return times;
    }

    internal static int TimesLeftOf(Player player) =>
        player.Section<Decomposing>() is var times && times.Day == player.Today ? times.TimesLeft : TimesADay;

    internal static long SecondsToRefresh(Player player) => Player.SecondsPerDay - player.Now % Player.SecondsPerDay;

    internal void WatchAdvert()
    {
        Refusal.Unless(AdvertsWatched < AdvertsADay, UpgradeError.NoAdvertsLeft);
        AdvertsWatched++;
    }

    internal void ClaimWeekCard(Player player)
    {
        Refusal.Unless(HasWeekCard(player), UpgradeError.NoWeekCard);
        Refusal.Unless(!WeekCardClaimed, UpgradeError.WeekCardClaimed);
        Refusal.Unless(AdvertsWatched < AdvertsADay, UpgradeError.NoAdvertsLeft);
        (WeekCardClaimed, AdvertsWatched) = (true, AdvertsADay);
    }

    internal JsonObject Describe(Player player) => new()
    {
        ["leftTimes"] = TimesLeft,
        ["refreshCountDown"] = SecondsToRefresh(player),
        ["leftWatchCount"] = AdvertsADay - AdvertsWatched,
        ["watchMax"] = AdvertsADay,
        ["isBuyWeekCard"] = HasWeekCard(player) ? 1 : 0,
        ["claimCountStatus"] = WeekCardClaimed ? 1 : 0,
    };

    private static bool HasWeekCard(Player player) => player.Section<WeekCard>().DaysLeft(player) > 0;
}
