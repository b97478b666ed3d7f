using System.Numerics;
using LocalServer.Players;
using LocalServer.Towers.Climb;
using TowerFloor = LocalServer.Towers.Climb.TowerFloor;

namespace Game.Tests.Towers;

public sealed class FloorTests : ClientTest
{
    private const int Floor = 9;

    private static FloorPlan Plan => TowerFloor.Of(Floor).Plan!;

    private static BossTowerMap Board => World.Root.GetInChildren<BossTowerMap>()!;

    private static int Fog => Board.Object.GetAll<BossTowerMapObject>().Count(piece => piece.type == BossTowerMapVO.CellType.Fog);

    private static int Marker => Board.playerPos.x + Board.playerPos.y * Plan.Columns;

    private static int FarCell => Plan.Distances(Plan.Start, cell => Plan.Cells[cell] == Cell.Free).First(way => way.Value == 4).Key;

    [Theory]
    [InlineData(null)]
    [InlineData(null, "left in an older version")]
    [InlineData(null, "open")]
    [InlineData(null, "covered by the party")]
    [InlineData("{\"exploredPositions\":[{\"x\":")]
    [InlineData("""{"exploredPositions":[null,{"x":-3,"y":0},{"x":8,"y":40}]}""")]
    public void ExploredCellsSurviveARestartUnlessTheirRecordIsDamaged(string? damaged, string screen = "left")
    {
        GoHome(StartingState.Rich);
        Enter();
        TapCell(FarCell);
        Game.WaitFor(() => Marker == FarCell);
        int fog = Fog;
        if (screen == "covered by the party")
            Open(ApplicationFacade.MODULE_DECK_MANAGER);
        else if (screen != "open")
            Send(ApplicationFacade.POP_MODULE_STACK, true);
        Game.Step(1);
        string oldKey = $"BOSSTOWERMAP_RECORD|{PlayerInfoProxy.GetPlayerInfo()!.uid}|1", key = $"{oldKey}|{Floor}";
        if (damaged != null)
            Preferences.SetString(key, damaged);
        if (screen == "left in an older version")
        {
            Preferences.SetString(oldKey, Preferences.GetString(key));
            Preferences.Delete(key);
        }

        Restart();
        Assert.Equal("4", Assert.Single(Sent("TowerService.interact"))["count"]);
        WaitForHome();
        Enter();

        Assert.Equal((FarCell, 96), (Marker, TowerMapTopBar.endurance));
        Assert.InRange(Fog, damaged == null ? fog : fog + 1, damaged == null ? fog : Plan.Cells.Count - 1);
    }

    [Fact]
    public void AFloorThatIsLeftForAnotherStaysExploredUntilItIsBegunAnew()
    {
        GoHome(StartingState.Rich);
        Enter();
        int unexplored = Fog;
        TapCell(FarCell);
        Game.WaitFor(() => Marker == FarCell);
        int explored = Fog;
        Leave();
        Enter(floor: 1);
        Leave();
        Enter();
        Assert.Equal(explored, Fog);

        Leave();
        ChangePlayer(player => player.Section<TowerClimb>().Leave());
        Enter();
        Assert.Equal(unexplored, Fog);

        void Leave()
        {
            Send(ApplicationFacade.POP_MODULE_STACK, true);
            Game.Step(1);
        }
    }

    /// <summary>The party covers the floor, and a workshop that was opened there leads home.</summary>
    [Fact]
    public void StepsCountWhenTheWayHomeLeadsOverAnotherScreen()
    {
        GoHome(StartingState.Rich);
        Enter();
        TapCell(FarCell);
        Game.WaitFor(() => Marker == FarCell);
        int fog = Fog;
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.Step(1);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        WaitForHome();
        Game.Step(1);
        Enter();

        Assert.Equal((FarCell, fog), (Marker, Fog));
    }

    [Fact]
    public void WhoHasNoBreathForAChestIsOfferedARefillBeforeADarkBoard()
    {
        int chest = Plan.Cells.ToList().IndexOf(Cell.Chest);
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            var climb = player.Section<TowerClimb>();
            climb.MoveTo(TowerFloor.Of(Floor));
            climb.Cell = Plan.Beside(chest).First(cell => Plan.Cells[cell] is not (Cell.Stove or Cell.Entrance or Cell.Stairs));
            climb.Done.Add(climb.Cell);
            climb.Endurance.Change(player.Now, TowerClimb.SecondsPerEndurance, -100);
        });
        Enter();
        Game.Tap(FormattableString.Invariant($"{chest % Plan.Columns}_{chest / Plan.Columns}_Treasure"));
        Game.WaitFor("Use");
        Game.Step(1);

        Assert.True(MainContainer.IsDimmed);
    }

    [Fact]
    public void TheWalkStopsWithoutBreathAndGoesOnAfterARefill()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Section<TowerClimb>().Endurance.Change(player.Now, TowerClimb.SecondsPerEndurance, -98));
        Enter();
        Assert.Equal((1.02f, new Vector3(154, -90, 0)), (Board.LocalScale.X, Board.LocalPosition));
        TapCell(FarCell);
        Game.WaitFor("Use");
        Game.Step(1);
        Assert.Equal("2", Assert.Single(Sent("TowerService.interact"))["count"]);

        Game.Tap("Use");
        Game.WaitFor("100/100");
        Game.Step(1);
        TapCell(FarCell);
        Game.WaitFor("98/100");
        Game.Step(TowerClimb.SecondsPerEndurance);
        Assert.Equal((FarCell, 99), (Marker, TowerMapTopBar.endurance));
    }

    [Theory]
    [InlineData(2, "Something stands there already.")]
    [InlineData(3, "Something blocks the way there.")]
    public void TheFogTellsWhyThereIsNoWay(int column, string reason)
    {
        GoHome(StartingState.Rich);
        Enter();
        BossTowerMapVO.CellInfo[] row = [new(), new(), new() { type = BossTowerMapVO.CellType.Treasure }, new()];
        Board.SetContent(
            new BossTowerMapVO { row = 1, column = row.Length, map = [.. row] },
            new BossTowerMapEnterVO { floorId = Floor }, null);
        Game.Step(0.5f);

        Game.Tap($"{column}_0");

        Game.WaitFor(reason);
    }

    [Fact]
    public void ALostFightLeadsBackToTheFloorWhereTheKeeperStillStands()
    {
        const int top = 29;
        var plan = TowerFloor.Of(top).Plan!;
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            var climb = player.Section<TowerClimb>();
            climb.Stars = Enumerable.Range(1, top).ToDictionary(floor => floor, _ => 1);
            climb.MoveTo(TowerFloor.Of(top));
            climb.Cell = plan.Beside(plan.Stairs).First();
        });
        Enter(top);
        Game.Tap(Board.Object.GetAll<BossTowerMapObject>().Single(piece => piece.type == BossTowerMapVO.CellType.Boss));
        Game.Step(5);
        Assert.Contains("This fight costs 5 endurance.", Game.Texts);
        Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        Game.WaitFor("Skip");
        Game.Tap("Skip");
        Game.WaitFor("Continue", 120);
        Game.Tap("Continue");
        Game.Step(6);
        Game.Tap("Continue");
        Game.WaitFor("Cancel");
        Game.Tap("Cancel");

        Game.WaitFor("Keeper 0/1");
        Assert.Equal(95, TowerMapTopBar.endurance);
    }

    [Fact]
    public void ASilentRefusalLeavesNoMaskAndAFloorWithoutAMapStaysClosed()
    {
        GoHome(StartingState.Rich);
        Server.Trouble.Fail("TowerService.enter", 20000, times: 1);
        BossTowerMapProxy.Instance!.Enter(Floor);
        Game.Step(1);
        Assert.False(MainContainer.IsDimmed);

        ExpectsErrors = true;
        GDSProxy.Instance.gdsVO!.towerFloorMap!["1"].Remove("9");
        BossTowerMapProxy.Instance.Enter(Floor);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    private void Enter(int floor = Floor)
    {
        BossTowerMapProxy.Instance!.Enter(floor);
        Game.WaitFor("Keeper 0/1");
        Game.Step(1);
    }

    private void TapCell(int cell) => Game.Tap(FormattableString.Invariant($"{cell % Plan.Columns}_{cell / Plan.Columns}"));
}
