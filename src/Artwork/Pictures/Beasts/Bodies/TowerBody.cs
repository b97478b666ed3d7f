using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A tower that has had enough of its place and goes.</summary>
internal sealed class TowerBody(Beast beast, SKColor stone) : IBeastBody
{
    public float Foot => 76;

    public void Add(Layers layers)
    {
        foreach (var (hip, knee, foot) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-14, 48), new(-18, 60), new(-22, 70)), (new(16, 48), new(24, 58), new(24, 68)),
        ])
        {
            layers.Add(Limb.Along((hip, 9), (knee, 8), (foot, 7)), stone.Mix(Dusk, 0.3f));
            layers.Add(Curves.Closed(
                foot + new SKPoint(-9, -4), foot + new SKPoint(8, -5), foot + new SKPoint(23, 1),
                foot + new SKPoint(24, 10), foot + new SKPoint(-10, 10)), Leather);
        }

        AddWall(layers, beast.Seed, stone, 1, 28, -34, 56);
        layers.Add(Polygon.Of([new(-34, -36), new(36, -36), new(31, -24), new(-29, -24)]), stone.Mix(Dusk, 0.2f));
        foreach (float x in (ReadOnlySpan<float>)[-28, -9, 11, 30])
            layers.Add(Polygon.Of([new(x - 7, -56), new(x + 7, -56), new(x + 7, -36), new(x - 7, -36)]), stone.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-36, -44), new(38, -44), new(38, -32), new(-36, -32)]), stone.Mix(SKColors.White, 0.06f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 12, 0).X, -6, 10, 9), 0.7f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 12 + x, -6 + y), 7, -0.6f, 4.4f, beast.ColourOf("eyes", SKColor.Parse("7A4A2A")), 0.5f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2.2f);
        foreach (float side in Sides)
            canvas.DrawLine(P(side, 4, -17), P(side, 20, -15), line);
        // Its door stands open in surprise.
        using var door = Curves.Closed(new(-8, 34), new(-8, 34), new(-8, 18), new(1, 11), new(10, 18), new(10, 34), new(10, 34));
        using (var dark = Brush.Solid(SKColor.Parse("2A1420")))
            canvas.DrawPath(door, dark);
        canvas.DrawPath(door, line);
    }

    /// <summary>Rows of blocks, no two alike.</summary>
    public static void AddWall(Layers layers, int seed, SKColor stone, float middle, float half, float top, float foot)
    {
        var chance = new Random(seed + (int)middle);
        layers.Add(Polygon.Of([new(middle - half, top), new(middle + half, top), new(middle + half * 1.12f, foot), new(middle - half * 1.12f, foot)]),
            stone);
        for (int row = 0; top + row * 12 < foot; row++)
        {
            float y = top + row * 12;
            float reach = half * (1 + 0.12f * (y - top) / (foot - top));
            layers.Cut(Curves.Open(new(middle - reach, y), new(middle, y + 1), new(middle + reach, y)), 0.9f);
            for (float x = middle - half * 1.2f + row % 2 * 8; x < middle + half * 1.2f; x += 16)
            {
                if (MathF.Abs(x - middle) < reach - 1)
                    layers.Cut(Curves.Open(new(x, y), new(x, MathF.Min(y + 12, foot))), 0.9f);
                if (chance.Next(3) == 0)
                    layers.Tint(
                        Polygon.Of([new(x + 1, y + 1), new(x + 15, y + 1), new(x + 15, y + 11), new(x + 1, y + 11)]),
                        Dusk.Fade(0.1f + 0.14f * chance.NextSingle()));
            }
        }
    }
}
