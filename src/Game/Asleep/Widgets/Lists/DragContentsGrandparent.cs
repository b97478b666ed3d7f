namespace Game.Asleep.Widgets.Lists;

/// <summary>Lets what is touched in an inner list scroll the list around that one.</summary>
public sealed class DragContentsGrandparent : Component
{
    /// <summary>By default the second panel above.</summary>
    public ScrollPanel? draggablePanel;

    protected override void FirstShown() =>
        draggablePanel ??= GetInParents<ScrollPanel>()?.Object.Parent?.GetInParents<ScrollPanel>();

    private void OnPress(bool pressed) => draggablePanel.OrNone()?.Press(pressed);

    private void OnDrag(Vector2 step) => draggablePanel.OrNone()?.Drag(step);

    private void OnScroll(float notches) => draggablePanel.OrNone()?.Scroll(notches);
}
