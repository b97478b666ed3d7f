using System.Buffers.Binary;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;
using static System.FormattableString;

namespace LocalServer.Storage;

/// <summary>
/// How many transactions were stored, kept in the database and beside it. The newest lie in the log alone until the next
/// checkpoint, and when the log is damaged or gone, the database opens without them and without a word. Then it counts fewer.
/// </summary>
internal sealed class TransactionCount : IDisposable
{
    private const int Size = 2 * sizeof(int);

    private readonly SqliteConnection connection;
    private readonly SafeFileHandle file;
    private int count;

    public TransactionCount(SqliteConnection connection, string database)
    {
        this.connection = connection;
        string path = database + ".count";
        count = Convert.ToInt32(DatabaseFile.Execute(connection, "PRAGMA user_version"), provider: null);
        IsShort = count < Read(path);
        // Also finds out whether the database can be written at all.
        DatabaseFile.Execute(connection, Invariant($"PRAGMA user_version = {count}"));
        PrivateFile.Write(path, Bytes(count));
        file = File.OpenHandle(path, FileMode.Open, FileAccess.Write);
    }

    /// <summary>Transactions were missing at the start.</summary>
    public bool IsShort { get; }

    /// <summary>Counts a transaction that is about to be committed.</summary>
    public void Add(SqliteTransaction transaction) =>
        DatabaseFile.Execute(connection, Invariant($"PRAGMA user_version = {count + 1}"), transaction);

    /// <summary>It was committed, and whatever the disk says here doesn't undo it.</summary>
    public void Confirm()
    {
        count++;
        try
        {
            RandomAccess.Write(file, Bytes(count), 0);
        }
        catch (IOException)
        {
            // A number that is too low only means that the next start may overlook a loss.
        }
    }

    public void Dispose() => file.Dispose();

    private static byte[] Bytes(int count)
    {
        byte[] bytes = new byte[Size];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, count);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(sizeof(int)), ~count);
        return bytes;
    }

    /// <summary>0 when the file is missing or damaged itself.</summary>
    private static int Read(string path)
    {
        try
        {
            byte[] bytes = File.ReadAllBytes(path);
            int count = bytes.Length == Size ? BinaryPrimitives.ReadInt32LittleEndian(bytes) : 0;
            return count > 0 && BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(sizeof(int))) == ~count ? count : 0;
        }
        catch (IOException)
        {
            return 0;
        }
    }
}
