using System.Globalization;
using LocalServer.GuildWar.Buildings;
using LocalServer.People;
using LocalServer.Players;

namespace Game.Tests.GuildWar;

public sealed class LeagueWarScreenTests : ClientTest
{
    private const string Move = "GVGService.move";

    private static string Top => Model<ModuleStackProxy>()!.PeekModule();

    [Fact]
    public void TheLeaderEnrolsForTheTimeThatIsTicked()
    {
        Enter("leaguewar.enrol", ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY);
        var third = Shown<GuildMainView>().mGetVO!.gvgInfo!.battleTimeZone![2];
        Game.Tap("Time3");
        Game.Tap("Enrol");
        Game.WaitFor("The guild is enrolled. Its next battle: " + GuildBattleEntryView.GetLocalTime(third.battleStartTime).Replace("  ", " "));
        Game.Tap("OK");
        Game.WaitFor(() => Shown<GuildMainView>().mGetVO!.gvgInfo!.timeID == third.timeID);

        (string Start, double Zone, string Shown)[] times =
        [
            ("1_3_30", -5, "Sunday  22:30"), ("6_20_0", 9, "Sunday  05:00"), ("0_23_0", 5, "Monday  04:00"), ("0_1_0", -2, "Saturday  23:00"),
            ("9_10_0", 0, "Sunday  10:00"), ("3_10", 0, ""), ("3_x_0", 0, ""), ("1_18_30", 5.5, "Tuesday  00:00"), ("1_3_0", -3.5, "Sunday  23:30"),
        ];
        Assert.All(times, time => Assert.Equal(time.Shown, GuildBattleEntryView.GetLocalTime(time.Start, TimeSpan.FromHours(time.Zone))));
    }

    [Fact]
    public void APartyIsPostedOnlyWhenItChangedAndTheLeaderRelievesIt()
    {
        Enter("leaguewar.prepare", ApplicationFacade.MODULE_BUILDING_OWN);
        EditCastle(() => { });
        EditCastle(() => (DeckProxy.cardSlots[0], DeckProxy.cardSlots[2]) = (DeckProxy.cardMap.Values.First(), DeckProxy.cardMap.Values.Last()));
        EditCastle(() => { });
        EditCastle(() => (DeckProxy.cardSlots[5], DeckProxy.cardSlots[2]) = (DeckProxy.cardSlots[2], null));
        Assert.Equal(2, Sent(NewGvGProxy.DeployAction).Count);
        Assert.Equal("[-1,0,0,0,0,-3,0,0,0,0,0,0]", Sent(NewGvGProxy.DeployAction)[1]["deckInfoStr"]);

        Game.Tap("WestTower");
        Game.WaitFor("You are already on guard somewhere else.");
        Game.Tap("OK");
        Send(ApplicationFacade.MODULE_BUILDING_MANAGER);
        Settle(ApplicationFacade.MODULE_BUILDING_EDIT);
        int defenders = World.Root.GetAll<BuildingEditItem>().Count;
        Game.Tap(World.Root.GetAll<BuildingEditItem>().Single(row => row.data.memUid == ApplicationVO.uid).Object.GetAll<PictureButton>()[0]);
        Game.WaitFor(() => World.Root.GetAll<BuildingEditItem>().Count == defenders - 1);
        Game.Tap("CloseDefenders");
        Settle(ApplicationFacade.MODULE_BUILDING_OWN);
    }

    [Fact]
    public void AHalfChosenPartyIsNotPostedInABuildingWhenTheGameIsClosed()
    {
        Enter("leaguewar.prepare", ApplicationFacade.MODULE_BUILDING_OWN);
        Game.Tap("Castle");
        Settle(ApplicationFacade.MODULE_DECK_MANAGER);
        DeckProxy.cardSlots[0] = DeckProxy.cardMap.Values.First();
        World.Quit();
        Assert.Empty(Sent(NewGvGProxy.DeployAction));
    }

    /// <summary>After one that isn't known, the player goes on with a war that has moved on.</summary>
    [Fact]
    public void AllRefusalsByTheWarsCalendarLeadToTheHall()
    {
        Enter("leaguewar.prepare", ApplicationFacade.MODULE_BUILDING_OWN);
        var codes = typeof(LeagueWarError).GetFields().Select(field => (int)field.GetRawConstantValue()!);
        foreach (int code in codes.Where(code => code < LeagueWarError.OwnBuilding)
            .Except([LeagueWarError.BuildingFull, LeagueWarError.DefendsElsewhere]))
        {
            Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
            Settle(ApplicationFacade.MODULE_HOME);
            Send(ApplicationFacade.RESULT_ERROR_POP_FINISHED, new BaseVO { code = code });
            Settle(ApplicationFacade.MODULE_GUILD_MAIN);
        }
    }

    [Fact]
    public void ALateLastStepKeepsItsRewardEvenWithoutSupplies()
    {
        StandBeforeLastStep(isGuarded: false);
        ChangePlayer(player => LeagueWar.Require(player, WarPhase.Battle).Own.WarriorOf(player.Uid).Supplies = WarAttack.StepCost);
        Server.Trouble.Delay(Move, TimeSpan.FromSeconds(9), times: 1);
        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Game.Step(8);
        Assert.True(Touch && LoadingScene.canDeeplinkShow);
        Game.WaitFor(() => Shown<GVGQuestingView>().matrialNum.Text == "0");
        Assert.Equal(ApplicationFacade.MODULE_GVG_QUEST, Top);

        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Game.WaitFor("Building taken");
        Assert.Contains("60", Game.Texts);
        Game.Step(1);
        Game.Key(Key.Escape);
        Settle(ApplicationFacade.MODULE_BUILDING_OPP);
        Assert.Equal("0", Shown<BuildingOppView>().mLabelMineToken.Text);
        Assert.False(World.Root.GetInChildren<GVGQuestingView>(hiddenToo: true)!.landscape.backGround.IsLoaded());
    }

    [Fact]
    public void ADefenderWhoseVersusScreenWasRefusedComesAgainAndADefeatEndsTheWalk()
    {
        StandBeforeLastStep(isGuarded: true);
        Server.Trouble.Fail("GVGService.getVSInfo", LeagueWarError.NoDefender, times: 1);
        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Game.WaitFor("No defender bars your way.");
        Game.Tap("OK");
        Game.Step(1);

        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Fight();
        Settle(ApplicationFacade.MODULE_BUILDING_OPP);
        Assert.Equal("95", Shown<BuildingOppView>().mLabelMineToken.Text);
    }

    [Fact]
    public void ARefusedFightLeadsBackIntoTheWalk()
    {
        StandBeforeLastStep(isGuarded: true);
        Server.Trouble.Fail("GVGService.battle", LeagueWarError.NoDefender, times: 1);
        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Settle(ApplicationFacade.MODULE_VERSUS_ANIM);
        Game.Step(2);
        Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        Game.WaitFor("No defender bars your way.");
        Game.Tap("OK");
        Settle(ApplicationFacade.MODULE_GVG_QUEST);
    }

    [Fact]
    public void AVictoryOnTheWayLeadsBackIntoTheWalk()
    {
        StandBeforeLastStep(isGuarded: false);
        ChangePlayer(player =>
        {
            var (own, rival) = LeagueWar.Require(player, WarPhase.Battle);
            var walk = own.WarriorOf(player.Uid).Walk!;
            var weakest = Faces.All(player.Turn).MinBy(face => face.Strength)!;
            rival.Building(walk.BuildingId).Defenders = [.. Enumerable.Repeat(new LeagueBuilding.Defender(weakest.Uid, weakest.Strength), 3)];
            walk.Steps = 1;
        });
        Server.Trouble.Change(Move, reply => reply["userGuildInfo"]!["gvgGotFeat"] = 4);
        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Fight();
        Settle(ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT);
        Assert.DoesNotContain("Building taken", Game.Texts);
        Game.Tap("Back");
        Settle(ApplicationFacade.MODULE_GVG_QUEST);
        Assert.Equal(("24", "33%"), (Shown<GVGQuestingView>().medaNum.Text, Shown<GVGQuestingView>().progress.Text));

        Game.Tap("Walk on");
        Game.WaitFor("50%");
    }

    [Fact]
    public void AFieldKitchenRefillsUntilTheLimit()
    {
        Server.Trouble.Change("GVGService.enterBuilding", reply => (reply["material"], reply["curMaterialsBuyCount"]) = (4, 2));
        StandBeforeLastStep(isGuarded: false);
        ChangePlayer(player => LeagueWar.Require(player, WarPhase.Battle).Own.WarriorOf(player.Uid).Supplies = 4);
        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Game.Step(1);
        Game.Tap("Use");
        Game.WaitFor(() => Shown<GVGQuestingView>().matrialNum.Text == "100");

        Send(ApplicationFacade.GVG_BATTLE_MATERIAL_UPDATE, 0);
        Send(ApplicationFacade.GVG_QUEST_BEGIN_WALK);
        Game.WaitFor("Your supplies are gone, and you have used all 3 refills for this war.");
        Assert.Empty(Sent(Move));
    }

    /// <summary>The way through a building begins anew for whoever goes home.</summary>
    [Fact]
    public void WhoLooksForGemsOnTheWayAndReadsTheNewsComesBackToTheWalk()
    {
        StandBeforeLastStep(isGuarded: false);
        Open(ApplicationFacade.MODULE_BUY_GEMS);
        Game.Step(1);
        Game.Tap("NewsTab");
        Game.Step(1);
        World.FindComponent<BillBoardView>()!.HideView();
        Game.Step(2);

        Assert.Equal(ApplicationFacade.MODULE_GVG_QUEST, Top);
        Assert.True(Touch);
    }

    private static T Shown<T>() where T : Component => World.Root.GetAll<T>()[0];

    private void Enter(string moment, string module)
    {
        GoHome(StartingState.Rich);
        Server.Reach(moment, int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture));
        Send(ApplicationFacade.BACK_TO_GUILD_MAIN);
        Settle(ApplicationFacade.MODULE_GUILD_MAIN);
        Game.Tap("LeagueTab");
        Game.Tap("EnterLeague");
        Settle(module);
    }

    private void Settle(string module)
    {
        Game.WaitFor(() => Top == module);
        Game.Step(1);
    }

    private void Fight()
    {
        Settle(ApplicationFacade.MODULE_VERSUS_ANIM);
        Game.Step(2);
        Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        Settle(ApplicationFacade.MODULE_PVP_FIGHTING);
        Game.Step(3);
        Game.Tap("Skip");
        Game.WaitFor("Continue", 120);
        Game.Tap("Continue");
    }

    private void EditCastle(Action change)
    {
        Game.Tap("Castle");
        Settle(ApplicationFacade.MODULE_DECK_MANAGER);
        change();
        Send(ApplicationFacade.MENU_OPTION_SAVE_DECK_GVG);
        Settle(ApplicationFacade.MODULE_BUILDING_OWN);
    }

    /// <param name="isGuarded">The strongest of the realm stands at the end.</param>
    private void StandBeforeLastStep(bool isGuarded)
    {
        Enter("leaguewar.battle", ApplicationFacade.MODULE_BUILDING_OPP);
        Game.Tap("WestVillage");
        Settle(ApplicationFacade.MODULE_GVG_QUEST);
        ChangePlayer(player =>
        {
            var (own, rival) = LeagueWar.Require(player, WarPhase.Battle);
            var walk = own.WarriorOf(player.Uid).Walk!;
            var village = rival.Building(walk.BuildingId);
            var strongest = Faces.All(player.Turn).MaxBy(face => face.Strength)!;
            village.Defenders = isGuarded ? [new LeagueBuilding.Defender(strongest.Uid, strongest.Strength)] : [];
            walk.Steps = village.Kind.Steps - 1;
        });
    }
}
