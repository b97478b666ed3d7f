using System.Buffers.Binary;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace LocalServer.Storage;

/// <summary>
/// How many transactions were stored, kept in the database and beside it. The newest lie in the log alone until the next
/// checkpoint, and when the log is damaged or gone, the database opens without them and without a word. Then it counts fewer.
/// </summary>
internal sealed class TransactionCount : IDisposable
{
    private const int Size = 2 * sizeof(int);

    /// <summary>
    /// Marks a database that has all its transactions, for its program ended in order. It may be alone then, or an earlier one that was put back.
    /// </summary>
    private const int Whole = 1;

    private readonly SqliteConnection connection;
    private readonly string database;
    private readonly string path;

    /// <summary>Marks the database while it is open here, so that another file in its place is noticed.</summary>
    private readonly int session = Random.Shared.Next(Whole + 1, int.MaxValue);

    private SafeFileHandle? file;
    private volatile int count;

    /// <summary>How many the database's file has without its log; -1 while not even the mark has reached it.</summary>
    private volatile int merged = -1;

    public TransactionCount(SqliteConnection connection, string database)
    {
        (this.connection, this.database) = (connection, database);
        path = PathOf(database);
        count = Of(connection);
        IsShort = !IsWhole(connection) && (Exists(database) ? Read(path) is not { } stored || count < stored : count > 0);
        // This also finds out whether the database can be written at all.
        Mark(connection, session);
        try
        {
            Sessions.Begin(connection, session);
            // That mark mustn't lie in the log alone, of whose loss it warns.
            TryMerge(connection);
        }
        catch (SqliteException)
        {
            // There is no room, which keeps nobody from reading their game. The later checkpoints make up for it.
        }
    }

    /// <summary>Transactions were missing at the start, or nobody can tell.</summary>
    public bool IsShort { get; }

    public int Stored => count;

    /// <summary>The database's file has all of them without its log.</summary>
    public bool IsMerged => merged == count;

    public static int Of(SqliteConnection connection, SqliteTransaction? transaction = null) =>
        Convert.ToInt32(DatabaseFile.Execute(connection, "PRAGMA user_version", transaction), provider: null);

    public static int MarkOf(SqliteConnection connection, SqliteTransaction? transaction = null) =>
        Convert.ToInt32(DatabaseFile.Execute(connection, "PRAGMA application_id", transaction), provider: null);

    public static bool IsWhole(SqliteConnection connection) => MarkOf(connection) == Whole;

    public static bool Exists(string database) => File.Exists(PathOf(database));

    /// <summary>Counts a transaction that is about to be committed, unless somebody has copied another game into the open file.</summary>
    public void Add(SqliteTransaction transaction)
    {
        if (MarkOf(connection, transaction) != session || Of(connection, transaction) != count)
            throw new StorageException(new IOException("it holds another game now."));
        DatabaseFile.Execute(connection, FormattableString.Invariant($"PRAGMA user_version = {count + 1}"), transaction);
    }

    /// <summary>It was committed, and whatever the disk says here doesn't undo it.</summary>
    public void Confirm()
    {
        count++;
        try
        {
            file ??= Begin();
            RandomAccess.Write(file, Bytes(count), 0);
            // An open log takes in whatever is written, even when somebody has deleted it, and the next start lacks it.
            if (!DatabaseFile.HasLog(database) && Look() == Whose.Ours)
                TryMerge(connection);
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            // A number that is too low only means that the next start may overlook a loss.
        }
    }

    /// <summary>
    /// The last transaction has been stored. It reaches the file before the mark does. False when the next start wouldn't find it there: a copy of
    /// the file as it just was, without the log, may have taken its place, or somebody reads the file whose log is gone.
    /// </summary>
    public bool TryEnd()
    {
        TryMerge(connection);
        Mark(connection, Whole);
        if (!TryMerge(connection))
            return DatabaseFile.HasLog(database);
        using var there = DatabaseFile.ConnectWithoutLog(database);
        return IsWhole(there) && Of(there) == count;
    }

    /// <summary>The same for a database that was written anew.</summary>
    public void EndIn(SqliteConnection anew)
    {
        DatabaseFile.Execute(anew, FormattableString.Invariant($"PRAGMA user_version = {count}"));
        Mark(anew, Whole);
    }

    /// <summary>Writes the log into the database and empties it, unless somebody still reads it.</summary>
    public bool TryMerge(SqliteConnection through)
    {
        int stored = count;
        if (DatabaseFile.Execute(through, "PRAGMA wal_checkpoint(TRUNCATE)") is not 0L)
            return false;
        merged = stored;
        return true;
    }

    /// <summary>Whose game lies in the place of the one whose transactions are counted here.</summary>
    public Whose Look() => Ownership.OfFile(database, session, merged);

    public void Dispose() => file?.Dispose();

    private static void Mark(SqliteConnection connection, int mark) =>
        DatabaseFile.Execute(connection, FormattableString.Invariant($"PRAGMA application_id = {mark}"));

    private static string PathOf(string database) => database + ".count";

    private static byte[] Bytes(int count)
    {
        byte[] bytes = new byte[Size];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, count);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(sizeof(int)), ~count);
        return bytes;
    }

    /// <summary>Null when it is damaged itself.</summary>
    private static int? Read(string path)
    {
        try
        {
            byte[] bytes = File.ReadAllBytes(path);
            if (bytes.Length != Size)
                return null;
            int count = BinaryPrimitives.ReadInt32LittleEndian(bytes);
            return BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(sizeof(int))) == ~count ? count : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>A new file, for the old one may have a sector that can't be written.</summary>
    private SafeFileHandle Begin()
    {
        PrivateFile.Write(path, Bytes(count));
        return File.OpenHandle(path, FileMode.Open, FileAccess.Write);
    }
}
