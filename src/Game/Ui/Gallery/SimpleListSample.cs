namespace Game.Ui.Gallery;

/// <summary>Fills simple lists with numbers; each touched item is checked.</summary>
public sealed class SimpleListSample : Component
{
    public SimpleList[] lists = [];
    public Label state = null!;

    protected override void FirstShown()
    {
        foreach (var list in lists)
        {
            list.onEndHandler += (_, _) => state.Text = "That was all";
            list.clickItemHandler += (_, e) => state.Text = $"Number {e.body}; checked: {string.Join(", ", list.EditedData)}";
            list.EnterEditMode();
            list.Data = [.. Enumerable.Range(1, 1000).Cast<object>()];
        }
    }
}
