using LocalServer.Quests.CityEvents;

namespace Tour.Quests;

public sealed class CityEventStops
{
    [Stop("cityEvent.map", Moment = CityEvent.SecondDay)]
    private static void OnMap(Visit visit) => QuestStops.Focus(visit, MapKinds.CityEvent);

    [Stop("cityEvent", Moment = CityEvent.SecondDay)]
    private static void Areas(Visit visit) => Open(visit, score: 1300);

    [Stop("cityEvent.rewards", Moment = CityEvent.SecondDay)]
    private static void Rewards(Visit visit) => Open(visit, score: 420).Tap("@cityevent.rewards").See<PVPRewardDialog>().Wait(1);

    [Stop("cityEvent.ranking", Moment = CityEvent.SecondDay)]
    private static void Ranking(Visit visit) => Open(visit, score: 420).Menu("get_city_event_leadboard").See<CastlePVPRankingDialog>().Wait(1);

    [Stop("cityEvent.guilds", Moment = CityEvent.SecondDay)]
    private static void Guilds(Visit visit)
    {
        Ranking(visit);
        visit.Tap("GuildTab").Wait(1);
    }

    [Stop("cityEvent.walk", Moment = CityEvent.SecondDay)]
    private static void Walk(Visit visit) => Open(visit, score: 1300).Tap<AreaListItemView>().See<QuestingView>().Wait(1.5f);

    [Stop("cityEvent.grade", Moment = CityEvent.SecondDay)]
    private static void Grade(Visit visit)
    {
        visit.Server.Trouble.Change("CityEventService.move", reply => (reply["drop"]!["cardList"], reply["drop"]!["bossList"]) = (null, null));
        Open(visit, score: 499).Tap<AreaListItemView>().See<QuestingView>().Wait(1.5f).Menu("normal").Film(3).See<TierGachaRewardDialog>().Wait(1);
    }

    [Stop("sweep", Moment = CityEvent.SecondDay)]
    private static void Plans(Visit visit) =>
        Open(visit, score: 420).Tap("@quest.areas.sweep").Tap<CityEventSweepItem>(row => row.id == 4).Wait(1);

    [Stop("sweep.running", Moment = CityEvent.SecondDay)]
    private static void Running(Visit visit)
    {
        Plans(visit);
        visit.Menu("sweep_start").Wait(32);
    }

    [Stop("sweep.stop", Moment = CityEvent.SecondDay)]
    private static void Stop(Visit visit)
    {
        Running(visit);
        visit.Menu("sweep_stop").See<CityEventSweepStopView>().Wait(1);
    }

    [Stop("sweep.over", Moment = CityEvent.SecondDay)]
    private static void Over(Visit visit)
    {
        Stop(visit);
        visit.Tap("@common.ok").WaitFor("@ce.rush.finish").Wait(1);
    }

    private static Visit Open(Visit visit, int score) =>
        QuestStops.TapPlace(visit.Given(player => CityEvent.Running(player)!.Earn(score)), MapKinds.CityEvent).See<CityEventAreaItemView>().Wait(1);
}
