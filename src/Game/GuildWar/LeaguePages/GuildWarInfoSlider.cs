namespace Game.GuildWar.LeaguePages;

/// <summary>The pages of news on the war page. So far there is one: a leaderboard.</summary>
public sealed class GuildWarInfoSlider : Component
{
    private const int LeaderboardType = 4;
    private const double FreshSeconds = 60000;
    private const int PagesInScreen = 2;
    private const float PageWidth = 480, PageHeight = 200;

    public UIDraggablePages DraggablePages = null!;
    public GuildWarLeaderboard leaderboardPrefab = null!;
    public float PagesPadding;

    private GuildWarLeaderboard? leaderboard;
    private LeaderboardUserVO? BackupData;
    private double LastUpdateTimeForBackupData;

    public void SetPageContent(int page, LeaderboardUserVO? board)
    {
        if (page != (int)EGuildWarSliderPage.EGWSP_Leaderboard || board == null)
            return;
        (BackupData, LastUpdateTimeForBackupData) = (board, Clock.FixedTime);
        leaderboard?.SetList(board);
    }

    public void Release()
    {
        leaderboard?.Object.Destroy();
        leaderboard = null;
    }

    protected override void FirstShown()
    {
        DraggablePages.InitPage(
            (int)EGuildWarSliderPage.EGWSP_Max, new Vector2(PageWidth, PageHeight + PagesPadding), PagesInScreen, MakePage, FillPage, null);
        DraggablePages.SetCurrentPage((int)EGuildWarSliderPage.EGWSP_Leaderboard);
    }

    private bool MakePage(int page, out ViewObject? made)
    {
        made = null;
        if (leaderboard != null)
            return false;
        leaderboard = leaderboardPrefab.Copy(DraggablePages.Object);
        made = leaderboard.Object;
        return true;
    }

    private void FillPage(int page, ref ViewObject view, bool isCurrentPage)
    {
        if (BackupData != null && (!isCurrentPage || Clock.FixedTime - LastUpdateTimeForBackupData < FreshSeconds))
            leaderboard?.SetList(BackupData);
        else
            ProxyManager.GetProxy<GeneralLeaderboardProxy>()?.GetLeaderboard(LeaderboardType);
    }
}
