using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>What lies in old halls: a column that has broken, what fell off it, and what is left of another.</summary>
internal partial class BuildingFigure
{
    private static void DrawBrokenColumn(Masonry stone)
    {
        Beam(stone, new SKRect(58, Foot - 12, 142, Foot));
        Beam(stone, new SKRect(66, Foot - 24, 134, Foot - 12));
        FlutedColumn.Draw(stone, new SKPoint(Middle, Foot - 24), 128, 27, isWhole: false, jags: 0.4f);
        Boulder(stone, 46, Foot, 20, 17);
        Boulder(stone, 150, Foot, 14, 11);
    }

    /// <summary>One drum of it, which has rolled onto its side and shows its end.</summary>
    private static void DrawFallenColumn(Masonry stone)
    {
        const float Left = 34, Right = 142, Half = 31, Flat = 15;
        const int Flutes = 7;
        const float Axis = Foot - Half;
        var scene = stone.Scene;
        Boulder(stone, 170, Foot - 4, 18, 20);
        using (var builder = new SKPathBuilder())
        {
            builder.AddOval(new SKRect(Left - Flat, Axis - Half, Left + Flat, Axis + Half));
            builder.AddRect(new SKRect(Left, Axis - Half, Right, Axis + Half));
            scene.Ink(builder.Detach(), stone.Joint);
        }

        for (int i = 0; i < Flutes; i++)
        {
            float from = MathF.PI * ((float)i / Flutes - 0.5f), to = from + MathF.PI / Flutes;
            float top = Axis + Half * MathF.Sin(from), bottom = Axis + Half * MathF.Sin(to);
            using var flute = Brush.Down(top, bottom, stone.In(0.78f - 0.13f * i), stone.In(0.52f - 0.13f * i));
            using var strip = Polygon.Of(new SKRect(Left - Flat * MathF.Cos((from + to) / 2) * 0.8f, top + 0.7f, Right, bottom - 0.7f));
            scene.Canvas.DrawPath(strip, flute);
        }

        using (var end = Brush.Down(Axis - Half, Axis + Half, stone.Lit, stone.Body.Mix(stone.Lit, 0.4f), stone.Body))
            scene.Ink(Curves.Oval(Right, Axis, Flat, Half), end);
        using (var ring = Brush.Solid(stone.Joint.Fade(0.6f)).Line(1.6f))
            scene.Canvas.DrawOval(Right, Axis, Flat * 0.72f, Half * 0.74f, ring);
        scene.Ink(Curves.Oval(Right, Axis, Flat * 0.2f, Half * 0.2f), stone.Joint);
        Boulder(stone, 24, Foot, 22, 15);
        Boulder(stone, 104, Foot, 17, 12);
    }

    private static void DrawRubble(Masonry stone)
    {
        foreach (var (x, foot, half, tall) in (ReadOnlySpan<(float, float, float, float)>)[
            (78, Foot - 40, 24, 34), (116, Foot - 30, 26, 30), (48, Foot - 18, 25, 27), (94, Foot - 16, 27, 30), (142, Foot - 14, 26, 28),
            (26, Foot, 18, 16), (68, Foot, 25, 22), (118, Foot, 24, 19), (166, Foot, 19, 17),
        ])
            Boulder(stone, x, foot, half, tall);
    }

    /// <summary>A block with broken corners, whose top lies in the light.</summary>
    private static void Boulder(Masonry stone, float x, float foot, float half, float tall)
    {
        var (scene, chance) = (stone.Scene, stone.Chance);
        float lean = half * 0.3f * (chance.NextSingle() - 0.5f), edge = tall * (0.55f + 0.15f * chance.NextSingle());
        SKPoint
            left = new(x - half, foot - edge + lean), middle = new(x + half * 0.25f, foot - edge * 0.82f), right = new(x + half, foot - edge - lean),
            back = new(x + half * 0.4f, foot - tall - lean * 0.5f), corner = new(x - half * 0.55f, foot - tall + lean);
        scene.Ink(
            Polygon.Of([new(x - half * 0.92f, foot), left, corner, back, right, new(x + half * 0.95f, foot)]), stone.Body.Mix(stone.Shade, 0.3f));
        using SKPaint top = Brush.Solid(stone.Lit), side = Brush.Solid(stone.Shade);
        using (var lit = Polygon.Of([left, corner, back, right, middle]))
            scene.Canvas.DrawPath(lit, top);
        using var dark = Polygon.Of([middle, right, new(x + half * 0.95f, foot), new(x + half * 0.3f, foot)]);
        scene.Canvas.DrawPath(dark, side);
    }
}
