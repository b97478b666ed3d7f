using LocalServer.Players;
using LocalServer.Siege;
using Tour.Battle;
using Tour.Guild;

namespace Tour.Siege;

public sealed class SiegeStops
{
    private const string Hostile = "castle.hostile", Combat = "castle.combat", Owned = "castle.owned";
    private const int MapLesson = 114;

    [Stop("siege.story")]
    private static void Story(Visit visit) => visit.Menu("siege").See<CastleStory>().Wait(1);

    [Stop("siege.story.tale")]
    private static void Tale(Visit visit) => visit.Menu("siege").See<CastleStory>().Tap("Next");

    [Stop("siege.story.rules")]
    private static void Rules(Visit visit) => visit.Menu("siege").See<CastleStory>().Tap("Next").Tap("Next").See<CastleStoryDetails>();

    [Stop("siege.map")]
    private static void Route(Visit visit) => Aim(visit, "203");

    [Stop("siege.ranking")]
    private static void Ranking(Visit visit) => Map(visit).Menu("rank").See<CastlePlayerRankingItem>().Wait(0.5f);

    [Stop("siege.ranking.guilds")]
    private static void Guilds(Visit visit)
    {
        Ranking(visit);
        visit.Tap(() => visit.Find<CastlePVPRankingDialog>().tabList.Object.GetAll<UITab>()[1]).Wait(0.5f);
    }

    [Stop("siege.march")]
    private static void March(Visit visit)
    {
        visit.Given(player => LocalServer.Siege.Marches.March.Of(player).StepTowards(101));

        // Whatever the dice say, no rival shows up.
        visit.Server.Trouble.Change("CastleService.move", reply => reply.Remove("newSelf"));
        SetOff(visit, "101").Menu("march").Film(3).Wait(1);
    }

    [Stop("siege.encounter")]
    private static void Encounter(Visit visit) => Bar(SetOff(visit, "401")).Menu("march").See<BossAppearance>()
        .LeaveBy(() => visit.See<VersusAnimView>().Wait(3).Back().See<CastleMarchingView>().Wait(4));

    [Stop("siege.encounter.won")]
    private static void EncounterWon(Visit visit) =>
        Fight(Bar(SetOff(visit, "401")).Menu("march")).See<CastleMarchingView>().Wait(5);

    [Stop("siege.minimap")]
    private static void Minimap(Visit visit) => SetOff(visit, "401").Menu("map").Tap<CastleMinimapItem>(item => item.CastleID == "202").Wait(0.5f)
        .LeaveBy(() => visit.Tap(() => visit.Find<CastleMinimap>().okBtn).Wait(4)
        .WaitFor(() => visit.Find<CastleMarchingView>().castleName.Text == CastleNames.GetCastleName(202)));

    [Stop("castle.hostile", Moment = Hostile)]
    private static void Peace(Visit visit) => Enter(visit);

    [Stop("castle.protected", Moment = Hostile)]
    private static void Protected(Visit visit) =>
        Enter(visit.Given(player => SiegeMoments.Here(player).Become(LocalServer.Siege.Castles.CastleStatus.Protection, player.Now)));

    [Stop("castle.declared", Moment = Hostile)]
    private static void Declared(Visit visit) =>
        Enter(visit).Tap("Declare").WaitFor(() => !visit.Find<CastleEnterStateView>().declareView.Active).Wait(1);

    [Stop("castle.walls", Moment = Combat)]
    private static void Walls(Visit visit) => Enter(visit);

    [Stop("siege.lesson.march", GoesHome = false)]
    private static void MarchLesson(Visit visit) => SetOff(Untaught(visit, 115), "101").WaitFor("@fte.siege.march");

    [Stop("castle.lesson", Moment = Combat, GoesHome = false)]
    private static void BattleLesson(Visit visit) => Enter(Untaught(visit, 116)).WaitFor("@fte.siege.battle");

    [Stop("castle.difficulty", Moment = Combat)]
    private static void Difficulty(Visit visit) =>
        Fight(Enter(visit).Tap("Gate").Tap("Easy")).Wait(1).Tap("Gate").See<CastleSelectDifficultView>().Wait(1);

    [Stop("castle.guards", Moment = "castle.guards")]
    private static void Guards(Visit visit) => Fight(Enter(visit).Tap("Garrison")).See<CastleEnterStateView>().Wait(1);

    [Stop("castle.lord", Moment = "castle.lord")]
    private static void Lord(Visit visit) => Enter(visit).Tap("Lord").See<BossOption>().Wait(1);

    /// <summary>A won fight, after which he still lives.</summary>
    [Stop("castle.lord.wounded", Moment = "castle.lord")]
    private static void Wounded(Visit visit)
    {
        Lord(visit);
        visit.Tap("Level1").See<ShowBattleResult>(600).Wait(1).LeaveBy(() => visit.See<BossOption>(60));
    }

    [Stop("castle.taken", Moment = "castle.lord")]
    private static void Taken(Visit visit)
    {
        Lord(visit);
        RaidStops.FightToTheEnd(visit.Given(player => SiegeMoments.Here(player).War!.Lord.Health = 1)).See<CastleClaimView>(60).Wait(1);
    }

    [Stop("castle.votes", Moment = "castle.claiming")]
    private static void Votes(Visit visit) => Enter(visit).Tap("Claim").See<CastleClaimItem>();

    [Stop("castle.own", Moment = Owned)]
    private static void Own(Visit visit) => Enter(visit);

    [Stop("castle.defended", Moment = Owned)]
    private static void Defended(Visit visit) => Enter(visit.Given(player =>
    {
        var castle = SiegeMoments.Here(player);
        castle.Declare(clan: 3, strength: 5000, zeal: 1, player.Now);
        castle.Until = player.Now;
    }));

    [Stop("castle.held", Moment = Combat)]
    private static void Held(Visit visit) => Map(visit).Given(player => SiegeMoments.Here(player).Until = player.Now + 10)
        .Menu("castle_worldmap_enter").WaitFor("@castle.mfte.loseWave1", 30).Wait(0.5f);

    [Stop("siege.lesson")]
    private static void Lesson(Visit visit) => Map(visit.Given(player => player.Section<Profile>().LaterTutorial = new string('1', MapLesson - 100)))
        .WaitFor("@fte.siege.world_map").Wait(3).LeaveBy(() => visit.Game.Tap(new System.Numerics.Vector2(Screen.Width / 2f, Screen.Height / 2f)));

    [Stop("castle.build", Moment = Owned)]
    private static void Build(Visit visit) => Enter(visit).Tap("Troops").Wait(0.5f).Tap("Build").Wait(2);

    [Stop("castle.garrison", Moment = Owned)]
    private static void Garrison(Visit visit) =>
        Enter(visit).Tap("Garrison").Wait(0.5f).Tap("Guard").Wait(0.5f).Tap("Garrison").WaitFor("@castle.garrison.thisPlace").Wait(0.5f);

    [Stop("castle.summary")]
    private static void Summary(Visit visit) => Map(visit).Send(ApplicationFacade.MODULE_CASTLE_BATTLE_RESULT, new CastleBattleResultVO
    {
        castleId = 201, success = true, ownClan = 1, rank = 2, attackers = 9, defenders = 4, guardsStatus = 37, lordStatus = 0, wallStatus = 100,
        wallTime = "08:12", guardsTime = "05:40", lordProgress = "100%", combatTime = "21:30",
        topPlayerInfo = [new() { ownClan = 1, pvp = 420, cardData = PlayerInfoProxy.GetPlayerInfo()!.leaderCard }],
        extra = [new() { type = (int)GoodsType.Value, subtype = (int)PlayerValue.Wood, count = 40 }],
    }).See<CastleBattleResultView>().Wait(0.5f);

    private static Visit Map(Visit visit) => visit.Menu("siege").See<CastleStory>().Wait(0.5f).Tap("CloseStory").Wait(1);

    private static Visit Aim(Visit visit, string castleId)
    {
        Map(visit).Find<CastleWorldMapView>()
            .FocusOn(CastleSiegeProxy.castleSiegeDataPack!.Find(castleId)!.Place() + new System.Numerics.Vector2(-150, -150));
        return visit.Wait(0.2f).Tap<Castle>(castle => castle.Id == castleId).Wait(0.5f);
    }

    private static Visit SetOff(Visit visit, string castleId) =>
        Aim(visit, castleId).Menu("castle_worldmap_march").See<CastleMarchingView>().Wait(2.5f);

    private static Visit Untaught(Visit visit, int stage) =>
        visit.Given(player => player.Section<Profile>().LaterTutorial = new string('1', stage - 100).PadRight(stage - 99, '0').PadRight(100, '1'));

    private static Visit Enter(Visit visit) => Map(visit).Menu("castle_worldmap_enter").See<CastleEnterStateView>().Wait(1);

    /// <summary>The weakest inhabitant bars the next step.</summary>
    private static Visit Bar(Visit visit) => visit.Given(player =>
        LocalServer.Siege.Marches.March.Of(player).Rival = LocalServer.People.Rivals.Near(player, strength: 1000)[0].Uid);

    /// <summary>From the versus screen through a battle and its result.</summary>
    private static Visit Fight(Visit visit) =>
        BossFightStops.Skip(visit.See<VersusAnimView>().Wait(3).Menu("battle").See<PlayerFightingPanelView>().Wait(1)).Tap("@battle.continue")
            .See<PVPResultViewNew>().Wait(2).Back();
}
