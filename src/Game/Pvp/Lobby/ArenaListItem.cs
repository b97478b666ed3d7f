namespace Game.Pvp.Lobby;

/// <summary>An arena as a wide row with its schedule, its demands and buttons of its own.</summary>
public sealed class ArenaListItem : Component
{
    private const string TimeForm = "MM/dd HH:mm";

    private static readonly Color Unmet = new(0.5f, 0.5f, 0.5f);

    public Label lb_name = null!;
    public Label lb_period = null!;
    public List<Label> mReqLables = [];

    public ViewObject go_preOpen = null!;
    public DownCounting go_timer = null!;
    public Label lb_openDownCounting = null!;

    public ViewObject go_openning = null!;
    public Label lb_leftDay = null!;
    public Label lb_leftHour = null!;
    public Label lb_leftMin = null!;
    public PictureButton btn_enter = null!;

    public ViewObject go_experied = null!;

    [SetByCode] public SmallArenaVO? data;

    public event EventHandler<SimpleEventArgs>? rewardClickHandler;

    public event EventHandler<SimpleEventArgs>? enterClickHandler;

    public event EventHandler<SimpleEventArgs>? ladderClickHandler;

    public void SetContent(SmallArenaVO arena)
    {
        data = arena;
        arena.downCount = Math.Max(0, arena.downCount);
        lb_name.Text = arena.name ?? "";
        lb_period.Text = $"{Utils.UTCTimeToLocalTime(arena.start, TimeForm, TimeForm)} - {Utils.UTCTimeToLocalTime(arena.end, TimeForm, TimeForm)}";

        List<ArenaReqVO> demands = [.. (arena.limit ?? []).Take(mReqLables.Count).Where(demand => KeyOf(demand) != null)];
        foreach ((int index, var line) in mReqLables.Index())
        {
            line.SetActive(index < demands.Count);
            if (demands.ElementAtOrDefault(index) is not { } demand)
                continue;
            line.Text = DataStr.getString(KeyOf(demand)!, demand.min, demand.max);
            line.Color = demand.locked ? Unmet : Color.White;
        }

        CheckArenaStatus(arena);
    }

    public void CheckArenaStatus(SmallArenaVO arena)
    {
        if (arena.arenaStatus is < ArenaStatus.Unknown or > ArenaStatus.FeeDue)
            arena.arenaStatus = ArenaStatus.Unknown;
        SetActive(arena.arenaStatus != ArenaStatus.Unknown);
        go_preOpen.Active = arena.arenaStatus == ArenaStatus.NotYetOpen;
        go_openning.Active = arena.arenaStatus == ArenaStatus.Open;
        go_experied.Active = arena.arenaStatus == ArenaStatus.Ended;
        if (go_preOpen.Active)
            go_timer.timeSecs = arena.startDownCount;
        if (go_openning.Active)
            FillOpenPanel(arena);
    }

    public void OnClickRewards() => rewardClickHandler?.Invoke(this, new SimpleEventArgs(data));

    public void OnClickEnter() => enterClickHandler?.Invoke(this, new SimpleEventArgs(data));

    public void OnClickLadder() => ladderClickHandler?.Invoke(this, new SimpleEventArgs(data));

    protected override void Created() => go_timer.updateHandler += (_, _) => CountDownToOpening();

    private static string? KeyOf(ArenaReqVO demand) => (demand.type, demand.min) switch
    {
        ("Clan", 1) => "Arena.req.clan.valmoor",
        ("Clan", 2) => "Arena.req.clan.zidar",
        ("Level", _) => "Arena.req.level",
        ("Cost", _) => "Arena.req.cost",
        ("Star", _) => "Arena.req.star",
        _ => null,
    };

    private void FillOpenPanel(SmallArenaVO arena)
    {
        var left = TimeSpan.FromSeconds(arena.downCount);
        Utils.SetLabel(lb_leftDay, left.Days);
        lb_leftHour.Text = FormattableString.Invariant($"{left.Hours:00}");
        lb_leftMin.Text = FormattableString.Invariant($"{left.Minutes:00}");
        btn_enter.isEnabled = !arena.isForbidden;
    }

    private void CountDownToOpening()
    {
        if (data is not { arenaStatus: ArenaStatus.NotYetOpen })
            return;
        lb_openDownCounting.Text = go_timer.GetFormatTimer();
        data.startDownCount = go_timer.timeSecs;
        if (data.startDownCount > 0)
            return;
        data.arenaStatus = ArenaStatus.Open;
        CheckArenaStatus(data);
    }
}
