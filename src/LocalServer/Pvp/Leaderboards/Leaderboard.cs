namespace LocalServer.Pvp.Leaderboards;

/// <summary>One list of the leaderboards.</summary>
/// <param name="ScoreText">For a score that isn't shown as its number; it gets the face and the score.</param>
public sealed record Leaderboard(Ranking Ranking, Func<Face, int, string>? ScoreText = null)
{
    public const int DeckRankType = 40_000;

    private const string ArenaWins = "arena.wins";

    [Leaderboard(1, "level", "leaderboard_level")]
    public static Leaderboard ByLevel(Turn turn) => new(Ranking.Of(turn, face => face.Level));

    [Leaderboard(10_000, "wins", "arena_icon_victory")]
    public static Leaderboard ByArenaWins(Turn turn) => new(Board.Of(turn, ArenaWins).Rank());

    [Leaderboard(20_000, "cards", "leaderboard_cards")]
    public static Leaderboard ByCards(Turn turn) => new(Ranking.Of(turn, face => face.CardsKnown));

    [Leaderboard(DeckRankType, "deck", "leaderboard_deck")]
    public static Leaderboard ByDeckRank(Turn turn) => new(Ranking.Of(turn, face => face.DeckScore), (face, _) => face.DeckRank);

    [Hears(Deed.ArenaWon)]
    public static void CountWin(Player player, Done done) => Board.Of(player.Turn, ArenaWins).Add(player.Uid, done.Count);
}
