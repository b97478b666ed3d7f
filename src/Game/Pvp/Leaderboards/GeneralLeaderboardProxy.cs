namespace Game.Pvp.Leaderboards;

/// <summary>Asks for the realm's leaderboards. It keeps nothing: every reply goes out as a notification.</summary>
[StartupModel(47)]
public class GeneralLeaderboardProxy() : BaseProxy(NAME)
{
    public const string NAME = "GeneralLeaderboardProxy";

    public void GetDefaultLeaderboard() => Post<DefaultLeaderboardVO>(GenDic("LeaderboardService.getdefaultleaderboard"), OnDefaultLeaderboardReceived);

    public void GetLeaderboard(int type)
    {
        Dictionary<string, string?> form = GenDic("LeaderboardService.getleaderboard");
        form["type"] = Utils.IntToString(type);
        Post<LeaderboardUserVO>(form, OnLeaderboardReceived);
    }

    /// <param name="canShowNow">The state that the screen shows; the server answers with the new one.</param>
    public void SetShowMyDetails(int type, int canShowNow)
    {
        Dictionary<string, string?> form = GenDic("LeaderboardService.setshowmydetails");
        form["type"] = Utils.IntToString(type);
        form["canShowNow"] = Utils.IntToString(canShowNow);
        Post<SetShowMyDetailsVO>(form, OnShowMyDetailsReceived);
    }

    private void OnDefaultLeaderboardReceived(DefaultLeaderboardVO reply) =>
        SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_RESPONSE, reply);

    private void OnLeaderboardReceived(LeaderboardUserVO reply) =>
        SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_SORT_RESPONSE, reply);

    private void OnShowMyDetailsReceived(SetShowMyDetailsVO reply) =>
        SendNotification(ApplicationFacade.MODULE_GENERAL_LEADERBOARD_SET_SHOW_MY_DETAILS_RESPONSE, reply);
}
