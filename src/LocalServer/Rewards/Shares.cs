namespace LocalServer.Rewards;

/// <summary>Shares of amounts that are often too small to be divided.</summary>
public static class Shares
{
    /// <summary>What is left of a whole is the chance of one more, so that many small shares come to what was promised.</summary>
    public static int ShareOf(this Random luck, int amount, int parts, int whole = 100) =>
        parts == 0 ? 0 : (int)(((long)amount * parts + luck.Next(whole)) / whole);
}
