using LocalServer.Vip.Summons;
using LocalServer.World;

namespace LocalServer.Vip.Gifts;

/// <summary>Which of the weekly gifts and cards of the month a player has claimed.</summary>
public sealed class VipGifts
{
    public const string Weeks = "vip.week";

    private const string Months = "vip.month";

    private static readonly (int Level, Goods[] Goods)[] Weekly =
        [.. DataRow.Read(DataFiles.PathOf("Vip", "weekly.table")).Select(row => (row.Number("level"), Goods.List(row["goods"])))];

    public long Week { get; set; }

    /// <summary>In that week the gifts up to this level were claimed.</summary>
    public int WeekLevel { get; set; }

    public long Month { get; set; }

    public static bool IsWaiting(Player player) =>
        VipLevel.Of(player) is { } level && (level.Level > ClaimedLevel(player) || (level.MonthlyCard > 0 && !HasMonthlyCard(player)));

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
        (gifts.Week, gifts.WeekLevel) = (Calendar.At(Weeks, player.Now).Edition, level);
    }

    [Action("GameService.vipDrawMonthlyGift", DuringHumanCheck = true)]
    public static void ClaimMonthly(Request request, JsonObject reply)
    {
        var player = request.Player;
        Refusal.Unless(VipLevel.Require(player).MonthlyCard > 0, SummonError.LevelTooLow);
        Refusal.Unless(!HasMonthlyCard(player), ErrorCode.AlreadyClaimed);
        long month = Calendar.At(Months, player.Now).Edition;
        player.Section<VipGifts>().Month = month;
        player.Give(CardOf(player, month));
        List(request, reply);
    }

    private static int ClaimedLevel(Player player) =>
        player.Section<VipGifts>() is var gifts && gifts.Week == Calendar.At(Weeks, player.Now).Edition ? gifts.WeekLevel : 0;

    private static bool HasMonthlyCard(Player player) => player.Section<VipGifts>().Month == Calendar.At(Months, player.Now).Edition;

    private static Goods[] CardOf(Player player, long month) => Loot.Roll("cards.7", player.Server.Luck(Months, month));

    private static JsonObject DescribeWeek(Player player) => Describe(player, Weeks, Weekly.Select(gift => new JsonObject
    {
        ["LV"] = gift.Level,
        ["bClaimed"] = gift.Level <= ClaimedLevel(player),
        ["Items"] = RewardRecord.Entries(player.World, gift.Goods),
    }));

    private static JsonObject DescribeMonth(Player player)
    {
        long month = Calendar.At(Months, player.Now).Edition;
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
