namespace Game.Pvp.Leaderboards;

/// <summary>Asks for the realm's leaderboards. It keeps nothing: every reply goes out as a notification.</summary>
[StartupModel(47)]
public sealed class GeneralLeaderboardProxy() : Proxy(NAME)
{
    public const string NAME = "GeneralLeaderboardProxy";

    public void GetDefaultLeaderboard() => Ask<DefaultLeaderboardVO>("LeaderboardService.getdefaultleaderboard", [], OnDefaultLeaderboardReceived);

    public void GetLeaderboard(int type) =>
        Ask<LeaderboardUserVO>("LeaderboardService.getleaderboard", new() { ["type"] = Utils.IntToString(type) }, OnLeaderboardReceived);

    /// <param name="canShowNow">The state that the screen shows; the server answers with the new one.</param>
    public void SetShowMyDetails(int type, int canShowNow) => Ask<SetShowMyDetailsVO>(
        "LeaderboardService.setshowmydetails",
        new() { ["type"] = Utils.IntToString(type), ["canShowNow"] = Utils.IntToString(canShowNow) },
        OnShowMyDetailsReceived);

    private void OnDefaultLeaderboardReceived(DefaultLeaderboardVO reply) =>
        SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_RESPONSE, reply);

    private void OnLeaderboardReceived(LeaderboardUserVO reply) =>
        SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_SORT_RESPONSE, reply);

    private void OnShowMyDetailsReceived(SetShowMyDetailsVO reply) =>
        SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_SET_SHOW_MY_DETAILS_RESPONSE, reply);
}
