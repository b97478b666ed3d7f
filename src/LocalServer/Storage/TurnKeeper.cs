namespace LocalServer.Storage;

/// <summary>Lets one turn run at a time, after the agenda entries that are due, and stores each as a whole.</summary>
internal sealed class TurnKeeper(GameServer server)
{
    private const int SecondsToNextTry = Calendar.Hour;

    private readonly Lock gate = new();
    private readonly Queue<Action> afterwards = new();
    private Transaction? running;

    /// <summary>The transaction that the calling thread is in, if any.</summary>
    public Transaction? Running => gate.IsHeldByCurrentThread ? running : null;

    /// <summary>Inside a turn the work is part of it; anywhere else it gets a turn of its own.</summary>
    public T Run<T>(Func<Transaction, T> work)
    {
        if (Running is { } joined)
            return work(joined);

        gate.Enter();
        try
        {
            long now = server.Now.ToUnixTimeSeconds();
            while (server.Schedule.FirstDue(now) is { } entry)
                Attend(entry, now);
            return Transact(now, work);
        }
        finally
        {
            Action[] due = [.. afterwards];
            afterwards.Clear();
            gate.Exit();
            // Outside the gate, for the chat has locks of its own.
            foreach (var action in due)
                Follow(action);
        }
    }

    /// <summary>Waits for the running turn and keeps the next one out meanwhile.</summary>
    public void Between(Action action)
    {
        if (Running != null)
            throw new InvalidOperationException("This can't be done inside a turn.");
        lock (gate)
            action();
    }

    private T Transact<T>(long now, Func<Transaction, T> work)
    {
        var transaction = running = new Transaction(server, now);
        try
        {
            var result = work(transaction);
            Store(transaction.Seal());
            transaction.Afterwards.ForEach(afterwards.Enqueue);
            return result;
        }
        finally
        {
            running = null;
        }
    }

    private void Store(List<Row> rows)
    {
        if (rows.Count == 0)
            return;
        // With them, so that time never runs back behind what they tell of.
        server.Rows.Write([.. rows, server.Clock.Store().ToRow()]);
        server.Schedule.Follow(rows);
    }

    private void Attend(AgendaEntry entry, long now)
    {
        // An older version has planned it, and nothing waits for it any more.
        if (!server.Schedule.Handlers.TryGetValue(entry.Kind, out var happen))
        {
            InPlaceOf(entry, _ => { });
            return;
        }

        try
        {
            InPlaceOf(entry, turn =>
            {
                happen(turn, entry);
                if (turn.Agenda.When(entry.Kind, entry.Key) == entry.At)
                    throw new InvalidOperationException("The entry planned itself for the same second, which would never end.");
            });
        }
        catch (Refusal refusal) when (server.Schedule.Lapsing.Contains(entry.Kind))
        {
            server.Options.Log($"The agenda entry {entry.Name} was {refusal.Message}.");
            InPlaceOf(entry, _ => { });
        }
        catch (Exception fault) when (fault is not StorageException)
        {
            // Stakes may hang on it, so it stays; but it must not keep everybody from playing.
            server.Report(entry.Name, fault);
            InPlaceOf(entry, turn => turn.Transaction.RowsOf(Owner.Agenda).Set(entry.Name, entry with { At = now + SecondsToNextTry }));
        }
    }

    private void InPlaceOf(AgendaEntry entry, Action<Turn> work) => Transact(entry.At, transaction =>
    {
        var turn = new Turn(transaction, entry.Realm);
        turn.Agenda.Cancel(entry.Kind, entry.Key);
        work(turn);
        return turn;
    });

    /// <summary>The turn is stored by now, so trouble here must not look like its failure.</summary>
    private void Follow(Action action)
    {
        try
        {
            action();
        }
        catch (Exception fault)
        {
            server.Report(nameof(Turn.Afterwards), fault);
        }
    }
}
