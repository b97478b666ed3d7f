using Tour;

namespace Game.Tests;

/// <summary>What the whole tour has shown. By its name it runs when all other tests are done.</summary>
public class TourReview
{
    [Fact]
    public void EveryViewFileIsSeenAtSomeStop()
    {
        string[]?[] records = [.. Stop.All.Select(stop => TourRecord.Read(stop.Name))];
        Assert.SkipWhen(records.Contains(null), "Not every stop was walked here yet: ./test Tour");

        Assert.Empty(ViewChecker.Files.Where(IsPartOfTheGame).Except(records.SelectMany(views => views!)));
    }

    // Galleries and the pieces of battles and towers are no screens.
    private static bool IsPartOfTheGame(string file) => file.StartsWith("Views/", StringComparison.Ordinal) || file.StartsWith("Prefabs/", StringComparison.Ordinal);
}
