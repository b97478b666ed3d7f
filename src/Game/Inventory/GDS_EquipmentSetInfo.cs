namespace Game.Inventory;

public class GDS_EquipmentSetInfo
{
}
