namespace LocalServer.Players;

/// <summary>Points that come back with time up to a limit; gifts may lift them above it.</summary>
public sealed class RegrowingPoints
{
    public int Value { get; set; }

    public int Limit { get; set; }

    /// <summary>The second from which the next point is counted.</summary>
    public long Since { get; set; }

    public static RegrowingPoints Full(int limit) => new() { Value = limit, Limit = limit };

    public int At(long now, int secondsPerPoint) =>
        Value >= Limit ? Value : (int)Math.Min(Limit, Value + Math.Max(0, now - Since) / secondsPerPoint);

    public int SecondsToNext(long now, int secondsPerPoint) =>
        At(now, secondsPerPoint) >= Limit ? 0 : (int)(secondsPerPoint - Math.Max(0, now - Since) % secondsPerPoint);

    public void Change(long now, int secondsPerPoint, int by)
    {
        int value = At(now, secondsPerPoint);
        Since = value >= Limit ? now : now - Math.Max(0, now - Since) % secondsPerPoint;
        Value = Purse.Sum(value, by);
    }

    /// <summary>Moves the limit, and with it the points that are there, so that as many are missing as before.</summary>
    public void MoveLimit(long now, int secondsPerPoint, int by)
    {
        Change(now, secondsPerPoint, Math.Max(by, -At(now, secondsPerPoint)));
        Limit += by;
    }
}
