using Tour;

namespace Game.Tests;

/// <summary>What the whole tour has shown. By its name it runs when all other tests are done.</summary>
public sealed class TourReview
{
    // Set by ./test. Other runners take the classes in any order, so the tour may be half walked.
    private static readonly string? Run = Environment.GetEnvironmentVariable("VALMOOR_TESTS");

    [Fact]
    public void EveryViewFileIsSeenAtSomeStop()
    {
        Assert.SkipWhen(Run == null, "Only ./test walks the whole tour before this");
        string[] missing = [.. Stop.All.Select(stop => stop.Name).Where(stop => TourRecord.Read(stop) == null)];
        Assert.SkipWhen(missing.Length > 0 && Run != "all", "Not every stop was walked here yet: ./test Tour");
        Assert.Empty(missing);

        Assert.Empty(ViewChecker.Files.Where(IsPartOfTheGame).Except(Stop.All.SelectMany(stop => TourRecord.Read(stop.Name)!)));
    }

    // Galleries and the pieces of battles and towers are no screens.
    private static bool IsPartOfTheGame(string file) =>
        file.StartsWith("Views/", StringComparison.Ordinal) || file.StartsWith("Prefabs/", StringComparison.Ordinal);
}
