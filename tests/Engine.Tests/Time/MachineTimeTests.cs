using System.Diagnostics;

namespace Engine.Tests.Time;

public sealed class MachineTimeTests
{
    [Fact]
    public void SecondsAreThoseOfAStopwatch()
    {
        long start = Stopwatch.GetTimestamp();
        var time = new MachineTime();
        Assert.True(SpinWait.SpinUntil(() => time.Seconds > 0.1, TimeSpan.FromMinutes(1)));
        Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds > 0.09);
    }
}
