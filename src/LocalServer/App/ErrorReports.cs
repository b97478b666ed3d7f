namespace LocalServer.App;

/// <summary>Logs the errors that clients report. Anybody can report thousands, so a few a minute have to do.</summary>
internal sealed class ErrorReports(ServerOptions options, RealmClock clock)
{
    internal const int MostAMinute = 10;

    private const int LongestLine = 200;

    private readonly Lock held = new();
    private long minute;
    private int count;

    /// <param name="text">Only its first line is logged: what follows may quote an answer and with it a token.</param>
    public void Take(string type, string text)
    {
        int place;
        lock (held)
        {
            long now = clock.Now.ToUnixTimeSeconds() / 60;
            (minute, count) = (now, now == minute ? count + 1 : 1);
            place = count;
        }

        string line = text.Split('\r', '\n')[0];
        if (place <= MostAMinute)
            options.Log($"A client reports error {type.ReplaceLineEndings(" ")}: {line[..Math.Min(line.Length, LongestLine)]}");
        else if (place == MostAMinute + 1)
            options.Log("Clients report more errors than anybody reads. The others of this minute are left out.");
    }
}
