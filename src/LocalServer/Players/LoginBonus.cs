using LocalServer.Inventory;
using LocalServer.World;

namespace LocalServer.Players;

/// <summary>A reward for each day on which the player comes, the better the more days they have come.</summary>
public sealed class LoginBonus
{
    private const int DaysShown = 3;

    /// <summary>On their very first day players are left to their lessons until they have this level.</summary>
    private const int LevelOfFirstOffer = 5;

    private static readonly (Goods[] Rewards, Goods[] Gifts)[] Days = [.. DataRow.Read(DataFiles.PathOf("Players", "loginBonus.table"))
        .Select(row => (Goods.List(row["rewards"]), row["gift"] == "-" ? [] : Goods.List(row["gift"])))];

    /// <summary>Days on which a reward was taken.</summary>
    public int DaysTaken { get; set; }

    /// <summary>The last such day, counted from 1970.</summary>
    public long LastDay { get; set; }

    public Goods[] Take(Player player)
    {
        long today = player.Today;
        Refusal.Unless(LastDay < today, ErrorCode.AlreadyClaimed);
        var (rewards, gifts) = Days[DaysTaken % Days.Length];
        LastDay = today;
        DaysTaken++;
        player.Give(rewards);
        foreach (var gift in gifts)
            player.Section<GiftBox>().Park(player, gift, "giftbox.from.dailylogin", DaysTaken);
        player.Did(Deed.LoginRewardTaken);
        return rewards;
    }

    /// <summary>The next three rewards. A count-down below zero says that one can be taken now, and until when.</summary>
    public JsonObject Describe(Player player)
    {
        bool isTaken = LastDay >= player.Today;
        int untilTomorrow = (int)(Player.SecondsPerDay - player.Now % Player.SecondsPerDay);
        var bounds = Enumerable.Range(0, DaysShown).Select(i => new JsonObject
        {
            ["day"] = DaysTaken + i + 1,
            ["countDown"] = i == 0 && !isTaken ? -untilTomorrow : untilTomorrow + (isTaken ? i : i - 1) * Player.SecondsPerDay,
            ["reward"] = RewardRecord.Set(player.World, RewardOf(DaysTaken + i)),
        });
        return new JsonObject { ["todayGot"] = isTaken ? 1 : 0, ["bounds"] = Wire.List(bounds) };
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (player.Section<Profile>().Joined / Player.SecondsPerDay < player.Today || player.Section<Progress>().Level >= LevelOfFirstOffer)
            home["loginRewards"] = player.Section<LoginBonus>().Describe(player);
    }

    /// <summary>A player who is put into a state has had today's bonus, or its screen would be the first that they see.</summary>
    [StartsWith(StartingState.Settled)]
    public static void SkipToday(Player player) => player.Section<LoginBonus>().LastDay = player.Today;

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("event.mornings.text", LevelOfFirstOffer, RewardOf(Days.Length - 1)[0].Count);

    private static Goods[] RewardOf(int day) => Days[day % Days.Length].Rewards;
}
