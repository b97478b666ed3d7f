namespace Artwork.Pictures;

/// <summary>
/// What a widget has to know about a picture before it is drawn. Width and height are those of the whole picture, soft
/// shadow included. <paramref name="Borders"/> are the parts that keep their size when it is stretched, counted from
/// the picture's edge (all 0: not sliced); <paramref name="Padding"/> is the room for the shadow around the shape.
/// </summary>
public sealed record SpriteInfo(string Name, int Width, int Height, Borders Borders, Borders Padding);
