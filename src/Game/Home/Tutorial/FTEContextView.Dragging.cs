using System.Collections;

namespace Game.Home.Tutorial;

// A hand that shows how something is dragged, again and again until the player does it.
public partial class FTEContextView
{
    private const float HandDepth = -510;
    private const float ArrowDepth = -505;
    private const float Pause = 0.5f;

    public TweenPosition animHand = null!;

    /// <summary>The way, as a streak of light.</summary>
    public ViewObject dragArrow = null!;
    public Picture arrow = null!;
    public TweenColor dragArrowColor = null!;
    public TweenScale dragArrowScale = null!;

    private bool bShowDraggingPlay;

    public IEnumerator PlayDraggingAnim(ViewObject thing, float delay)
    {
        yield return Wait.Seconds(delay);
        if (!thing.IsAlive())
            yield break;

        var start = Bounds.Of(thing, Object).Center + FTEContentView.ToVector(stepData_.fromDeltPos);
        var way = stepData_.DragWayFrom(start);
        float angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

        animHand.From = new Vector3(start, HandDepth);
        animHand.To = new Vector3(start + way, HandDepth);
        // In its picture the hand points up. It never hangs upside down: on a way downwards it points back to the start.
        animHand.LocalAngles = new Vector3(0, 0, way.Y < 0 ? 90 + angle : angle - 90);
        dragArrow.LocalPosition = new Vector3(start, ArrowDepth);
        dragArrow.LocalAngles = new Vector3(0, 0, angle);
        Utils.SetTexture(arrow, "FTE/fte_arrow", topLeft: false, makePixelPerfect: false);

        bShowDraggingPlay = true;
        dragArrow.Active = true;
        dragArrowScale.To = new Vector3(stepData_.arrowScale[0], stepData_.arrowScale[1], 1);
        dragArrowScale.ResetToStart();
        dragArrowScale.PlayForward();
        dragArrowColor.ResetToStart();
        dragArrowColor.PlayForward();
        PlayHandAnim();
    }

    /// <summary>The hand has come to the end of its way.</summary>
    public void EndPlayDraggingAnim()
    {
        if (!bShowDraggingPlay)
            return;
        animHand.SetActive(false);
        CallLater(PlayHandAnim, Pause);
    }

    public void PlayHandAnim()
    {
        if (!bShowDraggingPlay)
            return;
        animHand.SetActive(true);
        animHand.ResetToStart();
        animHand.PlayForward();
    }

    private void HideDragging()
    {
        bShowDraggingPlay = false;
        CancelCall(PlayHandAnim);
        animHand.Stop();
        animHand.SetActive(false);
        dragArrowColor.Stop();
        dragArrow.Active = false;
    }
}
