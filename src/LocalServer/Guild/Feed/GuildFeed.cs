using System.Globalization;

namespace LocalServer.Guild.Feed;

/// <summary>What has lately happened in a guild, the newest first.</summary>
public sealed class GuildFeed
{
    private const int MostEntries = 40;
    private const int StarsWorthTelling = 5;

    public List<Entry> Entries { get; set; } = [];

    public static GuildFeed Of(Turn turn, GuildRecord guild) => turn.Record(guild.Id, () => OfFirstDays(turn, guild));

    /// <summary>Tells the player's guild, if they have one, what they did.</summary>
    public static void Tell(Player who, FeedEvent what, params IEnumerable<object> details)
    {
        if (Guilds.Of(who) is { } guild)
            Tell(who.Turn, guild, what, [who.Section<Profile>().Name, .. details]);
    }

    public static void Tell(Turn turn, GuildRecord guild, FeedEvent what, params IEnumerable<object> details)
    {
        var entries = Of(turn, guild).Entries;
        entries.Insert(0, new Entry(what, turn.Now, [.. details.Select(detail => FormattableString.Invariant($"{detail}"))]));
        if (entries.Count > MostEntries)
            entries.RemoveAt(MostEntries);
    }

    [Hears(Deed.CardGained)]
    public static void TellOfCard(Player player, Done done)
    {
        if (done.Subject >= StarsWorthTelling && player.Section<CardCollection>().Gained is [.., var card])
            Tell(player, FeedEvent.CardFound, card.Id);
    }

    /// <summary>Takes back the news of a card that the player has given up at once.</summary>
    public static void WithdrawCard(Player player, int cardId, long at)
    {
        if (Guilds.Of(player) is not { } guild)
            return;
        string[] details = [player.Section<Profile>().Name, FormattableString.Invariant($"{cardId}")];
        var entries = Of(player.Turn, guild).Entries;
        int place = entries.FindIndex(entry => entry.What == FeedEvent.CardFound && entry.At == at && entry.Details.SequenceEqual(details));
        if (place >= 0)
            entries.RemoveAt(place);
    }

    /// <summary>In groups of a day each.</summary>
    public JsonArray ToJson() => Wire.List(Entries.GroupBy(entry => entry.At / Calendar.Day).Select(day => new JsonObject
    {
        ["date"] = DateTime.UnixEpoch.AddDays(day.Key).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture),
        ["events"] = Wire.List(day.Select(entry => new JsonObject
        {
            ["type"] = (int)entry.What,
            ["create"] = entry.At,
            ["actor"] = Wire.List(entry.Details),
        })),
    }));

    /// <summary>The inhabitants' guilds are older than the realm; their feed begins with how they came together.</summary>
    private static GuildFeed OfFirstDays(Turn turn, GuildRecord guild) => new()
    {
        Entries =
        [
            .. guild.Members
                .Where(member => member.Joined < turn.Server.Founded)
                .Select((member, place) =>
                    new Entry(place == 0 ? FeedEvent.Founded : FeedEvent.Joined, member.Joined, [Faces.Find(turn, member.Uid)!.Name]))
                .Reverse(),
        ],
    };

    /// <param name="At">Unix seconds.</param>
    public sealed record Entry(FeedEvent What, long At, List<string> Details);
}
