using Game.Tests.OpenScreens;
using LocalServer.World;
using Tour;

namespace Game.Tests;

/// <summary>Walks the stops of one class in every language, and interrupts the player there. A class for each, so that they run side by side and are found by name.</summary>
public abstract class TourTest<TStops>
{
    public static MatrixTheoryData<string, string> Visits =>
        new(Stop.All.Where(stop => stop.Owner == typeof(TStops)).Select(stop => stop.Name).Where(Interruptions.IsOnTour), TextBook.Languages);

    [Theory]
    [MemberData(nameof(Visits))]
    public void Walk(string stop, string language)
    {
        var seen = new HashSet<string>();
        IReadOnlyList<string> faults = Stop.Find(stop)!.Walk(new TourOptions
        {
            Language = language,
            SeenViews = seen,
            WhileOpen = Interruptions.ComeTo(stop, language) ? Interruptions.Find : null,
        });
        TourRecord.Write(stop, seen);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
