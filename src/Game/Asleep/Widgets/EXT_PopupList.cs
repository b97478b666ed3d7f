namespace Game.Asleep.Widgets;

/// <summary>A pop-up list with a button whose arrow turns while the list is open.</summary>
public sealed class EXT_PopupList : PopupList
{
    /// <summary>Opens and closes the list; the arrow's rotation tween stands on it or below it.</summary>
    public ViewObject? clickBtn;

    private bool bForward;

    protected override void FirstShown()
    {
        if (clickBtn.IsAlive() && clickBtn != Object)
            TouchEvents.Of(clickBtn).Click = _ => OnClick();
    }

    protected override void Frame()
    {
        base.Frame();
        if (bForward == IsOpen)
            return;
        // A choice or a touch elsewhere closes the list too.
        bForward = IsOpen;
        clickBtn?.GetInChildren<TweenRotation>()?.Play(bForward);
    }
}
