using System.Globalization;

namespace Game.Cards.Profiles;

// Locked cards can't be spent. Where unlocking takes time, the player is asked first.
public partial class CardBrowserMediator
{
    [Hears(ApplicationFacade.MENU_OPTION_CARD_BROWSER_LOCK)]
    private void OnToggleCardLockState()
    {
        if (view.data is not { gid: > 0 } card || GDSProxy.Instance.gds_GetCard(card.baseId) is not { } kind)
            return;

        float hours = GDSProxy.Instance.GetHoursCardUnlock(kind.Star);
        bool isDelayed = hours > 0 && ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { isCardDelayUnlock: 1 };
        string? question = card switch
        {
            { IsUnlocking: true } => "Unlock.Confirm.UnlockCancel",
            { IsLocked: true } when isDelayed => "Unlock.Confirm.Unlock",
            _ when isDelayed => "Unlock.Confirm.Lock",
            _ => null,
        };
        if (question == null)
        {
            Toggle(true);
            return;
        }

        ConfirmationExtension.GetConfirmationVO(question, hours.ToString(CultureInfo.InvariantCulture)).SetConfirmCallBack(Toggle).ShowConfirmView();

        void Toggle(bool yes)
        {
            if (yes)
                ProxyManager.GetProxy<CardProxy>()?.ToggleCardLock(card.gid);
        }
    }

    /// <summary>The answer may come when another card is on show.</summary>
    [Hears(ApplicationFacade.TOOGLE_CARD_LOCK_OK)]
    private void TakeLock(CardLockVO reply)
    {
        if (reply.lockcard is not { } changed || view.data is not { gid: > 0 } shown || shown.gid != changed.gid)
            return;
        shown.TakeLock(changed);
        if (actualData?.gid == changed.gid)
            actualData.TakeLock(changed);
        view.RefreshLockButton();
    }
}
