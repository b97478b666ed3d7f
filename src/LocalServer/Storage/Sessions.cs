using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>
/// The latest sessions in which a game was played. By them a database tells whether it is an earlier one that was played on, or one that was
/// played elsewhere meanwhile.
/// </summary>
internal sealed class Sessions
{
    private const int Most = 100;

    public List<Session> Latest { get; set; } = [];

    /// <summary>Notes a session that begins.</summary>
    /// <param name="database">Its game.</param>
    /// <param name="id">Any number that no other has.</param>
    public static void Begin(SqliteConnection database, int id)
    {
        var sessions = Of(database);
        sessions.Latest = [.. sessions.Latest.TakeLast(Most - 1), new Session(id, TransactionCount.Of(database))];
        using var command = new SqliteCommand(DatabaseFile.Insert, database);
        command.Parameters.AddWithValue("$owner", Owner.Server);
        command.Parameters.AddWithValue("$name", nameof(Sessions));
        command.Parameters.AddWithValue("$json", OpenRows.Write(sessions));
        command.ExecuteNonQuery();
    }

    /// <summary>Whether the database went on without the last transactions of the other one. Games of earlier versions don't say.</summary>
    public static bool HaveParted(SqliteConnection database, SqliteConnection other)
    {
        List<Session> here = Of(database).Latest, there = Of(other).Latest;
        if (there.Count == 0)
            return false;
        // Both have what was stored until either of them began its next session.
        int last = there.FindLastIndex(here.Contains);
        int shared = last < 0 ? 0 : Math.Min(EndOf(there[last], here, database), EndOf(there[last], there, other));
        return shared < TransactionCount.Of(other);
    }

    /// <summary>How many transactions a database had when a session ended.</summary>
    private static int EndOf(Session session, List<Session> latest, SqliteConnection database) =>
        latest.IndexOf(session) + 1 is var next && next < latest.Count ? latest[next].Before : TransactionCount.Of(database);

    private static Sessions Of(SqliteConnection database)
    {
        object? json = DatabaseFile.Execute(database, $"SELECT json FROM rows WHERE owner = '{Owner.Server}' AND name = '{nameof(Sessions)}'");
        try
        {
            return json is string text ? OpenRows.Read<Sessions>(Encoding.UTF8.GetBytes(text)) : new Sessions();
        }
        catch (JsonException)
        {
            // It is a note only, and begins anew.
            return new Sessions();
        }
    }

    /// <param name="Before">How many transactions there were.</param>
    public sealed record Session(int Id, int Before);
}
