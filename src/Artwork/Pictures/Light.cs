using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Rays, sparks and glows that many pictures share.</summary>
internal static class Light
{
    /// <summary>Wedges of light around a point, fading outwards.</summary>
    public static void Rays(SKCanvas canvas, SKPoint centre, float reach, int count, SKColor colour, float turn = 0.2f)
    {
        using var builder = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            float angle = turn + i * MathF.Tau / count;
            float half = MathF.PI / count * (0.36f + 0.2f * (i % 3 - 1));
            builder.MoveTo(centre);
            builder.LineTo(centre.X + MathF.Cos(angle - half) * reach, centre.Y + MathF.Sin(angle - half) * reach);
            builder.LineTo(centre.X + MathF.Cos(angle + half) * reach, centre.Y + MathF.Sin(angle + half) * reach);
            builder.Close();
        }

        using var rays = builder.Detach();
        using var paint = Brush.Radial(centre.X, centre.Y, reach, colour, colour.Fade(0.6f), colour.Fade(0));
        canvas.DrawPath(rays, paint);
    }

    /// <param name="flat">How high it looks as a share of its width: less than 1 where it lies on the ground.</param>
    public static void Glow(SKCanvas canvas, SKPoint centre, float radius, SKColor colour, float flat = 1)
    {
        using var paint = Brush.Radial(0, 0, radius, colour, colour.Fade(0.42f), colour.Fade(0.12f), colour.Fade(0));
        Lay(canvas, centre, radius, flat, paint);
    }

    /// <summary>Lets a lamp light up what is painted there, where a glow would cover it.</summary>
    /// <param name="flat">As for a glow.</param>
    public static void Shine(SKCanvas canvas, SKPoint centre, float radius, SKColor colour, float flat = 1)
    {
        using var paint = Brush.Radial(0, 0, radius, colour, colour.Fade(0.55f), colour.Fade(0.18f), colour.Fade(0)).Mode(SKBlendMode.ColorDodge);
        Lay(canvas, centre, radius, flat, paint);
    }

    /// <summary>The shade on the ground around the foot of something, which is darkest where it stands.</summary>
    /// <param name="flat">As for a glow.</param>
    public static void Shade(SKCanvas canvas, SKPoint foot, float radius, float flat, SKColor colour)
    {
        using var paint = Brush.Radial(0, 0, radius, colour, colour.Fade(0.7f), colour.Fade(0));
        Lay(canvas, foot, radius, flat, paint);
    }

    private static void Lay(SKCanvas canvas, SKPoint centre, float radius, float flat, SKPaint paint)
    {
        canvas.Save();
        canvas.Translate(centre);
        canvas.Scale(1, flat);
        canvas.FillSoftly(new SKRect(-radius, -radius, radius, radius), paint);
        canvas.Restore();
    }

    /// <summary>A four-pointed glint.</summary>
    public static void Glint(SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        using var shape = Star(centre, radius, radius * 0.12f, 4);
        using var paint = Brush.Solid(colour);
        canvas.DrawPath(shape, paint);
    }

    /// <summary>A star with a point upwards.</summary>
    public static SKPath Star(SKPoint centre, float outer, float inner, int points)
    {
        using var builder = new SKPathBuilder();
        for (int i = 0; i < points * 2; i++)
        {
            var point = Around(centre, i % 2 == 0 ? outer : inner, i * MathF.PI / points);
            if (i == 0)
                builder.MoveTo(point);
            else
                builder.LineTo(point);
        }

        builder.Close();
        return builder.Detach();
    }

    /// <summary>A point at a distance, the angle counted clockwise from straight up.</summary>
    public static SKPoint Around(SKPoint centre, float distance, float angle) =>
        new(centre.X + MathF.Sin(angle) * distance, centre.Y - MathF.Cos(angle) * distance);
}
