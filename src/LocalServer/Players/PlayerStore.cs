using System.Collections.Concurrent;
using System.Collections.Immutable;
using LocalServer.Storage;

namespace LocalServer.Players;

/// <summary>The players of this server for those who have no <see cref="Turn"/>: the chat, tools and tests.</summary>
public sealed class PlayerStore
{
    private readonly GameServer server;
    private readonly ConcurrentDictionary<int, ImmutableDictionary<string, byte[]>?> inhabitants = new();

    internal PlayerStore(GameServer server) => this.server = server;

    internal Func<Player, bool>? MakeInhabitant { get; set; } = Marked.Methods<MakesInhabitantAttribute, Func<Player, bool>>().SingleOrDefault().Run;

    /// <summary>A copy of a player as they are stored. What is changed in it is forgotten.</summary>
    public Player? Look(int uid) =>
        new Transaction(server, server.Turns.Running?.Now ?? server.Now.ToUnixTimeSeconds()).FindPlayer(uid);

    /// <summary>Changes a player in a turn of its own. Inside an action use <see cref="Turn.Other"/>.</summary>
    public void Change(int uid, Action<Player> change) => server.Do(turn => change(turn.Other(uid)));

    /// <summary>The sections of an inhabitant before play changed any; null for all other uids.</summary>
    internal ImmutableDictionary<string, byte[]>? InhabitantRows(int uid) =>
        uid > 0 && !Player.IsReal(uid) && MakeInhabitant != null ? inhabitants.GetOrAdd(uid, Make) : null;

    private ImmutableDictionary<string, byte[]>? Make(int uid)
    {
        var beginning = new Transaction(server, server.Founded);
        var sections = new OpenRows(Owner.OfPlayer(uid), ImmutableDictionary<string, byte[]>.Empty);
        var blank = beginning.AddPlayer(uid, sections);
        return MakeInhabitant!(blank) ? sections.Changes().ToImmutableDictionary(row => row.Name, row => row.Json!) : null;
    }
}
