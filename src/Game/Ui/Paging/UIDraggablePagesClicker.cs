namespace Game.Ui.Paging;

/// <summary>The touch area of draggable pages: it hands their drags on.</summary>
public class UIDraggablePagesClicker : UIClicker
{
    /// <summary>By default the nearest pages above.</summary>
    public UIDraggablePages? DraggablePagesContainer;

    public Action? OnSingleClicked;

    public override void OnDragging() => DraggablePagesContainer.OrNone()?.OnDragging(mOffset);

    public override void OnDragOver() => DraggablePagesContainer.OrNone()?.OnDragOver(mOffset);

    public override void OnSingleClick() => OnSingleClicked?.Invoke();

    private void OnScroll(float notches) => DraggablePagesContainer.OrNone()?.Scroll(notches);

    protected override void FirstShown() => DraggablePagesContainer ??= GetInParents<UIDraggablePages>();
}
