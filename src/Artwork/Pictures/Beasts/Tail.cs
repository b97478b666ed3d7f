using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>Limbs without bones, which bend evenly: tails, coils and horns.</summary>
internal static class Tail
{
    private const int Parts = 5;

    public static SKPath Along(params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        var all = Bend(joints);
        // One outline costs a third as much as many bands. Discs close its ends, and the inner side of sharp bends.
        var (left, right) = (new SKPoint[all.Count], new SKPoint[all.Count]);
        for (int i = 0; i < all.Count; i++)
        {
            float way = Limb.Direction(all[Math.Max(i - 1, 0)].Place, all[Math.Min(i + 1, all.Count - 1)].Place);
            (left[i], right[all.Count - 1 - i]) =
                (Limb.From(all[i].Place, way - 90, all[i].Radius), Limb.From(all[i].Place, way + 90, all[i].Radius));
        }

        using var builder = new SKPathBuilder();
        using (var sides = Curves.Closed([.. left, .. right]))
            builder.AddPath(sides);
        foreach (var (place, radius) in joints)
            builder.AddCircle(place.X, place.Y, radius);
        return builder.Detach();
    }

    /// <summary>The same joints with others between them, so that they lie on a smooth line.</summary>
    public static List<(SKPoint Place, float Radius)> Bend(params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        var all = new List<(SKPoint Place, float Radius)>();
        for (int i = 0; i < joints.Length - 1; i++)
        {
            var (before, from, to, after) = (joints[Math.Max(i - 1, 0)], joints[i], joints[i + 1], joints[Math.Min(i + 2, joints.Length - 1)]);
            for (int part = 0; part < Parts; part++)
            {
                float t = part / (float)Parts;
                all.Add((new(Between(before.Place.X, from.Place.X, to.Place.X, after.Place.X, t), Between(
                    before.Place.Y, from.Place.Y, to.Place.Y, after.Place.Y, t)), float.Lerp(from.Radius, to.Radius, t)));
            }
        }

        all.Add(joints[^1]);
        return all;
    }

    /// <param name="half">Half its thickness.</param>
    public static SKPath Ring(SKPoint middle, float radius, float half) =>
        Along([.. Enumerable.Range(0, 9).Select(i => (Limb.From(middle, i * 45, radius), half))]);

    private static float Between(float before, float from, float to, float after, float t) =>
        0.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t + (3 * from - before - 3 * to + after) * t * t * t);
}
