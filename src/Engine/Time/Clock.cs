namespace Engine.Time;

/// <summary>
/// The one place that time comes from. A test drives it by putting a time provider of its own in <see cref="Source"/>.
/// </summary>
public static class Clock
{
    private static TimeProvider source = TimeProvider.System;
    private static long start = source.GetTimestamp();

    /// <summary>Setting a source starts the seconds since start anew.</summary>
    public static TimeProvider Source
    {
        get => source;
        set
        {
            source = value;
            start = value.GetTimestamp();
        }
    }

    /// <summary>Real seconds since the program started. They go on while the game is paused.</summary>
    public static float SinceStart => (float)source.GetElapsedTime(start).TotalSeconds;

    public static DateTimeOffset Now => source.GetLocalNow();
}
