namespace Game.Inventory.Equipment;

/// <summary>A class's resist and suppress before and after a sacrifice.</summary>
public class EquipmentSacrifyAttriChanged : Component
{
    public Label mOldResistanceValue = null!;
    public Label mNextResistanceValue = null!;
    public Label mOldRestrictValue = null!;
    public Label mNextRestrictValue = null!;

    public void SetContent(EquipmentSacrifyData current, EquipmentSacrifyData next)
    {
        mOldResistanceValue.Text = Utils.LongNumber(current.vo.resist);
        mOldRestrictValue.Text = Utils.LongNumber(current.vo.suppress);
        mNextResistanceValue.Text = Utils.LongNumber(next.vo.resist);
        mNextRestrictValue.Text = Utils.LongNumber(next.vo.suppress);
    }
}
