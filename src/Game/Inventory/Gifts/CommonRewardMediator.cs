namespace Game.Inventory.Gifts;

/// <summary>Shows every gift that any feature hands over, and the special gifts that the home screen has claimed.</summary>
[InitView]
public sealed class CommonRewardMediator : BaseMediator
{
    private const float MaskFadeSeconds = 0.3f;

    public override string ViewPrefabPath => "Prefabs/AnniversaryGiftModule";

    /// <summary>Gifts, and series of them, that came while another one was on show.</summary>
    private readonly Queue<IReadOnlyList<GiftVO>> waiting = [];

    private AnniversaryGiftModule? Chest => (View as AnniversaryGiftModule).OrNone();

    [Hears(ApplicationFacade.SHOW_ANNIVERSARY_GIFT_VIEW)]
    public void ShowGiftView(GiftVO gift) => Present([gift]);

    /// <summary>One after another, and then what the first of them says.</summary>
    [Hears(ApplicationFacade.MODULE_HOME_SEPECIAL_GIFTS)]
    public void ShowAnniversaryGift(SpecialGiftsVO claim)
    {
        if (claim.giftList is [var first, ..] gifts)
        {
            string title = DataStr.getString("gift.special.title");
            gifts.ForEach(gift => gift.Title = title);
            if (!string.IsNullOrEmpty(first.body))
                gifts[^1].ConfirmString = DataStr.getString(first.body, Label.Quote(PlayerInfoProxy.GetPlayerInfo()?.name ?? ""));
            Present(gifts);
        }

        // Even when no gift follows, or the home screen would claim the one that is gone.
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

    protected override void InitFinished() => View!.OnViewClosed = _ =>
    {
        SafePop();
        // After what the closed gift still has to do.
        if (waiting.TryDequeue(out var next))
            FPSDisplay.SetTimeout(0, () => Present(next));
    };

    private void Present(IReadOnlyList<GiftVO> gifts)
    {
        // One that lay under another screen when the player went home will never be closed.
        if (Chest is { IsShow: true } && ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Contains(this) == true)
        {
            waiting.Enqueue(gifts);
            return;
        }

        Push(needBottom: true);
        Chest?.SetContent(gifts);
    }
}
