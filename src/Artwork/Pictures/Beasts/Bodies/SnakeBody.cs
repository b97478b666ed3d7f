using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A snake that rears up out of its coils and spreads its hood.</summary>
internal sealed class SnakeBody(Beast beast, SKColor coat) : IBeastBody
{
    /// <summary>The side of its coil that is near the viewer, from right to left.</summary>
    private static readonly (SKPoint Place, float Radius)[] Near =
        [(new(56, 65), 10), (new(36, 77), 11.5f), (new(0, 80), 12.5f), (new(-36, 77), 11.5f), (new(-56, 65), 10)];

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8A0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    public float Foot => 90;

    public void Add(Layers layers)
    {
        layers.Add(Tail.Along((new(50, 60), 8), (new(58, 52), 7), (new(63, 38), 5), (new(56, 26), 3.4f), (new(61, 12), 0.6f)), coat);
        Scales.Lay(layers, new SKRect(30, 10, 72, 74), 5);
        var coil = coat.Mix(Dusk, 0.06f);
        layers.Add(Tail.Along([(new(0, 49), 9), (new(32, 51), 9), .. Near, (new(-32, 51), 9), (new(0, 49), 9)]), coil);
        Scales.Lay(layers, new SKRect(-68, 38, 68, 94), 5.6f);
        layers.Tint(Curves.Closed(new(-44, 34), new(44, 34), new(38, 62), new(-38, 62)), Dusk.Fade(0.35f));
        layers.Add(Curves.Closed([.. Mirror((8, -26), (22, -20), (33, -2), (30, 18), (17, 34), (13, 48), (16, 78))]), coat);
        Scales.Lay(layers, new SKRect(-36, -28, 36, 76), 5.6f);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(side * 21, 3, 5.6f, 7.6f), dark);
            layers.Tint(Curves.Oval(side * 21, 3, 2.8f, 4.2f), pale);
        }

        layers.Add(Curves.Closed([.. Mirror((6, -14), (13, -4), (14, 12), (9, 30), (8, 48), (10, 76))]), pale, 0.7f);
        for (int i = 0; i < 11; i++)
        {
            float y = -4 + i * 6.6f, half = i < 4 ? 11.5f : 13 - i * 0.62f;
            layers.Cut(Curves.Open(new(-half, y - 2), new(0, y + 2.4f), new(half, y - 2)), 0.7f);
        }

        layers.Tint(Curves.Closed(new(-16, -20), new(18, -20), new(16, 0), new(4, 5), new(-12, 0)), Dusk.Fade(0.45f));
        // The coil's near side once more, before the body that rises from it.
        layers.Add(Tail.Along(Near), coil, line: 0);
        Scales.Lay(layers, new SKRect(-68, 52, 68, 94), 5.6f);
        layers.Cut(Curves.Open(new(-44, 64), new(-34, 66.5f), new(0, 68), new(34, 66.5f), new(44, 64)));
        AddHead(layers);
        if (beast.Has("books"))
            AddBooks(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using (var tongue = Curves.Open(new(2.4f, -13), new(3, -5), new(6, 0), new(4, 7)))
        using (var edge = Brush.Solid(Ink).Line(3))
        using (var red = Brush.Solid(SKColor.Parse("E04858")).Line(1.6f))
        {
            foreach (var line in new[] { edge, red })
            {
                canvas.DrawPath(tongue, line);
                canvas.DrawLine(4.2f, 6, 0.5f, 11, line);
                canvas.DrawLine(4.2f, 6, 8.4f, 10.5f, line);
            }
        }

        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => On(side * (10.4f + x), -31 + y), 4.6f, 2, 3.2f,
                beast.Eyes, 0.2f, beast.Glows);
        using (var mouth = Curves.Open(On(-15, -24), On(-9, -17), On(0, -13.6f), On(9, -17), On(15, -24)))
        using (var line = Brush.Solid(Ink).Line(1.2f))
            canvas.DrawPath(mouth, line);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        using var rim = Brush.Solid(Ink).Line(1);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            using var fang = Curves.Closed(
                On(side * 5, -16), On(side * 5, -16), On(side * 8, -17), On(side * 8, -17), On(side * 6, -9), On(side * 6, -9));
            canvas.DrawPath(fang, rim);
            canvas.DrawPath(fang, white);
            canvas.DrawOval(On(side * 3.4f, -21), new SKSize(0.8f, 1.2f), hole);
        }
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((5, -48), (15, -44), (20, -32), (16, -21), (8, -13), (3, -10.5f)).Select(p => On(p.X, p.Y))]),
            coat.Mix(SKColors.White, 0.06f));
        Scales.Lay(layers, new SKRect(-20, -50, 24, -34), 4.6f, 0.8f);
        layers.Tint(Curves.Closed(On(-20, -24), On(-10, -18), On(0, -15), On(10, -18), On(20, -24), On(12, -6), On(-12, -6)), pale);
        layers.Dent(Curves.Closed(On(-3, -36), On(3, -36), On(2, -24), On(-2, -24)), 0.4f);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Closed(On(side * 5, -34), On(side * 11, -37), On(side * 16, -33), On(side * 11, -27), On(side * 6, -28)), 0.6f);
            // A ridge over each eye.
            layers.Add(Curves.Closed(
                On(side * 4, -31), On(side * 4, -31), On(side * 10, -36), On(side * 18, -37),
                On(side * 18, -37), On(side * 11, -41), On(side * 5, -37)), coat.Mix(SKColors.White, 0.14f), 0.7f);
        }
    }

    /// <summary>They have not fallen down yet.</summary>
    private static void AddBooks(Layers layers)
    {
        using var moved = layers.Move(new(2.4f, -48.6f), size: 0.66f);
        foreach (var (left, right, top, cover) in (ReadOnlySpan<(float, float, float, string)>)[
            (-34, 34, -16, "8A2F3E"), (-28, 38, -32, "2F5C8A"), (-32, 26, -48, "5A3A9A"),
        ])
            Belongings.AddBook(layers, left, right, top, SKColor.Parse(cover));
    }

    /// <summary>The head is turned a little to the right.</summary>
    private static SKPoint On(float x, float y) => new(x * 0.97f + 2.4f - MathF.Abs(x) * 0.04f, y);

    /// <summary>Points down the right side and up the left one.</summary>
    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => new SKPoint(p.X, p.Y)).Concat(right.Reverse().Select(p => new SKPoint(-p.X, p.Y)));
}
