namespace Game.Inventory.Equipment;

public sealed class GDS_EquipmentLevelsInfo
{
    public const int MAX_EQUIPMENT_LEVEL = 10;

    public int id;

    /// <summary>Level 1 first.</summary>
    public GDS_EquipmentLevelInfo?[] levelInfo = new GDS_EquipmentLevelInfo?[MAX_EQUIPMENT_LEVEL];

    /// <summary>Common material that finishes all levels up to this one.</summary>
    public int CalcTotalUpgradeMatAToLV(int lv) => LevelsTo(lv).Sum(level => level?.shardRequire ?? 0);

    /// <summary>Rare material that finishes all levels up to this one.</summary>
    public int CalcTotalUpgradeMatBToLV(int lv) => LevelsTo(lv).Sum(level => level?.gemRequire ?? 0);

    private IEnumerable<GDS_EquipmentLevelInfo?> LevelsTo(int lv)
    {
        if (lv > levelInfo.Length)
            Log.Error($"Invalid equipment level: {levelInfo.Length - 1}");

        return levelInfo.Take(lv);
    }
}
