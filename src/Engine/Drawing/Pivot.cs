using System.Numerics;

namespace Engine.Drawing;

/// <summary>The point of a widget that stands at its position.</summary>
public enum Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

public static class Pivots
{
    /// <summary>Where the widget's top left corner lies, as parts of its size.</summary>
    public static Vector2 Offset(this Pivot pivot) => new(-0.5f * ((int)pivot % 3), 0.5f * ((int)pivot / 3));
}
