namespace LocalServer.Vip.Previews;

/// <summary>What an event or an offer can give.</summary>
/// <param name="Description">Stands above the list, in the player's language.</param>
/// <param name="Tiers">As <see cref="Loot.DescribeTiers"/> makes them.</param>
public sealed record RewardPreview(string Description, JsonArray Tiers)
{
    private static readonly Dictionary<int, Func<Request, int, RewardPreview?>> ByType =
        Marked.Methods<RewardPreviewAttribute, Func<Request, int, RewardPreview?>>().ToDictionary(source => source.Mark.EventType, source => source.Run);

    [Action("PreviewRewardConfigService.getRewardConfig")]
    public static void Get(Request request, JsonObject reply)
    {
        var (type, id) = (request.Int("eventType"), request.Int("eventId"));
        if (ByType.GetValueOrDefault(type)?.Invoke(request, id) is not { } preview)
            return;
        reply["RewardRareConfig"] = new JsonObject
        {
            ["eventType"] = type,
            ["eventId"] = id,
            ["description"] = preview.Description,
            ["RewardRare"] = preview.Tiers,
        };
    }
}
