namespace Game.Inventory.Equipment;

/// <summary>What the clean-up screen shows.</summary>
public class EquipmentCleanUpData
{
    public EquipmentSacrifyBaseVO? vo;
    public bool mEnable;
}
