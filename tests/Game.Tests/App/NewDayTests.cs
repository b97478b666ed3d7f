using System.Globalization;
using LocalServer.Deeds;
using LocalServer.Players;
using LocalServer.Quests.Dragons;
using LocalServer.Shop.Offers;
using LocalServer.Shop.Subscriptions;
using LocalServer.Upgrades;

namespace Game.Tests.App;

public sealed class NewDayTests : ClientTest
{
    [Fact]
    public void MidnightReachesTheOpenScreenTheDialogOverItAndHome()
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 58, 30, TimeSpan.Zero));
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            player.Section<Today>().Count(Dragon.All[0].Mode);
            player.Did(Deed.QuestStepTaken, 10);
        });
        DragonNestProxy.Instance!.RequestDragonNest();
        Game.WaitFor("Runs left:2/3");
        Open(ApplicationFacade.MODULE_DAILY_QUEST);
        Game.WaitFor("Steps taken on quests: 10/10");

        Game.WaitFor("Steps taken on quests: 0/10", seconds: 100);
        Assert.Equal(0, Game.Time.UtcNow.Hour);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.DoesNotContain("Runs left:2/3", Game.Texts);

        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.WaitFor("Daily bonus");
        Game.Tap("Collect");
        Game.Step(1);
        Assert.Equal(1, Server.Players.Look(int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture))!.Section<LoginBonus>().DaysTaken);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_SHOP)]
    [InlineData(ApplicationFacade.MODULE_QUEST)]
    [InlineData(ApplicationFacade.MODULE_ACHIEVEMENT)]
    public void MidnightCallsNobodyBackHome(string screen)
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 59, 0, TimeSpan.Zero));
        GoHome();
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 59, 59, TimeSpan.Zero));
        Server.Trouble.BeSlow(TimeSpan.FromSeconds(3));

        Open(screen);
        Game.Step(10);
        Assert.Equal(2, Sent("UserService.loadInfo").Count(form => form["checkList"] == "1"));
        Assert.Equal(screen, Model<ModuleStackProxy>()!.PeekModule());
        Assert.NotEmpty(((ModuleMediator)Model<ModuleStackProxy>()!.PeekModule(0)!).ShownParts<Label>());
    }

    [Fact]
    public void WhatIsRefusedToAScreenIsNotToldOnTheNextOne()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_DAILY_QUEST);
        Game.Step(1);
        Server.Trouble.Fail("DailyService.getinfo", ServerErrorCode.NOT_THERE);

        Send(ApplicationFacade.NEW_DAY);
        Send(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.CardPrayer);
        Game.Step(1);
        Assert.DoesNotContain(ErrorText.OfRefusal(ServerErrorCode.NOT_THERE), Game.Texts);

        Game.Key(Key.Escape);
        Game.WaitFor(ErrorText.OfRefusal(ServerErrorCode.NOT_THERE));
    }

    [Fact]
    public void TheOpenDailyBonusTurnsToTheNewDay()
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 59, 0, TimeSpan.Zero));
        GoHome();
        Open(ApplicationFacade.GET_LOGIN_REWARD_FROM_PROFILE);
        Game.WaitFor("Daily bonus");
        Assert.DoesNotContain("Collect", Game.Texts);

        Game.WaitFor("Collect", seconds: 70);
        Game.Tap("Collect");
        Game.WaitFor(() => Sent("GameService.getReward").Any());
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_DECOMPOSE, "Left today: 2", "Left today: 3")]
    [InlineData(ApplicationFacade.MODULE_PRAYER_ENTER, "Ask for a candle? Left today : 4", "Ask for a candle? Left today : 5")]
    [InlineData(ApplicationFacade.MODULE_WATCH_AD_EVENT, "Rewards left today (4/5)", "Rewards left today (5/5)")]
    public void WhatWasUsedUpYesterdayIsThereAgain(string screen, string yesterday, string today)
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 58, 30, TimeSpan.Zero));
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            player.Section<Decomposing>().Done = 1;
            player.Section<Today>().Count(CardPrayer.Invitation);
            player.Section<Adverts>().Watched = 1;
        });
        Open(screen);
        Game.WaitFor(yesterday);

        Game.WaitFor(today, seconds: 100);
        Assert.DoesNotContain(yesterday, Game.Texts);
    }

    /// <summary>
    /// The machine's clock was wrong. Once it is right, what is left of a time stays the same. If it was behind, the realm's time jumps, and what
    /// was shown is asked for again.
    /// </summary>
    [Theory]
    [InlineData(72, 1)]
    [InlineData(-5, 2)]
    public void AClockThatIsPutRightReachesTheOpenScreen(int hoursAhead, int asked)
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_DAILY_QUEST);
        Game.WaitFor(() => Sent("DailyService.getinfo").Count == 1);
        var offer = new ItemVO { discount = 1, discountCountdown = 100 };
        offer.FixData();

        Game.Time.PutRight(TimeSpan.FromHours(hoursAhead));
        Assert.Equal(100, offer.GetDiscountDown());
        Game.Step(400);
        Assert.Equal(asked, Sent("DailyService.getinfo").Count);

        Game.Time.PassTo(new DateTimeOffset(Game.Time.UtcNow.Date.AddDays(1), TimeSpan.Zero));
        Game.WaitFor(() => Sent("DailyService.getinfo").Count == asked + 1);
    }

    [Fact]
    public void AWeekCardThatEndsAtMidnightLeavesOneWindowOpen()
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 58, 30, TimeSpan.Zero));
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Section<WeekCard>().EndDay = player.Today + 1);
        Model<HomeProxy>()!.loadInfo(forceload: true);
        Game.Step(1);
        Open(ApplicationFacade.MODULE_WATCH_AD_EVENT);
        Game.WaitFor("Days left on your card: 1");

        Game.WaitFor("Rewards left today (5/5)", seconds: 100);
        Game.Step(1);
        Assert.Single(World.Root.GetAll<AdvertView>());
        Game.Key(Key.Escape);
        Game.WaitFor("Daily bonus");
    }
}
