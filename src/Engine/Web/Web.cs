using System.Collections.Concurrent;

namespace Engine.Web;

/// <summary>
/// Requests to servers. Call it from the game's own thread only; the frame loop calls <see cref="Pump"/> at its start,
/// and only there do outcomes appear.
/// </summary>
public static class Web
{
    private static readonly ConcurrentQueue<Action> Outcomes = new();
    private static int underWay;

    /// <summary>What carries the requests: the network, unless a host puts its own server here.</summary>
    public static IWebTransport Transport { get; set; } = new HttpTransport();

    public static WebRequest Get(string url, WebOptions? options = null) =>
        new(new WebCall(url, null, null, options ?? WebOptions.Default));

    public static WebRequest Post(string url, byte[] body, string contentType, WebOptions? options = null) =>
        new(new WebCall(url, body, contentType, options ?? WebOptions.Default));

    /// <summary>Shows the outcomes that have come in since the last frame.</summary>
    public static void Pump()
    {
        for (int waiting = Outcomes.Count; waiting > 0 && Outcomes.TryDequeue(out var show); waiting--)
            show();
    }

    /// <summary>
    /// Waits until nothing is under way any more, for hosts whose frames run faster than real time. The next
    /// <see cref="Pump"/> then shows all outcomes. False when the limit passed first.
    /// </summary>
    /// <param name="limit">In real time.</param>
    /// <param name="heldBack">How many answers wait for the game's clock and can't come within this frame.</param>
    public static bool Settle(TimeSpan limit, Func<int>? heldBack = null) =>
        SpinWait.SpinUntil(() => Volatile.Read(ref underWay) <= (heldBack?.Invoke() ?? 0), limit);

    /// <summary>Has the outcome of some work shown by <see cref="Pump"/> once the work has ended, well or not.</summary>
    internal static async void WhenDone(Task work, Action show)
    {
        Interlocked.Increment(ref underWay);
        await work.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        Outcomes.Enqueue(show);
        Interlocked.Decrement(ref underWay);
    }
}
