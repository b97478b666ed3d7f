using System.Text.Json;
using System.Text.Unicode;
using Microsoft.Data.Sqlite;
using static System.FormattableString;

namespace LocalServer.Storage;

/// <summary>The file that holds all rows. Only one thread at a time may use it.</summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "realm.db";

    private const int Corrupt = 11;
    private const int NotADatabase = 26;

    /// <summary>The newest transactions lie in the log beside the file.</summary>
    private static readonly string[] Endings = ["", "-wal", "-shm"];

    private readonly SqliteConnection connection;
    private readonly SpareCopy copy;
    private readonly SqliteCommand read;
    private readonly SqliteCommand write;
    private readonly SqliteCommand delete;

    private Database(SqliteConnection connection, SpareCopy copy)
    {
        this.connection = connection;
        this.copy = copy;
        read = Command("SELECT name, json FROM rows WHERE owner = $owner", "$owner");
        write = Command("INSERT OR REPLACE INTO rows VALUES ($owner, $name, CAST($json AS TEXT))", "$owner", "$name", "$json");
        delete = Command("DELETE FROM rows WHERE owner = $owner AND name = $name", "$owner", "$name");
    }

    /// <summary>The forerunner, if that was found damaged at this start.</summary>
    public DamagedGame? DamagedGame { get; private init; }

    /// <summary>Opens the folder's database or makes one. A damaged one is set aside, and its last copy takes its place.</summary>
    public static Database Open(string folder, Action<string> log)
    {
        string path = Path.Combine(folder, FileName);
        try
        {
            bool isLost = IsLost(path);
            var connection = Connect(path);
            var damaged = isLost || !IsSound(connection) ? Replace(path, ref connection) : null;
            if (damaged != null)
                log($"The saved game is damaged and was set aside as {damaged.File}. {(damaged.CopyMade > 0 ? "It goes on from its last copy." : "A new one begins.")}");

            Execute(connection, """
                PRAGMA journal_mode = WAL;
                PRAGMA synchronous = NORMAL;
                CREATE TABLE IF NOT EXISTS rows (owner TEXT NOT NULL, name TEXT NOT NULL, json TEXT NOT NULL, PRIMARY KEY (owner, name));
                """);
            return new Database(connection, new SpareCopy(path, log)) { DamagedGame = damaged };
        }
        catch (SqliteException e)
        {
            // Or the next start would take it for a game that was lost.
            if (new FileInfo(path) is { Exists: true, Length: 0 })
                File.Delete(path);
            throw new StorageException(e);
        }
    }

    public Dictionary<string, byte[]> Read(string owner)
    {
        try
        {
            read.Parameters[0].Value = owner;
            using var reader = read.ExecuteReader();
            var rows = new Dictionary<string, byte[]>();
            while (reader.Read())
                rows.Add(reader.GetString(0), reader.GetFieldValue<byte[]>(1));
            return rows;
        }
        catch (SqliteException e)
        {
            throw new StorageException(e);
        }
    }

    /// <summary>Stores all of these rows or none.</summary>
    public void Write(IEnumerable<Row> rows)
    {
        try
        {
            using var transaction = connection.BeginTransaction();
            foreach (var row in rows)
            {
                var command = row.Json == null ? delete : write;
                command.Transaction = transaction;
                command.Parameters[0].Value = row.Owner;
                command.Parameters[1].Value = row.Name;
                if (row.Json != null)
                    command.Parameters[2].Value = row.Json;
                command.ExecuteNonQuery();
            }

            transaction.Commit();
            copy.FallBehind();
        }
        catch (SqliteException e)
        {
            throw new StorageException(e);
        }
    }

    /// <summary>Forbids the file to grow, which fails just as a full disk does, or allows it again.</summary>
    public void LimitGrowth(bool isLimited) => Execute(connection, Invariant($"PRAGMA max_page_count = {(isLimited ? 1 : int.MaxValue)}"));

    public void Dispose()
    {
        copy.Dispose();
        read.Dispose();
        write.Dispose();
        delete.Dispose();
        connection.Dispose();
    }

    internal static SqliteConnection Connect(string path)
    {
        // Made here for its mode, which the log takes over.
        if (!File.Exists(path))
            PrivateFile.Write(path, []);
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        connection.Open();
        return connection;
    }

    /// <summary>Whether the file holds together and every row can be read: a damaged sector may lie within a row.</summary>
    internal static bool IsSound(SqliteConnection connection)
    {
        try
        {
            if (Execute(connection, "PRAGMA integrity_check(1)") is not "ok")
                return false;
            if (Execute(connection, "SELECT name FROM sqlite_schema WHERE name = 'rows'") == null)
                return true;
            using var command = new SqliteCommand("SELECT json FROM rows", connection);
            using var rows = command.ExecuteReader();
            while (rows.Read())
            {
                if (!IsJson(rows.GetFieldValue<byte[]>(0)))
                    return false;
            }

            return true;
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NotADatabase)
        {
            return false;
        }
    }

    internal static bool HasRows(SqliteConnection connection) => Execute(connection, "SELECT 1 FROM rows LIMIT 1") != null;

    private static bool IsJson(byte[] text)
    {
        try
        {
            var reader = new Utf8JsonReader(text);
            while (reader.Read())
            {
            }

            return Utf8.IsValid(text);
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>The file is empty, or gone though there is a copy of it. A first start has neither.</summary>
    private static bool IsLost(string path) => File.Exists(path) ? new FileInfo(path).Length == 0 : SpareCopy.Exists(path);

    private static DamagedGame Replace(string path, ref SqliteConnection connection)
    {
        string aside = SetAside(path, connection);
        var made = SpareCopy.Restore(path);
        connection = Connect(path);
        if (made != null && !IsSound(connection))
        {
            SetAside(path, connection);
            connection = Connect(path);
            made = null;
        }

        return new DamagedGame { File = Path.GetFileName(aside), CopyMade = made == null ? 0 : new DateTimeOffset(made.Value).ToUnixTimeSeconds() };
    }

    private static string SetAside(string path, SqliteConnection connection)
    {
        string aside = Enumerable.Range(1, int.MaxValue).Select(n => Invariant($"{path}.damaged-{n}")).First(name => !File.Exists(name));
        // Copied while it is open, for closing would write the log into the damaged file.
        using (connection)
        {
            foreach (string ending in Endings.Where(ending => File.Exists(path + ending)))
                File.Copy(path + ending, aside + ending);
        }

        foreach (string ending in Endings)
            File.Delete(path + ending);
        return aside;
    }

    private static object? Execute(SqliteConnection connection, string sql)
    {
        using var command = new SqliteCommand(sql, connection);
        return command.ExecuteScalar();
    }

    private SqliteCommand Command(string sql, params string[] parameters)
    {
        var command = new SqliteCommand(sql, connection);
        foreach (string name in parameters)
            command.Parameters.Add(new SqliteParameter { ParameterName = name });
        return command;
    }
}
