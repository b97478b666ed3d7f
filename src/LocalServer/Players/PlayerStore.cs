using System.Collections.Concurrent;
using System.Collections.Immutable;
using System.Globalization;
using System.Text.Json;
using LocalServer.Storage;

namespace LocalServer.Players;

/// <summary>All players of this server, a file each.</summary>
public sealed class PlayerStore
{
    private readonly GameServer server;
    private readonly FileKeeper files;
    private readonly ConcurrentDictionary<int, Player> players = new();

    internal PlayerStore(GameServer server, FileKeeper files)
    {
        this.server = server;
        this.files = files;
    }

    /// <summary>A copy of another player to read from: what is changed in it is forgotten.</summary>
    public Player? Look(int uid) =>
        Find(uid, mayBeNew: false) is { } player ? new Player(server, uid, player.CopySections()) : null;

    /// <summary>
    /// Changes a player outside of a request of their own. Inside an action use <see cref="Request.ChangeOther"/>.
    /// </summary>
    public void Change(int uid, Action<Player> change) => Change(uid, change, mayBeNew: false);

    /// <summary>Changes a player who may never have been here.</summary>
    internal void Make(int uid, Action<Player> change) => Change(uid, change, mayBeNew: true);

    /// <summary>Whose file it is; 0 for a copy that somebody keeps beside them.</summary>
    internal static int UidOf(string file) =>
        int.TryParse(file["player-".Length..^".json".Length], NumberStyles.None, CultureInfo.InvariantCulture, out int uid) ? uid : 0;

    /// <summary>Waits until nobody else holds the player, and holds them until they leave.</summary>
    internal Player Enter(int uid, bool mayBeNew = false)
    {
        var player = Find(uid, mayBeNew) ?? throw new Refusal(ErrorCode.SignInAgain);
        player.Hold();
        return player;
    }

    private void Change(int uid, Action<Player> change, bool mayBeNew)
    {
        var player = Enter(uid, mayBeNew);
        try
        {
            change(player);
            player.Commit();
        }
        finally
        {
            player.Leave();
        }
    }

    private Player? Find(int uid, bool mayBeNew)
    {
        if (players.TryGetValue(uid, out var known))
            return known;
        string file = FileOf(uid);
        var saved = Read(file);
        if (saved == null && !mayBeNew)
            return null;

        var sections = new SectionStore(saved ?? SectionStore.Empty, changed => files.Write(file, () => SectionStore.ToFile(changed)));
        return players.GetOrAdd(uid, new Player(server, uid, sections));
    }

    private static string FileOf(int uid) => string.Create(CultureInfo.InvariantCulture, $"player-{uid}.json");

    private ImmutableSortedDictionary<string, byte[]>? Read(string file)
    {
        if (files.Read(file) is not { } content)
            return null;
        try
        {
            return SectionStore.FromFile(content);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            files.SetAside(file);
            return null;
        }
    }
}
