namespace Engine.Time;

/// <summary>The machine's clock, with timestamps that go on while it sleeps.</summary>
public sealed class SleeplessClock : TimeProvider
{
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => (long)(MachineTime.Uptime * TimestampFrequency);
}
