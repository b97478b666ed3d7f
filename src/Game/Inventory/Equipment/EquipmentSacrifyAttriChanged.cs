namespace Game.Inventory.Equipment;

/// <summary>A class's resist and suppress before and after a sacrifice.</summary>
public sealed class EquipmentSacrifyAttriChanged : Component
{
    public Label mOldResistanceValue = null!;
    public Label mNextResistanceValue = null!;
    public Label mOldRestrictValue = null!;
    public Label mNextRestrictValue = null!;

    public void SetContent(EquipmentSacrifyData current, EquipmentSacrifyData next)
    {
        mOldResistanceValue.Text = Utils.IntToString(current.vo.resist);
        mOldRestrictValue.Text = Utils.IntToString(current.vo.suppress);
        mNextResistanceValue.Text = Utils.IntToString(next.vo.resist);
        mNextRestrictValue.Text = Utils.IntToString(next.vo.suppress);
    }
}
