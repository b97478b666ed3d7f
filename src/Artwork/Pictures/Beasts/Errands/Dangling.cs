using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>
/// A bat that hangs from the moon with its tea, which stays in the cup: for a bat, all others are upside down. In its own view, with the head above.
/// </summary>
internal static class Dangling
{
    public static readonly Errand Errand = new(50, AddBody) { Core = (-68, 68), Stance = Over };

    /// <summary>To how we see it.</summary>
    private static SKMatrix Over => SKMatrix.CreateScale(1, -1);

    private static readonly SKColor Moon = SKColor.Parse("F8DC84"), China = SKColor.Parse("F6F2FA"), Tea = SKColor.Parse("A8622C");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        using (layers.Transform(Over))
            Countryside.AddBird(layers, new(20, -79), 1.1f, SKColor.Parse("5AA0D8"));
        layers.Add(Curves.Closed(
            new(-62, 92), new(-62, 92), new(-50, 64), new(-22, 51), new(22, 51), new(50, 64), new(62, 92), new(62, 92), new(40, 76), new(14, 70),
            new(-14, 70), new(-40, 76)), Moon);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-36, 69, 3.4f), (-24, 62, 2), (32, 66, 3.6f), (42, 74, 2)])
            layers.Tint(Curves.Oval(x, y, size, size * 0.8f), Moon.Mix(Wood, 0.3f));
        layers.AddGlow(new(0, 66), 60, Moon.Fade(0.3f));
        foreach (float side in Halves.Sides)
        {
            layers.Add(Curves.Closed(
                new(side * 6, 20), new(side * 24, 14), new(side * 47, 10), new(side * 47, 10), new(side * 50, 26), new(side * 41, 50),
                new(side * 41, 50), new(side * 34, 42), new(side * 27, 54), new(side * 27, 54), new(side * 20, 44), new(side * 8, 50)),
                coat.Dark.Mix(coat.Own, 0.25f));
            foreach (var tip in (ReadOnlySpan<SKPoint>)[new(41, 49), new(27, 53)])
                layers.Add(Limb.Along((new(side * 46, 12), 1.7f), (new(side * tip.X, tip.Y), 0.6f)), coat.Own.Mix(Dusk, 0.2f), 0.7f);
            layers.Add(Limb.Along((new(side * 12, 24), 4), (new(side * 30, 24), 3.2f), (new(side * 47, 11), 2.6f)), coat.Own);
            layers.Add(Limb.Along((new(side * 8, 44), 3.4f), (new(side * 9, 56), 2.8f)), coat.Own);
            foreach (float toe in (ReadOnlySpan<float>)[-4, 0, 4])
                layers.Add(Limb.Along((new(side * 9 + toe * 0.5f, 55), 1.8f), (new(side * 9 + toe, 61), 1.3f)), coat.Own.Mix(Dusk, 0.3f), 0.7f);
        }

        layers.Add(Curves.Closed(new(-12, 10), new(14, 10), new(21, 26), new(17, 46), new(0, 53), new(-17, 46), new(-20, 26)),
            coat.Own.Mix(Dusk, 0.1f));
        layers.Tint(Curves.Closed([.. Fur.Tufts(new(14, 22), new(0, 42), 3, 4), .. Fur.Tufts(new(-14, 22), new(0, 42), 3, -4).Reverse()]), coat.Pale);
        Fur.Lay(layers, coat.Seed + 1, 40, 8, chance => (new SKPoint(chance.NextSingle() * 32 - 16, 16 + chance.NextSingle() * 30), 90));
        AddCup(layers, new(-50, 6), coat.Own);
    }

    private static void AddCup(Layers layers, SKPoint grip, SKColor coat)
    {
        SKPoint At(float x, float y) => grip + new SKPoint(x, y);
        layers.Add(Curves.Oval(At(9, -3), 5.4f, 5.4f), China);
        layers.Add(Curves.Oval(At(9, -3), 2.6f, 2.6f), coat.Mix(Dusk, 0.5f), 0.7f);
        layers.Add(Curves.Closed(At(-13, -13), At(-13, -13), At(7, -13), At(7, -13), At(5, 3), At(-3, 6), At(-11, 3)), China);
        layers.Trim(Curves.Open(At(-14, -5), At(-3, -3), At(8, -5)), 2.4f, Red);
        layers.Add(Curves.Oval(At(-3, -13), 10, 3.4f), China, 0.9f);
        layers.Tint(Curves.Oval(At(-3, -13), 8, 2.2f), Tea);
        layers.Add(Limb.Along((At(3, 5), 2.4f), (At(10, 1), 2.2f)), coat, 0.8f);
    }
}
