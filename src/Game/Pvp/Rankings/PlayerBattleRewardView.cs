namespace Game.Pvp.Rankings;

/// <summary>A ranking with its rules, its reward tiers and the time until it ends.</summary>
public sealed class PlayerBattleRewardView : Component
{
    private const int defaultRankCollectCount = 3;
    private const int MostMarks = 8;

    private static readonly Vector2 PageSize = new(320, 320);

    /// <summary>The page tabs, in the order of the pages.</summary>
    public RankTabButton[] toggles = null!;

    /// <summary>Stands in the place of the page tabs for a ranking without pages.</summary>
    public ViewObject cup = null!;

    public RankTabButton toggle_toggleRank = null!;
    public RankTabButton toggle_toggleReward = null!;
    public RankTabButton toggle_toggleDailyReward = null!;

    public ViewObject rankPane = null!;
    public UIDraggablePages rankPages = null!;
    public PlayerBattleRewardRankCollect rankCollectPrefab = null!;
    public ViewObject emptyHint = null!;
    public Label lab_rankCount = null!;

    /// <summary>The player's own line, and what shows while they have none.</summary>
    public PlayerBattleRewardRankItem mRankInfo = null!;
    public ViewObject unranked = null!;

    /// <summary>Shows the tiers of the season or of the day.</summary>
    public ViewObject rewardPane = null!;
    public ScrollPanel rewardPanel = null!;
    public Table rewardTable = null!;
    public RewardTierRow rewardItemPrefab = null!;

    public ScrollPanel rulesPanel = null!;
    public Label lab_tips = null!;
    public Label lab_timeCountDown = null!;

    /// <summary>The page that each view stands for.</summary>
    private readonly Dictionary<PlayerBattleRewardRankCollect, int> arr_rankCollect = [];
    private readonly List<RewardTierRow> list_rewardItem = [];
    private RankRewardConfig? viewConfig;
    private RankRewardVo? mVo;
    private Grade_RankRewardVo? gradeVo;
    private PlayerBattleRewardPageType currentPageType;
    private PlayerBattleRewardContentType currentContentType = PlayerBattleRewardContentType.Rank;

    /// <summary>The second of the engine's clock at which the ranking ends.</summary>
    private int timeCountDown;
    private bool TimeUp = true;

    public event Action<int>? PageToggleSelected;

    public event Action? OnCloseView;

    /// <summary>From opening to closing, even while a profile covers it.</summary>
    public bool IsOpen { get; private set; }

    private int PageCount => viewConfig?.leftToggleText?.Length ?? 0;

    private RankItemInfo? OwnEntry => mVo?.userrank?.FirstOrDefault();

    private static int Now => (int)MathF.Ceiling(Clock.RealTime);

    public void SetConfig(RankRewardConfig? config)
    {
        viewConfig = config;
        for (int page = 0; page < toggles.Length; page++)
        {
            toggles[page].SetActive(page < PageCount);
            toggles[page].titleText = TextOf(config?.leftToggleText, page);
        }

        cup.Active = PageCount == 0;
        if (PageCount == 0)
            ShowPageLabels(0);
    }

    /// <summary>Opening a ranking with pages chooses the first one, which asks for its content.</summary>
    public void ShowIn(bool show)
    {
        IsOpen = show;
        Reset();
        SetActive(show);
        if (show && PageCount > 0)
            toggles[0].MarkAsSelect();
    }

    /// <summary>Without a record the pop-up closes.</summary>
    public void SetContent(RankRewardVo? content) => Show(content, graded: null);

    public void SetContentGrade(Grade_RankRewardVo? graded) => Show(
        graded == null ? null : new RankRewardVo
        {
            rankInfo = graded.rankInfo,
            userrank = graded.userrank,
            rewardsInfo = graded.seasonRewards,
            timeCountDown = graded.timeCountDown,
        },
        graded);

    public void GameTick()
    {
        if (TimeUp)
            return;
        int left = Math.Max(0, timeCountDown - Now);
        ShowTime(left);
        TimeUp = left < 1;
    }

    public void CloseView()
    {
        ShowIn(false);
        OnCloseView?.Invoke();
    }

    protected override void Created()
    {
        foreach ((int page, var tab) in toggles.Index())
            WhenChosen(tab, () => SelectPage(page));
        WhenChosen(toggle_toggleRank, () => SelectContent(PlayerBattleRewardContentType.Rank));
        WhenChosen(toggle_toggleReward, () => SelectContent(PlayerBattleRewardContentType.Reward));
        WhenChosen(toggle_toggleDailyReward, () => SelectContent(PlayerBattleRewardContentType.Daily));
    }

    private static void WhenChosen(CheckBox tab, Action select) => tab.Changed += isOn =>
    {
        if (isOn)
            select();
    };

    private static string TextOf(string[]? keys, int page) => keys?.ElementAtOrDefault(page) is { } key ? DataStr.getString(key) : "";

    private void Reset()
    {
        (mVo, gradeVo) = (null, null);
        currentPageType = PlayerBattleRewardPageType.Honor;
        TimeUp = true;
        ShowTime(0);
        rankPane.Active = rewardPane.Active = unranked.Active = false;
        mRankInfo.SetContent(null);
        ShowContentTabs();
        foreach (var tab in toggles)
            tab.IsChecked = false;
        toggle_toggleRank.MarkAsSelect();
    }

    private void Show(RankRewardVo? content, Grade_RankRewardVo? graded)
    {
        if (content == null)
        {
            CloseView();
            return;
        }

        (mVo, gradeVo) = (content, graded);
        ShowContentTabs();
        if (graded == null && currentContentType == PlayerBattleRewardContentType.Daily)
            toggle_toggleRank.MarkAsSelect();
        SelectContent(currentContentType);
        string? icon = IconOfPage(out bool isOta);
        mRankInfo.SetIconName(icon, isOta);
        mRankInfo.SetContent(OwnEntry);
        unranked.Active = OwnEntry == null;

        timeCountDown = content.timeCountDown + Now;
        TimeUp = false;
        GameTick();
    }

    private void ShowContentTabs()
    {
        toggle_toggleReward.titleText = DataStr.getString(gradeVo == null ? "ranking.rewards" : "Tiered.Battlefield.03");
        toggle_toggleDailyReward.SetActive(gradeVo != null);
    }

    private void SelectPage(int page)
    {
        currentPageType = (PlayerBattleRewardPageType)page;
        ShowPageLabels(page);
        PageToggleSelected?.Invoke(page);
    }

    private void ShowPageLabels(int page)
    {
        lab_tips.Text = TextOf(viewConfig?.descriptionText, page);
        lab_rankCount.Text = TextOf(viewConfig?.rankPointText, page);
        rulesPanel.resetPosition = true;
    }

    // A tab that is chosen before the content has come is remembered for it.
    private void SelectContent(PlayerBattleRewardContentType content)
    {
        currentContentType = content;
        if (mVo == null)
            return;

        rankPane.Active = content == PlayerBattleRewardContentType.Rank;
        rewardPane.Active = !rankPane.Active;
        if (rankPane.Active)
            ShowRanking();
        else if (content == PlayerBattleRewardContentType.Daily)
            ShowTiers(gradeVo?.dailyRewards ?? [], gradeVo?.dailyRank ?? 0);
        else
            ShowTiers(mVo.rewardsInfo ?? [], OwnEntry?.rank ?? 0);
    }

    private string? IconOfPage(out bool isOta)
    {
        isOta = false;
        return viewConfig?.GetSpriteName((int)currentPageType, out isOta);
    }

    /// <summary>From the first page.</summary>
    private void ShowRanking()
    {
        if (rankPages.MaxPageNum == 0)
            rankPages.InitPage(1, PageSize, defaultRankCollectCount, CreatePageView, SetCollectContent, null, MostMarks);
        int entries = mVo!.rankInfo?.Count ?? 0;
        emptyHint.Active = entries == 0;
        rankPages.SetMaxPageNum(Math.Max(GetRankViewMaxPage(entries), 1));
        rankPages.SetCurrentPage(0);
        foreach ((var view, int page) in arr_rankCollect)
            Fill(view, page);
    }

    private static int GetRankViewMaxPage(int count) =>
        (count + PlayerBattleRewardRankCollect.createChildeCount - 1) / PlayerBattleRewardRankCollect.createChildeCount;

    private bool CreatePageView(int page, out ViewObject? made)
    {
        var view = rankCollectPrefab.Copy(rankPages.Object);
        view.InitRankCollect();
        made = view.Object;
        return true;
    }

    private void SetCollectContent(int page, ref ViewObject thing, bool isCurrent)
    {
        var view = thing.Get<PlayerBattleRewardRankCollect>()!;
        arr_rankCollect[view] = page;
        Fill(view, page);
    }

    private void Fill(PlayerBattleRewardRankCollect view, int page)
    {
        string? icon = IconOfPage(out bool isOta);
        view.SetIconName(icon, isOta);
        int first = page * PlayerBattleRewardRankCollect.createChildeCount;
        for (int index = first; index < first + PlayerBattleRewardRankCollect.createChildeCount; index++)
            view.SetSingleContent(index, mVo?.rankInfo?.ElementAtOrDefault(index));
    }

    private void ShowTiers(List<ArenaRewardVO> tiers, int ownRank)
    {
        while (list_rewardItem.Count < tiers.Count)
            list_rewardItem.Add(rewardItemPrefab.Copy(rewardTable.Object));

        foreach ((int index, var row) in list_rewardItem.Index())
        {
            row.SetActive(index < tiers.Count);
            if (tiers.ElementAtOrDefault(index) is not { } tier)
                continue;
            tier.MarkRank(ownRank);
            row.SetContent(
                RewardTierRow.RangeOfRanks(tier.lowRank, tier.highRank),
                RewardEntries.Of(tier.card, [.. tier.extra ?? [], .. tier.equipment ?? []]),
                tier.bRankHere);
        }

        rewardTable.Reposition();
        rewardPanel.ResetPosition();
    }

    private void ShowTime(int seconds) => lab_timeCountDown.Text = Utils.FormatDowncount(seconds, withSeconds: true);
}
