using Game.Tests.OpenScreens;
using LocalServer.World;
using Tour;

namespace Game.Tests;

/// <summary>
/// Walks the stops of one class in every language, and interrupts the player there or closes the window. A class for each, so that they run side by
/// side and are found by name.
/// </summary>
public abstract class TourTest<TStops>
{
    public static IEnumerable<TheoryDataRow<string, string>> Visits =>
        from stop in Stop.All
        where stop.Owner == typeof(TStops)
        from language in TextBook.Languages
        where Interruptions.IsOnTour(stop.Name, language)
        select new TheoryDataRow<string, string>(stop.Name, language);

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Visits))]
    public void Walk(string stop, string language)
    {
        var seen = new HashSet<string>();
        bool isInterrupted = Interruptions.ComeTo(stop, language);
        var options = new TourOptions { Language = language, SeenViews = seen, WhileOpen = isInterrupted ? Interruptions.Find : ClosedWindow.Find };
        var faults = Stop.Find(stop)!.Walk(options);
        if (faults.Count > 0 && isInterrupted)
            faults = Interruptions.LeaveOutOwnChanges(faults, stop, options);
        TourRecord.Write(stop, seen);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
