namespace Game.Inventory.Equipment;

public sealed class GDS_EquipmentGeneralInfo
{
    public int id;
    public int equipClass;
    public int star;
    public EquipmentPart part;

    /// <summary>The set that the equipment belongs to.</summary>
    public int set;

    public string? img;
}
