using SkiaSharp;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>For bodies whose halves are alike: a place in one half, given by its distance from the middle, is in the other too.</summary>
internal static class Halves
{
    public static readonly float[] Sides = [1, -1];

    public static SKPoint P(float side, float x, float y) => new(side * x + 1, y);

    /// <summary>Points down the right side and up the left one.</summary>
    public static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => P(1, p.X, p.Y)).Concat(right.Reverse().Select(p => P(-1, p.X, p.Y)));
}
