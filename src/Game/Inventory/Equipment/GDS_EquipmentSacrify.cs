namespace Game.Inventory.Equipment;

public sealed class GDS_EquipmentSacrify
{
    /// <summary>The scale of what a sacrifice gives.</summary>
    public float num1;
}
