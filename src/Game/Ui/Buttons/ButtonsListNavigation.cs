namespace Game.Ui.Buttons;

/// <summary>A row of buttons, one for each page.</summary>
public sealed class ButtonsListNavigation : UIPageDataContainer
{
    public CheckBox ButtonTemplate0 = null!;

    /// <summary>Copied for each page; its x is the distance of the buttons.</summary>
    public CheckBox ButtonTemplate1 = null!;

    private readonly List<CheckBox> buttons = [];

    public event EventHandler<ButtonSelectedEventArgs>? ButtonSelected;

    /// <summary>The row's width; it can't be set.</summary>
    [SetByCode, NotCopied]
    public override Vector2 Size
    {
        get
        {
            float width = ButtonTemplate1.Object.Find("Background")?.LocalScale.X ?? ButtonXOffset;
            return new Vector2(ButtonXOffset * NumPages - (ButtonXOffset - width), 0);
        }
        set { }
    }

    private float ButtonXOffset => ButtonTemplate1.LocalPosition.X;

    public override void AddPageAt(int index, string id, string? title, ViewObject? content)
    {
        ArgumentNullException.ThrowIfNull(title);
        base.AddPageAt(index, id, title, content);
        var button = ButtonTemplate1.CopyInPlace(Object);
        button.SetActive(true);
        Utils.SetLabel(button.GetInChildren<Label>(hiddenToo: true), title);
        button.SetSilently(false);
        button.Group = Object;
        ButtonMessage.Bind(button.Object, Object, nameof(OnButtonClicked));
        buttons.Insert(index, button);
        Redraw();
    }

    public override void RemovePageAt(int index)
    {
        base.RemovePageAt(index);
        buttons[index].Object.Destroy();
        buttons.RemoveAt(index);
        Redraw();
    }

    public override void RemoveAllPages()
    {
        base.RemoveAllPages();
        foreach (var button in buttons)
            button.Object.Destroy();
        buttons.Clear();
    }

    public override void OpenPageAt(int index, object? data = null)
    {
        base.OpenPageAt(index, data);
        buttons[index].IsChecked = true;
    }

    /// <summary>Chooses a button as a click does.</summary>
    public void SetButtonSelected(int index)
    {
        buttons[index].IsChecked = true;
        OnButtonClicked(buttons[index].Object);
    }

    public void InitLayout()
    {
        ButtonTemplate0.SetActive(false);
        ButtonTemplate1.SetActive(false);
    }

    protected override void Created() => InitLayout();

    private void OnButtonClicked(ViewObject target)
    {
        int index = buttons.FindIndex(button => button.Object == target);
        if (index >= 0)
            ButtonSelected?.Invoke(this, new ButtonSelectedEventArgs(index, pages[index].ID));
    }

    private void Redraw()
    {
        for (int i = 0; i < buttons.Count; i++)
            buttons[i].LocalPosition = new Vector3(ButtonXOffset * i, 0, 0);
    }
}
