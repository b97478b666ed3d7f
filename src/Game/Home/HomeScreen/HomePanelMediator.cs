using System.Globalization;

namespace Game.Home.HomeScreen;

/// <summary>
/// The home screen. It opens when the home data has arrived, so whoever wants the player at home asks
/// <see cref="HomeProxy.loadInfo"/>.
/// </summary>
[StartupMediator(1, ApplicationFacade.MODULE_HOME)]
public partial class HomePanelMediator(HomePanelView view) : GameModuleMediator("HomePanelMediator", view)
{
    public const string HOME_EVENT_TIME_UP = "home_event_time_up";
    public const string CLAIM_SUBSCRIPTION_PACK = "claim_subscription_pack";
    public const string GET_SUBSCRIPTION_PACK_INFO = "get_subscription_pack_info";
    public const string UPDATE_SCRIFITS = "UPDATE_SCRIFITS";

    /// <summary>The events page, when it opens by itself.</summary>
    internal const string EventsPopUp = "events";

    private const float VIPHighlightTime = 9.8f;
    private const float VIPHighlightInterval = 30;

    /// <summary>The home data is due again at the next return, because a link led away from the first.</summary>
    private static bool needFirstLoadInfo;

    private LoadInfoVO? loadInfoVO;

    /// <summary>A new day has begun since the home data came: its bonus, tasks and badges are due.</summary>
    private bool isOfYesterday;

    private bool locked;
    private float VIPLastHighlightTime;

    /// <summary>Something that opens now brings new home data, once a visit.</summary>
    private bool bCheckActivity;

    private static HomeProxy? Home => ProxyManager.GetProxy<HomeProxy>();

    private static PlayerInfo? Player => PlayerInfoProxy.GetPlayerInfo();

    public override string GetModuleName() => ApplicationFacade.MODULE_HOME;

    public override void OnRegister()
    {
        base.OnRegister();
        view.bossClickHandler += OnBossClick;
        view.playerInfoHandler += OnPlayerInfoClick;
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.LOAD_INFO_OK, ApplicationFacade.FTE_PING_HINT_OBJECT, ApplicationFacade.SECRETARY_EVENT_MSG,
        ApplicationFacade.USER_INFO_UPDATE, ApplicationFacade.FTE_HINT_MSG_SHOWED, ApplicationFacade.HOME_PANLE_LOCK,
        ApplicationFacade.MENU_OPTION_GO_HOME, ApplicationFacade.GET_EVENT_LIST, ApplicationFacade.GAME_TICK,
        ApplicationFacade.NOTIFICATION_UPDATE_HAS_OFFER, ApplicationFacade.NOTIFICATION_OFFER_BUTTON_STATUS, ApplicationFacade.MonthCard_Colloect_Finish,
        ApplicationFacade.MODULE_HOME_SECRETARY, ApplicationFacade.MODULE_WATCH_AD_EVENT, HOME_EVENT_TIME_UP,
        HomeProxy.MARKS, CLAIM_SUBSCRIPTION_PACK, GET_SUBSCRIPTION_PACK_INFO, UPDATE_SCRIFITS,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.LOAD_INFO_OK, LoadInfoVO reply):
                Refresh(reply);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string tag) when view.On:
                AnswerTutorial(tag);
                break;
            case (ApplicationFacade.SECRETARY_EVENT_MSG, string happened):
                ProxyManager.GetProxy<SecretaryProxy>()?.ProcessEvent(happened);
                break;
            case (ApplicationFacade.USER_INFO_UPDATE, _):
                view.inbox?.SetContent(Player);
                if (isActive)
                    ShowPlayer();
                break;
            case (ApplicationFacade.FTE_HINT_MSG_SHOWED, _):
                view.CloseSecretaryTips();
                break;
            case (ApplicationFacade.HOME_PANLE_LOCK, bool isLocked):
                locked = isLocked;
                break;
            case (ApplicationFacade.MENU_OPTION_GO_HOME, _):
                MainContainer.ShowTransitionWithConnecting(true);
                ClearStack(bForceClearAll: true);
                Push();
                break;
            case (ApplicationFacade.GET_EVENT_LIST, var events):
                view.ShowEventCenter(events as EventCenterVO);
                break;
            case (HomeProxy.MARKS, _) when isActive:
                ShowMarks();
                break;
            case (ApplicationFacade.GAME_TICK, _):
                Tick();
                break;
            case (ApplicationFacade.NEW_DAY, _):
                isOfYesterday = true;
                if (isPeek)
                    LoadAnew();
                break;
            case (ApplicationFacade.NOTIFICATION_UPDATE_HAS_OFFER, var offers):
                SendNotification(ApplicationFacade.NOTIFICATION_ADD_UNREAD_OFFER, offers);
                break;
            case (ApplicationFacade.NOTIFICATION_OFFER_BUTTON_STATUS, bool isChainOut):
                view.chainPlayFlag = isChainOut;
                break;
            case (ApplicationFacade.MonthCard_Colloect_Finish, _):
                view.UpdateMonthlyCard();
                break;
            case (ApplicationFacade.MODULE_HOME_SECRETARY, var isShown):
                view.ShowSecretary(bool.TryParse(isShown?.ToString(), out bool shown) && shown);
                break;
            case (ApplicationFacade.MODULE_WATCH_AD_EVENT, _):
                WatchAdvert();
                break;
            case (_, { } body):
                HearEvents(notification.Name, body);
                break;
        }
    }

    /// <summary>Where an offer flies from.</summary>
    public Vector3 GetOfferFlyFromPos() => view.GetOfferFlyFromPos();

    /// <summary>Lets the secretary say something.</summary>
    public void SetSecretaryTips() => view.SetSecretaryTips(NewsOfSiege() ?? ProxyManager.GetProxy<SecretaryProxy>()?.GetTips());

    /// <summary>Forgets an event that is over.</summary>
    public void RemoveHomeEvent(HomePanelVO.EventInfoVO? info)
    {
        if (info == null || loadInfoVO?.eventInfo is not { } events)
            return;
        int index = events.FindIndex(entry => entry?.eventType == info.eventType);
        if (index >= 0)
            events[index] = null;
    }

    /// <summary>The siege's own button lies out of sight, at the end of the side bar.</summary>
    private string? NewsOfSiege() => loadInfoVO switch
    {
        { sec2SiegeEnd: > 0 and var left, siegeNew: true } => DataStr.getString("siege.home.attack", (left + 59) / 60),
        { sec2SiegeStart: > 0 and var left } => DataStr.getString("siege.home.declared", (left + 59) / 60),
        _ => null,
    };

    private void ShowPlayer()
    {
        view.UpdatePlayerInfo();
        view.aBP?.SetContent();
    }

    private void HearEvents(string name, object body)
    {
        switch (name, body)
        {
            case (HOME_EVENT_TIME_UP, HomePanelVO.EventInfoVO over):
                RemoveHomeEvent(over);
                break;
            case (GET_SUBSCRIPTION_PACK_INFO, HomePanelVO.SubPackInfoVO info):
                view.ShowSubPackDetailView(info);
                break;
            case (CLAIM_SUBSCRIPTION_PACK, HomePanelVO.SubpackClaimVO claim):
                new GiftVO { reward = QuestRewardsUtility.Instance.ConvertToRewardVO(claim.rewards) }.Show("home.chest.name");
                if (loadInfoVO != null)
                    loadInfoVO.subPack = claim.subPack;
                view.SetSubPack(claim.subPack);
                break;
            case (UPDATE_SCRIFITS, _) when loadInfoVO != null:
                loadInfoVO.sacrificeLeft = int.TryParse(body.ToString(), CultureInfo.InvariantCulture, out int left) ? left : 0;
                break;
        }
    }

    private void AnswerTutorial(string tag)
    {
        ViewObject? wanted = null;
        switch (tag)
        {
            case "fte_tag_boss_appear":
                wanted = view.bossAppeared;
                break;
            case "fte_tag_card_reward_intro_continue":
                view.ShowFTECardRewardIntro();
                wanted = view.GetFTECardRewardTrigger();
                break;
            case "fte_card_reward_enter_quest":
                SendNotification(ApplicationFacade.FTE_HIGHLIGHT_MSG_OK_BUTTON);
                break;
            case ApplicationFacade.MODULE_GLOBAL_INVENTORY:
                wanted = view.numberTip?.Object.Parent;
                break;
        }

        if (wanted != null)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, wanted);
    }

    private void Tick()
    {
        UpdateVIPHighlight();
        if (loadInfoVO is not { } info || !isPeek)
            return;
        CheckActivity(info);
        ClaimDueGift(info);
        Home?.RefreshMarks(justCame: false);
        view.UpdateFestivalActivity(info, setTexture: false);
    }

    private void CheckActivity(LoadInfoVO info)
    {
        if (!bCheckActivity || !(info.HasBegun(info.gachaStormStartCountdown) || info.HasBegun(info.slotMachineStartTime) || info.HasBegun(info.sec2SiegeStart)))
            return;
        bCheckActivity = false;
        Home?.loadInfo(forceload: false);
    }

    private void UpdateVIPHighlight()
    {
        if (Player is not { } player || Clock.RealTime - VIPLastHighlightTime <= VIPHighlightInterval
            || gdsProxy?.GetVipState(player) == GDSProxy.VIPState.Active)
            return;
        VIPLastHighlightTime = Clock.RealTime;
        view.SetVIPHighLight(true, VIPHighlightTime);
    }

    private void WatchAdvert()
    {
        if (loadInfoVO?.watchAdInfo is not { IsActive: true })
        {
            ConfirmationExtension.Tell("ads_no_ad");
            return;
        }

        DServerConnection.instance.Post<WatchAdInfoVO>(
            "api/watchAd/getWatchAdInfo.php",
            new Dictionary<string, string?> { ["action"] = "AdServingService.getWatchAdInfo" },
            reply => SendNotification(
                reply.watchAdInfo is { IsHaveWeekCard: true } ? ApplicationFacade.MODULE_COLLECT_REWARD : ApplicationFacade.MODULE_WATCH_AD, reply));
    }

    private void OnBossClick()
    {
        // In the tutorial the first boss on the list is the one to fight.
        if (TutorialState.AnswersForServer && loadInfoVO?.bossList is [var boss, ..])
            ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(boss.battleId, "chrome_fte");
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.GET_BOSS_LIST);
    }

    private void OnPlayerInfoClick() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_PLAYER_INFO);
}
