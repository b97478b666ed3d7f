namespace Game.Ui.Tabs;

/// <summary>Pages with a row of buttons above them.</summary>
public sealed class TabPanel : UIPageDataContainer
{
    public ButtonsListNavigation Navigation = null!;
    public SwapPanel SwapPanel = null!;

    public override void AddPageAt(int index, string id, string? title, ViewObject? content)
    {
        ArgumentNullException.ThrowIfNull(title);
        ArgumentNullException.ThrowIfNull(content);
        base.AddPageAt(index, id, title, content);
        Navigation.AddPageAt(index, id, title, null);
        SwapPanel.AddPageAt(index, id, null, content);
        if (NumPages == 1)
            OpenPageAt(0);
    }

    public override void RemovePageAt(int index)
    {
        base.RemovePageAt(index);
        Navigation.RemovePageAt(index);
        SwapPanel.RemovePageAt(index);
    }

    public override void OpenPageAt(int index, object? data = null)
    {
        base.OpenPageAt(index, data);
        Navigation.OpenPageAt(index, data);
        SwapPanel.OpenPageAt(index, data);
    }

    public void CenterNavigation() => Navigation.LocalPosition =
        Navigation.LocalPosition with { X = (SwapPanel.Size.X - Navigation.Size.X) * 0.5f };

    protected override void Created() => Navigation.ButtonSelected += (_, args) => OpenPageAt(args.SelectedButtonIndex);
}
