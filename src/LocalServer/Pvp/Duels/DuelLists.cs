namespace LocalServer.Pvp.Duels;

/// <summary>What a player reads of the duels.</summary>
public static class DuelLists
{
    private const int KnightsPerLevel = 10;
    private const int MostListed = 39;

    private static readonly string[] Boards = [DuelOutcome.Honour, DuelOutcome.Wealth, DuelOutcome.Betting, DuelOutcome.Wisdom];

    private static readonly (string Key, KnightLevel Level)[] Lists =
        [("gold", KnightLevel.Gold), ("silver", KnightLevel.Silver), ("brass", KnightLevel.Bronze)];

    /// <summary>Of each level the knights who are nearest to the player's strength.</summary>
    [Action("DuelService.duelList")]
    public static void GetKnights(Request request, JsonObject reply)
    {
        var player = Introduce(request, reply);
        var own = Knight.Of(request, player.Uid);
        own.ListedLevel = own.Level;
        reply["challengeCount"] = DuelHall.ChallengesLeft(player);

        var open = DuelHall.Open(request);
        foreach (var (key, level) in Lists)
            reply[key] = Wire.List(DuelHabits.FindPeers(player, KnightsPerLevel, face => Knight.Look(request, face.Uid).Level == level)
                .Select(face => Contender.Of(request, face).ToJson(DuelHall.CanMeet(open, player.Uid, face.Uid))));
    }

    [Action("DuelService.getUserHonor")]
    public static void GetKnight(Request request, JsonObject reply)
    {
        var player = DuelActions.Duellist(request);
        var other = request.Neighbour(request.Int("playerId"));
        reply["userinfo"] = Contender.Of(other).ToJson(DuelHall.CanMeet(DuelHall.Open(request), player.Uid, other.Uid));
    }

    [Action("DuelService.notStartGame")]
    public static void GetMatches(Request request, JsonObject reply)
    {
        var player = DuelActions.Duellist(request);
        DuelHabits.FillProgramme(request);
        reply["games"] = Coming(player, _ => true);
    }

    [Action("DuelService.completeGame")]
    public static void GetResults(Request request, JsonObject reply) => reply["games"] = Fought(DuelActions.Duellist(request), _ => true);

    /// <summary>Challenges that wait for the player's answer come first.</summary>
    [Action("DuelService.myGame")]
    public static void GetChallenges(Request request, JsonObject reply)
    {
        var player = Introduce(request, reply);
        Knight.Of(request, player.Uid).HasNews = false;
        reply["challs"] = Wire.List(DuelHall.Open(request)
            .Where(duel => duel.Involves(player.Uid))
            .OrderBy(duel => (duel.Stage != Duel.Stages.Offered || duel.Challenger.Uid == player.Uid, duel.Due))
            .Select(duel => duel.AsChallenge(player)));
    }

    [Action("DuelService.myBetting")]
    public static void GetBets(Request request, JsonObject reply)
    {
        var player = Introduce(request, reply);
        reply["myBetting"] = Coming(player, duel => duel.BetOf(player.Uid) != null);
    }

    [Action("DuelService.myWarReport")]
    public static void GetHistory(Request request, JsonObject reply)
    {
        var player = DuelActions.Duellist(request);
        int uid = request.Int("playerId");
        DuelHabits.FillReports(request, uid);
        reply["games"] = Fought(player, duel => duel.Involves(uid));
        if (uid == player.Uid)
            Introduce(request, reply);
    }

    [Action("DuelService.warReport")]
    public static void GetBattle(Request request, JsonObject reply)
    {
        var player = DuelActions.Duellist(request);
        int id = request.Int("matchId");
        var report = request.Find<DuelReport>(id) ?? throw new Refusal(DuelError.NoReport);

        // Each of two players finds their own party on the near side, and their own victory or defeat at the end.
        if (request.Find<Duel>(id) is { IsAmongPlayers: true } duel && duel.Rival.Uid == player.Uid)
            report = report.Turned(duel.Challenger.Name);
        (reply["battle"], reply["rivalName"], reply["winner"]) = (report.Battle.DeepClone(), report.RivalName, report.Won ? "self" : "rival");
    }

    [Action("DuelService.getDuelList")]
    public static void GetRanking(Request request, JsonObject reply) =>
        Board.Of(request, Boards[request.Int("type", most: Boards.Length - 1)]).Describe(DuelActions.Duellist(request), reply);

    [Action("DuelService.getUserNew")]
    public static void GetNews(Request request, JsonObject reply) => AddNews(request.Player, reply);

    [AddsTo(SharedRecord.Home)]
    public static void AddNews(Player player, JsonObject record)
    {
        record["duel"] = player.HasUnlocked(Feature.Duels);
        record["duelNew"] = Knight.Look(player.Turn, player.Uid).HasNews;
    }

    private static Player Introduce(Request request, JsonObject reply)
    {
        var player = DuelActions.Duellist(request);
        reply["userinfo"] = Contender.Of(player).ToJson();
        return player;
    }

    private static JsonArray Coming(Player player, Func<Duel, bool> filter) => Matches(
        player, player.Turn.Records<Duel>().Where(duel => duel.Stage == Duel.Stages.Accepted && duel.Due > player.Now).Where(filter)
            .OrderBy(duel => duel.Due));

    private static JsonArray Fought(Player player, Func<Duel, bool> filter) =>
        Matches(player, player.Turn.Records<Duel>().Where(duel => !duel.IsOpen).Where(filter).OrderByDescending(duel => duel.Due));

    private static JsonArray Matches(Player player, IEnumerable<Duel> duels) =>
        Wire.List(duels.Take(MostListed).Select(duel => duel.AsMatch(player)));
}
