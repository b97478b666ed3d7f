using LocalServer.Guild.Feed;
using LocalServer.Guild.Gifts;
using LocalServer.Guild.Lists;
using LocalServer.Guild.Members;
using LocalServer.GuildWar.Classes;

namespace LocalServer.Guild;

/// <summary>What replies say of the player's own guild.</summary>
public static class GuildReply
{
    private const int NoGuild = 0, InAGuild = 1, NeedsLevel = 2, NeedsGold = 3;
    private const int Standing = 1, Disbanding = 2;

    /// <summary>The guild with all that its hall shows, or else what it takes to get into one.</summary>
    public static void Whole(Request request, JsonObject reply)
    {
        var player = request.Player;
        request.SendPlayerInfo();

        // Somebody else may have let the player in, or thrown them out.
        AddChannel(request, reply);
        if (Guilds.Of(player) is { } guild)
        {
            reply["status"] = InAGuild;
            reply["guildInfo"] = Info(player, guild);
            reply["guildInfo"]!["guildEvents"] = GuildFeed.Of(request, guild).ToJson();
            reply["myClass"] = player.HasUnlocked(Feature.Classes) ? PlayerClasses.Of(player) : 0;
            player.Fill(SharedRecord.Guild, reply);
            return;
        }

        reply["status"] = !player.HasUnlocked(Feature.Guild) ? NeedsLevel : player.Has(Joining.Price) ? NoGuild : NeedsGold;
        reply["needGold"] = Joining.Price.Count;
        reply["needLevel"] = Joining.FoundingLevel;
        reply["joinNeedLevel"] = Unlocks.LevelOf(Feature.Guild);
    }

    /// <summary>
    /// The sender's guild, for replies whose status says that there is none any more; then null. A rank that is too low refuses.
    /// </summary>
    public static GuildRecord? OwnGuild(Request request, JsonObject reply, GuildRank least = GuildRank.Member)
    {
        bool hasOne = Guilds.Of(request.Player) != null;
        reply["status"] = hasOne ? InAGuild : NoGuild;
        if (!hasOne)
        {
            request.SendPlayerInfo();
            AddChannel(request, reply);
        }

        return hasOne ? Guilds.Require(request.Player, least) : null;
    }

    /// <summary>What a reply has under "guildInfo".</summary>
    public static JsonObject Info(Player player, GuildRecord guild)
    {
        var info = guild.ToListItem(player);
        info.Remove("worldId");
        info["announcement"] = OldGuilds.TextFor(player, guild.Announcement);
        info["rank"] = GuildLists.ByMight(player.Turn).IndexOf(guild) + 1;
        info["memberType"] = (int)guild.Member(player.Uid)!.Rank;
        info["officers"] = guild.Officers;
        info["maxOfficer"] = guild.MostOfficers;
        foreach (var (rank, title) in guild.Titles)
            info[AliasKey(rank)] = title;

        info["curMights"] = guild.Might - GuildRecord.MightFor(guild.Level);
        info["maxMights"] = GuildRecord.MightFor(guild.Level + 1) - GuildRecord.MightFor(guild.Level);
        info["maxLevel"] = GuildRecord.HighestLevel;

        info["guildStatus"] = guild.IsDisbanding ? Disbanding : Standing;
        info["leftTimeSec"] = Math.Max(0, guild.DisbandsAt - player.Now);
        info["disbandExpireTime"] = GuildRecord.HoursToDisband;

        int points = guild.GiftPoints.ThisWeek(player.Turn);
        info["giftLevel"] = GiftChest.LevelAt(points);
        info["curGiftPoints"] = points;
        info["nextGiftLevelPoints"] = GiftChest.PointsAfter(GiftChest.LevelAt(points));
        return info;
    }

    /// <summary>Moves the client to the chat channel of the guild that the player is in now.</summary>
    internal static void AddChannel(Request request, JsonObject reply) => reply["chatInfo"] = request.Server.Chat.InfoFor(request.Player);

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info) => info["guildStatus"] = player.Section<Membership>().GuildId == 0 ? NoGuild : InAGuild;

    internal static string AliasKey(GuildRank rank) => rank.ToString().ToLowerInvariant() + "Alias";
}
