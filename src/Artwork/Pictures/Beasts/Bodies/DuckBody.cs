using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A duck in the cloak of somebody worse, with a fork in place of the scythe. It looks at you.</summary>
internal sealed class DuckBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Bill = SKColor.Parse("F0962E"), Cloak = SKColor.Parse("3A3054"), Meat = SKColor.Parse("C8583C");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));

    public float Foot => 88;

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            AddPicnic(layers);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 8, 76), P(side, 18, 76), P(side, 30, 86), P(side, 30, 90), P(side, 14, 89), P(side, 2, 90)), Bill, 0.9f);
        layers.Add(Curves.Closed([
            new(-20, -6), new(22, -6), new(42, 18), new(50, 52), .. Fur.Tufts(new(54, 74), new(-52, 74), 8, -7), new(-48, 52), new(-40, 18),
        ]), Cloak.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed(new(-14, 2), new(16, 2), new(29, 30), new(27, 62), new(1, 78), new(-25, 62), new(-27, 30)), pale);
        Scales.Lay(layers, new SKRect(-28, 14, 30, 76), 9, 0.7f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed([
                P(side, 2, 4), P(side, 26, 2), P(side, 44, 22), P(side, 53, 54), .. Fur.Tufts(P(side, 56, 78), P(side, 24, 80), 3, side * -6),
                P(side, 22, 52), P(side, 18, 26),
            ]), Cloak);
            layers.Fold((P(side, 26, 12), P(side, 36, 36), P(side, 38, 70), 5), (P(side, 36, 22), P(side, 46, 44), P(side, 49, 70), 4));
        }

        AddFork(layers);
        AddHead(layers);
        layers.Add(Curves.Oval(1, 20, 4.6f, 4.6f), Gold, 0.9f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var white = Brush.Solid(SKColor.Parse("FFF8E0"));
        using var ink = Brush.Solid(Ink);
        using var line = Brush.Solid(Ink).Line(1.6f);
        foreach (float side in Sides)
        {
            var eye = P(side, 11.4f, -21);
            canvas.DrawOval(eye.X, eye.Y, 8.2f, 8.2f, white);
            canvas.DrawOval(eye.X, eye.Y, 8.2f, 8.2f, line);
            canvas.DrawCircle(eye.X, eye.Y + 0.6f, 2.5f, ink);
            // Not even a lid moves.
            using var lid = Curves.Closed(
                P(side, 1.6f, -21.4f), P(side, 1.6f, -21.4f), P(side, 21, -24.4f), P(side, 21, -24.4f), P(side, 18, -32), P(side, 4, -32));
            using var skin = Brush.Solid(dark.Mix(Dusk, 0.35f));
            canvas.DrawPath(lid, skin);
            canvas.DrawLine(P(side, 2.4f, -21.5f), P(side, 20.6f, -24.4f), line);
            var nostril = P(side, 3.6f, -6);
            canvas.DrawOval(nostril.X, nostril.Y, 1, 1.8f, ink);
        }
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-30, 14), new(-38, -6), new(-35, -32), new(-18, -50), new(6, -62), new(20, -70), new(20, -70), new(20, -54), new(34, -36),
            new(40, -6),
            new(32, 14), new(0, 20)), Cloak);
        layers.Fold((new(14, -60), new(-14, -44), new(-31, -14), 5), (new(18, -56), new(30, -34), new(34, -6), 4));
        layers.Add(Curves.Closed([.. Mirror((10, -46), (25, -36), (30, -14), (26, 6), (12, 14))]), Ink.Mix(Cloak, 0.25f));
        layers.Add(Curves.Closed([.. Mirror((9, -39), (22, -31), (25, -14), (20, 4), (8, 10))]), dark);
        Fur.Lay(layers, beast.Seed, 40, 6, chance =>
        {
            var from = P(1, chance.NextSingle() * 40 - 20, -36 + chance.NextSingle() * 40);
            return (from, Limb.Direction(P(1, 0, -12), from));
        }, 0.8f);
        layers.Add(Curves.Closed([.. Mirror((8, 2), (14, 4), (12, 11), (4, 13))]), Bill.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed([.. Mirror((4, -14), (8, -8), (16, -2), (20, 5), (13, 9), (4, 7))]), Bill);
    }

    /// <summary>It came for the sausage.</summary>
    private void AddFork(Layers layers)
    {
        layers.Add(Limb.Along((new(58, 86), 2.4f), (new(54, -22), 2.2f)), Wood);
        layers.Add(Curves.Closed(new(51, -18), new(57, -18), new(66, -30), new(66, -38), new(54, -33), new(41, -38), new(41, -30)), Steel);
        foreach (float x in (ReadOnlySpan<float>)[43, 53.5f, 64])
            layers.Add(Limb.Along((new(x, -34), 2), (new(x, -60), 1)), Steel, 0.9f);
        layers.Add(Tail.Along((new(36, -42), 5), (new(52, -47), 6), (new(70, -52), 5)), Meat);
        foreach (float x in (ReadOnlySpan<float>)[44, 52, 60])
            layers.Cut(Curves.Open(new(x - 2, -49 - (x - 44) * 0.3f), new(x + 2, -43 - (x - 44) * 0.3f)), 1.2f, Meat.Mix(Dusk, 0.5f));
        layers.Add(Limb.Along((new(40, 34), 9), (new(52, 28), 8)), Cloak.Mix(SKColors.White, 0.08f), joint: new(40, 34));
        foreach (var (y, reach) in (ReadOnlySpan<(float, float)>)[(34, 8), (28, 10), (22, 9)])
            layers.Add(Limb.Along((new(50, y), 3.6f), (new(53 + reach, y - 2), 2.6f)), pale, 0.9f);
    }

    /// <summary>It is over.</summary>
    private static void AddPicnic(Layers layers)
    {
        layers.IsLoose = true;
        SKPoint At(float x, float y) => new(x * (0.85f + y * 0.006f), 74 + y);
        layers.Add(Polygon.Of([At(-104, 0), At(104, 0), At(108, 130), At(-108, 130)]), Linen.Mix(SKColors.White, 0.4f));
        for (float x = -98; x < 100; x += 28)
            layers.Tint(Polygon.Of([At(x, 0), At(x + 14, 0), At(x + 14, 130), At(x, 130)]), Red.Fade(0.7f));
        for (float y = 2, high = 7; y < 130; y += high * 2, high *= 1.16f)
            layers.Tint(Polygon.Of([At(-120, y), At(120, y), At(120, y + high), At(-120, y + high)]), Red.Fade(0.7f));
        layers.IsLoose = false;
    }
}
