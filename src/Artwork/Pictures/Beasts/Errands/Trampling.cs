using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>All of a mammoth with one foot in the air. Some houses were moved in time, others are moved now.</summary>
internal static class Trampling
{
    public static readonly Errand Errand = new(Foot, AddBody, AddBefore)
    {
        Bust = 92, Core = (-68, 68), Head = SKMatrix.CreateScale(1.55f, 1.55f, 0, -14),
    };

    private const float Foot = 164;

    /// <summary>Below the head, and behind it.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddLeg(layers, coat.Seed, new(-10, 90), new(-10, 146), 19, coat.Own.Mix(Dusk, 0.4f));
        layers.Add(Curves.Closed(
        [
            new(-30, -72), new(32, -72), new(66, -56), .. Fur.Tufts(new(84, -30), new(92, 92), 6, 8),
            .. Fur.Tufts(new(84, 104), new(-82, 104), 10, 12),
            .. Fur.Tufts(new(-82, -30), new(-90, 92), 6, -8).Reverse(), new(-64, -56),
        ]), coat.Own.Mix(Dusk, 0.22f));
        Fur.Lay(layers, coat.Seed + 1, 120, 14, chance => (new SKPoint(chance.NextSingle() * 160 - 80, -54 + chance.NextSingle() * 150), 90), 1.4f);
        AddLeg(layers, coat.Seed + 2, new(44, 84), new(48, 146), 23, coat.Own.Mix(Dusk, 0.08f));
        AddStamp(layers, coat);
        coat.AddHeadShadow(layers, coat.Own);
    }

    /// <summary>What is nearer than the head.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        // Somebody didn't move in time.
        Countryside.AddCottage(layers, new(8, -76), 2.4f);
    }

    /// <summary>A foot in the air, with its sole as seen by those who are next. It is where no card hides it.</summary>
    private static void AddStamp(Layers layers, Coat coat)
    {
        AddRunaway(layers, new(-112, 138), 1.9f);
        layers.Add(Tail.Along((new(-36, 76), 27), (new(-50, 94), 27), (new(-60, 108), 26)), coat.Own.Mix(SKColors.White, 0.04f), joint: new(-34, 70));
        Fur.Lay(layers, coat.Seed + 3, 40, 11, chance => (new SKPoint(-74 + chance.NextSingle() * 46, 68 + chance.NextSingle() * 34), 90), 1.4f);
        layers.Add(Curves.Oval(-63, 116, 30, 24), coat.Own.Mix(Dusk, 0.35f));
        layers.Add(Curves.Oval(-64, 118, 23, 17), SKColor.Parse("B08A78"), 0.9f);
        for (int i = 0; i < 4; i++)
            layers.Add(Curves.Oval(-86 + i * 15.4f, 98 - MathF.Sin((i + 0.5f) * 0.78f) * 6, 7, 5.6f), Horn, 0.9f);
    }

    private static void AddLeg(Layers layers, int seed, SKPoint hip, SKPoint ankle, float size, SKColor coat)
    {
        layers.Add(Limb.Along((hip, size), (ankle, size * 0.94f)), coat);
        Fur.Lay(layers, seed, 40, 11, chance =>
            (Limb.Towards(hip, ankle, chance.NextSingle()) + new SKPoint((chance.NextSingle() - 0.5f) * size * 1.7f, 0), 90), 1.4f);
        layers.Add(Polygon.Of([new(ankle.X - size, ankle.Y + 4), new(ankle.X + size, ankle.Y + 4), new(ankle.X + size * 1.1f, Foot), new(
            ankle.X - size * 1.1f, Foot)]), coat.Mix(Dusk, 0.15f));
        for (int i = 0; i < 3; i++)
            layers.Add(Curves.Oval(ankle.X + (i - 1) * size * 0.68f, Foot - 4, size * 0.28f, 5), Horn, 0.9f);
    }

    /// <summary>A house on the legs of those who live in it.</summary>
    private static void AddRunaway(Layers layers, SKPoint foot, float size)
    {
        foreach (var (x, bend, colour) in (ReadOnlySpan<(float, float, SKColor)>)[
            (-7, -5, SKColor.Parse("5A9AE0")), (-1, 5, SKColor.Parse("5A9AE0")), (5, -5, SKColor.Parse("E8A83C")), (11, 5, SKColor.Parse("E8A83C")),
        ])
        {
            SKPoint hip = new(foot.X + x * size, foot.Y + 2), heel = new(foot.X + (x + bend) * size, foot.Y + 17);
            layers.Add(Limb.Along((hip, 2.2f * size), (heel, 1.8f * size)), colour, 0.9f);
            layers.Add(Limb.Along((heel, 1.9f * size), (heel + new SKPoint(-4 * size, 0.4f), 1.6f * size)), Leather, 0.9f);
        }

        Countryside.AddCottage(layers, foot, size);
    }
}
