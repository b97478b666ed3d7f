using LocalServer.Cards;

namespace LocalServer.Login;

/// <summary>
/// When a season ends, players may go to a realm where they have no hero yet: with everything, or afresh with a few chosen
/// cards. They sign up before the end and are moved at their first sign-in after it.
/// </summary>
public sealed class SeasonMove
{
    private const int SeasonSeconds = 28 * Player.SecondsPerDay;
    private const int MostCards = 12;

    /// <summary>The realm where the player will go; 0 without an application.</summary>
    public int Target { get; set; }

    public SeasonMoveKind Kind { get; set; }

    /// <summary>The cards to keep, by gid.</summary>
    public List<int> Cards { get; set; } = [];

    /// <summary>The season in which the player signed up.</summary>
    public long Season { get; set; }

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
    }

    internal void Withdraw(int target)
    {
        Refusal.Unless(Target != 0 && Target == target, ErrorCode.NotThere);
        Target = 0;
        Cards.Clear();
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

    private static void BeginAgain(Player player, HashSet<int> gids)
    {
        var before = player.Section<Profile>();
        var kept = player.Section<CardCollection>().Cards.Where(card => gids.Contains(card.Gid)).ToList();
        var gems = player.TakeGems();

        // What was discovered and achieved has been paid.
        player.StartOver(nameof(Handbook), nameof(Achievements), nameof(Shop.Payments.Purchases));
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
