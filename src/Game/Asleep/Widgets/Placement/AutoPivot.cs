namespace Game.Asleep.Widgets.Placement;

/// <summary>Keeps a point of its content where the object first stood, whatever size that has.</summary>
public sealed class AutoPivot : Component
{
    public Pivot mPivot = Pivot.Center;

    /// <summary>To set when the content has changed.</summary>
    [NotCopied] public bool repositionNow;

    private Vector3 pivotPosition;

    protected override void Created() => pivotPosition = LocalPosition;

    protected override void LateFrame()
    {
        if (!repositionNow)
            return;
        repositionNow = false;
        LocalPosition = pivotPosition + new Vector3(mPivot.Offset() * Bounds.Of(Object).Size, 0);
    }
}
