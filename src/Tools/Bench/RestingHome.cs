using System.Diagnostics;

namespace Tools.Bench;

/// <summary>How much of a core the real program takes while a rich player's home screen is open and nobody touches it.</summary>
internal sealed class RestingHome : Figure
{
    // Until the screen is open, what moves in has arrived and what runs often has been compiled for good.
    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan Watched = TimeSpan.FromSeconds(8);

    public override string Name => "resting_home";

    public override string Unit => "percent";

    public override double? Most => 15;

    public override double Measure()
    {
        using var game = new WindowedGame();
        using var program = game.Start("--at", "rich", "home");
        try
        {
            Thread.Sleep(Settling);
            long start = Stopwatch.GetTimestamp();
            var before = program.TotalProcessorTime;
            Thread.Sleep(Watched);
            program.Refresh();
            return (program.TotalProcessorTime - before) / Stopwatch.GetElapsedTime(start) * 100;
        }
        finally
        {
            // Politely, so that it clears its folder away.
            Process.Start("sh", ["-c", $"kill {program.Id}"]).WaitForExit();
            program.WaitForExit();
        }
    }
}
