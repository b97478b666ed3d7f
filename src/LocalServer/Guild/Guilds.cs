using LocalServer.Chat;
using LocalServer.Guild.Feed;
using LocalServer.Guild.Lists;
using LocalServer.Guild.Members;
using LocalServer.Guild.Raids;

namespace LocalServer.Guild;

/// <summary>The guilds of a realm, and the only way into and out of them.</summary>
public static class Guilds
{
    /// <summary>The ids below are those of the inhabitants' guilds.</summary>
    private const int FirstNewId = 10_000;

    /// <summary>Guilds with real players that are this near go first; as a ratio's logarithm, about a quarter.</summary>
    private const double RealReach = 0.25;

    /// <summary>How many of the nearest guilds luck chooses from for a war, and how many weaker ones.</summary>
    private const int Opponents = 2;

    /// <summary>Null when there is none of this id, or no longer.</summary>
    public static GuildRecord? Find(Turn turn, int id)
    {
        bool isOld = Roster.Of(turn).GuildIds.Contains(id);
        var guild = isOld ? turn.Record(id, () => OldGuilds.Make(turn, id)) : turn.Find<GuildRecord>(id);

        // Realms of earlier versions have stored names with blanks, which no search accepts.
        if (isOld && guild!.Name.Contains(' '))
            guild.Name = OldGuilds.NameOf(turn, id);
        return guild is { Members.Count: > 0 } ? guild : null;
    }

    /// <summary>In the order of their ids.</summary>
    public static IReadOnlyList<GuildRecord> All(Turn turn) =>
    [
        .. Roster.Of(turn).GuildIds.Select(id => Find(turn, id)).OfType<GuildRecord>(),
        .. turn.Records<GuildRecord>().Where(guild => guild.Id >= FirstNewId),
    ];

    public static GuildRecord? Of(Player player) => player.Section<Membership>().GuildId is not 0 and int id ? Find(player.Turn, id) : null;

    /// <summary>The player's guild, or a refusal when they have none or a lower rank in it.</summary>
    public static GuildRecord Require(Player player, GuildRank least = GuildRank.Member)
    {
        var guild = Of(player) ?? throw new Refusal(GuildError.NoGuild);
        Refusal.Unless(guild.Member(player.Uid)!.Rank <= least, GuildError.RankTooLow);
        return guild;
    }

    /// <summary>A new guild with the player as its leader. The price is the caller's.</summary>
    public static GuildRecord Found(Player player, string name)
    {
        var turn = player.Turn;
        Refusal.Unless(!All(turn).Any(other => Alphabet.LooksLike(other.Name, name)), GuildError.NameTaken);
        int id = turn.NewId<GuildRecord>(FirstNewId);
        var guild = turn.Keep(id, new GuildRecord { Id = id, Name = name, Flag = player.Section<Profile>().Flag });
        Enter(player, guild, FeedEvent.Founded).Rank = GuildRank.Leader;
        return guild;
    }

    /// <summary>Gives the player a seat if they have the level and there is one. The guild's join rule is the caller's to check.</summary>
    public static GuildMember Join(Player player, GuildRecord guild) => Enter(player, guild, FeedEvent.Joined);

    /// <summary>Refuses unless the player could join the guild now, its join rule aside.</summary>
    public static void RequireSeat(Player player, GuildRecord guild)
    {
        player.Require(Feature.Guild);
        Refusal.Unless(Of(player) == null, GuildError.InAGuild);
        Refusal.Unless(guild.HasRoom, GuildError.Full);
        Refusal.Unless(!guild.IsDisbanding, GuildError.Disbanding);
    }

    /// <summary>Takes the player out of their guild, if any. A leader is followed by the next in rank; the last one ends the guild.</summary>
    [OnLeaving]
    public static void Leave(Player player)
    {
        if (Of(player) is not { } guild)
            return;
        GuildFeed.Tell(player, FeedEvent.Left);
        Unseat(player, guild);
    }

    /// <summary>The strength of all its members' parties together.</summary>
    public static long StrengthOf(Turn turn, GuildRecord guild) => guild.Members.Sum(member => (long)(Faces.Find(turn, member.Uid)?.Strength ?? 0));

    /// <summary>The other guilds whose members are nearest to this one's in strength, times the difficulty's factor.</summary>
    public static IReadOnlyList<GuildRecord> Near(
        Turn turn, GuildRecord guild, int count = 1, Difficulty difficulty = Difficulty.Normal, Func<GuildRecord, bool>? filter = null)
    {
        int wanted = Rivals.StrengthFor(UsualStrength(turn, guild), difficulty);
        return [.. All(turn)
            .Where(other => other.Id != guild.Id && filter?.Invoke(other) != false)
            .Select(other => (Guild: other, Distance: Rivals.Distance(UsualStrength(turn, other), wanted)))
            .OrderBy(other => !other.Guild.HasRealMember || other.Distance > RealReach)
            .ThenBy(other => other.Distance)
            .Take(count)
            .Select(other => other.Guild)];
    }

    /// <summary>
    /// Whom a guild meets in a war: one of the nearest or of the next weaker ones, for strengths change too little to bring others. A guild of
    /// real players that is near goes first. Null when nobody fits.
    /// </summary>
    public static GuildRecord? Opponent(Turn turn, GuildRecord guild, Random luck, Func<GuildRecord, bool> filter)
    {
        var near = Near(turn, guild, Opponents, Difficulty.Normal, filter);
        if (near.Count == 0 || near[0].HasRealMember)
            return near.FirstOrDefault();
        GuildRecord[] all = [.. near.Union(Near(turn, guild, Opponents, Difficulty.Easy, filter)).Where(other => !other.HasRealMember)];
        return all[luck.Next(all.Length)];
    }

    /// <summary>The geometric mean, so that one strong member doesn't bring a whole guild up against giants.</summary>
    public static int UsualStrength(IEnumerable<Face?> members) =>
        (int)Math.Exp(members.Average(face => Math.Log(Math.Max(1, face?.Strength ?? 0))));

    private static int UsualStrength(Turn turn, GuildRecord guild) => UsualStrength(guild.Members.Select(member => Faces.Find(turn, member.Uid)));

    [Hears(Deed.MightEarned)]
    public static void AddMight(Player player, Done done)
    {
        if (Of(player) is not { } guild)
            return;
        guild.Member(player.Uid)!.Might.Add(player.Turn, done.Count);
        guild.Might = Purse.Sum(guild.Might, done.Count);
        Board.Of(player.Turn, GuildLists.WeekBoard).Add(guild.Id, done.Count);
        Board.Of(player.Turn, GuildLists.DayBoard).Add(guild.Id, done.Count);
    }

    [Hears(Deed.GuildDonated)]
    public static void AddDonation(Player player, Done done) => Of(player)?.Member(player.Uid)!.Donated.Add(player.Turn, done.Count);

    internal static void Unseat(Player player, GuildRecord guild)
    {
        guild.Members.RemoveAll(member => member.Uid == player.Uid);
        Seat(player, guildId: 0);
        if (guild.Members.MinBy(member => member.Rank) is { } next)
            next.Rank = GuildRank.Leader;
        Joining.PassOn(player, guild);
        if (guild.Members.Count > 0)
            return;

        // An empty guild of the inhabitants stays stored, or it would be made anew from the seed.
        player.Turn.Delete<GuildFeed>(guild.Id);
        player.Turn.Delete<ChatLog>(guild.Id);
        player.Turn.Delete<ToldLines>(guild.Id);
        GuildRaids.Forget(player.Turn, guild.Id);
        if (guild.Id >= FirstNewId)
            player.Turn.Delete<GuildRecord>(guild.Id);
    }

    internal static void Seat(Player player, int guildId) =>
        player.Section<Membership>().GuildId = player.Section<ChatPlace>().GuildChannel = guildId;

    private static GuildMember Enter(Player player, GuildRecord guild, FeedEvent news)
    {
        RequireSeat(player, guild);
        var member = new GuildMember { Uid = player.Uid, Joined = player.Now };
        guild.Members.Add(member);
        Joining.TakeBack(player);
        guild.Invited.Remove(player.Uid);
        guild.Dismissed.Remove(player.Uid);
        Seat(player, guild.Id);
        GuildFeed.Tell(player, news);
        player.Did(Deed.GuildJoined);
        return member;
    }
}
