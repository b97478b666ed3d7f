namespace Game.GuildWar.Bases;

/// <summary>One choice of a radio group.</summary>
public sealed class ServerSelectItem : Component
{
    public Label serverName = null!;
    public CheckBox box = null!;

    private string id_ = "";

    public event Action<string>? selectedHandler;

    public void SetContent(string id, string label) => (id_, serverName.Text) = (id, label);

    public void MarkAsSelected() => box.IsChecked = true;

    private void OnSelected(bool isOn)
    {
        if (isOn)
            selectedHandler?.Invoke(id_);
    }
}
