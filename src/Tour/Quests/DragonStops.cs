namespace Tour.Quests;

public sealed class DragonStops
{
    private const float LongestBattle = 600;

    [Stop("dragons.map")]
    private static void OnMap(Visit visit) => QuestStops.Focus(visit, MapKinds.DragonNest);

    [Stop("dragons")]
    private static void Nest(Visit visit) => QuestStops.TapPlace(visit, MapKinds.DragonNest).See<DragonNestItem>().Wait(1);

    [Stop("dragons.record")]
    private static void Record(Visit visit)
    {
        Nest(visit);
        visit.Tap(() => visit.Find<DragonNestItem>().buttonChanllenge).See<VersusAnimView>().Wait(2.5f).Menu("battle");
        visit.See<BossFightingPanelView>().Wait(1).Tap(() => visit.Find<BossFightingPanelView>().btnMultiSkip);
        visit.WaitFor("@battle.continue", LongestBattle).Tap("@battle.continue").WaitFor("@dragon.result.record").Wait(1);
    }

    [Stop("dragons.result")]
    private static void Result(Visit visit)
    {
        Record(visit);
        visit.Tap("@common.ok").See<DragonNestResultView>();
    }
}
