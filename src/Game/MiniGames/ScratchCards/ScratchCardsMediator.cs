namespace Game.MiniGames.ScratchCards;

[StartupMediator(159, MODULE)]
public sealed class ScratchCardsMediator(ScratchCardsModule view) : ModuleMediator("ScratchCardsMediator", view)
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

    protected override void LoadAgain() => Model.GetInfo();

    /// <summary>Anything but the cards themselves is a player who wants to see them.</summary>
    [Hears(ScratchCardsProxy.GET_INFO)]
    private void Open(object? answer)
    {
        if (answer is not ScratchCardsMainVO series)
        {
            Model.GetInfo();
            return;
        }

        if (!isActive)
            Push();
        view.SetContent(series);
        SetSideBar();
        getInfoWhenReturn = false;
    }

    [Hears(ScratchCardsProxy.SCRATCH_CARD)]
    private void ScratchCell(ScratchCardsDropVO? scratched)
    {
        if (scratched != null)
        {
            SetSideBar();
            view.ScratchSuccess(scratched);
        }
        else if (view.GetCurSelectedIndex() is >= 0 and int cell)
        {
            AskToScratch(() => Model.ScratchCard(cell));
        }
        else
        {
            view.SetRewardTips(DataStr.getString("cardScratch.hint.chooseCell"), TipSeconds);
        }
    }

    [Hears(ScratchCardsProxy.SCRATCH_ALL)]
    private void ScratchAll(ScratchAllRewardsVO? scratched)
    {
        if (scratched == null)
        {
            AskToScratch(Model.ScratchAll);
            return;
        }

        view.ScratchMultiCell(scratched);
        SetSideBar();
    }

    [Hears(ScratchCardsProxy.CLAIM_CARD)]
    private void Claim(ScratchCardsRewardVO? claimed)
    {
        if (claimed == null)
        {
            Model.Claim();
            return;
        }

        SetSideBar();
        view.SetRewardTips(DataStr.getString("cardScratch.hint.cardClaim"), TipSeconds);
    }

    [Hears(ScratchCardsProxy.REFRESH_CARD)]
    private void AskToExchange() =>
        ConfirmationExtension.GetConfirmationVO("cardScratch.hint.refreshConfirm").SetOkClickHandler(Model.RefreshCard).ShowConfirmView();

    [Hears(ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED)]
    private void CatchUpOnReturn() => getInfoWhenReturn |= isActive;

    private void AskToScratch(Action scratch) =>
        ConfirmationExtension.GetConfirmationVO("cardScratch.hint.scratchConfirm").SetOkClickHandler(() => Scratch(scratch)).ShowConfirmView();

    /// <summary>Offers a ticket to a player who has none.</summary>
    private void Scratch(Action scratch)
    {
        int ticket = Model.mainVO.cost;
        if (CommonProxyProvider.ItemProxy!.GetItemCount(ticket) > 0)
            scratch();
        else
            SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(ticket));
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
