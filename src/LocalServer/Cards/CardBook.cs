using System.Globalization;
using LocalServer.World;

namespace LocalServer.Cards;

/// <summary>Every card of the world in every form.</summary>
public sealed class CardBook : IWorldBook
{
    /// <summary>Goes up when all cards are drawn in another way.</summary>
    private const int ArtEdition = 3;

    private readonly Names names = new("Cards", "cards");
    private readonly IReadOnlyDictionary<int, StarWorth> stars = StarWorth.Read();
    private readonly Dictionary<int, CardData> forms = [];
    private readonly List<CardLook> looks = [];

    public CardBook()
    {
        foreach (var row in DataRow.Read(DataFiles.PathOf("Cards", "cards.table")))
        {
            int id = row.Number("id");
            var name = names[id, TextBook.English];
            var first = new CardData(id, 1, stars[row.Number("stars")])
            {
                Name = name.Name,
                Story = name.Line,
                Clan = (int)row.Choice<Clan>("clan"),
                Build = row.Choice<CardBuild>("build"),
                Gender = row["gender"] switch { "m" => 1, "f" => 2, _ => 0 },
                SkillId = row.Number("skill"),
            };
            var look = new CardLook(id, row["glyph"], row["colour"], first.Clan, first.Star) { Prop = row["prop"] is "-" ? null : row["prop"] };
            for (int form = 1; form <= first.MaxEvolveLevel; form++)
            {
                var card = first with { EvolveLevel = form };
                forms.Add(card.Id, card);
                looks.Add(look with { Id = card.ImageId, Form = form });
            }
        }
    }

    public IReadOnlyCollection<CardData> All => forms.Values;

    public IReadOnlyList<CardLook> Looks => looks;

    public CardData? Find(int id) => forms.GetValueOrDefault(id);

    internal string NameOf(int baseId, string language) => names[baseId, language].Name;

    public void AddTexts(TextBook texts)
    {
        foreach (var card in All)
        {
            var name = names[card.BaseId, texts.Language];
            texts.Add($"card.name.{card.Id}", name.Name);
            texts.Add($"card.desc.{card.Id}", name.Line);
            if (card.EvolveLevel > 1)
                continue;

            // Met as a boss, a card keeps its name.
            texts.Add($"boss.name.{card.Id}", name.Name);
            texts.Add($"boss.desc.{card.Id}", name.Line);
        }
    }

    public void AddTables(JsonObject tables)
    {
        var versions = looks.ToDictionary(look => look.Id, VersionOf);
        tables["card"] = Wire.Map(All, card => card.Id, card => ToTable(card, versions[card.ImageId]));
        tables["rare"] = Wire.Map(stars.Values, star => star.Stars, star => star.ToRarity());
        tables["grow"] = Growth.Table();
        tables["evolveLevel"] = Wire.Map(Enumerable.Range(1, 4), form => form, form => new JsonObject
        {
            ["level"] = form, ["BaseExp"] = form, ["sellPrice"] = form,
        });
        tables["cardDelayUnlockConfig"] = Wire.Map(stars.Values, star => star.Stars, star => new JsonObject
        {
            ["Star"] = star.Stars, ["cooldown_time"] = star.LockSeconds,
        });
        tables["ota"] = new JsonArray([.. looks.Select(look => new JsonObject
        {
            ["id"] = look.Id.ToString(CultureInfo.InvariantCulture), ["type"] = "0", ["version"] = versions[look.Id], ["isInitial"] = 0,
        })]);
    }

    private static JsonObject ToTable(CardData card, int pictureVersion) => new()
    {
        ["ID"] = card.Id,
        ["baseId"] = card.BaseId,
        ["evolveLevel"] = card.EvolveLevel,
        ["maxEvolveLevel"] = card.MaxEvolveLevel,
        ["nextEvolve"] = card.NextId,
        ["Name"] = card.Name,
        ["Star"] = card.Star,
        ["BPCOST"] = card.Cost,
        ["Clan"] = card.Clan,
        ["GrowType"] = $"multiple{card.Build.HealthGrowth()},multiple{card.Build.AttackGrowth()}",
        ["Gender"] = card.Gender,
        ["SkillID"] = card.SkillId,
        ["HP"] = card.Hp,
        ["ATK"] = card.Attack,
        ["MaxLevel"] = card.MaxLevel,
        ["Description"] = card.Story,
        ["imgID"] = card.ImageId,
        ["resType"] = card.ImageKind,
        ["OTAVersion"] = pictureVersion,
        ["count"] = 1,
        ["borderType"] = card.BorderType,
        ["canFoil"] = card.IsLesson ? 0 : 1,
        ["speed"] = card.Speed,
    };

    /// <summary>A picture that is drawn differently gets another version, so that clients fetch it again.</summary>
    private static int VersionOf(CardLook look) => ContentVersion.Of($"{ArtEdition} {look}");
}
