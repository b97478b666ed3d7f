using System.Globalization;

namespace Game.Data;

/// <summary>Towers, the guild war, equipment, ranks and leagues.</summary>
public partial class GDSProxy
{
    private const string RequirementBullet = "·    ";

    /// <summary>A new copy of a tower floor's map.</summary>
    public BossTowerMapVO? GetBossTowerMap(int towerId, int floorId) =>
        Floor(towerId, floorId)?.data is { } data ? JsonText.Deserialize<BossTowerMapVO>(data) : null;

    public GDS_TowerEvent? GetBossTowerMapEvent(int eventId) => Row(Tables.towerEvent, eventId);

    public string? GetBossTowerVSBg(int towerId, int floorId) => Floor(towerId, floorId)?.vsBg;

    public string? GetBossTowerBattleBg(int towerId, int floorId) => Floor(towerId, floorId)?.battleBg;

    public string? GetBossTowerSoundName(int towerId, int floorId) => Floor(towerId, floorId)?.soundName;

    public int GetBossTowerOrderId(int towerId, int floorId) => Floor(towerId, floorId)?.orderId ?? int.MinValue;

    public int GetBossTowerFloorDifficultyLevel(int towerId, int floorId) => Floor(towerId, floorId)?.difficultyLevel ?? 1;

    public NewbosstowerMapVO GetNewBossTowerMapGDS(int mapId) => Needed(Tables.newTowerFloorMap, mapId);

    public GDS_GvGBuildingType? GetGvGBuildingType(int type) => Tables.GvGBuildingType?.Find(row => row.type == type);

    public GDS_GvGBuildingUpgrade? GetGvGBuildingUpgrade(int id) => Row(Tables.buildUpgrades, id);

    public GDS_GvGLeague? GetGvGLeague(int id) => Tables.GvGLeague?.Find(row => row.id == id);

    public Vector2 GetGvGBuildingImageCenterToBaseCenter(string imageName) =>
        Tables.GvGBuildingsImgConfig!.GetValueOrDefault(imageName) is { } image ? new Vector2(image.CenterPosX, image.CenterPosY) : default;

    /// <summary>Where a building's picture can be touched: x, y, width, height.</summary>
    public Vector4 GetGvGBuildingCollision(string imageName) => Tables.GvGBuildingsImgConfig!.GetValueOrDefault(imageName) is { } image
        ? new Vector4(image.CollisionX, image.CollisionY, image.CollisionW, image.CollisionH)
        : default;

    public int GetClassMaxLevel() => Tables.classLevel!.Count;

    public ClassLevel? GetClassLevelConfig(int level) => level > GetClassMaxLevel() ? null : Row(Tables.classLevel, level);

    public GDS_Talent? GetTalentConfig(int talentID) => Tables.TalentLevel!.FindLast(row => row.id == talentID);

    /// <summary>The name of the first rank that ends above the score, else of the highest.</summary>
    public string GetDeckRank(int score)
    {
        var ranks = Tables.DeckRank ?? [];
        var rank = ranks.Find(row => row.score > score) ?? (score > 0 ? ranks.LastOrDefault() : null);
        return rank?.name ?? "";
    }

    public GDS_EquipmentLevelInfo? GetEquipmentLevelInfo(int id, int level) =>
        tree?.GetEquipmentLevelsInfo(id)?.levelInfo.ElementAtOrDefault(level - 1);

    public int GetEquipmentSetId(int id) => Row(tree?.EquipmentGeneralInfo, id)?.set ?? -1;

    /// <summary>Builds the index of league requirements; the first request for one does it.</summary>
    public void FixTournamentRequire()
    {
        if (Tables.gaRequireTypeKeyDic != null || Tables.gaRequire == null)
            return;

        var index = new TournamentRequireTypeKeyVO();
        foreach (var item in Tables.gaRequire)
        {
            item.FixData();
            index.requireTypes[item.requireTypes ?? ""] = item;
        }

        Tables.gaRequireTypeKeyDic = index;
    }

    /// <summary>Adds the lines that state a league's requirement.</summary>
    public void GetTournamentRequirementString(TournamentLeagueRequirement req, List<string> lines)
    {
        FixTournamentRequire();
        if (req.requireParam is not { Count: > 0 } parameters
            || Tables.gaRequireTypeKeyDic?.requireTypes.GetValueOrDefault(req.requireType ?? "") is not { requireKey: { } key } item)
            return;

        switch (item.type)
        {
            case 0:
                lines.Add(RequirementBullet + DataStr.getString(key, [.. parameters]));
                break;

            case 1:
                lines.AddRange(parameters
                    .Select(parameter => int.Parse(parameter, CultureInfo.InvariantCulture))
                    .Where(number => number >= 1 && number <= item.keysArray.Length)
                    .Select(number => $"{RequirementBullet}{DataStr.getString($"{key}.{item.keysArray[number - 1]}")}"));
                break;
        }
    }

    private GDS_Floor? Floor(int towerId, int floorId) => Row(Row(Tables.towerFloorMap, towerId), floorId);
}
