using LocalServer.Events;
using LocalServer.Home;
using LocalServer.World;

namespace LocalServer.MiniGames.PrizeWheels;

/// <summary>The prize wheel turns gems into realm gems, usually a few less. Each spin of a day costs twice as much as the last.</summary>
public static class WheelActions
{
    private const string Key = "wheel";
    private const int HomeIcon = 9;
    private const int FirstCost = 20;
    private const int Multiple = 2;
    private const int MostDoublings = 15;

    private static readonly (int Percent, int Weight)[] Segments =
        [.. DataRow.Read(DataFiles.PathOf("MiniGames", "wheel.table")).Select(row => (row.Number("percent"), row.Number("weight")))];

    public static int CostAfter(int spins) => FirstCost * (int)Math.Pow(Multiple, Math.Min(spins, MostDoublings));

    [Action("TurntableService.turntableInfo")]
    public static void Open(Request request, JsonObject reply)
    {
        reply["spendGem"] = CostAfter(Enter(request.Player).Spins);
        reply["turntableConfig"] = new JsonObject
        {
            ["reward"] = Wire.List(Segments.Select(segment => FormattableString.Invariant($"{segment.Percent}_{segment.Weight}"))),
            ["baseSpendGems"] = FirstCost,
            ["multiple"] = Multiple,
        };
    }

    [Action("TurntableService.getWorldGems")]
    public static void Spin(Request request, JsonObject reply)
    {
        var player = request.Player;
        var play = Enter(player);
        int cost = CostAfter(play.Spins);
        PayWithoutRealmGems(player, cost);
        play.Spins++;
        player.Did(Deed.GamePlayed, subject: HomeIcon);

        int[] lots = [.. Segments.SelectMany(segment => Enumerable.Repeat(segment.Percent, segment.Weight))];
        int percent = lots[player.Random.Next(lots.Length)];
        int prize = cost * percent / 100;
        player.Give(Goods.Of(PlayerValue.RealmGems, prize));
        reply["rewardType"] = percent;
        reply["rewardWorldGem"] = prize;
        reply["spendGem"] = CostAfter(play.Spins);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.MiniGames, Key, HomeIcon);

    private static WheelPlay Enter(Player player)
    {
        player.Require(Feature.MiniGames);
        EventTime.Running(Key, player.Now);
        return player.Section<WheelPlay>();
    }

    // A price in gems takes realm gems first, so they are put aside: winnings must not pay for the next spin.
    private static void PayWithoutRealmGems(Player player, int gems)
    {
        var amounts = player.Section<Purse>().Amounts;
        amounts.Remove(PlayerValue.RealmGems, out int realmGems);
        player.Pay(Goods.Gems(gems));
        amounts[PlayerValue.RealmGems] = amounts.GetValueOrDefault(PlayerValue.RealmGems) + realmGems;
    }
}
