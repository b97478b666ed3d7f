using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>People who have to do with giants and demons, and look small beside them.</summary>
internal static class Villagers
{
    private static readonly SKColor[]
        Skins = [.. ((string[])["F2C4A0", "E8AC80", "F6D2B6", "EEB48C"]).Select(SKColor.Parse)],
        Whiskers = [.. ((string[])["5A3424", "9A94A8", "B8562A", "30284A"]).Select(SKColor.Parse)];

    /// <summary>Of the people in a picture, who are a family; others live in the next one.</summary>
    public static SKColor SkinOf(Layers layers) => Skins[layers.Seed % Skins.Length];

    /// <summary>For a head of that size.</summary>
    public static void AddHelmet(Layers layers, SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        layers.Add(Curves.Closed(At(-13, -4), At(-13, -4), At(-13, -16), At(0, -24), At(13, -16), At(13, -4), At(13, -4)), Steel);
        layers.Polish(0.6f);
        layers.Add(Limb.Along((At(-14, -5), 2.2f * size), (At(14, -5), 2.2f * size)), Gold, 0.8f);
        layers.Add(Limb.Along((At(0, -5), 1.8f * size), (At(0, 3), 1.5f * size)), Steel, 0.8f);
    }

    /// <param name="brim">Its middle.</param>
    public static void AddTopHat(Layers layers, SKPoint brim, float size, float turn)
    {
        var felt = Ink.Mix(Steel, 0.25f);
        using var moved = layers.Move(brim, turn, size);
        layers.Add(Polygon.Of([new(-7, 0), new(-8.4f, -17), new(8.4f, -17), new(7, 0)]), felt);
        layers.Trim(Curves.Open(new(-9, -4), new(9, -4)), 3, Red);
        layers.Add(Limb.Along((new(-12, 0), 1.8f), (new(12, 0), 1.8f)), felt);
    }

    /// <summary>A head that wonders what is going on, 20 wide. Eyes, nose and mouth follow from the picture and the place on it.</summary>
    /// <param name="hair">None for somebody who is bald or wears a hat, and may have a moustache instead.</param>
    /// <param name="look">Where the eyes look, sideways and downwards.</param>
    /// <param name="isAwake">Its eyes are wide open then, whatever the picture.</param>
    public static void AddHead(Layers layers, SKPoint middle, float size, SKColor? hair, SKPoint look = default, bool isAwake = false)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        int who = layers.Seed + (int)MathF.Abs(middle.X * 3 + middle.Y * 5) + (hair?.Red ?? 0);
        var skin = SkinOf(layers);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Oval(At(side * 10, 1), 2.6f * size, 3.4f * size), skin, 0.8f);
        layers.Add(Curves.Oval(middle, 10 * size, 11.4f * size), skin);
        foreach (float side in Halves.Sides)
            layers.Bloom(At(side * 6.4f, 4.6f), 3 * size, 2.4f * size, Red.Fade(0.3f));
        AddMouth(layers, At, size, who % 3);
        if (hair == null && who % 5 < 2)
            layers.Add(Curves.Closed(
                At(0, 3), At(5, 3.4f), At(8, 7), At(8, 7), At(3, 6.4f), At(0, 5), At(-3, 6.4f), At(-8, 7), At(-8, 7), At(-5, 3.4f)),
                Whiskers[who % Whiskers.Length], 0.7f);
        if (who % 2 == 0)
            layers.Pen((At(0.4f, 0.6f), At(2, 3.4f), At(-0.8f, 3.6f), 0.9f * size));
        else
            layers.Add(Curves.Oval(At(0.3f, 2.4f), 2.3f * size, 1.9f * size), skin.Mix(Red, 0.16f), 0.6f);
        if (hair is { } colour)
            layers.Add(Curves.Closed(
                At(-11, 0), At(-12, -9), At(-6, -16), At(0, -12), At(5, -17), At(12, -9), At(11, 0), At(8, -6), At(0, -7), At(-8, -6)), colour, 0.8f);
        AddEyes(layers, At, size, isAwake ? 0 : who / 3 % 3, look);
    }

    /// <param name="kind">An open one, a worried one, or clenched teeth.</param>
    private static void AddMouth(Layers layers, Func<float, float, SKPoint> at, float size, int kind)
    {
        switch (kind)
        {
            case 0:
                layers.Add(Curves.Oval(at(0.2f, 7), 2 * size, 1.5f * size), SKColor.Parse("6A1828"), 0.5f);
                break;
            case 1:
                layers.Pen((at(-3.8f, 8.4f), at(0, 5), at(3.8f, 8), 1.5f * size));
                break;
            default:
                layers.Add(Curves.Closed(at(-4, 5.4f), at(4, 5.4f), at(4.4f, 8.8f), at(-4.4f, 8.8f)), SKColors.White, 0.7f);
                layers.Cut(Curves.Open(at(-3.4f, 7.2f), at(3.4f, 7.2f)), 0.5f * size);
                break;
        }
    }

    /// <param name="kind">Wide open ones, small dark ones, or some that were asleep until now.</param>
    private static void AddEyes(Layers layers, Func<float, float, SKPoint> at, float size, int kind, SKPoint look)
    {
        foreach (float side in Halves.Sides)
        {
            SKPath Spot(float x, float y, float across, float down) => Curves.Oval(at(side * 4.1f + x, y), across * size, down * size);
            if (kind == 1)
            {
                layers.Add(Spot(look.X * 0.5f, -0.4f + look.Y * 0.5f, 1.8f, 2.5f), Ink, 0);
            }
            else
            {
                layers.Add(Spot(0, -0.6f, 2.9f, 3.5f), SKColors.White, 0.7f);
                layers.Tint(Spot(look.X, -0.4f + look.Y, 1.5f, 1.8f), Ink);
                if (kind == 2)
                    layers.Tint(Spot(0, -4.6f, 4.4f, 3.6f), SkinOf(layers).Mix(Shade, 0.2f));
            }

            layers.Pen((at(side * 2, -6), at(side * 4.4f, -7.4f), at(side * 8, -5), size));
        }
    }
}
