namespace Game.App.Container;

/// <summary>
/// Drives the boot from one request to the next, keeps the game's clock, and restarts the game. It lives as long as the main
/// scene.
/// </summary>
public sealed partial class MainMediator : GameModuleMediator
{
    public const string NAME = "main_mediator";

    private readonly MainContainer container;
    private PRE_STATUS curStaus;
    private bool fte_completed;
    private int nOtaResource;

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

    [Hears(ApplicationFacade.PRIVACY_AGREE)]
    private void FindServer() => appProxy?.getURL();

    [Hears(ApplicationFacade.SERVER_TIME_LOADED)]
    private void SignIn()
    {
        // The clock is set again later in the game.
        if (curStaus != PRE_STATUS.PRE_INIT)
            return;
        curStaus = PRE_STATUS.PRE_SIGN_OK;
        ShowPercent(GameConstant.LOAD_PERCENT_GETTIME);
        if (playerProxy?.useNaidLogin() == true)
            appProxy?.signIn();
        else
            SendNotification(ApplicationFacade.MODULE_NEW_LOGIN);
    }

    [Hears(ApplicationFacade.PRE_SIGN_UP_OK)]
    private void LoadGameData()
    {
        curStaus = PRE_STATUS.PRE_SIGN_OK;
        ShowPercent(GameConstant.LOAD_PERCENT_PRE_SIGN_UP_OK);
        appProxy?.getGDSAndString();
    }

    [Hears(ApplicationFacade.PRE_GDS_STRING_OK)]
    private void CheckAccount()
    {
        // The account screens send this and the next one later in the game as well.
        if (!LoadingScene.IsInLoadingScreen)
            return;
        ShowPercent(GameConstant.LOAD_PERCENT_ZENFOLD_ID);
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LOGIN_CHECK);
    }

    [Hears(ApplicationFacade.PRE_ZENFOLD_ID_OK)]
    private void LoadItems()
    {
        if (!LoadingScene.IsInLoadingScreen)
            return;
        ShowPercent(GameConstant.LOAD_PERCENT_GET_ITEMS_MANIFETS);
        SendNotification(ApplicationConstants.SHOP_MEDIATOR_GET_ITEM_MANIFEST);
    }

    [Hears(ApplicationConstants.PRE_GET_ITEMS_MANIFEST)]
    private void EndLoading() => ShowPercent(GameConstant.LOAD_PERCENT_PRE_GDS_STRING_OK);

    [Hears(ApplicationFacade.PRE_LOADING_FINISHED)]
    private void CheckDownloads()
    {
        container.uiRoot.Object.SendDown("OnLocalize", true);
        appProxy?.CheckOTAResource();
    }

    [Hears(ApplicationFacade.PRE_CHECK_OTA_RESOURCE_START)]
    private void CountDownloads(int count)
    {
        nOtaResource = count;
        appProxy?.reportLoadingComplete(count > 0);
    }

    [Hears(ApplicationFacade.PRE_CHECK_OTA_RESOURCE_OK)]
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
    [Hears(ApplicationFacade.FTE_COMPLIETE_FTE)]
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

    private void ShowPercent(int percent) => SendNotification(ApplicationFacade.LOADING_PERCENT, percent);

    [Hears(ApplicationFacade.LOADING_PERCENT)]
    private void SetLoadingBar(int percent) => container.setLoadPercent(percent);

    [Hears(ApplicationFacade.SERVER_MSG_TO_CLIENT)]
    private void ShowHints(List<ServerTipMsg> hints) => hints.ForEach(container.ShowHintMsg);
}
