namespace Game.Ui.Buttons;

/// <summary>A check box with a title and an id.</summary>
public class ToggleButton : CheckBox
{
    public Label? l_title;

    /// <summary>What the screen tells its buttons apart by.</summary>
    public int buttonId;

    /// <summary>The state changed; the arguments carry the new one.</summary>
    public event EventHandler<SimpleEventArgs>? SelectHandler;

    [NotCopied]
    public string titleText
    {
        get => l_title.OrNone()?.Text ?? "";
        set => Utils.SetLabel(l_title, value);
    }

    public void MarkAsSelect() => IsChecked = true;

    private void OnActivate(bool isOn) => SelectHandler?.Invoke(this, new SimpleEventArgs(isOn));
}
