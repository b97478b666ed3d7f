using System.Globalization;
using LocalServer.Storage;

namespace LocalServer.Requests;

/// <summary>
/// The realm while one action or agenda entry has it to itself. All that it changes in players, records and the agenda is
/// stored together when it ends well, and forgotten when it refuses or fails. A <see cref="Request"/> is one; a player
/// leads to it by <see cref="Player.Turn"/>. Keep nothing that it gave you beyond it.
/// </summary>
public class Turn
{
    internal Turn(Transaction transaction, int realm)
    {
        Transaction = transaction;
        Realm = realm;
    }

    public GameServer Server => Transaction.Server;

    public World.World World => Server.World;

    /// <summary>The realm whose records these are.</summary>
    public virtual int Realm { get; }

    /// <summary>Unix seconds, the same for the whole turn. For an agenda entry it is the time for which it was planned.</summary>
    public long Now => Transaction.Now;

    /// <summary>The day, counted from 1970. It begins at 00:00 UTC.</summary>
    public long Today => Now / Calendar.Day;

    /// <summary>Luck that is nobody's own. A player's is <see cref="Player.Random"/>.</summary>
    public virtual Random Random => Transaction.LuckOf("realm/" + Key(Realm));

    public Agenda Agenda => new(this);

    internal Transaction Transaction { get; }

    /// <summary>Any player or inhabitant, to read and to change; a refusal when there is none.</summary>
    public Player Other(int uid) => FindOther(uid) ?? throw new Refusal(ErrorCode.NoSuchPlayer);

    public Player? FindOther(int uid) => Transaction.FindPlayer(uid);

    /// <summary>For a uid that a client sent: refuses somebody of another realm as well.</summary>
    public Player Neighbour(int uid) =>
        FindOther(uid) is { } other && other.Turn.Realm == Realm ? other : throw new Refusal(ErrorCode.NoSuchPlayer);

    /// <summary>
    /// The realm's record of this class and id, new when there is none. A new one is stored only once it is changed.
    /// </summary>
    public T Record<T>(long id = 0) where T : class, new() => Record<T>(Key(id));

    public T Record<T>(string id) where T : class, new() => Record(id, () => new T());

    /// <summary>A record that follows from the seed until play changes it.</summary>
    public T Record<T>(long id, Func<T> begin) where T : class => Record(Key(id), begin);

    public T Record<T>(string id, Func<T> begin) where T : class => RowsOf<T>().Get(id, begin);

    /// <summary>The stored record, or null. This is the one for ids that a client sent.</summary>
    public T? Find<T>(long id) where T : class => Find<T>(Key(id));

    public T? Find<T>(string id) where T : class => RowsOf<T>().Find<T>(id);

    /// <summary>All stored records of this class, in the order of their ids.</summary>
    public IEnumerable<T> Records<T>() where T : class => Ids<T>().Select(Find<T>).OfType<T>();

    /// <summary>The ids of all stored records of this class; numbers come in rising order.</summary>
    public IReadOnlyList<string> Ids<T>() => [.. RowsOf<T>().Names.OrderBy(id => id.Length).ThenBy(id => id, StringComparer.Ordinal)];

    /// <summary>An id that no realm has given to this class before.</summary>
    public int NewId<T>(int first = 1) => checked((int)Transaction.Count("id/" + Owner.KindOf<T>(), first));

    /// <summary>Stores this record, in place of any other of its id.</summary>
    public T Keep<T>(long id, T record) where T : class => Keep(Key(id), record);

    public T Keep<T>(string id, T record) where T : class
    {
        RowsOf<T>().Set(id, record);
        return record;
    }

    public void Delete<T>(long id) => Delete<T>(Key(id));

    public void Delete<T>(string id) => RowsOf<T>().Remove(id);

    /// <summary>For what can't be undone, such as a chat line: it happens once the turn is stored, or never.</summary>
    public void Afterwards(Action action) => Transaction.Afterwards.Add(action);

    internal static string Key(long id) => id.ToString(CultureInfo.InvariantCulture);

    private OpenRows RowsOf<T>() => Transaction.RowsOf(Owner.OfRecords<T>(Realm));
}
