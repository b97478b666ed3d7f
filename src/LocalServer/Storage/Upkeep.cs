using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>
/// Checks every few seconds whose file lies in the running game's place. Into the game's own it writes the log, so that hardly anything is lost with
/// a damaged one, and copies it now and then. While there is none or another's, it keeps the game as the copy.
/// </summary>
internal sealed class Upkeep : IDisposable
{
    /// <summary>A copy is three minutes old at most.</summary>
    private const int RoundsForACopy = 60;

    private static readonly TimeSpan Pace = TimeSpan.FromSeconds(3);

    private readonly string path;
    private readonly TransactionCount count;
    private readonly SpareCopy copy;
    private readonly Action save;
    private readonly Action<string> log;
    private readonly Timer timer;

    /// <summary>It stays open, and so keeps to the running game's file and log, whoever deletes or replaces them.</summary>
    private readonly SqliteConnection connection;

    private volatile Whose found = Whose.Ours;
    private int rounds;

    /// <summary>The disk has refused the last round, so its next refusals are no news.</summary>
    private bool isRefused;

    /// <param name="database">The path of its file.</param>
    /// <param name="count">Of its transactions.</param>
    /// <param name="copy">Its own.</param>
    /// <param name="save">Makes the copy of what is in memory.</param>
    /// <param name="log">Takes what fails.</param>
    public Upkeep(string database, TransactionCount count, SpareCopy copy, Action save, Action<string> log)
    {
        path = database;
        (this.count, this.copy, this.save, this.log) = (count, copy, save, log);
        connection = DatabaseFile.ConnectToExisting(database);
        // Only a look at the file opens its log, too.
        TransactionCount.Of(connection);
        timer = new Timer(_ => Round());
        Rest();
    }

    /// <summary>Whether the next start finds what is stored now. A missing file shows at once, another's in the next round.</summary>
    public bool IsInPlace => found != Whose.Anothers && File.Exists(path);

    /// <summary>Waits for a running round.</summary>
    public void Dispose()
    {
        timer.DisposeAsync().AsTask().Wait();
        connection.Dispose();
    }

    private void Round()
    {
        var before = found;
        found = count.Look();
        if (found != before)
        {
            // The copy may have gone the same way as the file.
            copy.FallBehind();
            isRefused = false;
        }

        try
        {
            if (found == Whose.Ours)
                Attend();
            else if (copy.IsBehind)
                save();
            isRefused = false;
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            string failure = found == Whose.Ours ? "The saved game's log could not be written into it" : "The saved game could not be copied";
            if (!isRefused)
                log($"{failure}, and is tried again: {e.Message}");
            isRefused = true;
        }

        Rest();
    }

    /// <summary>Each round begins the next, so that two never run at a time.</summary>
    private void Rest() => timer.Change(Pace, Timeout.InfiniteTimeSpan);

    private void Attend()
    {
        // First, for it may be needed when the file takes nothing in.
        if (++rounds % RoundsForACopy == 0)
            copy.Renew(connection);
        if (count.IsMerged)
            return;
        // The first takes its time and lets actions be stored meanwhile. The second leaves no old log that could be taken for news.
        DatabaseFile.Execute(connection, "PRAGMA wal_checkpoint(PASSIVE)");
        count.TryMerge(connection);
    }
}
