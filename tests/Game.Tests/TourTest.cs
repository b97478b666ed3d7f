using Game.Tests.OpenScreens;
using LocalServer.World;
using Tour;

namespace Game.Tests;

/// <summary>Walks the stops of one class in every language. A class for each, so that they run side by side and are found by name.</summary>
public abstract class TourTest<TStops>
{
    public static MatrixTheoryData<string, string> Visits =>
        new(Stop.All.Where(stop => stop.Owner == typeof(TStops)).Select(stop => stop.Name), TextBook.Languages);

    public static TheoryData<string> Stops => new(Stop.All.Where(stop => stop.Owner == typeof(TStops) && (Environment.GetEnvironmentVariable("STOPS") is not { } few || few.Split(',').Contains(stop.Name))).Select(stop => stop.Name));

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Stops))]
    public void StaysOpen(string stop)
    {
        IReadOnlyList<string> found = Interruptions.Find(Stop.Find(stop)!);
        Assert.True(found.Count == 0, string.Join('\n', found));
    }

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Visits))]
    public void Walk(string stop, string language)
    {
        var seen = new HashSet<string>();
        IReadOnlyList<string> faults = Stop.Find(stop)!.Walk(new TourOptions { Language = language, SeenViews = seen });
        TourRecord.Write(stop, seen);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
