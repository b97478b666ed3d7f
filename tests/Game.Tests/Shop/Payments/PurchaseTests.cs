using System.Text.Json.Nodes;
using Game.Tests.Base;
using LocalServer.Login;
using LocalServer.Players;

namespace Game.Tests.Shop.Payments;

/// <summary>From the gem shop over the till to the delivery.</summary>
public sealed class PurchaseTests : ClientTest
{
    private const string Verify = "PayService.verifyReceipt";
    private const int SummonStone = 4;

    private static string Description => World.FindComponent<PaymentDetailView>()!.description.Text;

    private static int Gems => PlayerInfoProxy.GetPlayerInfo()!.gems;

    [Fact]
    public void APurchaseWhoseAnswerIsLostIsDeliveredOnce()
    {
        GoHome();
        (int gems, int stones) = (Gems, CommonProxyProvider.ItemProxy!.GetItemCount(SummonStone));
        Server.Trouble.Cut(Verify, times: 1);

        AtTheTill(package: 4, "Pay");
        Game.WaitFor("OK", seconds: 30);
        Game.Tap("OK");
        Game.WaitFor("On top of your gems");
        Game.Key(Key.Escape);
        OpenShop(4);

        Assert.Equal((gems + 2200, stones + 1), (Gems, CommonProxyProvider.ItemProxy.GetItemCount(SummonStone)));
        Assert.Equal(["1999", "1999"], Sent(Verify).Select(form => form["cents"]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APurchaseThatTheLastRunLeftOpenArrivesWithTheNext(bool hasReachedServer)
    {
        GoHome();
        int gems = Gems;
        if (hasReachedServer)
            Server.Trouble.Cut(Verify, times: 1);
        else
            Server.Trouble.Fail(Verify, code: 10903, times: 1);
        AtTheTill(package: 2, "Pay");

        (PaymentProxy.allProducts, PaymentProxy.payoutResponse) = (null, null);
        Restart();
        WaitForHome();
        Game.WaitFor(() => Sent(Verify).Count == 2);
        OpenShop(2);

        Assert.Equal((gems + 500, 2), (Gems, Sent(Verify).Count));
    }

    [Fact]
    public void ARefusedPurchaseArrivesByItselfAndOnce()
    {
        GoHome();
        int gems = Gems;
        Server.Trouble.Fail(Verify, code: 10903, times: 1);
        AtTheTill(package: 2, "Pay");
        Game.Tap("OK");
        Game.WaitFor(() => Gems == gems + 500, seconds: 90);
        OpenShop(2);

        Assert.Equal((gems + 500, 2), (Gems, Sent(Verify).Count));
    }

    [Fact]
    public void APurchaseThatWasLeftOpenArrivesThoughTheListOfPackagesIsRefused()
    {
        GoHome();
        int gems = Gems;
        Server.Trouble.Fail(Verify, code: 10903, times: 1);
        AtTheTill(package: 2, "Pay");

        (PaymentProxy.allProducts, PaymentProxy.payoutResponse) = (null, null);
        Server.Trouble.Fail("PayService.payouts", code: 10903, times: 1);
        Restart();
        WaitForHome();
        Game.WaitFor(() => Gems == gems + 500);

        Assert.Equal(2, Sent(Verify).Count);
    }

    [Fact]
    public void WhatIsPaidArrivesAlthoughTheServerWantsToKnowWhetherAHumanPlays()
    {
        GoHome();
        int gems = Gems;
        OpenShop(2);
        ChangePlayer(player => player.Section<HumanCheck>().Demand());
        Game.Tap("Buy");
        Game.Step(1);
        Game.Tap("Pay");
        Game.WaitFor(() => Gems == gems + 500);
    }

    [Fact]
    public void TheFirstPurchaseEndsWhatIsPromisedForIt()
    {
        GoHome();
        ChangePlayer(player => player.Section<LocalServer.Shop.Offers.Shopper>().HasSeenAll = false);
        OpenShop(2);
        Assert.Contains("Doubled on your first purchase", Description, StringComparison.Ordinal);

        Game.Tap("Buy");
        Game.Step(1);
        Game.Tap("Pay");
        Game.WaitFor("On top of your gems");
        Game.Step(1);

        Assert.StartsWith("\nA handful of gems", Description, StringComparison.Ordinal);
    }

    [Fact]
    public void TheCardOfAnOfferIsRevealedWhenThePlayerHasSeenWhatElseItBrings()
    {
        GoHome();
        ChangePlayer(player => player.Section<LocalServer.Shop.Offers.Shopper>().HasSeenAll = false);
        AtTheTill(package: 303, "Pay");
        Game.WaitFor("On top of your gems");
        Game.Step(1);
        Assert.DoesNotContain("Doubled on your first purchase", Description, StringComparison.Ordinal);

        Game.Tap("OK");
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_GET_NEW_CARD);
    }

    [Fact]
    public void HomeShowsTheChestThatWasBoughtInTheGemShop()
    {
        GoHome();
        AtTheTill(package: 205, "Pay");
        Game.Key(Key.Escape);
        Game.WaitFor(() => HomeData!.subPack == 2);
        Assert.True(World.FindComponent<HomePanelSubPacker>()!.go_ringEff.Active);
    }

    [Theory]
    [InlineData("Cancel", "2000")]
    [InlineData("Let it fail", "3000")]
    public void WhatIsNotPaidIsOnlyReported(string choice, string report)
    {
        GoHome();
        AtTheTill(package: 2, choice);

        Assert.True(Touch);
        Assert.Empty(Sent(Verify));
        Assert.Equal(report, Assert.Single(Sent("GameService.clientError"))["type"]);
        Assert.Equal(choice != "Cancel", Game.Texts.Contains("The purchase failed. You have paid nothing."));
    }

    [Fact]
    public void WhatIsPaidArrivesWithoutTheHomeScreen()
    {
        GoHome();
        int gems = Gems;
        Model<HomeProxy>()!.loadInfoVO = null;
        AtTheTill(package: 2, "Pay");
        Assert.Equal(gems + 500, Gems);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, ZPayMgr.Patience)]
    public void AStoreThatIsMissingOrSilentDoesNotHoldThePlayer(bool exists, float seconds)
    {
        NativeLayer.Register(ZPayGoogle.ClassName, exists ? new FakeNative(_ => null) : new NoStore());
        GoHome();

        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(seconds + 1);

        Assert.True(Touch);
        Game.Tap("Buy");
        Game.Step(1);
        Assert.True(Touch);
    }

    [Fact]
    public void TheMonthlyCardPaysOnceADayAndCanBeHeldTwiceAtMost()
    {
        GoHome();
        int gems = Gems;
        AtTheTill(package: 200, "Pay");
        AtTheTill(package: 200, "Pay");
        Game.Tap("Buy");
        Game.WaitFor("You can buy another month card");
        Game.Tap("OK");
        Game.Key(Key.Escape);
        Game.WaitFor("New VIP level!");
        Game.Tap("VipLevelUp");
        Game.Step(1);

        Open(ApplicationFacade.MODULE_MONTHLY_CARD);
        Game.Tap("Collect");
        Game.WaitFor("Days left on your card: 59");

        Assert.Equal(gems + 600 + 70, Gems);
        Assert.False(World.FindComponent<MonthlyCardView>()!.collectButton.isEnabled);
    }

    [Fact]
    public void ASpecialOfferIsBoughtWithoutTheGemShopAndLeavesWhenSoldOut()
    {
        GoHome(StartingState.Rich);
        int gems = Gems;
        Open(ApplicationFacade.NOTIFICATION_CLICK_CHAIN_BUTTON_OFFER);
        Game.Step(2);
        Game.Tap("PageRight");
        Game.Tap("Buy for $19.99");
        Game.Step(1);
        Game.Tap("Pay");
        Game.WaitFor("Traveller's Pack");
        Game.Step(1);

        Assert.Equal(gems + 2000, Gems);
        Assert.Contains("1/1", Game.Texts);
    }

    [Fact]
    public void HomeSaysWhenTheLastOfferIsGone()
    {
        GoHome(StartingState.Rich);
        Server.Trouble.Change("UserService.getNewOfferInfo", reply => reply["offers"] = new JsonArray());
        Send(ApplicationFacade.NOTIFICATION_UPDATE_OFFER);
        Game.Step(1);
        Send(ApplicationFacade.NOTIFICATION_CLICK_CHAIN_BUTTON_OFFER);
        Game.WaitFor(DataStr.getString("offer.none"));
    }

    [Theory]
    [InlineData(OfferPanelState.FlyingIn, OfferPanelState.Open)]
    [InlineData(OfferPanelState.FlyingOut, OfferPanelState.Hidden)]
    public void OffersThatAreCoveredInFlightArriveAllTheSame(OfferPanelState flight, OfferPanelState end)
    {
        GoHome(StartingState.Rich);
        Send(ApplicationFacade.NOTIFICATION_CLICK_CHAIN_BUTTON_OFFER);
        Game.WaitFor(() => OfferToolView.State == OfferPanelState.FlyingIn);
        if (flight == OfferPanelState.FlyingOut)
        {
            Game.Step(1);
            Game.Key(Key.Escape);
        }

        Game.Step(0.1f);
        Assert.Equal(flight, OfferToolView.State);
        Send(ApplicationFacade.SHOW_CARD_BROWSER, GDSProxy.Instance.gds_GetDeckItemVO(16));
        Game.Step(2);
        Assert.Equal(OfferPanelState.Hidden, OfferToolView.State);
        Game.Key(Key.Escape);
        Game.Step(1);

        Assert.Equal(end, OfferToolView.State);
        Assert.True(Touch);
        Assert.Equal(
            end == OfferPanelState.Open ? ApplicationFacade.MODULE_OFFERTOOL : ApplicationFacade.MODULE_HOME,
            Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void AnOfferThatADialogHeldBackWaitsForTheNextReturnHome()
    {
        GoHome(StartingState.Rich);
        new ConfirmationVO("Well?", "", ConfirmationVO.BUTTON_OK).ShowConfirmView();
        Send(ApplicationFacade.NOTIFICATION_UPDATE_SEED_USEROFFER, 1);
        Game.Step(2);
        Game.Tap("OK");
        Game.Step(3);
        Assert.Equal(OfferPanelState.Hidden, OfferToolView.State);

        Open(ApplicationFacade.MODULE_INBOX);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => OfferToolView.State == OfferPanelState.Open);
    }

    [Theory]
    [InlineData("lost")]
    [InlineData("late")]
    [InlineData("silent refusal")]
    public void AskingForOffersAlwaysGivesTouchBack(string trouble)
    {
        const string action = "UserService.getNewOfferInfo";
        GoHome();
        Game.Step(1);
        if (trouble == "lost")
            Server.Trouble.Cut(action);
        else if (trouble == "late")
            Server.Trouble.Delay(action, TimeSpan.FromMinutes(1));
        else
            Server.Trouble.Fail(action, code: 20000);

        Send(ApplicationFacade.NOTIFICATION_UPDATE_OFFER);
        Send(ApplicationFacade.NOTIFICATION_UPDATE_OFFER);
        Assert.False(Touch);
        Game.Step(OfferToolProxy.Patience + 1);

        Assert.True(Touch);
        Assert.Single(Sent(action));
    }

    [Fact]
    public void TheFirstPurchaseEndsTheBeginnerOfferBeneathTheShop()
    {
        GoHome();
        ChangePlayer(player =>
        {
            player.Section<LocalServer.Shop.Offers.Shopper>().HasSeenAll = false;
            player.Give(Goods.Of(PlayerValue.Level, LocalServer.Shop.Offers.Shopper.LevelOfPopUps));
        });
        Open(ApplicationFacade.MODULE_HOME);
        Game.WaitFor("To the gem shop");
        Game.Step(1);
        int gems = Gems;
        Game.Tap("To the gem shop");
        Game.Step(1);
        AtTheTill(package: 2, "Pay");

        Assert.Equal(gems + 1000, Gems);
        Assert.Contains("On top of your gems", Game.Texts);
        Assert.Null(Model<HomeProxy>()!.beginnerVO);

        Game.Tap("OK");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.DoesNotContain("To the gem shop", Game.Texts);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(PlacardView.Seconds + 1, 2)]
    public void OnlyAnAdvertWatchedToItsEndPays(float seconds, int reward)
    {
        GoHome(StartingState.Rich);
        int gems = Gems;
        Send(ApplicationFacade.MODULE_WATCH_AD_EVENT);
        Game.WaitFor("Watch the advert");
        Game.Step(1);
        Game.Tap("Watch the advert");
        Game.WaitFor("ADVERTISEMENT");
        Game.Step(seconds);
        Game.Key(Key.Escape);
        Game.Step(1);

        Assert.Equal(gems + reward, Gems);
        Assert.Equal(5 - reward / 2, HomeData!.watchAdInfo!.leftCount);
    }

    private void OpenShop(int package)
    {
        Send(
            ApplicationFacade.OPEN_MODULE_WITH_PARAMETER,
            new OpenModuleWithParameterVO(ApplicationFacade.MODULE_BUY_GEMS, "BuyGems_" + Utils.IntToString(package)));
        Game.Step(1);
    }

    private void AtTheTill(int package, string choice)
    {
        OpenShop(package);
        Game.Tap("Buy");
        Game.Step(1);
        Game.Tap(choice);
        Game.Step(1);
    }

    private sealed class NoStore : INativeObject
    {
        public object? Call(string method, params object?[] arguments) => null;
    }
}
