using LocalServer.Vip.Summons;
using LocalServer.World;

namespace LocalServer.Vip.Gifts;

/// <summary>Which of the weekly gifts and cards of the month a player has claimed.</summary>
public sealed class VipGifts
{
    public const string Weeks = "vip.week";

    private const string Months = "vip.month";

    /// <summary>Clients find what she says by these.</summary>
    private const int WeeklyNews = 1, MonthlyNews = 2;

    private static readonly (int Level, Goods[] Goods)[] Weekly =
        [.. DataRow.Read(DataFiles.PathOf("Vip", "weekly.table")).Select(row => (row.Number("level"), Goods.List(row["goods"])))];

    public long Week { get; set; }

    /// <summary>In that week the gifts up to this level were claimed.</summary>
    public int WeekLevel { get; set; }

    public long Month { get; set; }

    /// <summary>The last week of whose gift the steward has spoken.</summary>
    public long WeekHeardOf { get; set; }

    /// <summary>The last month of whose card she has spoken.</summary>
    public long MonthHeardOf { get; set; }

    public static bool IsWaiting(Player player) => IsWeeklyWaiting(player) || IsMonthlyWaiting(player);

    /// <summary>They are gone with their week or month, so the steward speaks of each until that has been read.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var gifts = player.Section<VipGifts>();
        home["vipGift"] = IsWeeklyWaiting(player) && gifts.WeekHeardOf != EditionOf(Weeks, player) ? WeeklyNews
            : IsMonthlyWaiting(player) && gifts.MonthHeardOf != EditionOf(Months, player) ? MonthlyNews : 0;
    }

    [Action("UserService.readVipNews")]
    public static void Read(Request request, JsonObject reply)
    {
        var gifts = request.Player.Section<VipGifts>();
        if (request.Int("gift", least: WeeklyNews, most: MonthlyNews) == WeeklyNews)
            gifts.WeekHeardOf = EditionOf(Weeks, request.Player);
        else
            gifts.MonthHeardOf = EditionOf(Months, request.Player);
    }

    [Action("GameService.vipIntroInfo")]
    public static void Introduce(Request request, JsonObject reply)
    {
        reply["WeeklyPacks"] = DescribeWeek(request.Player);
        reply["CanClaimGift"] = IsWaiting(request.Player);
        request.SendPlayerInfo();
    }

    [Action("GameService.vipGiftInfo")]
    public static void List(Request request, JsonObject reply)
    {
        reply["WeeklyPacks"] = DescribeWeek(request.Player);
        reply["MonthlyPacks"] = DescribeMonth(request.Player);
        request.SendPlayerInfo();
    }

    [Action("GameService.vipDrawWeeklyGift", DuringHumanCheck = true)]
    public static void ClaimWeekly(Request request, JsonObject reply)
    {
        var player = request.Player;
        int level = VipLevel.Require(player).Level;
        int claimed = ClaimedLevel(player);
        Refusal.Unless(level > claimed, ErrorCode.AlreadyClaimed);
        player.Give(Goods.Sum(Weekly.Where(gift => gift.Level > claimed && gift.Level <= level).SelectMany(gift => gift.Goods)));

        var gifts = player.Section<VipGifts>();
        (gifts.Week, gifts.WeekLevel) = (EditionOf(Weeks, player), level);
    }

    [Action("GameService.vipDrawMonthlyGift", DuringHumanCheck = true)]
    public static void ClaimMonthly(Request request, JsonObject reply)
    {
        var player = request.Player;
        Refusal.Unless(VipLevel.Require(player).MonthlyCard > 0, SummonError.LevelTooLow);
        Refusal.Unless(!HasMonthlyCard(player), ErrorCode.AlreadyClaimed);
        long month = EditionOf(Months, player);
        player.Section<VipGifts>().Month = month;
        player.Give(CardOf(player, month));
        List(request, reply);
    }

    private static long EditionOf(string line, Player player) => Calendar.At(line, player.Now).Edition;

    private static bool IsWeeklyWaiting(Player player) => VipLevel.Of(player)?.Level > ClaimedLevel(player);

    private static bool IsMonthlyWaiting(Player player) => VipLevel.Of(player) is { MonthlyCard: > 0 } && !HasMonthlyCard(player);

    private static int ClaimedLevel(Player player) =>
        player.Section<VipGifts>() is var gifts && gifts.Week == EditionOf(Weeks, player) ? gifts.WeekLevel : 0;

    private static bool HasMonthlyCard(Player player) => player.Section<VipGifts>().Month == EditionOf(Months, player);

    private static Goods[] CardOf(Player player, long month) => Loot.Roll("cards.7", player.Server.Luck(Months, month));

    private static JsonObject DescribeWeek(Player player) => Describe(player, Weeks, Weekly.Select(gift => new JsonObject
    {
        ["LV"] = gift.Level,
        ["bClaimed"] = gift.Level <= ClaimedLevel(player),
        ["Items"] = RewardRecord.Entries(player.World, gift.Goods),
    }));

    private static JsonObject DescribeMonth(Player player)
    {
        long month = EditionOf(Months, player);
        bool isClaimed = HasMonthlyCard(player);
        return Describe(player, Months,
        [
            new JsonObject
            {
                ["LV"] = player.World.VipLevels.First(level => level.MonthlyCard > 0).Level,
                ["bClaimed"] = isClaimed,
                ["Items"] = RewardRecord.Entries(player.World, CardOf(player, month)),
                ["ItemsNext"] = RewardRecord.Entries(player.World, isClaimed ? CardOf(player, month + 1) : []),
            },
        ]);
    }

    private static JsonObject Describe(Player player, string line, IEnumerable<JsonObject> packs) =>
        new() { ["Packs"] = Wire.List(packs), ["LeftTimeInSecs"] = Calendar.At(line, player.Now).Left(player.Now) };
}
