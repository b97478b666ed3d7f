namespace Game.Quests.SecretAreas;

[StartupMediator(142, ApplicationFacade.MODULE_SECRET_AREA_ENTRANCE)]
public sealed class SecretAreaEntranceMediator(SecretAreaEntranceView view) : GameModuleMediator("SecretAreaEntranceMediator", view)
{
    private SecretAreaEntranceVO mInnerData = new();

    public override string GetModuleName() => ApplicationFacade.MODULE_SECRET_AREA_ENTRANCE;

    public override void OnRegister() => view.actionHandler = view.costPrompt.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case SecretAreaConstants.AC_ENTRANCE_CLICK_BG when mInnerData.is_reward > 0:
                view.costPrompt.SetActive(true);
                view.costPrompt.SetContent(mInnerData);
                break;
            case SecretAreaConstants.AC_ENTRANCE_CLICK_ENTER when !ItemProxy.IsItemEnough(
                mInnerData.ticket_id, mInnerData.reset_need_ticket, showBuy: false):
                new UseItemConfirmationVO(
                    "", mInnerData.ticket_id, mInnerData.reset_need_ticket, bItemCanUse: false, BuyTickets, UseItemType.NormalType)
                {
                    // All are bought, so the prompt has to name the price of all.
                    ignoreHave = true,
                }.Ask();
                break;
            case SecretAreaConstants.AC_ENTRANCE_CLICK_BG or SecretAreaConstants.AC_ENTRANCE_CLICK_ENTER:
                SecretAreaProxy.Instance?.RequestMap();
                break;
            case SecretAreaConstants.AC_ENTRANCE_PROMPT_POP:
                view.costPrompt.SetActive(false);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlayBG(SoundName.BG_BOSSTOWER_MAIN);
        MainContainer.SetBackground();
        view.otaBackground.SetMiscRes("bg_secret_area");
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_SECRET_AREA_MAP)
            SecretAreaProxy.Instance?.RequestEntrance();
    }

    protected override void LoadAgain() => SecretAreaProxy.Instance?.RequestEntrance();

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_ENTRANCE)]
    private void Open(SecretAreaEntranceVO status)
    {
        mInnerData = status;
        if (IsLoadedAgain && view.costPrompt.Object.Active && status.is_reward > 0)
            view.costPrompt.SetContent(status);
        else
            view.costPrompt.SetActive(false);
        view.SetContent(status);
        if (!isActive)
            Push();
    }

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.SECRET_AREA);

    [Hears(ApplicationFacade.MODULE_SECRET_AREA_BUY_TICKET_OK)]
    private void EnterMap() => SecretAreaProxy.Instance?.RequestMap();

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (refused.code == ServerErrorCode.SECRET_AREA_NOT_OPEN)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
    }

    private void BuyTickets(bool yes)
    {
        if (yes)
            CommonProxyProvider.ItemProxy?.BuyItems(
                mInnerData.ticket_id, mInnerData.reset_need_ticket, 0, ApplicationFacade.MODULE_SECRET_AREA_BUY_TICKET_OK);
    }
}
