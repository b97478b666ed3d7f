using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Pvp.Leagues;
using LocalServer.World;

namespace LocalServer.Pvp.Teams;

/// <summary>One edition of three against three. It is stored from its first team until it has paid.</summary>
public sealed class TeamLeague
{
    public const string Id = "3v3";
    public const string Key = "league.teams";
    public const string Enrol = "enrol", Deploy = "deploy", Prepare = "prepare", Battle = "battle";

    private const string Beginning = "league.teams.begin", Ending = "league.teams.end";

    private static readonly DataRow[] Tiers = [.. DataRow.Read(DataFiles.PathOf("Pvp", "teamTiers.table"))];

    public long Edition { get; set; }
    public List<Team> Teams { get; set; } = [];

    /// <summary>The inhabitants whom nobody has asked have formed their own teams.</summary>
    public bool IsFull { get; set; }

    /// <summary>By battles fought; a team gets all that it reaches.</summary>
    public static IEnumerable<RewardTier> BattleTiers => TiersOf("battles");

    public static IEnumerable<RewardTier> RankTiers => TiersOf("rank");

    /// <summary>The present edition, or a refusal if a phase is named and it is another.</summary>
    public static TeamLeague Of(Turn turn, string? phase = null)
    {
        var period = Calendar.Running(Key, turn.Now, phase);
        var league = turn.Record(period.Edition, () => new TeamLeague { Edition = period.Edition });
        if (period.Phase == Battle)
            league.Fill(turn);
        return league;
    }

    /// <summary>The guild in which the player can have a team, or a refusal.</summary>
    public static GuildRecord GuildOf(Player player) => Guilds.Of(player) ?? throw new Refusal(LeagueError.NoGuild);

    public Team? TeamOf(int uid) => Teams.Find(team => team.Find(uid) != null);

    /// <summary>Whoever has no team is told how long it takes until they can join one. Once the battles have begun they can.</summary>
    public Team RequireTeam(Player player)
    {
        if (TeamOf(player.Uid) is { } team)
            return team;
        int wait = Calendar.Line(Key).Of(Edition, Battle).Until(player.Now);
        throw wait > 0
            ? new Refusal(LeagueError.NoTeam, (wait + Calendar.Minute - 1) / Calendar.Minute)
            : new Refusal(LeagueError.NotEnrolled);
    }

    public Team Found(Turn turn, int uid, string name)
    {
        var team = new Team { Name = name };
        Teams.Add(team);
        Join(turn, team, uid);
        if (!IsFull)
            turn.Agenda.Plan(Calendar.Line(Key).Of(Edition, Battle).Start, Beginning, Edition);
        PlanEnd(turn);
        return team;
    }

    public void Join(Turn turn, Team team, int uid)
    {
        team.Add(turn, uid);
        Teams.ForEach(other => other.Invited.Remove(uid));
    }

    /// <summary>
    /// The battles have begun without the player. A team of the guild that lacks somebody takes them in, or else one of
    /// inhabitants, of whom the last steps back. What the team has fought so far brings the newcomer nothing.
    /// </summary>
    public void TakeIn(Player player, GuildRecord guild)
    {
        var team = Teams.Where(
            team => guild.Member(team.Captain) != null && (team.HasRoom || team.Members.TrueForAll(member => !Player.IsReal(member.Uid))))
            .MaxBy(team => team.HasRoom);
        if (team == null)
        {
            Found(player.Turn, player.Uid, NameAfter(Faces.Find(player.Turn, player.Uid)!));
            return;
        }

        if (!team.HasRoom)
            team.Members.RemoveAt(team.Members.Count - 1);
        Join(player.Turn, team, player.Uid);
        var member = team.Find(player.Uid)!;
        member.BattlesBefore = member.PaidUpTo = team.Battles(Progress(player.Now));
    }

    public double Progress(long now)
    {
        var battle = Calendar.Line(Key).Of(Edition, Battle);
        return Math.Clamp((double)(now - battle.Start) / (battle.End - battle.Start), 0, 1);
    }

    /// <summary>The teams that have won, under their captains' uids.</summary>
    public Ranking Rank(long now)
    {
        double progress = Progress(now);
        return Ranking.Of(Teams.Select(team => new Place(team.Captain, team.Name, team.Wins(progress), Merit: team.Points(progress)))
            .Where(place => place.Score > 0));
    }

    /// <summary>The rewards for the team's battles that a member has not had yet; they count as paid from now on.</summary>
    public Goods[] TakeBattleRewards(Team team, Team.Member member, long now)
    {
        (int paid, member.PaidUpTo) = (member.PaidUpTo, team.Battles(Progress(now)));
        return Goods.Sum(BattleTiers.Where(tier => tier.From > paid && tier.From <= member.PaidUpTo).SelectMany(tier => tier.Rewards));
    }

    /// <summary>A team that nobody looks after in the battles has its rivals all the same.</summary>
    [OnAgenda(Beginning)]
    public static void Begin(Turn turn, AgendaEntry entry)
    {
        if (turn.Find<TeamLeague>(entry.Id) is { } league
            && league.Teams.Exists(team => team.Members.Exists(member => Player.IsReal(member.Uid))))
            league.Fill(turn);
    }

    /// <summary>Pays what is left of the battles' rewards, and the rank's to the members who have fought.</summary>
    [OnAgenda(Ending)]
    public static void Close(Turn turn, AgendaEntry entry)
    {
        var league = turn.Record<TeamLeague>(entry.Id);
        var ranking = league.Rank(turn.Now);
        foreach (var team in league.Teams)
        {
            int rank = ranking.PlaceOf(team.Captain)?.Rank ?? 0;
            foreach (var member in team.Members.Where(member => Player.IsReal(member.Uid)))
            {
                var forRank = RankTiers.Where(tier => member.Battles > 0 && tier.Holds(rank)).SelectMany(tier => tier.Rewards);
                var rewards = Goods.Sum(league.TakeBattleRewards(team, member, turn.Now).Concat(forRank));
                Mail.SendPrize(turn.Other(member.Uid), rank > 0 ? "ranking_league_teams" : "league_teams", rank, rewards);
            }
        }

        turn.Delete<TeamLeague>(entry.Id);
    }

    /// <summary>What the team's battles have earned the player goes along.</summary>
    [OnLeaving]
    public static void Withdraw(Player player)
    {
        if (player.Turn.Find<TeamLeague>(Calendar.At(Key, player.Now).Edition) is not { } league || league.TeamOf(player.Uid) is not { } team)
            return;
        var member = team.Find(player.Uid)!;
        Mail.Send(player, "league_teams", league.TakeBattleRewards(team, member, player.Now));
        team.Members.Remove(member);
        league.Teams.RemoveAll(team => team.Members.Count == 0);
    }

    public static string NameAfter(Face captain) => captain.Name + " & Co.";

    private static IEnumerable<RewardTier> TiersOf(string kind) =>
        Tiers.Where(row => row["by"] == kind).Select(row => new RewardTier(row.Number("from"), row.Number("to"), Goods.List(row["rewards"])));

    private void PlanEnd(Turn turn) => turn.Agenda.Plan(Calendar.Line(Key).Of(Edition, Battle).End, Ending, Edition);

    private void Fill(Turn turn)
    {
        if (IsFull)
            return;
        IsFull = true;
        var guilds = Faces.All(turn)
            .Where(face => face is { IsInhabitant: true, GuildId: not 0 } && face.HasUnlocked(Feature.Leagues) && TeamOf(face.Uid) == null)
            .OrderByDescending(face => face.Strength)
            .GroupBy(face => face.GuildId)
            .ToList();

        // Of equal teams the first in the list leads, so the strongest come first.
        foreach (var trio in guilds.SelectMany(guild => guild.Chunk(Party.Squads)).OrderByDescending(trio => trio.Sum(face => face.Strength)))
        {
            var team = new Team { Name = NameAfter(trio[0]) };
            Array.ForEach(trio, face => team.Add(turn, face.Uid));
            Teams.Add(team);
        }

        PlanEnd(turn);
    }
}
