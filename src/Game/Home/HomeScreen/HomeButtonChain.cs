namespace Game.Home.HomeScreen;

/// <summary>The buttons at the left edge of the home screen. They slide out by themselves, and in and out by their handle.</summary>
public sealed class HomeButtonChain : Component
{
    private const int OpeningDelay = 1000;

    public TweenPosition ani = null!;

    /// <summary>The arrow on the handle; it points where the chain will go.</summary>
    public Sprite handle = null!;

    /// <summary>The chain is out, or will be.</summary>
    public bool playFlag = true;

    private bool bCanClick;

    public void OnGiftBoxButtonClick() => Go(ApplicationFacade.MODULE_GIFT_BOX);

    public void OnInboxButtonClick() => Go(ApplicationFacade.MODULE_INBOX);

    public void OnAchievementEntranceButtonClick() => Go(ApplicationFacade.MODULE_ACHIEVEMENT);

    public void OnZodiacClick() => Go(ApplicationFacade.MODULE_ZODIAC);

    public void OnInventoryButtonClick() => Go(ApplicationFacade.MODULE_GLOBAL_INVENTORY);

    public void OnOfferToolClick() => Go(ApplicationFacade.NOTIFICATION_CLICK_CHAIN_BUTTON_OFFER);

    public void OnDailyQuestButtonClick() => Go(ApplicationFacade.MODULE_DAILY_QUEST);

    public void OnCardPrayerClick() => Go(ApplicationFacade.MODULE_PRAYER_ENTER);

    /// <summary>The handle at the chain's end.</summary>
    public void OnIndicatorClick()
    {
        if (!bCanClick)
            return;
        bCanClick = false;
        playFlag = !playFlag;
        Slide();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_OFFER_BUTTON_STATUS, playFlag);
    }

    public void OnAniFinish() => bCanClick = true;

    protected override void FirstShown() => FPSDisplay.SetTimeout(OpeningDelay, () =>
    {
        if (!this.IsAlive())
            return;
        ani.ResetToStart();
        Slide();
    });

    private static void Go(string module)
    {
        SoundHelper.PlaySFX(SoundName.TAP_SIDEBAR_LEFT);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);
    }

    private void Slide()
    {
        ani.Play(playFlag);
        handle.IsMirrored = !playFlag;
        SoundHelper.PlaySFX(playFlag ? SoundName.OPEN_SIDEBAR_LEFT : SoundName.ON_SIDEBAR_LEFT_CLOSE);
    }
}
