using System.Numerics;
using System.Text.Json.Nodes;
using LocalServer.Deeds;
using LocalServer.Inventory;
using LocalServer.Players;

namespace Game.Tests.Home.HomeScreen;

/// <summary>The home screen of the running game, filled by what the server says.</summary>
public sealed class HomeScreenTests : ClientTest
{
    private const string Claim = "MailService.claimSpecialGifts";

    private readonly Listener listener = new();

    private List<string> heard => listener.Heard;

    [Fact]
    public void ComingHomeTellsTheOthersInOrder()
    {
        ApplicationFacade.Instance.RegisterMediator(listener);
        Server.Trouble.Change(
            "UserService.loadInfo", reply => (reply["duelNew"], reply["sacrificeLeft"], reply["loginRewards"]!["todayGot"]) = (true, 3, 0));
        GoHome(StartingState.Rich);
        Game.Step(1);

        // The menu before its marks, for it begins without any; the rewards of the day before the adverts.
        string[] expected =
        [
            "moduleSwitched module_home", "home_panel_show True", "showSideToolBar home", "showSideToolBarByTag questModeNormal",
            "hideSideToolBarByTag questModeNightmare", "set_side_bar_tip module_player_battle -1",
            "set_side_bar_tip upgrade 3", "set_side_bar_countdown guild", "set_side_bar_countdown questModeNormal",
            "set_side_bar_countdown gacha", "notification_update_seed_useroffer 0",
            "show_login_rewards", "notification_interstitial_ads_type First_Load", "fte_command_msg fte_command_chrome",
        ];
        int at = 0;
        foreach (string step in expected)
        {
            int next = heard.FindIndex(at, step.Equals);
            Assert.True(next >= 0, $"\"{step}\" doesn't come after \"{heard.ElementAtOrDefault(at - 1)}\" in: {string.Join("\n", heard)}");
            at = next + 1;
        }
    }

    [Fact]
    public void TheBackKeyAsksToQuitFromTheStart()
    {
        GoHome();
        Game.Key(Key.Escape);
        Game.WaitFor(DataStr.getLocalString("common.restartGame"), seconds: 0.2f);
    }

    [Fact]
    public void WhatANewLevelOpensIsThereWhenThePlayerComesHome()
    {
        GoHome(StartingState.New);
        Assert.False(SeesEvents());
        Open(ApplicationFacade.MODULE_SETTING);
        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 2)));
        PlayerInfoProxy.GetPlayerInfo()!.level = 3;
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.WaitFor(SeesEvents);

        static bool SeesEvents() => World.FindComponent<HomePanelEventManager>()?.Icons.Any(icon => icon.Object.Shown) == true;
    }

    [Theory]
    [InlineData(false, ApplicationFacade.MODULE_HOME)]
    [InlineData(true, ApplicationFacade.MODULE_HOME)]
    [InlineData(true, ApplicationFacade.MENU_OPTION_GO_HOME)]
    public void MidnightDoesNotTurnTheSpecialGiftIntoARefusal(bool isAway, string wayHome)
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 58, 0, TimeSpan.Zero));
        GoHome();
        if (isAway)
            Open(ApplicationFacade.MODULE_SETTING);
        Game.Step(305f);
        Send(ApplicationFacade.SIDE_BAR_CLICK, wayHome);
        Game.WaitFor("Daily bonus");
        Game.Step(3);
        Assert.Empty(Sent(Claim));

        Game.Tap("CloseBonus");
        Game.WaitFor(() => World.FindComponent<AnniversaryGiftModule>() is { Object.Shown: true });
        Assert.Single(Sent(Claim));
        Assert.DoesNotContain("There is nothing to claim here.", Game.Texts);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE)]
    [InlineData(ApplicationFacade.MODULE_EQUIPMENT)]
    public void AGiftThatIsDueOnTheWayHomeIsSeen(string place)
    {
        GoHome(StartingState.Rich);
        Open(place);
        Game.Step(305);
        Game.Key(Key.Escape);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        Game.Step(4);
        Assert.Single(Sent(Claim));
        Assert.True(World.FindComponent<AnniversaryGiftModule>() is { Object.Shown: true });
    }

    [Fact]
    public void BadgesAndEventsFollowTheHomeData()
    {
        Server.Trouble.Change("UserService.loadInfo", reply =>
        {
            reply["haveNewAchievement"] = true;
            reply["dailyQuestClaim"] = false;
            reply["prayBeInvited"] = 10;
            reply["auctionCountdown"] = 5;
            reply["festival_info"] = null;
        });
        GoHome();
        Game.Step(2);
        Renew(player => player.newMail = 12);

        Assert.Equal("NEW", BadgeOf("Honours"));
        Assert.Null(BadgeOf("Quests"));
        Assert.Equal("9+", BadgeOf("Prayer"));
        Assert.Equal("9+", BadgeOf("Mail"));
        Assert.Contains("Auction", Game.Texts);
        Assert.DoesNotContain("Festival", Game.Texts);

        Game.Step(5);
        Assert.DoesNotContain("Auction", Game.Texts);
        Assert.DoesNotContain(Game.Texts, text => text.StartsWith("@_", StringComparison.Ordinal));
    }

    [Fact]
    public void WhatIsFinishedElsewhereIsMarkedAtTheReturnAndNothingIsAskedLater()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        ChangePlayer(player =>
        {
            player.Did(Deed.QuestStepTaken, 12);
            player.Section<GiftBox>().Parcels.Clear();
        });
        Game.Step(2);
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(1);
        Assert.Equal("NEW", BadgeOf("Quests"));

        int asked = Sent("UserService.loadInfo").Count();
        Game.Step(60);
        Assert.Equal(asked, Sent("UserService.loadInfo").Count());
    }

    [Theory]
    [InlineData(0, 30)]
    [InlineData(3000, 0)]
    public void AnAuctionComesAndGoesWithTheReturnFromAnyScreen(int before, int after)
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["auctionCountdown"] = before);
        GoHome();
        Game.Step(60);
        Open(ApplicationFacade.MODULE_SETTING);
        Server.Trouble.Change("UserService.loadInfo", reply => reply["auctionCountdown"] = after);
        Game.Step(2);
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(3);
        Assert.Equal(after > 0, Game.Texts.Contains("Auction"));
        Game.Step(30);
        Assert.DoesNotContain("Auction", Game.Texts);
    }

    [Fact]
    public void WhatHasBeenClaimedElsewhereNoLongerWaitsAtHome()
    {
        GoHome(StartingState.Rich);
        Game.Tap("giftBox/button");
        Game.Step(2);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MENU_OPTION_GIFTBOX_CLAIMALL);
        Game.Step(2);
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(2);
        Assert.DoesNotContain("Gifts", Game.Texts);
    }

    [Fact]
    public void AnEventLeavesWhenItsTimeIsUpAndOthersCountOn()
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["eventInfo"] = new JsonArray(Event(1, 100), null, Event(2, 4)));
        GoHome();
        Game.Step(1);
        HomeEventInfo[] icons = [.. View.homeEventManager.Icons];
        Assert.Equal([true, true, false], icons.Select(icon => icon.Object.Shown));

        Game.Step(6);
        Assert.Equal([true, false, false], icons.Select(icon => icon.Object.Shown));
        Assert.Equal([1, null, null], HomeData!.eventInfo!.Select(entry => entry?.eventType));

        // Looking elsewhere and back takes off what has passed, once.
        View.SetEventInfo(HomeData.eventInfo, HomeData);
        View.SetEventInfo(HomeData.eventInfo, HomeData);
        Assert.InRange(HomeData.eventInfo![0]!.countDown, 90, 94);
    }

    [Theory]
    [InlineData(6, 100)]
    [InlineData(100, 6)]
    public void AnEventDoesNotLeaveWithWhatItsIconOrItselfWasBefore(int ofFirst, int ofSecond)
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["eventInfo"] = new JsonArray(Event(1, ofFirst), Event(2, ofSecond)), times: 1);
        GoHome();
        Server.Trouble.Change("UserService.loadInfo", reply => reply["eventInfo"] = new JsonArray(Event(2, 100)));
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        Game.Step(10);
        Assert.Equal([true, false], View.homeEventManager.Icons.Select(icon => icon.Object.Shown));
        Assert.NotNull(HomeData!.eventInfo![0]);
    }

    [Fact]
    public void TheColumnOfEventsFoldsToItsFirst()
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["eventInfo"] = new JsonArray(Event(1, 500), Event(2, 600), Event(3, 700)));
        GoHome();
        Game.Step(1);
        float[] places = Places();
        Game.Tap("FoldEvents");
        Game.Step(1);
        Assert.Equal([0, 9999, 9999], Places());
        Game.Tap("FoldEvents");
        Assert.Equal(places, Places());

        float[] Places() => [.. View.homeEventManager.Icons.Select(icon => -icon.LocalPosition.Y).Select(MathF.Abs)];
    }

    [Fact]
    public void ThePanoramaIsDraggedAndLeadsWhereTheToolBarWould()
    {
        GoHome(StartingState.Rich);
        Model<PlayerSettingsProxy>()!.UseNewHomePage = true;
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(1);

        Assert.Equal("3", MarkOf("upgrade"));
        Assert.Equal("NEW", MarkOf("guild"));
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(1);
        Assert.Equal("NEW", MarkOf("guild"));

        Game.Drag(new Vector2(600, 430), new Vector2(500, 0));
        Game.Step(1);
        Game.Tap("Catalog");
        Game.Step(2);
        Assert.True(MainContainer.GetViewByName(ApplicationFacade.MODULE_CATALOG)!.Object.Shown);

        string? MarkOf(string tag) => View.Page!.Object.GetAll<ToolBarTemplate>().Single(place => place.data?.tag == tag)
            .tipParent.GetAll<NumberTip>().SingleOrDefault()?.number.Text;
    }

    [Fact]
    public void ANewPlayerHasAllButtonsAndTheStewardSpeaksOfANewLevel()
    {
        GoHome(StartingState.New);
        // The road begins on the map.
        Visit();
        Assert.Equal(
            MainContainer.instance!.toolBarPanel!.Tools.Count - 1, MainContainer.instance.toolBarPanel.Tools.Count(tool => tool.Object.Shown));
        Assert.True(View.towerButton!.Shown);

        const string Chest = "The daily chest is up, on the right. The first is free. I checked for teeth.";
        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 2)));
        Visit();
        Assert.Contains(Chest, Game.Texts);
        // A lesson that speaks at home comes first.
        Send(ApplicationFacade.FTE_HINT_MSG_SHOWED);
        Assert.DoesNotContain(Chest, Game.Texts);
        Visit();
        Assert.Contains(Chest, Game.Texts);
        Game.Step(4);
        Assert.Contains(Chest, Game.Texts);

        // Any way home brings the next news.
        ChangePlayer(player => player.Give(Goods.Of(PlayerValue.Level, 1)));
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Contains("The fields are ripe. You will find the Harvest in the row at the top.", Game.Texts);

        void Visit()
        {
            Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
            Game.Step(2);
        }
    }

    /// <summary>What isn't open to a newcomer says so and leaves them at home.</summary>
    [Fact]
    public void EveryButtonAnswersANewPlayer()
    {
        GoHome(StartingState.New);
        string[] ways =
        [
            .. MainContainer.instance!.toolBarPanel!.Tools.Where(tool => tool.Object.Shown).Select(tool => tool.data!.moduleName!),
            ApplicationFacade.MODULE_BOSS_TOWER_MAP, ApplicationFacade.MODULE_ZODIAC, ApplicationFacade.MODULE_PRAYER_ENTER,
            ApplicationFacade.MODULE_ACHIEVEMENT, ApplicationFacade.NOTIFICATION_CLICK_CHAIN_BUTTON_OFFER,
        ];
        Assert.All(ways, way =>
        {
            int stack = Model<ModuleStackProxy>()!.moduleStack.Count();
            string[] before = [.. Game.Texts];
            Send(ApplicationFacade.SIDE_BAR_CLICK, way);
            Game.WaitFor(() => Touch && Game.Texts.Except(before).Any(), seconds: 5);
            Game.Step(1);
            for (int i = 0; i < 4 && (Game.Texts.Contains("OK") || Model<ModuleStackProxy>()!.PeekModule() != ApplicationFacade.MODULE_HOME); i++)
            {
                Game.Key(Key.Escape);
                Game.Step(1);
            }

            Assert.Equal(
                (ApplicationFacade.MODULE_HOME, stack), (Model<ModuleStackProxy>()!.PeekModule(), Model<ModuleStackProxy>()!.moduleStack.Count()));
        });
    }

    [Fact]
    public void TheCardAndTheHandleDrawThePlayersDoorsInAndOut()
    {
        GoHome();
        Game.Step(3);
        Assert.Equal(EButtonsChainStatus.EBCS_Opened, View.ButtonsChainMenu.Status);
        Game.Tap("LeadAvatar");
        Game.Step(2);
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.Equal(EButtonsChainStatus.EBCS_Closed, View.ButtonsChainMenu.Status);

        Game.Tap(View.ButtonsChainMenu.NoticeIndicator!);
        Game.Step(1);
        Game.Tap("Settings");
        Game.WaitFor("Your account");
    }

    [Fact]
    public void TheSecretaryHasNewsUntilTheyAreRead()
    {
        Server.Trouble.Change("MessageService.getMsg", reply => reply["msg"] = new JsonArray(News(1, "Soup"), News(2, "Bread")));
        GoHome();
        Read("Soup");
        Assert.True(View.systemMsgNew.Shown);
        Read("Bread");
        Assert.False(View.systemMsgNew.Active);

        void Read(string title)
        {
            Game.Tap("Secretary");
            Game.WaitFor(title);
            Game.Tap(title);
            Game.Key(Key.Escape);
            Game.Step(2);
        }

        static JsonObject News(int id, string title) => new() { ["id"] = id, ["title"] = title, ["body"] = "", ["leftTime"] = -id };
    }

    [Fact]
    public void TheVipBlockTellsActiveFromExpired()
    {
        GoHome();
        Vip(level: 5, secondsLeft: 1000);
        Assert.Equal(("vip_lv_05", "vip_avatar_border_silver", "12.30%"), (View.VIPLVIcon.SpriteName, View.VIPBorder.SpriteName, View.VIPLabel.Text));
        Assert.Equal(80, View.levelBall.ClipSize.Y);
        var active = View.VIPSliderSprite.Color;

        Vip(level: 5, secondsLeft: 0);
        Assert.Equal(("vip_lv_05_grey", "vip_avatar_border_grey"), (View.VIPLVIcon.SpriteName, View.VIPBorder.SpriteName));
        Assert.NotEqual(active, View.VIPSliderSprite.Color);
    }

    [Fact]
    public void AClickOnAnEventSendsItsName()
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["eventInfo"] = new JsonArray(Event(4, 100)));
        GoHome();
        ApplicationFacade.Instance.RegisterMediator(listener);
        Game.Step(1);
        Game.Tap("Event");
        Assert.Contains("module_alchemy_enter 7", heard);
    }

    [Fact]
    public void AGiftThatComesWhileThePlayerIsAwayIsClaimedOnceAtTheirReturn()
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["specialGift"] = Event(0, 3), times: 1);
        Server.Trouble.Answer(Claim, """{"success":true,"code":0}""");
        GoHome();
        Send(ApplicationFacade.CLEAR_MODULE_STACK, true);
        Game.Step(6);
        Assert.Empty(Sent(Claim));

        for (int visit = 0; visit < 2; visit++)
        {
            Send(ApplicationFacade.MENU_OPTION_GO_HOME);
            Game.Step(1);
            Assert.Single(Sent(Claim));
        }
    }

    [Fact]
    public void AFaultOnTheWayHomeLocksNobodyOut()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_INBOX);
        ApplicationFacade.Instance.RegisterMediator(new Stumbler());
        ExpectsErrors = true;
        Assert.Throws<InvalidOperationException>(static () => Send(ApplicationFacade.MENU_OPTION_GO_HOME));
        Assert.Contains(Game.Errors, static error => error.Contains("Closing the screens"));
        Game.Step(1);
        Assert.True(Touch);
        Assert.True(View.Object.Shown);
    }

    [Theory]
    [InlineData("aniBG_0", "Demon")]
    [InlineData("aniBG_77", "Valmoor")]
    [InlineData("aniBG_x", "Demon")]
    [InlineData("", "Valmoor")]
    public void AThemeThatTheClientDoesNotHaveGivesWayToTheClansScene(string theme, string scene)
    {
        Server.Trouble.Change("UserService.loadInfo", reply => reply["mainMenuBg"] = theme);
        GoHome();
        Model<PlayerSettingsProxy>()!.FTEStatus = 1;
        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(1);
        Assert.NotNull(Game.Find(scene));
    }

    private static HomePanelView View => (HomePanelView)MainContainer.GetViewByName(ApplicationFacade.MODULE_HOME)!;

    private static JsonObject Event(int type, int seconds) => new() { ["eventType"] = type, ["countDown"] = seconds, ["subtype"] = 7 };

    private void Vip(int level, int secondsLeft) => Renew(player =>
    {
        (player.VIPLV, player.VIPLeftSecs, player.VIPEXP_RAW, player.VIPEXPOfCurrentLV, player.VIPEXPOfLV) = (level, secondsLeft, 1123, 1000, 2000);
        (player.exp, player.lastExp, player.nextExp) = (150, 100, 200);
    });

    /// <summary>A reply brings a new record.</summary>
    private void Renew(Action<PlayerInfo> change)
    {
        var player = Json.Read<PlayerInfo>(Json.Write(PlayerInfoProxy.GetPlayerInfo()))!;
        change(player);
        Send(ApplicationFacade.USER_INFO_UPDATE, player);
        Game.Step(0.1f);
    }

    /// <summary>What the badge of a button reads; none while it is hidden.</summary>
    private string? BadgeOf(string button)
    {
        var badge = (Game.Find($"Chain/{button}")!.GetInChildren<NumberTip>(hiddenToo: true) as Component
            ?? Game.Find($"Chain/{button}")!.GetInChildren<InboxTip>(hiddenToo: true))!.Object;
        return badge.Shown ? badge.GetInChildren<Label>()!.Text : null;
    }

    private sealed class Stumbler() : Mediator("stumbler")
    {
        public override IList<string> ListNotificationInterests() => [ApplicationFacade.HOME_PANLE_SHOW];

        public override void HandleNotification(INotification notification) => throw new InvalidOperationException();
    }

    /// <summary>Notes what the home screen tells the others.</summary>
    private sealed class Listener() : Mediator("listener")
    {
        public List<string> Heard { get; } = [];

        public override IList<string> ListNotificationInterests() =>
        [
            ApplicationFacade.MODULE_SWITCHED, ApplicationFacade.HOME_PANLE_SHOW,
            ApplicationFacade.SHOW_SIDE_TOOL_BAR, ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG,
            ApplicationFacade.FTE_COMMAND_MSG, ApplicationFacade.SET_SIDE_BAR_TIP, ApplicationFacade.SET_SIDE_BAR_COUNTDOWN,
            ApplicationFacade.NOTIFICATION_UPDATE_SEED_USEROFFER, ApplicationFacade.SHOW_LOGIN_REWARDS,
            ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, ApplicationConstants.MODULE_ALCHEMY_ENTER,
        ];

        public override void HandleNotification(INotification notification) => Heard.Add(notification.Name + notification.Body switch
        {
            SideButtonTipVO tip => $" {tip.tag} {tip.points}",
            SideButtonCountdownVO countdown => $" {countdown.tag}",
            RewardInterVO or null => "",
            var body => $" {body}",
        });
    }
}
