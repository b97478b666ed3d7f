namespace Engine.Content;

/// <summary>Widths along the four sides of a picture, in its own pixels.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public bool IsNone => this == default;

    public static Edges operator *(Edges edges, float factor) =>
        new(edges.Left * factor, edges.Top * factor, edges.Right * factor, edges.Bottom * factor);
}

/// <summary>
/// What is known of a picture before it is drawn. Width and height are those of the whole picture.
/// <paramref name="Border"/>: the parts that keep their size when it is stretched, counted from the picture's edge.
/// <paramref name="Padding"/>: room around the shape for its shadow, which lies outside the widget that shows it.
/// </summary>
public sealed record SpriteData(string Name, int Width, int Height, Edges Border, Edges Padding)
{
    /// <summary>The picture without the room for its shadow: the natural size of a widget.</summary>
    public float ShapeWidth => Width - Padding.Left - Padding.Right;

    public float ShapeHeight => Height - Padding.Top - Padding.Bottom;
}
