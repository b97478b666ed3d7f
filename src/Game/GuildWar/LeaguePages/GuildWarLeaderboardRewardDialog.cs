namespace Game.GuildWar.LeaguePages;

/// <summary>The rewards of all leagues, the highest first.</summary>
public sealed class GuildWarLeaderboardRewardDialog : Component
{
    public GuildWarLeaderboardRewardItem itemPrefab = null!;
    public Table table = null!;
    public ScrollPanel dragPanel = null!;
    public NoticeItem detailDesc = null!;
    public Label lblCurrentLeague = null!;

    private readonly List<GuildWarLeaderboardRewardItem> rows = [];

    public void SetContent(GuildWarRewardVO reply)
    {
        SetActive(true);
        rows.ForEach(row => row.Object.DestroyNow());
        rows.Clear();
        detailDesc.SetContent(
            DataStr.getString("guild.leagueReward.title.detail"), DataStr.getString("guild.leagueReward.text.detail"), autoSize: true);
        foreach (var league in (reply.rewards ?? []).OrderByDescending(league => league.id))
        {
            rows.Add(itemPrefab.Copy(table.Object));
            rows[^1].updateContents(reply.id, league);
        }

        lblCurrentLeague.Text = DataStr.getString("guild.leagueReward.text.currentLeague") + " : " + GuildLeaderboardWarPageView.LeagueName(reply.id);
        table.Reposition();
        dragPanel.ResetPosition();
    }

    public void onCloseClick() => SetActive(false);

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);
}
