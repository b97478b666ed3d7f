using LocalServer.Storage;

namespace LocalServer.Time;

/// <summary>The stored agenda entries of all realms, in the order in which they come due.</summary>
internal sealed class Schedule
{
    private readonly Dictionary<string, AgendaEntry> byName = [];

    private readonly SortedSet<AgendaEntry> byTime = new(Comparer<AgendaEntry>.Create((a, b) => (a.At, a.Order).CompareTo((b.At, b.Order))));

    public Schedule(RowStore rows) => Follow(rows.Of(Owner.Agenda).Select(row => new Row(Owner.Agenda, row.Key, row.Value)));

    /// <summary>By kind. Tests add their own.</summary>
    public Dictionary<string, Action<Turn, AgendaEntry>> Handlers { get; } =
        Marked.Methods<OnAgendaAttribute, Action<Turn, AgendaEntry>>().ToDictionary(handler => handler.Mark.Kind, handler => handler.Run);

    /// <summary>The kinds that a refusal ends.</summary>
    public HashSet<string> Lapsing { get; } =
        [.. Marked.Methods<OnAgendaAttribute, Action<Turn, AgendaEntry>>().Where(handler => handler.Mark.MayLapse).Select(handler =>
            handler.Mark.Kind)];

    public AgendaEntry? FirstDue(long now) => byTime.Min is { } first && first.At <= now ? first : null;

    /// <summary>Takes note of rows that were stored.</summary>
    public void Follow(IEnumerable<Row> rows)
    {
        foreach (var row in rows.Where(row => row.Owner == Owner.Agenda))
        {
            if (byName.Remove(row.Name, out var old))
                byTime.Remove(old);
            if (row.Json == null)
                continue;
            var entry = byName[row.Name] = OpenRows.Read<AgendaEntry>(row.Json);
            byTime.Add(entry);
        }
    }
}
