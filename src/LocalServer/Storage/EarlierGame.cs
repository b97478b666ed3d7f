namespace LocalServer.Storage;

/// <summary>
/// What a game of an earlier version needs at its first start with this one. Subsystems declare their shares in their own folders. Each has a name
/// of its own, and a game keeps the names of those that it has been through: so a new one runs once, whichever version has saved the game.
/// A share can go when nobody opens such a game any more.
/// </summary>
internal static class EarlierGame
{
    /// <summary>The row with these names. Saved games have it under this one, so it can't follow the class's.</summary>
    private const string Done = "EarlierDay";

    /// <summary>A row without names stands for these, and so does a clock without that row for the takeovers. No new one belongs here.</summary>
    private static readonly string[] FirstTakeovers =
    [
        "BingoBoard.LastFreeDay", "CardPrayer.Invited", "Decomposing.NextExtraction", "DragonNest.Lairs.Runs", "FestivalBoard.GiftDay",
        "ForestCamp.RaidsBoughtToday", "HarvestBasket.LastFreeDay", "HunterLog.Day", "Knight.ChallengesOfDay", "LeagueCareer.SealDay",
        "MagicHut.UsesToday", "Maze.Entries", "PumpkinVisits.Day", "ScratchSeries.TicketDay", "SecretArea.Runs", "Shopper.PromotedOn",
        "SlotPlay.FreeChips", "SnowFight.LastFreeDay", "TowerClimb.Entries",
    ];

    private static readonly string[] FirstRepairs = ["Auction.IsPaidOut", "BoardScores.Final", "Duel.Due"];

    private static readonly (string Name, Action<EarlierDay> Run)[] Takeovers =
        [.. Marked.Methods<TakesOverAttribute, Action<EarlierDay>>().Select(share => (share.Mark.Name, share.Run))];

    private static readonly (string Name, Action<Turn> Run)[] Repairs =
        [.. Marked.Methods<MendsRealmAttribute, Action<Turn>>().Select(share => (share.Mark.Name, share.Run))];

    public static IEnumerable<string> TakenOver => Takeovers.Select(share => share.Name);

    public static IEnumerable<string> Names => TakenOver.Concat(Repairs.Select(share => share.Name));

    /// <summary>Before the agenda goes on, which could store some of these rows anew.</summary>
    public static void TakeOver(GameServer server)
    {
        string[] done = DoneIn(server.Rows.Of(Owner.Server));
        var takeovers = Takeovers.Where(share => !done.Contains(share.Name)).ToList();
        var repairs = Repairs.Where(share => !done.Contains(share.Name)).ToList();
        if (takeovers.Count + repairs.Count == 0)
            return;
        try
        {
            var transaction = new Transaction(server, server.Now.ToUnixTimeSeconds());
            foreach (int uid in takeovers.Count > 0 ? server.Rows.Players() : [])
            {
                var day = new EarlierDay(transaction.FindPlayer(uid)!);
                takeovers.ForEach(share => Try(share.Name, () => share.Run(day)));
            }

            foreach (var realm in server.Realms.All)
                repairs.ForEach(share => Try(share.Name, () => share.Run(new Turn(transaction, realm.Id))));

            var rows = transaction.Seal();
            var progress = new Row(Owner.Server, Done, OpenRows.Write(new Progress([.. done.Union(Names)])));
            server.Rows.Write([.. rows, server.Clock.Store().ToRow(), progress]);
            server.Schedule.Follow(rows);
        }
        catch (Exception fault) when (fault is not StorageException)
        {
            // Better some gifts twice than a game that doesn't start.
            server.Report(nameof(EarlierGame), fault);
        }

        // What one player has in a row that nobody understands is no reason to forget what all others have.
        void Try(string share, Action run)
        {
            try
            {
                run();
            }
            catch (Exception fault) when (fault is not StorageException)
            {
                server.Report($"{nameof(EarlierGame)}, {share}", fault);
            }
        }
    }

    private static string[] DoneIn(IReadOnlyDictionary<string, byte[]> stored) =>
        stored.TryGetValue(Done, out byte[]? row) ? OpenRows.Read<Progress>(row).Names ?? [.. FirstTakeovers, .. FirstRepairs]
        // The versions with a clock have counted as this one does.
        : stored.ContainsKey(nameof(StoredClock)) ? FirstTakeovers : [];

    private sealed record Progress(string[]? Names);
}
