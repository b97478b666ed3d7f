namespace LocalServer.Chat;

/// <summary>What inhabitants have said in a channel within a week, so that nobody says it again.</summary>
internal sealed class ToldLines
{
    private const int Week = 7 * Calendar.Day;

    /// <summary>By text, in Unix seconds.</summary>
    public Dictionary<string, long> Times { get; set; } = [];

    /// <summary>Notes these lines down; false when one of them was said already.</summary>
    public bool Take(IReadOnlyList<string> lines, long now)
    {
        foreach (string old in Times.Keys.Where(line => Times[line] <= now - Week).ToList())
            Times.Remove(old);
        if (lines.Any(Times.ContainsKey))
            return false;
        foreach (string line in lines)
            Times[line] = now;
        return true;
    }
}
