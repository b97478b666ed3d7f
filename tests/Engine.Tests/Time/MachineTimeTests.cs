namespace Engine.Tests.Time;

public class MachineTimeTests
{
    [Theory]
    [InlineData(10, 10, 10)]
    [InlineData(10, 3600, 3600)]
    [InlineData(10, -3600, 10)]
    [InlineData(10, 10.5, 10)]
    public void SecondsCountSleepButNoClockThatIsPutBack(double awake, double onCalendar, double counted)
    {
        var machine = new Machine();
        var time = new MachineTime(machine);
        Assert.Equal(0, time.Seconds);

        machine.Pass(awake, onCalendar);
        Assert.Equal(counted, time.Seconds, tolerance: 0.001);
        machine.Pass(5, 5);
        Assert.Equal(counted + 5, time.Seconds, tolerance: 0.001);
    }

    private sealed class Machine : TimeProvider
    {
        private TimeSpan awake;
        private DateTimeOffset date = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

        public override long TimestampFrequency => TimeSpan.TicksPerSecond;

        public void Pass(double secondsAwake, double secondsOnCalendar) =>
            (awake, date) = (awake + TimeSpan.FromSeconds(secondsAwake), date.AddSeconds(secondsOnCalendar));

        public override long GetTimestamp() => awake.Ticks;

        public override DateTimeOffset GetUtcNow() => date;
    }
}
