using System.Diagnostics;

namespace Tools.Bench;

/// <summary>Times of one thing done again and again; other programs on the machine spoil single ones, not their median.</summary>
internal sealed class Samples
{
    private readonly List<double> milliseconds = [];

    public double Median
    {
        get
        {
            milliseconds.Sort();
            return milliseconds.Count == 0 ? 0 : milliseconds[milliseconds.Count / 2];
        }
    }

    /// <summary>The median of this many runs, after some that only warm up.</summary>
    public static double MedianOf(int runs, Action action)
    {
        var samples = new Samples();
        for (int i = 0; i < runs / 4; i++)
            action();
        for (int i = 0; i < runs; i++)
            samples.Time(action);
        return samples.Median;
    }

    public void Time(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        milliseconds.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
