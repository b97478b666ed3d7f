namespace Game.MiniGames.Bingo;

[StartupMediator(161, NAME)]
public class CardsBingoMediator(CardsBingoModule view) : ModuleMediator(NAME, view)
{
    public const string NAME = "module_cards_bingo";
    public const string ENTRANCE_MODULE = "cards_bingo_mediator_entrance_module";
    public const string GET_CAPTURE_DATA = "cards_bingo_mediator_get_capture_data";
    public const string BACK_TOOL_BAR = "cards_bingo_mediator_back_tool_bar";
    public const string GET_REWARD_INFO = "cards_bingo_mediator_get_reward_info";
    public const string CLAIM_REWARD = "cards_bingo_mediator_claim_reward";
    public const string GET_HELP = "cards_bingo_mediator_get_help";
    public const string CAPTURE_FAILED = "cards_bingo_mediator_capture_failed";

    private static CardsBingoProxy Bingo => ProxyManager.GetProxy<CardsBingoProxy>()!;

    private bool IsOnBoard => view.curViewType == CardsBingoModule.ViewType.Main;

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        view.OnCellItemClickEvent += OnCellClick;
        view.OnCaptureCardSelectedEvent += (cell, gid, isLast) => Bingo.SendCapture(cell, gid, isLast);
        view.OnViewChanged += UpdateToolBar;
        view.OnHideTimeUpEvent += CommonStaticTools.TimeUpAndGoHome;
    }

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ENTRANCE_MODULE, GET_CAPTURE_DATA, BACK_TOOL_BAR, GET_REWARD_INFO, CLAIM_REWARD, GET_HELP, CAPTURE_FAILED];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ENTRANCE_MODULE, CardsBingoEntranceVO board):
                if (!isActive)
                    Push();
                view.SetContent(board);
                break;
            case (ENTRANCE_MODULE, _):
                Bingo.GetEntranceData();
                break;
            case (GET_CAPTURE_DATA, CardsBingoCaptureVO offer):
                view.ShowCapture(offer);
                break;
            case (CAPTURE_FAILED, _):
                view.captureView.TakeBack();
                break;
            case (GET_REWARD_INFO, CardsBingoRewardsInfoVO info):
                view.ShowRewards(info);
                break;
            case (GET_REWARD_INFO, _):
                Bingo.GetRewardData();
                break;
            case (CLAIM_REWARD, CardsBingoClaimRewardVO):
                ConfirmationExtension.Tell("cardBingo.hint.cardClaim");
                break;
            case (CLAIM_REWARD, _):
                Bingo.ClaimReward();
                break;
            case (BACK_TOOL_BAR, _) when IsOnBoard:
                SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
                break;
            case (BACK_TOOL_BAR, _):
                view.SelectedView(CardsBingoModule.ViewType.Main);
                break;
            case (GET_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.CARDS_BINGO);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.MoveUpSideBar(NAME);
        MainContainer.SetDefaultBackGround();
        UpdateToolBar();
    }

    public override void OnModulePopup()
    {
        view.Release();
        Bingo.Release();
    }

    protected override void OnNewDay()
    {
        if (IsOnBoard)
            Bingo.GetEntranceData();
    }

    private static void OnCellClick(CardsBingoCellItem cell)
    {
        if (cell.CellData.IsDisable)
            ConfirmationExtension.Tell("error.10934");
        else if (cell.CellData.IsDone)
            ConfirmationExtension.Tell("error.10938");
        else
            Bingo.GetCaptureData();
    }

    private void UpdateToolBar()
    {
        ToolBarPanelHelper.ShowButton(CLAIM_REWARD, IsOnBoard && Bingo.EntranceVO is { HasReward: true });
        ToolBarPanelHelper.ShowButton(GET_REWARD_INFO, IsOnBoard);
    }
}
