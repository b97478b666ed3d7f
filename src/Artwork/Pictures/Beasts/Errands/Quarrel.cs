using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Roses who have started it, and somebody in a straw hat and gloves who won't let that pass.</summary>
internal static class Quarrel
{
    private static readonly SKColor Leaf = SKColor.Parse("4E9440"), Glove = SKColor.Parse("F0A03C");

    /// <summary>A rose with its hands on its hips.</summary>
    /// <param name="way">1 if it looks to the left, -1 to the right.</param>
    /// <param name="isRude">Whether it has its tongue out; others shout.</param>
    public static void AddRose(Layers layers, SKPoint middle, float size, float way, SKColor colour, bool isRude)
    {
        SKPoint At(float x, float y) => new(middle.X + x * way * size, middle.Y + y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        layers.Add(Tail.Along((At(0, 10), 3 * size), (At(2, 40), 3.2f * size), (new(middle.X, layers.IsFramed ? 190 : 92), 3.6f * size)), Leaf);
        foreach (float side in Sides)
        {
            // An elbow of leaf.
            layers.Add(Curves.Closed(At(side * 2, 46), At(side * 4, 36), At(side * 18, 26), At(side * 27, 35), At(side * 27, 35), At(side * 16, 39)),
                Leaf);
            layers.Cut(Curves.Open(At(side * 3, 43), At(side * 14, 34), At(side * 25, 35)), 0.8f, Leaf.Mix(Dusk, 0.5f));
            layers.Add(Polygon.Of([At(side * 3, 54), At(side * 9, 50), At(side * 3, 60)]), Horn, 0.8f);
        }

        for (int i = 0; i < 5; i++)
            layers.Add(Curves.Closed(
                Limb.From(At(0, 12), 18 + i * 36, 4 * size), Limb.From(At(0, 8), 8 + i * 36, 16 * size), Limb.From(At(0, 8), 18 + i * 36, 25 * size),
                Limb.From(At(0, 8), 28 + i * 36, 16 * size)), Leaf.Mix(SKColors.White, 0.1f), 0.8f);
        for (int i = 0; i < 6; i++)
        {
            var petal = Limb.From(At(0, 0), i * 60 - 90, 11 * size);
            layers.Add(Curves.Oval(petal, 11.6f * size, 11.6f * size), colour.Mix(Dusk, 0.24f - i % 2 * 0.1f));
        }

        for (int i = 0; i < 5; i++)
        {
            var petal = Limb.From(At(0, -1), i * 72 - 54, 7.4f * size);
            layers.Add(Curves.Oval(petal, 9.6f * size, 9.6f * size), colour.Mix(Dusk, 0.06f + i % 2 * 0.06f), 0.9f);
        }

        layers.Add(Spot(-1, 1, 12, 11.4f), colour.Mix(SKColors.White, 0.14f), 0.9f);
        layers.Cut(Curves.Open(At(-6, -9), At(0, -13), At(5, -9), At(1, -6.4f), At(-2, -9)), 1.1f, colour.Mix(Dusk, 0.5f));
        foreach (float x in (ReadOnlySpan<float>)[-6.6f, 2.6f])
        {
            layers.Add(Spot(x, -1.6f, 3, 3.4f), SKColors.White, 0.8f);
            layers.Tint(Spot(x - 0.9f, -2.2f, 1.5f, 1.8f), Ink);
        }

        layers.Pen((At(-11, -7), At(-7, -6), At(-3.4f, -3.4f), 2.4f * size), (At(8, -7), At(4, -6), At(-0.8f, -3.4f), 2.4f * size));
        if (isRude)
        {
            layers.Cut(Curves.Open(At(-8, 5), At(-2, 7), At(4, 4)), 1.4f);
            layers.Add(Curves.Closed(At(-5.6f, 5.4f), At(-5.6f, 5.4f), At(0.6f, 6), At(0.6f, 6), At(-1, 15), At(-6, 15)), SKColor.Parse("FF9AB0"),
                0.9f);
            return;
        }

        layers.Add(Curves.Closed(At(-9, 4), At(-2, 2), At(5, 4.4f), At(3, 12), At(-6, 12)), SKColor.Parse("5A1020"), 0.9f);
        layers.Tint(Spot(-1.6f, 11, 4, 2.6f), SKColor.Parse("FF9AB0"));
    }

    /// <summary>All the other flowers, who have stopped to listen.</summary>
    public static void AddBed(Layers layers)
    {
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[
            (-72, 112, "F0B83C"), (-30, 116, "F4F0FF"), (20, 113, "F0B83C"), (40, 122, "7AA8F0"), (84, 112, "F4F0FF"), (-52, 124, "7AA8F0"),
        ])
        {
            layers.Add(Limb.Along((new(x, y), 1.8f), (new(x, 170), 1.8f)), Leaf);
            Countryside.AddBlossom(layers, new(x, y), 11, SKColor.Parse(colour));
            foreach (float side in Sides)
                layers.Tint(Curves.Oval(x + side * 2.8f, y - 1.6f, 1.2f, 1.7f), Ink);
            layers.Tint(Curves.Oval(x, y + 3, 1.4f, 1.7f), Ink);
        }

        Foliage.AddHedge(layers, 138, Leaf);
    }

    /// <summary>An arm of stem with a glove at its end that points.</summary>
    public static void AddPointing(Layers layers, SKColor stem, SKPoint from, SKPoint over, SKPoint hand, float way)
    {
        layers.Add(Tail.Along((from, 4.4f), (over, 4.2f), (hand, 4)), stem);
        AddGlove(layers, hand, way);
        layers.Add(Limb.Along((Limb.From(hand, way, 7), 3), (Limb.From(hand, way, 18), 2.6f)), Glove);
        foreach (float aside in (ReadOnlySpan<float>)[-1, 3.4f, 7.6f])
        {
            var knuckle = Limb.From(Limb.From(hand, way, 8), way + 90, aside);
            layers.Add(Curves.Oval(knuckle, 3, 2.8f), Glove.Mix(SKColors.White, 0.1f), 0.8f);
        }
    }

    private static void AddGlove(Layers layers, SKPoint hand, float way)
    {
        SKPoint At(float along, float aside) => Limb.From(Limb.From(hand, way, along), way + 90, aside);
        layers.Add(Polygon.Of([At(-10, -8), At(-3, -5.6f), At(-3, 5.6f), At(-10, 8)]), Linen);
        layers.Add(Curves.Oval(At(4, 0), 8, 7.4f), Glove);
    }

    /// <param name="brim">Its middle.</param>
    public static void AddStrawHat(Layers layers, SKPoint brim, float turn, float size)
    {
        using var moved = layers.Move(brim, turn, size);
        layers.Add(Curves.Closed(new(-44, 3), new(-30, -6), new(0, -9), new(30, -6), new(44, 3), new(24, 10), new(0, 12), new(-24, 10)), Straw);
        layers.Add(Curves.Closed(
            new(-22, 2), new(-22, 2), new(-20, -20), new(-8, -27), new(8, -27), new(20, -20), new(22, 2), new(22, 2), new(0, 6)),
            Straw.Mix(SKColors.White, 0.12f));
        layers.Weave(Straw.Mix(Dusk, 0.3f), 7);
        layers.Trim(Curves.Open(new(-24, -3), new(0, 1), new(24, -3)), 5, Red);
    }
}
