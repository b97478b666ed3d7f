using LocalServer.Storage;

namespace LocalServer.Time;

/// <summary>
/// What must happen later in a realm. There is one entry at most for a kind and id. Before each action the due entries run
/// in order, each at its own time, so the outcome doesn't depend on when anybody looks.
/// </summary>
public sealed class Agenda
{
    private readonly Turn turn;

    internal Agenda(Turn turn) => this.turn = turn;

    private OpenRows Entries => turn.Transaction.RowsOf(Owner.Agenda);

    /// <summary>Plans the entry, or moves it when it is planned already. A time that has passed counts as now.</summary>
    public void Plan(long at, string kind, long id = 0) => Plan(at, kind, Turn.Key(id));

    public void Plan(long at, string kind, string id)
    {
        if (!turn.Server.Schedule.Handlers.ContainsKey(kind))
            throw new ArgumentException($"No method has [OnAgenda(\"{kind}\")].", nameof(kind));
        var entry = new AgendaEntry(Math.Max(at, turn.Now), kind, turn.Realm, id, turn.Transaction.Count(Owner.Agenda));
        Entries.Set(entry.Name, entry);
    }

    /// <summary>The second for which the entry is planned, or null.</summary>
    public long? When(string kind, long id = 0) => When(kind, Turn.Key(id));

    public long? When(string kind, string id)
    {
        string name = AgendaEntry.NameOf(kind, turn.Realm, id);
        return Entries.Find<AgendaEntry>(name)?.At;
    }

    public void Cancel(string kind, long id = 0) => Cancel(kind, Turn.Key(id));

    public void Cancel(string kind, string id) => Entries.Remove(AgendaEntry.NameOf(kind, turn.Realm, id));
}
