namespace Game.Inventory.GiftBoxes;

/// <summary>Takes over from the gift box when a gift was a chest, until the gift box is loaded anew.</summary>
[StartupMediator(78, ApplicationFacade.MODULE_CHEST_GIFT)]
public sealed class ChestGiftMediator(ChestGiftView view) : GameModuleMediator("ChestGiftMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CHEST_GIFT;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.SetOTABackground(GiftBoxMediator.BACKGROUND);
    }

    [Hears(ApplicationFacade.MODULE_CHEST_GIFT)]
    private void Open(GiftBoxResultVO result)
    {
        var box = MainContainer.GetViewByName(ApplicationFacade.MODULE_GIFT_BOX) as GiftBoxView;
        moduleStackProxy?.Close(ApplicationFacade.MODULE_GIFT_BOX, bShowNext: false);
        Push();
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR);
        view.SetContent(result.gifts is [var first, ..] ? box?.FindGift(first) : null, result.chest ?? []);
    }

    [Hears(ApplicationFacade.MODULE_CHEST_GIFT_CLOSE)]
    private void LoadGifts() => ProxyManager.GetProxy<GiftBoxProxy>()?.GetGiftBox();
}
