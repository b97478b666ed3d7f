namespace Game.Pvp.Prizes;

/// <summary>The reward tables of an arena, a league or a city event, on one or two tabs.</summary>
public sealed class PVPRewardDialog : ArenaDialog
{
    private const string ByPoints = "pvp.rewards.title.might";
    private const string ByRank = "pvp.rewards.title.rank";

    public UITabList tabList = null!;
    public UITab[] tabs = null!;
    public NoticeItem notice = null!;
    public ScrollPanel dragPanel = null!;
    public Table rewardRoot = null!;
    public PVPRewardItem itemPrefab = null!;

    private readonly List<PVPRewardItem> rows = [];
    private Page[] pages = [];

    public void ShowArenaRewards(SmallArenaVO vo) => Open(
        new Page("might", vo.rewards?.might, DataStr.getString(ByPoints, vo.GetCollectedNum(), vo.GetTotalNum()), "pvp.rewards.desc.might"),
        RankPage(vo.rewards, vo.rank));

    /// <summary>The rewards for collecting the arenas' special item.</summary>
    public void ShowDummyRewards(AllRewardsVO? vo, int rank) => Open(RankPage(vo, rank));

    public void ShowTournament3v3Rewards(Tournament3v3RewardsVO vo) => Open(
        new Page("battle", vo.battle, DataStr.getString(
            ByPoints, vo.collectedNum, vo.battle?.Count ?? 0), "teamLeague.description.reward.battleNumber")
        {
            Unit = "arena_fight",
        },
        new Page("victory", vo.victory, DataStr.getString(ByRank, vo.victoryRank), "teamLeague.description.reward.rank"));

    public void ShowTournamentRewards(TournamentRewards? vo)
    {
        if (vo == null)
        {
            Log.Error("PVPRewardDialog.ShowTournamentRewards() TournamentRewards = null!");
            return;
        }

        Open(
            new Page("daily", vo.daily, RankTitle(vo.dailyRank), "ga.rewards.desc.daily"),
            new Page("season", vo.season, RankTitle(vo.seasonRank), "pvp.rewards.desc.rank"));
    }

    /// <param name="rank">The player's own, whose tier is marked.</param>
    public void ShowCityEventRewards(CityEventRankRewardsVO vo, int rank)
    {
        vo.rewards?.ForEach(tier => tier.MarkRank(rank));
        Open(
            new Page("solo", vo.rewards) { IsOpen = vo.hasSolo, HidesHelp = true },
            new Page("alliance", vo.rewards_guild) { IsOpen = vo.hasGuild });
    }

    public void OnArenaMightClick() => Select(0);

    public void OnArenaRankClick() => Select(pages.Length - 1);

    public void show(bool isShown) => SetActive(isShown);

    private static string RankTitle(int rank) => DataStr.getString(ByRank, Math.Max(0, rank));

    private static Page RankPage(AllRewardsVO? rewards, int rank)
    {
        rewards?.rank?.ForEach(tier => tier.MarkRank(rank));
        return new Page("rank", rewards?.rank, RankTitle(rank), "pvp.rewards.desc.rank");
    }

    private void Open(params Page[] shown)
    {
        pages = shown;
        SetActive(true);
        foreach ((int index, var tab) in tabs.Index())
        {
            tab.SetActive(index < pages.Length);
            if (index >= pages.Length)
                continue;
            tab.SetEnabled(pages[index].IsOpen);
            tab.GetInChildren<Label>()!.Text = DataStr.getString("pvp.rewards.tab." + pages[index].Tag);
        }

        Select(pages[0].IsOpen ? 0 : 1);
    }

    private void Select(int index)
    {
        var page = pages[index];
        tabList.MarkAsSelected(index);
        notice.SetActive(page.NoticeKey != null);
        if (page.NoticeKey != null)
            notice.SetContent(page.Title, DataStr.getString(page.NoticeKey), autoSize: true);

        Utils.SetListContent(itemPrefab, rewardRoot.Object, rows, page.Tiers, (_, row, tier) =>
        {
            row.data = tier;
            row.unit.SpriteName = page.Unit;
            if (page.HidesHelp)
                row.ShowHelp(false);
        });
        rewardRoot.Reposition();
        dragPanel.ResetPosition();
    }

    private sealed record Page(string Tag, List<ArenaRewardVO>? Tiers, string Title = "", string? NoticeKey = null)
    {
        public bool IsOpen { get; init; } = true;

        public bool HidesHelp { get; init; }

        /// <summary>The sprite beside the points that its tiers ask for.</summary>
        public string Unit { get; init; } = "common_might";
    }
}
