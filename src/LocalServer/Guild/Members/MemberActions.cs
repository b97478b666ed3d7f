using System.Globalization;
using LocalServer.Battle;
using LocalServer.Chat;
using LocalServer.Decks;
using LocalServer.Guild.Feed;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.Social.Post;

namespace LocalServer.Guild.Members;

/// <summary>The list of members, and what they can do to each other.</summary>
public static class MemberActions
{
    /// <summary>What the list can be ranked by, in the order of the wire.</summary>
    private static readonly string[] Values = ["level", "mightLife", "mightWeekly", "donateLife", "donateWeekly", "pointsLife", "pointsWeekly"];

    /// <summary>All members at once, whatever page is named: clients never ask for a second one.</summary>
    [Action("GuildService.getMembers")]
    public static void GetMembers(Request request, JsonObject reply)
    {
        request.Player.Section<MemberListChoice>().RankedBy = request.Int("selectType", most: Values.Length - 1);
        if (GuildReply.OwnGuild(request, reply) is { } guild)
            List(request, guild, reply);
    }

    [Action("GuildService.promote")]
    public static void Promote(Request request, JsonObject reply) => Change(request, reply, Promote);

    [Action("GuildService.demote")]
    public static void Demote(Request request, JsonObject reply) => Change(request, reply, Demote);

    [Action("GuildService.kick")]
    public static void Kick(Request request, JsonObject reply) => Change(request, reply, Kick);

    [Action("GuildService.leave")]
    public static void Leave(Request request, JsonObject reply)
    {
        Refusal.Unless(Guilds.Require(request.Player).Leader.Uid != request.Player.Uid, GuildError.LeaderStays);
        Guilds.Leave(request.Player);
        GuildReply.AddChannel(request, reply);
    }

    /// <summary>A practice fight, which costs and brings nothing.</summary>
    [Action("GuildService.memberPK")]
    public static void Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var rival = Side.Of(SparringPartner(request, "to"));
        var outcome = Resolver.Fight(Side.Of(player, Parties.Chosen(request)), rival, Rules.Usual, player.Random.Next());
        reply["battle"] = LastBattle.Keep(player, outcome);
        reply["rivalName"] = rival.Name;
        reply["winner"] = outcome.Won ? "self" : "other";
    }

    /// <summary>Whom a friendly match is against: anybody else of the realm, for every profile offers one.</summary>
    public static Player SparringPartner(Request request, string parameter)
    {
        var partner = request.Neighbour(request.Int(parameter));
        Refusal.Unless(partner.Uid != request.Player.Uid, ErrorCode.NoSuchPlayer);
        return partner;
    }

    /// <summary>Another member of the player's guild, or a refusal.</summary>
    public static Player Comrade(Player player, int uid)
    {
        Refusal.Unless(uid != player.Uid && Guilds.Require(player).Member(uid) != null, GuildError.NotAMember);
        return player.Turn.Other(uid);
    }

    /// <summary>A member becomes an officer; an officer changes places with the leader.</summary>
    public static void Promote(Player leader, Player comrade)
    {
        var guild = Guilds.Require(leader, GuildRank.Leader);
        var member = guild.Member(comrade.Uid)!;
        if (member.Rank == GuildRank.Officer)
            guild.Leader.Rank = GuildRank.Officer;
        else
            Refusal.Unless(guild.Officers < guild.MostOfficers, GuildError.TooManyOfficers);
        member.Rank--;
        GuildFeed.Tell(leader, FeedEvent.Promoted, comrade.Section<Profile>().Name, (int)member.Rank);
    }

    public static void Demote(Player leader, Player comrade)
    {
        var guild = Guilds.Require(leader, GuildRank.Leader);
        var member = guild.Member(comrade.Uid)!;
        Refusal.Unless(member.Rank == GuildRank.Officer, ErrorCode.NotThere);
        member.Rank = GuildRank.Member;
        Joining.PassOn(comrade, guild);
        GuildFeed.Tell(leader, FeedEvent.Demoted, comrade.Section<Profile>().Name, (int)member.Rank);
    }

    private static void Kick(Player player, Player comrade)
    {
        var guild = Guilds.Require(player);
        Refusal.Unless(guild.Member(player.Uid)!.Rank < guild.Member(comrade.Uid)!.Rank, GuildError.RankTooLow);
        GuildFeed.Tell(player, FeedEvent.Removed, comrade.Section<Profile>().Name);
        Guilds.Unseat(comrade, guild);
        guild.Dismiss(comrade);
        GuildMail.Notify(comrade, "guild_removed", guild.Name);
    }

    private static void Change(Request request, JsonObject reply, Action<Player, Player> change)
    {
        if (GuildReply.OwnGuild(request, reply) is not { } guild)
            return;

        // Whoever has left meanwhile is still in the client's list, which the answer replaces.
        int uid = request.Int("to");
        if (guild.Member(uid) == null)
            request.Hint("guild.hint.left");
        else
            change(request.Player, Comrade(request.Player, uid));
        List(request, guild, reply);
    }

    private static void List(Request request, GuildRecord guild, JsonObject reply)
    {
        string value = Values[request.Player.Section<MemberListChoice>().RankedBy];
        var rows = guild.Members.Select(member => Describe(request, member)).OrderByDescending(row => (int)row[value]!).ToList();
        foreach (var (place, row) in rows.Index())
            row["rank"] = place + 1;
        reply["allMembers"] = Wire.List(rows);
        reply["guildInfo"] = GuildReply.Info(request.Player, guild);
    }

    internal static JsonObject Describe(Request request, GuildMember member)
    {
        var face = Faces.Find(request, member.Uid)!;
        return new JsonObject
        {
            ["uid"] = member.Uid,
            ["name"] = face.Name,
            ["memberType"] = (int)member.Rank,
            ["level"] = face.Level,
            ["flagId"] = face.Flag,
            ["lastLogin"] = LastSeen(request, member, face),
            ["mightLife"] = member.Might.Total,
            ["mightWeekly"] = member.Might.ThisWeek(request),
            ["donateLife"] = member.Donated.Total,
            ["donateWeekly"] = member.Donated.ThisWeek(request),
            ["pointsLife"] = member.Exploits.Total,
            ["pointsWeekly"] = member.Exploits.ThisWeek(request),
        };
    }

    private static long LastSeen(Request request, GuildMember member, Face face) => face switch
    {
        { IsInhabitant: true } => member.LastSeen =
            new[] { member.LastSeen, LastVisit(request, face), LastSign(request, face), member.LastFight, LastBlow(request, face) }.Max(),
        _ when face.Uid == request.Player.Uid => request.Now,
        _ => request.Other(face.Uid).Section<Profile>().LastSeen,
    };

    /// <summary>An inhabitant comes by once a day, always at their own hour.</summary>
    private static long LastVisit(Request request, Face face) =>
        request.Now - (request.Now - request.Server.Luck("guild.hour", face.Uid).Next(Calendar.Day)) % Calendar.Day;

    /// <summary>The latest that the player can read of them: in the realm's chat or the guild's, in its feed or in a letter.</summary>
    private static long LastSign(Request request, Face face)
    {
        string uid = face.Uid.ToString(CultureInfo.InvariantCulture);
        long did = request.Find<GuildFeed>(face.GuildId)?.Entries.Find(entry => entry.Details.FirstOrDefault() == face.Name)?.At ?? 0;
        long wrote = request.Player.Section<Mailbox>().Letters.FindLast(letter => letter.SenderUid == face.Uid)?.Sent ?? 0;
        return new[] { LastLine(request.Realm), LastLine(face.GuildId), did, wrote }.Max();

        long LastLine(int channel) => request.Find<ChatLog>(channel)?.Lines.FindLast(line => line.Uid == uid)?.Time ?? 0;
    }

    /// <summary>When they last struck on the guild's battleground, to some minutes.</summary>
    private static long LastBlow(Request request, Face face) =>
        request.Find<Battleground>(request.Find<WarDiary>(face.GuildId)?.BattleId ?? 0)?.PartyOf(face.GuildId).Member(face.Uid)?.Actions.Since ?? 0;
}
