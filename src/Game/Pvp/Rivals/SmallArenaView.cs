namespace Game.Pvp.Rivals;

[StartupView(55, ApplicationFacade.MODULE_SMALL_ARENA)]
public sealed class SmallArenaView : Component
{
    /// <summary>With less than an hour left the streak item's timer turns red.</summary>
    private const int ChainWarning = Utils.secondsPerHour;

    private static readonly Color Burning = Color.Parse("#9AD4FF"), Fading = Color.Parse("#FF7A6B");

    public ArenaTopInfo headerInfo = null!;

    /// <summary>Hidden while the arena loads.</summary>
    public ViewObject go_container = null!;

    public Table go_list = null!;
    public ArenaRivalListItem rivalPrefab = null!;
    public ViewObject emptyHint = null!;

    public Label lb_name = null!;
    public Label lb_peroid = null!;
    public Label lb_leftTimes = null!;
    public Label lb_points = null!;
    public Label lb_rank = null!;
    public Label lb_win = null!;
    public Label lb_lost = null!;

    public Label lb_streak = null!;
    public Label lb_chainBouns = null!;
    public Label lb_chainTimer = null!;
    public DownCounting go_timer = null!;

    public PVPRewardDialog rewardDlg = null!;
    public PVPRankingDialog rankingDlg = null!;
    public ArenaMightPool mightPool = null!;
    public RefreshPrompt refreshDlg = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<ArenaRivalListItem> rivalItems = [];

    public void SetContent(FightingRoomVO room)
    {
        if (room.smallArena is not { } arena)
            return;

        go_container.Active = true;
        ShowRivals(room.rivals ?? [], arena.isGlobal);
        ArenaTitle.Show(lb_name, arena);
        lb_leftTimes.SetActive(arena.battleMaxCount > 0);
        lb_leftTimes.Text = DataStr.getString("Arena.DayTimes.01", FormattableString.Invariant($"{arena.battleLeftCount}/{arena.battleMaxCount}"));
        Utils.SetLabel(lb_points, arena.points);
        Utils.SetLabel(lb_rank, Math.Max(0, arena.rank));
        Utils.SetLabel(lb_win, arena.win);
        Utils.SetLabel(lb_lost, arena.fail);
        lb_streak.Text = $"{DataStr.getString("Arena.streak")} {Utils.IntToString(arena.streak)}";
        lb_chainBouns.Text = $"+{Utils.IntToString(arena.streakBonus)}%";
        lb_peroid.Text = Utils.FormatDowncount(arena.downCount);
        StartChainTimer(arena.chainEnd);
        headerInfo.SetContent(isArena: true, bShowTicket: true);
    }

    /// <param name="seconds">How long the streak item still works.</param>
    public void StartChainTimer(int seconds)
    {
        go_timer.timeSecs = seconds;
        ShowChainTime(seconds);
    }

    protected override void Created() => go_timer.updateHandler += (_, _) => ShowChainTime(go_timer.timeSecs);

    private void ShowRivals(List<ArenaRivalItemVO> rivals, bool isGlobal)
    {
        Utils.SetListContent(rivalPrefab, go_list.Object, rivalItems, rivals, (_, row, rival) =>
        {
            row.battleClickHandler -= OnBattle;
            row.battleClickHandler += OnBattle;
            row.SetContent(rival, isGlobal);
        });
        go_list.Reposition();
        emptyHint.Active = rivals.Count == 0;
    }

    private void ShowChainTime(int seconds)
    {
        lb_chainTimer.SetActive(seconds > 0);
        lb_chainTimer.Text = Utils.FormatDowncount(Math.Max(0, seconds), withSeconds: true);
        lb_chainTimer.Color = seconds >= ChainWarning ? Burning : Fading;
        if (seconds <= 0)
            lb_chainBouns.Text = "+0%";
    }

    private void OnBattle(object? row, SimpleEventArgs rival) => actionHandler?.handleAction(PVPConstants.AC_BATTLE, rival.data, row);

    private void OnStreakItemClick() => actionHandler?.handleAction(PVPConstants.AC_USE_ITEM_1DAY, null, this);
}
