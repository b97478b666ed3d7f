using LocalServer.Battle;

namespace Tour.Battle;

public sealed class PartyFightStops
{
    [Stop("versus.party")]
    private static void Versus(Visit visit)
    {
        Boss guarded = Boss.Of(kind: 7005, level: 10, StagedBattles.Strength);
        guarded.Guard = StagedBattles.Recruit(seed: 4, "The Toll Keepers");
        BossFightStops.Meet(visit, guarded).Wait(3);
    }

    [Stop("versus.clash")]
    private static void Clash(Visit visit)
    {
        Versus(visit);
        visit.Menu("battle").Film(2).See<PlayerFightingPanelView>().Wait(1).LeaveBy(() => Leave(visit));
    }

    [Stop("battle.parties")]
    private static void Rounds(Visit visit) => Play(visit, StagedBattles.Reply(StagedBattles.Duel(seed: 3))).Wait(1.5f).Film(12, frames: 24);

    [Stop("battle.series")]
    private static void Series(Visit visit) => Play(visit, StagedBattles.Series(seed: 1)).Wait(40);

    [Stop("battle.points")]
    private static void Points(Visit visit) => visit.Send(ApplicationFacade.PVP_BATTLE_RESULT_LOADED, ArenaResult()).See<PVPResultViewNew>().Wait(1.5f);

    [Stop("battle.points.castle")]
    private static void CastlePoints(Visit visit) => visit
        .Send(ApplicationFacade.CASTLE_SIEGE_ENCOUNTER_BATTLE_NPC_RESULT_LOADED, new CastleSiegeEncounterBattleVO
        {
            winner = BattleSides.Rival,
            thirdResult = [new() { type = "basePoint", point = 5 }, new() { type = "dominationPoints", point = 0 }, new() { point = 5 }],
        })
        .See<PVPResultViewNew>().Wait(1.5f).LeaveBy(() => visit.Send(ApplicationFacade.NOTIFICATION_CLOSE_PVP_RESULT));

    [Stop("replays.save")]
    private static void Save(Visit visit) =>
        BossFightStops.Win(visit).Tap("@battle.save").See<BattleReplayView>().Wait(0.5f)
            .LeaveBy(() => visit.Back().Tap("@battle.continue").Wait(1).Send(ApplicationFacade.MENU_OPTION_GO_HOME));

    [Stop("replays")]
    private static void List(Visit visit) =>
        BossFightStops.Win(visit).Tap("@battle.save").Tap("SaveHere").Wait(1).Tap("@battle.continue").Wait(1)
            .Send(ApplicationFacade.MENU_OPTION_GO_HOME).See<HomePanelView>().Wait(2)
            .Send(ApplicationFacade.MODULE_BATTLE_REPLAY).See<BattleReplayView>().Wait(0.5f);

    private static Visit Play(Visit visit, PVPInfoVO reply)
    {
        visit.Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply).See<PlayerFightingPanelView>();

        // What the versus screen would have left there.
        MainContainer.SetOTABackground("bg_battle");
        return visit.LeaveBy(() => Leave(visit));
    }

    private static void Leave(Visit visit) => BossFightStops.Skip(visit).Tap("@battle.continue");

    private static PVPInfoVO ArenaResult() => new()
    {
        winner = BattleSides.Self,
        rivalName = "Mirela",
        thirdResult =
        [
            new() { type = "basePoint", point = 40 },
            new() { type = "dominationPoints", point = 12 },
            new() { type = "bonus", point = 10.4f, streakBonus = 20 },
            new() { type = "mightPool", point = 3 },
            new() { point = 65.4f },
        ],
    };
}
