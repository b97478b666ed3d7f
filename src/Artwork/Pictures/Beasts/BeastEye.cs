using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>A living eye: a wide iris with light in it, under a dark lid.</summary>
internal static class BeastEye
{
    /// <param name="at">Where a place around the eye lies, outwards and downwards.</param>
    /// <param name="pupil">How wide it is, as a share of the eye.</param>
    /// <param name="tilt">How much higher the outer corner is.</param>
    public static void Draw(
        SKCanvas canvas, Func<float, float, SKPoint> at, float size, float tilt, float open, SKColor colour, float pupil, bool glows)
    {
        using var eye = Curves.Closed(
            at(-size - 0.8f, tilt + 1), at(-size - 0.8f, tilt + 1), at(-size * 0.6f, -open), at(size * 0.55f, -open - tilt * 0.7f),
            at(size + 0.8f, -tilt), at(size + 0.8f, -tilt), at(size * 0.55f, open * 0.95f), at(-size * 0.5f, open + 0.4f));
        var centre = at(0, 0);
        if (glows)
            Light.Glow(canvas, centre, size * 2.4f, colour.Fade(0.6f));
        using (var rim = Brush.Solid(Ink).Line(size * 0.42f))
            canvas.DrawPath(eye, rim);
        canvas.Save();
        canvas.ClipPath(eye, antialias: true);
        using (var iris = Brush.Radial(
            centre.X, centre.Y + size * 0.35f, size * 1.2f,
            colour.Mix(SKColors.White, glows ? 0.8f : 0.5f), colour, colour.Mix(Ink, glows ? 0.2f : 0.5f)))
            canvas.DrawPaint(iris);
        using (var black = Brush.Solid(Ink))
            canvas.DrawOval(centre.X, centre.Y, size * pupil, size * MathF.Max(pupil, 0.72f) * 0.95f, black);
        using (var lid = Brush.Down(centre.Y - open * 1.1f, centre.Y, Ink.Fade(0.75f), Ink.Fade(0)))
            canvas.DrawPaint(lid);
        canvas.Restore();
        using var light = Brush.Solid(SKColors.White);
        canvas.DrawCircle(centre.X - size * 0.26f, centre.Y - open * 0.36f, size * 0.19f, light);
        using var faint = Brush.Solid(SKColors.White.Fade(0.5f));
        canvas.DrawCircle(centre.X + size * 0.3f, centre.Y + open * 0.4f, size * 0.1f, faint);
    }

    /// <summary>For a face that looks ahead.</summary>
    /// <param name="x">How far each glass is from the middle.</param>
    public static void DrawGlasses(SKCanvas canvas, float x, float y, float radius)
    {
        using var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(radius * 0.33f);
        using var wire = Brush.Solid(SKColor.Parse("F5D070")).Line(radius * 0.18f);
        foreach (var line in new[] { edge, wire })
        {
            foreach (float side in Halves.Sides)
                canvas.DrawCircle(Halves.P(side, x, y), radius, line);
            canvas.DrawLine(Halves.P(-1, x - radius, y - 1), Halves.P(1, x - radius, y - 1), line);
        }
    }

    /// <summary>For a face that looks ahead, and doesn't want to be seen doing it.</summary>
    public static void DrawShades(SKCanvas canvas, float x, float y, float radius)
    {
        using SKPaint frame = Brush.Solid(Ink).Line(radius * 0.34f), shine = Brush.Solid(SKColors.White.Fade(0.7f)).Line(radius * 0.2f);
        using var glass = Brush.Down(y - radius, y + radius, SKColor.Parse("2A1A50"), SKColor.Parse("8A3A8C"), SKColor.Parse("FF9A5C"));
        canvas.DrawLine(Halves.P(-1, x - radius, y - radius * 0.4f), Halves.P(1, x - radius, y - radius * 0.4f), frame);
        foreach (float side in Halves.Sides)
        {
            SKPoint At(float across, float down) => Halves.P(side, x + across * radius, y + down * radius);
            using var lens = Curves.Closed(
                At(-1, -0.75f), At(-1, -0.75f), At(1.25f, -0.95f), At(1.25f, -0.95f), At(1.1f, 0.5f), At(0.2f, 1), At(-0.8f, 0.6f));
            canvas.DrawPath(lens, frame);
            canvas.DrawPath(lens, glass);
            var top = Halves.P(side, x, y);
            canvas.DrawLine(top.X - 0.5f * radius, top.Y + 0.2f * radius, top.X, top.Y - 0.5f * radius, shine);
        }
    }
}
