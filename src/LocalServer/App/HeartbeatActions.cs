namespace LocalServer.App;

/// <summary>What a client sends by itself while it runs.</summary>
public static class HeartbeatActions
{
    private const int LongestLogLine = 200;

    [Action("GameService.updateSeed")]
    public static void UpdateSeed(Request request, JsonObject reply)
    {
        reply["chatInfo"] = request.Server.Chat.InfoFor(request.Player);
        // The player's record has the badge.
        if (request.Player.Section<Mailbox>().TakeNews())
            request.SendPlayerInfo();
    }

    [Action("GameService.getChatServerInfo")]
    public static void GetChatServerInfo(Request request, JsonObject reply) =>
        reply["chat"] = request.Server.Chat.InfoFor(request.Player);

    /// <summary>Which texts were shown; nobody here counts them.</summary>
    [Action("GameService.updateKeyList")]
    public static void UpdateKeyList(Request request, JsonObject reply)
    {
    }

    /// <summary>All of the analytics events. They are taken, so that the client is content, and dropped.</summary>
    [Action("BIService.*", BeforeSignIn = true)]
    public static void TakeEvent(Request request, JsonObject reply)
    {
    }

    /// <summary>Only the first line is logged: what follows may quote an answer and with it a token.</summary>
    [Action("GameService.clientError", BeforeSignIn = true)]
    public static void ClientError(Request request, JsonObject reply)
    {
        string line = request.TextOr("msg", "", longest: 10_000).Split('\r', '\n')[0];
        string type = request.TextOr("type", "", longest: 10).ReplaceLineEndings(" ");
        request.Server.Options.Log($"A client reports error {type}: {line[..Math.Min(line.Length, LongestLogLine)]}");
    }
}
