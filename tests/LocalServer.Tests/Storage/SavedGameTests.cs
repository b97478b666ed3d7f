using System.Collections.Immutable;
using System.Text;
using System.Text.Json;
using LocalServer.Storage;

namespace LocalServer.Tests.Storage;

public class SavedGameTests
{
    private const string Rows = "tests/LocalServer.Tests/Storage/savedGame.txt";

    /// <summary>
    /// Rows are found by the names of classes, and what is in them by those of properties. So a new name compiles, and leaves all players without
    /// what they had under the old one.
    /// </summary>
    [Fact]
    public void WhatPlayersHaveSavedIsStillRead()
    {
        var classes = typeof(Player).Assembly.GetTypes().ToLookup(type => type.Name);
        List<string> lost = [];
        foreach (string[] row in File.ReadLines(SourceTree.PathOf(Rows)).Select(line => line.Split(' ', 2)))
        {
            // Something within a row may have the same name as a row.
            var readings = classes[row[0]].Select(type => Lost(row[0], JsonNode.Parse(row[1]), Reread(row[1], type)).ToList());
            lost.AddRange(readings.MinBy(reading => reading.Count) ?? [row[0]]);
        }

        Assert.True(lost.Count == 0, $"""
            Saved games have this, and nothing reads it any more: {string.Join(", ", lost)}
            Give it its old name back. If it has to go, take over what players have in it, as {nameof(EarlierDay)} does, and only then change {Rows}.
            """);
    }

    /// <summary>Null when nothing can be read, as after a new name in an enumeration.</summary>
    private static JsonNode? Reread(string json, Type type)
    {
        var sheet = new Sheet("", ImmutableDictionary<string, byte[]>.Empty.Add("", Encoding.UTF8.GetBytes(json)));
        try
        {
            return JsonNode.Parse(Sheet.Write(sheet.Find("", type)!));
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>What is no longer there or no longer the same. There may be more than before.</summary>
    private static IEnumerable<string> Lost(string path, JsonNode? before, JsonNode? after) => before switch
    {
        JsonObject { Count: > 0 } members => members.SelectMany(member => Lost($"{path}.{member.Key}", member.Value, (after as JsonObject)?[member.Key])),
        JsonArray { Count: > 0 } items => items.SelectMany((item, i) => Lost(path, item, (after as JsonArray)?.ElementAtOrDefault(i))),
        _ => JsonNode.DeepEquals(before, after) ? [] : [path],
    };
}
