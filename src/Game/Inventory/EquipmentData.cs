namespace Game.Inventory;

public class EquipmentData
{
}
