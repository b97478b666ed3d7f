using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A carved pumpkin with a light inside. One is the head of a scarecrow, another has a mirror.</summary>
internal sealed class PumpkinBody(Beast beast, string kind, SKColor rind) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("2A0E10");

    private readonly bool isScarecrow = kind == "scarecrow";
    private readonly SKColor cloth = beast.ColourOf("dark", SKColor.Parse("5A4A78"));

    public Errand? Errand => isScarecrow ? Hireling.Errand : null;

    public float Foot => Errand?.Foot ?? (beast.Has("vain") ? Vanity.Foot : 44);

    public void Add(Layers layers)
    {
        if (Errand?.AddBody is { } addBody)
        {
            addBody(layers, new Coat(rind, rind, cloth, beast.Seed));
        }
        else
        {
            if (beast.Has("vain"))
                Vanity.AddBehind(layers);
            layers.Add(Tail.Along((new(2, -34), 7), (new(4, -48), 5.4f), (new(14, -58), 5), (new(22, -58), 4.4f)), SKColor.Parse("6E9A3C"));
            layers.Add(Tail.Along((new(4, -42), 1.8f), (new(24, -46), 1.6f), (new(36, -38), 1.4f), (new(46, -48), 1), (new(40, -54), 0.6f)),
                SKColor.Parse("6E9A3C"), 0.8f);
        }

        // Lobe before lobe, the broadest in the middle.
        foreach (var (x, across, down, dim) in (ReadOnlySpan<(float, float, float, float)>)[(36, 19, 33, 0.2f), (22, 20, 38, 0.1f), (0, 19, 41, 0)])
        {
            foreach (float side in Sides)
            {
                if (x > 0 || side > 0)
                    layers.Add(Curves.Closed([.. Lobe(1 + side * x, 3, across, down)]), rind.Mix(Dusk, dim));
            }
        }

        foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(-34, -18), (-18, -26), (1, -30), (20, -26), (36, -18)])
            layers.Tint(Curves.Closed(new(x - 3, top), new(x + 1, top - 2), new(x - 1, top + 20), new(x - 3, top + 30)), SKColors.White.Fade(0.2f));
        if (isScarecrow)
            AddHat(layers);
        if (beast.Has("vain"))
            Vanity.Add(layers, rind);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var light = beast.ColourOf("eyes", SKColor.Parse("FFA028"));
        Light.Glow(canvas, new(1, 12), 50, light.Fade(0.45f));
        foreach (var carved in Face())
        {
            using (carved)
            {
                // The thickness of the rind shows at the edge.
                using (var rim = Brush.Solid(Ink).Line(3.4f))
                    canvas.DrawPath(carved, rim);
                using var fire = Brush.Radial(1, 16, 42, SKColors.White, SKColor.Parse("FFF2A0"), light, light.Mix(SKColor.Parse("C02010"), 0.6f));
                canvas.DrawPath(carved, fire);
                canvas.Save();
                canvas.ClipPath(carved, antialias: true);
                canvas.Translate(1.4f, 2);
                using var edge = Brush.Solid(SKColor.Parse("C85A18")).Line(2.6f);
                canvas.DrawPath(carved, edge);
                canvas.Restore();
            }
        }
    }

    private IEnumerable<SKPath> Face()
    {
        if (beast.Has("vain"))
        {
            // No two sides alike, and the knife slipped at the end.
            yield return Polygon.Of([new(-30, 2), new(-21, -21), new(-8, -1)]);
            yield return Polygon.Of([new(10, -7), new(21, -19), new(33, -4), new(20, 0)]);
            yield return Polygon.Of([new(-1, 3), new(6, 5), new(1, 11)]);
            yield return Polygon.Of([
                new(-37, 9), new(-20, 18), new(-19, 25), new(-9, 27), new(-8, 20), new(10, 19), new(12, 27), new(22, 23), new(21, 14), new(35, 2),
                new(43, -5), new(38, 12), new(28, 28), new(13, 35), new(10, 30), new(1, 31), new(0, 37), new(-16, 35), new(-29, 26),
            ]);
            yield break;
        }

        bool isCross = beast.Mood == "fierce";
        foreach (float side in Sides)
            yield return isCross
                ? Polygon.Of([P(side, 7, -2), P(side, 31, -18), P(side, 30, -2), P(side, 19, 5)])
                : Polygon.Of([P(side, 9, 1), P(side, 19, -18), P(side, 30, 0)]);
        yield return Polygon.Of([P(1, 0, 1), P(1, 5, 9), P(-1, 5, 9)]);
        yield return isCross
            ? Polygon.Of(
            [
                P(-1, 38, 8), P(-1, 26, 16), P(-1, 21, 12), P(-1, 12, 18), P(-1, 6, 14), P(1, 0, 19), P(1, 6, 14),
                P(1, 12, 18), P(1, 21, 12), P(1, 26, 16), P(1, 38, 8), P(1, 30, 26), P(1, 24, 23), P(1, 17, 33),
                P(1, 9, 27), P(1, 0, 35), P(-1, 9, 27), P(-1, 17, 33), P(-1, 24, 23), P(-1, 30, 26),
            ])
            : Polygon.Of(
            [
                P(-1, 36, 10), P(-1, 20, 18), P(-1, 18, 24), P(-1, 9, 25), P(-1, 8, 19), P(1, 10, 19), P(1, 11, 25), P(1, 20, 23),
                P(1, 20, 18), P(1, 36, 10), P(1, 27, 28), P(1, 14, 35), P(1, 13, 30), P(1, 3, 31), P(1, 3, 36), P(-1, 14, 35), P(-1, 27, 28),
            ]);
    }

    private void AddHat(Layers layers)
    {
        var felt = cloth.Mix(Dusk, 0.35f);
        layers.Add(Curves.Closed(
            new(-30, -26), new(-25, -52), new(-14, -70), new(6, -84), new(32, -86), new(32, -86), new(22, -70), new(26, -50), new(32, -26)), felt);
        layers.Cut(Curves.Open(new(-12, -66), new(4, -62), new(18, -68)), 1);
        layers.Add(Curves.Closed(new(-29, -38), new(0, -33), new(30, -39), new(33, -27), new(0, -20), new(-32, -26)), SKColor.Parse("B8503C"));
        layers.Add(Curves.Closed(
            new(-66, -12), new(-52, -28), new(-26, -30), new(0, -24), new(28, -30), new(54, -30), new(70, -18), new(70, -18),
            new(44, -16), new(18, -12), new(-14, -11), new(-44, -14), new(-66, -12)), felt.Mix(SKColors.White, 0.08f));
    }

    private static IEnumerable<SKPoint> Lobe(float x, float y, float across, float down)
    {
        for (int i = 0; i < 10; i++)
            yield return new(x + MathF.Cos(i * MathF.Tau / 10) * across * 1.05f, y + MathF.Sin(i * MathF.Tau / 10) * down * 1.05f);
    }
}
