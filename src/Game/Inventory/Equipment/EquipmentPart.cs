namespace Game.Inventory.Equipment;

/// <summary>Where a piece is worn; also its place in every list of four fitted pieces.</summary>
public enum EquipmentPart
{
    EP_Min = -1,
    EP_Helmet = 0,
    EP_Weapon = 1,
    EP_Boot = 2,
    EP_Accessory = 3,
    EP_Max = 4,
}
