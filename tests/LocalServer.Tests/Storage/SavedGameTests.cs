using System.Collections.Immutable;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using LocalServer.Rankings;
using LocalServer.Storage;

namespace LocalServer.Tests.Storage;

public sealed partial class SavedGameTests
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
        var lost = new List<string>();
        foreach (string[] row in File.ReadLines(SourceTree.PathOf(Rows)).Select(line => line.Split(' ', 2)))
        {
            // Something within a row may have the same name as a row.
            var readings = classes[row[0]].Select(type => Lost(row[0], JsonNode.Parse(row[1]), Reread(row[1], type)).ToList());
            lost.AddRange(readings.MinBy(reading => reading.Count) ?? [row[0]]);
        }

        // A share that takes something over bears its old name.
        lost.RemoveAll(path => EarlierGame.TakenOver.Any(name => $"{path}.".StartsWith($"{name}.", StringComparison.Ordinal)));
        Assert.True(lost.Count == 0, $"""
            Saved games have this, and nothing reads it any more: {string.Join(", ", lost)}
            Give it its old name back, for a property with [JsonPropertyName]. What is a player's can also be brought to its new place, by a method
            with [TakesOver("{lost.FirstOrDefault()}")].
            Leave what {Rows} has, except what no player would miss: games of earlier versions still have it too.
            """);
    }

    /// <summary>What is missing there could get another name unnoticed.</summary>
    [Fact]
    public void WhatPlayersSaveIsWatched()
    {
        var watched = File.ReadLines(SourceTree.PathOf(Rows)).Select(line => line.Split(' ', 2)[0]);
        var stored = SourceTree.Files(".cs").SelectMany(file => StoredClass().Matches(File.ReadAllText(SourceTree.PathOf(file))))
            .Select(match => match.Groups[1].Value);
        var classes = typeof(Player).Assembly.GetTypes().ToLookup(type => type.Name);
        var missing = stored.Distinct().Except(watched).SelectMany(name => classes[name])
            .Select(type => $"{type.Name} {Encoding.UTF8.GetString(OpenRows.Write(Activator.CreateInstance(type, nonPublic: true)!))}");

        Assert.True(!missing.Any(), $"""
            Add these lines to {Rows}, best with something in each list:
            {string.Join('\n', missing)}
            """);
    }

    [GeneratedRegex(@"\b(?:Section|Records?|Find|Shared)<(\w+)>\(")]
    private static partial Regex StoredClass();

    /// <summary>An entry or a board that nobody knows any more is dropped, and with it the stakes and prizes that hang on it.</summary>
    [Fact]
    public async Task WhatSavedGamesHavePlannedStillHappens()
    {
        const string Entries = """
            auction.close battleground.begin battleground.end bingo.close board.end boat.leave donation.close duel.answer duel.due explore.step
            forest.close guild.disband guild.gifts guild.invitation.answer guild.request.answer habits.hour harvest.close league.teams.answer
            league.teams.begin league.teams.end leaguewar.match leaguewar.season leaguewar.settle leaguewar.sorties leaguewar.week prayer.answer
            raid.escape raid.pay raid.strike scratch.close section.end siege.wake spending.close sweep.end vip.end worldboss.end worldboss.strike
            worldboss.tidy
            """;
        const string Boards = """
            arena.colosseum arena.crown arena.pit arena.sands arena.shards arena.wins cityevent.guilds cityevent.players duel.betting duel.honour
            duel.wealth duel.wisdom guild.might.day guild.might.week league.crown league.crown.day league.graded league.graded.day league.open
            league.open.day league.random league.squires league.squires.day league.wheel league.wheel.day siege.guilds siege.players snow.points
            snow.turn worldboss.blows worldboss.chests worldboss.guilds
            """;
        await using var server = new TestServer();
        Assert.Empty(Words(Entries).Except(server.Game.Schedule.Handlers.Keys));
        Assert.Empty(Words(Boards).Except(BoardRules.All.Keys));

        static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>Null when nothing can be read, as after a new name in an enumeration.</summary>
    private static JsonNode? Reread(string json, Type type)
    {
        var rows = new OpenRows("", ImmutableDictionary<string, byte[]>.Empty.Add("", Encoding.UTF8.GetBytes(json)));
        try
        {
            return JsonNode.Parse(OpenRows.Write(rows.Find("", type)!));
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>What is no longer there or no longer the same. There may be more than before.</summary>
    private static IEnumerable<string> Lost(string path, JsonNode? before, JsonNode? after) => before switch
    {
        JsonObject { Count: > 0 } members =>
            members.SelectMany(member => Lost($"{path}.{member.Key}", member.Value, (after as JsonObject)?[member.Key])),
        JsonArray { Count: > 0 } items => items.SelectMany((item, i) => Lost(path, item, (after as JsonArray)?.ElementAtOrDefault(i))),
        _ => JsonNode.DeepEquals(before, after) ? [] : [path],
    };
}
