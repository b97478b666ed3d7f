using LocalServer.MiniGames.Snow;
using LocalServer.Time;
using Tour.Events;

namespace Tour.MiniGames;

/// <summary>The snowball fight.</summary>
public sealed class SnowStops
{
    private const int IconType = 5;
    private const int LateBoard = 10;

    /// <summary>Its edition's own monsters and background.</summary>
    private const int BuiltInArt = 0;

    [Stop("snow.home", Moment = SnowFight.Line)]
    private static void Home(Visit visit) => visit.See<HomeEventInfo>().Wait(1);

    [Stop("snow", Moment = SnowFight.Line)]
    private static void First(Visit visit) => Open(visit).Wait(1);

    [Stop("snow.late", Moment = "snowball.late")]
    private static void Late(Visit visit) => Open(visit).Wait(1);

    [Stop("snow.frost", Moment = SnowFight.Line)]
    private static void Frost(Visit visit)
    {
        visit.Server.Trouble.Change("SnowFightService.enter", reply => (reply["artsType"], reply["bg"]) = (BuiltInArt, ""));
        OpenBoard(visit, LateBoard).Wait(1);
    }

    [Stop("snow.weapons", Moment = SnowFight.Line)]
    private static void Weapons(Visit visit) => Choose(Open(visit), count: 2).Wait(1);

    [Stop("snow.buy", Moment = SnowFight.Line)]
    private static void BuyWeapon(Visit visit) =>
        Open(visit).Tap("Throw").Tap<SnowballSkillView>(weapon => !weapon.SkillLegal).WaitFor("@common.ok").Wait(1);

    [Stop("snow.throw", Moment = SnowFight.Line)]
    private static void Throw(Visit visit)
    {
        Choose(OpenBoard(visit, LateBoard)).Back().Drag("Aim", new Vector2(-130, 0)).Tap("Throw").Film(7);
        Rest(visit);
    }

    [Stop("snow.hurt", Moment = SnowFight.Line)]
    private static void Hurt(Visit visit)
    {
        Choose(OpenBoard(visit, LateBoard, fight =>
        {
            foreach (var (cell, thing) in fight.Board.Things.Where(place => place.Value.IsMonster).Take(12).ToArray())
            {
                thing.Sleep = 0;
                fight.Board.Things.Remove(cell);
                fight.Board.Things[SnowBoard.Cells - SnowBoard.Columns * 2 + cell % SnowBoard.Columns] = thing;
            }
        })).Back().Drag("Aim", new Vector2(360, 0)).Tap("Throw").Wait(2.5f).Film(5);
        Rest(visit);
    }

    [Stop("snow.cleared", Moment = SnowFight.Line)]
    private static void Cleared(Visit visit)
    {
        Choose(OpenBoard(visit, level: 4, fight =>
        {
            fight.Board.Things.Clear();
            fight.Board.Things[6] = new SnowThing { Land = SnowThing.Kind.Monster, Icon = 1, Health = 20, Attack = 3 };
            fight.Board.Things[18] = new SnowThing { Land = SnowThing.Kind.Heap, Health = 1 };
        })).Tap("Throw").Wait(2).Film(5);
        Rest(visit);
    }

    [Stop("snow.plough", Moment = SnowFight.Line)]
    private static void Plough(Visit visit)
    {
        OpenBoard(visit, LateBoard).Tap("Plough").WaitFor("@snowfight.hint.sweep").Tap("@common.ok").Film(8);
        Rest(visit);
    }

    [Stop("snow.ranks", Moment = SnowFight.Line)]
    private static void Ranks(Visit visit)
    {
        Open(visit);
        visit.Server.Skip(Calendar.Hour);
        visit.Tap("Ranks").See<PlayerBattleRewardView>().Wait(1);
    }

    [Stop("snow.help", Moment = SnowFight.Line)]
    private static void Help(Visit visit) => Open(visit).Tap("Rules").WaitFor("@snowfight.map.name").Wait(1);

    [Stop("snow.beaten", Moment = SnowFight.Line)]
    private static void Beaten(Visit visit)
    {
        OpenBoard(visit, LateBoard, fight => fight.Health = 0).WaitFor("@common.ok").Wait(1);
        visit.LeaveBy(() => visit.Tap("@common.cancel"));
    }

    [Stop("snow.health", Moment = SnowFight.Line)]
    private static void BuyHealth(Visit visit) =>
        OpenBoard(visit, LateBoard, fight => fight.Health = 0).Tap("@common.ok").Film(2);

    [Stop("snow.finished", Moment = SnowFight.Line)]
    private static void Finished(Visit visit)
    {
        OpenBoard(visit, level: 13).WaitFor("@snowfight.information.player").Wait(1);
        visit.LeaveBy(() => visit.Tap("@common.ok"));
    }

    /// <summary>The event ends while the player is at it.</summary>
    [Stop("snow.closed", Moment = SnowFight.Line)]
    private static void Closed(Visit visit)
    {
        Choose(Open(visit));
        visit.Server.Skip(2 * Calendar.Day);
        visit.ExpectRefusal("SnowFightService.attack").Tap("Throw").Wait(2);
        // After a new day the board is asked for again.
        visit.ExpectRefusal("SnowFightService.enter").LeaveBy(() => visit.Tap("@common.ok"));
    }

    [Stop("snow.reach")]
    private static void Reach(Visit visit) => visit.Show("Gallery/SnowReach");

    private static Visit Open(Visit visit) => Rest(FestivalStops.TapIcon(visit, IconType).See<SnowballFightModule>());

    /// <summary>Puts the player on one of the boards, with a weapon of each kind.</summary>
    private static Visit OpenBoard(Visit visit, int level, Action<SnowFight>? change = null) => Open(visit.Given(player =>
    {
        var fight = SnowFight.Of(player);
        fight.TakeRest(player);
        fight.Level = level - 1;
        fight.GoOn(player);
        int card = SnowArsenal.CardsOf(player).Keys.First();
        fight.Arsenal.Weapons = [.. Enum.GetValues<SnowWeapon.Kind>().Select(type => new SnowWeapon((int)type, type, [card]))];
        change?.Invoke(fight);
    }));

    /// <summary>Until the field is laid out or a round is over.</summary>
    private static Visit Rest(Visit visit) => visit.Wait(0.2f).WaitFor(() => MainContainer.instance!.enableTouch);

    private static Visit Choose(Visit visit, int count = SnowballFightModule.MaxAtkSequenceCount)
    {
        visit.Tap("Throw");
        for (int i = 0; i < count; i++)
            visit.Tap<SnowballSkillView>(weapon => weapon is { SkillLegal: true, go_leagalEff.Active: false });
        return visit;
    }
}
