using System.Numerics;

namespace Engine.Views;

/// <summary>
/// The root of a scene's interface: below it one unit is a virtual pixel. Its origin is the screen's centre; what
/// reckons from the top left corner hangs below an anchor.
/// </summary>
public sealed class UiRoot : Component
{
    public const float PixelsToWorld = 2f / Screen.Height;

    /// <summary>Draws the interface; its <see cref="Camera.TakesTouches"/> is the game's touch lock.</summary>
    public Camera? Camera;

    /// <summary>Stands at the screen's top left corner.</summary>
    public ViewObject? Anchor;

    protected internal override void Created()
    {
        LocalScale = new Vector3(PixelsToWorld);
        if (Anchor != null)
            Anchor.LocalPosition = new Vector3(-Screen.Width / 2f, Screen.Height / 2f, Anchor.LocalPosition.Z);
    }
}
