using LocalServer.World;

namespace LocalServer.Inventory;

/// <summary>Every piece of class equipment.</summary>
public sealed class EquipmentBook : IWorldBook
{
    private readonly Names names = new("Inventory", "equipment");
    private readonly Dictionary<int, EquipmentData> pieces;

    public EquipmentBook() =>
        pieces = DataRow.Read(DataFiles.PathOf("Inventory", "equipment.table")).Select(Piece).ToDictionary(piece => piece.Id);

    public IReadOnlyCollection<EquipmentData> All => pieces.Values;

    public EquipmentData? Find(int id) => pieces.GetValueOrDefault(id);

    public IEnumerable<PictureLook> PictureLooks => All.Select(piece => new PictureLook(PictureOf(piece), piece.Glyph, piece.Colour));

    /// <summary>The client names a piece like an item.</summary>
    public void AddTexts(TextBook texts)
    {
        foreach (var piece in All)
        {
            var name = names[piece.Id, texts.Language];
            texts.Add($"item.name.{piece.Id}", name.Name);
            texts.Add($"item.desc.{piece.Id}", name.Line);
        }
    }

    public void AddTables(JsonObject tables)
    {
        tables["EquipmentGeneralInfo"] = Wire.Map(All, piece => piece.Id, ToTable);
        tables["EquipmentLevelsInfo"] = new JsonArray(
            [.. All.SelectMany(piece => Enumerable.Range(1, EquipmentData.MaxLevel).Select(level => LevelTable(piece, level)))]);
        tables["equipSacrifyScale"] = new JsonObject { ["num1"] = Equipment.Torches.Scale };
        tables["EquipmentSetInfo"] = new JsonArray([.. All.GroupBy(piece => piece.Set).Select(SetTable)]);
    }

    private static EquipmentData Piece(DataRow row) =>
        new(row.Number("id"), row.Number("class"), row.Choice<EquipmentPart>("part"), row.Number("stars"), row.Number("set"))
        {
            Glyph = row["glyph"],
            Colour = row["colour"],
        };

    private static string PictureOf(EquipmentData piece) => $"item_{piece.Id}";

    private static JsonObject ToTable(EquipmentData piece) => new()
    {
        ["id"] = piece.Id,
        ["equipClass"] = piece.Class,
        ["star"] = piece.Stars,
        ["part"] = (int)piece.Part,
        ["set"] = piece.Set,
        ["img"] = PictureOf(piece),
    };

    private static JsonObject LevelTable(EquipmentData piece, int level)
    {
        var bonus = piece.BonusAt(level);
        return new JsonObject
        {
            ["id"] = piece.Id,
            ["level"] = level,
            ["percentAtk"] = bonus.AttackPercent,
            ["percentHp"] = bonus.HealthPercent,
            ["proc"] = bonus.SkillChance,
            ["def"] = bonus.Defence,
            ["atk"] = bonus.Attack,
            ["hp"] = bonus.Health,
            ["shardRequire"] = piece.CommonMaterialFor(level),
            ["gemRequire"] = piece.RareMaterialFor(level),
            ["shardGet"] = piece.MaterialFrom(level),
            ["suppress"] = bonus.Suppress,
            ["resist"] = bonus.Resist,
        };
    }

    private static JsonObject SetTable(IGrouping<int, EquipmentData> set) => new()
    {
        ["group"] = string.Join(",", set.Select(piece => piece.Id)),
        ["atkEffectRaise2"] = set.First().Stars,
        ["hpEffectRaise2"] = set.First().Stars,
        ["atkEffectRaise4"] = 3 * set.First().Stars,
        ["hpEffectRaise4"] = 3 * set.First().Stars,
    };
}
