using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>Writes the log into the database every few seconds, so that hardly anything is lost with a damaged log.</summary>
internal sealed class Checkpoints : IDisposable
{
    private static readonly TimeSpan Pace = TimeSpan.FromSeconds(3);

    private readonly string path;
    private readonly TransactionCount count;
    private readonly Func<bool> save;
    private readonly Action<string> log;
    private readonly Lock making = new();
    private readonly Timer timer;

    /// <summary>It stays open, and so keeps to the running game's file and log, whoever deletes or replaces them.</summary>
    private readonly SqliteConnection connection;

    private volatile bool isBehind;
    private volatile bool isReplaced;

    /// <summary>The game was kept elsewhere, and since then nothing was stored and its file hasn't come back.</summary>
    private volatile bool isSaved;

    private bool isOver;

    /// <summary>The disk has refused the last one, so its next refusals are no news.</summary>
    private bool isRefused;

    /// <param name="database">The path of its file.</param>
    /// <param name="count">Of its transactions.</param>
    /// <param name="save">Keeps the game elsewhere when its file is gone or replaced, and is tried again if that fails.</param>
    /// <param name="log">Takes what fails.</param>
    public Checkpoints(string database, TransactionCount count, Func<bool> save, Action<string> log)
    {
        path = database;
        this.count = count;
        this.save = save;
        this.log = log;
        connection = DatabaseFile.ConnectToExisting(database);
        // Only a look at the file opens its log, too.
        TransactionCount.Of(connection);
        timer = new Timer(_ => Make(), null, Pace, Pace);
    }

    /// <summary>Another file has taken the database's place, so the next start wouldn't find what is stored now.</summary>
    public bool IsReplaced => isReplaced;

    /// <summary>
    /// Whether no other file has taken the database's place. This waits for a running checkpoint, for half of one tells nothing. A file that can't be
    /// read isn't taken for this game, so that there is one more copy rather than none.
    /// </summary>
    public bool IsInPlace()
    {
        try
        {
            lock (making)
                return count.IsInPlace();
        }
        catch (SqliteException) when (File.Exists(path))
        {
            return false;
        }
    }

    /// <summary>The log has grown.</summary>
    public void FallBehind()
    {
        isBehind = true;
        isSaved = false;
    }

    public void Dispose()
    {
        timer.Dispose();
        lock (making)
        {
            isOver = true;
            connection.Dispose();
        }
    }

    private void Make()
    {
        bool isNews;
        lock (making)
        {
            if (isOver)
                return;
            WriteLog();
            bool isGone = isReplaced || !File.Exists(path);
            isNews = isGone && !isSaved;
            // Not when it is true already, for a transaction may make it false just now.
            if (isNews || !isGone)
                isSaved = isGone;
        }

        // Outside the lock, for which the end of the game may wait.
        if (isNews && !save())
            isSaved = false;
    }

    private void WriteLog()
    {
        try
        {
            // Also while nothing is stored, for a kill would leave nothing of a game whose file is gone.
            isReplaced = !IsInPlace();
            if (isReplaced)
                throw new IOException("another file is in its place.");
            if (!isBehind)
                return;
            isBehind = false;
            // The first takes its time and lets actions be stored meanwhile. The second leaves no old log that could be taken for news.
            DatabaseFile.Execute(connection, "PRAGMA wal_checkpoint(PASSIVE)");
            isBehind |= !count.TryMerge(connection);
            isRefused = false;
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            isBehind = true;
            if (!isRefused)
                log($"The saved game's log could not be written into it, and is tried again: {e.Message}");
            isRefused = true;
        }
    }
}
