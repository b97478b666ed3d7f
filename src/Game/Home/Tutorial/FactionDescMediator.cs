namespace Game.Home.Tutorial;

/// <summary>A clan in more detail, and the place where the player confirms it.</summary>
[StartupMediator(24, ApplicationFacade.MODULE_FACTION_DESC)]
public sealed class FactionDescMediator : GameModuleMediator
{
    private const string FirstStage = "0";

    // The groups of buttons in the side menu: before the clan has been explained, and after.
    private const string Stage1 = "stage1";
    private const string Stage2 = "stage2";

    private readonly FactionDescView view;
    private bool isConfirmed;

    public FactionDescMediator(FactionDescView view) : base("FactionDescMediator", view)
    {
        this.view = view;
        view.nextStageClick = () => SendNotification(ApplicationFacade.MENU_OPTION_FACTION_DETAILS);
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_FACTION_DESC;

    public override void OnModuleSwitchedIn() => MainContainer.SetDefaultBackGround();

    [Hears(ApplicationFacade.MENU_OPTION_FACTION_DETAILS)]
    private void OfferToConfirm() => ShowButtons(Stage2, Stage1);

    [Hears(ApplicationFacade.MODULE_FACTION_DESC)]
    private void Open(DeckItemVO card)
    {
        isConfirmed = false;
        Push();
        view.SetContentRecruit(card);
        ShowButtons(Stage1, Stage2);
        ProxyManager.GetProxy<FTEProxy>()?.SendBiStepLog(FirstStage, "50");
    }

    private void ShowButtons(string shown, string hidden)
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, shown);
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, hidden);
    }

    [Hears(ApplicationFacade.MENU_OPTION_FACTION_CONFIRM)]
    private void Join()
    {
        if (isConfirmed)
            return;
        isConfirmed = true;
        SendNotification(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO(Stage2, true));
        // First, for the tutorial may answer requests itself from here on.
        CommonProxyProvider.ItemProxy?.GetItemsManifest(ApplicationVO.uid, ApplicationVO.world);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_signin_ok");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_finish_stage0");
        // Whoever has taken the first steps on this device needn't take them again.
        if (playerProxy is { FTEStatus: not 0 })
            ProxyManager.GetProxy<FTEProxy>()?.LeaveFTEStage(FirstStage);
        else
            ProxyManager.GetProxy<HomeProxy>()?.loadInfo(forceload: false);
    }
}
