using Microsoft.Data.Sqlite;
using static System.FormattableString;

namespace LocalServer.Storage;

/// <summary>The file that holds all rows. Only one thread at a time may use it.</summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "realm.db";

    private readonly SqliteConnection connection;
    private readonly string path;
    private readonly Action<string> log;
    private readonly TransactionCount count;
    private readonly Checkpoints checkpoints;
    private readonly SpareCopy copy;
    private readonly SqliteCommand read;
    private readonly SqliteCommand write;
    private readonly SqliteCommand delete;

    private Database(SqliteConnection connection, string path, Action<string> log)
    {
        (this.connection, this.path, this.log) = (connection, path, log);
        count = new TransactionCount(connection, path);
        checkpoints = new Checkpoints(path, count, log);
        copy = new SpareCopy(path, count, log);
        read = Command("SELECT name, json FROM rows WHERE owner = $owner", "$owner");
        write = Command(DatabaseFile.Insert, "$owner", "$name", "$json");
        delete = Command("DELETE FROM rows WHERE owner = $owner AND name = $name", "$owner", "$name");
    }

    /// <summary>Opens the folder's database or makes one. A damaged one is set aside, and its last copy takes its place.</summary>
    /// <param name="folder">The server's.</param>
    /// <param name="log">Takes what was lost.</param>
    /// <param name="rename">How a repair moves files, for tests that end it there.</param>
    public static Database Open(string folder, Action<string> log, Action<string, string>? rename = null)
    {
        string path = Path.Combine(folder, FileName);
        try
        {
            var (connection, damaged) = DatabaseFile.Open(path, rename ?? (static (from, to) => File.Move(from, to, overwrite: true)));
            DatabaseFile.Execute(connection, "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; " + DatabaseFile.Table);
            var database = new Database(connection, path, log);
            damaged ??= database.count.IsShort ? new DamagedGame { File = FileName, LacksNewest = true } : null;
            if (damaged != null)
                database.Tell(damaged, log);
            return database;
        }
        catch (SqliteException e)
        {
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
        // An open file takes in whatever is written, also when it has been deleted or its disk was taken away, and the next start lacks it.
        if (!File.Exists(path) || checkpoints.IsReplaced)
            throw new StorageException(new FileNotFoundException("it is no longer in its place."));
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

            count.Add(transaction);
            transaction.Commit();
            count.Confirm();
            checkpoints.FallBehind();
            copy.FallBehind();
        }
        catch (SqliteException e)
        {
            throw new StorageException(e);
        }
    }

    /// <summary>Forbids the file to grow, which fails just as a full disk does, or allows it again.</summary>
    public void LimitGrowth(bool isLimited) =>
        DatabaseFile.Execute(connection, Invariant($"PRAGMA max_page_count = {(isLimited ? 1 : int.MaxValue)}"));

    public void Dispose()
    {
        checkpoints.Dispose();
        Complete();
        copy.Dispose();
        count.Dispose();
        read.Dispose();
        write.Dispose();
        delete.Dispose();
        connection.Dispose();
    }

    /// <summary>Leaves a whole game where the next start looks for it, even if its folder was deleted.</summary>
    private void Complete()
    {
        try
        {
            bool isTaken = File.Exists(path), isInPlace = isTaken && IsInPlace();
            count.End();
            if (isInPlace)
                return;
            string place = isTaken ? DatabaseFile.FreeName(path + ".earlier") : path;
            PrivateFile.MakeFolder(Path.GetDirectoryName(path)!);
            DatabaseFile.CopyTo(place, connection);
            // Its log may lie beside the other file, and the next start would take it for that one's.
            count.TryMerge(connection);
            log($"{FileName} was {(isTaken ? "replaced by another file" : "gone")}, and has been written anew as {Path.GetFileName(place)}.");
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"The saved game could not be completed at the end: {e.Message}");
        }
    }

    /// <summary>A file that can't be read isn't taken for this game, so that there is one more copy rather than none.</summary>
    private bool IsInPlace()
    {
        try
        {
            return count.IsInPlace();
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>Keeps it for the player. That comes first, for with the next transaction the count no longer tells of a loss.</summary>
    private void Tell(DamagedGame damaged, Action<string> log)
    {
        log(damaged.ToString());
        // A repair has stored its notice itself, and one that the player hasn't read yet tells of no less.
        bool isKnown = Read(Owner.Server).TryGetValue(Owner.KindOf<DamagedGame>(), out byte[]? json) && Sheet.Read<DamagedGame>(json).IsUnread;
        if (!isKnown)
            Write([damaged.ToRow()]);
    }

    private SqliteCommand Command(string sql, params string[] parameters)
    {
        var command = new SqliteCommand(sql, connection);
        foreach (string name in parameters)
            command.Parameters.Add(new SqliteParameter { ParameterName = name });
        return command;
    }
}
