namespace LocalServer.Chat;

/// <summary>What inhabitants have said in a channel within a week, so that they repeat nothing while they know something else.</summary>
internal sealed class ToldLines
{
    private const int Week = 7 * Calendar.Day;

    /// <summary>In Unix seconds, by a talk's first line as it is written: with other names in it, it is still the same talk.</summary>
    public Dictionary<string, long> Times { get; set; } = [];

    /// <summary>Those that were not told this week stay in their order, before the others, of which the one told longest ago is first.</summary>
    public IEnumerable<string[]> Sort(IEnumerable<string[]> talks, long now)
    {
        foreach (string old in Times.Keys.Where(line => Times[line] <= now - Week).ToList())
            Times.Remove(old);
        return talks.OrderBy(talk => Times.GetValueOrDefault(talk[0]));
    }

    public void Note(string[] talk, long now) => Times[talk[0]] = now;
}
