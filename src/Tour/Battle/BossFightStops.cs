using System.Text.Json.Nodes;
using LocalServer.Battle;
using LocalServer.Players;
using LocalServer.Quests;

namespace Tour.Battle;

public sealed class BossFightStops
{
    private const int Weak = 1500;
    private const int Overwhelming = 400_000;
    private const int ResultLesson = 4;
    private const int CardShards = 10064;
    private const float LongestBattle = 600;

    /// <summary>Opens the versus screen of a boss that the player has just found.</summary>
    public static Visit Meet(Visit visit, Boss boss)
    {
        boss.Place = "0_0_1";
        visit.Given(player => player.Section<BossList>().Meet(player, boss)).See<HomePanelView>();
        return visit.Send(BossFightCommand.BOSS_FIGHT_COMMAND, new BossFightVO { bossData = new() { battleId = boss.Id }, bossSrc = "bossList" })
            .See<VersusAnimView>();
    }

    /// <summary>Skips the running battle and waits for its banner.</summary>
    public static Visit Skip(Visit visit) => visit.Tap("Skip").WaitFor("@battle.continue", LongestBattle);

    /// <summary>Wins a battle at once.</summary>
    public static Visit Win(Visit visit) => Skip(Fight(visit, Weak));

    [Stop("versus.boss")]
    private static void Versus(Visit visit) => Meet(visit, Boss.Of(kind: 7003, level: 12, strength: 9000)).Film(2.4f).Wait(1);

    [Stop("versus.tired")]
    private static void Tired(Visit visit)
    {
        visit.Given(player => player.Pay(Goods.Of(PlayerValue.Mana, player.Section<Purse>().Count(player, (int)PlayerValue.Mana) - 3)));
        Meet(visit, Boss.Of(kind: 7003, level: 12, strength: 9000)).Wait(3).Menu("battle").See<UseItemPromptView>().Wait(1);
    }

    [Stop("versus.first", Player = StartingState.Settled)]
    private static void First(Visit visit) =>
        visit.Send(ApplicationFacade.GET_BOSS_LIST).See<BossListItemView>().Wait(1)
            .Tap(() => visit.Find<BossListItemView>().btn_battle).See<VersusAnimView>().Wait(3);

    [Stop("battle.first", Player = StartingState.Settled)]
    private static void FirstToItsEnd(Visit visit)
    {
        First(visit);
        visit.Menu("battle").WaitFor("@battle.continue", LongestBattle).Tap("@battle.continue").Wait(3)
            .LeaveBy(() => visit.Send(ApplicationFacade.MENU_OPTION_GO_HOME));
    }

    [Stop("versus.mutated")]
    private static void Mutated(Visit visit)
    {
        var boss = Boss.Of(kind: 7012, level: 30, strength: 30_000);
        boss.Mutation = 3;
        Meet(visit, boss).Wait(4);
    }

    [Stop("battle.boss")]
    private static void Rounds(Visit visit) => Fight(visit, strength: 20_000).Wait(1.5f).Film(12, frames: 24).LeaveBy(() => Leave(visit));

    [Stop("battle.boss.strikes")]
    private static void Strikes(Visit visit) =>
        Fight(visit, strength: 60_000)
            .WaitFor(() => visit.Find<BossForce>().ani.IsPlaying("BossAttack"), LongestBattle).Film(2.4f).LeaveBy(() => Leave(visit));

    [Stop("battle.boss.hit")]
    private static void Hit(Visit visit) =>
        Fight(visit, strength: 60_000)
            .WaitFor(() => visit.Find<BossForce>().ani.IsPlaying("BossDefend"), LongestBattle).Film(0.4f).LeaveBy(() => Leave(visit));

    [Stop("battle.boss.skill")]
    private static void Skill(Visit visit) => Fight(visit, strength: 60_000)
        .WaitFor(() => World.Root.GetAll<ArmySkill>().Exists(banner => banner.lb_name?.Object.Shown == true), LongestBattle)
        .Wait(0.6f).LeaveBy(() => Leave(visit));

    [Stop("battle.dragon")]
    private static void Dragon(Visit visit)
    {
        visit.Server.Trouble.Change("PVEService.battle", reply => reply["battle"]!["dragonInfo"] = new JsonObject { ["highCnt"] = 7, ["vsCnt"] = 3 });
        Fight(visit, Overwhelming).Wait(1).LeaveBy(() => Leave(visit));
    }

    [Stop("battle.lesson")]
    private static void Lesson(Visit visit)
    {
        Skip(Fight(visit, Overwhelming));
        FTEProxy.currFteFlag &= ~(1 << ResultLesson);
        ProxyManager.GetProxy<FTEProxy>()!.UpdateActive(FTEProxy.currFteFlag, FTEProxy.curFteEx);
        visit.Tap("@battle.continue").WaitFor("@fte.battle.won").Wait(1).LeaveBy(() =>
        {
            visit.Tap("@fte.battle.won").WaitFor("@fte.battle.wounds").Tap("@fte.battle.wounds");
            visit.WaitFor(() => FTEProxy.IsStageComplete(ResultLesson)).Menu("ok").Tap("@common.cancel");
        });
    }

    [Stop("battle.boss.tip")]
    private static void Tip(Visit visit) => FightWithDots(visit, Overwhelming).Wait(0.9f).LeaveBy(() => Leave(visit.Tap("TipOk")));

    [Stop("battle.boss.dots")]
    private static void Dots(Visit visit) =>
        FightWithDots(visit, Overwhelming).Tap("TipOk")
            .WaitFor(() => visit.Find<DotsController>().dots.Exists(dot => dot.IsRunning), LongestBattle).Wait(0.3f)
            .LeaveBy(() => Leave(visit));

    [Stop("battle.victory")]
    private static void Victory(Visit visit) => Fight(visit, Weak).Tap("Skip").Wait(1.4f).Film(2).LeaveBy(() => Leave(visit, skips: false));

    [Stop("battle.defeat")]
    private static void Defeat(Visit visit) => Skip(Fight(visit, Overwhelming)).Wait(1).LeaveBy(() => Leave(visit, skips: false));

    [Stop("battle.result")]
    private static void Result(Visit visit)
    {
        // New cards have stops of their own.
        visit.Server.Trouble.Change("PVEService.battle", reply => reply["rewards"]!["drop"]!.AsObject().Remove("cardList"));
        Skip(FightWithDots(visit, strength: 12_000).Tap("TipOk")).Tap("@battle.continue").See<PvEResult>().Wait(1.5f);
    }

    [Stop("battle.result.loot")]
    private static void Loot(Visit visit)
    {
        Goods[] found = [Goods.Card(61), Goods.Item(1), Goods.Item(3, 2)];
        JsonObject? drop = null;
        visit.Given(player =>
        {
            player.Give(found);
            drop = Spoils.Drop(player, found);
        });
        visit.Server.Trouble.Change("PVEService.battle", reply => reply["rewards"]!["drop"] = drop!.DeepClone());
        Win(visit).Tap("@battle.continue").See<GetNewCardView>().Wait(3).Back().See<PvEResult>().Wait(1.5f);
    }

    [Stop("battle.result.lost")]
    private static void Lost(Visit visit) =>
        Skip(Fight(visit, Overwhelming)).Tap("@battle.continue").See<PvEResult>().Wait(1.5f).LeaveBy(() => visit.Menu("ok").Tap("@common.cancel"));

    private static Visit FightWithDots(Visit visit, int strength) => Fight(visit, strength, CardShards).See<CombatTip>();

    private static Visit Fight(Visit visit, int strength, int scoreItem = 0)
    {
        var boss = Boss.Of(kind: 7003, level: 12, strength);
        boss.ScoreItem = scoreItem;
        return Meet(visit, boss).Wait(2.5f).Menu("battle").See<BossFightingPanelView>();
    }

    private static void Leave(Visit visit, bool skips = true) =>
        (skips ? Skip(visit) : visit).Tap("@battle.continue").Wait(1).Send(ApplicationFacade.MENU_OPTION_GO_HOME);
}
