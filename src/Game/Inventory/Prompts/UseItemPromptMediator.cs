namespace Game.Inventory.Prompts;

/// <summary>
/// The one step through which any screen lets the player spend an item. The caller hears yes once the item is used, or
/// when it was only asked about, and no when the prompt is closed. It hears nothing when the item is unknown, when the
/// player is sent to the gem shop, or when the use fails.
/// </summary>
[StartupMediator(26, ApplicationFacade.MODULE_USE_ITEM_PROMPT)]
public sealed class UseItemPromptMediator(UseItemPromptView view) : ModuleMediator("UserItemPromptMediator", view)
{
    /// <summary>The request on the screen. It leaves with the player's answer, so that nothing can answer it later.</summary>
    private UseItemConfirmationVO? useData;

    private static ItemProxy? iProxy => CommonProxyProvider.ItemProxy;

    public override string GetModuleName() => ApplicationFacade.MODULE_USE_ITEM_PROMPT;

    public override void OnRegister()
    {
        view.useItemHandler = useItemClick;
        view.closeHandler = close;
    }

    public override void OnModuleSwitchedIn() => MainContainer.ShowScreenMask(true, owner: view);

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false);

    private static void ConfirmUseItem(UseItemConfirmationVO request)
    {
        if (request.bItemCanUse)
            iProxy?.UseItem(request.itemID, 1, () => request.confirmCallBack?.Invoke(true));
        else
            request.confirmCallBack?.Invoke(true);
    }

    [Hears(ApplicationFacade.MODULE_USE_ITEM_PROMPT)]
    private void Open(UseItemConfirmationVO request)
    {
        if (iProxy?.FindItem(request.itemID) is not { } item)
            return;

        bool needsNoQuestion = item.itemCount >= request.costCount && !request.bItemCanUse && !request.bForceConfirm;
        if (needsNoQuestion || request.bForceConfirm_fixed)
        {
            ConfirmUseItem(request);
            return;
        }

        useData = request;
        if (!isActive)
            Push(needBottom: true);
        view.SetContent(item, request.costCount, request.bItemCanUse, request.itemType, request.buttonText, request.contentText, request.ignoreHave);
    }

    private void useItemClick()
    {
        if (Leave() is not { } request || iProxy?.FindItem(request.itemID) is not { } item || PlayerInfoProxy.Instance is not { } player)
            return;

        if (player.IsItemFull(item.itemType))
        {
            request.confirmCallBack?.Invoke(true);
            ConfirmationExtension.Tell(player.GetItemFullStringKey(item.itemType));
            return;
        }

        int bought = request.ignoreHave ? request.costCount : request.bItemCanUse ? request.costCount - item.itemCount : 0;
        if (bought > 0 && player.GetResourceByItemCost(item.itemCost) < item.GetTotalPrice(bought))
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
        else
            ConfirmUseItem(request);
    }

    private void close() => Leave()?.confirmCallBack?.Invoke(false);

    /// <summary>Closes the prompt before the caller hears anything, for the caller may open a screen of its own.</summary>
    private UseItemConfirmationVO? Leave()
    {
        var request = useData;
        useData = null;
        Pop(bShowNext: false);
        return request;
    }
}
