using LocalServer.Home;

namespace LocalServer.Events.DailyChests;

/// <summary>A chest for each day of a fortnight. Only today's opens, and every second day it does so for nothing.</summary>
public sealed class ChestCalendar() : ExpiringSection(Line)
{
    private const string Line = "dailyChest";
    private const int IconType = 10;
    private const int ShardItem = 10064;
    private const int DaysBetweenFreeChests = 2;
    private const int GreatChestEvery = 7;
    private const int PlainGems = 15;
    private const int GreatGems = 40;

    private enum Status { NotItsDay, Opened, CanBeOpened }

    /// <summary>The days of the edition, from 1.</summary>
    public SortedSet<int> Opened { get; set; } = [];

    public long LastFreeDay { get; set; }

    /// <summary>It takes no "testOffset": only the server's clock says which day it is.</summary>
    [Action("DailyChestService.getInfo")]
    public static void GetInfo(Request request, JsonObject reply)
    {
        var (calendar, period, today) = Open(request.Player);
        reply["chests"] = Wire.List(Enumerable.Range(1, (int)((period.End - period.Start) / Calendar.Day)).Select(day => new JsonObject
        {
            ["id"] = day,
            ["gems"] = GemsOf(day),
            ["itemId"] = ShardItem,
            ["status"] = (int)(calendar.Opened.Contains(day) ? Status.Opened : day == today ? Status.CanBeOpened : Status.NotItsDay),
        }));
        reply["todayId"] = today;
        reply["toFree"] = calendar.PaidUntilFree(request.Player, today);
    }

    [Action("DailyChestService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var player = request.Player;
        var (calendar, _, today) = Open(player);
        int day = request.Int("testOffset", least: 1);
        Refusal.Unless(day == today, day < today ? EventError.ChestMissed : EventError.ChestNotDue);
        Refusal.Unless(calendar.Opened.Add(day), EventError.ChestOpened);

        if (calendar.IsFreeOn(player.Today))
            calendar.LastFreeDay = player.Today;
        else
            player.Pay(Goods.Gems(GemsOf(day)));
        reply["rewards"] = RewardRecord.List(player.GiveLoot(IsGreat(day) ? "dailyChest.great" : "dailyChest"));
        reply["toFree"] = calendar.PaidUntilFree(player, today);
        player.Did(Deed.DailyChestOpened);
    }

    /// <summary>Turns to the present edition. An opened chest stays open.</summary>
    [Action("DailyChestService.refresh")]
    public static void Refresh(Request request, JsonObject reply) => Open(request.Player);

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.Events, Line, IconType);

    /// <summary>Even when it has been opened already.</summary>
    internal bool IsFreeToday(Player player) => LastFreeDay == player.Today || IsFreeOn(player.Today);

    /// <summary>Every second chest is free, whichever fortnight it is of.</summary>
    internal override void End(Player player) => player.Section<ChestCalendar>().LastFreeDay = LastFreeDay;

    private static (ChestCalendar Calendar, Period Period, int Today) Open(Player player)
    {
        player.Require(Feature.Events);
        var period = Calendar.Running(Line, player.Now);
        return (player.Section<ChestCalendar>(), period, DayOf(period, player.Now));
    }

    private static int DayOf(Period period, long now) => (int)((now - period.Start) / Calendar.Day) + 1;

    private static bool IsGreat(int day) => day % GreatChestEvery == 0;

    private static int GemsOf(int day) => IsGreat(day) ? GreatGems : PlainGems;

    private bool IsFreeOn(long day) => day - LastFreeDay >= DaysBetweenFreeChests;

    private int PaidUntilFree(Player player, int today) => IsFreeOn(Opened.Contains(today) ? player.Today + 1 : player.Today) ? 0 : 1;
}
