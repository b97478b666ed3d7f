namespace Game.Asleep.Platform;

/// <summary>The overlay's entry on a screen. The game doesn't offer the overlay, so it keeps the icon away.</summary>
public sealed class PlixView : Component
{
    public ViewObject go_icon = null!;

    protected override void Frame() => go_icon.Active = false;
}
