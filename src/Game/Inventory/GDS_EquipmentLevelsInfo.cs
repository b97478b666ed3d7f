namespace Game.Inventory;

/// <summary>All levels of one equipment.</summary>
public partial class GDS_EquipmentLevelsInfo
{
    public const int MAX_EQUIPMENT_LEVEL = 10;

    public int id;

    /// <summary>Level 1 first.</summary>
    public GDS_EquipmentLevelInfo?[] levelInfo = new GDS_EquipmentLevelInfo?[MAX_EQUIPMENT_LEVEL];
}
