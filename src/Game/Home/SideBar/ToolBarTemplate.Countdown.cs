namespace Game.Home.SideBar;

// A time that runs out below the button, and the light around it.
public partial class ToolBarTemplate
{
    private const string Over = "00:00:00";

    private const float GapAfterTitle = 5;

    // For the time below the name the button moves up and shrinks a little.
    private static readonly Vector3 BesideCountDown = new(0, 5, 0);
    private static readonly Vector3 SizeBesideCountDown = new(0.8f, 0.8f, 1);

    /// <summary>The button with its lights and its badge.</summary>
    public ViewObject face = null!;

    public Label countDown = null!;

    /// <summary>The whole count-down.</summary>
    public ViewObject countDownNode = null!;
    public Label countdownTitle = null!;
    public EXT_Texture countdownTex = null!;

    /// <summary>Light around the button, and a hotter one in its place.</summary>
    public ViewObject ringEffect = null!;
    public ViewObject? fireEffect;

    /// <summary>Leads the player's eye to the next step.</summary>
    public ViewObject circle_light = null!;
    public Particles circle_light_ps = null!;

    private bool bShowCountdown;
    private bool bShowCountdownAlways;
    private bool bShowRingEffect;
    private bool bForceShowRingEffect;
    private bool bRingEffectFire;
    private string? countdownTag;
    private long futureTime;
    private long shownSeconds = -1;

    // An object in a bar that is folded up has no size in the world.
    private bool IsFoldedUp => Object.ToWorldPoint(Vector3.UnitX) == Position;

    public void SetCountDown(SideButtonCountdownVO change)
    {
        bShowCountdown = true;
        bShowCountdownAlways = change.bShowAlways;
        countdownTag = change.tag;
        bShowRingEffect = change.bShowRingEffect;
        bRingEffectFire = change.bFire;
        countdownTitle.Text = change.labelText ?? "";
        shownSeconds = -1;
        futureTime = Utils.getUnixTime_UTC_NOW() + change.countdown;
        countdownTex.setTexturePath(change.texPath);
    }

    /// <summary>Lights the button up without a count-down.</summary>
    public void SetShowRingEffect(SideButtonCountdownVO change)
    {
        bForceShowRingEffect = change.bShowRingEffect;
        bRingEffectFire = change.bFire;
    }

    public void ShowRingEffect(bool show)
    {
        ringEffect.Active = show && !bRingEffectFire;
        if (fireEffect.IsAlive())
            fireEffect.Active = show && bRingEffectFire;
    }

    public void ShowCircleLight(bool show)
    {
        circle_light.Active = show;
        circle_light_ps.IsEmitting = show;
    }

    protected override void Created()
    {
        countDownNode.Active = false;
        ShowRingEffect(false);
        ShowCircleLight(false);
    }

    protected override void Frame()
    {
        long left = futureTime - Utils.getUnixTime_UTC_NOW();
        if (IsFoldedUp)
        {
            Show(countdown: false, ring: false);
        }
        else if (bShowCountdown && left > 0)
        {
            ShowTime(left);
            Show(countdown: true, bShowRingEffect);
        }
        else if (bShowCountdown && bShowCountdownAlways)
        {
            ShowTime(0);
            bRingEffectFire = false;
            Show(countdown: true, bShowRingEffect);
        }
        else
        {
            Show(countdown: false, bForceShowRingEffect);
        }
    }

    private void Show(bool countdown, bool ring)
    {
        countDownNode.Active = countdown;
        face.LocalPosition = countdown ? BesideCountDown : Vector3.Zero;
        face.LocalScale = countdown ? SizeBesideCountDown : Vector3.One;
        ShowRingEffect(ring);
    }

    private void ShowTime(long seconds)
    {
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        countDown.Text = seconds == 0 ? Over : Utils.FormatDowncountByHour(seconds);

        // Both in the middle of one line
        float title = countdownTitle.Text.Length == 0 ? 0 : countdownTitle.PixelSize.X + GapAfterTitle;
        float left = -(title + countDown.PixelSize.X) / 2;
        countdownTitle.LocalPosition = countdownTitle.LocalPosition with { X = left };
        countDown.LocalPosition = countDown.LocalPosition with { X = left + title };
    }

    private void KeepCountdownOf(string? tag)
    {
        if (countdownTag != tag)
            bShowCountdown = false;
        bForceShowRingEffect = false;
    }
}
