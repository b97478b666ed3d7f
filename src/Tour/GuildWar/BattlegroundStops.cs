using LocalServer.GuildWar.Battlegrounds;
using LocalServer.Players;
using Tour.Battle;
using Tour.Guild;

namespace Tour.GuildWar;

public sealed class BattlegroundStops
{
    public const string Battle = "war.battle";

    /// <summary>The wall in the middle of the front.</summary>
    public const int Gate = 22;

    private const int Kitchen = 10;
    private const int LessonStage = 24;

    public static Visit Enter(Visit visit) => GuildStops.Hall(visit).Tap("EnterBattleground").See<GVGBattleGroundView>()
        .WaitFor(() => visit.Find<GVGBattleGroundView>().CurrentViewState == EGvGBattleState.EGvGNormal);

    public static Visit Open(Visit visit, int index, bool isOwn = false) =>
        visit.Tap<GvGBuilding>(building => building.buildingVO?.index == index && building.IsPlayerSide == isOwn).See<GvGBuildingInfo>().Wait(1.2f);

    /// <summary>The enemy's gate stands, with this many life points for itself and for each of its crew.</summary>
    public static void SetGate(LocalServer.Players.Player player, int life, int crewLife)
    {
        var enemy = Attendance.Of(player).Enemy;
        enemy.At(Gate).Life = life;
        enemy.CrewOf(enemy.At(Gate)).ForEach(member => member.Life = crewLife);
    }

    [Stop("battleground", Moment = Battle)]
    private static void Map(Visit visit) => GuildStops.Hall(visit).Tap("EnterBattleground").See<GVGBattleGroundView>().Film(4);

    [Stop("battleground.flask", Moment = Battle)]
    private static void Flask(Visit visit)
    {
        GuildStops.Hall(visit.Given(player => player.Section<Vigour>().Mana = new RegrowingPoints { Limit = 170, Since = player.Now }));
        visit.ExpectRefusal("GuildBaseService.getWarGuildBaseInfo").Tap("EnterBattleground").See<UseItemPromptView>();
    }

    [Stop("battleground.own", Moment = Battle)]
    private static void Own(Visit visit)
    {
        visit.See<HomePanelView>().Server.Skip(35 * 60);
        Enter(visit).Game.Drag(new Vector2(60, 500), new Vector2(700, 0));
        visit.Wait(5);
    }

    [Stop("battleground.kitchen", Moment = Battle)]
    private static void Potion(Visit visit)
    {
        Enter(visit.Given(player => Attendance.Of(player).Self!.Life = 80)).Find<GVGBattleGroundView>().DraggablePanel.SetDragAmount(0, 0.5f);
        Open(visit, Kitchen, isOwn: true).Tap("Drink").Tap("@common.ok").Wait(1);
    }

    [Stop("battleground.enemy", Moment = Battle)]
    private static void Enemy(Visit visit) => Open(Enter(visit.Given(player => SetGate(player, life: 750, crewLife: 200))), Gate);

    [Stop("battleground.tired", Moment = Battle)]
    private static void Tired(Visit visit)
    {
        visit.Given(player =>
        {
            SetGate(player, life: 750, crewLife: 200);
            var self = Attendance.Of(player).Self!;
            self.Actions = self.Actions with { Count = 0, Since = player.Now };
        });
        Open(Enter(visit), Gate).ExpectRefusal("GVGService.getVSInfo").Tap(() => visit.Find<GvGPlayerSlot>().texIcon).WaitFor("@common.ok").Wait(1);
    }

    [Stop("battleground.fight", Moment = Battle)]
    private static void Fight(Visit visit)
    {
        Attack(visit);
        visit.Wait(4).LeaveBy(() => Finish(visit));
    }

    [Stop("battleground.fought", Moment = Battle)]
    private static void Fought(Visit visit)
    {
        Attack(visit);
        Finish(visit).Wait(1.5f);
    }

    [Stop("battleground.storm", Moment = Battle)]
    private static void Storm(Visit visit) =>
        Open(Enter(visit.Given(player => SetGate(player, life: 100, crewLife: 0))), Gate).Tap("AttackBuilding").Film(2.6f).See<GVGAttackResultView>();

    [Stop("battleground.standing", Moment = Battle)]
    private static void Standing(Visit visit) => Enter(visit).Menu("mvp").See<GVGBattleResultView>().Wait(1);

    [Stop("battleground.result", Moment = Battle)]
    private static void Result(Visit visit)
    {
        Enter(visit.Given(player => Attendance.Of(player).Self!.Score = 6_000));
        visit.Server.Skip(Battleground.Seconds);
        visit.See<GVGBattleResultView>(40).Wait(1);
    }

    [Stop("battleground.last", Moment = Battle)]
    private static void Last(Visit visit)
    {
        visit.See<HomePanelView>().Server.Skip(2 * Battleground.Seconds);
        GuildStops.Hall(visit).Tap("EnterBattleground").WaitFor("@gvg.battleResult.noSpoils").Wait(3);
    }

    [Stop("battleground.help")]
    private static void Help(Visit visit)
    {
        visit.See<HomePanelView>();
        GVGBattleHelpViewNew.Instance!.Show();
        visit.Wait(1).LeaveBy(() => visit.Back());
    }

    [Stop("battleground.lesson.classes")]
    private static void Classes(Visit visit) => BeginDrill(visit).LeaveBy(() => EndDrill(Drill(visit)));

    [Stop("battleground.lesson.potion")]
    private static void LessonPotion(Visit visit) => Drill(BeginDrill(visit)).LeaveBy(() => EndDrill(visit));

    private static Visit BeginDrill(Visit visit)
    {
        GuildStops.Hall(visit.Given(player => player.Section<Profile>().Tutorial &= ~(1 << LessonStage))).Tap("EnterBattleground");
        Read(Read(visit, "@fte.war.drill"), "@fte.war.score").WaitFor("@fte.war.enemy").Wait(5).Tap<FTEContentView>();
        return visit.WaitFor("@fte.war.defenders").Wait(2).Tap<FTEContentView>().See<GVGBattleFTEDialog>().Wait(1);
    }

    private static Visit Drill(Visit visit)
    {
        visit.Tap("Next").Tap<MainClassItem>(item => item.classId == 1).WaitFor("@fte.war.target").Wait(1);
        visit.Tap<FTEContentView>().WaitFor("@fte.war.fight").Wait(4).Tap<FTEContentView>();
        return visit.See<GVGAttackResultView>(120).Wait(1).Tap("CloseResult").WaitFor("@fte.war.potion").Wait(3);
    }

    private static void EndDrill(Visit visit)
    {
        visit.Tap<FTEContentView>().WaitFor("@fte.war.storm").Wait(1).Tap<FTEContentView>().See<GVGAttackResultView>().Wait(1.5f).Tap("CloseResult");
        Read(visit, "@fte.war.done").See<GuildMainView>();
    }

    private static Visit Read(Visit visit, string text) => visit.WaitFor(text).Wait(5).Tap(text);

    private static void Attack(Visit visit)
    {
        Enemy(visit);
        visit.Tap(() => visit.Find<GvGPlayerSlot>().texIcon).See<VersusAnimView>().Menu("battle").See<PlayerFightingPanelView>();
    }

    private static Visit Finish(Visit visit) => BossFightStops.Skip(visit).Tap("@battle.continue").See<GVGAttackResultView>();
}
