using LocalServer.Events;
using LocalServer.Home;
using LocalServer.Vip.Previews;
using LocalServer.Vip.Summons;
using LocalServer.World;

namespace LocalServer.MiniGames.PrizeWheels;

/// <summary>The prize wheel turns gems into realm gems, usually a few less, and a gift. Each spin of a day costs twice as much as the last.</summary>
public static class WheelActions
{
    public const int NoSpinsLeft = 26201;
    public const int SpinsADay = 4;

    private const string Key = "wheel";
    private const int HomeIcon = 9;
    private const int PreviewType = 1003;
    private const int FirstCost = 20;
    private const int Multiple = 2;

    private static readonly (int Percent, int Weight)[] Segments =
        [.. DataRow.Read(DataFiles.PathOf("MiniGames", "wheel.table")).Select(row => (row.Number("percent"), row.Number("weight")))];

    public static int CostAfter(int spins) => FirstCost * (int)Math.Pow(Multiple, spins);

    /// <summary>The loot table of a day's first spin, its second and so on.</summary>
    public static string GiftsOf(int spin) => FormattableString.Invariant($"wheel.spin.{spin}");

    [Action("TurntableService.turntableInfo")]
    public static void Open(Request request, JsonObject reply)
    {
        reply["spendGem"] = NextCost(Enter(request.Player));
        reply["turntableConfig"] = new JsonObject
        {
            ["reward"] = Wire.List(Segments.Select(segment => FormattableString.Invariant($"{segment.Percent}_{segment.Weight}"))),
            ["limitedTimes"] = SpinsADay,
            ["baseSpendGems"] = FirstCost,
            ["multiple"] = Multiple,
        };
    }

    [Action("TurntableService.getWorldGems")]
    public static void Spin(Request request, JsonObject reply)
    {
        var player = request.Player;
        var play = Enter(player);
        Refusal.Unless(play.Spins < SpinsADay, NoSpinsLeft);
        int cost = NextCost(play);
        PayWithoutRealmGems(player, cost);
        play.Spins++;

        int[] lots = [.. Segments.SelectMany(segment => Enumerable.Repeat(segment.Percent, segment.Weight))];
        int percent = lots[player.Random.Next(lots.Length)];
        int prize = cost * percent / 100;
        player.Give(Goods.Of(PlayerValue.RealmGems, prize));
        reply["rewardType"] = percent;
        reply["rewardWorldGem"] = prize;
        reply["gifts"] = RewardRecord.List(player.GiveLoot(GiftsOf(play.Spins)));
        reply["spendGem"] = NextCost(play);
    }

    /// <summary>The fields look alike, but the wheel doesn't stop on each as often.</summary>
    [RewardPreview(PreviewType)]
    public static RewardPreview? Preview(Request request, int eventId)
    {
        int spin = Math.Min(Enter(request.Player).Spins, SpinsADay - 1);
        double all = Segments.Sum(segment => segment.Weight);
        var odds = Segments.OrderBy(segment => segment.Percent)
            .Select(segment => (FormattableString.Invariant($"{CostAfter(spin) * segment.Percent / 100}"), segment.Weight / all));
        return new(Odds.Describe(request, "prize_wheel.odds", odds), Loot.DescribeTiers(GiftsOf(spin + 1)));
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.MiniGames, Key, HomeIcon);

    private static WheelPlay Enter(Player player)
    {
        player.Require(Feature.MiniGames);
        EventTime.Running(Key, player.Now);
        return WheelPlay.Of(player);
    }

    /// <summary>0 when the day's spins are used up.</summary>
    private static int NextCost(WheelPlay play) => play.Spins < SpinsADay ? CostAfter(play.Spins) : 0;

    // A price in gems takes realm gems first, so they are put aside: winnings must not pay for the next spin.
    private static void PayWithoutRealmGems(Player player, int gems)
    {
        var amounts = player.Section<Purse>().Amounts;
        amounts.Remove(PlayerValue.RealmGems, out int realmGems);
        player.Pay(Goods.Gems(gems));
        amounts[PlayerValue.RealmGems] = amounts.GetValueOrDefault(PlayerValue.RealmGems) + realmGems;
    }
}
