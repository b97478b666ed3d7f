using System.Text.Json;

namespace LocalServer.Storage;

/// <summary>How far the realm's time had come at the last turn that has changed anything.</summary>
/// <param name="Realm">Its time.</param>
/// <param name="Calendar">The machine's date then.</param>
/// <param name="Leads">By how many days the realm may be ahead of a right calendar, as far as the starts could tell.</param>
internal sealed record StoredClock(DateTimeOffset Realm, DateTimeOffset Calendar, int[] Leads)
{
    /// <summary>Null for a new database. In one of an earlier version the agenda shows how far time has come.</summary>
    public static StoredClock? Load(RowStore rows)
    {
        if (rows.Of(Owner.Server).GetValueOrDefault(nameof(StoredClock)) is { } stored)
            return OpenRows.Read<StoredClock>(stored);
        long last = rows.Of(Owner.Agenda).Values.Select(PlannedAt).DefaultIfEmpty().Max();
        return last == 0 ? null : DateTimeOffset.FromUnixTimeSeconds(last) is var time ? new StoredClock(time, time, [0]) : null;
    }

    public Row ToRow() => new(Owner.Server, nameof(StoredClock), OpenRows.Write(this));

    private static long PlannedAt(byte[] entry)
    {
        using var json = JsonDocument.Parse(entry);
        return json.RootElement.TryGetProperty("Planned", out var planned) ? planned.GetInt64() : 0;
    }
}
