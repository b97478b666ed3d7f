namespace Game.Ui.Buttons;

/// <summary>Which page's button was chosen.</summary>
public sealed class ButtonSelectedEventArgs(int index, string id) : EventArgs
{
    public int SelectedButtonIndex => index;

    public string SelectedButtonID => id;
}
