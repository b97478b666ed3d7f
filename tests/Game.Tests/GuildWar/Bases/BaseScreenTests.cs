using LocalServer.Players;

namespace Game.Tests.GuildWar.Bases;

public sealed class BaseScreenTests : ClientTest
{
    private const string Save = "GuildBaseService.saveBase";

    [Theory]
    [InlineData("answered", 1, 1)]
    [InlineData("refused", 0, 2)]
    [InlineData("late", 1, 2)]
    public void TheMapShowsTheLayoutThatTheServerHas(string save, int column, int loads)
    {
        EnterAsLeader();
        if (save == "refused")
            Server.Trouble.Fail(Save, 10904, times: 1);
        if (save == "late")
            Server.Trouble.Delay(Save, TimeSpan.FromHours(1));

        Send(ApplicationFacade.MODULE_GVG_BASE_MOVE);
        Swap(10, 11);
        Send(ApplicationFacade.MODULE_GVG_BASE_MOVE_SAVE);
        Game.Step(22);

        Assert.Equal("10_1_0,11_0_0,12_2_0,20_0_1,21_1_1,22_2_1,30_0_2,31_1_2,32_2_2,", Assert.Single(Sent(Save))["baseInfo"]);
        Assert.Equal(240 * (column - 1), Building(10).LocalPosition.X);
        Assert.Equal(loads, Sent("GuildBaseService.getGuildBaseInfo").Count);
    }

    [Fact]
    public void BuildingsThatAreBackInTheirPlacesAreNotSaved()
    {
        EnterAsLeader();

        Send(ApplicationFacade.MODULE_GVG_BASE_MOVE);
        Swap(10, 21);
        Swap(21, 10);
        Send(ApplicationFacade.MODULE_GVG_BASE_MOVE_SAVE);
        Game.Step(1);

        Assert.Empty(Sent(Save));
        Assert.False(Building(10).MoveMask.Active);
    }

    [Fact]
    public void TheWayBackAsksBeforeMovesAreLost()
    {
        EnterAsLeader();
        Send(ApplicationFacade.MODULE_GVG_BASE_MOVE);
        Swap(10, 11);

        Game.Key(Key.Escape);
        Game.Step(1);
        Game.Tap("Cancel");
        Game.Step(1);
        Send(ApplicationFacade.MODULE_GVG_BASE_MOVE_SAVE);
        Game.Step(1);
        Assert.Single(Sent(Save));

        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.DoesNotContain("Great Hall", Game.Texts);
        Assert.Equal([ApplicationFacade.MODULE_HOME], Model<ModuleStackProxy>()!.moduleStack.Select(module => module.GetModuleName()));
    }

    [Fact]
    public void AppointOpensTheMembersAndTheMapLearnsOfTheChange()
    {
        EnterAsLeader();
        Game.Tap(Building(21));
        Game.Step(1);

        Game.Tap("Appoint");
        Game.Step(1.5f);
        Game.Tap("Move in");
        Game.WaitFor("2 of 2 taken");
        Game.Key(Key.Escape);
        Game.Step(2);

        Assert.Equal("2/2", Building(21).indicatorDefense.Text);
        Assert.True(Building(21).indicatorPlayer.Active);
    }

    [Fact]
    public void BackFromAProfileTheBaseHasItsMusicAgain()
    {
        EnterAsLeader();
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Game.Step(1.5f);
        Assert.Equal(ApplicationFacade.MODULE_PLAYER_INFO, Model<ModuleStackProxy>()!.PeekModule());

        Game.Key(Key.Escape);
        Game.Step(1.5f);

        Assert.Equal(ApplicationFacade.MODULE_GVG_BASE, Model<ModuleStackProxy>()!.PeekModule());
        Assert.Equal(SoundName.BG_GVG_MAINBASE, SoundHelper.BGEventRecord);
    }

    [Theory]
    [InlineData(0, 1000, "1,2,4,7,12,19,30,47,72,110")]
    [InlineData(970, 1000, "1,2,4,7,12,19,30,30,30,30")]
    [InlineData(1200, 1000, "0,0,0,0,0,0,0,0,0,0")]
    public void AHeldButtonSpeedsUpToTheDailyLimit(int today, int limit, string amounts)
    {
        EnterAsLeader();
        Send(ApplicationFacade.MODULE_GVG_DONATE, new GvGEnterDonate
        {
            donate = new() { donateId = 1, gold = 5000, goldAll = 5000, donatedToday = today, donateLimit = limit, desc = ["0", "20"] },
        });
        var gold = World.Root.GetInChildren<GvGDonateItem>()!;

        Assert.Equal(amounts, string.Join(',', Enumerable.Range(0, 10).Select(_ =>
        {
            gold.OnPlusPress();
            return gold.Amount;
        })));
    }

    [Fact]
    public void AtMidnightAnOpenDonationTakesTheNewDaysGoldAndKeepsTheAmount()
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 59, 0, TimeSpan.Zero));
        EnterAsLeader();
        Game.Tap(Building(10));
        Game.Step(1);
        Game.Tap("Upgrade");
        Game.Step(1.5f);
        Game.Tap("Donate");
        Game.Step(1.5f);
        var donation = World.Root.GetInChildren<GvGDonateView>()!;
        Assert.Equal((false, false, true), (donation.donateButton.isEnabled, Gold().imgBtn_minus.isEnabled, Gold().imgBtn_plus.isEnabled));
        Gold().OnPlusPress();
        Game.Tap("Give");
        Game.Step(1);
        Assert.StartsWith("1/", donation.lbPlayerDonate.Text);

        Gold().Choose(5);
        Game.WaitFor(() => donation.lbPlayerDonate.Text.Contains("5/", StringComparison.Ordinal), seconds: 70);
        Assert.Equal(5, Gold().Amount);

        static GvGDonateItem Gold() => World.Root.GetAll<GvGDonateItem>().First(row => row.itemVO.IsGold);
    }

    private static GvGBuilding Building(int index) => World.Root.GetAll<GvGBuilding>().First(building => building.buildingVO?.index == index);

    private void EnterAsLeader()
    {
        GoHome(StartingState.Rich);
        Server.Reach("guild.leader", int.Parse(ApplicationVO.uid!, System.Globalization.CultureInfo.InvariantCulture));
        GvGProxy.Instance!.EnterGvGBase();
        Game.WaitFor("Great Hall");
    }

    private void Swap(int one, int other)
    {
        Game.Tap(Building(one));
        Game.Tap(Building(other));
        Game.Step(1);
    }
}
