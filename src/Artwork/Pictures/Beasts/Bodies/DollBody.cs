using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A rag doll with buttons for eyes, and with all the pins that it was given.</summary>
internal sealed class DollBody(Beast beast, SKColor cloth) : IBeastBody
{
    private static readonly SKColor Steel = SKColor.Parse("C3CDE2"), Red = SKColor.Parse("C8303C");

    private readonly SKColor patch = beast.ColourOf("dark", SKColor.Parse("8A4A5A"));
    private readonly SKColor hair = beast.ColourOf("tips", SKColor.Parse("5A3050"));

    public float Foot => 68;

    public void Add(Layers layers)
    {
        foreach (var (from, to, head) in (ReadOnlySpan<(SKPoint, SKPoint, SKColor)>)[
            (new(20, 30), new(66, -6), Red), (new(-20, 36), new(-60, 62), SKColor.Parse("3F78C4")),
        ])
        {
            layers.Add(Limb.Along((from, 1.2f), (to, 1.4f)), Steel, 0.9f);
            layers.Add(Curves.Oval(to.X, to.Y, 5.4f, 5.4f), head, 0.9f);
        }

        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 11, 46), 10), (P(side, 17, 66), 10)), cloth.Mix(Dusk, 0.12f));
            layers.Add(Limb.Along(
                (P(side, 20, 20), 9), (P(side, 44, side > 0 ? 6 : 26), 9),
                (P(side, 50, side > 0 ? 1 : 28), 8)), cloth.Mix(Dusk, side > 0 ? 0.16f : 0.04f));
            AddStitches(layers, P(side, 40, side > 0 ? 0 : 18), P(side, 46, side > 0 ? 13 : 34), 3);
        }

        layers.Add(Curves.Closed([.. Mirror((14, 8), (24, 18), (25, 40), (20, 56), (8, 60))]), cloth);
        Weave(layers, new SKRect(-28, 6, 28, 64));
        layers.Add(Polygon.Of([new(-4, 22), new(16, 19), new(18, 38), new(-2, 41)]), patch, 0.9f);
        AddStitches(layers, new(-4, 23), new(-2, 40), 4);
        AddStitches(layers, new(16, 20), new(18, 37), 4);
        // A heart, where most of the pins went.
        layers.Add(Curves.Closed(new(7, 27), new(11, 22), new(14, 27), new(7, 36), new(7, 36), new(0, 28), new(3, 23)), Red, 0.7f);
        AddHead(layers);
        layers.Add(Limb.Along((new(-10, -44), 1.2f), (new(-28, -78), 1.4f)), Steel, 0.9f);
        layers.Add(Curves.Oval(-28, -79, 5.4f, 5.4f), Gold, 0.9f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var ink = Brush.Solid(Ink);
        // One button is larger, and the other hangs by its thread.
        foreach (var (x, y, size, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-12, -22, 9.4f, SKColor.Parse("E8485A")), (14, -19, 7.4f, SKColor.Parse("3E5A9A")),
        ])
        {
            canvas.DrawCircle(x, y, size + 1.2f, ink);
            using (var button = Brush.Down(y - size, y + size, colour.Mix(SKColors.White, 0.45f), colour, colour.Mix(Ink, 0.4f)))
                canvas.DrawCircle(x, y, size, button);
            using (var rim = Brush.Solid(colour.Mix(Ink, 0.45f)).Line(1.1f))
                canvas.DrawCircle(x, y, size * 0.68f, rim);
            using var thread = Brush.Solid(SKColor.Parse("FFF2D0")).Line(1.2f);
            canvas.DrawLine(x - size * 0.3f, y - size * 0.3f, x + size * 0.3f, y + size * 0.3f, thread);
            canvas.DrawLine(x + size * 0.3f, y - size * 0.3f, x - size * 0.3f, y + size * 0.3f, thread);
        }

        using var line = Brush.Solid(Ink).Line(1.7f);
        using (var mouth = Curves.Open(new(-19, -5), new(-10, 3), new(2, 5), new(13, 3), new(22, -5)))
            canvas.DrawPath(mouth, line);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-14, -1), (-7, 2.4f), (1, 3.8f), (9, 2.6f), (16, -1)])
            canvas.DrawLine(x - 0.6f, y - 3.6f, x + 0.6f, y + 3.6f, line);
    }

    private void AddHead(Layers layers)
    {
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (-26, -36, 205), (-18, -46, 232), (-6, -51, 258), (8, -51, 284), (20, -45, 308), (28, -35, 335),
        ])
            layers.Add(Tail.Along(
                (new(x, y), 4.4f), (Limb.From(new(x, y), way, 10), 4),
                (Limb.From(new(x, y), way + 22, 19), 3), (Limb.From(new(x, y), way + 8, 26), 0.8f)), hair, 0.9f);
        layers.Add(Curves.Closed([.. Mirror((12, -52), (31, -44), (38, -20), (31, 4), (14, 14))]), cloth.Mix(SKColors.White, 0.1f));
        Weave(layers, new SKRect(-40, -54, 42, 16));
        layers.Cut(Curves.Open(new(1, -52), new(4, -42), new(2, -32)), 1.2f, cloth.Mix(Dusk, 0.6f));
        AddStitches(layers, new(2, -50), new(2, -34), 4);
        foreach (float side in Sides)
            layers.Tint(Curves.Oval(P(side, 25, 0).X, -7, 5.6f, 4.4f), Red.Fade(0.35f));
    }

    private static void Weave(Layers layers, SKRect area)
    {
        using var threads = new SKPathBuilder();
        for (float x = area.Left; x < area.Right; x += 4)
            threads.AddRect(new SKRect(x, area.Top, x + 0.7f, area.Bottom));
        for (float y = area.Top; y < area.Bottom; y += 4)
            threads.AddRect(new SKRect(area.Left, y, area.Right, y + 0.7f));
        layers.Tint(threads.Detach(), Dusk.Fade(0.2f));
    }

    private static void AddStitches(Layers layers, SKPoint from, SKPoint to, int count)
    {
        float across = Limb.Direction(from, to) + 90;
        for (int i = 0; i < count; i++)
        {
            var middle = Limb.Towards(from, to, (i + 0.5f) / count);
            layers.Cut(Curves.Open(Limb.From(middle, across, 3), Limb.From(middle, across, -3)), 1);
        }
    }
}
