namespace Game.Inventory;

public class EquipmentCleanUpVO
{
}
