using LocalServer.Home;
using LocalServer.Shop.Payments;
using LocalServer.Shop.Subscriptions;

namespace LocalServer.Shop.Offers;

/// <summary>Adverts that bring a reward, some a day. With a week card the whole day's rewards come at once, without any.</summary>
public sealed class Adverts : ExpiringSection
{
    public const int PerDay = 5;

    private const int IconType = 20;

    private static readonly Goods[] Reward = [Goods.Gems(2), Goods.Gold(1000)];
    private static readonly Goods[] RewardOfDay = [.. Reward.Select(goods => goods with { Count = goods.Count * PerDay })];

    public int Watched { get; set; }

    public JsonObject Describe(Player player)
    {
        var card = player.Section<WeekCard>();
        bool hasCard = card.DaysLeft(player) > 0;
        int watched = hasCard ? 0 : Watched;
        return new JsonObject
        {
            ["id"] = GemPackage.Of(PackageKind.Week).Id,
            ["isBuyWeekCard"] = hasCard ? 1 : 0,
            ["toClaimWeekCard"] = card.IsGiftWaiting(player) ? 2 : hasCard ? 1 : 0,
            ["maxCount"] = PerDay,
            ["watchCount"] = watched,
            ["leftCount"] = IsOffered(player) ? PerDay - watched : 0,
        };
    }

    [Action("AdServingService.getWatchAdInfo")]
    public static void GetInfo(Request request, JsonObject reply) => Answer(request.Player, reply);

    [Action("AdServingService.watchAd")]
    public static void Watch(Request request, JsonObject reply)
    {
        var player = request.Player;
        var adverts = player.Section<Adverts>();
        Refusal.Unless(IsOffered(player) && adverts.Watched < PerDay && player.Section<WeekCard>().DaysLeft(player) == 0, ShopError.AdvertsWatched);
        adverts.Watched++;
        player.Give(Reward);
        player.Did(Deed.AdvertWatched);
        Answer(player, reply);
    }

    [Action("AdServingService.claimWeekCardReward")]
    public static void Collect(Request request, JsonObject reply)
    {
        var player = request.Player;
        var card = player.Section<WeekCard>();
        Refusal.Unless(request.Int("packId") == GemPackage.Of(PackageKind.Week).Id && card.DaysLeft(player) > 0, ShopError.WeekCardMissing);
        card.TakeGift(player, ShopError.RewardCollected);
        player.Give(RewardOfDay);
        player.Did(Deed.AdvertWatched, PerDay);
        request.Hint("ads_weekCard_collected");
        Answer(player, reply);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        if (!IsOffered(player))
            return;
        home["watchAdInfo"] = player.Section<Adverts>().Describe(player);
        // The icon has no end of its own: it goes with the last advert.
        HomeIcons.Add(home, IconType, seconds: 0, subtype: 0);
    }

    private static bool IsOffered(Player player) => player.HasUnlocked(Feature.Adverts) || player.Section<WeekCard>().DaysLeft(player) > 0;

    private static void Answer(Player player, JsonObject reply)
    {
        int days = player.Section<WeekCard>().DaysLeft(player);
        reply["watchAdInfo"] = player.Section<Adverts>().Describe(player);
        reply["privilegeDays"] = days;
        reply["rewards"] = Goods.Text(days > 0 ? RewardOfDay : Reward);
    }
}
