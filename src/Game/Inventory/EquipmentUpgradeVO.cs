namespace Game.Inventory;

public class EquipmentUpgradeVO
{
}
