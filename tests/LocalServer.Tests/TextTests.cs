using System.Text.Json;
using System.Text.RegularExpressions;
using LocalServer.Quests;
using LocalServer.World;

namespace LocalServer.Tests;

/// <summary>What players read calls each thing by one name, and says what the tables say.</summary>
public sealed class TextTests
{
    /// <summary>Names that a thing no longer has. A new one goes here when a name is given up.</summary>
    [Theory]
    [InlineData(
        "en", "deck|honours|handbook|inventory|card vault|royal subscription|realm gems?|monthly card|login rewards?|mana potions?|lesson bonus")]
    [InlineData(
        "de",
        "deck|ehrungen|handbuch|inventar|tresor|reichsjuwel(en)?|tagesbelohnung(en)?|"
        + "monatliche karte|aufträge|freundespunkte|manatr[aä]nke?|"
            + "lernbonus|arenakarten?")]
    public void NothingHasANameThatWasGivenUp(string language, string givenUp)
    {
        var old = new Regex($@"\b({givenUp})\b", RegexOptions.IgnoreCase);
        var texts = DataFiles.All($"*texts.{language}.json")
            .SelectMany(file => JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file))!.Values)
            .Concat(DataFiles.All($"*.{language}.table").SelectMany(File.ReadLines));

        Assert.DoesNotContain(texts, text => old.IsMatch(text));
    }

    /// <summary>The client asks for these without figures, so the server has to fill them in.</summary>
    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void HelpPagesAndHintsLackNoFigures(string language)
    {
        var texts = World.World.Load().Texts(language);

        var asked = new[] { texts["help"], texts["tips"], texts["gacha"]!["desc"], texts["present"], texts["bosstower"]!["keyinfo"] };
        Assert.All(asked, page => Assert.DoesNotMatch(@"\{\d\}", page!.ToJsonString()));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void AClosedTownTellsAtWhichLevelItOpens(string language)
    {
        var texts = new TextBook(language);
        string told = (string)World.World.Load().Texts(language)["quest"]!["map"]!["lock"]!;
        var closed = QuestMap.All.Where(map => map.Level > 1).ToList();

        Assert.NotEmpty(closed);
        Assert.All(closed, map => Assert.Contains(
            map.Set == QuestMap.NormalSet ? $"{texts[$"quest.map.name.{map.Id}"]} {map.Level}" : $"{map.Level}", told));
    }
}
