namespace Game.Inventory.Gifts;

/// <summary>What watching an advert has brought.</summary>
[StartupView(111, ApplicationFacade.MODULE_REWARD_DETAILS)]
public sealed class RewardDetailsView : Component
{
    public const string AC_CLOSE = "ac_close";

    public RewardRoot rewardRoot = null!;

    [SetByCode] public IActionHandler? actionHandler;

    public void SetContent(WatchAdInfoVO advert)
    {
        MainContainer.ShowScreenMask(true, bCloseOnTap: true, OnCloseJob: OnCloseClick, owner: this);
        rewardRoot.SetReward(advert);
    }

    public void OnCloseClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        MainContainer.ShowScreenMask(false);
        actionHandler?.handleAction(AC_CLOSE);
    }
}
