namespace Game.Inventory.Equipment;

/// <summary>A tip beside what was tapped, towards the middle of the screen. A tap or the back key closes it.</summary>
public abstract class EquipmentTip : Component
{
    private const float Depth = -410;

    public Sprite mBackground = null!;

    private ViewObject? Trigger;
    private Action<ViewObject>? CloseCallback;

    public void Close()
    {
        var closed = CloseCallback;
        CloseCallback = null;
        closed?.Invoke(Object);
        SetActive(false);
    }

    /// <summary>Where the middle of a tip of this size stands, with the screen's middle at 0.</summary>
    public static Vector2 PlaceOf(Vector2 target, float offset, Vector2 size, Vector2 screen)
    {
        var room = (screen - size) / 2;
        float x = target.X > 0 ? Math.Max(target.X - size.X / 2, -room.X) : Math.Min(target.X + size.X / 2, room.X);
        float y = target.Y > 0 ? Math.Max(target.Y - size.Y / 2 - offset, -room.Y) : Math.Min(target.Y + size.Y / 2 + offset, room.Y);
        return new Vector2(x, y);
    }

    /// <param name="trans">Target and offset are in the space of its parent; without it, of the world.</param>
    protected void Open(ViewObject? trigger, Vector3 targetPos, Vector3 offset, ViewObject? trans, Action<ViewObject>? closeCB)
    {
        // Whoever opened it last still waits to hear that it is theirs no longer.
        Close();
        (Trigger, CloseCallback) = (trigger, closeCB);

        var root = Object.Parent!;
        var middle = root.ToLocalPoint(Vector3.Zero);
        var target = InRoot(targetPos) - middle;
        float rise = InRoot(targetPos + offset).Y - InRoot(targetPos).Y;
        var place = PlaceOf(target.AsVector2(), rise, mBackground.LocalScale.AsVector2(), new Vector2(Screen.Width, Screen.Height));
        LocalPosition = new Vector3(middle.AsVector2() + place, Depth);
        SetActive(true);

        Vector3 InRoot(Vector3 point) => root.ToLocalPoint(trans?.Parent?.ToWorldPoint(point) ?? point);
    }

    protected override void Frame()
    {
        if (Trigger is { Shown: false })
            Close();
    }
}
