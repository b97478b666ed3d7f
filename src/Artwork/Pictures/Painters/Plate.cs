namespace Artwork.Pictures.Painters;

/// <summary>How a stretchable surface is made.</summary>
/// <param name="Radius">Of the corners; more than half the height gives round ends.</param>
/// <param name="Shadow">Room around the shape for its soft shadow.</param>
/// <param name="Edge">Width of the rim.</param>
internal sealed record Plate(int Width, int Height, int Radius, int Shadow, int Edge, string Tone)
{
    public bool GoldEdge { get; init; }

    /// <summary>A bright reflection on the upper half, as on a polished button.</summary>
    public bool Gloss { get; init; }

    /// <summary>Darker at the top: the surface lies deeper than its surroundings.</summary>
    public bool Sunk { get; init; }

    /// <summary>A second, faint line inside the rim.</summary>
    public bool InnerLine { get; init; }

    public float Opacity { get; init; } = 1;
}
