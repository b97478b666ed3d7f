using System.Globalization;
using LocalServer.Guild;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Bases;

/// <summary>The guild's base: its layout and its posts. Changes count from the next battle on.</summary>
public static class BaseActions
{
    [Action("GuildBaseService.getGuildBaseInfo")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        var guild = Guilds.Require(player);
        var battle = WarDays.Look(request, guild);
        bool isAtWar = battle is { IsOver: false };
        var diary = request.Record<WarDiary>(guild.Id);
        var home = GuildBase.Of(request, guild);

        reply["guildInfo"] = GuildReply.Info(player, guild);
        (reply["victoryNum"], reply["failNum"]) = (diary.Wins, diary.Losses);
        reply["isWarStart"] = isAtWar;
        reply["leftTimeSec"] = isAtWar ? 0 : diary.NextStart(guild, request.Now) - request.Now;
        reply["mpCost"] = battle?.IsJoinedBy(player, guild) == true ? 0 : Attendance.Fee;
        reply["baseId"] = guild.Id;
        reply["identity"] = (int)guild.Member(player.Uid)!.Rank;
        reply["playerIndex"] = home.PostOf(player.Uid).Building;
        reply["buildList"] = Wire.List(home.Buildings.Select(building => building.ToJson(
            request.Now, building.LifeAt(request.Now),
            home.CountAt(guild, new(building.Index, IsDefender: false)), home.CountAt(guild, new(building.Index, IsDefender: true)))));
    }

    /// <summary>"baseInfo" names every building once, each on a cell of its own: "index_column_row," and so on.</summary>
    [Action("GuildBaseService.saveBase")]
    public static void Rearrange(Request request, JsonObject reply)
    {
        var home = GuildBase.Of(request, Guilds.Require(request.Player, GuildRank.Leader));
        var moves = request.Text("baseInfo").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(ReadMove).ToList();
        Refusal.Unless(
            moves.Count == home.Buildings.Count
            && moves.DistinctBy(move => move.Index).Count() == moves.Count
            && moves.DistinctBy(move => (move.Column, move.Row)).Count() == moves.Count,
            ErrorCode.Malformed);

        foreach (var (index, column, row) in moves)
            (home.At(index).Column, home.At(index).Row) = (column, row);
    }

    [Action("GuildBaseService.getBuildInfo")]
    public static void LookInto(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player);
        var home = GuildBase.Of(request, guild);
        reply["buildInfo"] = home.Describe(request, guild, home.At(request.Int("buildId")));
    }

    /// <summary>Everybody posts themselves, the leader anybody.</summary>
    [Action("GuildBaseService.playerIntoBuild")]
    public static void Appoint(Request request, JsonObject reply)
    {
        int uid = request.Int("playerId");
        var guild = Guilds.Require(request.Player, uid == request.Player.Uid ? GuildRank.Member : GuildRank.Leader);
        Refusal.Unless(guild.Member(uid) != null, ErrorCode.NoSuchPlayer);
        var home = GuildBase.Of(request, guild);
        var building = home.At(request.Int("index"));
        var post = new WarPost(building.Index, request.Int("slotType", most: 1) == 1);
        var former = home.PostOf(uid);

        if (request.Int("status", most: 1) == 1)
        {
            Refusal.Unless(former == post, BaseError.NotPostedThere);
            home.Posts[uid] = home.Reserve;
        }
        else if (former != post)
        {
            int room = building.PostsAt(post.IsDefender, request.Now);
            Refusal.Unless(room == BuildingKind.NoLimit || home.CountAt(guild, post) < room, BaseError.PostsTaken);
            home.Posts[uid] = post;
        }

        // Inhabitants fill the place of somebody who leaves it, but not of the last one whom the leader takes away.
        if (uid != request.Player.Uid && former.IsDefender && !home.Posts.ContainsValue(former))
            home.Bared.Add(former.Building);
        if (home.PostOf(uid) is { IsDefender: true } taken)
            home.Bared.Remove(taken.Building);

        // With whoever has filled the place by now.
        reply["buildInfo"] = GuildBase.Of(request, guild).Describe(request, guild, building);
    }

    [Action("GuildBaseService.getGuildMembers")]
    public static void ListMembers(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Leader);
        var home = GuildBase.Of(request, guild);
        var building = home.At(request.Int("index"));
        var edited = new WarPost(building.Index, request.Int("slotType", most: 1) == 1);

        reply["buildStatus"] = new JsonObject
        {
            ["index"] = building.Index, ["type"] = building.Type, ["slotType"] = edited.IsDefender ? 1 : 0,
            ["slot"] = home.CountAt(guild, edited), ["slotMax"] = building.PostsAt(edited.IsDefender, request.Now),
        };
        reply["guildMembers"] = Wire.List(guild.Members.Select(member =>
        {
            var face = Faces.Find(request, member.Uid)!;
            var post = home.PostOf(member.Uid);
            return new JsonObject
            {
                ["uid"] = member.Uid, ["identity"] = (int)member.Rank, ["name"] = face.Name, ["leader"] = face.Leader, ["rank"] = face.DeckRank,
                ["classId"] = PlayerClasses.Of(request.Other(member.Uid)),
                ["index"] = post.Building, ["type"] = home.At(post.Building).Type, ["slotType"] = post.IsDefender ? 1 : 0,
            };
        }));
    }

    private static (int Index, int Column, int Row) ReadMove(string text)
    {
        int[] numbers =
            [.. text.Split('_').Select(part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : -1)];
        return numbers is [>= 0 and var index, >= 0 and < GuildBase.Columns and var column, >= 0 and < GuildBase.Rows and var row]
            ? (index, column, row)
            : throw new Refusal(ErrorCode.Malformed);
    }
}
