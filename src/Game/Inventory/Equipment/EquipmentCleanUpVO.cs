namespace Game.Inventory.Equipment;

public sealed class EquipmentCleanUpVO : BaseVO
{
    public int RawMaterialA;
}
