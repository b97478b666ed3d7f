namespace LocalServer.Rankings;

/// <summary>
/// What inhabitants have earned on a board of battles against each other. It goes by how hard they are to beat, so that a
/// player who looks for an easy rival doesn't find one near the top. Eagerness only lets somebody overtake their neighbours.
/// </summary>
internal static class Contest
{
    /// <summary>Of ordinary play: what everybody earns, what strength adds, and what the few add who are after the first place.</summary>
    private const double Idle = 0.13, Strength = 0.78, Ambition = 0.25;

    private const int Few = 10;

    /// <summary>How many places eagerness may move somebody up or down.</summary>
    private const double Reach = 3;

    public static Dictionary<int, BoardScores.Earned> On(Turn turn, Board board, BoardRules rules, Random luck)
    {
        var ladder = Roster.Of(turn).People.Where(rules.Admits)
            .OrderBy(inhabitant => Inhabitants.StrengthOf(turn, inhabitant, rules.MostCost))
            .ToList();
        long played = Math.Min(turn.Now, board.End) - board.Start;
        var scores = new Dictionary<int, BoardScores.Earned>();
        foreach (var (place, inhabitant) in ladder.Index())
        {
            double height = Math.Clamp((place + Reach * (2 * luck.NextDouble() - 1)) / ladder.Count, 0, 1);
            double daily = rules.Daily * (Idle + Strength * height + Ambition * Math.Pow(height, Few));
            double earned = daily * played / Calendar.Day;
            int points = (int)earned;

            // Of equal scores the earlier leads: whoever earns more a day had their last point first.
            if (points > 0)
            {
                long at = board.Start + (long)Math.Ceiling(points / daily * Calendar.Day);
                scores[inhabitant.Uid] = new BoardScores.Earned(points, at, Merit: (int)(earned * rules.Merit));
            }
        }

        return scores;
    }
}
