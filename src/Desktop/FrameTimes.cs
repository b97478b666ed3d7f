using System.Diagnostics;

namespace Desktop;

/// <summary>Measures what the game's step and the drawing take in a real window. Every frame is drawn, changed or not.</summary>
internal sealed class FrameTimes
{
    private readonly List<double> steps = [];
    private readonly List<double> drawings = [];
    private long start;
    private TimeSpan? firstPicture;

    public void Begin() => start = Stopwatch.GetTimestamp();

    public void EndStep()
    {
        steps.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        Display.Mark();
        start = Stopwatch.GetTimestamp();
    }

    public void EndDrawing()
    {
        firstPicture ??= DateTime.Now - Process.GetCurrentProcess().StartTime;
        drawings.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    public void Tell(GameWindow window)
    {
        Console.WriteLine(
            $"{window.Size.Width}x{window.Size.Height} on the {(window.IsOnGpu ? "GPU" : "CPU")}, {steps.Count} frames, {drawings.Count} drawn");
        Console.WriteLine($"first picture {firstPicture?.TotalMilliseconds ?? 0:f0} ms after the start");
        Console.WriteLine($"step {Part(steps, 0.5):f2} ms, one in twenty over {Part(steps, 0.95):f2} ms");
        Console.WriteLine($"drawing {Part(drawings, 0.5):f2} ms, one in twenty over {Part(drawings, 0.95):f2} ms");
    }

    private static double Part(List<double> times, double part) =>
        times.Count == 0 ? 0 : times.Order().ElementAt((int)(part * (times.Count - 1)));
}
