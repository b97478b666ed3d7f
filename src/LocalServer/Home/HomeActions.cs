namespace LocalServer.Home;

public static class HomeActions
{
    private const int LastStage = 30;

    /// <summary>What the home screen shows. Subsystems add their badges and count-downs themselves.</summary>
    [Action("UserService.loadInfo")]
    public static void LoadInfo(Request request, JsonObject reply)
    {
        request.Player.Fill(SharedRecord.Home, reply);
        request.SendPlayerInfo();
    }

    [Action("UserService.completeFTE")]
    public static void CompleteStage(Request request, JsonObject reply)
    {
        int stage = request.Int("FTEId", most: LastStage);
        request.Player.Section<Profile>().Tutorial |= 1 << stage;
        reply["FTEId"] = stage;
        request.SendPlayerInfo();
    }

    /// <summary>The events of the event centre; none yet.</summary>
    [Action("GameService.getEventCenterInfo")]
    public static void ListEvents(Request request, JsonObject reply) => reply["EventItems"] = new JsonArray();

    [Action("SubscriptionPackService.get")]
    public static void GetPack(Request request, JsonObject reply) =>
        reply["info"] = new JsonArray(request.Player.Section<SubscriptionPack>().Describe(request.Player));

    [Action("SubscriptionPackService.claim")]
    public static void ClaimPack(Request request, JsonObject reply)
    {
        var pack = request.Player.Section<SubscriptionPack>();
        var reward = pack.Claim(request.Player, request.Int("packId"));
        reply["rewards"] = new JsonArray(RewardRecord.Entry(request.World, reward));
        reply["subPack"] = pack.State(request.Player);
    }
}
