namespace LocalServer.Rankings;

/// <summary>
/// What inhabitants have earned on a board of battles against each other. It goes by how hard they are to beat, so that a
/// player who looks for an easy rival doesn't find one near the top. Eagerness only lets somebody overtake their neighbours.
/// </summary>
internal static class Contest
{
    /// <summary>Of ordinary play, what the weakest and the strongest earn.</summary>
    private const double Least = 0.15, Most = 1;

    /// <summary>How many places eagerness may move somebody up or down.</summary>
    private const double Reach = 3;

    public static Dictionary<int, BoardScores.Earned> On(Turn turn, Board board, BoardRules rules, Random luck)
    {
        var ladder = Roster.Of(turn).People.Where(rules.Admits).OrderBy(StrengthOf).ToList();
        long played = Math.Min(turn.Now, board.End) - board.Start;
        var scores = new Dictionary<int, BoardScores.Earned>();
        foreach (var (place, inhabitant) in ladder.Index())
        {
            double rung = Math.Clamp(place + Reach * (2 * luck.NextDouble() - 1), 0, ladder.Count - 1);
            double daily = rules.Daily * (Least + (Most - Least) * rung / Math.Max(1, ladder.Count - 1));
            int points = (int)(daily * played / Calendar.Day);

            // Of equal scores the earlier leads: who earns more a day had their last point first.
            if (points > 0)
                scores[inhabitant.Uid] = new BoardScores.Earned(points, board.Start + (long)Math.Ceiling(points / daily * Calendar.Day));
        }

        return scores;

        int StrengthOf(Inhabitant inhabitant) => rules.MostCost is { } cost ? inhabitant.StrengthWithin(cost) : inhabitant.Strength;
    }
}
