using Engine.Storage;
using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>
/// A sound copy of the database, a few minutes old at most while somebody plays. The game goes on from it when the database is
/// damaged.
/// </summary>
internal sealed class SpareCopy(string database, TransactionCount count, Action<string> log)
{
    private const int UnreadableOnUnix = 5;
    private const int UnreadableOnWindows = unchecked((int)0x80070017);

    /// <summary>How many transactions it has; -1 while it may be of an earlier session or of another game.</summary>
    private int copied = -1;

    public bool IsBehind => copied != count.Stored;

    /// <summary>Keeps a copy that isn't this game's, or has more than it.</summary>
    public static void KeepAnothers(string database, SqliteConnection opened, Action<string> log)
    {
        if (Ownership.OfCopy(database, opened) != Whose.Anothers)
            return;
        try
        {
            string place = DatabaseFile.FreeName(database + ".earlier");
            FinishedFile.Move(PathOf(database), place, overwrite: false);
            log($"{Database.FileName} lacks what its last copy has, or is another game. The copy is kept as {Path.GetFileName(place)}.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The next one takes its place.
        }
    }

    /// <summary>Copies it to another place, and returns when it was made; null when there is none, or none that the disk can read.</summary>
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

    public void FallBehind() => copied = -1;

    /// <summary>It has all that was stored, or may be all that is left of it.</summary>
    public void Keep() => copied = count.Stored;

    /// <param name="running">The database's connection; none once it is closed, so that whatever lies in its place can be opened.</param>
    public void Renew(SqliteConnection? running = null)
    {
        if (!IsBehind)
            return;
        try
        {
            int stored = count.Stored;
            using var closed = running == null ? DatabaseFile.ConnectToExisting(database) : null;
            Make(PathOf(database) + ".new", running ?? closed!);
            copied = stored;
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"The saved game could not be copied, and the earlier copy stays: {e.Message}");
        }
    }

    private void Make(string next, SqliteConnection source)
    {
        try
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
            FinishedFile.Move(next, PathOf(database));
        }
        catch
        {
            // On a full disk half a copy has taken all the room that the game needs to go on.
            File.Delete(next);
            File.Delete(next + "-journal");
            throw;
        }
    }
}
