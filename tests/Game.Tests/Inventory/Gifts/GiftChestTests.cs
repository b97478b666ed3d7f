namespace Game.Tests.Inventory.Gifts;

public sealed class GiftChestTests : ClientTest
{
    private const string Claim = "MailService.claimSpecialGifts";

    private static AnniversaryGiftModule? Chest => World.FindComponent<AnniversaryGiftModule>();

    private static string TopModule => Model<ModuleStackProxy>()!.PeekModule();

    [Fact]
    public void ASpecialGiftLeavesItsChestAndNamesTheNext()
    {
        GoHome();
        Game.WaitFor(() => Chest != null, seconds: 320);
        OpenGift();
        Game.WaitFor("Stamina Tea");
        Game.WaitFor($"You stayed a while, {PlayerInfoProxy.GetPlayerInfo()!.name}. This is for you.");
        Game.Tap("OK");
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
        Assert.InRange(HomeData!.specialGift!.countDown - HomeData.Elapsed, 14 * 60, 15 * 60);
        Assert.Single(Sent(Claim));
    }

    [Fact]
    public void EveryGiftIsSeenWhetherTheyComeTogetherOrWhileOneOpens()
    {
        GoHome();
        int finished = 0;
        var first = Gift("1_2:1");
        first.body = "gift.special.text";
        Send(ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS, new SpecialGiftsVO { giftList = [first, Gift("1_1:1")] });
        Game.Step(1);
        var third = Gift("1_1:2");
        third.OnFinished = () => finished++;
        third.Show("home.event.10");

        foreach ((string title, string reward, string count) in new[]
            {
                ("A thank-you for staying", "Stamina Tea", "x1"), ("A thank-you for staying", "Mana Flask", "x1"),
                ("Daily Chest", "Mana Flask", "x2"),
            })
        {
            OpenGift();
            Game.WaitFor(reward);
            Game.Key(Key.Escape);
            Assert.Equal([count], Chest!.rewardItems.Cells.Select(cell => cell.number!.Text));
            Assert.Equal(title, Chest.title.Text);
        }

        // The message after the series went by itself.
        GoOn();
        Assert.Equal((1, ApplicationFacade.MODULE_HOME), (finished, TopModule));
    }

    [Fact]
    public void AGiftThatClosesBeneathAnotherScreenIsGoneAfterIt()
    {
        GoHome();
        Gift("1_2:1").Show("home.event.10");
        Model<PaymentProxy>()!.Payouts();
        Game.WaitFor(() => TopModule == BillBoardMediator.NAME);
        Chest!.CloseView();
        Game.WaitFor(() => MainContainer.instance!.rootCamera.TakesTouches);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
    }

    [Fact]
    public void AGiftThatWasLeftUnderAnotherScreenDoesNotHoldUpTheNext()
    {
        GoHome();
        Gift("1_2:1").Show("home.event.10");
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Step(1);
        Open(ApplicationFacade.MODULE_HOME);
        Game.Step(1);
        Gift("1_1:2").Show("home.event.4");
        OpenGift();
        Game.WaitFor("Mana Flask");
        GoOn();
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
    }

    [Fact]
    public void AChestThatWasCoveredWhileItOpenedBeginsAnew()
    {
        GoHome();
        Gift("1_2:1").Show("home.event.10");
        OpenGift();
        Open(ApplicationFacade.MODULE_INVENTORY);
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_INVENTORY);
        Assert.Null(Chest);
        Send(ApplicationFacade.POP_MODULE_STACK);
        OpenGift();
        GoOn();
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
    }

    [Fact]
    public void AClaimWithoutGiftsOnlyKeepsTheCountDown()
    {
        GoHome();
        Send(ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS, new SpecialGiftsVO(77));

        Assert.Null(Chest);
        Assert.InRange(HomeData!.specialGift!.countDown - HomeData.Elapsed, 75, 77);
    }

    private void GoOn()
    {
        Game.WaitFor("Tap to go on");
        Game.Tap("GiftChest");
    }

    private static GiftVO Gift(string rewards) => new(ItemHelper.ConvertToBaseItemVoArray(rewards)!);
}
