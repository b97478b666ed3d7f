namespace LocalServer.Login;

/// <summary>
/// Five tries for a name, then a pause. A try counts from its start, so that many at once are no way around; whoever is
/// right has all five again.
/// </summary>
internal sealed class TryLimit(RealmClock clock)
{
    public const int Most = 5;

    public static readonly TimeSpan Pause = TimeSpan.FromMinutes(5);

    private const int ManyNames = 1000;

    private readonly Lock held = new();
    private readonly Dictionary<string, (int Count, DateTimeOffset Until)> tries = [];

    public void Begin(string name)
    {
        lock (held)
        {
            var now = clock.Now;
            if (tries.Count >= ManyNames)
                Forget(now);
            var known = tries.GetValueOrDefault(name);
            int count = known.Until > now ? known.Count : 0;
            Refusal.Unless(count < Most, AccountError.TooManyTries);
            tries[name] = (count + 1, now + Pause);
        }
    }

    public void Succeed(string name)
    {
        lock (held)
            tries.Remove(name);
    }

    private void Forget(DateTimeOffset now)
    {
        foreach (string old in tries.Where(t => t.Value.Until <= now).Select(t => t.Key).ToList())
            tries.Remove(old);
        // Whoever makes up names by the thousand keeps nobody out, and has to try each of them as often as the one they are after.
        if (tries.Count >= ManyNames)
            tries.Remove(tries.MinBy(t => (t.Value.Count, t.Value.Until)).Key);
    }
}
