using LocalServer.Guild;
using LocalServer.Guild.Lists;
using LocalServer.Quests;
using LocalServer.Siege.Maps;
using LocalServer.Siege.Marches;

namespace LocalServer.Siege;

/// <summary>The map of the siege and its rankings.</summary>
public static class SiegeActions
{
    private const int Listed = 100;

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (player.HasUnlocked(Feature.Siege))
            MapSite.Add(worldMap, "siege", id: "1", name: "castle.title", picture: "siege");
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddClan(Player player, JsonObject info) => info["kingdom"] = player.Section<Profile>().Clan;

    /// <summary>The map itself comes along only for a client that has none of this season.</summary>
    [Action("CastleService.getCastles")]
    public static void GetCastles(Request request, JsonObject reply)
    {
        var march = March.Of(request.Player);
        var season = SiegeSeason.Of(request);
        ListCastles(request, reply);
        march.ClanCastles = season.Castles.Count(castle => castle.IsOfClanOf(request.Player));
        (reply["userCastle"], reply["newEventId"], reply["eventLeftSecs"]) = (march.ToJson(), season.Edition, SiegeSeason.SecondsLeft(request));
        if (request.Int("eventId") != season.Edition)
            reply["castleGDS"] = SiegeMap.ToJson();
        request.SendPlayerInfo();
    }

    [Action("CastleService.getCastleStatus")]
    public static void ListCastles(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Siege);
        reply["castles"] = Wire.List(SiegeSeason.Of(request).Castles.Select(castle => castle.Summarise(request, [])));
    }

    [Action("CastleService.getRankList")]
    public static void Rank(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Siege);
        var players = Board.Of(request, SiegeSeason.PlayerBoard).Rank();
        var guilds = Board.Of(request, SiegeSeason.GuildBoard).Rank();
        reply["top"] = Wire.List(players.Top(Listed).Select(PlayerRow));
        reply["self"] = PlayerRow(players.PlaceOf(player.Uid) ?? new Place(player.Uid, player.Section<Profile>().Name, 0));
        reply["guildRankList"] = Wire.List(guilds.Top(Listed).Select(GuildRow));
        if (Guilds.Of(player) is { } own)
            reply["selfRank"] = GuildRow(guilds.PlaceOf(own.Id) ?? new Place(own.Id, own.Name, 0));

        JsonObject PlayerRow(Place place) =>
            new() { ["uid"] = place.Id, ["name"] = place.Name, ["rank"] = place.Rank, ["points"] = place.Score, ["serverId"] = request.Realm };

        JsonObject GuildRow(Place place) => new()
        {
            ["rank"] = place.Rank, ["points"] = place.Score, ["guildName"] = place.Name, ["worldId"] = request.Realm,
            ["guildItem"] = GuildLists.Item(player, Guilds.Find(request, place.Id)!),
        };
    }
}
