namespace Game.Pvp.Lobby;

/// <summary>The list of the arenas, and beside it the prize and the entrance of the one that is selected.</summary>
[StartupView(54, ApplicationFacade.MODULE_ARENA_LOBBY)]
public sealed class ArenaLobby : Component, ISetByPlayer
{
    public ArenaTopInfo headerInfo = null!;
    public CheckBox buttonActive = null!;
    public ScrollPanel dragPanel = null!;
    public Table go_list = null!;
    public ArenaEntrance entrancePrefab = null!;
    public ViewObject emptyHint = null!;
    public Label lb_desc = null!;
    public Card topCard = null!;
    public Label labelDetailButton = null!;

    public PictureButton btn_enter = null!;
    public ViewObject buttonContentEnter = null!;
    public ViewObject buttonContentNeedPay = null!;
    public ItemIcon payIcon = null!;
    public Label labelCostValue = null!;

    // In place of the button while the arena isn't open yet.
    public ViewObject go_preOpen = null!;
    public DownCounting go_timer = null!;
    public Label lb_openDownCounting = null!;

    public PVPRewardDialog rewardDlg = null!;
    public PVPRewardDialog dummyRewardDlg = null!;
    public PVPRankingDialog rankingDlg = null!;
    public DummyRankingDialog dummyRankingDlg = null!;
    public ArenaDetail detailDlg = null!;
    public ArenaMightPool mightPool = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<ArenaEntrance> rows = [];
    private BigArenaVO? mData;
    private SmallArenaVO? mCurrentArena;
    private bool bActiveList = true;

    /// <summary>When the list arrived. All its count-downs run from then.</summary>
    private float countDownBeginTime;

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    private float Age => Clock.RealTime - countDownBeginTime;

    /// <summary>Shows a list that has just arrived.</summary>
    public void SetContent(BigArenaVO arenas)
    {
        mData = arenas;
        countDownBeginTime = Clock.RealTime;
        if (IsHeld)
        {
            Rebuild();
            return;
        }

        buttonActive.IsChecked = true;
        OnActiveButtonClick();
    }

    public void Rebuild()
    {
        var arenas = mData?.children ?? [];
        foreach (var over in arenas.Where(arena => arena.downCount != 0 && arena.downCount <= Age))
            over.End();

        var listed = arenas.FindAll(IsListed);
        Utils.SetListContent(entrancePrefab, go_list.Object, rows, listed, (_, row, arena) =>
        {
            row.itemClickHandler = tapped => OnArenaSelected(tapped.data);
            row.SetContent(arena, Age);
        });
        emptyHint.Active = listed.Count == 0;
        int? wanted = IsHeld && mCurrentArena != null ? mCurrentArena.childId : PVPProxy.eventBigArenaId;
        OnArenaSelected(listed.Find(arena => arena.childId == wanted) ?? listed.FirstOrDefault());
        go_list.Reposition();
        dragPanel.ResetPosition();
    }

    public void TakeStatusOf(SmallArenaVO entered)
    {
        foreach (var arena in mData?.children ?? [])
        {
            if (arena.bigArena == entered.bigArena && arena.childId == entered.childId)
                arena.arenaStatus = entered.arenaStatus;
        }

        UpdateStatus();
    }

    public void SetHeader() => headerInfo.SetContent(isArena: true, bShowTicket: true);

    /// <summary>Shows the enter button with the fee that is due, or the time until the arena opens.</summary>
    public void UpdateStatus()
    {
        int? status = mCurrentArena?.arenaStatus;
        go_preOpen.Active = status == ArenaStatus.NotYetOpen;
        btn_enter.SetActive(!go_preOpen.Active);
        btn_enter.isEnabled = mCurrentArena is { isForbidden: false };
        buttonContentNeedPay.Active = status == ArenaStatus.FeeDue;
        buttonContentEnter.Active = status is not (null or ArenaStatus.FeeDue);
        if (buttonContentNeedPay.Active)
            mCurrentArena!.Fee.Show(payIcon, labelCostValue);
    }

    public void ShowLadder(ArenaRankingListVO ranking) => rankingDlg.setList(ranking, "");

    public void ShowLadder_dummy(ArenaRankingListVO ranking) => dummyRankingDlg.setList(ranking);

    public void ShowDummyRewards(ArenaRankingListVO ranking) => dummyRewardDlg.ShowDummyRewards(ranking.rewards, ranking.self?.rank ?? 0);

    public void closeRewardDialog() => rewardDlg.show(false);

    public void OnActiveButtonClick()
    {
        bActiveList = true;
        Rebuild();
    }

    public void OnExpiredButtonClick()
    {
        bActiveList = false;
        Rebuild();
    }

    public void OnRewardClick()
    {
        if (mCurrentArena != null)
            rewardDlg.ShowArenaRewards(mCurrentArena);
    }

    public void OnRankClick() => actionHandler?.handleAction(PVPConstants.AC_GET_RANK, mCurrentArena, this);

    public void onDetailClick()
    {
        if (mCurrentArena == null)
            return;
        detailDlg.setContent(mCurrentArena);
        detailDlg.show();
    }

    public void OnEnterClick()
    {
        if (mCurrentArena is not { } arena)
            return;

        if (arena.arenaStatus == ArenaStatus.FeeDue && !arena.Fee.CanPay)
            arena.Fee.ShowShortage(Enter);
        else
            Enter();

        void Enter() => actionHandler?.handleAction(PVPConstants.AC_ENTER, arena, this);
    }

    protected override void Created()
    {
        go_timer.updateHandler += (_, _) => CountDownToOpening();
        this.FollowMeans(UpdateStatus);
    }

    protected override void Enabled() => ShowArenaInfo();

    private bool IsListed(SmallArenaVO arena) => bActiveList
        ? arena.arenaStatus is ArenaStatus.Open or ArenaStatus.NotYetOpen or ArenaStatus.FeeDue
        : arena.arenaStatus == ArenaStatus.Ended;

    private void OnArenaSelected(SmallArenaVO? arena)
    {
        mCurrentArena = arena;
        foreach (var row in rows)
            row.sp_array.Active = row.data == arena;
        ShowArenaInfo();
    }

    private void ShowArenaInfo()
    {
        var rewards = mCurrentArena?.rewards;
        var prize = FirstCard(rewards?.might) ?? FirstCard(rewards?.rank);
        topCard.SetActive(prize != null);
        if (prize != null)
            topCard.SetDecorator(prize);

        lb_desc.Text = mCurrentArena?.desc ?? "";
        ArenaDetail.DoTwinkling(labelDetailButton.Object, mCurrentArena is { isForbidden: true });
        if (mCurrentArena is { arenaStatus: ArenaStatus.NotYetOpen } waiting)
        {
            go_timer.timeSecs = (int)(waiting.startDownCount - Age);
            lb_openDownCounting.Text = go_timer.GetFormatTimer();
        }

        UpdateStatus();

        static RewardCardVO? FirstCard(List<ArenaRewardVO>? tiers) => tiers?.FirstOrDefault()?.card?.FirstOrDefault();
    }

    private void CountDownToOpening()
    {
        if (mCurrentArena is not { arenaStatus: ArenaStatus.NotYetOpen } arena)
            return;

        lb_openDownCounting.Text = go_timer.GetFormatTimer();
        if (go_timer.timeSecs > 0)
            return;

        // Entering takes the fee, so the button has to name it.
        arena.arenaStatus = arena.Fee is { IsFree: false, Value: > 0 } ? ArenaStatus.FeeDue : ArenaStatus.Open;
        rows.Find(row => row.data == arena)?.SetContent(arena, Age);
        UpdateStatus();
    }
}
