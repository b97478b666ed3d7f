using SkiaSharp;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An owl that looks ahead. One with a heart for a face has small dark eyes and no tufts on its head.</summary>
internal sealed class OwlBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly float[] Sides = [1, -1];
    private static readonly SKColor Ink = SKColor.Parse("1C0F1E"), Shade = SKColor.Parse("2A1040");

    private readonly bool hasHeart = beast.Has("heart");
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8B0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Shade, 0.5f));

    public float Foot => 60;

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((14, -20), (30, -6), (37, 18), (36, 44), (28, 72))]), coat);
        layers.Add(Curves.Closed([.. Mirror((12, -6), (22, 8), (25, 30), (22, 52), (16, 72))]), pale, 0.6f);
        Scales.Lay(layers, new SKRect(-26, 8, 28, 74), 7.6f, 1.3f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 24, 2), P(side, 35, 6), P(side, 44, 26), P(side, 42, 50), P(side, 34, 74), P(side, 26, 60), P(side, 24, 36)), dark);
            Scales.Lay(layers, SKRect.Create(side * 34 - 14, 4, 28, 70), 7, 1.1f);
        }

        layers.Tint(Curves.Closed(new(-50, -10), new(50, -10), new(40, 14), new(4, 22), new(-36, 14)), Shade.Fade(0.4f));
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
        {
            float size = hasHeart ? 5.6f : 8.4f;
            BeastEye.Draw(
                canvas, (x, y) => P(side, 12.4f + x, -17 + y), size, hasHeart ? 1.4f : 0.6f,
                size * 0.96f, beast.ColourOf("eyes", SKColor.Parse("F8A828")), 0.48f, beast.Glows);
        }

        using var beak = Curves.Closed(new(-2.4f, -13), new(1.6f, -17), new(5.6f, -13), new(6, -6), new(2.2f, 3), new(2.2f, 3), new(-2.4f, -6));
        using (var edge = Brush.Solid(Ink).Line(2.2f))
            canvas.DrawPath(beak, edge);
        using (var horn = Brush.Linear(new(-3, -14), new(6, 0), SKColor.Parse("FFE0A0"), SKColor.Parse("D89030"), SKColor.Parse("7A4418")))
            canvas.DrawPath(beak, horn);
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed([.. hasHeart
            ? Mirror((10, -46), (26, -42), (34, -22), (31, -2), (18, 10), (6, 13))
            : Mirror((8, -38), (17, -40), (33, -54), (33, -54), (34, -36), (37, -18), (32, 0), (18, 9), (6, 11))]), coat);
        Fur.Lay(layers, beast.Seed, 50, 7, chance =>
            (new SKPoint(chance.NextSingle() * 70 - 35, -46 + chance.NextSingle() * 20), 260 + chance.NextSingle() * 20));
        if (hasHeart)
        {
            layers.Add(Curves.Closed(
                P(1, 0, -30), P(1, 8, -38), P(1, 22, -36), P(1, 27, -20), P(1, 20, -2), P(1, 2, 8), P(-1, 2, 8),
                P(-1, 20, -2), P(-1, 27, -20), P(-1, 22, -36), P(-1, 8, -38)), pale.Mix(SKColors.White, 0.4f), 1);
            AddRays(layers);
            return;
        }

        foreach (float side in Sides)
        {
            var centre = P(side, 12.4f, -17);
            layers.Add(Curves.Oval(centre.X, centre.Y, 15.4f, 16), pale, 0.8f);
        }

        AddRays(layers);
        // Brows that run from the beak to the tufts.
        layers.Add(Curves.Closed(
            [.. Mirror((3, -26), (14, -35), (33, -50), (33, -50), (22, -27), (12, -25), (4, -15), (1.6f, -12))]), dark.Mix(coat, 0.25f), 0.8f);
        Fur.Lay(layers, beast.Seed + 1, 24, 7, chance =>
        {
            float x = chance.NextSingle() * 56 - 26;
            return (new SKPoint(x, -20 - MathF.Abs(x) * 0.7f), x > 2 ? -38 : 218);
        });
    }

    /// <summary>Feathers around the eyes.</summary>
    private void AddRays(Layers layers)
    {
        foreach (float side in Sides)
        {
            var centre = P(side, 12.4f, -17);
            Fur.Lay(layers, beast.Seed + 2, 40, 7, chance =>
            {
                float way = chance.NextSingle() * 360;
                return (Limb.From(centre, way, 9 + 3 * chance.NextSingle()), way);
            }, 1.4f);
            layers.Dent(Curves.Oval(centre.X, centre.Y, 9, 9), 0.6f);
        }
    }

    /// <summary>It is turned a little to the right.</summary>
    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.95f : 1.02f) + 1.8f, y);

    /// <summary>Points down the right side and up the left one.</summary>
    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => P(1, p.X, p.Y)).Concat(right.Reverse().Select(p => P(-1, p.X, p.Y)));
}
