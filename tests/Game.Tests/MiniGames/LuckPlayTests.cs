using System.Numerics;
using LocalServer.MiniGames.ScratchCards;
using LocalServer.MiniGames.Slots;
using LocalServer.Players;

namespace Game.Tests.MiniGames;

public sealed class LuckPlayTests : ClientTest
{
    private const string Draw = "SlotMachineService.getLottery";
    private const string Spin = "TurntableService.getWorldGems";

    /// <summary>A late answer is awaited for 20 s, then the game asks once more. By now the reels have stopped as well.</summary>
    private const float SecondsOfBothTries = 50;

    [Fact]
    public void TheReelsStopAtWhatTheServerDrew()
    {
        var machine = Enter<SlotMachineView>("slotMachine", ApplicationFacade.MODULE_SLOTMACHINE);
        string[] drawn = [];
        Server.Trouble.Change(Draw, reply => drawn = [.. reply["SlotMachineRewards"]!["reward"]!.AsArray().Select(entry => (string)entry!["type"]!)]);
        for (int pull = 0; pull < 3; pull++)
        {
            Pull(machine);
            Assert.Equal(drawn, machine.arr_boxItems.Select(OnTheLine));
        }
    }

    [Fact]
    public void WhoPullsWhileAWinIsStillCountedUpSeesAllOfIt()
    {
        var machine = Enter<SlotMachineView>("slotMachine", ApplicationFacade.MODULE_SLOTMACHINE);
        Server.Trouble.Change(Draw, reply => (reply["SlotMachineRewards"]!["rate"], reply["SlotMachineRewards"]!["rewardJeton"]) = (3, 300));
        Pull(machine);
        Game.Carry(machine.rocker, machine.rocker.Get<TouchBox>()!.ScreenBox.Center - new Vector2(0, 160));
        Assert.Equal(SlotMachineView.RollState.IN_ROLL, machine.rollState);
        Assert.Equal("300", machine.lastWin.Text);
    }

    [Theory]
    [InlineData("refused", "500")]
    [InlineData("lost", "400")]
    [InlineData("late", "400")]
    public void AFailedDrawStopsTheReelsAndShowsTheTrueChips(string trouble, string chips)
    {
        var machine = Enter<SlotMachineView>("slotMachine", ApplicationFacade.MODULE_SLOTMACHINE);
        Break(Draw, trouble);
        Pull(machine);
        Assert.Equal(chips, machine.boundChips.Text);
        Assert.All(machine.arr_boxItems, reel => Assert.Equal("", OnTheLine(reel)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ADrawWhoseAnswerWasLostOrIsLateIsStillShown(bool isLate)
    {
        var machine = Enter<SlotMachineView>("slotMachine", ApplicationFacade.MODULE_SLOTMACHINE);
        if (isLate)
            Server.Trouble.Delay(Draw, TimeSpan.FromHours(1), times: 1);
        else
            Server.Trouble.Cut(Draw, times: 1);
        Pull(machine);
        Assert.All(machine.arr_boxItems, reel => Assert.NotEqual("", OnTheLine(reel)));
    }

    [Fact]
    public void ChipsAreBoughtAtTheMachineAndBuyGemsInItsShop()
    {
        var machine = Enter<SlotMachineView>("slotMachine", ApplicationFacade.MODULE_SLOTMACHINE);
        Game.Tap("Chips");
        Game.WaitFor("Chips bought today : 0 / 2000");
        var dialog = World.FindComponent<BuyMultiItemView>()!;
        dialog.picker.SetCurrent(60);
        Game.Tap(dialog.buyButton);
        Game.WaitFor(() => machine.chips.Text == "10059");
        Game.Step(1);

        ChangePlayer(player => player.Section<SlotPlay>().ChipsWon = 5_000);
        Game.Tap("Prizes");
        Game.WaitFor("Gems bought today : 0 / 30");
        Game.Step(1);
        Game.Tap(World.Root.GetAll<ShopItem>().First(row => row.shopVO != null && SlotMachineProxy.SellsGems(row.shopVO)).buyButton);
        Game.WaitFor("Gems bought today : 1 / 30");
    }

    [Fact]
    public void TheWheelStopsWithTheWonSegmentUnderThePointer()
    {
        var wheel = Enter<PrizeWheelView>("wheel", ApplicationConstants.PRIZE_WHEEL_REQ_PRIZE_CONFIG);
        string won = "";
        string shown = "";
        Server.Trouble.Change(Spin, reply => won = reply["rewardWorldGem"]!.ToJsonString());
        wheel.ScrollStopped += () => shown = wheel.m_prizeItems.MaxBy(item => item.label.Position.Y)!.label.Text;
        Game.Tap("Spin");
        Game.Tap("Spin");
        Game.WaitFor(() => shown != "");
        Assert.Equal(won, shown);
        Assert.Single(Sent(Spin));
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(3)]
    public void WhoLeavesTheTurningWheelSeesThePrizeAtHome(float seconds)
    {
        Enter<PrizeWheelView>("wheel", ApplicationConstants.PRIZE_WHEEL_REQ_PRIZE_CONFIG);
        string won = "";
        Server.Trouble.Change(Spin, reply => won = reply["rewardWorldGem"]!.ToJsonString());
        Game.Tap("Spin");
        Game.Step(seconds);
        Game.Tap("Home");
        OpenGift();
        Game.WaitFor(DataStr.getString("gift.tap.close"));
        Assert.Contains(Game.Texts, text => text.EndsWith(won, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("refused", "20")]
    [InlineData("lost", "40")]
    [InlineData("late", "40")]
    public void AFailedSpinStopsTheWheelAndShowsTheTrueCost(string trouble, string cost)
    {
        var wheel = Enter<PrizeWheelView>("wheel", ApplicationConstants.PRIZE_WHEEL_REQ_PRIZE_CONFIG);
        Break(Spin, trouble);
        Game.Tap("Spin");
        Game.Step(trouble == "late" ? SecondsOfBothTries : 3);
        var angles = wheel.m_scroller.LocalAngles;
        Game.Step(0.3f);
        Assert.Equal((angles, cost), (wheel.m_scroller.LocalAngles, wheel.cost.Text));
    }

    [Fact]
    public void AScratchedCardIsClaimedAndTheNextOneIsCovered()
    {
        Enter<ScratchCardsModule>("scratch", ScratchCardsProxy.GET_INFO);
        Send(ScratchCardsProxy.SCRATCH_CARD);
        Game.WaitFor("Tap the field that you want to scratch.");

        Game.Tap("Scratch all");
        Game.Tap("OK");
        Game.WaitFor(() => World.Root.GetAll<ScratchCardCell>().Count == 0);
        Game.Tap("Claim");
        Game.WaitFor("Cards left: 2");
        Game.WaitFor(() => World.Root.GetAll<ScratchCardCell>().Count == 12);
    }

    [Fact]
    public void ScratchAllUncoversWhatTheTicketsAreEnoughForAndOffersOneToWhoHasNone()
    {
        Enter<ScratchCardsModule>("scratch", ScratchCardsProxy.GET_INFO);
        ChangePlayer(player => player.Pay(Goods.Item(ScratchActions.Ticket, player.Section<Backpack>()[ScratchActions.Ticket] - 5)));
        Model<ItemProxy>()!.LoadAgain(timeLimit: 1);
        Game.Step(1);

        Game.Tap("Scratch all");
        Game.Tap("OK");
        Game.WaitFor(() => World.Root.GetAll<ScratchCardCell>().Count == 7);
        Game.WaitFor("Tickets: 0");
        Game.Tap("Scratch all");
        Game.Tap("OK");
        Game.Step(1);
        var dialog = World.FindComponent<BuyMultiItemView>()!;
        Assert.Equal((true, 1), (dialog.Object.Shown, dialog.picker.CurrentValue));
        Assert.Single(Sent("ScratchCardsService.scratchAll"));
    }

    [Fact]
    public void NothingIsScratchedAfterTheEndOfTheEvent()
    {
        Server.Trouble.Change("ScratchCardsService.getInfo", reply => (reply["endCountDown"], reply["hideCountDown"]) = (4, 600));
        Enter<ScratchCardsModule>("scratch", ScratchCardsProxy.GET_INFO);
        Assert.Contains("Scratch all", Game.Texts);
        Game.Step(5);
        Assert.DoesNotContain("Scratch all", Game.Texts);
    }

    private static string OnTheLine(BoxItem reel) =>
        reel.Object.GetAll<SingleItem>().FirstOrDefault(cell => Math.Abs(cell.LocalPosition.Y + reel.LocalPosition.Y) <= 1)?.Symbol ?? "";

    private T Enter<T>(string moment, string door) where T : Component
    {
        GoHomeAt(moment);
        Send(door);
        Game.WaitFor(() => World.Root.GetAll<T>().Count > 0);
        Game.Step(1);
        return World.Root.GetAll<T>()[0];
    }

    private void Pull(SlotMachineView machine)
    {
        Game.Drag("Lever", new Vector2(0, -160));
        Assert.Equal(SlotMachineView.RollState.IN_ROLL, machine.rollState);
        Game.WaitFor(() => machine.rollState == SlotMachineView.RollState.STANDBY, SecondsOfBothTries);
    }

    private void Break(string action, string trouble)
    {
        if (trouble == "refused")
            Server.Trouble.Fail(action, 10660, times: 1);
        else if (trouble == "lost")
            Server.Trouble.Cut(action);
        else
            Server.Trouble.Delay(action, TimeSpan.FromHours(1));
    }
}
