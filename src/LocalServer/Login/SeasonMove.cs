using System.Text.Json.Serialization;
using LocalServer.Cards;
using LocalServer.Deeds;

namespace LocalServer.Login;

/// <summary>
/// When a season ends, players may go to a realm where they have no hero yet: with everything, or afresh with a few chosen
/// cards. They sign up before the end and are moved at their first sign-in after it.
/// </summary>
public sealed class SeasonMove
{
    private const int SeasonSeconds = 28 * Player.SecondsPerDay;
    private const int MostCards = 12;

    /// <summary>The letter about a fresh start to come.</summary>
    private const string Reminder = "season_fresh";

    /// <summary>The realm where the player will go; 0 without an application.</summary>
    public int Target { get; set; }

    public SeasonMoveKind Kind { get; set; }

    /// <summary>The cards to keep, by gid.</summary>
    public List<int> Cards { get; set; } = [];

    /// <summary>The season in which the player signed up.</summary>
    public long Season { get; set; }

    /// <summary>The cards that come along in a fresh start for which the player is signed up, by gid.</summary>
    [JsonIgnore]
    public IReadOnlyList<int> Chosen => Target == 0 ? [] : Cards;

    /// <summary>A chosen card that is merged into another one comes along as that.</summary>
    public void PassOn(IEnumerable<OwnedCard> merged, OwnedCard into)
    {
        if (merged.Count(card => Cards.Remove(card.Gid)) > 0 && !Cards.Contains(into.Gid))
            Cards.Add(into.Gid);
    }

    /// <summary>Whoever signed up before there was a letter gets one, too.</summary>
    [TakesOver("SeasonMove.Reminder")]
    public static void TakeOver(EarlierDay day) => day.Player.Section<SeasonMove>().Remind(day.Player);

    /// <param name="cards">Null for a move with everything. The offer has to be of that kind, which may have changed since the player saw it.</param>
    internal void Apply(Player player, int target, int[]? cards)
    {
        var offers = Offers(player);
        Refusal.Unless(!offers.ContainsKey(Target), MoveError.Applied);
        var kind = cards == null ? SeasonMoveKind.Whole : SeasonMoveKind.Afresh;
        Refusal.Unless(offers.TryGetValue(target, out var offered) && offered == kind, MoveError.NoOffer);
        Refusal.Unless(cards == null || (cards.Length <= MostCards && cards.Distinct().Count() == cards.Length), ErrorCode.Malformed);
        foreach (int gid in cards ?? [])
            _ = player.Section<CardCollection>()[gid];

        (Target, Kind, Cards, Season) = (target, kind, [.. cards ?? []], player.Now / SeasonSeconds);
        Remind(player);
    }

    internal void Withdraw(Player player, int target)
    {
        Refusal.Unless(Target != 0 && Target == target, ErrorCode.NotThere);
        Target = 0;
        Cards.Clear();
        TakeReminderBack(player);
    }

    internal JsonArray Describe(Player player) => Wire.List(Offers(player).Select(offer => new JsonObject
    {
        ["type"] = (int)offer.Value,
        ["target"] = offer.Key,
        ["applied"] = offer.Key == Target ? player.Section<Profile>().Realm : 0,
        ["saveList"] = Wire.List(offer.Key == Target ? Cards : []),
        ["countDown"] = SeasonSeconds - player.Now % SeasonSeconds,
        ["selectLimit"] = offer.Value == SeasonMoveKind.Afresh ? MostCards : 0,
    }));

    /// <summary>Moves a player whose season is over, unless they have begun anew there by themselves.</summary>
    internal static void Finish(Player player)
    {
        var move = player.Section<SeasonMove>();
        long season = player.Now / SeasonSeconds;
        if (move.Target == 0 || move.Season >= season)
            return;

        int from = player.Section<Profile>().Realm, target = move.Target;
        bool isFree = move.Offers(player).ContainsKey(target);
        move.Target = 0;
        TakeReminderBack(player);
        if (!isFree)
            return;

        player.LeaveRealm();
        player.EnterRealm(target);
        bool beginsAgain = move.Kind == SeasonMoveKind.Afresh;
        if (beginsAgain)
            BeginAgain(player, [.. move.Cards]);
        Mail.Notify(player, beginsAgain ? "season_begun" : "season_moved", $"@_world.name.{from}", $"@_world.name.{target}");
        player.Server.Accounts.Move(player.Uid, target, givenUp: [from]);
    }

    private void Remind(Player player)
    {
        TakeReminderBack(player);
        if (Target != 0 && Kind == SeasonMoveKind.Afresh)
            Mail.Notify(player, Reminder, $"@_world.name.{Target}", Wire.ShownDate(player, (Season + 1) * SeasonSeconds));
    }

    private static void TakeReminderBack(Player player) => player.Section<Mailbox>().Notices.RemoveAll(notice => notice.Key == Reminder);

    private static void BeginAgain(Player player, HashSet<int> gids)
    {
        var before = player.Section<Profile>();
        var kept = player.Section<CardCollection>().Cards.Where(card => gids.Contains(card.Gid)).ToList();
        var gems = player.TakeGems();

        // What was discovered and achieved has been paid, and what achievements count goes on.
        var deeds = player.Section<Tallies>().Ever;
        player.StartOver(nameof(Handbook), nameof(Achievements), nameof(Shop.Payments.Purchases));
        player.Section<Tallies>().Ever = deeds;
        var handbook = player.Section<Handbook>();
        handbook.EarlierCards = [.. handbook.Cards];
        Newcomer.StartAgain(player, before.Realm);
        var profile = player.Section<Profile>();
        (profile.Name, profile.Flag, profile.HidesName) = (before.Name, before.Flag, before.HidesName);
        player.Give(gems);
        var collection = player.Section<CardCollection>();
        foreach (var card in kept)
        {
            card.Gid = collection.NextGid++;
            collection.Cards.Add(card);
        }
    }

    /// <summary>
    /// One realm for each kind of move: the first two that are open, speak the language of the present one and are new to the player. The
    /// one that they have applied for keeps its kind, whichever realms open or close meanwhile.
    /// </summary>
    private Dictionary<int, SeasonMoveKind> Offers(Player player)
    {
        var known = player.Server.Accounts.PlayersOf(player.Uid);
        string language = player.Server.Realms[player.Section<Profile>().Realm].Language;
        List<int> free =
        [
            .. player.Server.Realms.All
                .Where(realm => realm.Status == RealmStatus.Open && realm.MergesInto == 0 && !known.ContainsKey(realm.Id))
                .Where(realm => realm.Language == language || realm.Id == Target)
                .Select(realm => realm.Id),
        ];
        Dictionary<int, SeasonMoveKind> own = free.Remove(Target) ? new() { [Target] = Kind } : [];
        var others = Enum.GetValues<SeasonMoveKind>().Except(own.Values).Zip(free, (kind, realm) => KeyValuePair.Create(realm, kind));
        return own.Concat(others).ToDictionary();
    }
}
