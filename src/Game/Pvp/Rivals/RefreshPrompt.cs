namespace Game.Pvp.Rivals;

/// <summary>Offers new rivals for gems until they are free again, in arenas and in leagues.</summary>
public sealed class RefreshPrompt : ArenaDialog
{
    private const int NoCoolDown = -1;
    private const int PlainTip = 1, WaitingTip = 2, FreeTip = 3;

    public Label lb_desc = null!;
    public Label lb_gemsNum = null!;
    public DownCounting go_timer = null!;

    /// <summary>Hears of the player's yes unless <see cref="OnRefreshClickEvent"/> does.</summary>
    [SetByCode] public IActionHandler? actionHandler;

    private int refreshGems;
    private int tip;

    public event Action<bool>? OnRefreshClickEvent;

    /// <summary>For an arena. When its cool-down is over, the rivals are refreshed without a question.</summary>
    public void ShowDlg(SmallArenaVO arena)
    {
        long left = arena.timestamp + (long)arena.refreshTime - Utils.getUnixTime_UTC_NOW();
        if (arena.refreshTime == NoCoolDown)
            Open(0, arena.refreshGems, PlainTip);
        else if (left > 0)
            ShowDlg((int)left, arena.refreshGems);
        else
            actionHandler?.handleAction(PVPConstants.AC_REFRESH, true, this);
    }

    public void ShowDlg(int seconds, int gems) => Open(seconds, gems, WaitingTip);

    public void ShowTip(int id) => ShowTip(id, id == WaitingTip ? refreshGems : 0);

    public void ShowTip(int id, int price)
    {
        tip = id;
        lb_desc.Text = DataStr.getString("Arena.refresh.tip." + Utils.IntToString(id), go_timer.GetFormatTimer());
        Utils.SetLabel(lb_gemsNum, price);
    }

    public void OnRefreshClick()
    {
        SetActive(false);
        if (OnRefreshClickEvent is { } confirm)
            confirm(true);
        else
            actionHandler?.handleAction(PVPConstants.AC_REFRESH, go_timer.timeSecs < 1, this);
    }

    protected override void Created() => go_timer.updateHandler += (_, _) => OnBeat();

    private void Open(int seconds, int gems, int firstTip)
    {
        go_timer.timeSecs = seconds;
        refreshGems = gems;
        SetActive(true);
        ShowTip(firstTip);
    }

    private void OnBeat()
    {
        if (tip != PlainTip)
            ShowTip(go_timer.timeSecs < 1 ? FreeTip : WaitingTip);
    }
}
