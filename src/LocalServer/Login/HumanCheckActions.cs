namespace LocalServer.Login;

public static class HumanCheckActions
{
    [Action("GameService.checkPassRet", DuringHumanCheck = true)]
    public static void Finish(Request request, JsonObject reply)
    {
        int result = request.Int("checkRet", most: 1);
        _ = request.Text("checkOp");
        request.Player.Section<HumanCheck>().Finish(request.Player, request.Text("parameter"), result == 1);
    }

    /// <summary>The client's own quiz was answered wrongly again and again.</summary>
    [Action("AntiCheatService.handleAnticheat", DuringHumanCheck = true)]
    public static void Suspect(Request request, JsonObject reply) => request.Player.Section<HumanCheck>().Demand();
}
