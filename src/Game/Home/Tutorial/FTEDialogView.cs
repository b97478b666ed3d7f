namespace Game.Home.Tutorial;

/// <summary>A scroll that opens from its middle, with a line that types itself.</summary>
public sealed class FTEDialogView : Component
{
    private const float OpeningDelay = 0.5f;
    private const float RollerGap = 10;

    public Picture headIcon = null!;
    public EXT_PrintWriter msgContent = null!;

    /// <summary>Shown when a touch leads on.</summary>
    public ViewObject arrow = null!;

    /// <summary>Its window is the open part of the scroll.</summary>
    public Panel panelAnim = null!;
    public ViewObject leftScroll = null!;
    public ViewObject rightScroll = null!;
    public float animSpeed = 0.05f;

    private bool bPlaying;
    private Box2 bound;
    private float scale;

    public void SetContent(TalkVO line, bool withAnim, bool nextArrow)
    {
        msgContent.SetText(DataStr.getString(line.stringId ?? ""));
        arrow.Active = nextArrow;
        StartScrollOut(!withAnim);
    }

    /// <summary>Opens the scroll, or shows it open.</summary>
    public void StartScrollOut(bool end)
    {
        bPlaying = false;
        CancelCall(RealStart);
        bound = Bounds.Of(panelAnim);
        scale = end ? 1 : 0;
        OpenAsFarAsScale();
        if (end)
            return;
        CallLater(RealStart, OpeningDelay);
        SoundHelper.PlaySFX(SoundName.OPEN_SCROLL);
    }

    public void RealStart() => bPlaying = true;

    protected override void Enabled() => Utils.SetTexture(headIcon, "FTE/fte_head", topLeft: false, makePixelPerfect: false);

    protected override void Disabled() => headIcon.Texture?.Unload();

    protected override void FixedStep()
    {
        if (!bPlaying)
            return;
        scale = MathF.Min(scale + animSpeed, 1);
        bPlaying = scale < 1;
        OpenAsFarAsScale();
    }

    private void OpenAsFarAsScale()
    {
        float width = MathF.Max(bound.Width * scale, 1);
        panelAnim.ClipRange = new Vector4(bound.Center, width, MathF.Max(bound.Height, 1));
        leftScroll.LocalPosition = leftScroll.LocalPosition with { X = bound.Center.X - width / 2 - RollerGap };
        rightScroll.LocalPosition = rightScroll.LocalPosition with { X = bound.Center.X + width / 2 + RollerGap };
    }
}
