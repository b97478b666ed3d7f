using System.Globalization;
using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Pvp.Arenas;

namespace LocalServer.Pvp.Leagues;

/// <summary>The leagues as the client reads them.</summary>
public static class LeagueRecords
{
    public static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);

    public static string Text(Request request, string key) => request.World.TextOf(key, request.Language);

    /// <summary>A row of the list. The key names the league's text and picture.</summary>
    public static JsonObject Row(Request request, string id, string key, int type, int level, int? mostCost = null)
    {
        var season = Calendar.At(League.Seasons, request.Now);
        return new JsonObject
        {
            ["id"] = id,
            ["name"] = Text(request, key + ".name"),
            ["season"] = League.SeasonName(request, season.Edition),
            ["remainTime"] = season.Left(request.Now),
            ["leagueType"] = type,
            ["requires"] = LeagueRules.DescribeDemands(level, mostCost),
            ["pic"] = key.Replace('.', '_'),
        };
    }

    public static JsonObject Row(Request request, League league)
    {
        var rules = league.Rules;
        var row = Row(request, Number(league.Id), rules.Key, rules.Type, rules.Level, rules.MostCost);
        row["roundsAtk"] = rules.IsWheelWar ? 1 : 0;
        return row;
    }

    public static void Describe(Request request, League league, JsonObject reply)
    {
        var (player, rules) = (request.Player, league.Rules);
        var ranking = league.Board.Rank();
        var day = Board.Of(request, rules.DayKey);
        int rank = ranking.PlaceOf(player.Uid)?.Rank ?? 0;
        reply["id"] = Number(league.Id);
        reply["name"] = Text(request, rules.Key + ".name");
        reply["remainTime"] = league.Board.SecondsLeft;
        reply["leagueType"] = rules.Type;
        reply["roundsAtk"] = rules.IsWheelWar ? 1 : 0;
        reply["rewards"] = new JsonObject
        {
            ["daily"] = ArenaRecords.RankTiers(day, request),
            ["season"] = ArenaRecords.RankTiers(league.Board, request),
            ["dailyRank"] = day.Rank().PlaceOf(player.Uid)?.Rank ?? 0,
            ["seasonRank"] = rank,
        };
        if (rules.IsWheelWar)
            reply["atkDeckRanks"] = Wire.List(league.Attackers(player).Select(party => party.Rank));
        if (league.EntryOf(player) is not { } entry)
        {
            DescribeParty(Side.Of(player), reply);
            return;
        }

        (reply["isInLeague"], reply["canUpdate"]) = (true, true);
        (reply["rank"], reply["win"], reply["streak"]) = (rank, league.Board.ScoreOf(player.Uid), entry.Streak);
        (reply["battleMaxCount"], reply["resetCountCost"], reply["resetTimeCost"]) =
            (LeagueEntry.BattlesADay, LeagueEntry.GemsForBattles, LeagueEntry.GemsForRest);
        DescribeAllowance(request, entry, reply);
        DescribeParty(Side.Of(player, league.Attackers(player)[0]), reply);
        reply["rivals"] = Wire.List(league.RivalsOf(player)
            .Select(rival => rival.Describe(request, ranking.PlaceOf(rival.Uid)?.Rank ?? LeagueRival.NoRank, league.Defenders))
            .OfType<JsonObject>());
    }

    public static void DescribeAllowance(Turn turn, LeagueEntry entry, JsonObject reply) =>
        (reply["battleLeftCount"], reply["recoverRemain"]) = (entry.BattlesLeft(turn.Today), entry.RestLeft(turn.Now));

    public static void DescribeParty(Side side, JsonObject reply)
    {
        var party = side.Party;
        (reply["HP"], reply["ATK"], reply["deckRank"]) = (side.Health, side.Attack, party.Rank);
        reply["combos"] = Wire.List(Enumerable.Range(0, Party.Squads).SelectMany(party.Combos).Select(combo => combo.ToJson()));
    }

    /// <summary>Cards in their slots, with the gaps.</summary>
    public static JsonArray DescribeSlots(Turn turn, IEnumerable<OwnedCard?> slots) => [.. slots.Select(card => card?.ToJson(turn.World))];

    /// <summary>A ranking by victories, with the points that decide between equals.</summary>
    public static void DescribeRanking(Player player, Ranking ranking, JsonObject reply)
    {
        ArenaRecords.DescribeRanking(player, ranking, reply);
        foreach (var row in reply["top"]!.AsArray().Append(reply["self"]))
            (row!["win"], row["points"]) = (Number((int)row["points"]!), ranking.PlaceOf((int)row["uid"]!)?.Merit ?? 0);
    }
}
