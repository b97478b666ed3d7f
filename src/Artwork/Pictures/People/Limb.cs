using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Shapes that taper from joint to joint, as arms and fingers do.</summary>
internal static class Limb
{
    public static SKPath Along(params ReadOnlySpan<(SKPoint Place, float Radius)> joints)
    {
        using var builder = new SKPathBuilder();
        for (int i = 1; i < joints.Length; i++)
            AddBand(builder, joints[i - 1], joints[i]);
        return builder.Detach();
    }

    /// <summary>A point on the way from one place to another, and beyond.</summary>
    public static SKPoint Towards(SKPoint from, SKPoint to, float share) => new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);

    /// <summary>A point this far from another, in a direction in degrees, 0 to the right and 90 down.</summary>
    public static SKPoint From(SKPoint place, float direction, float distance) =>
        new(place.X + MathF.Cos(direction * MathF.PI / 180) * distance, place.Y + MathF.Sin(direction * MathF.PI / 180) * distance);

    public static float Direction(SKPoint from, SKPoint to) => MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI;

    /// <summary>What a band around two discs would hold.</summary>
    private static void AddBand(SKPathBuilder builder, (SKPoint Place, float Radius) a, (SKPoint Place, float Radius) b)
    {
        float ahead = Direction(a.Place, b.Place), distance = SKPoint.Distance(a.Place, b.Place);
        float turn = MathF.Acos(Math.Clamp((a.Radius - b.Radius) / MathF.Max(distance, 0.01f), -1, 1)) * 180 / MathF.PI;
        builder.ArcTo(Disc(a), ahead + turn, 360 - 2 * turn, true);
        builder.ArcTo(Disc(b), ahead - turn, 2 * turn, false);
        builder.Close();

        static SKRect Disc((SKPoint Place, float Radius) joint) =>
            new(joint.Place.X - joint.Radius, joint.Place.Y - joint.Radius, joint.Place.X + joint.Radius, joint.Place.Y + joint.Radius);
    }
}
