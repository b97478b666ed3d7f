using System.Text.Json.Nodes;
using LocalServer.Players;
using LocalServer.Quests;
using LocalServer.Quests.CityEvents;

namespace Tour.Quests;

public sealed class QuestStops
{
    private const int EvolveLesson = 2;

    [Stop("quest.modes", Player = StartingState.Settled)]
    private static void Modes(Visit visit) => Map(visit).Menu("questModeNightmare").See<QuestModeSelection>();

    [Stop("quest.map.new", Player = StartingState.Settled)]
    private static void FirstMap(Visit visit) => Map(visit);

    /// <summary>Whatever runs on the map, the next town is in sight.</summary>
    [Stop("quest.map.new.fair", Player = StartingState.Settled, Moment = CityEvent.SecondDay)]
    private static void FirstMapAtTheFair(Visit visit) => Map(visit);

    [Stop("quest.map.locked", Player = StartingState.Settled)]
    private static void Locked(Visit visit) => Map(visit).Tap<MapListItemView>(item => item.questMapVO?.id == "0_2").See<ConfirmDialogView>();

    [Stop("quest.map")]
    private static void WorldMap(Visit visit) => Map(visit);

    [Stop("quest.map.nightmare")]
    private static void Nightmare(Visit visit) => Map(visit).Menu("questModeNightmare").Wait(2);

    [Stop("quest.map.features")]
    private static void Features(Visit visit)
    {
        visit.Server.Trouble.Change("QuestService.getMaps", reply =>
        {
            JsonNode[] cities = [.. reply["maps"]!.AsArray().Take(8).Select(city => city!.DeepClone())];
            reply["maps"] = new JsonArray(cities);
            var tower = MapSite.Add(reply, MapKinds.BossTower, "1", "bossTower.rules.title")["extraMapInfo"]!;
            (tower["starCount"], tower["starTotal"]) = (12, 30);
            var guild = MapSite.Add(reply, MapKinds.Guild, "raid", "");
            (guild["imageType"], guild["bossStatus"]) = (1, 1);
            guild["crest"] = new JsonObject { ["crestStyleId"] = 1, ["crestEmblem"] = 1, ["crestBaseColor"] = 1, ["crestPrimaryColor"] = 9 };
        });
        Map(visit).Drag("@quest.map.name.0_0", new Vector2(-230, 0)).Wait(1);
    }

    [Stop("quest.areas")]
    private static void Areas(Visit visit) => Open(visit, "0_0");

    [Stop("quest.areas.reward")]
    private static void Reward(Visit visit)
    {
        Areas(visit);
        visit.Tap("claimButton").WaitFor("@quest.completionReward.claimed2");
    }

    [Stop("quest.areas.lair")]
    private static void Lair(Visit visit) => Open(visit.Given(player => WalkTo(player, "0_2_2", steps: 0)), "0_2");

    [Stop("quest.areas.walked")]
    private static void Walked(Visit visit) => Open(visit, "0_2");

    [Stop("quest.areas.nightmare")]
    private static void NightmareAreas(Visit visit)
    {
        Nightmare(visit);
        visit.Tap<MapListItemView>(item => item.questMapVO?.id == "2_4").See<AreaListItemView>();
    }

    /// <summary>Of somebody who has come to the last of them.</summary>
    [Stop("quest.map.nightmare.last")]
    private static void LastNightmare(Visit visit) => Nightmare(visit.Given(player => Dream(player, "2_7_2", steps: 0)));

    [Stop("quest.areas.nightmare.last")]
    private static void LastNightmareAreas(Visit visit)
    {
        LastNightmare(visit);
        visit.Tap<MapListItemView>(item => item.questMapVO?.id == "2_7").See<AreaListItemView>();
    }

    /// <summary>Its keeper speaks before it fights.</summary>
    [Stop("quest.talk.nightmare")]
    private static void LastKeeper(Visit visit)
    {
        Nightmare(visit.Given(player => Dream(player, "2_7_3", steps: 29)));
        visit.Tap<MapListItemView>(item => item.questMapVO?.id == "2_7").Tap<AreaListItemView>().See<QuestingView>().Wait(1);
        visit.Menu("normal").See<NpcDialogView>().Wait(3).LeaveBy(() => visit.Tap("@common.ok"));
    }

    [Stop("quest.walk")]
    private static void Walk(Visit visit) => Enter(visit, "0_1").Wait(1);

    [Stop("quest.walk.indoors")]
    private static void Indoors(Visit visit) => Enter(visit, "0_3").Wait(1);

    [Stop("quest.walk.moor")]
    private static void Moor(Visit visit) => Enter(visit, "0_2").Wait(1);

    [Stop("quest.walk.snow")]
    private static void Snow(Visit visit) => Enter(visit, "0_6").Wait(1);

    [Stop("quest.talk", Player = StartingState.Settled)]
    private static void Talk(Visit visit) =>
        Enter(visit, "0_0").Wait(1).Menu("normal").Film(2).See<NpcDialogView>().Wait(3).LeaveBy(() => visit.Tap("@common.ok"));

    [Stop("quest.boss", Player = StartingState.Settled)]
    private static void Keeper(Visit visit)
    {
        Enter(visit.Given(player => WalkTo(player, "0_0_1", steps: 4)), "0_0").Menu("normal").Tap("@common.ok");
        visit.See<BossAppearance>().Film(2).See<VersusAnimView>().Wait(3);
    }

    [Stop("quest.lesson", Player = StartingState.Settled)]
    private static void Lesson(Visit visit)
    {
        visit.Given(player =>
        {
            WalkTo(player, "0_1_0", steps: 2);
            player.Section<Profile>().Tutorial &= ~(1 << EvolveLesson);
        });
        // The lesson waits until a card that was found on the same step has been met.
        visit.Server.Trouble.Change("QuestService.move", reply =>
            reply["drop"]!["cardList"] = RewardRecord.Set(visit.Server.World, [Goods.Card(105)])["card"]!.DeepClone());
        Enter(visit, "0_1").Menu("normal").See<NpcDialogView>().Tap("@common.ok").See<GetNewCardView>().WaitFor("@card.new.tip").Back();
        visit.WaitFor("@fte.evolve.pair").Wait(1).LeaveBy(() =>
        {
            visit.Tap(() => visit.Find<FTEContextView>().OKButton).WaitFor("@fte.evolve.where").Tap("@fte.evolve.where");
            visit.WaitFor(() => FTEProxy.IsStageComplete(EvolveLesson));
        });
    }

    [Stop("quest.finished", Player = StartingState.Settled)]
    private static void Finished(Visit visit)
    {
        visit.Server.Trouble.Change("QuestService.move", reply => (reply["isMapFinal"], reply["drop"]) = (true, null));
        Enter(visit.Given(player => WalkTo(player, "0_0_0", steps: 3)), "0_0").Menu("normal");
        visit.WaitFor(() => visit.Find<QuestingView>().stageComplete.Active).Wait(0.3f).LeaveBy(() => visit.See<MapListItemView>());
    }

    [Stop("quest.bosses", Player = StartingState.Settled)]
    private static void Bosses(Visit visit)
    {
        Map(visit.Given(player => player.Section<BossList>().Meet(player, Quest.Named("0_1_0").BossOf(7003))));
        visit.Menu("bossList").See<BossListItemView>().Wait(1);
    }

    /// <summary>Finishes all quests before this one, and takes this many of its steps.</summary>
    public static void WalkTo(Player player, string questId, int steps)
    {
        var log = player.Section<QuestLog>();
        foreach (var quest in Quest.All.TakeWhile(quest => quest.Id != questId))
            log.Quests[quest.Id] = new QuestState { Steps = quest.Steps, IsFinished = true };
        foreach (var quest in Quest.All.SkipWhile(quest => quest.Id != questId))
            log.Quests.Remove(quest.Id);
        log.Quests[questId] = new QuestState { Steps = steps };
    }

    /// <summary>The same in a nightmare, at a level that opens them all.</summary>
    private static void Dream(Player player, string questId, int steps)
    {
        player.Give(Goods.Of(PlayerValue.Level, 70));
        WalkTo(player, questId, steps);
    }

    /// <summary>From home to the world map, with a mode's place in the middle, and a tap on it.</summary>
    public static Visit TapPlace(Visit visit, string mapType) =>
        Focus(visit, mapType).Tap<MapListItemView>(item => item.questMapVO?.mapType == mapType);

    /// <summary>From home to the world map.</summary>
    public static Visit Map(Visit visit) => visit.Menu("questModeNormal").See<MapListItemView>().Wait(2);

    /// <summary>From home to the world map, with the place of this type in its middle.</summary>
    public static Visit Focus(Visit visit, string mapType)
    {
        visit.Wait(0.1f);
        QuestProxy.Instance?.GetMaps(mapType);
        return visit.See<MapListItemView>().Wait(2);
    }

    /// <summary>Centres the city first, for a narrow window may not show it.</summary>
    private static Visit Open(Visit visit, string city)
    {
        Map(visit).Send(
            ApplicationFacade.ON_FOCUS_CITY_ON_MAP, new OpenModuleWithParameterVO(ApplicationFacade.FOCUS_CITY_ON_MAP, "questmap_" + city));
        return visit.Wait(2).Tap<MapListItemView>(item => item.questMapVO?.id == city).See<AreaListItemView>();
    }

    private static Visit Enter(Visit visit, string city) => Open(visit, city).Tap<AreaListItemView>().See<QuestingView>();
}
