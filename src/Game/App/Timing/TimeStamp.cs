namespace Game.App.Timing;

/// <summary>
/// A stopwatch in whole seconds. Started when a reply comes, it tells how much has passed of the reply's count-downs.
/// </summary>
public sealed class TimeStamp : ImplicitNullChecker
{
    public int StartTime { get; private set; } = GetCurTime();

    /// <summary>Seconds since the program started, also while the game is paused.</summary>
    public static int GetCurTime() => (int)Math.Round(Clock.Source.Seconds);

    public int UpdateStartTime() => StartTime = GetCurTime();

    public int GetTimeSpan(bool restart = false)
    {
        int span = GetCurTime() - StartTime;
        if (restart)
            UpdateStartTime();
        return span;
    }
}
