namespace Game.Asleep.Widgets.Placement;

/// <summary>Enlarges its object until the artwork covers the screen; it never shrinks it.</summary>
public sealed class FullScreenAdapterScale : Component
{
    /// <summary>Its scale is the artwork's size.</summary>
    public ViewObject? refer;

    protected override void FirstShown()
    {
        if (refer is not { LocalScale: { X: > 0, Y: > 0 } size })
            return;
        float factor = MathF.Max(1, MathF.Max(Screen.Width / size.X, Screen.Height / size.Y));
        LocalScale *= new Vector3(factor, factor, 1);
    }
}
