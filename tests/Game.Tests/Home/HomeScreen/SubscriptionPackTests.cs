using LocalServer.Players;

namespace Game.Tests.Home.HomeScreen;

/// <summary>The chest that opens once a day.</summary>
public sealed class SubscriptionPackTests : ClientTest
{
    [Fact]
    public void AWaitingChestIsOpenedOnceAndClosesAgain()
    {
        GoHome(StartingState.Rich);
        Assert.True(World.FindComponent<HomePanelSubPacker>()!.go_ringEff.Shown);
        Game.Tap("ChestEntry");
        Game.WaitFor("Gifts left: 7");
        Game.Key(Key.Escape);
        Assert.DoesNotContain("Gifts left: 7", Game.Texts);

        Game.Tap("ChestEntry");
        Game.WaitFor("Gifts left: 7");
        Game.Tap("Open");
        Game.WaitFor(() => HomeData!.subPack == 1);
        Assert.False(World.FindComponent<HomePanelSubPacker>()!.go_ringEff.Active);
        OpenGift();
        Game.WaitFor("Tap to go on");
        Game.Key(Key.Escape);

        Game.Tap("ChestEntry");
        Game.WaitFor("Gifts left: 6");
        Game.WaitFor("Opens in 19:59");
        Assert.False(Game.Get<PictureButton>("ImageButton").isEnabled);

        Game.Tap("Buy");
        Game.WaitFor("You can buy the next chest");
    }

    [Fact]
    public void AChestThatWaitedTooLongClosesWhileThePlayerLooksAtIt()
    {
        GoHome(StartingState.Rich);
        Server.Trouble.Change("SubscriptionPackService.get", reply => reply["info"]![0]!["claimExpire"] = 3);
        Game.Tap("ChestEntry");
        Game.WaitFor("Gifts left: 7");
        Game.WaitFor("Too late", 5);
        Assert.DoesNotContain("Gifts left: 7", Game.Texts);
    }

    [Theory]
    [InlineData(1, 0, 0, 0, true, false)]
    [InlineData(0, 0, 0, 0, false, false)]
    [InlineData(1, 1, 2, 3, false, true)]
    [InlineData(1, 1, 2, 2, true, true)]
    [InlineData(1, 1, 2, 0, true, false)]
    public void RulesOfBuyingAndClaiming(int pay, int active, int canBuy, int left, bool mayBuy, bool mayClaim)
    {
        var pack = new HomePanelVO.SubpackVO { pay = pay, active = active, canBuy = canBuy, leftTimes = left };
        Assert.Equal((mayBuy, mayClaim), (pack.CanBuyMore(), pack.CanClaim()));
    }
}
