using LocalServer.Players;

namespace Tools.Bench;

/// <summary>What a new realm adds to the first start: loading the database's code, making its file, a newcomer and their home data.</summary>
internal sealed class RealmFirstStart : Figure
{
    public override string Name => "realm_first_start";

    public override double? Most => 300;

    /// <summary>The database's code is loaded once in a process.</summary>
    public override bool StartsGame => true;

    public override double Measure()
    {
        // What every start costs, with or without a new realm.
        Start(isStored: false);
        var samples = new Samples();
        samples.Time(() => Start(isStored: true));
        return samples.Median;
    }

    private static void Start(bool isStored)
    {
        using var visit = new ServerVisit(StartingState.New, isStored);
        visit.Post("UserService.loadInfo", "");
    }
}
