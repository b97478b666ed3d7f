namespace Game.Ui.Gallery;

/// <summary>An item of a common list that shows a text.</summary>
public sealed class PoolItemSample : CommonListItem
{
    public Label text = null!;
    public ViewObject mark = null!;

    public override void SetContent(object? data) => text.Text = data as string ?? "";

    private void Highlight(bool on) => mark.Active = on;
}
