namespace Game.Ui.Lists;

/// <summary>The part of a circle of items that the player spins.</summary>
public sealed class CircleScrollPanel : Component
{
    private Vector2 mPrePos;

    public bool isPressed { get; private set; }

    public void Press(bool pressed)
    {
        if (pressed && IsRunning)
            mPrePos = Pointer.Position;
        isPressed = pressed;
    }

    /// <summary>Follows the pointer around the circle's centre.</summary>
    public void Drag()
    {
        if (!IsRunning || Pointer.Camera is not { } camera)
            return;
        var radius = Pointer.Position - camera.ToScreen(Position);
        var step = Pointer.Position - mPrePos;
        mPrePos = Pointer.Position;
        Pointer.ClickNeedsStillness = true;
        if (radius == Vector2.Zero)
            return;
        // Only the part of the movement across the radius turns the circle.
        float across = (radius.X * step.Y - radius.Y * step.X) / radius.Length();
        LocalAngles += new Vector3(0, 0, across / (radius.Length() * MathF.PI) * 180f);
    }
}
