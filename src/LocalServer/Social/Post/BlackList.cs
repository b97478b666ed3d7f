namespace LocalServer.Social.Post;

/// <summary>Those whose letters the player doesn't take.</summary>
public sealed class BlackList
{
    private const int MostEntries = 100;

    /// <summary>When each uid was blocked, in Unix seconds.</summary>
    public Dictionary<int, long> Since { get; set; } = [];

    [Action("MailService.getBlackList")]
    public static void List(Request request, JsonObject reply) =>
        reply["blackList"] = Wire.List(request.Player.Section<BlackList>().Since.OrderByDescending(entry => entry.Value).Select(entry =>
        {
            // By the player, not the face: they may have moved to another realm since.
            var other = request.Other(entry.Key);
            return new JsonObject
            {
                ["uid"] = other.Uid,
                ["name"] = other.Section<Profile>().Name,
                ["leader"] = other.Section<CardCollection>().Avatar?.Id ?? 0,
                ["timestamp"] = entry.Value,
            };
        }));

    [Action("MailService.block")]
    public static void Block(Request request, JsonObject reply)
    {
        var since = request.Player.Section<BlackList>().Since;
        foreach (int uid in request.Ints("uids", MostEntries))
        {
            Refusal.Unless(uid != request.Player.Uid, SocialError.ToOneself);
            since.TryAdd(request.Other(uid).Uid, request.Now);
        }

        Refusal.Unless(since.Count <= MostEntries, SocialError.BlackListFull);
        request.Hint("mail.blocked");
    }

    [Action("MailService.unblock")]
    public static void Unblock(Request request, JsonObject reply)
    {
        foreach (int uid in request.Ints("uids", MostEntries))
            request.Player.Section<BlackList>().Since.Remove(uid);
    }

    public bool Has(int uid) => Since.ContainsKey(uid);
}
