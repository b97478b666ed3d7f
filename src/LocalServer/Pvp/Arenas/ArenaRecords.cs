using System.Globalization;

namespace LocalServer.Pvp.Arenas;

/// <summary>The arenas as the client reads them.</summary>
public static class ArenaRecords
{
    private const int Open = 1, Ended = 2, NotYetOpen = 3, FeeDue = 4;
    private const int NoRefresh = -1;

    public static JsonObject Describe(Request request, Arena arena)
    {
        var (player, rules, now) = (request.Player, arena.Rules, request.Now);
        var career = player.Section<ArenaCareer>();
        var run = arena.RunOf(player) ?? new ArenaRun();
        var ranking = arena.Board?.Rank();
        var place = ranking?.PlaceOf(player.Uid);
        var reached = rules.Tiers.LastOrDefault(tier => tier.Might <= place?.Score);
        var record = new JsonObject
        {
            ["bigArena"] = Arena.ListId,
            ["childId"] = arena.Id,
            ["name"] = Text(request, rules.Board + ".name"),
            ["desc"] = Text(request, rules.Board + ".desc"),
            ["start"] = Date(arena.Period.Start),
            ["end"] = Date(arena.Period.End),
            ["downCount"] = arena.Period.Left(now),
            ["startDownCount"] = arena.Period.Until(now),
            ["arenaStatus"] = StatusOf(arena, player),
            ["playerCount"] = ranking?.Places.Count ?? 0,
            ["limit"] = rules.DescribeDemands(player),
            ["rewards"] = new JsonObject
            {
                ["might"] = Wire.List(rules.Tiers.Select(tier => Describe(request, tier))),
                ["rank"] = RankTiers(Board.Of(request, rules.Board), request),
            },
            ["rank"] = place?.Rank ?? 0,
            ["points"] = place?.Score ?? 0,
            ["rewardStatus"] = reached == null ? "" : Text(request, reached.NameKey),
            ["win"] = run.Wins,
            ["fail"] = run.Losses,
            ["streak"] = run.Streak,
            ["streakBonus"] = career.StreakBonus(run.Streak, now),
            ["chainEnd"] = career.EmberLeft(now),
            ["refreshGems"] = ArenaRun.RefreshGems,
            ["refreshTime"] = arena.IsOpen ? run.UntilFreeRefresh(now) : NoRefresh,
            ["battleMaxCount"] = arena.IsOpen ? rules.Battles : 0,
            ["battleLeftCount"] = arena.IsOpen ? rules.Battles - run.BattlesOn(request.Today) : 0,
        };
        return ArenaPrice.AddTo(record, rules.Fee);
    }

    /// <summary>Fills a reply with the arena, its rivals and the might pool.</summary>
    public static void DescribeRoom(Request request, Arena arena, JsonObject reply)
    {
        reply["smallArena"] = Describe(request, arena);
        reply["mightPool"] = DescribePool(request.Player);
        reply["rivals"] = arena.IsOpen && arena.RunOf(request.Player) is { } run
            ? Wire.List(run.Rivals.Select(rival => ArenaPrice.AddTo(Describe(request, rival), run.PriceOn(request.Today, arena.Rules))))
            : [];
    }

    public static JsonObject DescribePool(Player player) => new()
    {
        ["mightPoolMax"] = ArenaCareer.PoolSize,
        ["mightPoolCurrent"] = player.Section<ArenaCareer>().Pool(player.Now),
    };

    /// <summary>Fills a reply with the rows of the arenas' ranking dialogs.</summary>
    public static void DescribeRanking(Player player, Ranking ranking, JsonObject reply)
    {
        reply["uid"] = player.Uid;
        reply["top"] = Wire.List(ranking.Top().Select(Row));
        reply["self"] = Row(ranking.PlaceOf(player.Uid) ?? new Place(player.Uid, player.Section<Profile>().Name, Score: 0));

        JsonObject Row(Place place) => new()
        {
            ["uid"] = place.Id,
            ["name"] = place.Name,
            ["rank"] = place.Rank,
            ["points"] = place.Score,
            ["serverId"] = player.Turn.Realm,
        };
    }

    public static JsonArray RankTiers(Board board, Turn turn) => Wire.List(board.Tiers.Select(tier => tier.ToJson(turn.World)));

    internal static string Text(Request request, string key) => request.World.TextOf(key, request.Language);

    private static int StatusOf(Arena arena, Player player) => arena switch
    {
        { HasBegun: false } => NotYetOpen,
        { HasEnded: true } => Ended,
        _ => arena.Rules.Fee != null && arena.RunOf(player) == null ? FeeDue : Open,
    };

    private static JsonObject Describe(Request request, ArenaRules.MightTier tier)
    {
        var record = RewardRecord.Set(request.World, tier.Rewards);
        (record["points"], record["ratingName"]) = (tier.Might, Text(request, tier.NameKey));
        return record;
    }

    private static JsonObject Describe(Turn turn, ArenaRun.Rival rival)
    {
        var face = Faces.Find(turn, rival.Uid)!;
        return new JsonObject
        {
            ["uid"] = face.Uid.ToString(CultureInfo.InvariantCulture),
            ["serverId"] = turn.Realm,
            ["name"] = face.Name,
            ["leader"] = face.Leader.ToString(CultureInfo.InvariantCulture),
            ["isFoil"] = face.IsLeaderFoil,
            ["difficulty"] = rival.Grade,
            ["winPoint"] = rival.Worth(),
            ["status"] = rival.Won switch { null => 0, true => 1, false => 2 },
        };
    }

    private static string Date(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).ToString("MM/dd HH:mm", CultureInfo.InvariantCulture);
}
