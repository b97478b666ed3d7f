using LocalServer.Guild.Feed;
using LocalServer.Inventory;

namespace LocalServer.Guild;

/// <summary>The guild as its members see it, and what its leader may change of it.</summary>
public static class GuildActions
{
    public const int LongestDescription = 120;

    private const int LongestAnnouncement = 200;
    private const int LongestTitle = 12;
    private const int CrestItem = 14;
    private const string Ending = "guild.disband";

    [Action("GuildService.getGuild")]
    public static void GetGuild(Request request, JsonObject reply) => GuildReply.Whole(request, reply);

    [Action("GuildService.setFlag")]
    public static void SetFlag(Request request, JsonObject reply)
    {
        int flag = request.Int("id", least: 1, most: (int)request.World.StaticData["Flag"]!);
        Guilds.Require(request.Player, GuildRank.Leader).Flag = flag;
    }

    [Action("GuildService.editDesc")]
    public static void EditDescription(Request request, JsonObject reply)
    {
        var guild = Led(request);
        guild.Description = request.Text("desc", LongestDescription);
        GuildFeed.Tell(request.Player, FeedEvent.DescriptionEdited);
    }

    [Action("GuildService.editAnnouncement")]
    public static void EditAnnouncement(Request request, JsonObject reply) =>
        Led(request).Announcement = request.Text("announcement", LongestAnnouncement);

    [Action("GuildService.saveOption")]
    public static void SaveOptions(Request request, JsonObject reply)
    {
        if (GuildReply.OwnGuild(request, reply, GuildRank.Leader) is not { } guild)
            return;

        var rule = ReadJoinRule(request, "joinType");
        var titles = Enum.GetValues<GuildRank>().ToDictionary(rank => rank, rank => request.Text(GuildReply.AliasKey(rank), LongestTitle));
        Refusal.Unless(titles.Values.All(title => title.All(char.IsLetter))
            && titles.Values.Distinct().Count() == titles.Count, GuildError.BadTitles);

        // A title that was left as it is stays the default, which every member reads in their own language.
        guild.Titles = titles.Where(title => title.Value != DefaultTitle(title.Key)).ToDictionary();
        if (rule != guild.JoinRule)
            GuildFeed.Tell(request.Player, FeedEvent.JoinRuleChanged, (int)rule);
        guild.JoinRule = rule;
        reply["guildInfo"] = GuildReply.Info(request.Player, guild);

        string DefaultTitle(GuildRank rank) => request.World.TextOf("guild.title." + rank.ToString().ToLowerInvariant(), request.Language);
    }

    [Action("GuildService.editCrest")]
    public static void EditCrest(Request request, JsonObject reply)
    {
        if (GuildReply.OwnGuild(request, reply, GuildRank.Leader) is not { } guild)
            return;

        var crest = new Crest(
            request.Int("crestStyleId"), request.Int("crestBaseColor"), request.Int("crestPrimaryColor"), request.Int("crestEmblem"));
        JsonNode[] parts =
        [
            Part("CrestStyle", crest.Style), Part("CrestEmblem", crest.Emblem),
            Part("CrestColor", crest.BaseColor), Part("CrestColor", crest.PrimaryColor),
        ];
        Refusal.Unless((int)parts[2]["CrestColorType"]! == 0 && (int)parts[3]["CrestColorType"]! == 1, ErrorCode.Malformed);
        if (crest != guild.Crest && parts.Any(part => (bool)part["IsPremium"]!))
            ItemShop.SpendOrBuy(request.Player, CrestItem);
        guild.Crest = crest;
        GuildReply.Whole(request, reply);

        JsonNode Part(string list, int id) =>
            request.World.StaticData[list]!.AsArray().FirstOrDefault(row => (int)row![list + "ID"]! == id) ?? throw new Refusal(ErrorCode.NotThere);
    }

    [Action("GuildService.disband")]
    public static void Disband(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Leader);
        Refusal.Unless(!guild.IsDisbanding, GuildError.Disbanding);
        guild.DisbandsAt = request.Now + GuildRecord.HoursToDisband * Calendar.Hour;
        request.Agenda.Plan(guild.DisbandsAt, Ending, guild.Id);
        GuildFeed.Tell(request.Player, FeedEvent.Disbanded);
        reply["guildInfo"] = GuildReply.Info(request.Player, guild);
    }

    [Action("GuildService.undisband")]
    public static void Undisband(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Leader);
        Refusal.Unless(guild.IsDisbanding, ErrorCode.NotThere);
        guild.DisbandsAt = 0;
        request.Agenda.Cancel(Ending, guild.Id);
        GuildFeed.Tell(request.Player, FeedEvent.Undisbanded);
        reply["guildInfo"] = GuildReply.Info(request.Player, guild);
    }

    [OnAgenda(Ending)]
    public static void End(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is not { } guild)
            return;
        foreach (var member in guild.Members.Select(member => turn.Other(member.Uid)).ToList())
        {
            Guilds.Leave(member);
            GuildMail.Notify(member, "guild_disbanded", guild.Name);
        }
    }

    internal static JoinRule ReadJoinRule(Request request, string name) => (JoinRule)request.Int(name, (int)JoinRule.Anyone, (int)JoinRule.Invite);

    private static GuildRecord Led(Request request)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Leader);
        Refusal.Unless(guild.Id == request.Int("guildId"), GuildError.NoGuild);
        return guild;
    }
}
