namespace Game.Login.Terms;

/// <summary>Tells players that their account is closed, or for how long it is suspended.</summary>
[StartupView(62, ApplicationFacade.MODULE_USER_BAN)]
public sealed class UserBanDialogView : Component
{
    private const float AboveTimer = 16;
    private const float WithoutTimer = -48;

    public Label lb_desc = null!;
    public Label lb_day = null!;
    public Label lb_hms = null!;
    public DownCounting go_timer = null!;

    /// <summary>The suspension is over.</summary>
    public event EventHandler<SimpleEventArgs>? endHandler;

    public void SetContent(BaseVO reply)
    {
        bool isSuspended = reply.code == ServerErrorCode.USER_SUSPEND;
        lb_desc.Text = ErrorText.Get(isSuspended ? "common.suspend.info" : "common.ban.info");
        go_timer.SetActive(isSuspended);
        lb_desc.LocalPosition = lb_desc.LocalPosition with { Y = isSuspended ? AboveTimer : WithoutTimer };
        if (!isSuspended)
            return;
        go_timer.timeSecs = reply.extra?.banDownCount ?? 0;
        ShowTime(go_timer.timeSecs);
    }

    protected override void Created() => go_timer.updateHandler += (_, seconds) => Beat((int)seconds.Data!);

    private void Beat(int seconds)
    {
        ShowTime(seconds);
        if (seconds == 0)
            endHandler?.Invoke(this, new SimpleEventArgs(null));
    }

    private void ShowTime(int seconds)
    {
        lb_hms.Text = Utils.ts2HMS(seconds);
        lb_day.Text = Utils.IntToString(seconds / Utils.secondsPerDay);
    }
}
