namespace Game.Inventory.GiftBoxes;

/// <summary>The gift box. It takes turns on the stack with the screen that shows an opened chest.</summary>
[StartupMediator(35, ApplicationFacade.MODULE_GIFT_BOX)]
public sealed class GiftBoxMediator(GiftBoxView view) : ModuleMediator("GiftBoxMediator", view)
{
    public const string BACKGROUND = "bg_gift_box";

    private static GiftBoxProxy? Gifts => ProxyManager.GetProxy<GiftBoxProxy>();

    public override string GetModuleName() => ApplicationFacade.MODULE_GIFT_BOX;

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlaySFX(SoundName.OPEN_GIFT);
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.SetOTABackground(BACKGROUND);
        UpdateSideBar();
    }

    [Hears(ApplicationFacade.MODULE_GIFT_BOX)]
    private void Open(GiftBoxVO box)
    {
        ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_CHEST_GIFT, bShowNext: false);
        Push();
        view.SetContent(box, gift => Gifts?.ClaimItem(gift.giftGid));
        UpdateSideBar();
    }

    [Hears(ApplicationFacade.MODULE_GIFT_BOX_RESULT)]
    private void ShowResult(GiftBoxResultVO result)
    {
        if (!isActive)
            return;
        view.SetResult(result);
        UpdateSideBar();
        // The home screen may be shown again from the data that it has.
        ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.isShowTreasury = !view.IsAllResultClaimed();
    }

    [Hears(ApplicationFacade.MENU_OPTION_GIFTBOX_CLAIMALL)]
    private void ClaimAll() => Gifts?.ClaimAllItem();

    private void UpdateSideBar() =>
        SendNotification(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO("claimAll", view.IsAllResultClaimed()));
}
