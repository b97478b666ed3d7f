using System.Text.Json;
using System.Text.Unicode;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace LocalServer.Storage;

/// <summary>Opens the database's file, and puts something sound in its place when it is damaged.</summary>
internal static class DatabaseFile
{
    public const string Table =
        "CREATE TABLE IF NOT EXISTS rows (owner TEXT NOT NULL, name TEXT NOT NULL, json TEXT NOT NULL, PRIMARY KEY (owner, name))";

    public const string Insert = "INSERT OR REPLACE INTO rows VALUES ($owner, $name, CAST($json AS TEXT))";

    private const int Corrupt = 11;
    private const int NotADatabase = 26;
    private const int ReadFailed = 266;
    private const int ReadFellShort = 522;
    private const int DiskCorrupt = 8458;

    /// <summary>The newest transactions lie in it until the next checkpoint.</summary>
    private const string Log = "-wal";

    private const string IndexOfLog = "-shm";

    /// <summary>Opens the file or makes one. A damaged one is set aside, and its last copy takes its place.</summary>
    public static (SqliteConnection Connection, DamagedGame? Damaged) Open(string path, Action<string, string> rename)
    {
        var repair = new Repair(path, rename);
        repair.Finish();
        bool isGone = IsGone(path);
        if (!isGone && Ownership.OfLog(path) != Whose.Anothers && OpenIfSound(path) is { } sound)
            return (sound, null);

        string aside = FreeName(path + ".damaged");
        // Whoever still reads the game keeps it as it was, and it fits no other log.
        File.Delete(path + IndexOfLog);
        if (File.Exists(path + Log))
        {
            rename(path + Log, aside + Log);
            // Perhaps it is the log alone that can't be read.
            if (!isGone && OpenIfSound(path) is { } older)
                return (older, TransactionCount.IsWhole(older) ? null : new DamagedGame { File = Path.GetFileName(aside + Log), LacksNewest = true });
        }

        var damaged = repair.Run(aside, isGone);
        return (Connect(path), damaged);
    }

    /// <summary>With a number that makes it a new one.</summary>
    public static string FreeName(string path) => Enumerable.Range(1, int.MaxValue).Select(n => FormattableString.Invariant($"{path}-{n}"))
        .First(name => !File.Exists(name) && !File.Exists(name + Log));

    public static SqliteConnection Connect(string path)
    {
        // Made here for its mode, which the log takes over.
        if (!File.Exists(path))
            PrivateFile.Write(path, []);
        return ConnectToExisting(path);
    }

    public static SqliteConnection ConnectToExisting(string path) => Connect(path, SqliteOpenMode.ReadWrite);

    /// <summary>Reads the file alone, and leaves it and its log as they are.</summary>
    public static SqliteConnection ConnectWithoutLog(string path) =>
        Connect($"file:{Uri.EscapeDataString(Path.GetFullPath(path))}?immutable=1", SqliteOpenMode.ReadOnly);

    /// <summary>Writes all rows into another file, which only their owner can read.</summary>
    public static void CopyTo(string place, SqliteConnection source)
    {
        // Made here for its mode.
        PrivateFile.Write(place, []);
        using var command = new SqliteCommand("VACUUM INTO $place", source);
        command.Parameters.AddWithValue("$place", place);
        command.ExecuteNonQuery();
    }

    /// <summary>Null when it is damaged.</summary>
    public static SqliteConnection? OpenIfSound(string path)
    {
        SqliteConnection connection;
        try
        {
            connection = Connect(path);
        }
        catch (SqliteException e) when (TellsOfDamage(e))
        {
            return null;
        }

        if (IsSound(connection))
            return connection;
        KeepLogOnClosing(connection);
        connection.Dispose();
        return null;
    }

    /// <summary>Otherwise closing writes it into the file, be that damaged or another game's.</summary>
    public static void KeepLogOnClosing(SqliteConnection connection) =>
        raw.sqlite3_db_config(connection.Handle, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, out _);

    public static string LogOf(string path) => path + Log;

    /// <summary>Whether anything lies in it, as after each transaction.</summary>
    public static bool HasLog(string path) => new FileInfo(path + Log) is { Exists: true, Length: > 0 };

    public static void DeleteLog(string path)
    {
        File.Delete(path + Log);
        File.Delete(path + IndexOfLog);
    }

    /// <summary>The file that lies there now may have brought its own.</summary>
    public static void DeleteLogOfAnother(string path)
    {
        try
        {
            if (Ownership.OfLog(path) == Whose.Anothers)
                DeleteLog(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The next start sets it aside.
        }
    }

    /// <summary>Whether the file holds together and every row can be read: a damaged sector may lie within a row.</summary>
    public static bool IsSound(SqliteConnection connection)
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
        catch (SqliteException e) when (TellsOfDamage(e))
        {
            return false;
        }
    }

    public static bool HasRows(SqliteConnection connection) => Execute(connection, "SELECT 1 FROM rows LIMIT 1") != null;

    /// <summary>Stores rows in a database that nobody else uses yet, and forces all of it to the disk.</summary>
    public static void Fill(SqliteConnection connection, IEnumerable<Row> rows)
    {
        // A journal that is left behind would be taken for that of the next draft.
        Execute(connection, "PRAGMA journal_mode = OFF");
        // By itself, or nobody hears that the disk is full.
        Execute(connection, Table);
        using var transaction = connection.BeginTransaction();
        using var command = new SqliteCommand(Insert, connection, transaction);
        foreach (var (owner, name, json) in rows)
        {
            command.Parameters.Clear();
            command.Parameters.AddWithValue("$owner", owner);
            command.Parameters.AddWithValue("$name", name);
            command.Parameters.AddWithValue("$json", json);
            command.ExecuteNonQuery();
        }

        transaction.Commit();
    }

    public static object? Execute(SqliteConnection connection, string sql, SqliteTransaction? transaction = null)
    {
        using var command = new SqliteCommand(sql, connection, transaction);
        return command.ExecuteScalar();
    }

    private static SqliteConnection Connect(string source, SqliteOpenMode mode)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = source, Pooling = false, Mode = mode }.ToString());
        connection.Open();
        return connection;
    }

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

    /// <summary>The file is missing or empty, though others tell of a game. A first start that was broken off has none of them.</summary>
    private static bool IsGone(string path) =>
        new FileInfo(path) is not { Exists: true, Length: > 0 }
            && (SpareCopy.Exists(path) || TransactionCount.Exists(path) || File.Exists(path + Log));

    private static bool TellsOfDamage(SqliteException e) =>
        e.SqliteErrorCode is Corrupt or NotADatabase || e.SqliteExtendedErrorCode is ReadFailed or ReadFellShort or DiskCorrupt;
}
