using LocalServer.Towers.WorldBosses;
using Tour.Battle;
using Tour.Quests;

namespace Tour.Towers;

public sealed class WorldBossStops
{
    private const string Hunting = "worldBoss.hunt";

    [Stop("worldboss.areas", Moment = Hunting)]
    private static void Areas(Visit visit) => City(visit);

    [Stop("worldboss.walk", Moment = Hunting)]
    private static void Walk(Visit visit) =>
        City(visit).Tap<AreaListItemView>().See<QuestingView>().Wait(1).Menu("normal").Wait(1.2f).LeaveBy(() => visit.Wait(8));

    [Stop("worldboss.awake", Moment = Hunting)]
    private static void AllAwake(Visit visit)
    {
        visit.Given(player =>
        {
            for (int finds = 1; finds < 3; finds++)
                Hunt.Begin(player, HuntingGround.All[0]);
        });
        City(visit).Tap<AreaListItemView>().See<QuestingView>().Wait(1);
    }

    [Stop("worldboss.found", Moment = Hunting)]
    private static void Found(Visit visit)
    {
        bool isFound = false;
        visit.Server.Trouble.Change("WorldBossService.move", reply => isFound = reply["drop"]!["bossList"] != null);
        City(visit).Tap<AreaListItemView>().See<QuestingView>().Wait(1);
        while (!isFound)
            visit.Menu("normal").Wait(8);
        BossFightStops.Skip(visit.See<VersusAnimView>().Wait(3).Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE))
            .Tap("@battle.continue").See<QuestingView>().Wait(2).Menu("worldBossList").See<WorldBossItem>().Wait(1);
    }

    [Stop("worldboss.ranking", Moment = Hunting)]
    private static void Ranking(Visit visit) => City(visit).Tap("@worldBoss.details.rewards").See<RankingRow>().Wait(1);

    [Stop("worldboss", Moment = Hunting)]
    private static void Finds(Visit visit) => Lists(visit);

    [Stop("worldboss.help", Moment = Hunting)]
    private static void Help(Visit visit) => Lists(visit).Menu("help").Wait(1);

    [Stop("worldboss.world", Moment = Hunting)]
    private static void Public(Visit visit) => Lists(visit).Tap("@worldBoss.tab.world").Wait(1);

    [Stop("worldboss.joined", Moment = Hunting)]
    private static void Empty(Visit visit) => Lists(visit).Tap("@worldBoss.tab.joined").WaitFor("@worldBoss.empty.joined");

    [Stop("worldboss.release", Moment = Hunting)]
    private static void Release(Visit visit) => Lists(visit).Tap("Release").Tap("ToWorld").Wait(0.5f);

    [Stop("worldboss.search", Moment = Hunting)]
    private static void Search(Visit visit)
    {
        int code = Lists(visit).Find<WorldBossItem>().data.code;
        var pad = visit.Menu("search").Wait(0.5f).Find<NumberKeyboard>();
        foreach (char digit in Utils.IntToString(code))
            visit.Tap(() => pad.objNums[digit - '0']);
        visit.Tap(() => pad.objConfirm).WaitFor(() => visit.Find<WorldBossSearch>().worldBossItem.data.code == code).Wait(1);
    }

    [Stop("worldboss.rewards", Moment = Hunting)]
    private static void Rewards(Visit visit) => Lists(visit).Menu("world_boss_rewards").WaitFor("@worldBoss.button.claimAll").Wait(1);

    [Stop("worldboss.claim", Moment = Hunting)]
    private static void Claim(Visit visit) => Lists(visit).Menu("world_boss_rewards").Tap("Claim").See<TierGachaRewardDialog>().Wait(1);

    [Stop("worldboss.log", Moment = Hunting)]
    private static void Log(Visit visit) => Lists(visit).Menu("logs").WaitFor("@worldBoss.button.log")
        .Tap(() => visit.Find<WorldBossTable>().Object.GetAll<WorldBossItem>()[^1].buttonLog).See<WorldBossLog>().Wait(1);

    [Stop("worldboss.abyss", Moment = Hunting)]
    private static void Abyss(Visit visit) => Lists(visit).Menu("abyss").See<AbyssBossItem>().Wait(1);

    [Stop("worldboss.abyss.won", Moment = Hunting)]
    private static void Challenge(Visit visit)
    {
        Lists(visit).Menu("abyss").Tap("Challenge").See<VersusAnimView>().Wait(3).Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        BossFightStops.Skip(visit).Tap("@battle.continue").See<WorldBossItem>().Wait(1);
    }

    [Stop("worldboss.fight", Moment = Hunting)]
    private static void Fight(Visit visit) => Lists(visit).Tap("Fight").Tap("StartBattles").See<VersusAnimView>().Wait(3)
        .Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE).See<BossFightingPanelView>().Wait(3)
        .LeaveBy(() => BossFightStops.Skip(visit).Tap("@battle.continue"));

    [Stop("worldboss.battles", Moment = Hunting)]
    private static void Chooser(Visit visit) => Lists(visit).Tap("Fight").Tap("+").Tap("+").Wait(0.5f);

    [Stop("worldboss.auto", Moment = Hunting)]
    private static void Auto(Visit visit) => Lists(visit).Tap("Fight").Tap("+").Tap("StartBattles").See<CountDownView>().Wait(1.2f);

    private static Visit City(Visit visit) => QuestStops.TapPlace(visit, MapKinds.WorldBoss).See<WorldBossDetail>().Wait(1);

    private static Visit Lists(Visit visit) => City(visit).Menu("worldBossList").See<WorldBossItem>().Wait(4);
}
