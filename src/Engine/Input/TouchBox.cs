using System.Numerics;

namespace Engine.Input;

/// <summary>
/// The area in which an object can be touched, in its own space. It fits the widgets at and below the object (on a
/// clipping panel: the clip box) until a size is set.
/// </summary>
public class TouchBox : Component
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; }

    public bool FitsWidgets { get; set; } = true;

    /// <summary>The upright box around the area in the world.</summary>
    public Box2 WorldBox => default;

    /// <summary>The same in virtual pixels.</summary>
    public Box2 ScreenBox => default;

    /// <summary>Whether the areas meet on the screen, this one moved by some virtual pixels. Touching edges count.</summary>
    public bool Overlaps(TouchBox other, Vector2 offset = default) => false;

    public bool Overlaps(Box2 worldBox, Vector2 offset = default) => false;
}
