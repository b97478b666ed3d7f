using Lua;

namespace Game.Assets.Scripts;

/// <summary>
/// Stops a script that takes too much of the machine's time or memory, and lets none run after it: it would do so
/// again. What the game does when scripts ask for it doesn't count.
/// </summary>
internal sealed class ScriptBudget
{
    /// <summary>In instructions. A text can double with every third one.</summary>
    private const int TimeBetweenChecks = 10;

    // Plenty, because a machine that is busy with other things keeps a script waiting.
    private const long MostMilliseconds = 3000;
    private const long MostBytes = 100_000_000;

    private readonly CancellationTokenSource stop = new();
    private Cost spent;
    private Cost start;
    private int depth;

    public ScriptBudget(LuaState state) => state.SetHook(new LuaFunction("budget", (_, _) =>
    {
        Check();
        return new(0);
    }), "", TimeBetweenChecks);

    public bool IsSpent => stop.IsCancellationRequested;

    /// <summary>Runs a script. One that the game runs while it works for another shares the budget of that one.</summary>
    public T Watch<T>(Func<CancellationToken, T> script)
    {
        if (depth++ == 0)
            spent = default;
        start = Cost.Now;
        try
        {
            return script(stop.Token);
        }
        finally
        {
            spent += Cost.Now - start;
            depth--;
        }
    }

    public T Exempt<T>(Func<T> work)
    {
        spent += Cost.Now - start;
        try
        {
            return work();
        }
        finally
        {
            start = Cost.Now;
        }
    }

    private void Check()
    {
        var now = spent + Cost.Now - start;
        if (now.Milliseconds <= MostMilliseconds && now.Bytes <= MostBytes)
            return;
        // Scripts can catch any other exception.
        stop.Cancel();
        stop.Token.ThrowIfCancellationRequested();
    }

    /// <summary>What the machine has done. This isn't the game's time, so it doesn't come from the game's clock.</summary>
    private readonly record struct Cost(long Milliseconds, long Bytes)
    {
        public static Cost Now => new(Environment.TickCount64, GC.GetAllocatedBytesForCurrentThread());

        public static Cost operator +(Cost a, Cost b) => new(a.Milliseconds + b.Milliseconds, a.Bytes + b.Bytes);

        public static Cost operator -(Cost a, Cost b) => new(a.Milliseconds - b.Milliseconds, a.Bytes - b.Bytes);
    }
}
