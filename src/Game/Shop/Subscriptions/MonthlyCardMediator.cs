namespace Game.Shop.Subscriptions;

[StartupMediator(117, ApplicationFacade.MODULE_MONTHLY_CARD)]
public sealed class MonthlyCardMediator(MonthlyCardView view) : GameModuleMediator("MonthlyCardMediator", view)
{
    private const string ShopRow = "BuyGems_200";

    public override string GetModuleName() => ApplicationFacade.MODULE_MONTHLY_CARD;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case MonthlyCardView.ACTION_CLOSE:
                Pop(bShowNext: false);
                break;
            case MonthlyCardView.ACTION_COLLECT:
                inforProxy?.CollectGemsByMonthVIP();
                break;
            case MonthlyCardView.ACTION_BUY_MORE:
                PaymentProxy.OpenShopAt(ShopRow);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => Refresh();

    [Hears(ApplicationFacade.MODULE_MONTHLY_CARD)]
    private void Open()
    {
        if (!isActive)
            Push(needBottom: true);
    }

    [Hears(ApplicationFacade.GAME_TICK, ApplicationFacade.USER_INFO_UPDATE, ApplicationFacade.MonthCard_Colloect_Finish)]
    private void Refresh()
    {
        if (isActive && inforProxy is { } player)
            view.SetContent(player);
    }
}
