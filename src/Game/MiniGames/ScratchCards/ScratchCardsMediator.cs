namespace Game.MiniGames.ScratchCards;

[StartupMediator(159, MODULE)]
public class ScratchCardsMediator(ScratchCardsModule view) : ModuleMediator("ScratchCardsMediator", view)
{
    public const string MODULE = "module_scratch_card";

    private const int TipSeconds = 5;

    private bool getInfoWhenReturn;

    private static ScratchCardsProxy Model => ProxyManager.GetProxy<ScratchCardsProxy>()!;

    public override string GetModuleName() => MODULE;

    public override void OnRegister()
    {
        view.Ended += SetSideBar;
        view.OnHideTimeUp += CommonStaticTools.TimeUpAndGoHome;
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ScratchCardsProxy.GET_INFO,
        ScratchCardsProxy.SCRATCH_CARD,
        ScratchCardsProxy.SCRATCH_ALL,
        ScratchCardsProxy.CLAIM_CARD,
        ScratchCardsProxy.REFRESH_CARD,
        ScratchCardsProxy.REFRESH_VIEW,
        ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Type == NotificationType.SERVER_RESPONSE)
            HandleAnswer(notification.Body);
        else
            HandleRequest(notification.Name);
    }

    public override void OnModuleSwitchedIn()
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, MODULE);
        MainContainer.SetDefaultBackGround();
        SetSideBar();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (getInfoWhenReturn)
            Model.GetInfo();
        getInfoWhenReturn = false;
    }

    protected override void OnNewDay() => Model.GetInfo();

    private void HandleRequest(string name)
    {
        switch (name)
        {
            case ScratchCardsProxy.GET_INFO:
                Model.GetInfo();
                break;
            case ScratchCardsProxy.SCRATCH_CARD when view.GetCurSelectedIndex() is >= 0 and int cell:
                Scratch(tickets: 1, () => Model.ScratchCard(cell));
                break;
            case ScratchCardsProxy.SCRATCH_CARD:
                view.SetRewardTips(DataStr.getString("cardScratch.hint.chooseCell"), TipSeconds);
                break;
            case ScratchCardsProxy.SCRATCH_ALL:
                Scratch(Model.CoveredCount, Model.ScratchAll);
                break;
            case ScratchCardsProxy.CLAIM_CARD:
                Model.Claim();
                break;
            case ScratchCardsProxy.REFRESH_CARD:
                ConfirmationExtension.GetConfirmationVO("cardScratch.hint.refreshConfirm").SetOkClickHandler(ExchangeCard).ShowConfirmView();
                break;
            case ScratchCardsProxy.REFRESH_VIEW:
                view.Refresh();
                break;
            case ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED when isActive:
                getInfoWhenReturn = true;
                break;
        }
    }

    private void HandleAnswer(object? reply)
    {
        switch (reply)
        {
            case ScratchCardsMainVO series:
                if (!isActive)
                    Push();
                view.SetContent(series);
                SetSideBar();
                getInfoWhenReturn = false;
                break;
            case ScratchCardsDropVO cell:
                SetSideBar();
                view.ScratchSuccess(cell);
                break;
            case ScratchAllRewardsVO all:
                view.ScratchMultiCell(all);
                SetSideBar();
                break;
            case ScratchCardsRewardVO:
                SetSideBar();
                view.SetRewardTips(DataStr.getString("cardScratch.hint.cardClaim"), TipSeconds);
                break;
        }
    }

    /// <summary>The event may have ended while the player was being asked.</summary>
    private void ExchangeCard()
    {
        if (!view.HasEnded)
            Model.RefreshCard();
    }

    /// <summary>Offers the tickets that are missing, if the player has fewer than it takes.</summary>
    private void Scratch(int tickets, Action scratch)
    {
        int ticket = Model.mainVO.cost;
        int missing = tickets - CommonProxyProvider.ItemProxy!.GetItemCount(ticket);
        if (missing <= 0)
            scratch();
        else
            SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(ticket, missing, ScratchCardsProxy.REFRESH_VIEW));
    }

    private void SetSideBar()
    {
        if (!isActive)
            return;
        bool canScratch = !Model.IsCurrentDone && !view.HasEnded;
        ToolBarPanelHelper.ShowButton(ScratchCardsProxy.REFRESH_CARD, canScratch && Model.mainVO.leftCards > 0);
        ToolBarPanelHelper.ShowButton(ScratchCardsProxy.SCRATCH_CARD, canScratch);
        ToolBarPanelHelper.ShowButton(ScratchCardsProxy.CLAIM_CARD, Model.IsCurrentDone && !Model.IsCurrentClaimed);
    }
}
