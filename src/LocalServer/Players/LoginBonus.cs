using LocalServer.World;

namespace LocalServer.Players;

/// <summary>A reward for each day on which the player comes, better ones the more days they came.</summary>
public sealed class LoginBonus
{
    private const int DaysShown = 3;

    private static readonly Lazy<Goods[][]> Rewards = new(() =>
        [.. DataRow.Read(DataFiles.PathOf("Players", "loginBonus.table")).Select(row => Goods.List(row["rewards"]))]);

    /// <summary>Days on which a reward was taken.</summary>
    public int DaysTaken { get; set; }

    /// <summary>The last such day, counted from 1970.</summary>
    public long LastDay { get; set; }

    public Goods[] Take(Player player)
    {
        long today = player.Today;
        Refusal.Unless(LastDay < today, ErrorCode.AlreadyClaimed);
        var rewards = RewardOf(DaysTaken);
        LastDay = today;
        DaysTaken++;
        player.Give(rewards);
        player.Did(Deed.LoginRewardTaken);
        return rewards;
    }

    /// <summary>The next three rewards. A count-down below zero tells that one can be taken now, and until when.</summary>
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
    public static void AddTo(Player player, JsonObject home) => home["loginRewards"] = player.Section<LoginBonus>().Describe(player);

    private static Goods[] RewardOf(int day) => Rewards.Value[day % Rewards.Value.Length];
}
