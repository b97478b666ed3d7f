using System.Collections;

namespace Game.Pvp.Duels;

/// <summary>The duel screen: everybody's matches, the knights of each level, or the player's own duels, each on some tabs.</summary>
[StartupView(142, ApplicationFacade.MODULE_PLAYER_BATTLE)]
public sealed partial class PlayerBattleView : Component, ISetByPlayer
{
    /// <summary>The keys of the tabs, by page.</summary>
    private static readonly string[][] listToggleContent =
    [
        ["Duel.now.05", "Duel.before.06"],
        ["Duel.gold.10", "Duel.silver.11", "Duel.bronze.12"],
        ["Duel.now.05", "Duel.myBet.15", "Duel.report.16"],
        [],
    ];

    private static readonly string[] Titles = ["sidebar.menu.match", "sidebar.menu.knights", "sidebar.menu.mine", "sidebar.menu.duel"];

    private static readonly RankRewardConfig PlayerBattleRewardViewConfig = new()
    {
        leftToggleText = ["Duel.honor.09", "Duel.reward.wealth", "Duel.reward.bets", "Duel.reward.wise"],
        descriptionText = ["Duel.reward.honorRule", "Duel.reward.betRule", "Duel.reward.wealthRule", "Duel.reward.victoryRule"],
        rankPointText = ["Duel.honor.09", "Duel.betting.07", "Duel.betting.07", "Duel.reward.victory"],
        rankSpriteName = [null, DuelConfig.coinOtaName, DuelConfig.coinOtaName, "arena_icon_victory"],
        isOtaIcon = [false, true, true, false],
    };

    /// <summary>The height at which the list stands, and that of its window, by page.</summary>
    private static readonly int[] arr_viewContentPosition = [-10, -60, -90, -10], arr_viewPanelClip = [450, 400, 450, 450];

    /// <summary>Beside the player's own standing, and where that isn't shown.</summary>
    private const int HintWidth = 350, HintWidthAlone = 720;

    public TopStatusBar topStatusBar = null!;
    public UITab[] arrToggle = null!;
    public DuelPages pages = null!;

    /// <summary>Below the list, and above one that stands lower. Each has the player's own standing and a hint about the page.</summary>
    public List<ViewObject> standings = [];
    public List<SinglePlayerInfo> mineInfoView = [];
    public List<Label> lab_hint = [];

    public ViewObject go_mask = null!;
    public PlayerBattleBetView playerBattleBatView = null!;
    public PlayerBattleChallengeView challengeView = null!;
    public PlayerBattleHistoryView historyView = null!;

    private PlayerBattlePlayerInfoVo? knightInfoVo;
    private PlayerBattleSinglePlayerInfoVo? myInfoVo;

    /// <summary>What the next press of the back key closes, even if that is closed already.</summary>
    private Action? AndroidBackAction;

    /// <summary>True for the matches that are still to be fought.</summary>
    public event Action<bool>? OnGetMatchAction;

    public event Action<PlayerBattleToggleStatus>? GetMyMatchAction;

    public event Action<int>? OnRecordBattleAction;

    public event Action<PlayerBattleSinglePlayerInfoVo>? OnHistoryAction;

    public event Action<int>? RewardToggleSelected;

    public PlayerBattleViewState ViewState { get; private set; } = PlayerBattleViewState.None;

    public PlayerBattleToggleStatus Tab { get; private set; }

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public void SetContent(PlayerBattleMatchInfoVo matches, bool notStarted) => Show(
        PlayerBattleViewState.Match, notStarted ? PlayerBattleToggleStatus.One : PlayerBattleToggleStatus.Two, matches.games, countsDown: notStarted);

    public void SetContent(PlayerBattlePlayerInfoVo knights)
    {
        (knightInfoVo, myInfoVo) = (knights, knights.userinfo);
        ShowKnights(IsHeld ? (KnightLevel)Tab : KnightLevel.Gold);
    }

    public void SetContent(PlayerBattleMineInfo mine, PlayerBattleToggleStatus tab)
    {
        myInfoVo = mine.userinfo;
        IList? list = tab switch
        {
            PlayerBattleToggleStatus.One => mine.challs,
            PlayerBattleToggleStatus.Two => mine.myBetting,
            _ => mine.games,
        };
        Show(PlayerBattleViewState.Challenge, tab, list, countsDown: tab != PlayerBattleToggleStatus.Three);
    }

    /// <summary>Shows nothing until the next list comes.</summary>
    public void Clear() => Show(PlayerBattleViewState.None, PlayerBattleToggleStatus.One, null, countsDown: false);

    public void SetHistory(PlayerBattleSinglePlayerInfoVo? knight, PlayerBattleMatchInfoVo history)
    {
        historyView.SetContent(knight, history.games);
        AndroidBackAction = () => historyView.ShowIn(false);
    }

    public void ShowMask(bool isShown) => go_mask.Active = isShown;

    public void ShowRewardView()
    {
        RankRewardMediator.Instance!.ToggleSelected = page => RewardToggleSelected?.Invoke(page);
        ApplicationFacade.Instance.SendNotification(RankRewardMediator.SHOW_VIEW, PlayerBattleRewardViewConfig);
    }

    /// <summary>Shows the list again after another screen has covered it.</summary>
    public void ReturnToCache() => Refill();

    /// <summary>Closes the dialogs.</summary>
    /// <param name="resetCollect">The entries are hidden too.</param>
    public void CleanCache(bool resetCollect)
    {
        playerBattleBatView.ShowIn(false);
        challengeView.ShowIn(false);
        historyView.ShowIn(false);
        if (resetCollect)
            pages.HideEntries();
    }

    protected override void Created()
    {
        pages.PageMade += Wire;
        historyView.OnRecordAction += match => OnRecordBattleAction?.Invoke(match);
        playerBattleBatView.OnCheckBettingLegal = challengeView.OnCheckBettingLegal = CheckBettingLegal;
        playerBattleBatView.OnConfirmClickEvent += bet => OnBettingAction?.Invoke(bet);
        challengeView.OnChallengeAction += stake => OnChallengeAction?.Invoke(stake);
        topStatusBar.SetClickResponse(EStatusComponentID.ESC_SPECIAL, _ => ShowBuyCoinView());
        topStatusBar.goHomeLoadInfo = true;
        topStatusBar.SetStatusValue(EStatusComponentID.ESC_Gold);
        Follow(static () => Owned(DuelConfig.coinName), coins => topStatusBar.SetStatusValue(EStatusComponentID.ESC_SPECIAL, [coins]));
    }

    protected override void Enabled()
    {
        EscapeResponseManager.RegisterResponse(Object, nameof(AndroidBackButtonClick));
        ShowMask(playerBattleBatView.Object.Active || challengeView.Object.Active || historyView.Object.Active);
    }

    protected override void Disabled()
    {
        EscapeResponseManager.UnRegisterResponse(Object);
        if (AndroidBackAction == null)
            CleanCache(resetCollect: true);
        ShowMask(false);
    }

    private static int Owned(string resource) => PlayerInfoProxy.Instance?.GetResourceByName(resource) ?? 0;

    private void Wire(PlayerBattleCollect page)
    {
        page.OnBetButtonClickAction += OnBetButtonClick;
        page.OnChallengeAction += OnChallengeButtonClick;
        page.OnBattleAction += OnBattleButtonClick;
        page.OnRecordAction += match => OnRecordBattleAction?.Invoke(match);
        page.OnCheckHistoryAction += knight => OnHistoryAction?.Invoke(knight);
    }

    private void ShowKnights(KnightLevel level) => Show(
        PlayerBattleViewState.KnightLevel, (PlayerBattleToggleStatus)level, knightInfoVo?.KnightsOf(level), countsDown: false);

    private void Show(PlayerBattleViewState page, PlayerBattleToggleStatus tab, IList? list, bool countsDown)
    {
        if (!IsHeld)
            CleanCache(resetCollect: false);
        (ViewState, Tab) = (page, tab);
        timeStamp = countsDown ? Clock.RealTime : null;
        topStatusBar.ShowTitle(true, DataStr.getString(Titles[(int)page]));
        foreach ((int index, var toggle) in arrToggle.Index())
        {
            string? key = listToggleContent[(int)page].ElementAtOrDefault(index);
            toggle.SetActive(key != null);
            toggle.MarkAsSelected(index == (int)tab);
            toggle.GetInChildren<Label>(hiddenToo: true)!.Text = key == null ? "" : DataStr.getString(key);
        }

        PlaceList();
        ShowOwnState();
        pages.Show(list, page == PlayerBattleViewState.KnightLevel ? PlayerBattleCollect.KnightsPerPage : PlayerBattleCollect.DuelsPerPage);
        pages.emptyHint.Active &= page != PlayerBattleViewState.None;
    }

    private void PlaceList()
    {
        // Bets and reports are matches too.
        bool isMatches = ViewState == PlayerBattleViewState.Challenge && Tab != PlayerBattleToggleStatus.One;
        int place = (int)(isMatches ? PlayerBattleViewState.Match : ViewState);
        pages.LocalPosition = pages.LocalPosition with { Y = arr_viewContentPosition[place] };
        pages.window.ClipSize = pages.window.ClipSize with { Y = arr_viewPanelClip[place] };
        bool isLow = arr_viewContentPosition[place] < arr_viewContentPosition[0];
        (standings[0].Active, standings[1].Active) = (!isLow, isLow);
    }

    private void Refill()
    {
        ShowOwnState();
        pages.Refill();
    }

    private void ShowOwnState()
    {
        var level = PlayerBattleUtil.GetKnightLevel(myInfoVo);
        int challenges = knightInfoVo?.challengeCount ?? 0;
        pages.Challengeable = challenges > 0 && (int)level == (int)Tab ? level : null;
        string hint = ViewState switch
        {
            PlayerBattleViewState.Match => DataStr.getString(Tab == PlayerBattleToggleStatus.One ? "duel.hint.matches" : "duel.hint.fought"),
            PlayerBattleViewState.KnightLevel => DataStr.getString("duel.hint.knights", PlayerBattleUtil.GetKnightLevelString(level), challenges),
            PlayerBattleViewState.Challenge => DataStr.getString("duel.hint.mine"),
            _ => "",
        };
        mineInfoView.ForEach(
            own => own.SetContent(ViewState is PlayerBattleViewState.KnightLevel or PlayerBattleViewState.Challenge ? myInfoVo : null));
        lab_hint.ForEach(label => (label.LineWidth, label.Text) = (ViewState == PlayerBattleViewState.Match ? HintWidthAlone : HintWidth, hint));
    }

    private void OnToggleClick(int index)
    {
        var tab = (PlayerBattleToggleStatus)index;
        if (ViewState == PlayerBattleViewState.KnightLevel)
            ShowKnights((KnightLevel)index);
        else if (tab == Tab)
            pages.dragPage.SetCurrentPage(0);
        else if (ViewState == PlayerBattleViewState.Match)
            OnGetMatchAction?.Invoke(tab == PlayerBattleToggleStatus.One);
        else
            GetMyMatchAction?.Invoke(tab);
    }

    private void AndroidBackButtonClick()
    {
        (var pending, AndroidBackAction) = (AndroidBackAction, null);
        if (pending != null)
            pending();
        else
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
    }
}
