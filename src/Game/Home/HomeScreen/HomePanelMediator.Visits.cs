namespace Game.Home.HomeScreen;

// Coming home and leaving. Coming home also means that a dialog over the home screen has closed.
public partial class HomePanelMediator
{
    public override void OnModuleSwitchedIn()
    {
        PlayerSettingsProxy.TakeUpQuestMode();
        base.OnModuleSwitchedIn();
        if (ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_SIGN_IN_MOVIE))
            MovieView.PlayMovie(loadInfoVO?.anniversaryVedio is { Length: > 0 } movie ? movie : "vyr");
        // A window that still lies over this screen keeps its pictures.
        if (isPeek)
        {
            AssetPool.Instance.Release();
            OTA_Texture.ReleaseDefaultRes();
        }

        if (loadInfoVO?.mainMenuBg is { Length: > 0 } theme && playerProxy?.IsFteComplete() == true)
            UpdateMainTheme(theme);
        else
            ShowBackgroundAni();
        SendNotification(ApplicationFacade.HOME_PANLE_SHOW, true);
        view.SetBossAppear(loadInfoVO, Player);

        SoundHelper.PlayDefaultBG();
        view.UpdatePlayerInfo();
        if (loadInfoVO != null)
        {
            view.UpdateFestivalActivity(loadInfoVO, setTexture: true);
        }

        EnableSidebar();
        PopUpQueue.Add(PopUp.Lesson, () => SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_chrome"));
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);

        CheckEventCenter();
        view.numberTip?.SetContent(Player is { globalPackChanged: true } ? NumberTip.New : 0);
        if (isOutdated || loadInfoVO == null)
            LoadAnew();
        else if (Player?.level > levelOfData && !TutorialState.IsRunning && Home is { IsLoading: false })
            Renew(forceload: false);

        inforProxy?.CheckQuestionnaire(false);
        ShowMarks();
        Home?.RefreshMarks();
        SetSecretaryTips();
        view.systemMsgNew.Active = ProxyManager.GetProxy<GameMessageProxy>()?.HasUnreadMsg() == true;
        bCheckActivity = true;
        MainContainer.ShowTransitionWithConnecting(false);
        if (loadInfoVO != null)
            ShowSideBarCountdowns(loadInfoVO);
    }

    public override void OnModuleSwitchedOut()
    {
        base.OnModuleSwitchedOut();
        HideBackgroundAni();
        // Whoever skips the lesson leaves its card behind.
        view.ReleaseFTECardRewardIntroView();
        SendNotification(ApplicationFacade.HOME_PANLE_SHOW, false);
        view.ShowEventCenter(null);
        AssetPool.Instance.Release();
    }

    [Hears(ApplicationFacade.NEW_DAY, ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED)]
    private void BecomeOutdated()
    {
        isOutdated = true;
        if (isPeek)
            LoadAnew();
    }

    private void LoadAnew()
    {
        if (Home is { IsLoading: false })
            Renew(forceload: true);
    }

    /// <summary>Asks for new data, but doesn't call back a player who has gone on meanwhile.</summary>
    private void Renew(bool forceload) => Reload.Begin(this, () => Home?.loadInfo(forceload));

    private void AwaitGift(LoadInfoVO info)
    {
        if (info.specialGift == awaitedGift)
            return;
        awaitedGift = info.specialGift;
        if (awaitedGift != null)
            view.SetSpecialGift(awaitedGift.countDown - (int)info.Elapsed);
    }

    private void CheckEventCenter()
    {
        if (Player is not { } player)
            return;
        if (player.eventCenterVersion > EventCenterProxy.ecVersion)
        {
            EventCenterProxy.showEventList = true;
            EventCenterProxy.ecVersion = player.eventCenterVersion;
        }

        if (!player.eventCenter || ProxyManager.GetProxy<EventCenterProxy>() is not { } events)
            return;
        view.ShowEventCenter(null);
        events.GetEventList();
        if (!player.firstEventCenterPop || !EventCenterProxy.firstEventCenterPop)
            return;
        PopUpQueue.Add(PopUp.Events, () =>
        {
            EventCenterProxy.firstEventCenterPop = false;
            events.GetEventCenter();
        });
    }

    private void EnableSidebar()
    {
        if (playerProxy is { UseNewHomePage: true })
        {
            SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { bNow = true, bHideTopBar = true });
            view.ShowHomePageScroller(MarkPage);
            MainContainer.SetBackground();
            return;
        }

        view.ReleaseNewHomePage();
        // First, for a menu begins with all its buttons and without marks.
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "home");
        (string shown, string hidden) = PlayerSettingsProxy.IsNightmareQuest
            ? ("questModeNightmare", "questModeNormal")
            : ("questModeNormal", "questModeNightmare");
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, shown);
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, hidden);
        MarkNewModes();
    }

    private void MarkPage()
    {
        view.Page?.ShowPlace("questModeNormal", !PlayerSettingsProxy.IsNightmareQuest);
        view.Page?.ShowPlace("questModeNightmare", PlayerSettingsProxy.IsNightmareQuest);
        MarkNewModes();
        ShowMarks();
        if (loadInfoVO != null)
            ShowSideBarCountdowns(loadInfoVO);
    }

    private void MarkNewModes()
    {
        MarkIfNew("equipment", "equip", PlayerSettingsProxy.IsEquipmentModeEntered);
        MarkIfNew("arena", "arena", PlayerSettingsProxy.IsArenaModuleEntered);
        MarkIfNew("guild", "guild", PlayerSettingsProxy.IsGuildModuleEntered);
    }

    private void MarkIfNew(string tag, string function, bool isEntered)
    {
        if (!isEntered && gdsProxy.gdsVO?.ParseFuncUnlockLv(function) <= Player?.level)
            Tip(tag, NumberTip.New);
    }

    [Hears(HomeProxy.MARKS)]
    private void UpdateMarks()
    {
        if (!isActive)
            return;
        ShowMarks();
        if (loadInfoVO?.NewsKey != newsSpokenOf)
            SetSecretaryTips();
    }

    /// <summary>Shows where something waits.</summary>
    private void ShowMarks()
    {
        if (loadInfoVO != null)
            view.UpdateTips(loadInfoVO);
        view.NumberTipOfAchievement?.SetContent(loadInfoVO is { haveNewAchievement: true } ? NumberTip.New : 0);
        view.SetDailyQuestNumberTip(loadInfoVO is { dailyQuestClaim: true });
        Tip("module_player_battle", loadInfoVO is { duelNew: true } ? NumberTip.New : 0);
        Tip("upgrade", loadInfoVO?.sacrificeLeft ?? 0);
        Tip("catalog", loadInfoVO is { handbookClaim: true } ? 1 : 0);
    }

    private void Tip(string tag, int points)
    {
        var tip = new SideButtonTipVO(tag, points);
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, tip);
        view.Page?.SetTip(tip);
    }
}
