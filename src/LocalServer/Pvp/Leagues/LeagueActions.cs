using LocalServer.Battle;
using LocalServer.Pvp.Runs;
using LocalServer.Pvp.Teams;

namespace LocalServer.Pvp.Leagues;

/// <summary>The actions that all kinds of league share. Each hands the kinds with an id of their own over to their rules.</summary>
public static class LeagueActions
{
    [Action("ArenaService.getTournamentArena")]
    public static void List(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Leagues);
        RunMode.HandOutSeal(request);
        reply["leagues"] = new JsonArray(
        [
            .. League.Present(request).Select(league => LeagueRecords.Row(request, league)),
            RunMode.Random.Row(request),
            RunMode.Graded.Row(request),
            TeamBattles.Row(request),
        ]);
    }

    [Action("ArenaService.enterTournamentArena")]
    public static void Enter(Request request, JsonObject reply)
    {
        if (IsOfTeams(request))
            TeamBattles.Enter(request, reply);
        else
            LeagueRecords.Describe(request, League.Of(request), reply);
    }

    [Action("ArenaService.enrollParty")]
    public static void Enrol(Request request, JsonObject reply)
    {
        if (IsOfTeams(request))
        {
            TeamBattles.Join(request, reply);
            return;
        }

        var league = League.Of(request);
        league.Enrol(request.Player);
        LeagueRecords.Describe(request, league, reply);
    }

    /// <summary>Free in the plain leagues, whose screen asks for it by itself every two minutes.</summary>
    [Action("ArenaService.refreshGlobalArena")]
    public static void Refresh(Request request, JsonObject reply)
    {
        switch (request.Text("arenaId"))
        {
            case RunMode.RandomId:
                DraftActions.Enter(request, reply);
                break;

            case TeamLeague.Id:
                TeamBattles.Refresh(request, reply);
                break;

            default:
                var league = League.Of(request);
                if (league.EntryOf(request.Player) != null)
                    league.DealRivals(request.Player);
                LeagueRecords.Describe(request, league, reply);
                break;
        }
    }

    [Action("ArenaService.clearCountTime")]
    public static void Restore(Request request, JsonObject reply)
    {
        var entry = League.Of(request).RequireEntry(request.Player);
        entry.Restore(request.Player);
        LeagueRecords.DescribeAllowance(request, entry, reply);
    }

    [Versus("rival", "arenaId", "isTournament")]
    public static void Meet(Request request, JsonObject reply)
    {
        var bout = request.Text("arenaId") switch
        {
            RunMode.RandomId => RunMode.Random.BoutWith(request),
            RunMode.GradedId => RunMode.Graded.BoutWith(request),
            TeamLeague.Id => TeamBattles.BoutWith(request),
            _ => League.Of(request).BoutWith(request),
        };
        bout.Describe(request, reply);
    }

    [Action("ArenaService.battleTournamentArena")]
    public static void Fight(Request request, JsonObject reply)
    {
        if (IsOfTeams(request))
        {
            TeamBattles.Fight(request, reply);
            return;
        }

        var (player, league) = (request.Player, League.Of(request));
        var bout = league.BoutWith(request);
        int worth = LeagueRival.Named(request, league.RivalsOf(player)).Worth;
        bool hasWon = bout.Fight(request, reply);
        league.RequireEntry(player).Count(request, hasWon);
        league.DealRivals(player);
        if (!hasWon)
            return;
        league.Board.Add(player.Uid, points: 1, merit: worth);
        Board.Of(request, league.Rules.DayKey).Add(player.Uid, points: 1, merit: worth);
    }

    [Action("ArenaService.getGlobalArenaRankList")]
    public static void Rank(Request request, JsonObject reply)
    {
        if (IsOfTeams(request))
        {
            TeamBattles.Rank(request, reply);
            return;
        }

        int id = request.Int("arenaId");
        var league = League.Present(request).Concat(League.Past(request)).FirstOrDefault(league => league.Id == id)
            ?? throw new Refusal(ErrorCode.NotThere);
        LeagueRecords.DescribeRanking(request.Player, league.Board.Rank(), reply);
    }

    [Action("ArenaService.getAllGolbalArena")]
    public static void History(Request request, JsonObject reply) =>
        reply["globalArena"] = Wire.List(League.Past(request).Select(league => new JsonObject
        {
            ["leagueType"] = league.Rules.Type,
            ["seasonname"] = $"{LeagueRecords.Text(request, league.Rules.Key + ".name")}: {League.SeasonName(request, league.Board.Edition)}",
            ["arenaid"] = league.Id,
        }));

    [OnLeaving]
    public static void Withdraw(Player player) => player.Section<LeagueCareer>().Entries.Clear();

    private static bool IsOfTeams(Request request) => request.Text("arenaId") == TeamLeague.Id;
}
