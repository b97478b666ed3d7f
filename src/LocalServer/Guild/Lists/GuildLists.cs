using LocalServer.Decks;

namespace LocalServer.Guild.Lists;

/// <summary>The search for guilds, and their rankings.</summary>
public static class GuildLists
{
    public const string WeekBoard = "guild.might.week";
    public const string DayBoard = "guild.might.day";

    private const int Total = 1, Weekly = 2, Daily = 3, Search = 4, League = 5;
    private const int LongestPage = 50;
    private const int LastPage = 1000;

    private static readonly Action<Turn, GuildRecord, JsonObject>[] Shares =
        [.. Marked.Methods<AddsToGuildAttribute, Action<Turn, GuildRecord, JsonObject>>().Select(share => share.Run)];

    /// <summary>The mightiest first; of equals the older one.</summary>
    public static List<GuildRecord> ByMight(Turn turn) => [.. Guilds.All(turn).OrderByDescending(guild => guild.Might)];

    /// <summary>A guild as lists show it, with what other modes say of it.</summary>
    public static JsonObject Item(Player reader, GuildRecord guild)
    {
        var item = guild.ToListItem(reader);
        foreach (var share in Shares)
            share(reader.Turn, guild, item);
        return item;
    }

    [Action("GuildService.lookupGuild")]
    public static void Lookup(Request request, JsonObject reply)
    {
        string prefix = request.Text("prefix", longest: 40);
        int page = request.Int("page", most: LastPage);
        int count = request.Int("count", least: 1, LongestPage);
        int type = request.Int("searchType", Total, League);
        var ranked = Rank(request.Player, type);
        foreach (var (place, item) in ranked.Index())
            item["rank"] = place + 1;

        var found = ranked.Where(item => ((string)item["name"]!).StartsWith(prefix, StringComparison.OrdinalIgnoreCase));
        if (type == Search)
            found = found.OrderBy(item => Misfit(request.Player, Guilds.Find(request, (int)item["id"]!)!));
        reply["guilds"] = Wire.List(found.Skip(page * count).Take(count));
        reply["nextPage"] = page + 1;
        reply["prefix"] = prefix;
        if (GuildReply.OwnGuild(request, reply) is not { } own)
            return;
        reply["guildInfo"] = GuildReply.Info(request.Player, own);
        reply["myGuildRank"] = ranked.FindIndex(item => (int)item["id"]! == own.Id) + 1;
    }

    /// <summary>Whoever looks for a guild sees first where they can hold their own.</summary>
    private static double Misfit(Player player, GuildRecord guild) =>
        Rivals.Distance(Guilds.StrengthOf(player.Turn, guild) / guild.Members.Count, Parties.Current(player).Strength);

    private static List<JsonObject> Rank(Player reader, int type) => type switch
    {
        Weekly => OnBoard(reader, WeekBoard),
        Daily => OnBoard(reader, DayBoard),
        Search => [.. ByMight(reader.Turn).Where(guild => !guild.IsDisbanding).Select(guild => Item(reader, guild))],
        League => [.. Rank(reader, Total).OrderByDescending(item => ((int?)item["stage"], (int?)item["winTimes"], (int?)item["lastFeat"]))],
        _ => [.. ByMight(reader.Turn).Select(guild => Item(reader, guild))],
    };

    private static List<JsonObject> OnBoard(Player reader, string key) =>
    [
        .. Board.Of(reader.Turn, key).Rank().Places.Select(place =>
        {
            var item = Item(reader, Guilds.Find(reader.Turn, place.Id)!);
            item["mights"] = place.Score;
            return item;
        }),
    ];
}
