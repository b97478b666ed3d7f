using LocalServer.Battle;
using LocalServer.Pvp.Arenas;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Teams;

/// <summary>The battle phase of three against three, in which each member leads the team's party against other teams.</summary>
public static class TeamBattles
{
    public const int FreeBattles = 3;
    public const int MostBattles = 8;

    private const int Ticket = 3;
    private const int LeagueType = 2;
    private const int RefreshGems = 5;
    private const int RefreshWait = 5 * Calendar.Minute;

    /// <summary>For each of the member's victories in a row the next rivals are this much stronger.</summary>
    private const double GrowthPerVictory = 0.1;

    /// <summary>In the order of the client's periods, which count from 1.</summary>
    private static readonly string[] Phases = [TeamLeague.Enrol, TeamLeague.Deploy, TeamLeague.Prepare, TeamLeague.Battle];

    public static JsonObject Row(Request request)
    {
        var period = Calendar.At(TeamLeague.Key, request.Now);
        var row = LeagueRecords.Row(request, TeamLeague.Id, TeamLeague.Key, LeagueType, Unlocks.LevelOf(Feature.Leagues));
        row["season"] = LeagueRecords.Text(request, "teamleague.season");
        row["remainTime"] = period.Left(request.Now);
        row["arena3v3"] = Array.IndexOf(Phases, period.Phase) + 1;
        return row;
    }

    public static void Enter(Request request, JsonObject reply)
    {
        var league = Fighting(request);
        reply["id"] = TeamLeague.Id;
        reply["name"] = LeagueRecords.Text(request, TeamLeague.Key + ".name");
        reply["remainTime"] = Calendar.At(TeamLeague.Key, request.Now).Left(request.Now);
        (reply["leagueType"], reply["ticketId"]) = (LeagueType, Ticket);
        if (league.TeamOf(request.Player.Uid) is not { } team)
        {
            LeagueRecords.DescribeParty(Side.Of(request.Player), reply);
            return;
        }

        var member = team.Find(request.Player.Uid)!;
        PayBattles(request, league, team);
        if (member.Rivals.Count == 0)
            DealRivals(request, league, team, member);
        var ranking = league.Rank(request.Now);
        reply["isInLeague"] = true;
        (reply["rank"], reply["win"], reply["streak"]) = (ranking.PlaceOf(team.Captain)?.Rank
            ?? 0, team.Wins(league.Progress(request.Now)), member.Streak);
        (reply["battleLeftCount"], reply["battleMaxCount"]) = (MostBattles - member.Battles, MostBattles);
        reply["refreshData"] = new JsonObject { ["refreshGems"] = RefreshGems, ["refreshTime"] = Math.Max(0, member.FreeRefreshAt - request.Now) };
        LeagueRecords.DescribeParty(new Side(team.Lineup(request)), reply);
        reply["rivals"] = Wire.List(member.Rivals.Select(Describe).OfType<JsonObject>());

        JsonObject? Describe(LeagueRival rival)
        {
            if (league.TeamOf(rival.Uid) is not { } other)
                return null;
            var row = rival.Describe(
                request, ranking.PlaceOf(other.Captain)?.Rank ?? LeagueRival.NoRank, _ => [other.Lineup(request)], PriceFor(member));
            row?["name"] = other.Name;
            return row;
        }
    }

    /// <summary>For a player who wasn't there when the teams were formed.</summary>
    public static void Join(Request request, JsonObject reply)
    {
        var (league, player) = (Fighting(request), request.Player);
        var guild = TeamLeague.GuildOf(player);
        Refusal.Unless(league.TeamOf(player.Uid) == null, LeagueError.AlreadyEnrolled);
        league.TakeIn(player, guild);
        Enter(request, reply);
    }

    public static void Refresh(Request request, JsonObject reply)
    {
        var (league, team, member) = Find(request);
        if (member.FreeRefreshAt > request.Now)
            request.Player.Pay(Goods.Gems(RefreshGems));
        member.FreeRefreshAt = request.Now + RefreshWait;
        DealRivals(request, league, team, member, seen: member.Rivals);
        Enter(request, reply);
    }

    /// <summary>The cards fight alone: no member's equipment or class counts.</summary>
    public static Bout BoutWith(Request request)
    {
        var (league, team, member) = Find(request);
        Refusal.Unless(member.Battles < MostBattles, LeagueError.NoBattlesLeft);
        var other = league.TeamOf(LeagueRival.Named(request, member.Rivals).Uid) ?? throw new Refusal(LeagueError.RivalGone);
        return new Bout([SideOf(team, member.Uid)], [SideOf(other, other.Captain)]);

        Side SideOf(Team fighters, int uid) => new(fighters.Lineup(request)) { Uid = uid, Name = fighters.Name, Realm = request.Realm };
    }

    public static void Fight(Request request, JsonObject reply)
    {
        var (league, team, member) = Find(request);
        var bout = BoutWith(request);
        ArenaPrice.Pay(request.Player, PriceFor(member));
        int worth = LeagueRival.Named(request, member.Rivals).Worth;
        bool hasWon = bout.Fight(request, reply);
        member.Battles++;
        (member.Wins, member.Points, member.Streak) =
            hasWon ? (member.Wins + 1, member.Points + worth, member.Streak + 1) : (member.Wins, member.Points, 0);
        DealRivals(request, league, team, member);
    }

    public static void Rank(Request request, JsonObject reply)
    {
        var league = TeamLeague.Of(request);
        int uid = request.Player.Uid;
        int? captain = league.TeamOf(uid)?.Captain;

        // The own team's row goes by the player's uid, so that the list marks it.
        var places = league.Rank(request.Now).Places.Select(place => place.Id == captain ? place with { Id = uid } : place);
        LeagueRecords.DescribeRanking(request.Player, Ranking.Of(places), reply);
    }

    [Action("PvpFightingService.getRewards")]
    public static void GetRewards(Request request, JsonObject reply)
    {
        var league = TeamLeague.Of(request);
        var team = league.TeamOf(request.Player.Uid);
        if (team != null)
            PayBattles(request, league, team);
        int before = team?.Find(request.Player.Uid)!.BattlesBefore ?? 0;
        reply["battle"] = Wire.List(TeamLeague.BattleTiers.Where(tier => tier.From > before).Select(tier =>
        {
            var record = RewardRecord.Set(request.World, tier.Rewards);
            (record["points"], record["ratingName"]) = (tier.From, LeagueRecords.Text(request, "ga.league.battles"));
            return record;
        }));
        reply["victory"] = Wire.List(TeamLeague.RankTiers.Select(tier => tier.ToJson(request.World)));
        reply["battleCount"] = team?.Battles(league.Progress(request.Now)) ?? 0;
        reply["victoryRank"] = team == null ? 0 : league.Rank(request.Now).PlaceOf(team.Captain)?.Rank ?? 0;
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (player.HasUnlocked(Feature.Leagues))
            home["sec2RoundArenaStart"] = Calendar.Next(TeamLeague.Key, player.Now, TeamLeague.Battle).Until(player.Now);
    }

    private static TeamLeague Fighting(Request request)
    {
        request.Player.Require(Feature.Leagues);
        Refusal.Unless(Calendar.At(TeamLeague.Key, request.Now).Phase == TeamLeague.Battle, LeagueError.SeasonOver);
        return TeamLeague.Of(request);
    }

    private static (TeamLeague League, Team Team, Team.Member Member) Find(Request request)
    {
        var league = Fighting(request);
        var team = league.RequireTeam(request.Player);
        return (league, team, team.Find(request.Player.Uid)!);
    }

    private static void PayBattles(Request request, TeamLeague league, Team team)
    {
        if (league.TakeBattleRewards(team, team.Find(request.Player.Uid)!, request.Now) is not { Length: > 0 } rewards)
            return;
        request.Player.Give(rewards);
        request.Hint("teamleague.tier.reached");
    }

    private static Goods? PriceFor(Team.Member member) => member.Battles < FreeBattles ? null : Goods.Item(Ticket);

    /// <param name="seen">They come last.</param>
    private static void DealRivals(Turn turn, TeamLeague league, Team team, Team.Member member, IReadOnlyList<LeagueRival>? seen = null)
    {
        var others = league.Teams.Where(other => other != team).Select(other => (other.Captain, Strength: other.Strength(turn))).ToList();
        int own = (int)(team.Strength(turn) * (1 + GrowthPerVictory * member.Streak));
        var dealt = new List<(int Captain, int Strength)>();
        foreach (var difficulty in LeagueRival.Difficulties.Take(others.Count))
        {
            int wanted = Rivals.StrengthFor(own, difficulty);
            var near = others.OrderBy(other => seen?.Any(rival => rival.Uid == other.Captain))
                .ThenBy(other => dealt.Exists(rival => LeaderOf(rival.Captain) == LeaderOf(other.Captain)))
                .ThenBy(other => Math.Abs(other.Strength - wanted)).Take(2).ToList();
            var chosen = near[turn.Random.Next(near.Count)];
            others.Remove(chosen);
            dealt.Add(chosen);
        }

        member.Rivals =
            LeagueRival.FromEasyToHard(dealt.Select(rival => rival.Captain), captain => dealt.Find(rival => rival.Captain == captain).Strength);

        int? LeaderOf(int captain) => league.TeamOf(captain)!.Slots(turn).FirstOrDefault(card => card != null)?.Data.BaseId;
    }
}
