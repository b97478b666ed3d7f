using Microsoft.Extensions.Time.Testing;

namespace Headless;

/// <summary>The one clock of client and server, turned by hand: time passes only when the host steps.</summary>
public sealed class HandTime(DateTimeOffset start, TimeZoneInfo zone) : ITimeSource
{
    private readonly MachineClock provider = new(start);

    /// <summary>The same time for the server, whose timers run by it too.</summary>
    public TimeProvider Provider => provider;

    public double Seconds => (provider.GetUtcNow() - start + provider.Error).TotalSeconds;

    public DateTimeOffset UtcNow => provider.GetUtcNow();

    public TimeZoneInfo Zone => zone;

    public void Pass(float seconds) => provider.Advance(TimeSpan.FromSeconds(seconds));

    /// <summary>Jumps ahead, as for a player who comes back later.</summary>
    public void PassTo(DateTimeOffset moment) => provider.SetUtcNow(moment);

    /// <summary>Puts the machine's clock right, which was ahead by this much, or behind. No time passes.</summary>
    public void PutRight(TimeSpan lead)
    {
        provider.Error += lead;
        provider.AdjustTime(provider.GetUtcNow() - lead);
    }

    /// <summary>Its even time doesn't jump with its calendar.</summary>
    private sealed class MachineClock(DateTimeOffset start) : FakeTimeProvider(start)
    {
        public TimeSpan Error { get; set; }

        public override long GetTimestamp() => (GetUtcNow() + Error).Ticks;
    }
}
