using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A woven rug that covers some cells of a board, with a sign in its middle and fringes at both ends. Threads run along the borders of the cells.
/// </summary>
internal sealed class RugPainter : Painter
{
    // Beyond the cells lie the fringes and room for the shadow.
    private const float Cell = 100, Fringe = 13, Margin = 8, Border = 24;

    private static readonly SKColor Gold = SKColor.Parse("D9A550");

    protected override SKSizeI UsualSize => new((int)(4 * Cell + 2 * (Fringe + Margin)), (int)(3 * Cell + 2 * Margin));

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var scene = TowerRoom.SceneOf(canvas, size.Width, subject);
        var (tone, mood) = (subject.Tone("red"), scene.Mood);
        var rug = SKRect.Inflate(SKRect.Create(size), -Fringe - Margin, -Margin);
        SKColor dye = tone.Dark.Mix(tone.Base, 0.25f).Mix(mood.Far, 0.2f), deep = dye.Mix(mood.Near, 0.4f), thread = Gold.Mix(mood.Near, 0.2f);
        using (var shade = Brush.Solid(SKColors.Black.Fade(0.55f)).Blur(4))
            canvas.DrawRect(rug.Left - Fringe, rug.Top + 2, rug.Width + 2 * Fringe, rug.Height + 3, shade);
        DrawFringe(canvas, rug, thread, new Random(subject.Seed));
        scene.Paint(SKRect.Create(size), () =>
        {
            scene.Ink(Polygon.Of(rug), thread);
            var band = SKRect.Inflate(rug, -5, -5);
            scene.Ink(Polygon.Of(band), deep);
            DrawBorder(canvas, band, dye.Mix(tone.Base, 0.2f), thread);
            var field = SKRect.Inflate(band, -Border, -Border);
            using (var wool = Brush.Down(field.Top, field.Bottom, dye, dye.Mix(tone.Base, 0.12f), dye))
                scene.Ink(Polygon.Of(field), wool);
            DrawField(scene, field, deep, thread);
            DrawSeams(canvas, rug, field, deep);
            DrawSign(scene, field, subject.Glyph, deep, thread);
        });
    }

    private static void DrawFringe(SKCanvas canvas, SKRect rug, SKColor thread, Random chance)
    {
        using var tassel = Brush.Solid(thread.Mix(SKColors.White, 0.12f)).Line(2.2f);
        for (float y = rug.Top + 3; y < rug.Bottom - 1; y += 4.6f)
        {
            foreach (var (from, way) in (ReadOnlySpan<(float, int)>)[(rug.Left, -1), (rug.Right, 1)])
                canvas.DrawLine(from, y, from + way * (Fringe - 3 * chance.NextSingle()), y + 3 * (chance.NextSingle() - 0.5f), tassel);
        }
    }

    /// <summary>Lozenges all around, as many as fit.</summary>
    private static void DrawBorder(SKCanvas canvas, SKRect band, SKColor colour, SKColor thread)
    {
        const float Middle = Border / 2, Half = 7;
        using SKPaint fill = Brush.Solid(colour), line = Brush.Solid(thread).Line(1.6f);
        int across = (int)(band.Width / 26), down = (int)(band.Height / 26);
        for (int i = 0; i <= across; i++)
        {
            float x = float.Lerp(band.Left + Middle, band.Right - Middle, (float)i / across);
            Lozenge(x, band.Top + Middle);
            Lozenge(x, band.Bottom - Middle);
        }

        for (int i = 1; i < down; i++)
        {
            float y = float.Lerp(band.Top + Middle, band.Bottom - Middle, (float)i / down);
            Lozenge(band.Left + Middle, y);
            Lozenge(band.Right - Middle, y);
        }

        void Lozenge(float x, float y)
        {
            using var shape = Polygon.Of([new(x - Half, y), new(x, y - Half), new(x + Half, y), new(x, y + Half)]);
            canvas.DrawPath(shape, fill);
            canvas.DrawPath(shape, line);
        }
    }

    /// <summary>A quarter of a flower in each corner.</summary>
    private static void DrawField(Scene scene, SKRect field, SKColor deep, SKColor thread)
    {
        float reach = MathF.Min(field.Width, field.Height) * 0.30f;
        scene.Canvas.Save();
        scene.Canvas.ClipRect(field);
        foreach (var corner in (ReadOnlySpan<SKPoint>)[
            new(field.Left, field.Top), new(field.Right, field.Top), new(field.Left, field.Bottom), new(field.Right, field.Bottom),
        ])
        {
            using var petals = Light.Star(corner, reach, reach * 0.72f, 12);
            using SKPaint fill = Brush.Solid(deep), line = Brush.Solid(thread.Fade(0.8f)).Line(2);
            scene.Canvas.DrawPath(petals, fill);
            scene.Canvas.DrawPath(petals, line);
            scene.Canvas.DrawCircle(corner, reach * 0.45f, line);
        }

        scene.Canvas.Restore();
    }

    private static void DrawSeams(SKCanvas canvas, SKRect rug, SKRect field, SKColor colour)
    {
        using var seam = Brush.Solid(colour).Line(2);
        int across = (int)MathF.Round(rug.Width / Cell), down = (int)MathF.Round(rug.Height / Cell);
        for (int i = 1; i < across; i++)
            canvas.DrawLine(rug.Left + i * rug.Width / across, field.Top, rug.Left + i * rug.Width / across, field.Bottom, seam);
        for (int i = 1; i < down; i++)
            canvas.DrawLine(field.Left, rug.Top + i * rug.Height / down, field.Right, rug.Top + i * rug.Height / down, seam);
    }

    private static void DrawSign(Scene scene, SKRect field, string glyph, SKColor deep, SKColor thread)
    {
        float high = field.Height * 0.47f, wide = MathF.Min(field.Width * 0.36f, high * 1.35f), side = high * 1.08f;
        var middle = new SKPoint(field.MidX, field.MidY);
        using (var ring = Brush.Solid(thread).Line(2.6f))
        {
            scene.Ink(Curves.Oval(middle, wide, high), deep);
            scene.Canvas.DrawOval(middle.X, middle.Y, wide - 5, high - 5, ring);
        }

        using var sign = Glyphs.Fit(glyph, SKRect.Create(middle.X - side / 2, middle.Y - side / 2, side, side), 0);
        // It is woven like the rest, or it would look like a thing that stands there.
        using SKPaint
            edge = Brush.Solid(thread.Mix(deep, 0.15f)).Line(3), fill = Brush.Solid(thread.Mix(deep, 0.45f)),
            weft = Brush.Solid(deep.Fade(0.55f)).Line(1.2f);
        scene.Canvas.DrawPath(sign, edge);
        scene.Canvas.DrawPath(sign, fill);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(sign, antialias: true);
        for (float y = middle.Y - side / 2; y < middle.Y + side / 2; y += 4.5f)
            scene.Canvas.DrawLine(middle.X - side / 2, y, middle.X + side / 2, y, weft);
        scene.Canvas.Restore();
    }
}
