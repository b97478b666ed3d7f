using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Those who live with people and have their own opinion of them.</summary>
internal static class Farmyard
{
    private static readonly SKColor Coat = SKColor.Parse("F0E8E0"), Patch = SKColor.Parse("A0683C"), Hoof = SKColor.Parse("4A3A48");

    /// <summary>On its hind legs, as goats stand where something tastes good. It has heard all that before.</summary>
    /// <param name="head">Its middle.</param>
    public static void AddGoat(Layers layers, SKPoint head, float size)
    {
        SKPoint At(float x, float y) => new(head.X + x * size, head.Y + y * size);
        layers.IsLoose = true;
        foreach (float x in (ReadOnlySpan<float>)[4, 26])
        {
            layers.Add(Limb.Along((At(x + 4, 140), 9 * size), (At(x + 12, 178), 5 * size), (At(x + 1, 218), 4.4f * size)), Coat.Mix(Dusk, 0.1f));
            layers.Add(Limb.Along((At(x + 1, 218), 4.8f * size), (At(x - 1, 222), 5.4f * size)), Hoof);
        }

        layers.Add(Curves.Closed(
            At(-10, 12), At(14, 8), At(28, 40), At(40, 90), At(42, 140), At(26, 160), At(4, 156), At(-10, 130), At(-16, 80), At(-16, 44)), Coat);
        Fur.Lay(layers, 4, 60, 9, chance => (At(-14 + chance.NextSingle() * 46, 20 + chance.NextSingle() * 120), 92), 1.2f);
        layers.Tint(Curves.Closed(At(10, 60), At(50, 50), At(54, 120), At(20, 110)), Patch);
        layers.IsLoose = false;
        layers.Add(Limb.Along((At(-6, 56), 6 * size), (At(-24, 64), 5 * size), (At(-38, 54), 4.4f * size)), Coat);
        layers.Add(Limb.Along((At(-39, 53), 5 * size), (At(-43, 49), 5 * size)), Hoof);
        AddGoatHead(layers, head, size);
    }

    private static void AddGoatHead(Layers layers, SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Tail.Along(
                (At(side * 6, -16), 5 * size), (At(side * 9, -32), 4.6f * size), (At(side * 18, -42), 3.6f * size), (At(side * 29, -42), 1 * size)),
                SKColor.Parse("8A7A70"));
            layers.Add(Curves.Closed(
                At(side * 9, -12), At(side * 22, -16), At(side * 35, -6), At(side * 35, -6), At(side * 26, 2), At(side * 11, -2)),
                side < 0 ? Patch : Coat);
            layers.Tint(Curves.Closed(At(side * 15, -9), At(side * 24, -11), At(side * 32, -6), At(side * 24, -2)), SKColor.Parse("E8A8A0"));
        }

        layers.Add(Curves.Closed(
        [
            At(-12, -20), At(12, -20), At(14, -6), At(9, 10), At(8, 24), .. Fur.Tufts(At(5, 28), At(-5, 28), 3, 13),
            At(-8, 24), At(-9, 10), At(-14, -6),
        ]), Coat);
        layers.Tint(Curves.Closed(At(-18, -26), At(-3, -26), At(-4, -4), At(-8, 8), At(-18, 8)), Patch);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            var eye = At(side * 8.4f, -6);
            layers.Add(Curves.Oval(eye, 5 * size, 4.6f * size), SKColor.Parse("F8D060"), 0.8f);
            layers.Tint(Polygon.Of(SKRect.Create(eye.X - 3.2f * size, eye.Y + 0.4f * size, 6.4f * size, 2.2f * size)), Ink);
            // Its lids are half closed.
            layers.Tint(
                Polygon.Of(SKRect.Create(eye.X - 7 * size, eye.Y - 6 * size, 14 * size, 5 * size)), (side < 0 ? Patch : Coat).Mix(Dusk, 0.16f));
            layers.Pen((At(side * 13.6f, -7), At(side * 8.4f, -7.6f), At(side * 3, -6.6f), 1.4f * size));
        }

        layers.Add(Curves.Closed([At(-10, -22), At(0, -27), At(10, -22), .. Fur.Tufts(At(9, -17), At(-9, -17), 3, 7)]),
            Coat.Mix(SKColors.White, 0.4f), 0.8f);
    }

    /// <summary>Over what it chews.</summary>
    public static void AddMuzzle(Layers layers, SKPoint head, float size)
    {
        SKPoint At(float x, float y) => new(head.X + x * size, head.Y + y * size);
        layers.Add(Curves.Closed(At(-9, 8), At(0, 5), At(9, 8), At(11, 16), At(6, 21), At(0, 19), At(-6, 21), At(-11, 16)), SKColor.Parse("F6D8CC"));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Pen((At(side * 5.4f, 10), At(side * 3, 12), At(side * 3.4f, 14), 1.8f * size));
        layers.Pen((At(0, 14), At(0, 17), At(0, 19), size));
    }

    /// <summary>A sheep that somebody has pulled out of a meadow, with a lifebelt. It looks to the left.</summary>
    public static void AddRescued(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        SKColor face = SKColor.Parse("7A5A4C"), wool = Linen.Mix(SKColors.White, 0.5f);
        foreach (float x in (ReadOnlySpan<float>)[-1, 5, 14, 19])
            layers.Add(Limb.Along((At(x, 8), 1.9f * size), (At(x, 0), 1.8f * size)), face, 0.8f);
        using (var fleece = new SKPathBuilder())
        {
            foreach (var (x, y, radius) in (ReadOnlySpan<(float, float, float)>)[
                (0, 13, 8), (9, 11, 8), (18, 13, 7), (22, 19, 6), (17, 24, 7), (8, 26, 8), (0, 22, 8), (10, 18, 10),
            ])
                fleece.AddCircle(At(x, 0).X, At(0, y).Y, radius * size);
            layers.Add(fleece.Detach(), wool);
        }

        layers.Add(Spot(-6, 18, 8.6f, 14), wool);
        for (int i = 0; i < 4; i++)
            layers.Tint(Polygon.Of([At(-6, 18), Edge(i * 90 + 26), Edge(i * 90 + 64)]), Red);
        layers.Add(Spot(-7, 18, 4, 8), wool.Mix(Dusk, 0.3f), 0.9f);
        layers.Add(Curves.Closed(At(-4, 27), At(-14, 28), At(-23, 22), At(-22, 14), At(-13, 12), At(-5, 17)), face, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-18.6f, -12])
        {
            layers.Tint(Spot(x, 22, 2.5f, 2.8f), SKColors.White);
            layers.Tint(Spot(x - 0.3f, 21.6f, 1.1f, 1.3f), Ink);
        }

        layers.Add(Curves.Closed(At(-7, 26), At(0, 28), At(4, 23), At(-2, 21)), face, 0.8f);
        layers.Add(Curves.Closed(At(-14, 26), At(-12, 31), At(-6, 32), At(-3, 27), At(-8, 25)), wool, 0.8f);

        SKPoint Edge(float way) => Limb.From(At(-6, 18), way, 24 * size);
    }

    /// <summary>It looks to the left, and hasn't done anything.</summary>
    public static void AddMouse(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        SKColor fur = SKColor.Parse("A8A0B4"), pink = SKColor.Parse("F0A8A8");
        layers.Add(Tail.Along((At(8, 3), 1.6f * size), (At(16, 4), 1.4f * size), (At(18, 12), 1.1f * size), (At(14, 17), 0.6f * size)), pink, 0.7f);
        layers.Add(Curves.Closed(At(-8, 0), At(-8, 10), At(-4, 18), At(5, 18), At(10, 10), At(10, 0)), fur, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[5, -5])
        {
            layers.Add(Spot(x, 31, 6.4f, 6.4f), fur, 0.9f);
            layers.Tint(Spot(x, 31, 3.8f, 4), pink);
        }

        layers.Add(Curves.Closed(At(-15, 20), At(-8, 30), At(4, 31), At(9, 24), At(5, 16), At(-7, 15)), fur, 0.9f);
        layers.Add(Spot(-14, 20.4f, 2.2f, 2), pink, 0.7f);
        layers.Add(Spot(-4, 24, 2.6f, 3), SKColors.White, 0.6f);
        layers.Tint(Spot(-4.6f, 24, 1.3f, 1.7f), Ink);
        layers.Add(Limb.Along((At(-2, 12), 1.8f * size), (At(-8, 10), 1.7f * size)), fur.Mix(SKColors.White, 0.2f), 0.7f);
    }
}
