using LocalServer.Quests.Explorations;

namespace LocalServer.App;

/// <summary>What a client sends by itself while it runs.</summary>
public static class HeartbeatActions
{
    [Action("GameService.updateSeed", DuringHumanCheck = true)]
    public static void UpdateSeed(Request request, JsonObject reply)
    {
        reply["chatInfo"] = request.Server.Chat.InfoFor(request.Player);
        // The player's record has the badge, and the stamina that a party has drawn on meanwhile.
        if (request.Player.Section<Mailbox>().TakeNews() | request.Player.Section<Explorer>().TakeNews())
            request.SendPlayerInfo();
    }

    [Action("GameService.getChatServerInfo", DuringHumanCheck = true)]
    public static void GetChatServerInfo(Request request, JsonObject reply) =>
        reply["chat"] = request.Server.Chat.InfoFor(request.Player);

    /// <summary>Which texts were shown; nobody here counts them.</summary>
    [Action("GameService.updateKeyList", DuringHumanCheck = true)]
    public static void UpdateKeyList(Request request, JsonObject reply)
    {
    }

    /// <summary>All of the analytics events. They are taken, so that the client is content, and dropped.</summary>
    [Action("BIService.*", BeforeSignIn = true)]
    public static void TakeEvent(Request request, JsonObject reply)
    {
    }

    [Action("GameService.clientError", BeforeSignIn = true)]
    public static void ClientError(Request request, JsonObject reply) =>
        request.Server.ErrorReports.Take(request.TextOr("type", "", longest: 10), request.TextOr("msg", "", longest: 10_000));
}
