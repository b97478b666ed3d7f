namespace Game.App.Container;

/// <summary>
/// Drives the boot from one request to the next, keeps the game's clock, and restarts the game. It lives as long as the main
/// scene.
/// </summary>
public sealed partial class MainMediator : GameModuleMediator
{
    public const string NAME = "main_mediator";

    private const float HintDelay = 0.5f;

    private readonly MainContainer container;
    private PRE_STATUS curStaus;
    private bool fte_completed;
    private int nOtaResource;
    private bool _isSignIn;

    public MainMediator(MainContainer container)
        : base(NAME, container)
    {
        this.container = container;
        container.actionHandler = this;
        container.CallLater(container.onSecondTick, 1, every: 1);
        appProxy?.initServer(ApplicationVO.serverDict.GetValueOrDefault(ApplicationVO.serverSelected));
    }

    /// <summary>How far the boot has come.</summary>
    private enum PRE_STATUS
    {
        PRE_INIT = 0,
        PRE_SIGN_OK = 1,
        PRE_GDS_STRING_OK = 2,
        PRE_END = 3,
    }

    public override void OnRegister()
    {
        base.OnRegister();
        MainContainer.ShowConnecting(false);
        MainContainer.ignoreConnecting = true;
        curStaus = PRE_STATUS.PRE_INIT;
        ZADS.InitFacebook();
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.SERVER_TIME_LOADED, ApplicationFacade.PRE_SIGN_UP_OK, ApplicationFacade.PRE_GDS_STRING_OK,
        ApplicationFacade.PRE_ZENFOLD_ID_OK, ApplicationFacade.RESTART_GAME, ApplicationFacade.FTE_COMPLIETE_FTE,
        ApplicationFacade.RESULT_ERROR, ApplicationFacade.PRE_CHECK_OTA_RESOURCE_OK, ApplicationFacade.SERVER_MSG_TO_CLIENT,
        ApplicationFacade.LOADING_PERCENT, ApplicationFacade.PRE_CHECK_OTA_RESOURCE_START, ApplicationFacade.PRE_LOADING_FINISHED,
        ApplicationFacade.PRIVACY_AGREE, ApplicationConstants.PRE_GET_ITEMS_MANIFEST,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.PRIVACY_AGREE:
                appProxy?.getURL();
                break;
            // The clock is set again later in the game.
            case ApplicationFacade.SERVER_TIME_LOADED when curStaus == PRE_STATUS.PRE_INIT:
                curStaus = PRE_STATUS.PRE_SIGN_OK;
                ShowPercent(GameConstant.LOAD_PERCENT_GETTIME);
                signIn();
                break;
            case ApplicationFacade.PRE_SIGN_UP_OK:
                curStaus = PRE_STATUS.PRE_SIGN_OK;
                ShowPercent(GameConstant.LOAD_PERCENT_PRE_SIGN_UP_OK);
                appProxy?.getGDSAndString();
                break;
            // The account screens send these two later in the game as well.
            case ApplicationFacade.PRE_GDS_STRING_OK when LoadingScene.IsInLoadingScreen:
                ShowPercent(GameConstant.LOAD_PERCENT_ZENFOLD_ID);
                SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LOGIN_CHECK);
                break;
            case ApplicationFacade.PRE_ZENFOLD_ID_OK when LoadingScene.IsInLoadingScreen:
                ShowPercent(GameConstant.LOAD_PERCENT_GET_ITEMS_MANIFETS);
                SendNotification(ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST);
                break;
            case ApplicationConstants.PRE_GET_ITEMS_MANIFEST:
                ShowPercent(GameConstant.LOAD_PERCENT_PRE_GDS_STRING_OK);
                break;
            case ApplicationFacade.PRE_LOADING_FINISHED:
                container.uiRoot.Object.SendDown("OnLocalize", true);
                appProxy?.CheckOTAResource();
                break;
            case ApplicationFacade.PRE_CHECK_OTA_RESOURCE_START when notification.Body is int count:
                nOtaResource = count;
                appProxy?.reportLoadingComplete(count > 0);
                break;
            case ApplicationFacade.PRE_CHECK_OTA_RESOURCE_OK:
                EndBoot();
                break;
            case ApplicationFacade.FTE_COMPLIETE_FTE:
                EnterGame(notification.Body is true);
                break;
            case ApplicationFacade.LOADING_PERCENT when notification.Body is int percent:
                container.setLoadPercent(percent);
                break;
            case ApplicationFacade.SERVER_MSG_TO_CLIENT when notification.Body is List<ServerTipMsg> tips:
                // They find their place on the screen that the same reply opens.
                container.CallLater(() => tips.ForEach(container.ShowHintMsg), HintDelay);
                break;
            case ApplicationFacade.RESULT_ERROR when notification.Body is BaseVO reply:
                handlerError(reply);
                break;
            case ApplicationFacade.RESTART_GAME:
                restartGameWithTip(notification.Body as string);
                break;
        }
    }

    private void ShowPercent(int percent) => SendNotification(ApplicationFacade.LOADING_PERCENT, percent);

    private void signIn()
    {
        if (_isSignIn)
            return;
        _isSignIn = true;
        if (playerProxy?.useNaidLogin() == true)
            appProxy?.signIn();
        else
            SendNotification(ApplicationFacade.MODULE_NEW_LOGIN);
    }

    private void EndBoot()
    {
        curStaus = PRE_STATUS.PRE_GDS_STRING_OK;
        appProxy?.preLoadEnd();
        if (nOtaResource > 0)
            appProxy?.reportOTAComplete();
        curStaus = PRE_STATUS.PRE_END;
    }

    /// <summary>The tutorial doesn't hold the player any more.</summary>
    /// <param name="justPassed">It has ended now; else it was over before the game started, and home comes next.</param>
    private void EnterGame(bool justPassed)
    {
        const int passedTutorial = 64;

        fte_completed = true;
        if (playerProxy is { FTEStatus: 0 } settings)
            settings.FTEStatus = 1;
        if (!justPassed)
        {
            HomePanelMediator.ShowBackgroundAni();
            SendNotification(ChatConstants.SHOW_CHAT, false);
            ProxyManager.GetProxy<HomeProxy>()?.loadInfo(false);
            return;
        }

        ProxyManager.GetProxy<GameMessageProxy>()?.unLock();
        if (TutorialState.IsOnlyFirstStageOver)
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, passedTutorial);
    }
}
