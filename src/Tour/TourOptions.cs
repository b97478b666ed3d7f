using LocalServer.World;

namespace Tour;

/// <summary>How a stop is visited.</summary>
public sealed record TourOptions
{
    public int Width { get; init; } = Screen.UsualWidth;

    public int Height { get; init; } = Screen.Height;

    public string Language { get; init; } = TextBook.English;

    /// <summary>The file for the stop's picture; without one nothing is drawn.</summary>
    public string? Picture { get; init; }

    /// <summary>Gets the names of all view files that the visit shows.</summary>
    public ICollection<string>? SeenViews { get; init; }

    /// <summary>Looks on once the stop has been reached and before the way home, and tells what was wrong.</summary>
    public Func<Visit, IEnumerable<string>>? WhileOpen { get; init; }

    /// <summary>Where the client keeps its files; by default a new folder that goes with the visit.</summary>
    public string? DataFolder { get; init; }
}
