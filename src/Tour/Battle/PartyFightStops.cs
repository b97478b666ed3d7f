using LocalServer.Battle;
using Tour.Inventory;

namespace Tour.Battle;

public sealed class PartyFightStops
{
    [Stop("versus.party")]
    private static void Versus(Visit visit)
    {
        var guarded = Boss.Of(kind: 7005, level: 10, StagedBattles.Strength);
        guarded.Guard = StagedBattles.Recruit(seed: 4, "The Toll Keepers");
        BossFightStops.Meet(visit, guarded).Wait(3);
    }

    /// <summary>The longest price, close to two rows of equipment.</summary>
    [Stop("versus.party.nightmare")]
    private static void Nightmare(Visit visit)
    {
        visit.Given(EquipmentStops.Dress).See<HomePanelView>();
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        Versus(visit);
    }

    [Stop("versus.arena")]
    private static void Arena(Visit visit)
    {
        VersusSideVO own = Describe(seed: 3), saved = Describe(seed: 8);
        (own.deckId, saved.deckId, saved.name) = (VersusSideVO.CurrentParty, 0, "Night watch");
        var versus = new VersusVO
        {
            newSelf = [own, saved],
            rival = Describe(seed: 5),
            selfName = "Aranel",
            rivalName = "Mirela",
            classInfo = new() { selfClass = 1, rivalClass = 3 },
            equipInfo = StagedBattles.Gear(),
        };
        visit.Send(ApplicationFacade.MODULE_VERSUS_ANIM, versus).Wait(2.5f).Tap("NextParty").Wait(0.5f);

        static VersusSideVO Describe(int seed) => Json.Read<VersusSideVO>(StagedBattles.Recruit(seed).ToJson().ToJsonString())!;
    }

    [Stop("versus.clash")]
    private static void Clash(Visit visit)
    {
        Versus(visit);
        visit.Menu("battle").Film(2).See<PlayerFightingPanelView>().Wait(1).LeaveBy(() => Leave(visit));
    }

    [Stop("battle.parties")]
    private static void Rounds(Visit visit) => Play(visit, StagedBattles.Reply(StagedBattles.Duel(seed: 3))).Wait(1.5f).Film(12, frames: 24);

    [Stop("battle.missiles")]
    private static void Missiles(Visit visit)
    {
        var reply = StagedBattles.Reply(StagedBattles.Duel(seed: 3));
        reply.battle!.rounds =
        [
            new PkRound
            {
                attackTeam = BattleSides.Rival,
                attackSquad = "squad3",
                hurtHP = -900,
                combos = [Missile(120, "SilenceFireball"), Missile(114, "FreezeIceArrow"), Missile(112, "StunThunder")],
            },
        ];
        Play(visit, reply).Wait(3.8f).Film(12, frames: 36).LeaveBy(() => visit.Tap("@battle.continue"));
    }

    [Stop("battle.series")]
    private static void Series(Visit visit) => Play(visit, StagedBattles.Series(seed: 1)).Wait(40);

    [Stop("battle.points")]
    private static void Points(Visit visit) =>
        visit.Send(ApplicationFacade.PVP_BATTLE_RESULT_LOADED, ArenaResult()).See<PVPResultViewNew>().Wait(1.5f);

    [Stop("battle.points.items")]
    private static void Items(Visit visit)
    {
        var result = ArenaResult();
        result.specialItems = new SpecialItemVO { itemId = 10064, points = 3 };
        visit.Send(ApplicationFacade.PVP_BATTLE_RESULT_LOADED, result).Menu("ok").LeaveBy(() => visit.Wait(3));
    }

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

    private static PkSkill Missile(int combo, string name) => new()
    {
        skill = combo,
        targetTeam = BattleSides.Self,
        targetSquad = ["squad1", "squad2"],
        skillDetail = new() { HP = -1200, percentAttack = name },
    };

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
