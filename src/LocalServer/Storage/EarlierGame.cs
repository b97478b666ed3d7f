using LocalServer.Login;

namespace LocalServer.Storage;

/// <summary>
/// The first start with a game that was saved before this class was there. Subsystems declare their shares in their own folders. All of it can go
/// when nobody opens such a game any more. What has to be taken over from later versions needs a row of its own that says it is done.
/// </summary>
internal static class EarlierGame
{
    /// <summary>The row that says it is done. Saved games have it under this name, so it can't follow the class's.</summary>
    private const string Done = "EarlierDay";

    private static readonly Action<EarlierDay>[] Takeovers = [.. Marked.Methods<TakesOverAttribute, Action<EarlierDay>>().Select(share => share.Run)];

    private static readonly Action<Turn>[] Repairs = [.. Marked.Methods<MendsRealmAttribute, Action<Turn>>().Select(share => share.Run)];

    /// <summary>Once for each database, and before the agenda goes on, which could store some of these rows anew.</summary>
    public static void TakeOver(GameServer server)
    {
        var stored = server.Rows.Of(Owner.Server);
        if (stored.ContainsKey(Done))
            return;
        try
        {
            var transaction = new Transaction(server, server.Now.ToUnixTimeSeconds());
            // The versions with a clock have counted as this one does.
            if (!stored.ContainsKey(nameof(StoredClock)))
            {
                for (int uid = Player.FirstUid; uid < transaction.Shared<AccountBook>().NextUid; uid++)
                {
                    if (transaction.FindPlayer(uid) is not { } player)
                        continue;
                    var day = new EarlierDay(player);
                    foreach (var takeOver in Takeovers)
                        takeOver(day);
                }
            }

            foreach (var realm in server.Realms.All)
            {
                foreach (var repair in Repairs)
                    repair(new Turn(transaction, realm.Id));
            }

            var rows = transaction.Seal();
            server.Rows.Write([.. rows, server.Clock.Store().ToRow(), new Row(Owner.Server, Done, Sheet.Write(new object()))]);
            server.Schedule.Follow(rows);
        }
        catch (Exception fault) when (fault is not StorageException)
        {
            // Better some gifts twice than a game that doesn't start.
            server.Report(nameof(EarlierGame), fault);
        }
    }
}
