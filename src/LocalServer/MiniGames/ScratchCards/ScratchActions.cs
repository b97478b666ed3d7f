using LocalServer.Battle;
using LocalServer.Events;
using LocalServer.Home;

namespace LocalServer.MiniGames.ScratchCards;

/// <summary>Scratch cards: a ticket uncovers a cell and a small prize, and whoever uncovers a whole card gets it.</summary>
public static class ScratchActions
{
    public const int Ticket = 10191;

    public const string Key = "scratch";

    private const string Closing = "scratch.close";
    private const int HomeIcon = 6;
    private const int FreeTicketsADay = 6;
    private const int ClosingSeconds = 10 * Calendar.Minute;

    [Action("ScratchCardsService.getInfo")]
    public static void Open(Request request, JsonObject reply) => Describe(request.Player, Visible(request), reply);

    [Action("ScratchCardsService.scratch")]
    public static void Scratch(Request request, JsonObject reply)
    {
        int cell = request.Int("target", least: 0, most: ScratchSeries.Cells - 1);
        var series = Running(request);
        Refusal.Unless(!series.Scratched.Contains(cell), MiniGameError.AlreadyScratched);
        reply["drop"] = Uncover(request.Player, series, [cell]);
    }

    /// <summary>Uncovers what the tickets are enough for. Whoever has none is refused the first cell.</summary>
    [Action("ScratchCardsService.scratchAll")]
    public static void ScratchAll(Request request, JsonObject reply)
    {
        var series = Running(request);
        Refusal.Unless(!series.IsDone, MiniGameError.AlreadyScratched);
        int most = Math.Max(request.Player.Section<Backpack>()[Ticket], 1);
        reply["drop"] = Uncover(request.Player, series, [.. Enumerable.Range(0, ScratchSeries.Cells).Except(series.Scratched).Take(most)]);
        reply["mapInfo"] = MapOf(series);
    }

    [Action("ScratchCardsService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var player = request.Player;
        var series = Visible(request);
        Refusal.Unless(series.CanBeClaimed, ErrorCode.NothingToClaim);
        var card = series.Take(player.Random);
        player.Give(card);
        reply["reward"] = RewardRecord.List([card]);
        reply["nextCardId"] = series.CardsLeft > 0 ? series.CardId : 0;
    }

    [Action("ScratchCardsService.refresh")]
    public static void Exchange(Request request, JsonObject reply)
    {
        var series = Running(request);
        Refusal.Unless(!series.IsDone, MiniGameError.AlreadyScratched);
        series.Deal(request.Player.Random);
        Describe(request.Player, series, reply);
    }

    /// <summary>A finished card that nobody has claimed comes by mail.</summary>
    [OnAgenda(Closing)]
    public static void Close(Turn turn, AgendaEntry entry)
    {
        if (turn.FindOther((int)entry.Id) is { } player && player.Section<ScratchSeries>() is { CanBeClaimed: true } series)
            Mail.Send(player, Key, [series.Take(player.Random)]);
    }

    [TakesOver("ScratchSeries.TicketDay")]
    public static void TakeOver(EarlierDay day) => day.CountGift<ScratchSeries>(Key, "TicketDay");

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.MiniGames, Key, HomeIcon);

    /// <summary>The series while the event runs, and for a little longer.</summary>
    private static ScratchSeries Visible(Request request)
    {
        var player = request.Player;
        var series = player.Section<ScratchSeries>();
        return !Calendar.At(Key, player.Now).IsRunning && player.Now < series.ClosesAt ? series : Running(request);
    }

    private static ScratchSeries Running(Request request)
    {
        var player = request.Player;
        player.Require(Feature.MiniGames);
        var series = player.Section<ScratchSeries>();

        // While a finished card can still be claimed, a refusal leaves the player at it.
        var period = player.Now < series.ClosesAt ? Calendar.Running(Key, player.Now) : EventTime.Running(Key, player.Now);
        if (series.Edition != period.Edition)
        {
            (series.Edition, series.ClosesAt) = (period.Edition, period.End + ClosingSeconds);
            if (!series.IsBegun)
                series.Begin(player.Random);
        }

        if (player.IsFirstToday(Key))
            request.HandOut(Goods.Item(Ticket, FreeTicketsADay), "cardScratch.hint.daily");
        return series;
    }

    private static JsonObject Uncover(Player player, ScratchSeries series, int[] cells)
    {
        player.Pay(Goods.Item(Ticket, cells.Length));
        player.Did(Deed.GamePlayed, cells.Length, HomeIcon);
        series.Scratched.UnionWith(cells);
        if (series.IsDone)
            player.Turn.Agenda.Plan(series.ClosesAt, Closing, player.Uid);
        return Spoils.Drop(player, player.GiveLoot("scratch.cell", cells.Length));
    }

    private static void Describe(Player player, ScratchSeries series, JsonObject reply)
    {
        reply["map"] = MapOf(series);
        reply["width"] = ScratchSeries.Width;
        reply["cardId"] = series.CardId;
        reply["endCountDown"] = Calendar.At(Key, player.Now).Left(player.Now);
        reply["hideCountDown"] = series.ClosesAt - player.Now;
        reply["cost"] = Ticket;
        reply["leftCards"] = series.CardsLeft;
    }

    private static JsonArray MapOf(ScratchSeries series) =>
        Wire.List(Enumerable.Range(0, ScratchSeries.Cells).Select(cell => series.Scratched.Contains(cell) ? 1 : 0));
}
