namespace Engine.Time;

/// <summary>
/// The machine's own time. Its stopwatch may stand still while it sleeps, which the calendar tells afterwards. A calendar that was put
/// forward looks the same, and then what ends at a date has come nearer as well.
/// </summary>
public sealed class MachineTime(TimeProvider machine) : ITimeSource
{
    /// <summary>The calendar is put right by less than this all the time.</summary>
    private const double ShortestSleep = 1;

    private readonly long start = machine.GetTimestamp();
    private double slept;

    /// <summary>By how much the calendar was ahead of the stopwatch at the last look.</summary>
    private double lead = double.MaxValue;

    public double Seconds
    {
        get
        {
            double awake = machine.GetElapsedTime(start).TotalSeconds;
            double present = (UtcNow - DateTimeOffset.UnixEpoch).TotalSeconds - awake;
            if (present - lead > ShortestSleep)
                slept += present - lead;
            lead = present;
            return awake + slept;
        }
    }

    public DateTimeOffset UtcNow => machine.GetUtcNow();

    public TimeZoneInfo Zone => TimeZoneInfo.Local;
}
