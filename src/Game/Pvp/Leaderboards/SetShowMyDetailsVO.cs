namespace Game.Pvp.Leaderboards;

/// <summary>Answers "LeaderboardService.setshowmydetails".</summary>
public sealed class SetShowMyDetailsVO : BaseVO
{
    public int type;

    /// <summary>0 while the player hides their name.</summary>
    public int canShowNow;
}
