namespace Game.MiniGames.Bingo;

[StartupMediator(160, NAME)]
public sealed class CardsBingoMediator(CardsBingoModule view) : ModuleMediator(NAME, view)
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

    protected override Change LoadsAgainAfter => Change.Time | Change.Choice;

    protected override void LoadAgain()
    {
        if (IsOnBoard)
            Bingo.GetEntranceData();
        else if (view.curViewType == CardsBingoModule.ViewType.Capture)
            Bingo.GetCaptureData();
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

    /// <summary>Anything but the board itself is a player who wants to see it.</summary>
    [Hears(ENTRANCE_MODULE)]
    private void Open(object? answer)
    {
        if (answer is not CardsBingoEntranceVO board)
        {
            Bingo.GetEntranceData();
            return;
        }

        if (!isActive)
            Push();
        view.SetContent(board);
    }

    [Hears(GET_CAPTURE_DATA)]
    private void OfferCards(CardsBingoCaptureVO offer) => view.ShowCapture(offer);

    [Hears(CAPTURE_FAILED)]
    private void TakeBack() => view.captureView.TakeBack();

    [Hears(GET_REWARD_INFO)]
    private void ShowRewards(CardsBingoRewardsInfoVO? info)
    {
        if (info == null)
            Bingo.GetRewardData();
        else
            view.ShowRewards(info);
    }

    [Hears(CLAIM_REWARD)]
    private void Claim(CardsBingoClaimRewardVO? claimed)
    {
        if (claimed == null)
            Bingo.ClaimReward();
        else
            ConfirmationExtension.Tell("cardBingo.hint.cardClaim");
    }

    [Hears(BACK_TOOL_BAR)]
    private void GoBack()
    {
        if (IsOnBoard)
            SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
        else
            view.SelectedView(CardsBingoModule.ViewType.Main);
    }

    [Hears(GET_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.CARDS_BINGO);

    private void UpdateToolBar()
    {
        ToolBarPanelHelper.ShowButton(CLAIM_REWARD, IsOnBoard && Bingo.EntranceVO is { HasReward: true });
        ToolBarPanelHelper.ShowButton(GET_REWARD_INFO, IsOnBoard);
    }
}
