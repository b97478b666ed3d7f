using System.Text;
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
        command.Parameters.AddWithValue("$json", Sheet.Write(sessions));
        command.ExecuteNonQuery();
    }

    /// <summary>Whether the database went on without the last transactions of the other one. Games of earlier versions don't tell.</summary>
    public static bool HaveParted(SqliteConnection database, SqliteConnection other)
    {
        if (Of(other).Latest is not [.., var last])
            return false;
        var latest = Of(database).Latest;
        // Both have what was stored until the database's next session began.
        int place = latest.FindIndex(session => session.Id == last.Id);
        int shared = place < 0 ? 0 : place + 1 < latest.Count ? latest[place + 1].Before : TransactionCount.Of(database);
        return shared < TransactionCount.Of(other);
    }

    private static Sessions Of(SqliteConnection database) =>
        DatabaseFile.Execute(database, $"SELECT json FROM rows WHERE owner = '{Owner.Server}' AND name = '{nameof(Sessions)}'") is string json
            ? Sheet.Read<Sessions>(Encoding.UTF8.GetBytes(json))
            : new Sessions();

    /// <param name="Before">How many transactions there were.</param>
    public sealed record Session(int Id, int Before);
}
