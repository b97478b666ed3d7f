using System.Collections;

namespace Game.Ui.Motion;

/// <summary>Frames a reward: bars and side panels come in, the curtains close and open again, all leaves.</summary>
public sealed class CurtainContainer : Component
{
    private const float FrameSeconds = 0.5f;
    private const float CurtainSeconds = 0.8f;

    private static CurtainContainer? instance;

    public ViewObject topContainer = null!;
    public Widget top = null!;
    public Widget left = null!;
    public ViewObject leftCurtain = null!;
    public Widget right = null!;
    public ViewObject rightCurtain = null!;

    /// <summary>Where the curtains meet.</summary>
    public ViewObject centerPoint = null!;

    public EXT_TiledSprite bg = null!;

    // How far the parts go to be out of sight.
    private float topHeight = 161;
    private float leftWidth = 203;

    /// <summary>The one that was made last.</summary>
    public static CurtainContainer? Instance => instance.OrNone();

    /// <summary>Plays the whole show from its start; the callback comes when all has left.</summary>
    public void ShowAnimation(Action? callback = null)
    {
        Reset();
        SetActive(true);
        StartRoutine(Play(callback));
    }

    /// <summary>Hides everything and puts it out of sight.</summary>
    public void Reset()
    {
        StopRoutines();
        Tween.StopAll(Object, below: true);
        topContainer.LocalPosition = topContainer.LocalPosition with { Y = topHeight };
        left.LocalPosition = left.LocalPosition with { X = -leftWidth };
        right.LocalPosition = right.LocalPosition with { X = leftWidth };
        leftCurtain.LocalPosition = rightCurtain.LocalPosition = Vector3.Zero;
        BgFade(0);
        SetActive(false);
    }

    public void BgFade(float value) => bg.Alpha = value;

    protected override void Created()
    {
        instance = this;
        topHeight = top.LocalScale.Y;
        leftWidth = left.LocalScale.X;
        Reset();
    }

    private IEnumerator Play(Action? callback)
    {
        Tween.To(() => bg.Alpha, BgFade, 1, 1).Of(Object);
        MoveFrame(0, 0);
        yield return Wait.Seconds(FrameSeconds);

        float meeting = centerPoint.LocalPosition.X;
        MoveX(leftCurtain, meeting, CurtainSeconds);
        MoveX(rightCurtain, -meeting, CurtainSeconds);
        yield return Wait.Seconds(CurtainSeconds + 0.5f);

        MoveX(leftCurtain, 0, CurtainSeconds);
        MoveX(rightCurtain, 0, CurtainSeconds);
        yield return Wait.Seconds(CurtainSeconds);

        MoveFrame(topHeight, leftWidth);
        yield return Wait.Seconds(FrameSeconds);
        callback?.Invoke();
        yield return Wait.Seconds(0.1f);
        Reset();
    }

    private void MoveFrame(float topY, float sideX)
    {
        Tween.Move(topContainer, topContainer.LocalPosition with { Y = topY }, FrameSeconds);
        MoveX(left.Object, -sideX, FrameSeconds);
        MoveX(right.Object, sideX, FrameSeconds);
    }

    private static void MoveX(ViewObject part, float x, float seconds) => Tween.Move(part, part.LocalPosition with { X = x }, seconds);
}
