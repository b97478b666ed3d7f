using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A small castle that took in more children than it has rooms. Some of them keep a tower's roof open for air.</summary>
internal sealed class KeepBody(Beast beast, SKColor stone) : IBeastBody
{
    private const float Low = 132, Left = -46, Right = 48;

    private static readonly SKColor Heart = SKColor.Parse("E0405A"), Slate = SKColor.Parse("D24A48"), Moat = SKColor.Parse("3E9AD0"),
        Grass = SKColor.Parse("5E9A48"), Lamplight = SKColor.Parse("FFD870");

    public float Foot => 64;

    public (float Left, float Right) Core => (-66, 68);

    public void Add(Layers layers)
    {
        AddTower(layers, Left, isOpen: true);
        AddTower(layers, Right, isOpen: false);
        layers.Add(Polygon.Of([new(-33, -64), new(35, -64), new(35, -34), new(-33, -34)]), stone.Mix(Dusk, 0.4f));
        AddRow(layers, new(-20, -64), 4, 12);
        AddRow(layers, new(-27, -44), 5, 1);
        TowerWall.Add(layers, beast.Seed, stone, 1, 30, -34, Low);
        foreach (float x in (ReadOnlySpan<float>)[-29, -9, 11, 31])
            layers.Add(Polygon.Of([new(x - 6, -46), new(x + 6, -46), new(x + 6, -36), new(x - 6, -36)]), stone.Mix(SKColors.White, 0.1f));
        layers.Add(Polygon.Of([new(-37, -39), new(39, -39), new(39, -30), new(-37, -30)]), stone.Mix(SKColors.White, 0.06f));
        AddHeart(layers);
        foreach (var (x, sill, number) in (ReadOnlySpan<(float, float, int)>)[
            (Left, 36, 17), (Right, 36, 14), (Left, 82, 15), (Right, 82, 20), (-13, 82, 18), (15, 82, 21),
        ])
            AddWindow(layers, new(x, sill), number);
        AddWashing(layers);
        if (layers.IsFramed)
            AddMoat(layers);
    }

    public void DrawFeatures(SKCanvas canvas) => Light.Glow(canvas, new(1, 2), 42, SKColor.Parse("FF7088").Fade(0.35f));

    /// <param name="belt">Of the first of them.</param>
    private static void AddRow(Layers layers, SKPoint belt, int count, int number)
    {
        for (int i = 0; i < count; i++)
            new Guest(layers, new(belt.X + i * 14, belt.Y - i % 2 * 2), 0.95f, number + i).Add();
    }

    private void AddTower(Layers layers, float x, bool isOpen)
    {
        if (isOpen)
            AddRow(layers, new(x - 7, 7), 2, 6);
        AddRoof(layers, x, isOpen);
        TowerWall.Add(layers, beast.Seed, stone.Mix(Dusk, 0.14f), x, 16, -2, Low);
    }

    private static void AddRoof(Layers layers, float x, bool isOpen)
    {
        using var lifted = layers.Move(isOpen ? new(-3, -22) : default);
        using var tilted = layers.Transform(SKMatrix.CreateRotationDegrees(isOpen ? -13 : 0, x, -8));
        layers.Add(Polygon.Of([new(x - 20, -2), new(x, -46), new(x + 20, -2)]), Slate.Mix(Dusk, isOpen ? 0 : 0.16f));
        layers.Add(Limb.Along((new(x, -44), 1.4f), (new(x, -62), 1.2f)), Gold, 0.8f);
        layers.Add(Polygon.Of([new(x + 1, -62), new(x + 17, -56), new(x + 1, -50)]), SKColor.Parse("3F78C4"), 0.9f);
    }

    private static void AddWindow(Layers layers, SKPoint sill, int number)
    {
        SKPoint At(float x, float y) => sill + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-10, 0), At(-10, 0), At(-10, -24), At(0, -29), At(10, -24), At(10, 0), At(10, 0)), Lamplight);
        new Guest(layers, At(0, 0), 0.8f, number).Add();
        layers.Add(Polygon.Of([At(-12, -3), At(12, -3), At(12, 3), At(-12, 3)]), Wood, 0.9f);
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

        AddRow(layers, new(-13, 14), 3, 24);
        layers.Add(Polygon.Of([new(-22, 12), new(24, 12), new(21, 20), new(-19, 20)]), Wood);
        for (int i = 0; i < 5; i++)
            Countryside.AddFlower(layers, new(-17 + i * 9, 10 - i % 2), 2.2f, SKColor.Parse(i % 2 == 0 ? "F4F0FF" : "F8A0C0"));
    }

    /// <summary>Forty shirts a day, from window to window.</summary>
    private static void AddWashing(Layers layers)
    {
        foreach (float x in (ReadOnlySpan<float>)[Left + 9, Right - 9])
            layers.Add(Limb.Along((new(x, 38), 1.6f), (new(x, 45), 1.6f)), Iron, 0.8f);
        layers.AddThread(Curves.Open(new(Left + 9, 44), new(1, 53), new(Right - 9, 44)), 0.8f, Linen);
        for (int i = 0; i < 5; i++)
        {
            SKPoint At(float x, float y) => new(-26 + i * 13.6f + x, 48 - MathF.Abs(i - 2) * 0.9f + y);
            layers.Add(Polygon.Of([At(-4, 0), At(4, 0), At(6.4f, 4), At(3.6f, 5.6f), At(3.6f, 10), At(-3.6f, 10), At(-3.6f, 5.6f), At(-6.4f, 4)]),
                SKColor.Parse(((string[])["4A90D8", "F4F0FF", "F0C04A", "D2506A", "5FAF6A"])[i]), 0.8f);
        }
    }

    /// <summary>It was nobody's, either. It runs around the castle's hill.</summary>
    private static void AddMoat(Layers layers)
    {
        layers.Add(Curves.Closed(new(-130, 90), new(-130, 90), new(-60, 91), new(0, 97), new(60, 91), new(130, 90), new(130, 90), new(130, Low),
            new(130, Low), new(-130, Low), new(-130, Low)), Grass);
        layers.Add(Curves.Closed(new(-130, 90), new(-130, 90), new(-70, 102), new(0, 107), new(70, 102), new(130, 90), new(130, 90), new(130, 104),
            new(130, 104), new(70, 126), new(0, 134), new(-70, 126), new(-130, 104), new(-130, 104)), Moat);
        foreach (var (x, y, tilt) in (ReadOnlySpan<(float, float, float)>)[(-52, 106, 2), (-36, 117, 2), (48, 108, -2), (42, 119, -2), (-62, 114, 3)])
            layers.Cut(Curves.Open(new(x - 9, y - tilt), new(x, y - 2), new(x + 9, y + tilt)), 1.2f, SKColors.White.Fade(0.8f));
        AddRow(layers, new(-10, 115), 3, 33);
        layers.Add(Curves.Closed(new(-24, 110), new(-24, 110), new(32, 110), new(32, 110), new(26, 127), new(-18, 127)), Wood);
        layers.Trim(Curves.Open(new(-26, 117), new(34, 117)), 2.6f, Iron);
    }
}
