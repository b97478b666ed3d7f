namespace Game.Inventory.Prompts;

/// <summary>Introduces the bell that doubles rare foil points.</summary>
public sealed class ItemTipContainer : Component
{
    private const int Bell = 24;

    public ItemIcon icon = null!;
    public Label name = null!;
    public Label desc = null!;

    public void Hide() => SetActive(false);

    protected override void Enabled()
    {
        var bell = new RewardBaseVO(GDS_TYPE.T_ITEM, Bell, 1);
        icon.Show(bell);
        name.Text = bell.fix_name!;
        desc.Text = bell.fix_desc!;
        MainContainer.ShowScreenMask(true, owner: this);
    }
}
