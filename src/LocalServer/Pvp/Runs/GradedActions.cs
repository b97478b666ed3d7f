using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Pvp.Arenas;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Pvp.Runs;

/// <summary>The graded arena: a run with the player's own cards against ever stronger rivals.</summary>
public static class GradedActions
{
    private const string DayBoard = "league.graded.day";

    private static RunMode Mode => RunMode.Graded;

    /// <summary>The current party takes the place of one that has lost its leader while it waited.</summary>
    public static Party PartyOf(Player player) =>
        Parties.Kept(player, Mode.Key) is { Leader: not null } kept ? kept : Parties.Current(player);

    /// <summary>Whether the party of this name was saved for a run that hasn't begun.</summary>
    public static bool IsWaiting(Player player, string party) => party == Mode.Key && Mode.RunOf(player) == null;

    /// <summary>A run that is over is paid with the answer that says so.</summary>
    [Action("GradeArenaService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Leagues);
        var (run, party) = (Mode.RunOf(player), PartyOf(player));
        reply["id"] = Mode.Id;
        reply["leagueType"] = LeagueRecords.Number(Mode.LeagueType);
        reply["enroll"] = run != null;
        reply["entranceFeeItem"] = RunMode.SealItem;
        reply["entranceCost"] = new JsonObject { ["costType"] = "gems", ["costCount"] = LeagueRecords.Number(RunMode.FeeInGems) };
        reply["remainTime"] = Board.Of(request, Mode.Key).SecondsLeft;
        var side = Side.Of(player, party);
        (reply["HP"], reply["ATK"], reply["deckRank"]) = (side.Health, side.Attack, party.Rank);
        reply["rewards"] = Mode.DescribeTiers();
        reply["battlefield"] = Mode.DescribeField(request, run ?? new Run());
        if (run != null && Mode.IsOver(run))
            End(player);
    }

    [Action("GradeArenaService.enroll")]
    public static void Enrol(Request request, JsonObject reply)
    {
        var player = request.Player;
        Mode.Begin(request);
        Parties.Keep(player, Mode.Key, Parties.Check(PartyOf(player), Parties.ManaLimit(player)));
        Mode.DealRivals(player);
        Enter(request, reply);
    }

    [Action("GradeArenaService.getParty")]
    public static void GetParty(Request request, JsonObject reply)
    {
        reply["cards"] = request.Player.Section<CardCollection>().Describe(request.Player);
        reply["deck"] = Wire.List(PartyOf(request.Player).Gids);
    }

    [Action("GradeArenaService.editParty")]
    public static void SaveParty(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Leagues);
        Parties.Keep(player, Mode.Key, Parties.Parse(player, request.Text("party"), Party.Squads));
        if (Mode.RunOf(player) != null)
            Mode.DealRivals(player);
    }

    [Action("GradeArenaService.battle")]
    public static void Fight(Request request, JsonObject reply) => Mode.Fight(request, reply, Mode.Key, DayBoard);

    [Action("GradeArenaService.getRankList")]
    public static void Rank(Request request, JsonObject reply)
    {
        var (board, day) = (Board.Of(request, Mode.Key), Board.Of(request, DayBoard));
        board.Describe(request.Player, reply);
        reply.Remove("rewardsInfo");
        reply["seasonRewards"] = ArenaRecords.RankTiers(board, request);
        reply["dailyRewards"] = ArenaRecords.RankTiers(day, request);
        reply["dailyRank"] = day.Rank().PlaceOf(request.Player.Uid)?.Rank ?? 0;
    }

    [Action("GradeArenaService.quit")]
    public static void GiveUp(Request request, JsonObject reply) => reply["rewards"] = End(request.Player);

    private static JsonArray End(Player player)
    {
        Parties.Release(player, Mode.Key);
        return Mode.End(player);
    }
}
