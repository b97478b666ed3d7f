namespace Game.MiniGames.Slots;

/// <summary>The knob of the lever, which is dragged down.</summary>
public sealed class RockerController : Component
{
    private const float rollThearhold = 100;
    private const float Reach = 100;
    private const float ReturnSeconds = 0.3f;

    /// <summary>Stands at the lever's hinge and is stretched to the knob.</summary>
    public ViewObject rod = null!;

    private Vector3 rest;

    /// <summary>It was pulled far enough and let go; gives its height.</summary>
    public event Action<int>? OnRockerRoll;

    protected override void Created()
    {
        rest = LocalPosition;
        TouchEvents.Of(this).Press = (_, isDown) => Hold(isDown);
        TouchEvents.Of(this).Drag = (_, step) => MoveTo(Math.Clamp(LocalPosition.Y + step.Y, -Reach, Reach));
    }

    protected override void Disabled() => MoveTo(rest.Y);

    private void Hold(bool isDown)
    {
        if (isDown)
        {
            Tween.StopAll(Object);
            MoveTo(rest.Y);
            return;
        }

        if (!Pointer.IsCutShort && rest.Y - LocalPosition.Y > rollThearhold)
        {
            SoundHelper.PlaySFX(SoundName.SLOTMACHINE_DRAG);
            OnRockerRoll?.Invoke((int)LocalPosition.Y);
        }

        Tween.To(() => LocalPosition.Y, MoveTo, rest.Y, ReturnSeconds).Of(Object);
    }

    private void MoveTo(float height)
    {
        LocalPosition = rest with { Y = height };
        rod.LocalScale = new Vector3(1, height / Reach, 1);
    }
}
