using System.Text.Json.Serialization;
using LocalServer.Decks;

namespace LocalServer.Pvp.Leagues;

public static class WheelWarActions
{
    // Where a side's stored cards come from; from 0 on it is an archive.
    private const int FromAttack = -2, FromDefence = -1;

    [Action("ArenaService.getRoundParty")]
    public static void GetGroups(Request request, JsonObject reply)
    {
        var groups = GroupsOf(request);
        reply["atkParty"] = Describe(request, groups.Attack);
        reply["defParty"] = Describe(request, groups.Defence);
        reply["cards"] = request.Player.Section<CardCollection>().Describe(request.Player);
    }

    [Action("ArenaService.editRoundParty")]
    public static void SaveGroups(Request request, JsonObject reply)
    {
        var (player, groups) = (request.Player, GroupsOf(request));
        var sent = request.Json<Sides>("party");
        (groups.Attack, groups.Defence) = (Read(player, sent.Attack, sent.AttackDepend), Read(player, sent.Defence, sent.DefenceDepend));
        Check(player, groups.Attack, LeagueError.AttackersTooCostly);
        Check(player, groups.Defence, LeagueError.DefendersTooCostly);

        // Rivals are matched to the groups, so weak groups can't fetch weak rivals for strong ones.
        var league = League.PresentOf(request);
        if (league.EntryOf(player) != null)
            league.DealRivals(player);
    }

    [Action("ArenaService.getRoundPartyArchives")]
    public static void GetArchives(Request request, JsonObject reply)
    {
        var archives = request.Player.Section<WheelWarGroups>().Archives;
        reply["archives"] =
            Wire.List(Enumerable.Range(0, WheelWarGroups.MostArchives).Select(place => Describe(request, archives.GetValueOrDefault(place, []))));
    }

    /// <summary>An archive may hold unfinished groups; they are checked when they are saved for battle.</summary>
    [Action("ArenaService.editRoundPartyArchive")]
    public static void SaveArchive(Request request, JsonObject reply)
    {
        var side = Read(request.Player, request.Json<int[]?[]>("party"), request.Int("depend", least: FromAttack));
        GroupsOf(request).Archives[request.Int("index", most: WheelWarGroups.MostArchives - 1)] = side;
        reply["archive"] = Describe(request, side);
    }

    /// <summary>They outlast the season, which may end while the player edits them.</summary>
    private static WheelWarGroups GroupsOf(Request request)
    {
        Refusal.Unless(League.PresentOf(request).Rules.IsWheelWar, ErrorCode.Malformed);
        return request.Player.Section<WheelWarGroups>();
    }

    private static List<Party> Read(Player player, int[]?[]? numbers, int source)
    {
        Refusal.Unless(numbers?.Length == WheelWarGroups.Groups, ErrorCode.Malformed);
        var groups = player.Section<WheelWarGroups>();
        var stored = source switch
        {
            FromAttack => groups.Attack,
            FromDefence => groups.Defence,
            _ => groups.Archives.GetValueOrDefault(source, []),
        };
        var side = numbers.Select(
            (slots, group) => Party.Of(StoredCards.Resolve(player, slots, Party.Size, stored.ElementAtOrDefault(group)?.Slots ?? []))).ToList();
        Refusal.Unless(!StoredCards.HasDoubles(side.SelectMany(party => party.Slots)), PartyError.DoubledCard);
        return side;
    }

    /// <summary>The usual refusal of a dear party leads the client home, and the edited groups would be lost.</summary>
    private static void Check(Player player, List<Party> side, int tooCostly)
    {
        int limit = Parties.ManaLimit(player);
        foreach (var (group, party) in side.Index())
        {
            Parties.Check(party, int.MaxValue);
            Refusal.Unless(party.Cost <= limit, tooCostly, group + 1, party.Cost, limit);
        }
    }

    private static JsonArray Describe(Turn turn, List<Party> side) => Wire.List(side.Select(party => LeagueRecords.DescribeSlots(turn, party.Slots)));

    private sealed record Sides(
        [property: JsonPropertyName("attack")] int[]?[]? Attack,
        [property: JsonPropertyName("defence")] int[]?[]? Defence,
        [property: JsonPropertyName("attackDepend")] int AttackDepend,
        [property: JsonPropertyName("defenceDepend")] int DefenceDepend);
}
