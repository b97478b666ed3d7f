using System.Diagnostics.CodeAnalysis;

namespace Engine.Time;

/// <summary>Where all clocks get their time from. Tests plug in one that they turn by hand.</summary>
public interface ITimeSource
{
    /// <summary>Seconds since the program started. They go on while the game is paused or the machine sleeps, and never back.</summary>
    double Seconds { get; }

    /// <summary>What the machine's calendar says, right or wrong.</summary>
    DateTimeOffset UtcNow { get; }

    TimeZoneInfo Zone { get; }
}

/// <summary>All clocks of the game. Nothing else reads the machine's time.</summary>
public static class Clock
{
    /// <summary>The length of a fixed step in seconds.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>The length of an ordinary frame in seconds.</summary>
    public const float NominalFrame = 1f / 30f;

    private static ITimeSource source;

    /// <summary>What the machine's calendar said when the source began to count its seconds.</summary>
    private static double sourceBegan;

    static Clock() => Source = new MachineTime();

    public static ITimeSource Source
    {
        get => source;
        [MemberNotNull(nameof(source))]
        set
        {
            source = value;
            sourceBegan = value.UtcNow.ToUnixTimeMilliseconds() / 1000.0 - value.Seconds;
            ServerLead = 0;
        }
    }

    /// <summary>Seconds that this frame stands for; never 0.</summary>
    public static float FrameTime { get; internal set; } = NominalFrame;

    /// <summary>Sum of all frame times since the start.</summary>
    public static double GameTime { get; internal set; }

    /// <summary>Sum of all fixed steps since the start.</summary>
    public static double FixedTime { get; internal set; }

    public static int FrameCount { get; internal set; }

    /// <summary>Slows or speeds game time; real time doesn't follow it.</summary>
    public static float TimeScale { get; set; } = 1f;

    /// <summary>Real seconds since the program started, also while paused.</summary>
    public static float RealTime => (float)Source.Seconds;

    /// <summary>
    /// Seconds since 1970, for what lasts a while: unlike <see cref="UtcNow"/> they never jump, or an hour that is left would grow or shrink.
    /// </summary>
    public static double EvenTime => sourceBegan + Source.Seconds;

    /// <summary>How far the server's time was ahead of <see cref="EvenTime"/> when it was last told.</summary>
    public static double ServerLead { get; private set; }

    /// <summary>The server's date. The machine's may be wrong, and counts only until the server has told the time.</summary>
    public static DateTimeOffset UtcNow => DateTimeOffset.UnixEpoch.AddSeconds(EvenTime + ServerLead);

    /// <summary>
    /// That date in the player's zone. The machine's tells whether it is summer time, so that the hour is the one on the player's wall.
    /// </summary>
    public static DateTimeOffset Now => UtcNow.ToOffset(Source.Zone.GetUtcOffset(Source.UtcNow));

    /// <summary>The server tells its time, in seconds since 1970.</summary>
    public static void Follow(long serverTime) => ServerLead = serverTime - EvenTime;

    internal static void Reset()
    {
        FrameTime = NominalFrame;
        GameTime = 0;
        FixedTime = 0;
        FrameCount = 0;
        TimeScale = 1f;
    }
}
