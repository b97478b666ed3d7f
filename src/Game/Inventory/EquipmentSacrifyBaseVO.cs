namespace Game.Inventory;

public class EquipmentSacrifyBaseVO
{
}
