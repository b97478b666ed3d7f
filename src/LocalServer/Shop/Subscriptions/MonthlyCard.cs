using LocalServer.Shop.Payments;
using LocalServer.World;

namespace LocalServer.Shop.Subscriptions;

/// <summary>Gems on each day of a month.</summary>
public sealed class MonthlyCard() : DailyCard(Days)
{
    public const int Days = 30;
    public const int GemsADay = 70;

    [Action("GameService.drawMonthCardDailyGift")]
    public static void Collect(Request request, JsonObject reply)
    {
        request.Player.Section<MonthlyCard>().TakeGift(request.Player, ErrorCode.NothingToClaim);
        request.Player.Give(Goods.Gems(GemsADay));
        request.Hint("mc.collected", GemsADay);
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var card = player.Section<MonthlyCard>();
        if (card.DaysLeft(player) == 0)
            return;
        info["monthEndSec"] = card.EndDay * Calendar.Day - player.Now;
        info["monthDailyGiftSec"] = card.IsGiftWaiting(player) ? 0 : Calendar.UntilTomorrow(player.Now);
    }

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables) =>
        tables["monthCard"] = new JsonObject { ["num1"] = Days, ["num2"] = GemsADay };

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("promotion.monthly", GemsADay, Days);
        texts.Fill("mc.buy", Days);
        texts.Fill("mc.cannotbuy", Days);
        texts.Fill("mc.collect.text3", "{0}", Days, GemPackage.Of(PackageKind.Monthly).Gems);
    }
}
