namespace Artwork.Pictures;

/// <summary>Widths in pixels at the four sides of a picture.</summary>
public readonly record struct Borders(int Left, int Top, int Right, int Bottom)
{
    public static Borders All(int width) => new(width, width, width, width);
}
