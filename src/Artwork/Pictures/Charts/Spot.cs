namespace Artwork.Pictures.Charts;

/// <summary>A spot of the world map that stays free for a city, in pixels from the picture's top left corner.</summary>
/// <param name="Landmark">A figure that stands beside it, or null.</param>
/// <param name="IsOnRoad">The road joins these places in their order.</param>
public sealed record Spot(int X, int Y, Terrain Terrain, string? Landmark, bool IsOnRoad)
{
    /// <summary>Roads that begin here, point by point. A map that has any of these gets no other.</summary>
    public IReadOnlyList<System.Numerics.Vector2[]> Roads { get; init; } = [];
}
