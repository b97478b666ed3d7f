namespace Game.Inventory.Gifts;

/// <summary>Shows every gift that any feature hands over, and the special gifts that the home screen has claimed.</summary>
[InitView]
public class CommonRewardMediator : BaseMediator
{
    private const float MaskFadeSeconds = 0.3f;

    public override string ViewPrefabPath => "Prefabs/AnniversaryGiftModule";

    private AnniversaryGiftModule? Chest => View as AnniversaryGiftModule;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.SHOW_ANNIVERSARY_GIFT_VIEW, ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.SHOW_ANNIVERSARY_GIFT_VIEW, GiftVO gift):
                ShowGiftView(gift);
                break;
            case (ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS, SpecialGiftsVO gifts):
                ShowAnniversaryGift(gifts);
                break;
        }
    }

    public void ShowGiftView(GiftVO gift)
    {
        Push(needBottom: true);
        Chest?.SetContent(gift);
    }

    public void ShowAnniversaryGift(SpecialGiftsVO claim)
    {
        if (claim.giftList is [var first, ..] gifts)
        {
            Push(needBottom: true);
            gifts[^1].ConfirmString = string.IsNullOrEmpty(first.body)
                ? ""
                : DataStr.getString(first.body, Label.Quote(PlayerInfoProxy.GetPlayerInfo()?.name ?? ""));
            Chest?.SetContent(gifts);
        }

        // Also when no gift follows, or the home screen would claim the one that is gone.
        ProxyManager.GetProxy<HomeProxy>()?.WaitForGift(claim.specialGift);
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        if (Chest is { IsInterrupted: true } chest)
            chest.RefreshView();
        MainContainer.ShowScreenMaskWithCounter(this, true, fadeInDuration: MaskFadeSeconds);
    }

    /// <summary>A gift that was tapped away while another screen lay over it is closed, but still here.</summary>
    public override void OnModuleReturned(string lastModuleName)
    {
        if (Chest is { IsShow: false })
            Pop();
    }

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMaskWithCounter(this, false);

    protected override void InitFinished() => View!.OnViewClosed = _ => SafePop();
}
