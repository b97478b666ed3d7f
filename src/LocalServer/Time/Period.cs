namespace LocalServer.Time;

/// <summary>One phase of one edition of a calendar line, or the gap after its last phase. Times are Unix seconds.</summary>
/// <param name="Edition">Counts the cycles. What lasts for one edition is kept in an <see cref="ExpiringSection"/>.</param>
/// <param name="Phase">Empty in the gap.</param>
/// <param name="End">The first second that no longer belongs to it.</param>
public readonly record struct Period(long Edition, string Phase, long Start, long End)
{
    public bool IsRunning => Phase.Length > 0;

    /// <summary>The seconds that the phase still runs, 1 at least while it does; 0 in a gap.</summary>
    public int Left(long now) => IsRunning ? (int)Math.Max(End - now, 0) : 0;

    /// <summary>The seconds until it starts; 0 once it has.</summary>
    public int Until(long now) => (int)Math.Max(Start - now, 0);
}
