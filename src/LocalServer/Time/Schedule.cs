using LocalServer.Storage;

namespace LocalServer.Time;

/// <summary>The stored agenda entries of all realms, in the order in which they come due.</summary>
internal sealed class Schedule
{
    private static readonly Dictionary<string, (OnAgendaAttribute Mark, Action<Turn, AgendaEntry> Run)> Declared =
        Marked.Methods<OnAgendaAttribute, Action<Turn, AgendaEntry>>().ToDictionary(handler => handler.Mark.Kind);

    private readonly Dictionary<string, AgendaEntry> byName = [];

    /// <summary>No entry was planned after this second.</summary>
    private long lastPlanned;

    private readonly SortedSet<AgendaEntry> byTime = new(Comparer<AgendaEntry>.Create((a, b) => (a.At, a.Order).CompareTo((b.At, b.Order))));

    public Schedule(RowStore rows) => Follow(rows.Of(Owner.Agenda).Select(row => new Row(Owner.Agenda, row.Key, row.Value)));

    /// <summary>By kind. Tests add their own.</summary>
    public Dictionary<string, Action<Turn, AgendaEntry>> Handlers { get; } = Declared.ToDictionary(kind => kind.Key, kind => kind.Value.Run);

    public AgendaEntry? FirstDue(long now) => byTime.Min is { } first && first.At <= now ? first : null;

    /// <summary>
    /// The entries that were planned while the machine's clock ran ahead, as if they had been planned now: inhabitants would be
    /// silent until the false date.
    /// </summary>
    public List<AgendaEntry> PutRight(long now)
    {
        if (lastPlanned <= now)
            return [];
        lastPlanned = now;
        return [.. byName.Values.Where(entry => entry.Planned > now).Select(entry => entry with { At = TimeOf(entry, now), Planned = now })];
    }

    /// <summary>Takes note of rows that were stored.</summary>
    public void Follow(IEnumerable<Row> rows)
    {
        foreach (var row in rows.Where(row => row.Owner == Owner.Agenda))
        {
            if (byName.Remove(row.Name, out var old))
                byTime.Remove(old);
            if (row.Json == null)
                continue;
            var entry = byName[row.Name] = Sheet.Read<AgendaEntry>(row.Json);
            byTime.Add(entry);
            lastPlanned = Math.Max(lastPlanned, entry.Planned);
        }
    }

    /// <summary>When an entry is due that was planned at a false time.</summary>
    private static long TimeOf(AgendaEntry entry, long now) => Declared.GetValueOrDefault(entry.Kind).Mark switch
    {
        { Line: { } line } => Calendar.At(line, entry.Planned).Edition == Calendar.At(line, now).Edition ? entry.At : now,
        { IsByDate: true } => entry.At,
        _ => now + entry.At - entry.Planned,
    };
}
