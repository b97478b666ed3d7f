namespace LocalServer.Home;

public static class HomeActions
{
    /// <summary>What the home screen shows. Subsystems add their badges and count-downs themselves.</summary>
    [Action("UserService.loadInfo")]
    public static void LoadInfo(Request request, JsonObject reply)
    {
        request.Player.Fill(SharedRecord.Home, reply);
        request.SendPlayerInfo();
    }
}
