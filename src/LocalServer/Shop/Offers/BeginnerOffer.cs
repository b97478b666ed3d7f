using System.Globalization;
using LocalServer.Battle;
using LocalServer.Shop.Payments;

namespace LocalServer.Shop.Offers;

/// <summary>A first purchase in a player's first days brings more gems, and gifts.</summary>
public static class BeginnerOffer
{
    public const int GemFactor = 2;

    private const int Seconds = 3 * Calendar.Day;

    public static IReadOnlyList<Goods> Gifts { get; } = Goods.List("3_4:50000,2_75:1,1_4:3,1_2:5,1_111:1");

    public static bool IsOpen(Player player, long time) => IsMeantFor(player) && time < End(player);

    /// <summary>Even after its end, to whoever buys in a gem shop that was open by then and still promises it.</summary>
    public static bool IsOwed(Player player, long paidAt) =>
        IsMeantFor(player) && paidAt < Math.Max(End(player), player.Section<Shopper>().PromisedUntil);

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (!Shopper.MeetsPopUps(player) || !IsOpen(player, player.Now))
            return;
        home["beginOffer"] = new JsonObject
        {
            ["endTime"] = End(player),
            ["otaFlag"] = "offer_beginner",
            ["gemsFactor"] = GemFactor.ToString(CultureInfo.InvariantCulture),
            ["reward_new"] = SpecialOffer.DescribeContents(player.World, [.. Gifts]),
        };
    }

    /// <summary>
    /// What the gem shop says before it describes a package, whose own figures are those of later purchases. It is promised until a shop is opened
    /// that no longer says so.
    /// </summary>
    public static string Announce(Request request, GemPackage package)
    {
        var shopper = request.Player.Section<Shopper>();
        if (!IsOpen(request.Player, request.Now))
        {
            shopper.PromisedUntil = Math.Min(shopper.PromisedUntil, request.Now);
            return "";
        }

        shopper.PromisedUntil = long.MaxValue;
        string text = request.World.TextOf("payment.first", request.Language);
        return string.Format(CultureInfo.InvariantCulture, text, package.Gems * GemFactor, Spoils.Sum(Gifts, PlayerValue.Gold)) + "\n";
    }

    private static bool IsMeantFor(Player player) => !player.Section<Shopper>().HasSeenAll && player.Section<Purchases>().Cents == 0;

    private static long End(Player player) => player.Section<Profile>().Joined + Seconds;
}
