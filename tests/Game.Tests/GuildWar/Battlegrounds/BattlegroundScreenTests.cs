using System.Numerics;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.Players;
using Tour.GuildWar;

namespace Game.Tests.GuildWar.Battlegrounds;

public sealed class BattlegroundScreenTests : ClientTest
{
    private const string Map = "GuildBaseService.getWarGuildBaseInfo";
    private const int Gate = 5;

    private static GVGBattleGroundView View => World.Root.GetInChildren<GVGBattleGroundView>()!;

    [Fact]
    public void ALostRefreshIsFollowedByAnother()
    {
        Enter();
        Server.Trouble.Cut(Map);

        Game.Step(65);

        Assert.True(Sent(Map).Count >= 3);
    }

    [Fact]
    public void TheMapStaysUntilTheHallHasCome()
    {
        Enter();
        var map = View;
        Server.Trouble.Fail("GuildService.getGuild", 10904, times: 1);

        Game.Key(Key.Escape);
        TapOnceThere("OK");
        Game.Step(1);
        Assert.True(map.Object.Shown);

        Game.Key(Key.Escape);
        Game.WaitFor(() => World.Root.GetAll<GuildMainView>().Count > 0);
        Assert.False(map.IsAlive());
    }

    [Fact]
    public void AFallenBuildingLiftsTheFogAroundIt()
    {
        Enter();
        ChangePlayer(player => BattlegroundStops.SetGate(player, life: 1, crewLife: 0));
        Assert.Equal([2, 5, 8], Seen());

        OpenGate();
        Game.Tap("AttackBuilding");
        TapOnceThere("CloseResult");

        Assert.Equal([2, 4, 5, 8], Seen());
        Assert.Equal(GvGBuilding.EImageState.EIS_Destroyed, View.EnemySide.GetBuilding(Gate)!.CurImageState);
        Assert.Matches("^0/[1-9]$", View.EnemySide.GetBuilding(Gate)!.indicatorDefense.Text);
        Assert.Contains("9/10", Game.Texts);

        static IEnumerable<int> Seen() =>
            Enumerable.Range(0, 9).Where(cell => View.EnemySide.GetBuilding(cell)!.CurImageState != GvGBuilding.EImageState.EIS_Hidden);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatAFightCostsIsTakenOnce(bool isRefreshedMeanwhile)
    {
        FightAtTheGate();
        TapOnceThere("Continue");
        if (isRefreshedMeanwhile)
            GvGProxy.Instance!.GetBattleGroundData(0);
        TapOnceThere("CloseResult");

        int left = 0;
        ChangePlayer(player => left = Attendance.Of(player).Self!.Life);
        Assert.Equal($"{left}/525", View.TopBar.lpValue.Text);
        Assert.NotEqual(525, left);
    }

    [Fact]
    public void ALostFightsResultSaysWhatWouldHelp()
    {
        const string advice = "Beaten. Levels, full squads and combos make you stronger.";
        Server.Trouble.Change("GVGService.battle", static reply => reply["attackResult"]!["win"] = false);
        FightAtTheGate();
        Assert.DoesNotContain(advice, Game.Texts);
        TapOnceThere("Continue");

        Game.WaitFor(advice);
        Game.WaitFor("Damage dealt");
    }

    [Fact]
    public void AHitThatIsCutShortStillHasItsResult()
    {
        Enter();
        ChangePlayer(player => BattlegroundStops.SetGate(player, life: 900, crewLife: 0));
        OpenGate();
        Game.Tap("AttackBuilding");
        Game.WaitFor(() => View.BuildingInfo!.building.IsPlayingDamage);

        View.DropPanel.Clear();

        Game.WaitFor("Damage dealt");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnEnemyWhomSomebodyElseHasBeatenIsShownAsDown(bool onVersusScreen)
    {
        Enter();
        OpenGate();
        if (onVersusScreen)
            Challenge();

        ChangePlayer(player => BattlegroundStops.SetGate(player, life: 900, crewLife: 0));
        if (onVersusScreen)
            Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        else
            Challenge();
        TapOnceThere("OK");

        Game.WaitFor("Storm it!");
        Assert.False(MainContainer.instance!.fixedBackground.Object.Active);
    }

    [Fact]
    public void TheResultComesAtTheEndEvenAfterALookAtTheStandingAndThenAllRests()
    {
        Enter();
        Send(ApplicationFacade.NOTIFICATION_GVG_MVP);
        Game.WaitFor("The best so far");
        TapOnceThere("CloseResult");

        Server.Skip(Battleground.Seconds);
        Game.WaitFor("Your spoils, sent by mail", seconds: 30);
        TapOnceThere("CloseResult");
        int asked = Sent(Map).Count;
        Game.Drag(new Vector2(200, 600), new Vector2(400, 0));
        Game.Step(30);

        Assert.Equal((EGvGBattleState.EGvGFinalResult, asked), (View.CurrentViewState, Sent(Map).Count));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterTheBattleAnEnemyIsOnlyLookedAt(bool isOpenBefore)
    {
        Enter();
        if (isOpenBefore)
            OpenGate();
        Server.Skip(Battleground.Seconds);
        Game.WaitFor("Your spoils, sent by mail", seconds: 30);
        TapOnceThere("CloseResult");
        if (!isOpenBefore)
            OpenGate();
        Assert.DoesNotContain("Each attack costs an action point.", Game.Texts);

        Challenge();
        Assert.Single(Sent("UserService.getOtherInfo"));
    }

    [Theory]
    [InlineData(250, 540)]
    [InlineData(720, -540)]
    public void LeftBetweenTheSidesTheCameraGoesToTheNearerOne(int drag, int centre)
    {
        Enter();
        View.DraggablePanel.momentumAmount = 0;

        Game.Drag(new Vector2(200, 600), new Vector2(drag, 0));
        Game.Step(4);

        Assert.Equal(-centre, View.DraggablePanel.LocalPosition.X, 1f);
    }

    private void Enter()
    {
        GoHome(StartingState.Rich);
        GvGProxy.Instance!.GetBattleGroundData(1);
        Game.WaitFor(() => World.Root.GetInChildren<GVGBattleGroundView>()?.CurrentViewState == EGvGBattleState.EGvGNormal);
    }

    /// <summary>As far as the end of the fight.</summary>
    private void FightAtTheGate()
    {
        Enter();
        ChangePlayer(player => BattlegroundStops.SetGate(player, life: 750, crewLife: 200));
        OpenGate();
        Challenge();
        Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        TapOnceThere("Skip");
        Game.WaitFor("Continue");
    }

    private void Challenge()
    {
        Game.Tap(View.BuildingInfo!.GetFTETarget(0)!);
        Game.Step(4);
    }

    private void TapOnceThere(string target)
    {
        Game.Step(3);
        Game.Tap(target);
    }

    private void OpenGate()
    {
        Game.Tap(View.EnemySide.GetBuilding(Gate)!);
        Game.WaitFor(() => View.BuildingInfo?.isDropFinished == true && Touch);
    }
}
