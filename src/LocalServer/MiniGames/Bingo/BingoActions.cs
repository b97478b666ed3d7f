using LocalServer.Decks;
using LocalServer.Events;
using LocalServer.Home;
using LocalServer.Upgrades;

namespace LocalServer.MiniGames.Bingo;

/// <summary>Spare cards capture cells, full lines bring better cards. What isn't claimed when the board closes comes by mail.</summary>
public static class BingoActions
{
    private const int IconType = 7;

    private enum CellStatus { Closed, Open, Done }

    [Action("CardsBingoService.getCards")]
    public static void GetBoard(Request request, JsonObject reply)
    {
        var player = request.Player;
        var board = Open(player);
        int left = board.Left(player.Now) - BingoBoard.ShownAfterEnd;
        if (left > 0)
            GiveDailyCard(request, board);

        HashSet<int> spare = [.. SpareCards(player).Select(card => card.Id)];
        reply["map"] = Wire.List(board.Cells.Select((id, cell) => new JsonObject
        {
            ["id"] = id,
            ["status"] = (int)(board.Captured.Contains(cell) ? CellStatus.Done : spare.Contains(id) ? CellStatus.Open : CellStatus.Closed),
        }));
        reply["reward"] = board.Due.Count > 0 ? 1 : 0;
        reply["endCountDown"] = Math.Max(0, left);
        reply["hideCountDown"] = board.Left(player.Now);
    }

    [Action("CardsBingoService.getCaptureInfo")]
    public static void GetOffer(Request request, JsonObject reply)
    {
        var board = Open(request.Player);
        var fitting = SpareCards(request.Player).Where(card => board.Cells.Contains(card.Id));
        reply["captureCards"] = Wire.List(fitting.Select(card => card.ToJson(request.World, request.Now)));
    }

    [Action("CardsBingoService.capture")]
    public static void Capture(Request request, JsonObject reply)
    {
        var player = request.Player;
        Calendar.Running(BingoBoard.Line, player.Now);
        var board = Open(player);
        int cell = request.Int("pos", most: board.Cells.Count - 1);
        Refusal.Unless(!board.Captured.Contains(cell), MiniGameError.CellCaptured);
        Refusal.Unless(player.Spend([request.Int("gid")])[0].Id == board.Cells[cell], MiniGameError.WrongCard);

        bool hasWon = board.Capture(cell);
        player.Did(Deed.GamePlayed, subject: IconType);
        reply["hasNewReward"] = hasWon ? 1 : 0;
    }

    [Action("CardsBingoService.getRewardInfo")]
    public static void GetPrizes(Request request, JsonObject reply)
    {
        var board = Open(request.Player);
        reply["rewards"] = new JsonObject
        {
            ["slash"] = new OwnedCard { Id = board.SlashPrize }.ToJson(request.World),
            ["line"] = new OwnedCard { Id = board.LinePrize }.ToJson(request.World),
        };
    }

    [Action("CardsBingoService.claimReward")]
    public static void Claim(Request request, JsonObject reply)
    {
        var prizes = request.Player.Section<BingoBoard>().TakeDue();
        Refusal.Unless(prizes.Length > 0, ErrorCode.NothingToClaim);
        request.Player.Give(prizes);
        reply["rewards"] = RewardRecord.List(prizes);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.MiniGames, BingoBoard.Line, IconType);

    private static BingoBoard Open(Player player)
    {
        player.Require(Feature.MiniGames);
        var board = player.Section<BingoBoard>();
        if (board.Cells.Count > 0)
            return board;

        var luck = player.Server.Luck("bingo.board", EventTime.Running(BingoBoard.Line, player.Now).Edition);
        board.Cells = [.. Enumerable.Range(0, BingoBoard.Side * BingoBoard.Side).Select(_ => Draw("cards.common"))];
        (board.LinePrize, board.SlashPrize) = (Draw("cards.4"), Draw("cards.6"));
        return board;

        int Draw(string table) => Loot.Roll(table, luck)[0].Id;
    }

    /// <summary>The first visit of a day brings a card for one of the free cells.</summary>
    private static void GiveDailyCard(Request request, BingoBoard board)
    {
        var player = request.Player;
        int[] wanted = [.. board.Cells.Where((_, cell) => !board.Captured.Contains(cell))];
        if (wanted.Length > 0 && player.IsFirstToday(BingoBoard.Line))
            request.HandOut(Goods.Card(wanted[player.Random.Next(wanted.Length)]), "cardBingo.hint.daily");
    }

    private static IEnumerable<OwnedCard> SpareCards(Player player)
    {
        var inUse = Parties.CardsInUse(player);
        return player.Section<CardCollection>().Cards.Where(card => !card.IsLockedAt(player.Now) && !inUse.Contains(card.Gid));
    }
}
