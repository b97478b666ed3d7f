using LocalServer.Players;
using LocalServer.Towers.Climb;
using Tour.Battle;
using Tour.Quests;
using FloorWidget = Game.Towers.Climb.TowerFloor;
using TowerFloor = LocalServer.Towers.Climb.TowerFloor;

namespace Tour.Towers;

public sealed class TowerStops
{
    private const int Floor = 9;

    private static FloorPlan Plan => TowerFloor.Of(Floor).Plan!;

    [Stop("tower.home")]
    private static void FromHome(Visit visit) => visit.Tap("@home.tower").See<BossTowerMapView>().Wait(1);

    [Stop("tower")]
    private static void Tower(Visit visit) => Open(visit);

    [Stop("tower.top")]
    private static void Top(Visit visit) => Open(visit).Find<TowerMapView>().panel.ResetPosition();

    [Stop("tower.first", Player = StartingState.Settled)]
    private static void FromMap(Visit visit) =>
        QuestStops.TapPlace(visit.Given(player => player.Give(Goods.Of(PlayerValue.Level, 10))), MapKinds.BossTower).See<TowerMapHelp>().Wait(1.5f)
            .Back().Wait(1);

    [Stop("tower.door")]
    private static void Door(Visit visit) => Open(visit).Tap<FloorWidget>(floor => floor.d?.floorId == Floor).See<TowerInfo>().Wait(1);

    [Stop("tower.chest")]
    private static void Chest(Visit visit) => Open(visit).Tap<FloorWidget>(floor => floor.d?.floorId == 8).See<TowerRewardInfo>().Wait(1);

    [Stop("tower.floor")]
    private static void Fog(Visit visit) => Enter(visit);

    [Stop("tower.floor.explored")]
    private static void Explored(Visit visit) => WalkAround(Enter(visit), Plan);

    [Stop("tower.floor.walk")]
    private static void Walk(Visit visit)
    {
        StandBeside(visit, Cell.Chest);
        int goal = Plan.Distances(Plan.Start, cell => Plan.Cells[cell] == Cell.Free).MaxBy(way => way.Value).Key;
        Enter(visit).Tap(NameOf(goal)).Film(2);
    }

    [Stop("tower.treasure")]
    private static void Treasure(Visit visit) => Touch(visit, Cell.Chest, "Treasure").See<TierGachaRewardDialog>().Wait(1);

    [Stop("tower.guards")]
    private static void Guards(Visit visit) => Win(Touch(visit, Cell.Guards, "Monster")).Wait(1);

    [Stop("tower.versus")]
    private static void Versus(Visit visit) => Touch(visit, Cell.Guards, "Monster").See<VersusAnimView>().Wait(3);

    [Stop("tower.stairs")]
    private static void Stairs(Visit visit) => Win(Touch(visit, Cell.Stairs, "Boss")).Tap("@common.ok").Tap(NameOf(Plan.Stairs) + "_Boss")
        .Tap("@bossTower.popUp.btn.leave").See<BossTowerMapRewardDialog>().Film(1.5f);

    [Stop("tower.unlocked")]
    private static void Unlocked(Visit visit)
    {
        Stairs(visit);
        visit.Tap("@common.ok").Tap<FloorWidget>(floor => floor.d?.floorId == 8).Tap("@dailyquest.main.claim").Wait(1)
            .Tap<FloorWidget>(floor => floor.d is { floorId: 10, locked: 0 }).See<TowerInfo>().Wait(1);
    }

    [Stop("tower.door.again")]
    private static void DoorAgain(Visit visit)
    {
        Stairs(visit);
        visit.Tap("@common.ok").Tap<FloorWidget>(floor => floor.d?.floorId == Floor).See<TowerInfo>().Wait(1);
    }

    [Stop("tower.floor.ground")]
    private static void Ground(Visit visit) => EnterAt(visit, 1);

    [Stop("tower.floor.top")]
    private static void HighUp(Visit visit)
    {
        const int VeryTop = 69;
        WalkAround(EnterAt(visit, VeryTop), TowerFloor.Of(VeryTop).Plan!);
    }

    private static Visit Open(Visit visit) => visit.Send(ApplicationFacade.MODULE_TOWER_MAP).See<TowerMapView>().Wait(1.5f);

    private static Visit Enter(Visit visit) =>
        Open(visit).Tap<FloorWidget>(floor => floor.d?.floorId == Floor).Tap("Enter").See<BossTowerMapView>().Wait(1);

    private static void WalkAround(Visit visit, FloorPlan plan)
    {
        var board = visit.Find<BossTowerMap>();
        foreach (int cell in plan.Distances(plan.Start, cell => plan.Cells[cell] == Cell.Free).Keys.Where(cell => cell % 5 == 2))
            visit.Tap(NameOf(cell, plan)).WaitFor(() => board.playerPos.x + board.playerPos.y * plan.Columns == cell).Wait(0.1f);
    }

    /// <summary>All doors below have been passed.</summary>
    private static Visit EnterAt(Visit visit, int floor)
    {
        visit.Given(player =>
        {
            var climb = player.Section<TowerClimb>();
            foreach (var below in TowerFloor.All.Where(below => below.Id < floor && below.Kind == FloorKind.Door))
                climb.Stars[below.Id] = 3;
        });
        Open(visit);
        BossTowerMapProxy.Instance?.Enter(floor);
        return visit.See<BossTowerMapView>().Wait(1);
    }

    /// <summary>Enters beside the first cell of a kind, and taps it.</summary>
    private static Visit Touch(Visit visit, Cell kind, string piece)
    {
        int target = StandBeside(visit, kind);
        return Enter(visit).Tap($"{NameOf(target)}_{piece}");
    }

    /// <summary>Puts the player beside the first cell of a kind, and tells which that is.</summary>
    private static int StandBeside(Visit visit, Cell kind)
    {
        int target = Plan.Cells.ToList().IndexOf(kind);
        visit.Given(player =>
        {
            var climb = player.Section<TowerClimb>();
            climb.MoveTo(TowerFloor.Of(Floor));
            climb.Cell = Plan.Beside(target).First(cell => Plan.Cells[cell] is not (Cell.Stove or Cell.Entrance or Cell.Stairs));
            if (Plan.Cells[climb.Cell] != Cell.Free)
                climb.Done.Add(climb.Cell);
        });
        return target;
    }

    private static Visit Win(Visit visit) =>
        BossFightStops.Skip(visit.See<VersusAnimView>().Wait(3).Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE)).Tap("@battle.continue")
            .See<TierGachaRewardDialog>();

    private static string NameOf(int cell, FloorPlan? plan = null) =>
        FormattableString.Invariant($"{cell % (plan ?? Plan).Columns}_{cell / (plan ?? Plan).Columns}");
}
