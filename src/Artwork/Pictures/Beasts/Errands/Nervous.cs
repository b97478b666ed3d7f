using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A pine that bites its nails and drops its needles, for somebody has come with a knife and a fork.</summary>
internal static class Nervous
{
    private static readonly SKColor Coat = SKColor.Parse("C88440");

    /// <summary>What is left of the top.</summary>
    public static void AddTop(Layers layers, SKColor bark, SKColor leaves)
    {
        foreach (var (y, reach) in (ReadOnlySpan<(float, float)>)[(-85, 11), (-75, 20), (-64, 28)])
        {
            foreach (float side in Sides)
            {
                var tip = P(side, reach, y - reach * 0.34f);
                layers.Add(Limb.Along((P(1, 0, y + 4), 2.6f), (tip, 1.3f)), bark.Mix(Dusk, 0.1f), 0.9f);
                for (int i = 0; i < 3; i++)
                    AddNeedle(layers, Limb.Towards(P(1, 0, y + 4), tip, 0.66f + i * 0.17f), 90 - side * (20 + i * 14), leaves);
            }
        }

        layers.Add(Limb.Along((new(1, -44), 7), (new(1, -98), 1.6f)), bark);
    }

    public static void AddBefore(Layers layers, SKColor bark, SKColor leaves)
    {
        AddTeeth(layers);
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along((P(side, 26, 36), 5), (P(side, 42, 50), 5), (P(side, 36, 60), 5), (P(side, 20, 48), 4.6f)),
                bark.Mix(SKColors.White, 0.06f));
            foreach (float x in (ReadOnlySpan<float>)[0, 4.8f, 9.6f])
                layers.Add(Limb.Along((P(side, 11 + x, 46), 2.5f), (P(side, 5 + x, 33 + x * 0.3f), 1.8f)), bark.Mix(SKColors.White, 0.16f), 0.9f);
        }

        var chance = new Random(7);
        for (int i = 0; i < 14; i++)
        {
            float side = i % 2 == 0 ? -1 : 1;
            AddNeedle(layers, P(side, 34 + chance.NextSingle() * 34, -40 + i * 7.6f), 60 + chance.NextSingle() * 60, leaves);
        }

        AddBeaver(layers, new(60, 38), 1.16f);
        if (layers.IsFramed)
            AddHeap(layers, leaves);
    }

    /// <summary>They look at who has come.</summary>
    public static void DrawEyes(SKCanvas canvas, SKColor iris)
    {
        using SKPaint rim = Brush.Solid(Ink).Line(2), white = Brush.Solid(SKColors.White), colour = Brush.Solid(iris), black = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            var at = P(side, 10.5f, -7);
            canvas.DrawOval(at, new SKSize(7.6f, 8.8f), rim);
            canvas.DrawOval(at, new SKSize(7.6f, 8.8f), white);
            canvas.DrawCircle(at.X + 2.6f, at.Y + 3.4f, 4, colour);
            canvas.DrawCircle(at.X + 2.8f, at.Y + 3.6f, 2.3f, black);
            canvas.DrawCircle(at.X + 1.6f, at.Y + 2, 1.2f, white);
        }
    }

    private static void AddTeeth(Layers layers)
    {
        layers.Add(Curves.Closed(P(-1, 15, 24), P(-1, 8, 19), P(1, 8, 19), P(1, 15, 24), P(1, 12, 33), P(-1, 12, 33)), SKColor.Parse("FFF6E0"), 1.4f);
        layers.Cut(Curves.Open(P(-1, 13, 26), P(-1, 8, 24.6f), P(-1, 3, 27), P(1, 3, 25), P(1, 8, 27), P(1, 13, 25.6f)), 1.2f);
        layers.Cut([.. new[] { -9f, -4.5f, 0, 4.5f, 9 }.Select(x => Curves.Open(P(1, x, 20), P(1, x, 32)))], 0.9f);
    }

    private static void AddNeedle(Layers layers, SKPoint from, float way, SKColor leaf) =>
        layers.Add(Limb.Along((from, 1.5f), (Limb.From(from, way, 8), 0.6f)), leaf, 0.7f);

    /// <summary>It is as deep as a man is tall.</summary>
    private static void AddHeap(Layers layers, SKColor leaves)
    {
        Countryside.AddHill(layers, 70, 200, leaves.Mix(Dusk, 0.2f));
        LayNeedles(layers, 11, 700, new(-120, 68, 120, 200), leaves);
    }

    /// <summary>On the piece that was added last.</summary>
    private static void LayNeedles(Layers layers, int seed, int count, SKRect area, SKColor leaf)
    {
        var chance = new Random(seed);
        foreach (var colour in (ReadOnlySpan<SKColor>)[leaf.Mix(Dusk, 0.55f), leaf.Mix(SKColors.White, 0.22f), leaf.Mix(Straw, 0.5f)])
        {
            layers.Tint(Enumerable.Range(0, count / 3).Select(_ =>
            {
                var from = new SKPoint(area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * chance.NextSingle());
                return Limb.Along((from, 0.9f), (Limb.From(from, chance.NextSingle() * 180, 9), 0.4f));
            }), colour);
        }
    }

    /// <summary>With a napkin. It ends at the chest.</summary>
    private static void AddBeaver(Layers layers, SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        layers.Add(Curves.Closed(At(-12, 8), At(12, 8), At(19, 26), At(18, 52), At(18, 52), At(-18, 52), At(-18, 52), At(-19, 26)), Coat);
        foreach (float side in Sides)
            layers.Add(Spot(side * 12, -11, 4.6f, 4.6f), Coat.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(At(-10, 11), At(10, 11), At(16, 20), At(6, 34), At(0, 38), At(-7, 33), At(-16, 20)),
            Linen.Mix(SKColors.White, 0.6f));
        layers.Fold((At(-4, 14), At(-5, 22), At(-2, 32), 3 * size), (At(5, 14), At(7, 20), At(5, 28), 3 * size));
        layers.Add(Spot(0, 0, 16, 14.6f), Coat);
        foreach (float x in (ReadOnlySpan<float>)[-2.7f, 2.7f])
            layers.Add(Polygon.Of([At(x - 2.5f, 7), At(x + 2.5f, 7), At(x + 2.3f, 15), At(x - 2.3f, 15)]), SKColor.Parse("FFF8E4"), 0.9f);
        foreach (float side in Sides)
            layers.Add(Spot(side * 4.8f, 5, 6.4f, 4.8f), Coat.Mix(SKColors.White, 0.45f), 0.7f);
        layers.Add(Spot(0, 0, 4.6f, 3.2f), Ink, 0.6f);
        foreach (float side in Sides)
        {
            layers.Add(Spot(side * 6 - 0.6f, -5.4f, 3.4f, 3.8f), SKColors.White, 0.8f);
            layers.Tint(Spot(side * 6 - 2, -6.4f, 1.9f, 2.1f), Ink);
        }

        // The fork is in the left paw, as it should be.
        SKPoint fork = At(-20, 22), knife = At(21, 20);
        layers.Add(Limb.Along((fork, 1.5f * size), (fork + new SKPoint(-2, -20 * size), 1.5f * size)), Steel);
        foreach (float x in (ReadOnlySpan<float>)[-4, 0, 4])
            layers.Add(Limb.Along((fork + new SKPoint(-2, -18 * size), 1.2f), (fork + new SKPoint(-2.6f + x, -29 * size), 1.1f)), Steel, 0.8f);
        layers.Add(Curves.Closed(
            knife + new SKPoint(-2.4f, 0), knife + new SKPoint(-2.4f, 0), knife + new SKPoint(-3, -26 * size), knife + new SKPoint(3, -32 * size),
            knife + new SKPoint(4, -14 * size), knife + new SKPoint(2.4f, 0), knife + new SKPoint(2.4f, 0)), Steel.Mix(SKColors.White, 0.4f));
        foreach (var paw in (ReadOnlySpan<SKPoint>)[fork, knife])
            layers.Add(Curves.Oval(paw, 5.2f * size, 4.8f * size), Coat.Mix(SKColors.White, 0.1f));
    }
}
