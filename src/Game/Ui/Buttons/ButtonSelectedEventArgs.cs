namespace Game.Ui.Buttons;

/// <summary>Which page's button was chosen.</summary>
public class ButtonSelectedEventArgs(int index, string id) : EventArgs
{
    public int SelectedButtonIndex => index;

    public string SelectedButtonID => id;
}
