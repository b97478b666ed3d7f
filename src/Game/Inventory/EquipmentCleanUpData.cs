namespace Game.Inventory;

public class EquipmentCleanUpData
{
}
