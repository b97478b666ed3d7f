using System.Globalization;
using LocalServer.Quests;

namespace LocalServer.Battle;

public static class VersusActions
{
    private const int Squads = 3;

    /// <summary>Both sides as they meet before a battle: a boss whom the player has found, or another player.</summary>
    [Action("VSService.getVSInfo")]
    public static void GetVersusInfo(Request request, JsonObject reply)
    {
        var player = request.Player;
        if (request.Has("boss"))
            reply["boss"] = player.Section<BossList>().Find(request.Int("boss"), player.Now).ToJson(player);
        else if (request.Has("player"))
            reply["rival"] = Rival(request, "player", reply);
        else if (request.Has("playerGuild"))
            reply["rivalGuild"] = Rival(request, "playerGuild", reply);
        else
            reply["rival"] = Rival(request, "rival", reply);

        reply["newSelf"] = new JsonArray(Side(player));
        reply["selfName"] = player.Section<Profile>().Name;
        reply["buildingId"] = -1;
    }

    private static JsonObject Rival(Request request, string parameter, JsonObject reply)
    {
        int uid = request.Int(parameter);
        var rival = uid == request.Player.Uid ? null : request.Server.Players.Look(uid);
        Refusal.Unless(rival != null, ErrorCode.NotThere);
        reply["rivalName"] = rival.Section<Profile>().Name;
        return Side(rival);
    }

    /// <summary>The leader fights alone until players have parties.</summary>
    private static JsonObject Side(Player player)
    {
        var leader = player.Section<CardCollection>().Leader;
        return new JsonObject
        {
            ["uid"] = player.Uid.ToString(CultureInfo.InvariantCulture),
            ["rivalServerId"] = player.Section<Profile>().Realm,
            ["hero"] = leader?.ToJson(player.World),
            ["selfCombos"] = Wire.List(Enumerable.Range(0, Squads).Select(_ => new JsonArray())),
            ["deckId"] = -1,
            ["name"] = "",
            ["totalCost"] = leader == null ? 0 : player.World.Card(leader.Id).Cost,
        };
    }
}
