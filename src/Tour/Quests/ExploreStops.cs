using LocalServer.Quests;
using LocalServer.Quests.Explorations;

namespace Tour.Quests;

public sealed class ExploreStops
{
    [Stop("explore")]
    private static void Areas(Visit visit) => Open(visit);

    [Stop("explore.plans")]
    private static void Plans(Visit visit) => Open(visit).Tap("@quest.map.name.0_3").See<QuestAutoExplorePlanItem>();

    [Stop("explore.start")]
    private static void Start(Visit visit)
    {
        Plans(visit);
        visit.Tap<QuestAutoExplorePlanItem>().Tap("@common.ok").Wait(7);
    }

    [Stop("explore.log")]
    private static void Log(Visit visit) => Resume(visit, steps: 16, secondsAgo: 1380).Tap("@ga.wheelwar.button.preview").Wait(7);

    [Stop("explore.ended")]
    private static void Ended(Visit visit) => Resume(visit, steps: 20, secondsAgo: 2000);

    [Stop("explore.finds")]
    private static void Finds(Visit visit) => Resume(visit, steps: 20, secondsAgo: 2000).Tap("0:00:00").See<RewardsModule>().Wait(1);

    private static Visit Open(Visit visit) => QuestStops.Map(visit).Menu("quest_auto_explore").See<QuestAutoExploreAreaItem>().Wait(1);

    private static Visit Resume(Visit visit, int steps, int secondsAgo) => Open(visit.Given(player =>
    {
        var exploration = player.Section<Explorer>().Present = Exploration.Begin(player, Quest.Named("0_3_4"), ExplorePlan.All[0]);
        exploration.Start -= secondsAgo;
        while (exploration.Steps < steps)
            exploration.Step(player);
    }));
}
