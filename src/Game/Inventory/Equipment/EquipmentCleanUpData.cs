namespace Game.Inventory.Equipment;

/// <summary>What the clean-up screen shows.</summary>
public sealed class EquipmentCleanUpData
{
    public EquipmentSacrifyBaseVO vo = new();
    public bool mEnable;
}
