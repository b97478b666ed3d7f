namespace LocalServer.Guild;

public static class GuildActions
{
    [Action("GuildService.setFlag")]
    public static void SetFlag(Request request, JsonObject reply)
    {
        int flag = request.Int("id", least: 1, most: (int)request.World.StaticData["Flag"]!);
        Guilds.Require(request.Player, GuildRank.Leader).Flag = flag;
    }
}
