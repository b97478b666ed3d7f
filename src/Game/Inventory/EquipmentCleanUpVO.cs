namespace Game.Inventory;

public class EquipmentCleanUpVO : BaseVO
{
    public int RawMaterialA;
}
