namespace Game.Inventory.Equipment;

/// <summary>What the sacrifice screen shows.</summary>
public sealed class EquipmentSacrifyData
{
    public EquipmentSacrifyBaseVO vo = new();
    public bool mEnable;
}
