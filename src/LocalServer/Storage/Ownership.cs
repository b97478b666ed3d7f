using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>The only place that tells whose saved game lies there. README.md shows what follows from it.</summary>
internal static class Ownership
{
    /// <summary>
    /// Of what lies in the place of the running game's file. Only the file itself tells: the log stays when somebody replaces the file alone, and
    /// whoever opened both would write the one game into the other.
    /// </summary>
    /// <param name="database">Its path.</param>
    /// <param name="session">The mark of the running game.</param>
    /// <param name="merged">How many transactions have reached its file; -1 while not even the mark has.</param>
    public static Whose OfFile(string database, int session, int merged)
    {
        if (!File.Exists(database))
            return Whose.Gone;
        // Somebody reads the file or its disk is full. So all that was stored lies in the log.
        if (merged < 0)
            return OfLog(database) == Whose.Anothers ? Whose.Anothers : Whose.Ours;
        try
        {
            using var there = DatabaseFile.ConnectWithoutLog(database);
            return TransactionCount.MarkOf(there) == session && TransactionCount.Of(there) >= merged ? Whose.Ours : Whose.Anothers;
        }
        catch (SqliteException)
        {
            if (!File.Exists(database))
                return Whose.Gone;
            // Any other that can't be read isn't taken for this game, so that there is one more copy rather than none.
            return IsHalfMerged(database, session, merged) ? Whose.Ours : Whose.Anothers;
        }
    }

    /// <summary>
    /// Of the log beside a database. It is another's when it neither goes on from the file nor is already in it, in part. Opened together they would
    /// be a game that never was, often a sound one.
    /// </summary>
    public static Whose OfLog(string database)
    {
        string log = DatabaseFile.LogOf(database);
        if (!File.Exists(log))
            return Whose.Gone;
        try
        {
            using var alone = DatabaseFile.ConnectWithoutLog(database);
            int mark = TransactionCount.MarkOf(alone), count = TransactionCount.Of(alone);
            var states = WriteAheadLog.States(log);
            // A program's first transaction and its last only mark the file.
            bool goesOn = states.Count == 0 || states[0] == (mark, count + 1) || states[0].Count == count;
            return goesOn || states.Contains((mark, count)) ? Whose.Ours : Whose.Anothers;
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            // Whoever opens both finds out which of them is damaged.
            return Whose.Ours;
        }
    }

    /// <summary>
    /// Of the copy beside a database that was just opened. It is another's when it has more than the database: it may be all that is left of a game
    /// that was replaced.
    /// </summary>
    public static Whose OfCopy(string database, SqliteConnection opened)
    {
        if (!SpareCopy.Exists(database))
            return Whose.Gone;
        try
        {
            using var copy = DatabaseFile.ConnectWithoutLog(SpareCopy.PathOf(database));
            bool isOlder = TransactionCount.Of(copy) <= TransactionCount.Of(opened) && OriginOf(copy) == OriginOf(opened);
            return isOlder && !Sessions.HaveParted(opened, copy) ? Whose.Ours : Whose.Anothers;
        }
        catch (SqliteException)
        {
            // Nobody can read it, and the next one takes its place.
            return Whose.Ours;
        }
    }

    /// <summary>
    /// Whether a full disk has broken off writing the log into the file. The first page goes first, and tells of new transactions and of pages that
    /// the file lacks until there is room.
    /// </summary>
    private static bool IsHalfMerged(string database, int session, int merged)
    {
        try
        {
            using var there = DatabaseFile.ConnectWithoutLog(database);
            // Or SQLite reads nothing of a file that is too short.
            DatabaseFile.Execute(there, "PRAGMA writable_schema = ON");
            return TransactionCount.MarkOf(there) == session && TransactionCount.Of(there) > merged;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    private static string? OriginOf(SqliteConnection database) =>
        DatabaseFile.Execute(database, $"SELECT json FROM rows WHERE owner = '{Owner.Server}' AND name = '{nameof(Origin)}'") as string;
}
