namespace Game.Tests.Player;

public sealed class PlayerInfoProxyTests : ClientTest
{
    private const int Day = 86_400;

    private static PlayerInfoProxy Me => PlayerInfoProxy.Instance!;

    [Fact]
    public void TheMonthlyCardCountsABegunDayOnlyWhileItsGiftWaits()
    {
        GoHome();
        (int Left, int UntilGift, int Days, int Collect, bool CanBuy)[] cases =
        [
            (0, 0, 0, -1, true),
            (Day * 3 / 2, 0, 2, 0, true),
            (Day * 3 / 2, 600, 1, 600, true),
            (Day / 2, 600, 0, -1, true),
            (Day * 45, 600, 45, 600, false),
        ];
        foreach (var card in cases)
        {
            Me.data = new PlayerInfo { monthEndSec = card.Left, monthDailyGiftSec = card.UntilGift };
            Assert.Equal((card.Days, card.Collect, card.CanBuy), (Me.DaysLeftByMonthVIP(), Me.SecondsLeftByMonthVIPCollect(), Me.CanBuyMonthVIP()));
        }
    }

    [Fact]
    public void VipTimeDoesNotGrowWhenTheClockIsPutBack()
    {
        PlayerInfo[] players = [new() { VIPLeftSecs = 0 }, new() { VIPLeftSecs = 60 }];
        Game.Time.PutRight(TimeSpan.FromDays(365));
        Assert.Equal([0, 60], players.Select(player => player.VIPLeftSecs));
    }

    [Fact]
    public void TheWarningOfAFullCollectionRestsForThreeMinutes()
    {
        GoHome();
        (Me.data!.curCard, Me.data.maxCard) = (10, 10);
        Assert.Equal((false, true), (Me.WarnCardFull(true), Me.WarnCardFull(true, 1)));

        Me.StartCardFullWarningIgnore();
        Game.Step(179);
        Assert.Equal((false, true), (Me.WarnCardFull(true, 1000), Me.WarnCardFull(false, 1000)));
        Game.Step(2);
        Assert.True(Me.WarnCardFull(true, 1000));
    }
}
