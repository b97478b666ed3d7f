using LocalServer.Players;
using LocalServer.Shop.Offers;
using LocalServer.Shop.Payments;
using LocalServer.Shop.Subscriptions;

namespace Tour.Shop;

public sealed class PaymentStops
{
    [Stop("pay.gems")]
    private static void Gems(Visit visit) =>
        visit.Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_BUY_GEMS).See<PaymentPanelView>();

    [Stop("pay.gems.first", Player = StartingState.Settled)]
    private static void FirstPurchase(Visit visit)
    {
        Beginner(visit);
        visit.Back().Wait(1);
        Gems(visit);
    }

    [Stop("pay.gems.offer")]
    private static void OfferRow(Visit visit)
    {
        Gems(visit);
        visit.Tap<PaymentItem>(row => row.payoutData is { offers.rewards.Count: > 3 });
    }

    [Stop("pay.gems.voucher")]
    private static void Voucher(Visit visit)
    {
        Gems(visit);
        visit.Drag("$1.99", new Vector2(0, 400)).Wait(1).Tap<PaymentItem>(row => row.payoutData is { currency: 12500 });
    }

    [Stop("pay.till")]
    private static void Till(Visit visit) => OpenTill(visit).LeaveBy(() => visit.Back());

    [Stop("pay.coupon")]
    private static void Coupon(Visit visit) => OpenTill(visit).Tap("@till.pay").See<CouponReward>();

    [Stop("pay.picture")]
    private static void Picture(Visit visit)
    {
        Gems(visit);
        visit.Tap("@payment.vip").See<OTATextureDialogView>();
    }

    [Stop("pay.monthly.none")]
    private static void NoMonthlyCard(Visit visit) => visit.Tap("monthlyCard/button").See<MonthlyCardView>();

    [Stop("pay.monthly.collected")]
    private static void MonthlyGift(Visit visit) =>
        visit.Given(player => Buy(player, PackageKind.Monthly)).Tap("VipLevelUp")
            .Tap("monthlyCard/button").Tap("@mc.collect.collectButton").See<MonthlyCardView>();

    [Stop("pay.chest")]
    private static void Chest(Visit visit) => visit
        .Given(player =>
        {
            var chest = player.Section<SubscriptionChest>();
            (chest.FirstDay, chest.Fetched) = (player.Today - 3, [true, true]);
        })
        .Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_INVENTORY)
        .Tap<CommonReward>(cell => cell.Data?.extra?.subtype == SubscriptionChest.Item).See<SubscriptionRewardView>().Film(3);

    [Stop("pay.offers")]
    private static void Offers(Visit visit) => visit.Wait(1).Tap("Chain/Offers").See<OfferToolView>().Tap("PageRight");

    [Stop("pay.offers.first", Player = StartingState.Settled)]
    private static void FirstOffers(Visit visit)
    {
        Beginner(visit);
        visit.Back().Wait(1).Tap("Chain/Offers").See<OfferToolView>().Wait(1);
    }

    [Stop("pay.offers.bought", Player = StartingState.Settled)]
    private static void Extras(Visit visit)
    {
        Beginner(visit);
        visit.Back().Wait(1).Tap("Chain/Offers").See<OfferToolView>().Tap("Buy").Tap("@till.pay").OpenGift().WaitFor("@cardBingo.hint.cardClaim");
    }

    [Stop("pay.beginner", Player = StartingState.Settled)]
    private static void Beginner(Visit visit) => visit.Given(MeetPopUps).See<BeginnerOfferView>();

    [Stop("pay.beginner.entry", Player = StartingState.Settled)]
    private static void BeginnerEntry(Visit visit)
    {
        Beginner(visit);
        visit.Back().See<BeginnerHomeWidget>();
    }

    [Stop("pay.promotion")]
    private static void Promotion(Visit visit)
    {
        visit.Game.Step();
        visit.Given(MeetPopUps)
            .Given(player =>
            {
                player.Section<Purchases>().Cents = 299;
                SpecialOffer.SeeAll(player);
            })
            .Send(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Star5_Summon)
            .Send(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS).See<InterstitialAdsView>().LeaveBy(() => visit.Back());
    }

    [Stop("pay.advert")]
    private static void Advert(Visit visit) => visit.Tap("@ads_watch").See<WatchAdView>();

    [Stop("pay.advert.placard")]
    private static void Placard(Visit visit)
    {
        Advert(visit);
        visit.Tap("@ads_watch_now").See<PlacardView>().LeaveBy(() => visit.Tap("@placard.collect").See<RewardDetailsView>());
    }

    [Stop("pay.weekcard")]
    private static void WeekCard(Visit visit) =>
        visit.Given(player => Buy(player, PackageKind.Week)).Tap("VipLevelUp")
            .Tap<HomeEventInfo>(icon => icon.ringEffect.Active && !icon.countInfo.Active).See<CollectRewardView>();

    [Stop("pay.rating")]
    private static void Rating(Visit visit)
    {
        visit.Game.Step();
        AppRatingMediator.FreezeTime = 0;
        visit.Send(ApplicationFacade.MODULE_APP_RATING).See<AppRating>().LeaveBy(() => visit.Back());
    }

    [Stop("pay.rating.thanks")]
    private static void Thanks(Visit visit)
    {
        Rating(visit);
        visit.Tap("@rating.now").See<ConfirmDialogView>().LeaveBy(() => visit.Tap("@common.ok"));
    }

    [Stop("pay.toast")]
    private static void Toast(Visit visit)
    {
        visit.Game.Step();
        LocalGameService.Report("12:Quest complete: defeat ten bosses");
        visit.See<GoogleQuestToast>();
    }

    private static Visit OpenTill(Visit visit) => visit
        .Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.MODULE_BUY_GEMS, "BuyGems_6"))
        .Tap("Buy").See<TillView>();

    private static void Buy(LocalServer.Players.Player player, PackageKind kind) => PaymentActions.Deliver(player, GemPackage.Of(kind), player.Now);

    private static void MeetPopUps(LocalServer.Players.Player player)
    {
        player.Section<Shopper>().HasSeenAll = false;
        player.Give(Goods.Of(PlayerValue.Level, Shopper.LevelOfPopUps));
    }
}
