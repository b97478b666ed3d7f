using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>Writes the log into the database every few seconds, so that hardly anything is lost with a damaged log.</summary>
internal sealed class Checkpoints : IDisposable
{
    private static readonly TimeSpan Pace = TimeSpan.FromSeconds(3);

    private readonly string path;
    private readonly TransactionCount count;
    private readonly Action<string> log;
    private readonly Lock making = new();
    private readonly Timer timer;
    private volatile bool isBehind;
    private volatile bool isReplaced;

    /// <summary>The disk has refused the last one, so its next refusals are no news.</summary>
    private bool isRefused;

    public Checkpoints(string database, TransactionCount count, Action<string> log)
    {
        path = database;
        this.count = count;
        this.log = log;
        timer = new Timer(_ => Make(), null, Pace, Pace);
    }

    /// <summary>Another file has taken the database's place, so the next start wouldn't find what is stored now.</summary>
    public bool IsReplaced => isReplaced;

    /// <summary>Whether no other file has taken the database's place. This waits for a running checkpoint, for half of one tells nothing.</summary>
    public bool IsInPlace()
    {
        lock (making)
            return count.IsInPlace();
    }

    /// <summary>The log has grown.</summary>
    public void FallBehind() => isBehind = true;

    public void Dispose()
    {
        timer.Dispose();
        lock (making)
            isBehind = false;
    }

    private void Make()
    {
        lock (making)
        {
            if (!isBehind)
                return;
            isBehind = false;
            try
            {
                // Opened before the look, so that it can't be a file that comes right after it.
                using var connection = DatabaseFile.ConnectToExisting(path);
                isReplaced = !IsInPlace();
                if (isReplaced)
                    throw new IOException("another file is in its place.");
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
}
