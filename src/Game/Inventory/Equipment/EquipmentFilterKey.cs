namespace Game.Inventory.Equipment;

public enum EquipmentFilterKey
{
    EFK_Class = 0,
    EFK_Fitted = 1,
}
