using Engine.Storage;
using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>The file that holds all rows. Only one thread at a time may use it.</summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "realm.db";

    private readonly SqliteConnection connection;
    private readonly string path;
    private readonly Action<string> log;
    private readonly TransactionCount count;
    private readonly SpareCopy copy;
    private readonly Upkeep upkeep;
    private readonly SqliteCommand write;
    private readonly SqliteCommand delete;

    /// <summary>Another file is in its place at the end, or none.</summary>
    private bool isReplaced;

    private Database(SqliteConnection connection, string path, Action<string> log)
    {
        (this.connection, this.path, this.log) = (connection, path, log);
        count = new TransactionCount(connection, path);
        SpareCopy.KeepAnothers(path, connection, log);
        copy = new SpareCopy(path, count, log);
        upkeep = new Upkeep(path, count, copy, () => Displaced?.Invoke(), log);
        write = Command(DatabaseFile.Insert, "$owner", "$name", "$json");
        delete = Command("DELETE FROM rows WHERE owner = $owner AND name = $name", "$owner", "$name");
    }

    /// <summary>Its file was deleted or replaced, and a kill would take the game along unless this calls <see cref="Save"/>.</summary>
    public Action? Displaced { private get; set; }

    /// <summary>Opens the folder's database or makes one. A damaged one is set aside, and its last copy takes its place.</summary>
    /// <param name="folder">The server's.</param>
    /// <param name="log">Takes what was lost.</param>
    /// <param name="rename">How a repair moves files, for tests that end it there.</param>
    public static Database Open(string folder, Action<string> log, Action<string, string>? rename = null)
    {
        string path = Path.Combine(folder, FileName);
        try
        {
            var (connection, damaged) = DatabaseFile.Open(path, rename ?? (static (from, to) => FinishedFile.Move(from, to)));
            // Only the checkpoints below check first whose file it is.
            DatabaseFile.Execute(connection, "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 0");
            DatabaseFile.Execute(connection, DatabaseFile.Table);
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

    public IReadOnlyList<Row> Read()
    {
        try
        {
            using var command = new SqliteCommand("SELECT owner, name, json FROM rows", connection);
            using var reader = command.ExecuteReader();
            var rows = new List<Row>();
            while (reader.Read())
                rows.Add(new Row(reader.GetString(0), reader.GetString(1), reader.GetFieldValue<byte[]>(2)));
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
        // An open file takes in whatever is written, even when it has been deleted or its disk was taken away, and the next start lacks it.
        if (!upkeep.IsInPlace)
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
        }
        catch (SqliteException e)
        {
            throw new StorageException(e);
        }
    }

    /// <summary>Forbids the file to grow, which fails just as a full disk does, or allows it again.</summary>
    public void LimitGrowth(bool isLimited) =>
        DatabaseFile.Execute(connection, FormattableString.Invariant($"PRAGMA max_page_count = {(isLimited ? 1 : int.MaxValue)}"));

    /// <summary>Ends what runs beside the transactions, and may wait for <see cref="Displaced"/>.</summary>
    public void EndUpkeep() => upkeep.Dispose();

    /// <summary>Leaves a whole game where the next start looks for it, even if its folder was deleted or another file put in its place.</summary>
    /// <param name="rows">All that there are.</param>
    public void Complete(IEnumerable<Row> rows)
    {
        try
        {
            var found = count.Look();
            isReplaced = found != Whose.Ours || !count.TryEnd();
            if (!isReplaced)
                return;

            WriteAnew(rows, found == Whose.Gone ? path : DatabaseFile.FreeName(path + ".earlier"));
            copy.FallBehind();
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            if (isReplaced)
                copy.Keep();
            log($"The saved game could not be completed at the end: {e.Message}");
        }
    }

    /// <summary>Makes the game's copy of what is in memory. The next start goes on from it, or keeps it beside the file that it finds.</summary>
    /// <param name="rows">All that there are.</param>
    public void Save(IEnumerable<Row> rows)
    {
        WriteAnew(rows, SpareCopy.PathOf(path), overwrite: true);
        copy.Keep();
    }

    public void Dispose()
    {
        EndUpkeep();
        write.Dispose();
        delete.Dispose();
        if (isReplaced)
            DatabaseFile.KeepLogOnClosing(connection);
        connection.Dispose();
        if (isReplaced)
            DatabaseFile.DeleteLogOfAnother(path);
        copy.Renew();
        count.Dispose();
    }

    private void WriteAnew(IEnumerable<Row> rows, string place, bool overwrite = false)
    {
        PrivateFile.MakeFolder(Path.GetDirectoryName(path)!);
        string draft = place + ".draft";
        File.Delete(draft);
        try
        {
            using var anew = DatabaseFile.Connect(draft);
            DatabaseFile.Fill(anew, rows);
            count.EndIn(anew);
        }
        catch (SqliteException)
        {
            // On a full disk it has taken the room that the game in its place needs.
            File.Delete(draft);
            throw;
        }

        if (place == path)
            DatabaseFile.DeleteLog(path);
        FinishedFile.Move(draft, place, overwrite);
        log($"{FileName} was gone or replaced, and the game has been written anew as {Path.GetFileName(place)}.");
    }

    /// <summary>Keeps it for the player. That comes first, for with the next transaction the count no longer tells of a loss.</summary>
    private void Tell(DamagedGame damaged, Action<string> log)
    {
        log(damaged.ToString());
        // A repair has stored its notice itself, and one that the player hasn't read yet tells of no less.
        var notice = damaged.ToRow();
        if (!Read().Any(row => (row.Owner, row.Name) == (notice.Owner, notice.Name) && OpenRows.Read<DamagedGame>(row.Json!).IsUnread))
            Write([notice]);
    }

    private SqliteCommand Command(string sql, params string[] parameters)
    {
        var command = new SqliteCommand(sql, connection);
        foreach (string name in parameters)
            command.Parameters.Add(new SqliteParameter { ParameterName = name });
        return command;
    }
}
