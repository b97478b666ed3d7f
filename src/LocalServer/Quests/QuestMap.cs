using LocalServer.World;

namespace LocalServer.Quests;

/// <summary>A place on the world map. Its name is the text "quest.map.name.ID".</summary>
/// <param name="Id">The map set, "_" and the map's number; set "2" is the nightmare.</param>
/// <param name="X">Pixels from the left of the world map's picture.</param>
/// <param name="Y">Pixels from its top.</param>
/// <param name="Level">The player level that opens it.</param>
internal sealed record QuestMap(string Id, string Type, int X, int Y, int Level, int Image)
{
    public static IReadOnlyList<QuestMap> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Quests", "maps.table")).Select(row => new QuestMap(
        row["id"], row["type"], row.Number("x"), row.Number("y"), row.Number("level"), row.Number("image")))];

    public string Set => Id.Split('_')[0];

    public JsonObject ToJson(int playerLevel) => new()
    {
        ["id"] = Id,
        ["mapType"] = Type,
        ["x"] = X,
        ["y"] = Y,
        ["locked"] = playerLevel < Level,
        ["imageType"] = Image,
        ["countdown"] = 0,
        ["stepProgress"] = 0,
        ["cardProgress"] = 0,
        ["current_card"] = 0,
        ["total_card"] = 0,
        ["bossStatus"] = 0,
        ["fullRewardFlag"] = 0,
    };
}
