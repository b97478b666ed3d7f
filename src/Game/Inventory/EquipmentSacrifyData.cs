namespace Game.Inventory;

public class EquipmentSacrifyData
{
}
