using System.Numerics;

namespace Engine.Drawing;

/// <summary>An upright box, y upwards; empty when nothing was added to it.</summary>
public readonly record struct Box2(float Left, float Bottom, float Right, float Top)
{
    public static readonly Box2 Empty = new(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);
    public static readonly Box2 Unit = new(0, 0, 1, 1);

    public bool IsEmpty => Right < Left || Top < Bottom;

    public float Width => IsEmpty ? 0 : Right - Left;

    public float Height => IsEmpty ? 0 : Top - Bottom;

    public Vector2 Size => new(Width, Height);

    public Vector2 Center => IsEmpty ? Vector2.Zero : new((Left + Right) / 2, (Top + Bottom) / 2);

    public static Box2 Around(Vector2 center, Vector2 size) =>
        new(center.X - size.X / 2, center.Y - size.Y / 2, center.X + size.X / 2, center.Y + size.Y / 2);

    public Box2 With(Vector2 point) =>
        new(MathF.Min(Left, point.X), MathF.Min(Bottom, point.Y), MathF.Max(Right, point.X), MathF.Max(Top, point.Y));

    public Box2 With(Box2 other) => other.IsEmpty ? this : With(new Vector2(other.Left, other.Bottom)).With(new Vector2(other.Right, other.Top));

    public Box2 Moved(Vector2 step) => new(Left + step.X, Bottom + step.Y, Right + step.X, Top + step.Y);

    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    public bool Contains(Box2 other) => Left <= other.Left && other.Right <= Right && Bottom <= other.Bottom && other.Top <= Top;

    /// <summary>Touching edges count.</summary>
    public bool Overlaps(Box2 other) =>
        Left <= other.Right && other.Left <= Right && Bottom <= other.Top && other.Bottom <= Top;
}
