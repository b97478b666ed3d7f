using System.Globalization;
using LocalServer.Quests;
using LocalServer.Vip;

namespace LocalServer.Guild.Raids;

public static class RaidActions
{
    private const string MapId = "raid";
    private const int Scenes = 3;

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (!player.HasUnlocked(Feature.Raids))
            return;

        var map = MapSite.Add(worldMap, "guild", MapId, name: "");
        var guild = Guilds.Of(player);
        (map["imageType"], map["locked"]) = (1, guild == null);
        if (guild == null)
            return;
        map["crest"] = guild.Crest.AddTo([]);
        map["bossStatus"] = player.Turn.Find<GuildRaids>(guild.Id)?.Latest is { IsOver: false } ? 1 : 0;
    }

    [Action("GuildService.getGuildBoss")]
    public static void List(Request request, JsonObject reply)
    {
        var guild = Require(request.Player);
        Refusal.Unless(request.Text("id") == MapId, ErrorCode.NotThere);
        var raids = GuildRaids.Of(request, guild);
        int rank = (int)guild.Member(request.Player.Uid)!.Rank;
        int rest = raids.RestLeft(request.Now);
        if (RaidLife.CallLeader(request, guild) is { } leader)
        {
            request.Hint("guild.boss.called", leader.Name);
            // The client counts down and then asks again. Officers needn't wait: they can unleash one themselves.
            if (rank > (int)GuildRank.Officer)
                rest = RaidLife.SecondsToCall(request, guild);
        }

        var shown = raids.IsReady(request.Now) ? null : raids.Latest;

        guild.Crest.AddTo(reply);
        (reply["id"], reply["guildName"]) = (MapId, guild.Name);
        // While a raid runs nobody can unleash another boss, so nobody is offered it.
        reply["memberType"] = raids.Latest is { IsOver: false } ? (int)GuildRank.Member : rank;
        reply["items"] = Scrolls(raids.Scrolls);
        reply["bosses"] = Wire.List(RaidBoss.All.OrderBy(boss => boss.Kind != shown?.Boss.Kind).Select(Row));

        JsonObject Row(RaidBoss boss)
        {
            var raid = shown?.Boss.Kind == boss.Kind ? shown : null;
            return new JsonObject
            {
                ["bossId"] = boss.Kind,
                ["card"] = boss.Kind,
                ["star"] = boss.Stars,
                ["needItem"] = Scrolls(boss.Scrolls),
                ["coolDownTime"] = rest,
                ["battleId"] = raid?.Boss.Id ?? 0,
                ["status"] = raid == null ? 0 : raid.IsOver ? 2 : 1,
                ["leftTime"] = raid is { IsOver: false } ? raid.Boss.Ends - request.Now : 0,
            };
        }
    }

    [Action("GuildService.unleashBoss")]
    public static void Unleash(Request request, JsonObject reply)
    {
        var guild = Require(request.Player);
        Describe(request, guild, GuildRaids.Unleash(request.Player, RaidBoss.Of(request.Int("bossId"))), reply);
    }

    [Action("GuildService.viewBoss")]
    public static void View(Request request, JsonObject reply)
    {
        var (guild, raid) = Named(request);
        if (raid.IsOver)
            reply["result"] = raid.Describe(request.Player, guild, []);
        else
            Describe(request, guild, raid, reply);
        request.SendPlayerInfo();
    }

    /// <summary>When the raid has ended meanwhile, nothing is paid and the reply has only its result.</summary>
    [Action("GuildService.battle")]
    public static void Fight(Request request, JsonObject reply)
    {
        var (guild, raid) = Named(request);
        if (!raid.IsOver)
            Strike(request, guild, raid, reply);
        if (raid.IsOver)
            reply["result"] = raid.Describe(request.Player, guild, []);
    }

    [Action("GuildService.viewResult")]
    public static void ViewResult(Request request, JsonObject reply)
    {
        var (guild, raid) = Named(request);
        raid.Describe(request.Player, guild, reply);
    }

    [Action("GuildService.roll")]
    public static void Roll(Request request, JsonObject reply)
    {
        var (guild, raid) = Named(request);
        GuildRaids.Roll(request.Player, guild, raid);
        raid.Describe(request.Player, guild, reply);
    }

    /// <summary>As a member, ten minutes after the guild's leader has unleashed a boss.</summary>
    [Moment("raid.running")]
    public static void ReachRaid(Journey journey)
    {
        journey.Reach("guild.member");
        journey.RiseTo(Unlocks.LevelOf(Feature.Raids));
        journey.Post("GuildService.getGuildBoss", ("id", MapId));
        journey.Wait(10 * Calendar.Minute);
    }

    private static GuildRecord Require(Player player)
    {
        player.Require(Feature.Raids);
        return Guilds.Require(player);
    }

    private static (GuildRecord Guild, Raid Raid) Named(Request request)
    {
        var guild = Require(request.Player);
        var raid = GuildRaids.Of(request, guild).Latest;
        Refusal.Unless(raid != null && raid.Boss.Id == request.Int("battleId"), RaidError.Gone);
        return (guild, raid);
    }

    private static JsonArray Scrolls(int count) =>
        new(new JsonObject { ["itemId"] = GuildRaids.ScrollItem.ToString(CultureInfo.InvariantCulture), ["itemCount"] = count });

    private static void Describe(Request request, GuildRecord guild, Raid raid, JsonObject reply)
    {
        var player = request.Player;
        var raider = raid.Find(player.Uid);
        // Before they pay for a fight.
        if (raider == null && !player.Section<RaidDay>().HasShareIn(guild.Id))
            request.Hint("guild.boss.guest");

        int open = raider?.OpenLevel() ?? 1;
        var leader = Faces.Find(player.Turn, raid.Boss.Finder) ?? Faces.Find(player.Turn, guild.Leader.Uid)!;
        reply["childs"] = Wire.List(raid.Line.Levels.Select(level => level.ToJson(isLocked: level.Number > open)));
        reply["battle"] = LairFight.Meeting(player, raid.Boss);
        (reply["isLeader"], reply["leaderName"], reply["leaderCard"]) = (leader.Uid == player.Uid, leader.Name, leader.Leader);
        reply["guildName"] = guild.Name;
        reply["bossScene"] = FormattableString.Invariant($"raid_{(raid.Line.Stars - 1) % Scenes}");
    }

    private static void Strike(Request request, GuildRecord guild, Raid raid, JsonObject reply)
    {
        var player = request.Player;
        var levels = raid.Line.Levels;
        var level = levels[request.Int("childId", least: 1, most: levels.Count) - 1];
        Refusal.Unless(level.Number <= (raid.Find(player.Uid)?.OpenLevel() ?? 1), RaidError.LevelLocked);

        var outcome = LairFight.Run(request, raid.Boss, level, reply, lastBlowMail: "raid_boxes");
        bool isFirst = raid.Find(player.Uid) == null;
        var raider = raid.Book(Face.Of(player), level.Number, outcome.Damage, outcome.Won);
        if (isFirst && player.Section<RaidDay>().HasShareIn(guild.Id))
            player.Section<RaidDay>().Guilds.Add(guild.Id);
        else if (isFirst)
            (raider.IsGuest, raider.Roll) = (true, Raider.Missed);
        raider.VipLevel = VipLevel.Of(player)?.Level ?? 0;
        reply["my"] = raid.Describe(request, raider);
        player.Did(Deed.RaidAttacked);
        if (raid.Boss.IsBeaten)
            GuildRaids.End(request, guild, raid);
    }
}
