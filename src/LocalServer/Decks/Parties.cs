using System.Globalization;
using LocalServer.Events.Forests;
using LocalServer.Login;
using LocalServer.Pvp.Runs;

namespace LocalServer.Decks;

/// <summary>A player's parties: the current one, the saved ones, and those that modes keep.</summary>
public static class Parties
{
    /// <summary>The deck id of the current party; saved ones count from 0.</summary>
    public const int CurrentDeck = -1;

    public static int OpenSquads(Player player) => PlayerLevel.At(player.Section<Progress>().Level).Squads;

    public static int ManaLimit(Player player) => player.Section<Vigour>().Mana.Limit;

    public static Party Current(Player player) =>
        player.Section<PartyBook>().Deck is { } gids ? Load(player, gids, OpenSquads(player)) : Best(player);

    /// <summary>The party saved in this slot as far as its cards are still there; empty if nothing is saved there.</summary>
    public static Party Saved(Player player, int slot) =>
        Load(player, player.Section<PartyBook>().Profiles.ElementAtOrDefault(slot)?.Deck ?? [], OpenSquads(player));

    /// <summary>The saved parties that may fight. Their slots are their deck ids, which stay the same when another party is changed.</summary>
    public static IReadOnlyList<(int Slot, string? Name, Party Party)> Ready(Player player) =>
    [
        .. player.Section<PartyBook>().Profiles
            .Select((profile, slot) => (Slot: slot, profile.Name, Party: Saved(player, slot)))
            .Where(saved => FaultOf(saved.Party, ManaLimit(player)) == 0),
    ];

    /// <summary>
    /// The best party that the player can send. Opponents are matched to it, or a weak current party would bring weak ones
    /// for a strong saved one to beat.
    /// </summary>
    public static Party Strongest(Player player) =>
        Ready(player).Select(saved => saved.Party).Append(Current(player)).MaxBy(party => party.Strength)!;

    /// <summary>The party that a battle request names by its deck id, or a refusal if it may not fight.</summary>
    public static Party Chosen(Request request, string parameter = "deckId")
    {
        var player = request.Player;
        int deckId = request.IntOr(parameter, CurrentDeck, least: CurrentDeck);
        return deckId == CurrentDeck
            ? Check(Current(player), ManaLimit(player))
            : Ready(player).FirstOrDefault(saved => saved.Slot == deckId).Party ?? throw new Refusal(ErrorCode.NotThere);
    }

    /// <summary>
    /// The party of a deck string ("101,-1,205, ..."), or a refusal if it holds a foreign card or breaks a rule. Modes that
    /// open all squads or have another limit of cost say so.
    /// </summary>
    public static Party Parse(Player player, string deck, int? openSquads = null, int? mostCost = null)
    {
        var cards = player.Section<CardCollection>();
        var slots = ParseGids(deck).Select(gid => gid == Party.NoCard ? null : cards[gid]);
        return Check(Party.Of(slots, openSquads ?? OpenSquads(player)), mostCost ?? ManaLimit(player));
    }

    /// <summary>The numbers of a deck string, for modes whose cards are not the player's own.</summary>
    public static int[] ParseGids(string deck)
    {
        string[] parts = deck.Split(',', StringSplitOptions.RemoveEmptyEntries);
        Refusal.Unless(parts.Length <= Party.Size, ErrorCode.Malformed);
        return Array.ConvertAll(parts, part =>
            int.TryParse(
                part, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int gid) ? gid : throw new Refusal(ErrorCode.Malformed));
    }

    /// <summary>The party itself, or a refusal for the first rule that it breaks.</summary>
    public static Party Check(Party party, int mostCost) => FaultOf(party, mostCost) is > 0 and int fault ? throw new Refusal(fault) : party;

    /// <summary>Makes a checked party the current one, and its leader the player's face.</summary>
    public static void SetCurrent(Player player, Party party)
    {
        player.Section<PartyBook>().Deck = party.Gids;
        player.Section<CardCollection>().LeaderGid = party.Leader?.Gid ?? 0;
    }

    /// <summary>Makes the best party that the player's cards, squads and mana allow the current one.</summary>
    public static void Arrange(Player player) => SetCurrent(player, Best(player));

    /// <summary>
    /// Keeps a mode's party. Its cards grow with the player's and count as in use. A mode that wants them frozen stores the
    /// <see cref="Party"/> itself.
    /// </summary>
    public static void Keep(Player player, string name, Party party) => player.Section<PartyBook>().Kept[name] = party.Gids;

    public static Party? Kept(Player player, string name, int openSquads = Party.Squads) =>
        player.Section<PartyBook>().Kept.TryGetValue(name, out int[]? gids) ? Load(player, gids, openSquads) : null;

    public static void Release(Player player, string name) => player.Section<PartyBook>().Kept.Remove(name);

    /// <summary>
    /// The gids that must not be sold, fed or handed in: the cards of the current party and of those that modes keep, and the
    /// leaders of the saved ones. Others of a saved party may go and leave their place empty, and so may all that wait for a run
    /// or an exploration.
    /// </summary>
    public static IReadOnlySet<int> CardsInUse(Player player)
    {
        var book = player.Section<PartyBook>();
        HashSet<int> gids =
        [
            .. book.Deck ?? Best(player).Gids,
            .. book.Kept.Where(kept => !IsWaiting(player, kept.Key)).SelectMany(kept => kept.Value),
            .. book.Profiles.Select(profile => profile.Deck is [var leader, ..] ? leader : Party.NoCard),
        ];
        gids.Remove(Party.NoCard);
        return gids;
    }

    /// <summary>
    /// The gids in use, and those that could go but have a place in a party or are to come along in a fresh start. What chooses cards by itself
    /// spares them all.
    /// </summary>
    public static IReadOnlySet<int> CardsInAny(Player player)
    {
        var book = player.Section<PartyBook>();
        HashSet<int> gids =
        [
            .. CardsInUse(player),
            .. book.Profiles.SelectMany(profile => profile.Deck ?? []),
            .. book.Kept.Values.SelectMany(kept => kept),
            .. player.Section<SeasonMove>().Chosen,
        ];
        gids.Remove(Party.NoCard);
        return gids;
    }

    /// <summary>Refuses if one of these cards is in use.</summary>
    public static void RefuseIfInUse(Player player, params IEnumerable<int> gids) =>
        Refusal.Unless(!CardsInUse(player).Overlaps(gids), PartyError.CardInParty);

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var party = Current(player);
        info["deckRank"] = party.Rank;
        info["deckATK"] = party.Attack;
        info["deckHP"] = party.Health;
        info["totalCost"] = party.Cost;
    }

    private static bool IsWaiting(Player player, string name) => GradedActions.IsWaiting(player, name) || ForestCamp.IsWaiting(player, name);

    private static int FaultOf(Party party, int mostCost) => party switch
    {
        _ when party.Slots.Skip(party.OpenSquads * Party.SquadSize).Any(card => card != null) => PartyError.SquadClosed,
        _ when party.Cards.DistinctBy(card => card.Data.BaseId).Count() < party.Cards.Count() => PartyError.DoubledCard,
        { Leader: null } => PartyError.NoLeader,
        _ => party.Cost > mostCost ? PartyError.TooCostly : 0,
    };

    private static Party Best(Player player) =>
        PartyMaker.Best(player.Section<CardCollection>().Cards, OpenSquads(player), ManaLimit(player));

    private static Party Load(Player player, int[] gids, int openSquads)
    {
        var cards = player.Section<CardCollection>().Cards;
        return Party.Of(gids.Take(openSquads * Party.SquadSize).Select(gid => cards.Find(card => card.Gid == gid)), openSquads);
    }
}
