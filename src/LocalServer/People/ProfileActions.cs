using LocalServer.Guild;

namespace LocalServer.People;

public static class ProfileActions
{
    /// <summary>What others may see of a player's record.</summary>
    private static readonly string[] Public =
    [
        "uid", "name", "worldId", "clan", "flagId", "level", "exp", "lastExp", "nextExp", "hero", "leaderCard", "deckRank", "deckATK", "deckHP",
        "uniqueCards", "longestStreak", "dateJoined", "lastLogin",
    ];

    [Action("UserService.getOtherInfo")]
    public static void GetOtherInfo(Request request, JsonObject reply)
    {
        var other = request.Other(request.Int("other"));
        Refusal.Unless(other.Turn.Realm == request.Int("serverId"), ErrorCode.NoSuchPlayer);

        var info = other.Info();
        reply["info"] = new JsonObject(Public.Select(key => KeyValuePair.Create(key, info[key]?.DeepClone())));
        if (Guilds.Of(other) is { } guild)
            reply["guild"] = guild.Crest.AddTo(new JsonObject { ["guildName"] = guild.Name });
    }
}
