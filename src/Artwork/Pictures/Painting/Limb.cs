using SkiaSharp;

namespace Artwork.Pictures.Painting;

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

    /// <summary>A sleeve or bare arm as one outline: full at the shoulder, angular at the outside of the elbow, creased inside it.</summary>
    /// <param name="top">Half its width at the shoulder, and so on down to the wrist.</param>
    /// <param name="drop">How far the lower side of a wide sleeve hangs down at its end.</param>
    public static SKPath Arm(
        SKPoint shoulder, SKPoint elbow, SKPoint wrist, float top, float upper, float joint, float fore, float end, float drop = 0)
    {
        float down = Direction(shoulder, elbow), ahead = Direction(elbow, wrist), bend = MathF.IEEERemainder(ahead - down, 360);
        // Seen along the arm, the elbow points to this side.
        float outer = bend >= 0 ? -90 : 90, half = MathF.Abs(bend) / 2, along = down + bend / 2;
        float reach = MathF.Min(joint / MathF.Max(0.2f, MathF.Cos(half * MathF.PI / 180)), SKPoint.Distance(elbow, wrist) * 0.55f);
        SKPoint middle = Towards(shoulder, elbow, 0.5f), bulge = Towards(elbow, wrist, 0.36f);
        SKPoint tip = From(elbow, along + outer, joint * (1.1f + half * 0.011f)), crease = From(elbow, along - outer, reach);
        SKPoint outerEnd = From(wrist, ahead + outer, end), innerEnd = From(wrist, ahead - outer, end);
        if (outerEnd.Y > innerEnd.Y)
            outerEnd.Y += drop;
        else
            innerEnd.Y += drop;
        return Curves.Closed(
            From(shoulder, down + 180, top * 0.95f), From(shoulder, down + outer * 1.35f, top * 1.12f),
            From(middle, down + outer, upper * 1.1f), tip, From(bulge, ahead + outer, fore * 1.08f), outerEnd, outerEnd,
            innerEnd, innerEnd, From(bulge, ahead - outer, fore), crease, crease,
            From(middle, down - outer, upper), From(shoulder, down - outer * 1.2f, top));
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
