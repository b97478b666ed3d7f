using System.Numerics;
using System.Text.Json.Nodes;
using LocalServer.Pace;
using LocalServer.Players;
using LocalServer.Quests;
using Tour.Quests;

namespace Game.Tests.Quests;

public sealed class WorldMapTests : QuestTest
{
    [Theory]
    [InlineData("0_0 0_1 0_2", "", "0_0")]
    [InlineData("2_1 2_2 2_3! guild:9 dragons:1 cityEvent:5", "", "2_2")]
    [InlineData("0_0 worldBoss:5 cityEvent:5", "CITYEVENT_5", "cityEvent:5")]
    [InlineData("0_0 cityEvent:0_3 0_3", "questmap_0_3", "0_3")]
    [InlineData("0_0", "nothing", null)]
    public void TheFocusFindsItsMap(string maps, string focus, string? expected)
    {
        string[] names = maps.Split(' ');
        List<QuestMapVO> list =
        [
            .. names.Select(name => new QuestMapVO
            {
                id = name.Split(':')[^1].TrimEnd('!'), mapType = name.Contains(':') ? name.Split(':')[0] : MapKinds.City, locked = name.EndsWith('!'),
            }),
        ];

        Assert.Equal(expected, MapFocus.Find(list, focus) is { } found ? names[list.IndexOf(found)] : null);
    }

    [Fact]
    public void TheMapIsDraggedOrCentresACityAndOnlyOpenOnesAnswer()
    {
        GoHome();
        OpenMap();
        Assert.True(Game.CanTouch(Item("0_4")!.Object));
        Game.Drag(Item("0_0")!, new Vector2(0, -300));
        Game.Step(2);
        Assert.False(Game.CanTouch(Item("0_4")!.Object));
        Game.Tap(Item("0_7")!);
        Game.WaitFor("Finish the town before it");
        Assert.Empty(Sent("QuestService.getAreas"));
        Game.Step(1);
        Game.Tap("OK");

        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(ApplicationFacade.FOCUS_CITY_ON_MAP, "questmap_0_5"));
        Game.Step(3);
        Assert.Equal(0, new Vector2(Item("0_5")!.Position.X, Item("0_5")!.Position.Y).Length(), tolerance: 0.01f);
    }

    /// <summary>The button of the home screen leads them to the next town.</summary>
    [Fact]
    public void NewcomersWhoReadOfTheWorldBossAreShownWhereItIs()
    {
        GoHome();
        ChangePlayer(player => player.Section<Progress>().Level = Unlocks.LevelOf(Feature.WorldBoss));
        Game.Tap("Secretary");
        Game.WaitFor("A monster outside the walls");
        Game.Tap("A monster outside the walls");
        Game.Tap("Go there");
        Game.WaitFor(() => Item("9") != null);
        Game.Step(2);
        Assert.True(Game.CanTouch(Item("9")!.Object));
    }

    [Fact]
    public void TheMapOpensWithTheRoadInSightAlsoInANarrowWindow()
    {
        Screen.SetShape(960, 720);
        GoHome(StartingState.Rich);
        OpenMap();

        string[] road = ["0_0", "0_1", "0_2", "0_3", "0_4", "0_5", "0_6", "0_7"];
        Assert.Equal(road, road.Where(city => Game.CanTouch(Item(city)!.Object)));
    }

    [Fact]
    public void TheNightmareHasItsOwnMapsAndBossesAndIsLeftByWhoMayNotEnterIt()
    {
        GoHome(StartingState.Rich);
        OpenMap();
        Assert.True(HasButton("bossList"));

        TapMenu("questModeNightmare");
        Game.WaitFor(() => Item("2_1") != null);
        // The bar of stamina is that of the nightmare too.
        Game.WaitFor("100/100");
        Assert.Null(Item("0_1"));
        Assert.False(HasButton("bossList"));

        PlayerInfoProxy.Instance!.UpdateQuestModeLockedFlag(3);
        OpenMap();
        Assert.NotNull(Item("0_1"));
    }

    [Fact]
    public void TheNightmareOpensWithTheLevelThatWasReachedOnTheWay()
    {
        int level = Unlocks.LevelOf(Feature.Nightmare);
        OpenMapAtLevel(level - 1);
        Game.Tap(Item("0_5")!);
        Game.WaitFor(Shows<AreaListItemView>);
        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 1)));
        // Any answer that brings the player's record.
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        Game.WaitFor(() => PlayerInfoProxy.Instance!.PlayerLevel == level);

        TapMenu("questModeNightmare");
        Game.WaitFor(() => Item("2_1") != null);
    }

    /// <summary>The device may remember the nightmare of another hero, such as the one before a fresh start.</summary>
    [Fact]
    public void HomeStaysNormalWhenTheNightmareOpensToAHeroWhoHasNotChosenIt()
    {
        OpenMapAtLevel(Unlocks.LevelOf(Feature.Nightmare) - 1);
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        GoHomeAgain();
        Assert.False(PlayerSettingsProxy.IsNightmareQuest);

        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 1)));
        GoHomeAgain();
        Assert.False(PlayerSettingsProxy.IsNightmareQuest);

        void GoHomeAgain()
        {
            Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
            Game.Step(3);
            Assert.True(World.FindComponent<HomePanelView>()!.Object.Shown);
        }
    }

    /// <summary>An event always runs on the normal map, and the siege and the guild's raids lie there, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HomeLeadsBackIntoTheNightmareAfterVisitsOfTheNormalMode(bool hasPanorama)
    {
        GoHome(StartingState.Rich);
        Model<PlayerSettingsProxy>()!.UseNewHomePage = hasPanorama;
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        foreach (string place in new[] { ApplicationFacade.MODULE_CASTLE_WORLD_MAP, ApplicationFacade.MODULE_ENTER_QUEST })
        {
            Open(place);
            Game.WaitFor(() => Top != ApplicationFacade.MODULE_HOME && Touch);
            Assert.False(PlayerSettingsProxy.IsNightmareQuest);
            Send(ApplicationFacade.MENU_OPTION_GO_HOME);
            Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME);
            Game.Step(2);
        }

        Assert.DoesNotContain("Quest", Game.Texts);
        Game.Tap("Nightmare");
        Game.WaitFor(() => Item("2_1") != null);
    }

    /// <summary>The device may remember the nightmare of another hero.</summary>
    [Fact]
    public void WhoHasChosenAClanComesToTheNormalMap()
    {
        GoHome();
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        Model<FTEProxy>()!.SendCompleteStage("0");
        Game.WaitFor(() => Item("0_0") != null);
    }

    [Fact]
    public void WhoHasNeverChosenAModeIsAsked()
    {
        GoHome();
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Undefined;
        TapMenu("questModeNormal");
        Game.Step(1);

        Game.Tap(Shown<QuestModeSelection>().QuestIcons[1]);
        Game.WaitFor("The nightmare opens at level");
        Game.Step(1);
        Game.Tap("OK");
        Game.Step(1);
        Assert.Empty(Sent("QuestService.getMaps"));

        Game.Tap(Shown<QuestModeSelection>().QuestIcons[0]);
        Game.WaitFor("Your Home Town");
    }

    [Fact]
    public void AnEventCountsDownOnHomesButtonButNotOnTheMaps()
    {
        GoHome(StartingState.Rich);
        Assert.True(CountsDown());

        OpenMap();
        Assert.False(CountsDown());

        TapMenu("home");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME && HasButton("questModeNormal"));
        Game.Step(1);
        Assert.True(CountsDown());

        static bool CountsDown() => Shown<ToolBarPanelView>().Object.GetAll<ToolBarTemplate>().Exists(
            button => button.data?.tag is "questModeNormal" or "questModeNightmare" && button.countDownNode.Shown);
    }

    [Fact]
    public void TheRewardOfACityIsClaimed()
    {
        GoHome(StartingState.Rich);
        OpenMap();
        Assert.Equal("quest_status_box", Item("0_0")!.status.SpriteName);
        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;
        Game.Tap(Item("0_0")!);
        Game.Step(1);

        Game.Tap("Claim");

        Game.WaitFor("You have claimed this reward.");
        Assert.True(PlayerInfoProxy.GetPlayerInfo()!.gems > gems);
    }

    [Fact]
    public void AnEventCountsDownAndLeavesTheMap()
    {
        GoHome();
        Server.Trouble.Change("QuestService.getMaps", reply =>
        {
            reply["maps"] = new JsonArray(reply["maps"]![0]!.DeepClone());
            var details = MapSite.Add(reply, MapKinds.CityEvent, id: "5", name: "Lantern Fair")["extraMapInfo"]!;
            (details["hideCountdown"], details["hideDurtion"]) = (20, 10);
        });
        OpenMap();
        Assert.Equal("Lantern Fair", Item("5")!.mapName.Text);

        Game.Step(11);
        Assert.Equal(Utils.FormatDowncount(0, withSeconds: true), Item("5")!.countdown.Text);
        Game.Step(10);
        Assert.Null(Item("5"));
    }

    [Fact]
    public void TheLastBossOfTheListIsBeatenAndTheMapReturns()
    {
        GoHome(StartingState.Rich);
        OpenMap();
        TapMenu("bossList");
        Game.WaitFor("Gnash the Toll Troll");
        Game.Step(1);
        Game.Tap("Fight");

        WinBossFight();

        Game.WaitFor(() => Top == ApplicationFacade.MODULE_QUEST);
        Assert.False(HasButton("bossList"));
    }

    [Fact]
    public void ATownThatALevelOpensCanBeEnteredAfterTheBossListWithoutALookAtHome()
    {
        OpenMapAtLevel(14);
        Assert.True(Item("0_5")!.questMapVO!.locked);
        TapMenu("bossList");
        Game.WaitFor("Gnash the Toll Troll");
        Game.Step(1);
        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 1)));
        LookAtFightAndGoBack();
        Game.Step(1);

        Game.Tap(Item("0_5")!);
        Game.WaitFor(Shows<AreaListItemView>);
    }

    [Fact]
    public void AFightAfterALookAtTheGuildsPlaceLeadsBackToTheMapWithoutAWord()
    {
        GoHome(StartingState.Rich);
        OpenMap();
        QuestProxy.Instance!.GetMaps(MapKinds.Guild);
        Game.Step(2);
        Game.Tap(World.Root.GetAll<MapListItemView>().First(item => item.questMapVO?.mapType == MapKinds.Guild));
        Game.WaitFor(Shows<GuildBossListView>);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        TapMenu("bossList");
        Game.WaitFor("Gnash the Toll Troll");
        Game.Step(1);
        LookAtFightAndGoBack();
        Game.Step(2);

        Assert.Empty(Sent("QuestService.getAreas"));
        Assert.True(Touch);
    }

    [Fact]
    public void TheAreasAreLoadedAgainAfterALookAtAFightFromTheBossList()
    {
        GoHome(StartingState.Rich);
        OpenMap();
        Game.Tap(Item("0_5")!);
        Game.WaitFor(Shows<AreaListItemView>);
        TapMenu("bossList");
        Game.WaitFor("Gnash the Toll Troll");
        Game.Step(1);
        LookAtFightAndGoBack();
        Game.Step(1);

        Assert.Equal(2, Sent("QuestService.getAreas").Count);
        Assert.True(Shows<AreaListItemView>());
    }

    [Fact]
    public void ALateEmptyBossListLeadsNowhere()
    {
        GoHome();
        Send(ApplicationFacade.GET_BOSS_LIST_OK, new BossListVO());
        Game.Step(2);

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    private void OpenMapAtLevel(int level)
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            QuestStops.WalkTo(player, "0_5_0", steps: 0);
            player.Section<Progress>().Level = level;
        });
        Restart();
        WaitForHome();
        OpenMap();
    }

    /// <summary>From the boss list to the map.</summary>
    private void LookAtFightAndGoBack()
    {
        Game.Tap("Fight");
        Game.WaitFor(Shows<VersusAnimView>);
        Game.Step(3);
        Game.Key(Key.Escape);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_BOSS_LIST);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_QUEST);
    }
}
