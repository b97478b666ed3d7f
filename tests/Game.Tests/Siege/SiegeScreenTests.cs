using LocalServer.Players;
using LocalServer.Siege;
using LocalServer.Siege.Marches;

namespace Game.Tests.Siege;

public sealed class SiegeScreenTests : ClientTest
{
    [Fact]
    public void ADamagedMapIsFetchedAnew()
    {
        OpenMap(standingAt: 100);
        File.WriteAllText(CastleSiegeProxy.CacheFile, "{ torn");
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.WaitFor(() => Sent("CastleService.getCastles").Count == 3);
        Game.Step(1);

        Assert.Equal("0", Sent("CastleService.getCastles")[2]["eventId"]);
        Assert.Contains("Larkspur Keep", Game.Texts);
        Assert.Contains("castleRoute", File.ReadAllText(CastleSiegeProxy.CacheFile));
    }

    [Fact]
    public void AMapThatCannotBeReadIsFetchedAnew()
    {
        OpenMap(standingAt: 100);
        using (new FileStream(CastleSiegeProxy.CacheFile, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
            Game.Step(1);
        }

        Assert.Equal("0", Sent("CastleService.getCastles")[^1]["eventId"]);
        Assert.Contains("Larkspur Keep", Game.Texts);
    }

    [Fact]
    public void ACastleThatThePlayerHasLeftKeepsTheMapOpen()
    {
        OpenMap(standingAt: 101);
        ChangePlayer(player => March.Of(player).StandAt(102));
        Game.Tap("Enter");
        Game.WaitFor("You are no longer at this castle.");
        Game.Step(1);
        Game.Tap("OK");
        Game.Step(1);
        Game.Tap("Enter");
        Game.WaitFor(() => World.Root.GetAll<CastleEnterStateView>().Count == 1);
        Assert.Contains("Barleywatch", Game.Texts);
    }

    [Fact]
    public void OnlyTheGoalIsLitWhenTheMapOpensAgain()
    {
        OpenMap(standingAt: 100);
        var tapped = World.Root.GetAll<Castle>().Single(castle => castle.Id == "101");
        Game.Tap(tapped);
        Game.Step(0.5f);
        Assert.True(tapped.castleLightSprite.Object.Shown);

        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(1);
        Assert.DoesNotContain(World.Root.GetAll<Castle>(), castle => castle.castleLightSprite.Object.Shown);
    }

    [Fact]
    public void AMarchSurvivesARefusedStepAndEndsInItsCastle()
    {
        OpenMap(standingAt: 100);
        Game.Tap(World.Root.GetAll<Castle>().Single(castle => castle.Id == "101"));
        Game.Step(0.5f);
        Game.Tap("March");
        Game.WaitFor("Larkspur Keep");
        Server.Trouble.Fail("CastleService.move", LocalServer.Requests.ErrorCode.Silent, times: 1);

        for (int steps = 0; World.Root.GetAll<CastleEnterStateView>().Count == 0; steps++)
        {
            Assert.True(steps < 20, "The march never ends");
            Game.Step(6);
            Game.WaitFor(() => Touch);
            if (World.Root.GetAll<VersusAnimView>().Count > 0)
                Game.Key(Key.Escape);
            else if (World.Root.GetAll<CastleMarchingView>().Count > 0)
                Game.Tap("March");
        }

        Assert.All(Sent("CastleService.move"), step => Assert.Equal("101", step["to"]));
        Assert.Single(Sent("CastleService.enter"));
        Assert.False(World.Root.GetInChildren<CastleMarchingView>(hiddenToo: true)!.landscape.backGround.IsLoaded());
    }

    [Fact]
    public void GoldBoughtOnTheMarchIsCounted()
    {
        OpenMap(standingAt: 100);
        Game.Tap(World.Root.GetAll<Castle>().Single(castle => castle.Id == "101"));
        Game.Step(0.5f);
        Game.Tap("March");
        Game.WaitFor(() => World.Root.GetInChildren<CastleMarchingView>() != null);
        Game.Step(1);
        var figures = World.Root.GetInChildren<CastleMarchingView>()!.playerFigures;
        string before = figures.goldNum.Text;

        ReceiveOnTheWay(Goods.Gold(30_000));
        Assert.NotEqual(before, figures.goldNum.Text);
    }

    [Fact]
    public void AfterARestartThePlayerStandsWhereTheyStood()
    {
        OpenMap(standingAt: 100);
        Game.Tap(World.Root.GetAll<Castle>().Single(castle => castle.Id == "101"));
        Game.Step(0.5f);
        Game.Tap("March");
        Game.WaitFor("Larkspur Keep");
        Game.Step(6);
        Game.WaitFor(() => Touch);
        Game.Tap("March");
        Game.Step(3);
        string progress = Game.Texts.Single(text => text.EndsWith('%'));
        Assert.NotEqual("0%", progress);

        Restart();
        WaitForHome();
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(3);
        if (World.Root.GetAll<CastleMarchingView>().Count == 0)
            Game.Tap("March");
        Game.WaitFor("Larkspur Keep");
        Game.Step(2);
        Assert.Contains(progress, Game.Texts);
    }

    [Fact]
    public void APlayerOfNightmareQuestsIsOfferedTheManaThatAnAttackTakes()
    {
        GoHome(StartingState.Rich);
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        Server.Reach("castle.guards", int.Parse(PlayerInfoProxy.GetPlayerInfo()!.uid!, System.Globalization.CultureInfo.InvariantCulture));
        ChangePlayer(player => player.Section<Vigour>().Mana = new RegrowingPoints { Limit = 170, Since = player.Now });
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        Game.Tap("Enter");
        Game.WaitFor(() => World.Root.GetAll<CastleEnterStateView>().Count == 1);
        Game.Step(1);
        Game.Tap("Garrison");
        Game.WaitFor(() => World.Root.GetAll<VersusAnimView>().Count > 0);
        Game.Step(4);
        Send(ApplicationFacade.MENU_OPTION_ENTER_BATTLE);
        Game.WaitFor("Use");

        Assert.Empty(Sent("CastleService.castleBattle1"));
        Game.Tap("Use");
        Game.WaitFor(() => Sent("CastleService.castleBattle1").Count == 1);
    }

    [Fact]
    public void ALevelThatTheLastStepBringsIsCelebratedAtTheCastle()
    {
        GoHome(StartingState.Settled);
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        ChangePlayer(player =>
        {
            player.Give(Goods.Of(PlayerValue.Level, 15));
            player.Section<Progress>().Experience = player.World.ExperienceOfLevel(17) - 1;
            March.Of(player).StepTowards(101);
            March.Of(player).StepTowards(101);
            March.Of(player).Destination = 101;
        });
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        Game.Tap("March");
        Game.Step(6);
        Game.Tap("March");
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_LEVEL_UP_ANIM);
        Game.Step(6);
        Game.Key(Key.Escape);
        Game.WaitFor("Points to spend");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_CASTLE_ENTER_STATE);
        Game.Step(2);
        Assert.Contains("Larkspur Keep", Game.Texts);
    }

    [Fact]
    public void ALevelThatTheLordsFallBringsIsCelebratedAtTheCastle()
    {
        GoHomeAt("castle.lord");
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        ChangePlayer(player =>
        {
            player.Section<Progress>().Experience = player.World.ExperienceOfLevel(player.Section<Progress>().Level + 1) - 1;
            SiegeMoments.Here(player).War!.Lord.Health = 1;
        });
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        foreach (string target in new[] { "Enter", "Lord", "Level1" })
        {
            Game.Tap(target);
            Game.Step(2);
        }

        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_LEVEL_UP_ANIM, seconds: 600);
        Game.Step(6);
        Game.Key(Key.Escape);
        Game.WaitFor("Points to spend");
    }

    /// <summary>Without a guild the world is all there is to talk to. A fight that was asked for comes first.</summary>
    [Fact]
    public void TheChatInTheLordsHallKeepsThePlayerThere()
    {
        GoHomeAt("castle.lord");
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        ChangePlayer(LocalServer.Guild.Guilds.Leave);
        Restart();
        WaitForHome();
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        foreach (string target in new[] { "Enter", "Lord", "Chat" })
        {
            Game.Tap(target);
            Game.Step(2);
        }

        Assert.Equal(ApplicationFacade.MODULE_CASTLE_BOSS, Model<ModuleStackProxy>()!.PeekModule());
        Game.Key(Key.Escape);
        Game.Step(2);
        Game.Tap("Level1");
        var hall = World.Root.GetAll<CastleBossView>().Single();
        Game.WaitFor(() => hall.battleData != null);
        Assert.False(Touch);
        Game.WaitFor(() => Touch);
        Assert.True(hall.subBlood.Shown);
    }

    [Fact]
    public void TheVotesOfComradesAreSeenWhenTheyHaveCome()
    {
        GoHomeAt("castle.owned");
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        ChangePlayer(player =>
        {
            var castle = SiegeMoments.Here(player);
            (castle.GuildId, castle.Status, castle.Until) = (0, LocalServer.Siege.Castles.CastleStatus.Peace, player.Now + 3600);
        });
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        Game.Tap("Enter");
        Game.Step(2);
        Game.Tap("Claim for my guild");
        Game.WaitFor("1/3");

        Game.WaitFor(() => Game.Texts.Any(text => text.StartsWith("Guild: ", StringComparison.Ordinal)), seconds: 70);
    }

    [Fact]
    public void AWallThatAComradeHasRaisedMeanwhileShowsItsNewPriceBeforeAnythingIsPaid()
    {
        GoHomeAt("castle.owned");
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        foreach (string target in new[] { "Enter", "Wall" })
        {
            Game.Tap(target);
            Game.Step(2);
        }

        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        ChangePlayer(player => SiegeMoments.Here(player)[LocalServer.Siege.Castles.Defence.Wall].Level = 2);
        Game.Tap("Build");
        Game.WaitFor(DataStr.getString("error.24105"));
        Game.Step(1);
        Game.Tap("OK");
        var dialog = World.Root.GetAll<CastleEnterUpgradeInfoView>().Single();
        Game.WaitFor(() => dialog.costGold.Text == "2000" && Touch);
        Assert.Equal(gold, PlayerInfoProxy.GetPlayerInfo()!.gold);

        Game.Tap("Build");
        Game.WaitFor(() => PlayerInfoProxy.GetPlayerInfo()!.gold == gold - 2000);
    }

    [Fact]
    public void AGateThatHasFallenIsNotOfferedForAnotherAttack()
    {
        GoHomeAt("castle.combat");
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        foreach (string target in new[] { "Enter", "Gate", "Easy" })
        {
            Game.Tap(target);
            Game.Step(2);
        }

        Game.WaitFor(() => World.Root.GetAll<VersusAnimView>().Count > 0 && Touch);
        ChangePlayer(player => SiegeMoments.Here(player)[LocalServer.Siege.Castles.Defence.Gate].Damage = 1_000);
        Game.Step(3);
        Game.Key(Key.Escape);
        Game.WaitFor("Second wave: beat the guards");
        Assert.Empty(World.Root.GetAll<CastleSelectDifficultView>());
    }

    [Fact]
    public void APartyCantLeaveACastleUnderAttack()
    {
        GoHomeAt("castle.owned");
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        ChangePlayer(player =>
        {
            var castle = SiegeMoments.Here(player);
            castle.Garrison.Add(player.Uid);
            castle.Declare(clan: 3, strength: 5000, zeal: 1, player.Now);
            castle.Until = player.Now;
        });
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.Step(2);
        foreach (string target in new[] { "Enter", "Garrison", "Withdraw" })
        {
            Game.Tap(target);
            Game.Step(2);
        }

        Game.WaitFor(() => Game.Texts.Any(text => text.EndsWith("is under attack. Your party can't leave it now.", StringComparison.Ordinal)));
        Game.Tap("OK");
        Game.WaitFor("Lord");
    }

    [Fact]
    public void AScreenThatOpensOverTheStoryTakesItsPlace()
    {
        OpenMap(standingAt: 100);
        Game.Tap("Emblem");
        Game.WaitFor(() => World.Root.GetAll<CastleStory>().Count == 1);
        Model<PaymentProxy>()!.Payouts();
        Game.WaitFor(() => World.Root.GetAll<PaymentPanelView>().Count == 1);
        Game.Step(1);
        Assert.Empty(World.Root.GetAll<CastleStory>());
        Game.Key(Key.Escape);
        Game.WaitFor(() => World.Root.GetAll<PaymentPanelView>().Count == 0 && Touch);
        Assert.Equal(ApplicationFacade.MODULE_CASTLE_WORLD_MAP, Model<ModuleStackProxy>()!.PeekModule());
    }

    private void OpenMap(int standingAt)
    {
        GoHome(StartingState.Rich);
        Model<PlayerSettingsProxy>()!.CastleStoryRead = true;
        ChangePlayer(player => March.Of(player).StandAt(standingAt));
        Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        Game.WaitFor(() => World.Root.GetAll<Castle>().Count > 0);
        Game.Step(1.5f);
    }
}
