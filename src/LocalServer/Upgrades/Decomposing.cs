using LocalServer.Shop.Subscriptions;

namespace LocalServer.Upgrades;

/// <summary>How often a player may still take cards apart today.</summary>
public sealed class Decomposing : ExpiringSection
{
    private const int TimesADay = 3;
    private const int AdvertsADay = 2;

    public int Done { get; set; }

    /// <summary>Each brings one more time.</summary>
    public int AdvertsWatched { get; set; }

    /// <summary>The times of the day's adverts were taken without watching them.</summary>
    public bool WeekCardClaimed { get; set; }

    internal int TimesLeft => TimesADay + AdvertsWatched - Done;

    internal static (int Least, int Most) StonesOf(int stars) => (stars / 4, Math.Max(1, stars / 2));

    internal static (int Least, int Most) ShardsOf(int stars) => (stars, 3 * stars);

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
        ["refreshCountDown"] = Left(player.Now),
        ["leftWatchCount"] = AdvertsADay - AdvertsWatched,
        ["watchMax"] = AdvertsADay,
        ["isBuyWeekCard"] = HasWeekCard(player) ? 1 : 0,
        ["claimCountStatus"] = WeekCardClaimed ? 1 : 0,
    };

    private static bool HasWeekCard(Player player) => player.Section<WeekCard>().DaysLeft(player) > 0;
}
