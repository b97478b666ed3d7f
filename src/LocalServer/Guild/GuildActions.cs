namespace LocalServer.Guild;

public static class GuildActions
{
    /// <summary>Nobody has a guild yet whose flag they could choose.</summary>
    [Action("GuildService.setFlag")]
    public static void SetFlag(Request request, JsonObject reply)
    {
        _ = request.Int("id", least: 1, most: (int)request.World.StaticData["Flag"]!);
        throw new Refusal(GuildError.NoGuild);
    }
}
