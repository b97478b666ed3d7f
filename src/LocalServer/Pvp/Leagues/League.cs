using System.Globalization;
using LocalServer.Decks;

namespace LocalServer.Pvp.Leagues;

/// <summary>One season of a plain league or of the wheel war. Its ranking counts victories, and between equals the points for harder ones.</summary>
public sealed record League(LeagueRules Rules, Board Board)
{
    public const string Seasons = "league.season";
    public const int PastSeasons = 5;

    /// <summary>Each victory in a row makes the next rivals this much stronger, up to a limit. Else the easiest would fall all day.</summary>
    private const double GrowthPerVictory = 0.05, MostGrowth = 0.5;

    /// <summary>The last digit is the type, so a past season keeps its id.</summary>
    public int Id => (int)Board.Edition * 10 + Rules.Type;

    public static IEnumerable<League> Present(Turn turn) => LeagueRules.All.Select(rules => new League(rules, Board.Of(turn, rules.Key)));

    /// <summary>The seasons that can still be read, the latest first.</summary>
    public static IEnumerable<League> Past(Turn turn)
    {
        foreach (var present in Present(turn))
        {
            var league = present;
            for (int age = 0; age < PastSeasons; age++)
                yield return league = league with { Board = league.Board.Previous };
        }
    }

    /// <summary>The running season that a request names.</summary>
    public static League Of(Request request)
    {
        var league = PresentOf(request);
        Refusal.Unless(league.Id == request.Int("arenaId"), LeagueError.SeasonOver);
        return league;
    }

    /// <summary>The running season of the league that a request names, even if by an ended season.</summary>
    public static League PresentOf(Request request)
    {
        request.Player.Require(Feature.Leagues);
        int type = request.Int("arenaId") % 10;
        return Present(request).FirstOrDefault(league => league.Rules.Type == type) ?? throw new Refusal(LeagueError.SeasonOver);
    }

    /// <summary>The realm's story begins a few seasons before its first player.</summary>
    public static string SeasonName(Request request, long edition)
    {
        long number = edition - Calendar.At(Seasons, request.Server.Founded).Edition + PastSeasons + 1;
        return string.Format(CultureInfo.InvariantCulture, LeagueRecords.Text(request, "ga.season"), number);
    }

    public LeagueEntry? EntryOf(Player player) =>
        player.Section<LeagueCareer>().Entries.GetValueOrDefault(Rules.Key) is { } entry && entry.Edition == Board.Edition ? entry : null;

    public LeagueEntry RequireEntry(Player player) => EntryOf(player) ?? throw new Refusal(LeagueError.NotEnrolled);

    /// <summary>Enrols the player, or replaces the enrolled party by the current one.</summary>
    public void Enrol(Player player)
    {
        Refusal.Unless(player.Section<Progress>().Level >= Rules.Level, LeagueError.LevelTooLow, Rules.Level);
        var entry = EntryOf(player) ?? BeginSeason(player);
        if (!Rules.IsWheelWar)
        {
            entry.Party = Parties.Check(Parties.Current(player), Parties.ManaLimit(player));
            Refusal.Unless(
                Rules.MostCost == null || entry.Party.Cost <= Rules.MostCost, LeagueError.PartyTooCostly, entry.Party.Cost, Rules.MostCost ?? 0);
        }

        DealRivals(player);
    }

    public IReadOnlyList<Party> Attackers(Player player) =>
        Rules.IsWheelWar ? player.Section<WheelWarGroups>().Attack : [RequireEntry(player).Party!];

    /// <summary>An inhabitant fields the best that their cards and the league's rules allow.</summary>
    public IReadOnlyList<Party> Defenders(Player rival)
    {
        if (!rival.IsInhabitant)
            return Rules.IsWheelWar ? rival.Section<WheelWarGroups>().Defence : Attackers(rival);
        if (Rules.IsWheelWar)
            return WheelWarGroups.Divide(rival);

        var party = Parties.Current(rival);
        return [party.Cost > Rules.MostCost ? PartyMaker.Best(rival.Section<CardCollection>().Cards, party.OpenSquads, Rules.MostCost.Value) : party];
    }

    public void DealRivals(Player player)
    {
        // An inhabitant's groups are their one party, divided, so the sum is what compares with it.
        double growth = 1 + Math.Min(GrowthPerVictory * RequireEntry(player).Streak, MostGrowth);
        RequireEntry(player).Rivals = LeagueRival.Deal(
            player, Attackers(player), growth, face => TakesPart(player.Turn, face), Defenders, face => StrengthOf(player.Turn, face));
    }

    /// <summary>The rivals on offer, without those who have left the league since.</summary>
    public List<LeagueRival> RivalsOf(Player player) =>
        RequireEntry(player).Rivals.FindAll(rival => Faces.Find(player.Turn, rival.Uid) is { } face && TakesPart(player.Turn, face));

    /// <summary>The sides of a battle that the player may fight now.</summary>
    public Bout BoutWith(Request request)
    {
        var player = request.Player;
        var entry = RequireEntry(player);
        Refusal.Unless(entry.BattlesLeft(request.Today) > 0, LeagueError.NoBattlesLeft);
        Refusal.Unless(entry.RestLeft(request.Now) == 0, LeagueError.Resting);
        var rival = request.Neighbour(LeagueRival.Named(request, RivalsOf(player)).Uid);
        return Bout.Between(player, Attackers(player), rival, Defenders(rival));
    }

    /// <summary>Of what they defend with, <see cref="Defenders"/>.</summary>
    private int StrengthOf(Turn turn, Face face)
    {
        if (!face.IsInhabitant)
            return Defenders(turn.Other(face.Uid)).Sum(party => party.Strength);
        return Rules.MostCost == null ? face.Strength : Inhabitants.StrengthOf(turn, Roster.Of(turn).Find(face.Uid)!, Rules.MostCost);
    }

    private LeagueEntry BeginSeason(Player player)
    {
        if (Rules.IsWheelWar)
            player.Section<WheelWarGroups>().BeginSeason(player);
        return player.Section<LeagueCareer>().Entries[Rules.Key] = new LeagueEntry { Edition = Board.Edition };
    }

    private bool TakesPart(Turn turn, Face face) => face.IsInhabitant ? face.Level >= Rules.Level : EntryOf(turn.Other(face.Uid)) != null;
}
