namespace Game.Ui.Gallery;

/// <summary>An item of a simple list that can be checked.</summary>
public sealed class NumberItemSample : ListItem
{
    public Label number = null!;
    public ViewObject mark = null!;

    public override bool IsChecked => mark.Active;

    public override void UpdateContent()
    {
        number.Text = $"{Data}";
        mark.Active = List!.EditedData.Contains(Data!);
    }

    private void Touch()
    {
        mark.Active = !mark.Active;
        OnCheck();
        List!.ItemPressed(this, new DListItem.ItemEventArgs(Data));
    }
}
