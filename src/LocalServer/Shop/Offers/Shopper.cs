namespace LocalServer.Shop.Offers;

/// <summary>
/// Which offers and pop-ups a player has seen and bought. Those that open by themselves take turns, so that nobody has to close
/// a row of them: the beginner offer while it runs, then each new special offer, and promotions when there is neither.
/// </summary>
public sealed class Shopper
{
    /// <summary>Until then a player has enough to learn.</summary>
    public const int LevelOfPopUps = 12;

    /// <summary>Nothing opens by itself for them any more.</summary>
    public bool HasSeenAll { get; set; }

    /// <summary>When the gem shop ceased to promise the beginner offer; far ahead while it does, 0 if it never has.</summary>
    public long PromisedUntil { get; set; }

    public Dictionary<int, OfferRun> Offers { get; set; } = [];

    /// <summary>The promotions that they have followed; these don't come again.</summary>
    public HashSet<int> Followed { get; set; } = [];

    public static bool MeetsPopUps(Player player) => !player.Section<Shopper>().HasSeenAll && player.Section<Progress>().Level >= LevelOfPopUps;

    [StartsWith(StartingState.Settled)]
    public static void Settle(Player player) => player.Section<Shopper>().HasSeenAll = true;

    /// <summary>The player's part in one edition of a special offer.</summary>
    public sealed record OfferRun(long Edition, int Bought, bool IsSeen);
}
