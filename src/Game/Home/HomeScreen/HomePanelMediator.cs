namespace Game.Home.HomeScreen;

/// <summary>
/// The home screen. It opens when the home data has arrived, so whoever wants the player at home asks
/// <see cref="HomeProxy.loadInfo"/>.
/// </summary>
[StartupMediator(1, ApplicationFacade.MODULE_HOME)]
public sealed partial class HomePanelMediator(HomePanelView view) : GameModuleMediator("HomePanelMediator", view)
{
    public const string HOME_EVENT_TIME_UP = "home_event_time_up";
    public const string CLAIM_SUBSCRIPTION_PACK = "claim_subscription_pack";
    public const string GET_SUBSCRIPTION_PACK_INFO = "get_subscription_pack_info";
    public const string UPDATE_SCRIFITS = "UPDATE_SCRIFITS";

    private const float VIPHighlightTime = 9.8f;
    private const float VIPHighlightInterval = 30;
    private const int ReadingSeconds = 3;

    private LoadInfoVO? loadInfoVO;

    /// <summary>
    /// Since the home data came, a new day has begun, with its bonus and tasks, a purchase has brought a gift or a chest, or a link has led
    /// away before the data's offers were shown.
    /// </summary>
    private bool isOutdated;

    /// <summary>The player's level when the home data came. A higher one opens events and other places.</summary>
    private int levelOfData;

    /// <summary>The key of the news that the secretary tells; null while she says something else.</summary>
    private string? newsSpokenOf;

    /// <summary>How long the player could read it.</summary>
    private int secondsOfReading;

    private HomePanelVO.EventInfoVO? awaitedGift;
    private bool locked;
    private float VIPLastHighlightTime;

    /// <summary>Something that opens meanwhile brings new home data, but only once a visit.</summary>
    private bool bCheckActivity;

    private static HomeProxy? Home => ProxyManager.GetProxy<HomeProxy>();

    private static PlayerInfo? Player => PlayerInfoProxy.GetPlayerInfo();

    public override string GetModuleName() => ApplicationFacade.MODULE_HOME;

    /// <summary>Whoever asks for the home data wants to go home.</summary>
    protected override bool IsFilledInPlace => false;

    public override void OnRegister()
    {
        base.OnRegister();
        view.bossClickHandler += OnBossClick;
        view.playerInfoHandler += OnPlayerInfoClick;
    }

    /// <summary>Where an offer flies from.</summary>
    public Vector3 GetOfferFlyFromPos() => view.GetOfferFlyFromPos();

    /// <summary>Lets the secretary say something.</summary>
    public void SetSecretaryTips()
    {
        newsSpokenOf = loadInfoVO?.NewsKey;
        secondsOfReading = 0;
        string? tip = newsSpokenOf != null ? DataStr.getString(newsSpokenOf) : ProxyManager.GetProxy<SecretaryProxy>()?.GetTips();
        view.SetSecretaryTips(LeftFight.Outcome ?? tip);
    }

    /// <summary>Forgets an event that is over.</summary>
    [Hears(HOME_EVENT_TIME_UP)]
    public void RemoveHomeEvent(HomePanelVO.EventInfoVO? info)
    {
        if (info == null || loadInfoVO?.eventInfo is not { } events)
            return;
        int index = events.FindIndex(entry => entry?.eventType == info.eventType);
        if (index >= 0)
            events[index] = null;
    }

    [Hears(ApplicationFacade.HOME_PANLE_LOCK)]
    private void Lock(bool isLocked) => locked = isLocked;

    [Hears(ApplicationFacade.MENU_OPTION_GO_HOME)]
    private void ComeHome()
    {
        try
        {
            ClearStack(bForceClearAll: true);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "Closing the screens on the way home");
        }

        Push();
    }

    [Hears(ApplicationFacade.SECRETARY_EVENT_MSG)]
    private void TellSecretary(string happened) => ProxyManager.GetProxy<SecretaryProxy>()?.ProcessEvent(happened);

    [Hears(ApplicationFacade.MODULE_HOME_SECRETARY)]
    private void ShowSecretary(object? isShown) => view.ShowSecretary(bool.TryParse(isShown?.ToString(), out bool shown) && shown);

    [Hears(ApplicationFacade.FTE_HINT_MSG_SHOWED)]
    private void SilenceSecretary() => view.CloseSecretaryTips();

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void AnswerTutorial(string tag)
    {
        if (view.On && FindForTutorial(tag) is { } wanted)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, wanted);
    }

    private ViewObject? FindForTutorial(string tag)
    {
        switch (tag)
        {
            case "fte_tag_boss_appear":
                return view.bossAppeared;
            case "fte_tag_card_reward_intro_continue":
                view.ShowFTECardRewardIntro();
                return view.GetFTECardRewardTrigger();
            case "fte_card_reward_enter_quest":
                SendNotification(ApplicationFacade.FTE_HIGHLIGHT_MSG_OK_BUTTON);
                return null;
            case ApplicationFacade.MODULE_GLOBAL_INVENTORY:
                return view.numberTip?.Object.Parent;
            default:
                return null;
        }
    }

    [Hears(ApplicationFacade.GAME_TICK)]
    private void Tick()
    {
        UpdateVIPHighlight();
        if (loadInfoVO is not { } info || !isPeek)
            return;
        CheckActivity(info);
        AwaitGift(info);
        view.UpdateFestivalActivity(info, setTexture: false);
        CountReading();
    }

    /// <summary>News counts as read when it has stood there for some seconds with no window over it.</summary>
    private void CountReading()
    {
        bool isOfFight = LeftFight.Outcome != null;
        if (!(isOfFight || newsSpokenOf != null) || !view.secretoryTipObj.Shown || !PopUpQueue.CanOpenAtHome || ++secondsOfReading != ReadingSeconds)
            return;
        if (isOfFight)
            LeftFight.Forget();
        else
            Home?.EndNews();
    }

    private void CheckActivity(LoadInfoVO info)
    {
        if (!bCheckActivity || !(info.HasBegun(info.gachaStormStartCountdown) || info.HasBegun(info.slotMachineStartTime)))
            return;
        bCheckActivity = false;
        Renew(forceload: false);
    }

    private void UpdateVIPHighlight()
    {
        if (Player is not { } player || Clock.RealTime - VIPLastHighlightTime <= VIPHighlightInterval
            || gdsProxy.GetVipState(player) == GDSProxy.VIPState.Active)
            return;
        VIPLastHighlightTime = Clock.RealTime;
        view.SetVIPHighLight(true, VIPHighlightTime);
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
