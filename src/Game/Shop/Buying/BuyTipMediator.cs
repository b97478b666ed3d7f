namespace Game.Shop.Buying;

[StartupMediator(119, ApplicationFacade.MODULE_BUY_TIP)]
public sealed class BuyTipMediator(BuyTipView view) : GameModuleMediator("BuyTipMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BUY_TIP;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == BuyTipView.AC_CLOSE)
            Pop();
    }

    [Hears(ApplicationFacade.MODULE_BUY_TIP)]
    private void Open()
    {
        if (!isActive)
            Push(needBottom: true);
    }
}
