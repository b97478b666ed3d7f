namespace Game.Inventory.Equipment;

/// <summary>What equipment is sorted by; the first four put one part first.</summary>
public enum EquipmentSortKey
{
    ESK_Helmet = 0,
    ESK_Weapon = 1,
    ESK_Boot = 2,
    ESK_Accessory = 3,
    ESK_Class = 4,
    ESK_Star = 5,
    ESK_Level = 6,
}
