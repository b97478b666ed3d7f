namespace Game.Shop.Buying;

/// <summary>Opens the buy dialog. It lies over whatever is shown and is never on the module stack.</summary>
[StartupMediator(87, ApplicationFacade.MODULE_BUY_MULTI_ITEM)]
public sealed class BuyMultiItemMediator(BuyMultiItemView view) : ModuleMediator("BuyMultiItemMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BUY_MULTI_ITEM;

    [Hears(ApplicationFacade.SHOW_BUY_MULTI_ITEM)]
    private void Open(BuyMultiItemMessageVO request)
    {
        if (ItemHelper.GetItemConfig(request.itemId) is { } item)
            view.Open(request, item);
    }
}
