namespace Game.Guild.Options;

/// <summary>Days, hours and minutes until the guild is disbanded. At the end the player is sent home.</summary>
public sealed class CountDownControl : Component
{
    /// <summary>A minute that has begun counts as a whole one.</summary>
    private const int RoundUp = 60;

    public Label dayValue = null!;
    public Label hourValue = null!;
    public Label minValue = null!;

    /// <summary>On the real clock, which goes on while the page is hidden; null when stopped.</summary>
    private double? end;

    public void SetContent(int secondsLeft) => end = Clock.Source.Seconds + secondsLeft;

    /// <summary>The page asks anew when it is shown, for the disbanding may have been called off.</summary>
    protected override void Disabled() => end = null;

    protected override void Frame()
    {
        if (end - Clock.Source.Seconds is not { } left)
            return;

        Utils.ts2SeperateDHM((long)Math.Max(0, left + RoundUp), out int days, out int hours, out int minutes);
        dayValue.Text = Utils.IntToString(days);
        hourValue.Text = Utils.IntToString(hours);
        minValue.Text = Utils.IntToString(minutes);
        if (left >= 0)
            return;
        end = null;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICAITON_LEAVE_GUILD_SUCCESS);
    }
}
