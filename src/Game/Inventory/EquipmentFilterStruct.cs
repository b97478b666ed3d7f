namespace Game.Inventory;

public class EquipmentFilterStruct
{
}
