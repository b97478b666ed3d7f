namespace LocalServer.Players;

public static class FlagActions
{
    [Action("FlagService.setFlag")]
    public static void SetFlag(Request request, JsonObject reply) =>
        request.Player.Section<Profile>().Flag = request.Int("id", least: 1, most: (int)request.World.StaticData["Flag"]!);
}
