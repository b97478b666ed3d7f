using System.Numerics;

namespace Engine.Widgets;

/// <summary>Makes an object shrink a little while it is pressed.</summary>
public class PressScale : Component
{
    /// <summary>What shrinks; by default the object itself.</summary>
    public ViewObject? Target;

    public Vector3 Pressed = new(0.94f, 0.94f, 1f);
    public Vector3 Hovered = Vector3.One;
    public float Duration = 0.1f;
}
