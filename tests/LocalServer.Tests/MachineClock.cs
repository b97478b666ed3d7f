using Microsoft.Extensions.Time.Testing;

namespace LocalServer.Tests;

/// <summary>A machine's clock. When its calendar is put to another time, no time passes.</summary>
internal sealed class MachineClock(DateTimeOffset start) : FakeTimeProvider(start)
{
    private TimeSpan error;

    public override long GetTimestamp() => (GetUtcNow() - error).Ticks;

    public new void AdjustTime(DateTimeOffset value)
    {
        error += value - GetUtcNow();
        base.AdjustTime(value);
    }
}
