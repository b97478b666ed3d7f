namespace LocalServer.Rankings;

/// <summary>
/// What inhabitants have earned on a board while nobody watched. Each plays in sittings some hours apart, more or less eagerly
/// in each edition; so a score follows from seed, strength and time alone and only ever rises.
/// </summary>
internal static class OrdinaryPlay
{
    /// <summary>Of ordinary play, what the idlest and the most eager do. A keen player outdoes them all.</summary>
    private const double LeastZeal = 0.15, MostZeal = 1;

    private const int LeastSittings = 6;

    /// <summary>By uid, or by guild id for a board of guilds.</summary>
    public static Dictionary<int, BoardScores.Earned> On(Turn turn, Board board, BoardRules rules)
    {
        var luck = turn.Server.Luck("board " + rules.Key, turn.Realm, board.Edition);
        if (rules.Grows == BoardRules.Growth.Contest)
            return Contest.On(turn, board, rules, luck);

        var scores = new Dictionary<int, BoardScores.Earned>();
        foreach (var inhabitant in Roster.Of(turn).People)
        {
            var earned = Play(inhabitant, board, rules, luck, Math.Min(turn.Now, board.End));
            int id = rules.Ranks == BoardRules.Ranked.Guilds ? inhabitant.GuildId : inhabitant.Uid;
            if (id == 0 || earned.Points == 0 || !rules.Admits(inhabitant))
                continue;
            var before = scores.GetValueOrDefault(id);
            scores[id] = new BoardScores.Earned(Purse.Sum(before.Points, earned.Points), Math.Max(before.At, earned.At));
        }

        return scores;
    }

    private static BoardScores.Earned Play(Inhabitant inhabitant, Board board, BoardRules rules, Random luck, long now)
    {
        double zeal = LeastZeal + (MostZeal - LeastZeal) * luck.NextDouble();
        long pause = Math.Min(luck.Next(Calendar.Hour, 4 * Calendar.Hour), Math.Max(1, (board.End - board.Start) / LeastSittings));
        // On a board without an end they have been playing since they came, a day for each level.
        long first = board.Start + (long)(pause * luck.NextDouble()) - (rules.Line == null ? (long)inhabitant.Level * Calendar.Day : 0);
        if (now < first)
            return default;

        long sittings = (now - first) / pause + 1;
        double skill = rules.Grows == BoardRules.Growth.ByStrength ? inhabitant.Strength / 1000.0 : 0.6 + 0.6 * inhabitant.Standing;
        double points = rules.Daily * zeal * skill * sittings * pause / Calendar.Day;
        return new BoardScores.Earned((int)Math.Min(points, int.MaxValue), first + (sittings - 1) * pause);
    }
}
