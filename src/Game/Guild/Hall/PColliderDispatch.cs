namespace Game.Guild.Hall;

/// <summary>On a slide with a list: the first step of a drag decides whether the list scrolls or the pages slide.</summary>
public sealed class PColliderDispatch : Component
{
    /// <summary>Degrees from the horizontal at which a drag goes to the list.</summary>
    public float vectorAngle = 60;

    public bool useDragPCVector;

    private ScrollPanel? list;
    private bool checkStarted;
    private bool toDragPC;

    public void SetDragPCEnable(bool enable) => list?.enableDrag = enable;

    private void OnPress(bool pressed)
    {
        list = GetInParents<ScrollPanel>();
        Object.SendUp("Z_OnPress", pressed);
        checkStarted = false;
        SetDragPCEnable(true);
    }

    private void OnDrag(Vector2 step)
    {
        if (!checkStarted)
        {
            checkStarted = true;
            float angle = float.RadiansToDegrees(MathF.Atan2(MathF.Abs(step.Y), MathF.Abs(step.X)));
            toDragPC = useDragPCVector && list != null && angle >= vectorAngle;
        }

        if (toDragPC)
            return;
        SetDragPCEnable(false);
        Object.SendUp("Z_OnDrag", step);
    }
}
