namespace Game.Inventory;

public class GDS_EquipmentLevelsInfo
{
}
