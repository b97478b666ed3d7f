using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Time;

/// <summary>The machine's own time.</summary>
public sealed partial class MachineTime : ITimeSource
{
    // As macOS and Linux number it. It is the one that goes on while the machine sleeps; there an ordinary stopwatch stands still.
    private static readonly int SinceBoot = OperatingSystem.IsMacOS() ? 6 : 7;

    private readonly double start = Uptime;

    public double Seconds => Uptime - start;

    public DateTimeOffset UtcNow => DateTimeOffset.UtcNow;

    public TimeZoneInfo Zone => TimeZoneInfo.Local;

    /// <summary>Seconds that go on while the machine sleeps.</summary>
    public static double Uptime => !OperatingSystem.IsWindows() && Read(SinceBoot, out var now) == 0
        ? now.Seconds + now.Nanoseconds / 1e9
        : Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Reading now);

    private readonly record struct Reading(nint Seconds, nint Nanoseconds);
}
