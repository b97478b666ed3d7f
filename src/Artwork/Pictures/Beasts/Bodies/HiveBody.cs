using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A hive in session, in wigs. All of them point at you.</summary>
internal sealed class HiveBody(SKColor straw) : IBeastBody
{
    private static readonly SKColor Honey = SKColor.Parse("F0A428"), Glass = SKColor.Parse("CDEAF6"), Wig = SKColor.Parse("F4F0EA"),
        Bench = SKColor.Parse("3F7A4A");

    /// <summary>From the back benches to the speaker.</summary>
    private static readonly (float X, float Y, float Size)[] Bees =
        [(-38, -36, 0.95f), (40, -36, 0.95f), (-54, 2, 1.15f), (56, 2, 1.15f), (1, 12, 2)];

    public float Foot => 106;

    public void Add(Layers layers)
    {
        // Ring upon ring of straw.
        foreach (var (y, half) in (ReadOnlySpan<(float, float)>)[
            (100, 40), (84, 46), (68, 50), (52, 52), (36, 54), (20, 54), (4, 51), (-12, 46), (-28, 38), (-44, 26), (-57, 13),
        ])
        {
            layers.Add(Curves.Closed(
                new(1 - half, y - 9), new(1 + half, y - 9), new(5 + half, y), new(1 + half, y + 9),
                new(1 - half, y + 9), new(-3 - half, y)), straw.Mix(Dusk, MathF.Max(y, 0) * 0.003f));
            for (float x = -half + 4; x < half; x += 9)
                layers.Cut(Curves.Open(new(x + 3, y - 8), new(x, y + 8)), 0.8f, straw.Mix(Dusk, 0.45f));
        }

        for (int i = 0; i < Bees.Length; i++)
        {
            var (x, y, size) = Bees[i];
            if (i == Bees.Length - 1)
                AddBenches(layers);
            AddBee(layers, x, y, size);
        }

        if (layers.IsFramed)
            layers.AddPlace(AddBar);
        AddGavel(layers, new(-34, 50));
        AddHand(layers, new(22, 38), new(30, 52), 105, 0.95f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var white = Brush.Solid(SKColors.White);
        using var ink = Brush.Solid(Ink);
        foreach (var (x, y, size) in Bees)
        {
            SKPoint B(float across, float down) => new(x + across * size, y + down * size);
            using var line = Brush.Solid(Ink).Line(0.7f * size);
            using var brow = Brush.Solid(Ink).Line(1.3f * size);
            foreach (float side in Sides)
            {
                var eye = new SKSize(2.5f * size, 3 * size);
                canvas.DrawOval(B(side * 3.6f, -2), eye, white);
                canvas.DrawOval(B(side * 3.6f, -2), eye, line);
                canvas.DrawOval(B(side * 3.2f, -1.6f), new(1.2f * size, 1.5f * size), ink);
                canvas.DrawLine(B(side * 1.2f, -4), B(side * 6.4f, -6), brow);
            }

            using var mouth = Curves.Open(B(-2.6f, 4.4f), B(0, 2.6f), B(2.6f, 4.4f));
            canvas.DrawPath(mouth, brow);
        }
    }

    private static void AddBenches(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of([P(side, 30, 26), P(side, 84, 20), P(side, 84, 106), P(side, 30, 106)]), Bench);
            layers.Trim(Curves.Open(P(side, 28, 28), P(side, 86, 22)), 4, Wood);
            foreach (float x in (ReadOnlySpan<float>)[42, 56, 70])
                layers.Tint(Curves.Oval(P(side, x, 41), 1.8f, 1.8f), Gold);
        }
    }

    /// <summary>Where the accused would stand.</summary>
    private static void AddBar(Layers layers)
    {
        layers.IsLoose = true;
        layers.Add(Polygon.Of([new(-130, 62), new(130, 62), new(130, 170), new(-130, 170)]), Wood);
        layers.Trim(Curves.Open(new(-130, 65), new(130, 65)), 6, Wood.Mix(SKColors.White, 0.25f));
        layers.IsLoose = false;
        foreach (float x in (ReadOnlySpan<float>)[-60, -17, 26])
        {
            layers.Add(Polygon.Of([new(x, 78), new(x + 36, 78), new(x + 36, 128), new(x, 128)]), Wood.Mix(Dusk, 0.14f), 0.9f);
            layers.Add(Polygon.Of([.. Enumerable.Range(0, 6).Select(i => Limb.From(new(x + 18, 103), i * 60 + 30, 13))]), Honey, 0.9f);
        }
    }

    private static void AddBee(Layers layers, float x, float y, float size)
    {
        SKPoint B(float across, float down) => new(x + across * size, y + down * size);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(B(side * 4, 2), B(side * 12, -10), B(side * 23, -9), B(side * 22, 3), B(side * 10, 9)), Glass, 0.9f);
        layers.Add(Curves.Closed(B(-9, 2), B(9, 2), B(10, 16), B(0, 25), B(-10, 16)), Honey, 0.9f);
        foreach (float band in (ReadOnlySpan<float>)[9, 16])
            layers.Tint(Polygon.Of([B(-12, band), B(12, band), B(12, band + 3.4f), B(-12, band + 3.4f)]), Ink);
        using (var curls = new SKPathBuilder())
        {
            foreach (var (across, down, radius) in (ReadOnlySpan<(float, float, float)>)[
                (-10, 8, 3.8f), (-11.4f, 2, 4.2f), (-11, -5, 4.6f), (-7, -10.6f, 4.8f), (0, -12.6f, 5), (7, -10.6f, 4.8f), (11, -5, 4.6f),
                (11.4f, 2, 4.2f),
                (10, 8, 3.8f),
            ])
                curls.AddCircle(B(across, 0).X, B(0, down).Y, radius * size);
            layers.Add(curls.Detach(), Wig, 0.9f);
        }

        layers.Add(Curves.Oval(x, y - 1.4f * size, 9.6f * size, 8.8f * size), Honey.Mix(SKColors.White, 0.15f), 0.9f);
        layers.Tint(Curves.Closed(B(-11, -5), B(-6, -7.4f), B(0, -8), B(6, -7.4f), B(11, -5), B(11, -14), B(-11, -14)), Wig);
        foreach (float side in Sides)
            layers.Add(Tail.Along((B(side * 3, -13), 0.9f * size), (B(side * 5, -19), 0.8f * size), (B(side * 9, -21), 1.4f * size)), Ink, 0.5f);
        if (size < 1.5f)
            AddHand(layers, B(MathF.Sign(-x) * 7, 7), B(MathF.Sign(-x) * 11, 13), x < 0 ? 62 : 118, size * 0.5f);
    }

    /// <summary>In a glove, with the forefinger pointing down at whoever stands there.</summary>
    private static void AddHand(Layers layers, SKPoint shoulder, SKPoint palm, float way, float size)
    {
        layers.Add(Limb.Along((shoulder, 4.4f * size), (Limb.From(palm, way, -8 * size), 4.4f * size)), Ink.Mix(SKColors.White, 0.15f), 0.7f);
        Fist.AddPointing(layers, palm, way, size, Wig);
    }

    private static void AddGavel(Layers layers, SKPoint grip)
    {
        SKPoint At(float x, float y) => grip + new SKPoint(x, y);
        layers.Add(Limb.Along((new(-18, 36), 4.2f), (At(2, 2), 4)), Ink.Mix(SKColors.White, 0.15f), 0.7f);
        layers.Add(Limb.Along((At(4, 10), 2.2f), (At(-6, -18), 2.2f)), Wood);
        layers.Add(Polygon.Of([At(-20, -22), At(2, -30), At(7, -17), At(-15, -9)]), Wood.Mix(SKColors.White, 0.12f));
        layers.Cut(Curves.Open(At(-15, -24), At(-10, -11)), 1.6f, Gold);
        layers.Cut(Curves.Open(At(-3, -28), At(2, -15)), 1.6f, Gold);
        Fist.Add(layers, At(4, 3), grip, -110, 180, 0.95f, Wig);
    }
}
