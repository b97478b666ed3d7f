namespace LocalServer.Players;

/// <summary>Points that come back with time up to a limit; gifts may lift them above it.</summary>
public sealed class RegrowingPoints
{
    private const int Whole = 10_000;

    public int Value { get; set; }

    public int Limit { get; set; }

    /// <summary>The second from which the next point is counted.</summary>
    public long Since { get; set; }

    /// <summary>The part of the limit that a boost has added.</summary>
    public int Extra { get; set; }

    /// <summary>How much faster a boost lets the points come back, in parts of 10,000.</summary>
    public int Haste { get; set; }

    public static RegrowingPoints Full(int limit) => new() { Value = limit, Limit = limit };

    public int At(long now, int secondsPerPoint) =>
        Value >= Limit ? Value : (int)Math.Min(Limit, Value + Math.Max(0, now - Since) / Pace(secondsPerPoint));

    public int SecondsToNext(long now, int secondsPerPoint) =>
        At(now, secondsPerPoint) >= Limit ? 0 : (int)(Pace(secondsPerPoint) - Math.Max(0, now - Since) % Pace(secondsPerPoint));

    public void Change(long now, int secondsPerPoint, int by)
    {
        int value = At(now, secondsPerPoint);
        Since = value >= Limit ? now : now - Math.Max(0, now - Since) % Pace(secondsPerPoint);
        Value = Purse.Sum(value, by);
    }

    /// <summary>Moves the limit, and with it the points that are there, so that as many are missing as before.</summary>
    public void MoveLimit(long now, int secondsPerPoint, int by)
    {
        Change(now, secondsPerPoint, Math.Max(by, -At(now, secondsPerPoint)));
        Limit += by;
    }

    /// <summary>The seconds that a point takes with the boost.</summary>
    public int Pace(int secondsPerPoint) => secondsPerPoint * Whole / (Whole + Haste);

    /// <summary>From now on the limit is higher and the pace faster by these parts of 10,000. Points above a lower limit stay.</summary>
    public void Boost(long now, int secondsPerPoint, int share, int haste)
    {
        Change(now, secondsPerPoint, 0);
        int plain = Limit - Extra;
        // Rounded up, as clients do when they show what it adds.
        (Extra, Haste) = ((plain * share + Whole - 1) / Whole, haste);
        Limit = plain + Extra;
    }
}
