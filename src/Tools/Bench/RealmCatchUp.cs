using LocalServer.Time;

namespace Tools.Bench;

/// <summary>The first action after 30 days away, which has to run all that the agenda holds for that time.</summary>
internal sealed class RealmCatchUp : Figure
{
    private const int Runs = 5;

    private static readonly TimeSpan Absence = TimeSpan.FromDays(30);

    public override string Name => "realm_catch_up";

    public override double? Most => 300;

    public override double Measure()
    {
        var samples = new Samples();
        for (int i = 0; i < Runs; i++)
        {
            using var visit = new ServerVisit();
            // A guild at war keeps the agenda busiest.
            if (Journey.Moments.Contains("war.battle"))
                visit.Reach("war.battle");
            visit.Post("UserService.loadInfo", "");
            visit.Clock.Ahead = Absence;
            samples.Time(visit.SignIn);
        }

        return samples.Median;
    }
}
