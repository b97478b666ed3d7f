using System.Collections;

namespace Game.Home.HomeScreen;

/// <summary>The other home page: a wide panorama of three layers that the player drags sideways. It spins on a little.</summary>
public sealed class HomePageScroller : Component
{
    private const float FarthestOfFront = 640;
    private const float LeastSpin = 10;
    private const int SpinFrames = 10;

    public ViewObject bg = null!;
    public ViewObject mid = null!;
    public ViewObject fg = null!;

    /// <summary>How far each layer goes along with the finger.</summary>
    public float bg_speed;
    public float mid_speed;
    public float fg_speed;

    private ToolBarTemplate[] places = [];
    private float last_move_delta;
    private Routine? spin;

    /// <summary>All steps so far.</summary>
    public float center_x { get; private set; }

    public bool enable_spin { get; private set; }

    public bool IsOutBorder => MathF.Abs(fg.LocalPosition.X) > FarthestOfFront;

    public void Show(bool isShown) => SetActive(isShown);

    /// <summary>Shows what a button of the tool bar would.</summary>
    public void SetTip(SideButtonTipVO tip) => FindPlace(tip.tag)?.SetTipContent(tip);

    public void SetCountdown(SideButtonCountdownVO countdown) => FindPlace(countdown.tag)?.SetCountDown(countdown);

    public void ShowPlace(string tag, bool isShown) => FindPlace(tag)?.SetActive(isShown);

    public void OnDrag(Vector2 by)
    {
        Move(by.X, by.Y);
        last_move_delta = by.X;
    }

    public void OnPress(bool isPressed)
    {
        spin?.Stop();
        enable_spin = false;
        if (!isPressed)
            spin = StartRoutine(MoveSpin());
    }

    /// <summary>A step that would show the panorama's end isn't made.</summary>
    public void Move(float dx, float dy)
    {
        Step(dx * Clock.FrameTime);
        if (IsOutBorder)
            Step(-dx * Clock.FrameTime);
    }

    protected override void Created() => places = [.. Object.GetAll<ToolBarTemplate>(hiddenToo: true)];

    private ToolBarTemplate? FindPlace(string? tag) => Array.Find(places, place => place.data?.tag == tag);

    private static void MoveCore(ViewObject target, float dx) => target.LocalPosition += new Vector3(dx, 0, 0);

    private void Step(float step)
    {
        center_x += step;
        MoveCore(bg, step * bg_speed);
        MoveCore(mid, step * mid_speed);
        MoveCore(fg, step * fg_speed);
    }

    // Hiding ends the spin's routine before its last lines.
    protected override void Disabled() => enable_spin = false;

    private IEnumerator MoveSpin()
    {
        if (MathF.Abs(last_move_delta) < LeastSpin)
            yield break;
        float speed = 0.1f * last_move_delta;
        float decay = speed * Clock.FrameTime;
        enable_spin = true;
        for (int i = 0; i < SpinFrames; i++)
        {
            Move(speed, 0);
            speed -= decay;
            yield return null;
        }

        last_move_delta = 0;
        enable_spin = false;
    }
}
