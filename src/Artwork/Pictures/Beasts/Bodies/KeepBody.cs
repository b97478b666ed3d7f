using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A small castle that took in more children than it has rooms. One of them keeps a tower's roof open for air.</summary>
internal sealed class KeepBody(Beast beast, SKColor stone) : IBeastBody
{
    private const float Low = 132;

    private static readonly SKColor Heart = SKColor.Parse("E0405A"), Slate = SKColor.Parse("D24A48"), Moat = SKColor.Parse("3E9AD0");

    public float Foot => 64;

    public (float Left, float Right) Core => (-66, 68);

    public void Add(Layers layers)
    {
        AddTower(layers, -1);
        AddTower(layers, 1);
        foreach (var (x, y, number) in (ReadOnlySpan<(float, float, int)>)[(-19, -44, 1), (1, -48, 0), (21, -44, 3)])
            Countryside.AddGuest(layers, new(x, y), 1.1f, number);
        TowerWall.Add(layers, beast.Seed, stone, 1, 30, -34, Low);
        foreach (float x in (ReadOnlySpan<float>)[-29, -9, 11, 31])
            layers.Add(Polygon.Of([new(x - 6, -50), new(x + 6, -50), new(x + 6, -36), new(x - 6, -36)]), stone.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-37, -41), new(39, -41), new(39, -30), new(-37, -30)]), stone.Mix(SKColors.White, 0.06f));
        AddHeart(layers);
        AddWashing(layers);
        if (layers.IsFramed)
            AddMoat(layers);
    }

    public void DrawFeatures(SKCanvas canvas) => Light.Glow(canvas, new(1, 2), 42, SKColor.Parse("FF7088").Fade(0.35f));

    private void AddTower(Layers layers, float side)
    {
        float x = P(side, 46, 0).X;
        bool isOpen = side < 0;
        if (isOpen)
            Countryside.AddGuest(layers, new(x, 8), 1.15f, 4);
        var place = layers.Place;
        if (isOpen)
            layers.Place = place.PreConcat(SKMatrix.CreateTranslation(-3, -22)).PreConcat(SKMatrix.CreateRotationDegrees(-13, x, -8));
        layers.Add(Polygon.Of([new(x - 20, -2), new(x, -46), new(x + 20, -2)]), Slate.Mix(Dusk, side > 0 ? 0.16f : 0));
        layers.Add(Limb.Along((new(x, -44), 1.4f), (new(x, -62), 1.2f)), Gold, 0.8f);
        layers.Add(Polygon.Of([new(x + 1, -62), new(x + 17, -56), new(x + 1, -50)]), SKColor.Parse("3F78C4"), 0.9f);
        layers.Place = place;
        TowerWall.Add(layers, beast.Seed, stone.Mix(Dusk, 0.14f), x, 16, -2, Low);
        if (isOpen)
            return;
        layers.Add(Curves.Closed(new(x - 10, 32), new(x - 10, 32), new(x - 10, 8), new(x, 4), new(x + 10, 8), new(x + 10, 32), new(x + 10, 32)),
            SKColor.Parse("FFD870"));
        Countryside.AddGuest(layers, new(x, 33), 0.8f, 2);
        layers.Add(Polygon.Of([new(x - 12, 30), new(x + 12, 30), new(x + 12, 36), new(x - 12, 36)]), Wood, 0.9f);
    }

    /// <summary>Its largest window, with flowers on the sill.</summary>
    private static void AddHeart(Layers layers)
    {
        foreach (var (size, colour) in (ReadOnlySpan<(float, SKColor)>)[(1.28f, Gold), (1.08f, Heart)])
        {
            SKPoint At(float x, float y) => new(1 + x * size, 4 + y * size);
            layers.Add(Curves.Closed(At(0, 28), At(0, 28), At(-23, 8), At(-23, -13), At(-8, -18), At(0, -7), At(0, -7), At(8, -18), At(23, -13),
                At(23, 8)), colour);
        }

        Countryside.AddGuest(layers, new(-9, 15), 0.9f, 5);
        Countryside.AddGuest(layers, new(11, 15), 0.9f, 6);
        layers.Add(Polygon.Of([new(-22, 12), new(24, 12), new(21, 20), new(-19, 20)]), Wood);
        for (int i = 0; i < 5; i++)
            Countryside.AddFlower(layers, new(-17 + i * 9, 10 - i % 2), 2.2f, SKColor.Parse(i % 2 == 0 ? "F4F0FF" : "F8A0C0"));
    }

    /// <summary>Forty shirts a day.</summary>
    private static void AddWashing(Layers layers)
    {
        layers.AddThread(Curves.Open(new(-56, 42), new(1, 52), new(58, 42)), 0.8f, Linen);
        for (int i = 0; i < 6; i++)
        {
            SKPoint At(float x, float y) => new(-42 + i * 17 + x, 46 - MathF.Abs(i - 2.5f) * 0.8f + y);
            layers.Add(Polygon.Of([At(-6, 0), At(6, 0), At(9, 6), At(5, 8), At(5, 15), At(-5, 15), At(-5, 8), At(-9, 6)]),
                SKColor.Parse(((string[])["4A90D8", "F4F0FF", "F0C04A", "D2506A", "5FAF6A"])[i % 5]), 0.8f);
        }
    }

    /// <summary>It was nobody's, either.</summary>
    private static void AddMoat(Layers layers)
    {
        layers.Add(Polygon.Of([new(-130, 96), new(130, 96), new(130, Low), new(-130, Low)]), Moat);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-46, 104), (40, 102), (-36, 124), (52, 118), (12, 127)])
            layers.Cut(Curves.Open(new(x - 9, y), new(x, y - 3), new(x + 9, y)), 1.2f, SKColors.White.Fade(0.8f));
        Countryside.AddGuest(layers, new(4, 108), 1.2f, 7);
        layers.Add(Curves.Closed(new(-18, 104), new(-18, 104), new(26, 104), new(26, 104), new(22, 122), new(-14, 122)), Wood);
        layers.Trim(Curves.Open(new(-20, 112), new(28, 112)), 2.6f, Iron);
    }
}
