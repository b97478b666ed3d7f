namespace Game.Guild.Hall;

/// <summary>A battle time to choose.</summary>
public sealed class TimeItem : Component
{
    public Label lcontent = null!;
    public CheckBox box = null!;
    public ViewObject bg = null!;
    [SetByCode] public Action<int>? selectedAction;

    public int timeId { get; private set; }

    public void SetContent(int id, string text, bool selected, bool enable)
    {
        timeId = id;
        lcontent.Text = text;
        box.IsChecked = selected;
        box.On = bg.Active = enable;
    }

    private void OnSelected(bool isChecked)
    {
        if (isChecked)
            selectedAction?.Invoke(timeId);
    }
}
