namespace LocalServer.Storage;

/// <summary>All that one action or agenda entry has opened and changed. Nothing of it stays unless it is stored.</summary>
internal sealed class Transaction(GameServer server, long now)
{
    private readonly Dictionary<string, OpenRows> opened = [];
    private readonly Dictionary<int, Player> players = [];
    private readonly Dictionary<string, Random> luck = [];
    private List<Row>? changes;

    public GameServer Server => server;

    /// <summary>Time stands still for as long as it lasts.</summary>
    public long Now => now;

    public List<Action> Afterwards { get; } = [];

    public OpenRows RowsOf(string owner)
    {
        if (!opened.TryGetValue(owner, out var rows))
            opened.Add(owner, rows = new OpenRows(owner, server.Rows.Of(owner)));
        return rows;
    }

    /// <summary>What there is once for all realms.</summary>
    public T Shared<T>() where T : class, new() => RowsOf(Owner.Server).Get(Owner.KindOf<T>(), () => new T());

    public Player? FindPlayer(int uid, bool mayBeNew = false)
    {
        if (players.TryGetValue(uid, out var player))
            return player;
        string owner = Owner.OfPlayer(uid);
        var rows = server.Rows.Of(owner);
        if (server.Players.InhabitantRows(uid) is { } made)
            rows = made.SetItems(rows);
        if (rows.IsEmpty && !mayBeNew)
            return null;
        return AddPlayer(uid, new OpenRows(owner, rows));
    }

    public Player AddPlayer(int uid, OpenRows sections)
    {
        opened.Add(Owner.OfPlayer(uid), sections);
        return players[uid] = new Player(this, uid, sections);
    }

    /// <summary>The next number of a stored counter.</summary>
    public long Count(string name, long first = 1)
    {
        var counter = RowsOf(Owner.Counters).Get(name, () => new Counter());
        return counter.Last = Math.Max(counter.Last + 1, first);
    }

    /// <summary>Follows from the seed, the owner and how often they needed luck before, so a restart doesn't repeat it.</summary>
    public Random LuckOf(string owner)
    {
        if (!luck.TryGetValue(owner, out var random))
            luck.Add(owner, random = server.Luck(owner, Count("luck/" + owner)));
        return random;
    }

    /// <summary>The rows to store. What is changed after the first call is forgotten, so that describing costs no second look.</summary>
    public List<Row> Seal() => changes ??= Collect();

    private List<Row> Collect()
    {
        foreach (var player in players.Values.ToList())
            player.PlanEnds();
        List<Row> rows = [.. opened.Values.SelectMany(owned => owned.Changes())];
        var sections = rows.ToLookup(row => row.Owner, row => row.Name);
        foreach (var player in players.Values)
        {
            if (Faces.After(player, sections[Owner.OfPlayer(player.Uid)]) is { } face)
                rows.Add(face);
        }

        return rows;
    }

    private sealed class Counter
    {
        public long Last { get; set; }
    }
}
