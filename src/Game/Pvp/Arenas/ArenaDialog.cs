namespace Game.Pvp.Arenas;

/// <summary>A dialog that is part of a screen's view. It darkens what lies behind it for as long as it is shown.</summary>
public abstract class ArenaDialog : ScreenDialog
{
    /// <summary>The chat's bar would lie over it.</summary>
    protected virtual bool HidesChat => false;

    public virtual void onCloseClick() => SetActive(false);

    protected override void Enabled() => Cover(true);

    protected override void Disabled() => Cover(false);

    private void Cover(bool isShown)
    {
        MainContainer.ShowScreenMask(isShown, owner: this);
        if (HidesChat)
            ApplicationFacade.Instance.SendNotification(ChatConstants.SHOW_CHAT, !isShown);
    }
}
