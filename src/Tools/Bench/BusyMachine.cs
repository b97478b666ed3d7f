using System.Diagnostics;

namespace Tools.Bench;

/// <summary>Finds out whether other programs leave this one so little of the processors that its times say nothing.</summary>
internal static class BusyMachine
{
    private const double EnoughShare = 0.85;

    private static readonly TimeSpan Glance = TimeSpan.FromSeconds(1);

    public static bool IsBusy()
    {
        long begun = Stopwatch.GetTimestamp();
        var before = Environment.CpuUsage.TotalTime;
        Thread[] workers = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => new Thread(() => Work(begun)))];
        foreach (var worker in workers)
            worker.Start();
        foreach (var worker in workers)
            worker.Join();
        return (Environment.CpuUsage.TotalTime - before) / Stopwatch.GetElapsedTime(begun) < EnoughShare * workers.Length;
    }

    private static void Work(long begun)
    {
        while (Stopwatch.GetElapsedTime(begun) < Glance)
            Thread.SpinWait(100);
    }
}
