namespace Game.Inventory;

/// <summary>What the clean-up screen shows.</summary>
public class EquipmentCleanUpData
{
    public EquipmentSacrifyBaseVO? vo;
    public bool mEnable;
}
