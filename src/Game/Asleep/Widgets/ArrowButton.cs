namespace Game.Asleep.Widgets;

/// <summary>The arrow beside a pop-up list, which turns when the list opens or closes.</summary>
public sealed class ArrowButton : Component
{
    public bool bForward = true;
    public PopupList popList = null!;

    /// <summary>For clicks on the list itself: only turns the arrow.</summary>
    public void Click(ViewObject go) => bForward = !bForward;

    protected override void FirstShown() => TouchEvents.Of(this).Click = go =>
    {
        Click(go);
        popList.OnClick();
    };
}
