using Tour;

namespace Game.Tests;

/// <summary>What the whole tour has shown. By its name it runs when all other tests are done.</summary>
public class TourReview
{
    [Fact]
    public void EveryViewFileIsSeenAtSomeStop()
    {
        string[] missing = [.. Stop.All.Select(stop => stop.Name).Where(stop => TourRecord.Read(stop) == null)];
        Assert.SkipWhen(missing.Length > 0 && !IsEndOfAllTests, "Not every stop was walked here yet: ./test Tour");
        Assert.Empty(missing);

        Assert.Empty(ViewChecker.Files.Where(IsPartOfTheGame).Except(Stop.All.SelectMany(stop => TourRecord.Read(stop.Name)!)));
    }

    // ./test says so when it was asked for no test in particular.
    private static bool IsEndOfAllTests => Environment.GetEnvironmentVariable("VALMOOR_TESTS") == "all";

    // Galleries and the pieces of battles and towers are no screens.
    private static bool IsPartOfTheGame(string file) => file.StartsWith("Views/", StringComparison.Ordinal) || file.StartsWith("Prefabs/", StringComparison.Ordinal);
}
