using System.Globalization;
using System.Text.RegularExpressions;
using Artwork.Pictures.Figures;
using LocalServer.Cards;
using Material.Icons;

namespace LocalServer.Tests;

/// <summary>Walks through the whole world: what designers type by hand must fit together.</summary>
public sealed partial class WorldTests
{
    private static readonly World.World World = LocalServer.World.World.Load();

    [Fact]
    public void WhateverIsNamedExists()
    {
        var tables = World.StaticData;
        var missing = new List<string>();

        foreach (var card in World.Cards)
        {
            Need(World.Skill(card.SkillId), $"skill {card.SkillId} of card {card.Id}");
            if (card.NextId != 0)
                Need(World.FindCard(card.NextId), $"next form {card.NextId} of card {card.Id}");
        }

        foreach (var skill in World.Skills)
            NeedCards(skill.Cards, $"combo {skill.Id}");
        NeedCards(Keys("specialEnhance").Select(int.Parse), "specialEnhance");
        NeedCards(tables["towerEvent"]!.AsObject().Select(e => (string)e.Value!["imageId"]!).Where(i => int.TryParse(i, out _)).Select(int.Parse)
            .Where(id => World.Bosses.Find(id) == null), "towerEvent");
        NeedItems(Rows("cardSpeedUp", "stone_id").Concat(Rows("fuseStone", "source_stone")).Concat(Rows("fuseStone", "target_stone")));
        NeedItems([(int)tables["VIPFteItemInfo"]![0]!]);
        foreach (var day in tables["newPlayerDaily"]!.AsArray())
        {
            int card = (int)day!["card"]![0]!["id"]!;
            Need(World.Skill(int.Parse((string)day["combo"]!, CultureInfo.InvariantCulture))?.Cards.Contains(card) == true ? card : null,
                $"combo of the daily card {card}");
        }

        Assert.Empty(missing);

        void Need(object? thing, string name)
        {
            if (thing == null)
                missing.Add(name);
        }

        void NeedCards(IEnumerable<int> ids, string where)
        {
            foreach (int id in ids)
                Need(World.FindCard(id), $"card {id} of {where}");
        }

        void NeedItems(IEnumerable<int> ids)
        {
            foreach (int id in ids)
                Need(World.Item(id), $"item {id}");
        }

        IEnumerable<string> Keys(string table) => tables[table]!.AsObject().Select(row => row.Key);

        IEnumerable<int> Rows(string table, string field) => tables[table]!.AsObject().Select(row => (int)row.Value![field]!);
    }

    /// <summary>Ids that the client has built in: its tutorial, its prompts and its shops ask for them.</summary>
    [Fact]
    public void ClientsOwnCardsAndItemsExist()
    {
        int[] cards = [8, 39, 63, 85, 92, 1001, 1002, 1003, 2410, 91005, 91006, 91007, 91008];
        int[] items =
            [1, 2, 3, 4, 5, 9, 12, 14, 17, 24, 33, 34, 105, 10037, 10038, 10052, 10080, 10081, 10098, 10129, 10130, 10148, 10158];

        Assert.DoesNotContain(cards, id => World.FindCard(id) == null);
        Assert.DoesNotContain(items, id => World.Item(id) == null);
        Assert.Equal([(int)Clan.Valmoor, (int)Clan.Zidar], [World.Card(85).Clan, World.Card(63).Clan]);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void EverythingHasItsTexts(string language)
    {
        var texts = Flatten(World.Texts(language));
        var needed = World.Cards.SelectMany(card => new[] { $"card.name.{card.Id}", $"card.desc.{card.Id}", $"card.rare.{card.Star}" })
            .Concat(World.Skills.SelectMany(skill =>
                new[] { "name", "effect", "desc", "condition", "lvcondition" }.Select(kind => $"skill.{kind}.{skill.Id}")))
            .Concat(World.Items.Select(item => item.Id).Concat(World.AllEquipment.Select(piece => piece.Id))
                .SelectMany(id => new[] { $"item.name.{id}", $"item.desc.{id}" }))
            .Concat(World.StaticData["SecretarySpeech"]!.AsObject().Select(line => $"tips.{line.Key}"))
            .Concat(TextKeys(World.StaticData));

        Assert.Empty(needed.Where(key => !texts.ContainsKey(key)).Distinct());
    }

    [Fact]
    public void TranslationsHaveTheSamePlaces()
    {
        var english = Flatten(World.Texts("en"));
        var german = Flatten(World.Texts("de"));

        Assert.Equal(english.Keys, german.Keys);
        Assert.DoesNotContain(english.Keys, key => !Places(english[key]).SequenceEqual(Places(german[key])));
        Assert.DoesNotContain(english.Where(text => text.Key.StartsWith("skill.") && !text.Key.Contains(".does.")
            && !text.Key.Contains(".when.") && !text.Key.Contains(".grows.") && !text.Key.Contains(".buff.")), text => Places(text.Value).Any());

        static IEnumerable<string> Places(string text) => Place().Matches(text).Select(match => match.Value).Order();
    }

    [Fact]
    public void CardsGrowWithStarsAndForms()
    {
        foreach (var build in World.Cards.Where(card => !card.IsLesson).GroupBy(card => (card.Build, card.EvolveLevel)))
        {
            var byStars = build.DistinctBy(card => card.Star).OrderBy(card => card.Star).ToList();
            foreach (var (weaker, stronger) in byStars.Zip(byStars.Skip(1)))
                AssertStronger(weaker, stronger);
        }

        foreach (var card in World.Cards.Where(card => card.NextId != 0))
            AssertStronger(card, World.Card(card.NextId));

        static void AssertStronger(CardData weaker, CardData stronger) => Assert.True(
            stronger.Hp > weaker.Hp && stronger.Attack > weaker.Attack && stronger.MaxLevel > weaker.MaxLevel
            && stronger.PriceAt(1) > weaker.PriceAt(1) && stronger.HpAt(stronger.MaxLevel) > weaker.HpAt(weaker.MaxLevel),
            $"{stronger.Id} is not stronger than {weaker.Id}.");
    }

    /// <summary>The client reckons health and attack from the tables; both sides must come to the same numbers.</summary>
    [Fact]
    public void TablesGiveTheServersNumbers()
    {
        foreach (var card in World.Cards)
        {
            string[] columns = ((string)World.StaticData["card"]![card.Id.ToString(CultureInfo.InvariantCulture)]!["GrowType"]!).Split(',');
            Assert.Equal(card.HpAt(card.MaxLevel), Grow(card.Hp, columns[0], card.MaxLevel));
            Assert.Equal(card.AttackAt(card.MaxLevel), Grow(card.Attack, columns[1], card.MaxLevel));
        }

        Assert.True(World.StaticData["grow"]!.AsObject().Count >= World.Cards.Max(card => card.MaxLevel) + 2);

        static int Grow(float value, string column, int level)
        {
            for (int i = 1; i <= level; i++)
                value *= float.Parse(
                    World.StaticData["grow"]![i.ToString(CultureInfo.InvariantCulture)]![column]!.ToJsonString(), CultureInfo.InvariantCulture);
            return (int)value;
        }
    }

    [Fact]
    public void GlyphsCanBeDrawn()
    {
        var glyphs = World.CardLooks.Select(look => look.Glyph)
            .Concat(World.CardLooks.Select(look => look.Prop).OfType<string>())
            .Concat(World.PictureLooks.Select(look => look.Glyph));

        // What is painted by hand needs no outline.
        Assert.DoesNotContain(
            glyphs, glyph => !Outlines.Has(glyph) && !Outlines.IsColoured(glyph) && !Enum.IsDefined(typeof(MaterialIconKind), glyph));
    }

    [Fact]
    public void EveryFigureHasItsColours()
    {
        var figures = World.CardLooks.Select(look => look.Glyph)
            .Concat(World.CardLooks.Select(look => look.Prop).OfType<string>())
            .Concat(World.PictureLooks.Select(look => look.Glyph).Except(World.Skills.Select(skill => skill.Glyph)));

        string missing = string.Join(" ", figures.Distinct().Order().Where(figure => Outlines.Has(figure) && !Outlines.IsColoured(figure)));
        Assert.True(missing == "", "Materials are missing for " + missing);
    }

    [Fact]
    public void NoTwoCardsOrBossesShareAFigureOrAnId()
    {
        Assert.Distinct(World.CardLooks.Where(look => look.Form == 1).Select(look => look.Glyph));
        Assert.Distinct(World.CardLooks.Select(look => look.Id));
    }

    /// <summary>All texts that tables name by their keys.</summary>
    private static IEnumerable<string> TextKeys(JsonObject tables)
    {
        foreach (string cell in tables["VIPBenefitsConfig"]!.AsArray().SelectMany(row => row!.AsArray()).Select(cell => (string)cell!))
        {
            if (cell.StartsWith("KEY_"))
                yield return cell[4..];
        }

        foreach (var (group, topics) in tables["help"]!.AsObject())
        {
            yield return group;
            foreach (string key in Fields(topics!.AsArray(), "button", "title", "content"))
                yield return key;
        }

        foreach (string key in Fields(tables["OTALoadingBGsConfig"]!.AsArray(), "OTALoadingSubtitleKey", "OTALoadingDescKey")
            .Concat(Fields(tables["GvGBuildingType"]!.AsArray(), "name", "desc"))
            .Concat(Fields(tables["buildUpgrades"]!.AsObject().Select(row => row.Value), "nameKey", "descKey")))
        {
            yield return key;
        }

        foreach (var row in tables["gaRequire"]!.AsArray())
        {
            string key = (string)row!["requireKey"]!;
            foreach (string option in ((string)row["keys"]!).Split(','))
                yield return option == "" ? key : $"{key}.{option}";
        }
    }

    private static IEnumerable<string> Fields(IEnumerable<JsonNode?> rows, params string[] names) =>
        rows.SelectMany(row => names.Select(name => (string)row![name]!));

    private static SortedDictionary<string, string> Flatten(JsonObject tree)
    {
        var texts = new SortedDictionary<string, string>(StringComparer.Ordinal);
        Walk(tree, "");
        return texts;

        void Walk(JsonObject branch, string prefix)
        {
            foreach (var (name, node) in branch)
            {
                if (node is JsonObject deeper)
                    Walk(deeper, $"{prefix}{name}.");
                else
                    texts.Add(prefix + name, (string)node!);
            }
        }
    }

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Place();
}
