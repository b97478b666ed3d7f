using System.Text.Json.Serialization;
using LocalServer.Decks;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Teams;

/// <summary>Up to three members of a guild, each of whom brings one squad of the team's party.</summary>
public sealed class Team
{
    /// <summary>What an inhabitant fights in a battle phase, unwatched.</summary>
    private const int BattlesOfInhabitant = 4;

    /// <summary>What the strongest inhabitants win of them, and the points that one of their victories brings.</summary>
    private const int MostWins = 4, PointsForWin = 2;

    public string Name { get; set; } = "";

    /// <summary>The first has founded the team, and stands for it in rankings and lists of rivals.</summary>
    public List<Member> Members { get; set; } = [];

    public List<int> Invited { get; set; } = [];

    [JsonIgnore]
    public int Captain => Members[0].Uid;

    [JsonIgnore]
    public bool HasRoom => Members.Count < Party.Squads;

    public Member? Find(int uid) => Members.Find(member => member.Uid == uid);

    public Member? OwnerOf(int squad) => Members.Find(member => member.Squad == squad);

    /// <summary>An inhabitant takes the last free squad at once, which leaves the lead to a real player.</summary>
    public void Add(Turn turn, int uid)
    {
        var member = new Member { Uid = uid };
        if (!Player.IsReal(uid))
        {
            int wins = (int)(MostWins * Roster.Of(turn).Find(uid)!.Standing + turn.Random.NextDouble());
            (member.Squad, member.Wins, member.Points, member.Battles) = (FreeSquads().Last(), wins, wins * PointsForWin, BattlesOfInhabitant);
        }

        Members.Add(member);
        Invited.Remove(uid);
        if (!HasRoom)
            Invited.Clear();
    }

    /// <param name="progress">How much of the battle phase has passed, 0 to 1: inhabitants fight all through it.</param>
    public int Wins(double progress) => Members.Sum(member => member.SoFar(member.Wins, progress));

    public int Points(double progress) => Members.Sum(member => member.SoFar(member.Points, progress));

    public int Battles(double progress) => Members.Sum(member => member.SoFar(member.Battles, progress));

    public int Strength(Turn turn) => Members.Sum(member => Faces.Find(turn, member.Uid)?.Strength ?? 0);

    /// <summary>The twelve slots as the members have set them.</summary>
    public IEnumerable<OwnedCard?> Slots(Turn turn) =>
        Enumerable.Range(0, Party.Squads).SelectMany(squad => OwnerOf(squad)?.CardsOf(turn) ?? new OwnedCard?[Party.SquadSize]);

    /// <summary>The party that fights. Whoever has set no squad brings their best four cards, and a missing member leaves no gap.</summary>
    public Party Lineup(Turn turn)
    {
        var free = new Queue<int>(FreeSquads());
        var cards = Members.OrderBy(member => member.Squad ?? free.Dequeue())
            .SelectMany(member => member.CardsOf(turn).OrderBy(card => card == null));
        var party = Party.Of(cards);

        // Cards of different owners may share a gid, by which a battle tells them apart.
        foreach (var (slot, card) in party.Slots.Index())
            card?.Gid = slot + 1;
        return party;
    }

    private IEnumerable<int> FreeSquads() => Enumerable.Range(0, Party.Squads).Where(squad => OwnerOf(squad) == null);

    public sealed class Member
    {
        public int Uid { get; set; }
        public int? Squad { get; set; }

        /// <summary>Four slots, once a real player has set them.</summary>
        public List<OwnedCard?>? Cards { get; set; }

        /// <summary>Of an inhabitant, what they will have at the end; points and battles likewise.</summary>
        public int Wins { get; set; }

        /// <summary>For harder rivals.</summary>
        public int Points { get; set; }

        public int Battles { get; set; }
        public List<LeagueRival> Rivals { get; set; } = [];

        /// <summary>The team's battles before this member came. Their rewards are the others'.</summary>
        public int BattlesBefore { get; set; }

        /// <summary>The team's battles when this member was last paid for them.</summary>
        public int PaidUpTo { get; set; }

        public int Streak { get; set; }
        public long FreeRefreshAt { get; set; }

        public int SoFar(int count, double progress) => Player.IsReal(Uid) ? count : (int)(count * progress);

        public IReadOnlyList<OwnedCard?> CardsOf(Turn turn) =>
            Cards ?? [.. PartyMaker.Best(Parties.Current(turn.Other(Uid)).Cards, openSquads: 1, int.MaxValue).Slots.Take(Party.SquadSize)];
    }
}
