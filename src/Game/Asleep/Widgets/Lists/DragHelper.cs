namespace Game.Asleep.Widgets.Lists;

/// <summary>Something that can be dragged anywhere and dropped on its destination; it then goes back to its place.</summary>
public sealed class DragHelper : Component
{
    private const float ScaleSeconds = 0.1f;

    /// <summary>In front of everything else.</summary>
    private const float HeldDepth = -0.1f;

    public Action<ViewObject, Vector2>? dragEvent;
    public Action<ViewObject, bool>? pressEevent;

    /// <summary>Dropped on the destination.</summary>
    public Action? dragIn;

    /// <summary>Dropped; with what lay under the pointer.</summary>
    public Action<ViewObject>? dragFinished;

    /// <summary>A click without a drag.</summary>
    public Action<ViewObject>? onClick;

    public ViewObject? destination;
    public bool BackToOriginPosition = true;

    /// <summary>Seconds for the way back.</summary>
    public float TweenDuration = 0.3f;

    /// <summary>Its scale while held.</summary>
    public Vector3 DragScale = Vector3.One;

    private Vector3 startPosition;
    private Vector3 startScale;
    private bool m_draged;
    private Tween? scaling;

    protected override void FirstShown()
    {
        startPosition = LocalPosition;
        startScale = LocalScale;
    }

    private void OnPress(bool pressed)
    {
        pressEevent?.Invoke(Object, pressed);
        if (pressed)
        {
            m_draged = false;
            scaling = Tween.Scale(Object, DragScale, ScaleSeconds);
            return;
        }

        scaling?.Stop();
        if (m_draged)
            Drop();
        LocalScale = startScale;
    }

    private void OnDrag(Vector2 step)
    {
        m_draged = true;
        dragEvent?.Invoke(Object, step);
        if (Pointer.Camera is { } camera)
            Position = camera.ToWorld(Vector2.Clamp(Pointer.Position, Vector2.Zero, new Vector2(Screen.Width, Screen.Height))) with { Z = HeldDepth };
    }

    private void OnClick()
    {
        if (!m_draged)
            onClick?.Invoke(Object);
    }

    private void Drop()
    {
        if (Pointer.HitTest(Pointer.Position, Object) is { } below)
            dragFinished?.Invoke(below);
        if (GetInChildren<TouchBox>() is { } own && destination.IsAlive() && destination.GetInChildren<TouchBox>() is { } target
            && own.Overlaps(target))
            dragIn?.Invoke();
        if (BackToOriginPosition)
            Tween.Move(Object, startPosition, TweenDuration);
    }
}
