namespace Tools.Bench;

/// <summary>The server's answer with 120 rows of a board and the player's own place.</summary>
internal sealed class RankingPage : Figure
{
    private const int Pages = 200;

    public override string Name => "ranking_page";

    public override double? Most => 10;

    public override double Measure()
    {
        using var visit = new ServerVisit();
        var samples = new Samples();
        for (int i = 0; i < Pages; i++)
            samples.Time(() => visit.Post("LeaderboardService.getleaderboard", "&type=10000"));
        return samples.Median;
    }
}
