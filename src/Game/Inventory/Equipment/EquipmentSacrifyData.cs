namespace Game.Inventory.Equipment;

/// <summary>What the sacrifice screen shows.</summary>
public class EquipmentSacrifyData
{
    public EquipmentSacrifyBaseVO vo = new();
    public bool mEnable;
}
