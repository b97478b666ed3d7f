namespace Game.Ui.Lists;

/// <summary>Lets presses and drags on its object spin a circle of items.</summary>
public sealed class CircleScrollContent : Component
{
    /// <summary>By default the nearest one around the object.</summary>
    public CircleScrollPanel? scrollPanel;

    protected override void FirstShown() => scrollPanel ??= GetInParents<CircleScrollPanel>();

    private void OnPress(bool pressed) => scrollPanel.OrNone()?.Press(pressed);

    private void OnDrag(Vector2 step) => scrollPanel.OrNone()?.Drag();
}
