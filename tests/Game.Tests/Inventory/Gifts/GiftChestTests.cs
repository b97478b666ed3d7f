namespace Game.Tests.Inventory.Gifts;

public class GiftChestTests : ClientTest
{
    private const string Claim = "MailService.claimSpecialGifts";

    private static AnniversaryGiftModule? Chest => World.FindComponent<AnniversaryGiftModule>();

    private static string TopModule => Model<ModuleStackProxy>()!.PeekModule();

    [Fact]
    public void ASpecialGiftLeavesItsChestAndNamesTheNext()
    {
        GoHome();
        Game.WaitFor(() => Chest != null, seconds: 320);
        Game.Tap("GiftChest");
        Game.WaitFor("Stamina Tea");
        Game.WaitFor($"You stayed a while, {PlayerInfoProxy.GetPlayerInfo()!.name}. This is for you.");
        Game.Tap("OK");
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
        Assert.InRange(HomeData!.specialGift!.countDown - HomeData.Elapsed, 14 * 60, 15 * 60);
        Assert.Single(Sent(Claim));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASeriesEndsWithItsMessage(bool isReplaced)
    {
        GoHome();
        var series = new SpecialGiftsVO { giftList = [Gift("1_2:1"), Gift("1_1:1")] };
        series.giftList[0].body = "gift.special.text";
        Send(ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS, series);

        foreach (string reward in (string[])["Stamina Tea", "Mana Flask"])
        {
            Game.WaitFor("Tap to open");
            Game.Tap("GiftChest");
            Game.WaitFor(reward);
        }

        Game.WaitFor("OK");
        if (isReplaced)
            ConfirmationExtension.Tell("common.ok");
        Game.WaitFor(() => Chest == null, seconds: 11);
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
    }

    [Fact]
    public void AGiftThatComesWhileTheChestOpensStartsFromAClosedOne()
    {
        GoHome();
        int finished = 0;
        Gift("1_2:1").Show();
        Game.Tap("GiftChest");
        Game.Step(1);

        GiftVO second = Gift("1_1:2");
        second.OnFinished = () => finished++;
        second.Show();
        Game.Step(3);
        Assert.DoesNotContain("Mana Flask", Game.Texts);

        Game.Tap("GiftChest");
        Game.Key(Key.Escape);
        Game.WaitFor("Tap to go on");
        Assert.Equal(["x2"], Chest!.rewardItems.Cells.Select(cell => cell.number!.Text));
        Game.Tap("GiftChest");
        Assert.Equal((1, ApplicationFacade.MODULE_HOME), (finished, TopModule));
    }

    [Fact]
    public void AGiftThatClosesBeneathAnotherScreenIsGoneAfterIt()
    {
        GoHome();
        Gift("1_2:1").Show();
        Model<PaymentProxy>()!.Payouts();
        Game.WaitFor(() => TopModule == BillBoardMediator.NAME);
        Chest!.CloseView();
        Game.WaitFor(() => MainContainer.instance!.rootCamera.TakesTouches);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, TopModule);
    }

    [Fact]
    public void AChestThatWasCoveredWhileItOpenedBeginsAnew()
    {
        GoHome();
        Gift("1_2:1").Show();
        Game.Tap("GiftChest");
        Model<PaymentProxy>()!.Payouts();
        Game.WaitFor(() => TopModule == BillBoardMediator.NAME);
        Game.WaitFor(() => Touch);
        Game.Key(Key.Escape);
        Game.WaitFor("Tap to go on");
        Game.Tap("GiftChest");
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

    private static GiftVO Gift(string rewards) => new(ItemHelper.ConvertToBaseItemVoArray(rewards)!);
}
