using System.Collections.Concurrent;
using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.People;

/// <summary>The inhabitants of one realm as they follow from the seed. Nothing in it ever changes.</summary>
internal sealed class Roster
{
    public const int Size = 300;
    public const int GuildCount = 20;
    public const int GuildSize = 12;

    /// <summary>An inhabitant's uid is the realm's id times this, plus their number from 1.</summary>
    public const int UidsPerRealm = 1000;

    private const int GuildIdsPerRealm = 100;
    private const int Classes = 4;
    private const int Flags = 60;

    /// <summary>Half of a newcomer's strength, and about the best that the card tables allow.</summary>
    private const double Weakest = 170, Strongest = 85_000;

    /// <summary>The lowest rungs have no guild, and guilds mix people who are up to this many rungs apart.</summary>
    private const int Beginners = 30, GuildSpread = 40;

    private static readonly ConcurrentDictionary<(int Seed, int Realm), Roster> Known = new();

    private readonly Inhabitant[] people;

    private Roster(GameServer server, int realm)
    {
        var luck = server.Luck("roster", realm);
        int[] rungs = DealRungs(luck);
        int[] guilds = DealGuilds(rungs, luck);
        string[] names = NameList.Deal(Size, luck);
        int allCards = server.World.Cards.Count(card => card.EvolveLevel == 1);
        GuildIds = [.. Enumerable.Range(realm * GuildIdsPerRealm + 1, GuildCount)];
        people = [.. Enumerable.Range(0, Size).Select(Make)];

        Inhabitant Make(int index)
        {
            var known = Townsperson.All.ElementAtOrDefault(index);
            int uid = realm * UidsPerRealm + index + 1;
            int least = guilds[index] < 0 ? 1 : Unlocks.LevelOf(Feature.Guild) + luck.Next(3);
            int level = known?.Level ?? Math.Max(least, (int)(LevelAt(rungs[index]) * (0.9 + 0.2 * luck.NextDouble())));
            int partySeed = luck.Next();
            return new Inhabitant(inhabitant => Recruit(inhabitant, new Random(partySeed), known?.Card))
            {
                Uid = uid,
                Name = known?.Name ?? names[index],
                Clan = known?.Clan ?? (Clan)luck.Next(1, 4),
                Level = level,
                Flag = luck.Next(Flags) + 1,
                Class = level >= Unlocks.LevelOf(Feature.Classes) ? luck.Next(Classes) + 1 : 0,
                Standing = rungs[index] / (Size - 1.0),
                Strength = (int)StrengthAt(rungs[index]),
                GuildId = guilds[index] < 0 ? 0 : GuildIds[guilds[index]],
                // Nobody has them all, so a collector can come first.
                CardsKnown = Party.Size + (int)((allCards * 0.9 - Party.Size) * (1 - Math.Exp(-level * (0.5 + luck.NextDouble()) / 60))),
            };
        }
    }

    /// <summary>By number; the townsfolk of the chat come first.</summary>
    public IReadOnlyList<Inhabitant> People => people;

    /// <summary>The inhabitants' guilds, the weakest first.</summary>
    public IReadOnlyList<int> GuildIds { get; }

    public static Roster Of(Turn turn) => Of(turn.Server, turn.Realm);

    public static Roster Of(GameServer server, int realm) => Known.GetOrAdd((server.Seed, realm), _ => new Roster(server, realm));

    /// <summary>The level at which a player usually is this strong.</summary>
    public static double LevelOf(double strength) => 5 + 10 * Math.Pow(strength / 2500, 0.7);

    public Inhabitant? Find(int uid) => people.ElementAtOrDefault(uid - people[0].Uid);

    private static double StrengthAt(int rung) => Weakest * Math.Pow(Strongest / Weakest, rung / (Size - 1.0));

    private static double LevelAt(int rung) => LevelOf(StrengthAt(rung));

    /// <summary>Everybody's rung on the ladder of strength. The townsfolk get those that fit their levels.</summary>
    private static int[] DealRungs(Random luck)
    {
        var free = Enumerable.Range(0, Size).ToList();
        var taken = new List<int>();
        foreach (var person in Townsperson.All)
        {
            taken.Add(free.MinBy(rung => Math.Abs(LevelAt(rung) - person.Level)));
            free.Remove(taken[^1]);
        }

        int[] rest = [.. free];
        luck.Shuffle(rest);
        return [.. taken, .. rest];
    }

    /// <summary>Everybody's guild, counted from 0, or -1. Some of every strength stay without one.</summary>
    private static int[] DealGuilds(int[] rungs, Random luck)
    {
        int[] guilds = [.. Enumerable.Repeat(-1, Size)];
        var members = Enumerable.Range(0, Size)
            .Where(index =>
                Townsperson.All.ElementAtOrDefault(index) is { } known ? known.Level >= Unlocks.LevelOf(Feature.Guild) : rungs[index] >= Beginners)
            .OrderBy(index => index < Townsperson.All.Count ? -1 : luck.Next())
            .Take(GuildCount * GuildSize)
            .OrderBy(index => rungs[index] + luck.Next(GuildSpread));
        foreach (var (place, index) in members.Index())
            guilds[index] = place / GuildSize;
        return guilds;
    }

    /// <param name="leader">The card that has to lead, for those whom the chat shows with it.</param>
    private static Party Recruit(Inhabitant inhabitant, Random luck, int? leader)
    {
        var party = PartyMaker.Recruit(inhabitant.Strength, PlayerLevel.At(inhabitant.Level).Squads, luck, inhabitant.Clan);
        if (leader == null)
            return LedByAny(party, luck);

        var cards = party.Cards.ToList();
        var own = cards.Find(card => card.Data.BaseId == leader);
        if (own == null)
        {
            own = cards[^1];
            own.Id = leader.Value;
            own.Level = Math.Min(own.Level, own.Data.MaxLevel);
        }

        return Party.Of(cards.Prepend(own).Distinct(), party.OpenSquads);
    }

    /// <summary>One of the first squad's cards leads, for the strongest would give neighbours on the ladder the same face.</summary>
    private static Party LedByAny(Party party, Random luck)
    {
        OwnedCard?[] slots = [.. party.Slots];
        int place = luck.Next(slots.Take(Party.SquadSize).Count(card => card != null));
        (slots[0], slots[place]) = (slots[place], slots[0]);
        return party with { Slots = slots };
    }
}
