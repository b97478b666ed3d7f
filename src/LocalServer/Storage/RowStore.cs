using System.Collections.Immutable;

namespace LocalServer.Storage;

/// <summary>
/// All rows by owner. They stay in memory, so whatever becomes of the open database's file, the running game is whole. Without a database that is
/// all there is.
/// </summary>
internal sealed class RowStore : IDisposable
{
    private readonly Lock held = new();
    private readonly Database? database;
    private readonly Dictionary<string, ImmutableDictionary<string, byte[]>> owners;

    public RowStore(Database? database)
    {
        this.database = database;
        owners = (database?.Read() ?? [])
            .GroupBy(row => row.Owner)
            .ToDictionary(rows => rows.Key, rows => rows.ToImmutableDictionary(row => row.Name, row => row.Json!));
        database?.Displaced = () =>
        {
            lock (held)
                database.Save(All());
        };
    }

    /// <summary>These rows were stored.</summary>
    public event Action<IReadOnlyList<Row>>? Written;

    /// <summary>The owner's rows by name, as they are now. Later changes don't reach them.</summary>
    public ImmutableDictionary<string, byte[]> Of(string owner)
    {
        lock (held)
            return owners.GetValueOrDefault(owner) ?? ImmutableDictionary<string, byte[]>.Empty;
    }

    /// <summary>The uids of all players of whom something is stored, and of inhabitants whom play has changed.</summary>
    public IReadOnlyList<int> Players()
    {
        lock (held)
            return [.. owners.Where(owner => !owner.Value.IsEmpty).Select(owner => Owner.PlayerIn(owner.Key)).OfType<int>().Order()];
    }

    /// <summary>Stores all of these rows, or throws and stores none.</summary>
    public void Write(IReadOnlyList<Row> rows)
    {
        if (rows.Count == 0)
            return;
        lock (held)
        {
            var next = new Dictionary<string, ImmutableDictionary<string, byte[]>>();
            foreach (var (owner, name, json) in rows)
            {
                var before = next.GetValueOrDefault(owner) ?? Of(owner);
                next[owner] = json == null ? before.Remove(name) : before.SetItem(name, json);
            }

            database?.Write(rows);
            foreach (var (owner, after) in next)
                owners[owner] = after;
        }

        Written?.Invoke(rows);
    }

    public void LimitGrowth(bool isLimited)
    {
        lock (held)
            (database ?? throw new InvalidOperationException("A server without a folder has no disk.")).LimitGrowth(isLimited);
    }

    public void Dispose()
    {
        // Outside the lock, for which it may wait.
        database?.EndUpkeep();
        lock (held)
        {
            database?.Complete(All());
            database?.Dispose();
        }
    }

    private IEnumerable<Row> All() => owners.SelectMany(owner => owner.Value.Select(row => new Row(owner.Key, row.Key, row.Value)));
}
