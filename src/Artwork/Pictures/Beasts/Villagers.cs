using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>People who have to do with giants and demons, and look small beside them.</summary>
internal static class Villagers
{
    public static readonly SKColor Skin = SKColor.Parse("F2C4A0");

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

    /// <summary>A head with wide open eyes, 20 wide.</summary>
    /// <param name="hair">None for who is bald.</param>
    /// <param name="look">Where the eyes look, sideways and downwards.</param>
    public static void AddHead(Layers layers, SKPoint middle, float size, SKColor? hair, SKPoint look = default)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        SKPath Spot(float x, float y, float across, float down) => Curves.Oval(At(x, y), across * size, down * size);
        foreach (float side in Halves.Sides)
            layers.Add(Spot(side * 10, 1, 2.6f, 3.4f), Skin, 0.8f);
        layers.Add(Spot(0, 0, 10, 11.4f), Skin);
        foreach (float side in Halves.Sides)
            layers.Bloom(At(side * 6.4f, 4.6f), 3 * size, 2.4f * size, Red.Fade(0.3f));
        layers.Pen((At(0.4f, 0.6f), At(2, 3.4f), At(-0.8f, 3.6f), 0.9f * size));
        layers.Add(Spot(0.2f, 7, 2, 1.5f), SKColor.Parse("6A1828"), 0.5f);
        if (hair is { } colour)
            layers.Add(Curves.Closed(
                At(-11, 0), At(-12, -9), At(-6, -16), At(0, -12), At(5, -17), At(12, -9), At(11, 0), At(8, -6), At(0, -7), At(-8, -6)), colour, 0.8f);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Spot(side * 4.1f, -0.6f, 2.9f, 3.5f), SKColors.White, 0.7f);
            layers.Tint(Spot(side * 4.1f + look.X, -0.4f + look.Y, 1.5f, 1.8f), Ink);
            layers.Pen((At(side * 2, -6), At(side * 4.4f, -7.4f), At(side * 8, -5), size));
        }
    }
}
