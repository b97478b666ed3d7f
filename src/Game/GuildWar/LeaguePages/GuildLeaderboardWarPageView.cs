namespace Game.GuildWar.LeaguePages;

/// <summary>The league's ranking of this season or the last; for a guild that has no league yet, what it takes to get one.</summary>
public sealed class GuildLeaderboardWarPageView : Component
{
    private const int LOOKUP_COUNT = 50;
    private const int DrawDelayMs = 50;

    public PopupList guildRankTypeList = null!;
    public Table table = null!;
    public ScrollPanel dragPanel = null!;
    public GuildLeaderboardWarPageViewItem itemPrefab = null!;
    public ViewObject go_myGuild = null!;
    public GuildDetailInfo guildProfile = null!;
    public Label rankTypeLabel = null!;
    public Label lblTime = null!;
    public ViewObject btnReward = null!;
    public ViewObject introRoot = null!;
    public Label lblIntroTitle = null!;
    public Label lblIntroDesc = null!;
    public Label lblProgress = null!;
    public Label lblNoSeason = null!;

    private readonly Dictionary<string, int> seasonTypeDict = [];
    private readonly List<GuildLeaderboardWarPageViewItem> rows = [];
    private GuildLeaderboardWarPageViewItem myGuild = null!;
    private GuildWarLeaderboardVO? lookupVO;
    private int mRankType = GVGSeasonType.CURRENT_SEASON;

    public static string LeagueName(int league) => DataStr.getString("guild.leaguepreseason.leaguename" + Utils.IntToString(league));

    public void SetContent(GuildWarLeaderboardVO? page)
    {
        if (page?.guildInfo == null)
            return;

        lookupVO = page;
        introRoot.Active = go_myGuild.Active = false;
        dragPanel.ResetPosition();
        rows.ForEach(row => row.Object.DestroyNow());
        rows.Clear();
        FPSDisplay.SetTimeout(DrawDelayMs, () =>
        {
            // A newer page may have come meanwhile; both would add their rows.
            if (this.IsAlive() && lookupVO == page)
                Draw(page);
        });
    }

    public void ResetSelection() => guildRankTypeList.Selection = guildRankTypeList.Items[0];

    protected override void Created()
    {
        myGuild = NewRow(go_myGuild);
        myGuild.HideRank();
    }

    protected override void FirstShown()
    {
        seasonTypeDict[DataStr.getString("guild.gvgRank.filter.currentSeason")] = GVGSeasonType.CURRENT_SEASON;
        seasonTypeDict[DataStr.getString("guild.gvgRank.filter.lastSeason")] = GVGSeasonType.PREVIOUS_SEASON;
        guildRankTypeList.Items.AddRange(seasonTypeDict.Keys);
        ResetSelection();
    }

    private void Draw(GuildWarLeaderboardVO page)
    {
        int season = page.gvgSeasonStatus?.gvgSeasonType ?? 0;
        bool isCurrent = mRankType == GVGSeasonType.CURRENT_SEASON;
        bool isPreSeason = isCurrent && season == GvGCurrentSeasonStatus.PRE_SEASON;
        if (isPreSeason)
            ShowIntroduction(page);
        ShowRewardsLine(page, hasRewards: isCurrent && season != GvGCurrentSeasonStatus.OFF_SEASON);
        lblNoSeason.SetActive(!isPreSeason && page.guilds is not { Count: > 0 });
        if (!isPreSeason)
            ShowRanking(page.guilds ?? []);
    }

    private void ShowIntroduction(GuildWarLeaderboardVO page)
    {
        bool qualifies = page.gvgSeasonStatus?.accessGVG == true;
        introRoot.Active = go_myGuild.Active = true;
        myGuild.SetContent(page.guildInfo);
        lblIntroTitle.SetActive(qualifies);
        lblProgress.SetActive(qualifies);
        lblIntroDesc.Text = DataStr.getString(qualifies ? "guild.leaguePreseason.text.preseason" : "guild.leaguePreseason.text.unqualified");
        lblProgress.Text = DataStr.getString("guild.leaguePreseason.text.preseasonProgress", page.match, page.matchMax);
    }

    private void ShowRewardsLine(GuildWarLeaderboardVO page, bool hasRewards)
    {
        btnReward.Active = hasRewards;
        lblTime.SetActive(hasRewards);
        lblTime.Text = DataStr.getString("guild.leaguepreseason.text.timeRemaining", page.remainTime / Utils.secondsPerDay + 1);
        rankTypeLabel.Text = page.league == 0
            ? DataStr.getString("guild.leaguePreseason.bePreseason")
            : DataStr.getString("guild.leaguePreseason.MyLeague", page.league, LeagueName(page.league));
    }

    private void ShowRanking(List<GuildWarLeaderboardItem> guilds)
    {
        foreach (var guild in guilds)
        {
            rows.Add(NewRow(table.Object));
            rows[^1].SetContent(guild);
        }

        table.Reposition();
        dragPanel.ResetPosition();
    }

    private GuildLeaderboardWarPageViewItem NewRow(ViewObject parent)
    {
        var row = itemPrefab.Copy(parent);
        row.Clicked += guildProfile.SetContent;
        return row;
    }

    private void OnSelectionChange(string text)
    {
        if (!seasonTypeDict.TryGetValue(text, out int type) || type == mRankType)
            return;
        mRankType = type;
        GuildProxy.Instance?.lookupGuildWarLeaderboard("", "0", LOOKUP_COUNT, type);
    }

    private void OnRewardClick() => GuildProxy.Instance?.GetGuildWarReward();
}
