namespace Game.Ui.Gallery;

/// <summary>Tells which gesture was made, and counts the beats of a held button.</summary>
public sealed class ClickerSample : Component
{
    public UIClicker clicker = null!;
    public Label gesture = null!;
    public UILongPresser presser = null!;
    public Label beats = null!;

    protected override void FirstShown()
    {
        clicker.singleClickHandler += (_, _) => gesture.Text = "Click";
        clicker.doubleClickHandler += (_, _) => gesture.Text = "Double click";
        clicker.longPressStartHandler += (_, _) => gesture.Text = "Long press ...";
        clicker.longPressOverHandler += (_, _) => gesture.Text = "Long press, over";
        clicker.draggingHandler += (_, way) => gesture.Text = $"Dragging by {way.data:0}";
        clicker.dragOverHandler += (_, way) => gesture.Text = $"{(clicker.IsFastDraggingMomentum() ? "Flicked" : "Dragged")} by {way.data:0}";
        presser.updateHandler += (_, beat) => beats.Text = $"Beat {beat.data}";
    }
}
