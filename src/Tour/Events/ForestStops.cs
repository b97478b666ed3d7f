using Tour.Battle;

namespace Tour.Events;

public sealed class ForestStops
{
    private const string Exploring = "forest.exploring";

    private static Visit Open(Visit visit) => visit.Tap<HomeEventInfo>(icon => icon.eventInfo?.eventType == 3).Wait(2);

    private static Visit TakeGift(Visit visit) => visit.OpenGift().WaitFor("@gift.tap.close").Back();

    private static Visit Camps(Visit visit) => Open(visit).Menu("find").See<MagicForestBattleView>().Wait(1);

    [Stop("forest", Moment = "forest")]
    private static void Entrance(Visit visit) => Open(visit).Tap("TurnRight").WaitFor("@enchanted_forest.title.02");

    [Stop("forest.setout", Moment = "forest")]
    private static void SetOut(Visit visit) =>
        Open(visit).Menu("forest").See<DeckManagerPanelView>().Wait(1).Back().See<MagicForestEntranceView>().Wait(1)
            .Menu("forest").Tap("@common.ok").See<MagicForestExploreView>().Wait(1);

    [Stop("forest.basket", Moment = Exploring)]
    private static void Basket(Visit visit) => Open(visit).Menu("claim").See<TotalListView>().Wait(1);

    [Stop("forest.camps", Moment = Exploring)]
    private static void RaidGround(Visit visit) => Camps(visit);

    [Stop("forest.rival", Moment = Exploring)]
    private static void Rival(Visit visit) => Camps(visit).Tap("Camp1").WaitFor("@enchanted_forest.raid.go").Wait(1);

    [Stop("forest.raided", Moment = Exploring)]
    private static void Raided(Visit visit)
    {
        // There is something to carry off, however the battle goes.
        visit.Server.Trouble.Change("ForestCollectService.battle", reply => reply["reward"] = "1_10181:3");
        Rival(visit);
        BossFightStops.Skip(visit.Tap("Raid").See<PlayerFightingPanelView>()).Tap("@battle.continue");
        TakeGift(visit).See<MagicForestBattleView>().Wait(1);
    }

    [Stop("forest.finished", Moment = "forest.finished")]
    private static void Finished(Visit visit) => Open(visit).WaitFor("@enchanted_forest.description.19");

    [Stop("forest.claimed", Moment = "forest.finished")]
    private static void Claimed(Visit visit) => TakeGift(Open(visit).Menu("claim")).See<MagicForestEntranceView>().Wait(1);
}
