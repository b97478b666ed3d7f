namespace Game.Inventory.Equipment;

public class EquipmentCleanUpVO : BaseVO
{
    public int RawMaterialA;
}
