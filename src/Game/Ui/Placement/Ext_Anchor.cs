namespace Game.Ui.Placement;

/// <summary>Puts its object at a point of another widget, or gives it the size of another object's content.</summary>
public sealed class Ext_Anchor : Component
{
    private const float FinishDelay = 0.1f;

    public ChangeType changeType;

    /// <summary>The point of the target.</summary>
    public Pivot pivot;
    public Widget? target;

    /// <summary>Whose content gives the size.</summary>
    public ViewObject? boundsTarget;

    /// <summary>Set, the object moves by the middle of its own content.</summary>
    public ViewObject? anchorTransform;

    /// <summary>In units of the world for a point; for a size an axis with 0 stays as it is.</summary>
    public Vector2 offset;

    public bool ResetOnEnable;

    /// <summary>Anchors anew each frame.</summary>
    public bool anchorUpdate;

    /// <summary>Is told a moment after each anchoring, so that it can follow.</summary>
    public ViewObject? eventReceiver;

    [Calls(nameof(eventReceiver))] public string functionName = "Reanchor";

    public void Reanchor()
    {
        if (changeType == ChangeType.Anchor && target.IsAlive())
            MoveTo(Bounds.InWorld(target.Object));
        else if (changeType == ChangeType.ResizeScale && boundsTarget.IsAlive())
            Resize(Bounds.Of(boundsTarget).Size);
        else if (changeType == ChangeType.AnchorWithTransform && anchorTransform.IsAlive())
            LocalPosition += new Vector3(Bounds.Of(Object).Center - new Vector2(0, offset.Y), 0);
        if (eventReceiver != null && functionName.Length > 0)
            CallLater(() => eventReceiver.Send(functionName), FinishDelay);
    }

    protected override void Enabled()
    {
        if (ResetOnEnable)
            Reanchor();
    }

    protected override void Frame()
    {
        if (anchorUpdate)
            Reanchor();
    }

    private void MoveTo(Box2 box)
    {
        var point = new Vector2(box.Left, box.Top) - pivot.Offset() * box.Size + offset;
        Position = new Vector3(point, Position.Z);
    }

    private void Resize(Vector2 size)
    {
        var scale = LocalScale;
        LocalScale = new Vector3(
            Math.Clamp(offset.X == 0 ? scale.X : size.X + offset.X, 0, Screen.Width),
            Math.Clamp(offset.Y == 0 ? scale.Y : size.Y + offset.Y, 0, Screen.Height),
            scale.Z);
    }
}
