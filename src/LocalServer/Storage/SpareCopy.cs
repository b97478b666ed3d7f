using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>
/// A sound copy of the database, a few minutes old at most while somebody plays. The game goes on from it when the database is
/// damaged.
/// </summary>
internal sealed class SpareCopy : IDisposable
{
    private const int UnreadableOnUnix = 5;
    private const int UnreadableOnWindows = unchecked((int)0x80070017);

    private static readonly TimeSpan Pace = TimeSpan.FromMinutes(3);

    private readonly string path;
    private readonly Checkpoints checkpoints;
    private readonly Action<string> log;
    private readonly Lock making = new();
    private readonly Timer timer;
    private volatile bool isBehind = true;

    public SpareCopy(string database, Checkpoints checkpoints, Action<string> log)
    {
        path = database;
        this.checkpoints = checkpoints;
        this.log = log;
        timer = new Timer(_ => Renew(isOver: false), null, Pace, Pace);
    }

    /// <summary>Keeps a copy that has more than the database, or is another game's: it may be all that is left of one that was replaced.</summary>
    public static void KeepNewer(string database, SqliteConnection connection, Action<string> log)
    {
        if (!Exists(database))
            return;
        try
        {
            using (var copy = DatabaseFile.ConnectWithoutLog(PathOf(database)))
            {
                bool isOlder = TransactionCount.Of(copy) <= TransactionCount.Of(connection) && OriginOf(copy) == OriginOf(connection);
                if (isOlder && !Sessions.HaveParted(connection, copy))
                    return;
            }

            string place = DatabaseFile.FreeName(database + ".earlier");
            File.Move(PathOf(database), place);
            log($"{Database.FileName} lacks what its last copy has, or is another game. The copy is kept as {Path.GetFileName(place)}.");
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            // The next one takes its place.
        }
    }

    /// <summary>The database has changed.</summary>
    public void FallBehind() => isBehind = true;

    /// <summary>It may be all that is left of the game, so the file that lies in the database's place now doesn't follow it.</summary>
    public void Keep() => isBehind = false;

    /// <summary>Copies it to another place, and answers when it was made; null when there is none, or none that the disk can read.</summary>
    public static DateTimeOffset? Take(string database, string place)
    {
        if (!Exists(database))
            return null;
        try
        {
            File.Copy(PathOf(database), place, overwrite: true);
            return File.GetLastWriteTimeUtc(PathOf(database));
        }
        catch (IOException e) when (e.HResult is UnreadableOnUnix or UnreadableOnWindows)
        {
            // What could be read of it is no database.
            File.Delete(place);
            return null;
        }
    }

    public static string PathOf(string database) => database + ".copy";

    public static bool Exists(string database) => new FileInfo(PathOf(database)) is { Exists: true, Length: > 0 };

    public void Dispose()
    {
        timer.Dispose();
        Renew(isOver: true);
    }

    private static string? OriginOf(SqliteConnection database) =>
        DatabaseFile.Execute(database, $"SELECT json FROM rows WHERE owner = '{Owner.Server}' AND name = '{nameof(Origin)}'") as string;

    /// <param name="isOver">The database is closed, so that whatever lies in its place can be opened.</param>
    private void Renew(bool isOver)
    {
        lock (making)
        {
            if (!isBehind)
                return;
            isBehind = false;
            try
            {
                // As for a checkpoint.
                using var source = DatabaseFile.ConnectToExisting(path);
                if (!isOver && !checkpoints.IsInPlace())
                    throw new IOException("another file is in the database's place.");
                Make(PathOf(path) + ".new", source);
            }
            catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
            {
                isBehind = true;
                log($"The saved game could not be copied, and the earlier copy stays: {e.Message}");
            }
        }
    }

    private void Make(string next, SqliteConnection source)
    {
        DatabaseFile.CopyTo(next, source);

        // A fault that came in since the start must not take the sound copy's place.
        using (var copy = DatabaseFile.Connect(next))
        {
            if (!DatabaseFile.IsSound(copy) || !DatabaseFile.HasRows(copy))
                throw new IOException("it is damaged.");
        }

        using (var file = new FileStream(next, FileMode.Open, FileAccess.Write))
            file.Flush(flushToDisk: true);
        File.Move(next, PathOf(path), overwrite: true);
    }
}
