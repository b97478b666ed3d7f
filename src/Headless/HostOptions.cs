namespace Headless;

/// <summary>What whoever starts a headless run decides; the defaults make it a world of its own.</summary>
public sealed record HostOptions
{
    /// <summary>The shape of the window that isn't there.</summary>
    public int Width { get; init; } = Screen.UsualWidth;

    public int Height { get; init; } = Screen.Height;

    /// <summary>Where the client keeps its files; by default a new folder that goes with the host.</summary>
    public string? DataFolder { get; init; }

    /// <summary>A clock that the server has as well; by default one that begins at <see cref="Start"/>.</summary>
    public HandTime? Time { get; init; }

    /// <summary>When the run begins.</summary>
    public DateTimeOffset Start { get; init; } = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;

    /// <summary>Answers the client; none for runs that show views only.</summary>
    public IServerLink? Server { get; init; }

    /// <summary>The seed of the client's luck.</summary>
    public int Seed { get; init; } = 1;
}
