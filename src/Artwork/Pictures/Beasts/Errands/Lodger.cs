using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A cat that lives in nine houses, and lies on the warmest.</summary>
internal static class Lodger
{
    public static readonly Errand Errand = new(98, AddBody, AddBefore) { Core = (-76, 68), Lean = 12 };

    private static readonly SKColor Brick = SKColor.Parse("C06A4C"), Smoke = SKColor.Parse("E8E4F0");

    private static void AddBody(Layers layers, Coat coat)
    {
        if (layers.IsFramed)
            Countryside.AddHill(layers, 80, 190, SKColor.Parse("3E6A48"));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(58, -40, 8), (50, -28, 6.6f), (46, -18, 5)])
            layers.Add(Puff.Of(x, y, size), Smoke, 0.9f);
        layers.Add(Polygon.Of([new(34, -6), new(58, -6), new(58, 82), new(34, 82)]), Brick);
        for (int row = 0; row < 9; row++)
        {
            layers.Cut(Curves.Open(new(34, 2 + row * 8), new(58, 2 + row * 8)), 0.9f);
            layers.Cut(Curves.Open(new(row % 2 == 0 ? 42 : 50, 2 + row * 8), new(row % 2 == 0 ? 42 : 50, 10 + row * 8)), 0.9f);
        }

        layers.Add(Polygon.Of([new(30, -13), new(62, -13), new(62, -4), new(30, -4)]), Brick.Mix(SKColors.White, 0.14f));
        layers.AddGlow(new(46, 14), 34, SKColor.Parse("FF9A40").Fade(0.35f));
        foreach (float x in (ReadOnlySpan<float>)[-54, 1, 56])
            Countryside.AddCottage(layers, new(x, 100), 1.9f);
        var fur = coat.Own.Mix(Dusk, 0.08f);
        layers.Add(Curves.Closed(
            new(-66, 62), new(-80, 44), new(-76, 14), new(-52, -4), new(-24, -2), new(2, 10), new(24, 30), new(28, 60), new(-20, 66)), fur);
        Fur.Lay(layers, coat.Seed + 1, 60, 10, chance => (new SKPoint(-74 + chance.NextSingle() * 80, 4 + chance.NextSingle() * 54), 160));
        coat.AddHeadShadow(layers, fur);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-64, 4), (-50, -6), (-35, -6)])
            layers.Tint(Curves.Closed(new(x - 3, y - 8), new(x + 5, y - 8), new(x + 1, y + 14), new(x - 2, y + 26), new(x - 2, y + 26)), coat.Dark);
        layers.Add(Tail.Along((new(-58, 52), 7), (new(-76, 62), 6.4f), (new(-72, 84), 6), (new(-56, 86), 5), (new(-54, 74), 3)), coat.Own);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        layers.Add(Tail.Along((new(-20, 52), 9), (new(6, 56), 8.4f), (new(34, 44), 7)), coat.Own.Mix(Dusk, 0.08f), joint: new(-20, 52));
        Paw.Add(layers, new(44, 40), -20, 1.1f, coat.Own.Mix(coat.Pale, 0.5f));
        AddTags(layers);
        if (!layers.IsFramed)
            return;
        foreach (var (y, shift) in (ReadOnlySpan<(float, float)>)[(137, -14), (174, 8)])
        {
            foreach (float x in (ReadOnlySpan<float>)[-56, 0, 56])
                Countryside.AddCottage(layers, new(x + shift, y), 1.9f);
        }
    }

    /// <summary>One for each address.</summary>
    private static void AddTags(Layers layers)
    {
        layers.Add(Tail.Along((new(-18, 26), 2.6f), (new(2, 35), 2.8f), (new(22, 31), 2.6f)), Red, 0.9f);
        for (int i = 0; i < 5; i++)
        {
            var at = new SKPoint(-14 + i * 8, 35 + MathF.Sin(i * 0.8f) * 5);
            layers.Add(Polygon.Of([
                new(at.X, at.Y - 4), new(at.X + 4.4f, at.Y), new(at.X + 3.4f, at.Y), new(at.X + 3.4f, at.Y + 6), new(at.X - 3.4f, at.Y + 6),
                new(at.X - 3.4f, at.Y), new(at.X - 4.4f, at.Y),
            ]), Gold, 0.8f);
        }
    }
}
