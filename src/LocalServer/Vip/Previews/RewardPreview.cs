namespace LocalServer.Vip.Previews;

/// <summary>What an event or an offer can give.</summary>
public static class RewardPreview
{
    private static readonly Dictionary<int, Func<Request, int, JsonArray?>> ByType =
        Marked.Methods<RewardPreviewAttribute, Func<Request, int, JsonArray?>>().ToDictionary(source => source.Mark.EventType, source => source.Run);

    [Action("PreviewRewardConfigService.getRewardConfig")]
    public static void Get(Request request, JsonObject reply)
    {
        var (type, id) = (request.Int("eventType"), request.Int("eventId"));
        if (ByType.GetValueOrDefault(type)?.Invoke(request, id) is not { } tiers)
            return;
        reply["RewardRareConfig"] = new JsonObject
        {
            ["eventType"] = type,
            ["eventId"] = id,
            ["RewardRare"] = tiers,
        };
    }
}
