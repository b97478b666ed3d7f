using System.Globalization;
using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Bosses;

/// <summary>The figures from which quests, towers, raids and castles take their bosses.</summary>
public sealed class BossBook : IWorldBook
{
    /// <summary>Shown as a card, a boss has the splendour of this many stars.</summary>
    private const int Stars = 7;

    private readonly Names names = new("Bosses", "bosses");

    public BossBook() => All = [.. DataRow.Read(DataFiles.PathOf("Bosses", "bosses.table")).Select(Read)];

    public IReadOnlyList<BossFigure> All { get; }

    public BossFigure? Find(int id) => All.FirstOrDefault(boss => boss.Id == id);

    /// <summary>The bosses of one haunt, the mildest first.</summary>
    public IReadOnlyList<BossFigure> Of(Haunt haunt) => [.. All.Where(boss => boss.Haunt == haunt)];

    public void AddTexts(TextBook texts)
    {
        foreach (var boss in All)
        {
            var name = names[boss.Id, texts.Language];
            texts.Add($"boss.name.{boss.Id}", name.Name);
            texts.Add($"boss.desc.{boss.Id}", name.Line);
            // A battle calls its boss by a card's name.
            texts.Add($"card.name.{boss.Id}", name.Name);
        }
    }

    /// <summary>Each has a card in a golden frame, by which clients know how to show it. Nobody can own one.</summary>
    [AddsTables]
    public static void AddCards(World.World world, JsonObject tables)
    {
        foreach (var boss in world.Bosses.All)
        {
            tables["card"]![boss.Id.ToString(CultureInfo.InvariantCulture)] = new JsonObject
            {
                ["ID"] = boss.Id,
                ["baseId"] = boss.Id,
                ["evolveLevel"] = 1,
                ["maxEvolveLevel"] = 1,
                ["Name"] = boss.Name,
                ["Star"] = Stars,
                ["Clan"] = (int)boss.Clan,
                ["GrowType"] = "multiple1",
                ["SkillID"] = boss.Skills[0],
                ["MaxLevel"] = 1,
                ["imgID"] = boss.Id,
                ["count"] = 1,
                ["borderType"] = 1,
                ["canFoil"] = 0,
            };
        }
    }

    private BossFigure Read(DataRow row)
    {
        int id = row.Number("id");
        var look = new CardLook(id, row["glyph"], row["colour"], (int)row.Choice<Clan>("clan"), Stars);
        return new BossFigure(id, row.Choice<Haunt>("haunt"), names[id, TextBook.English].Name, look)
        {
            Clan = row.Choice<Clan>("clan"),
            Skills = [.. row["skills"].Split(' ').Select(skill => int.Parse(skill, CultureInfo.InvariantCulture))],
        };
    }
}
