using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A stew that has asked for the salt. Two who were about to begin don't move.</summary>
internal sealed class StewBody(Beast beast, SKColor stew) : IBeastBody
{
    private const float Table = 52;

    private static readonly SKColor Iron = SKColor.Parse("5A6074"), Cloth = SKColor.Parse("F2E6DA");

    private static readonly SKPoint Face = new(-2, -58);

    public float Foot => 100;

    public void Add(Layers layers)
    {
        AddDiner(layers, new(-62, -4), 1, SKColor.Parse("B8562A"), SKColor.Parse("4A90D8"));
        AddDiner(layers, new(62, -2), -1, null, SKColor.Parse("D2706A"));
        AddStew(layers);
        AddPot(layers);
        AddTable(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-16, -8, 9.4f), (14, -6, 8)])
            BeastEye.Draw(canvas, (across, down) => Face + new SKPoint(x + across, y + down), size, 0, size * 0.86f, beast.Eyes, 0.3f, beast.Glows);
        using var line = Brush.Solid(stew.Mix(Dusk, 0.85f)).Line(2.2f);
        using var mouth = Curves.Open(Face + new SKPoint(-12, 13), Face + new SKPoint(-2, 9), Face + new SKPoint(9, 14));
        canvas.DrawPath(mouth, line);
    }

    /// <summary>With a spoon in the air.</summary>
    private static void AddDiner(Layers layers, SKPoint head, float side, SKColor? hair, SKColor shirt)
    {
        SKPoint At(float x, float y) => new(head.X + x * side, head.Y + y);
        layers.Add(Curves.Closed(At(-8, 16), At(8, 16), At(17, 26), At(18, 60), At(18, 60), At(-18, 60), At(-18, 60), At(-17, 26)), shirt);
        layers.Add(Polygon.Of([At(-9, 17), At(9, 17), At(12, 38), At(0, 48), At(-12, 38)]), Cloth, 0.9f);
        Villagers.AddHead(layers, head, 1.5f, hair, new(side * 1.2f, -1.4f));
        layers.Add(Limb.Along((At(-13, 42), 5), (At(-24, 44), 4.8f), (At(-22, 24), 4.4f)), shirt, joint: At(-13, 40));
        layers.Add(Limb.Along((At(-26, 26), 1.5f), (At(-17, 6), 1.5f)), Steel, 0.8f);
        layers.Add(Curves.Oval(At(-15, 1), 4.6f, 6), Steel, 0.9f);
        layers.Add(Curves.Oval(At(-22, 21), 5, 4.8f), Villagers.SkinOf(layers), 0.9f);
    }

    private void AddStew(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-32, 16), new(-26, -10), new(-33, -44), new(-28, -66), new(-16, -78), new(-2, -70), new(14, -76), new(27, -64), new(27, -44),
            new(24, -16), new(36, 16)), stew);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-20, -32, 4), (18, -26, 5), (2, -20, 4), (-12, -12, 5), (20, -4, 4),
        ])
        {
            layers.Add(Curves.Oval(x, y, size, size), stew.Mix(SKColors.White, 0.4f), 0.8f);
            layers.Tint(Curves.Oval(x - size * 0.3f, y - size * 0.3f, size * 0.34f, size * 0.34f), SKColors.White);
        }

        // What else is in it.
        layers.Add(Curves.Closed(new(-8, -84), new(-2, -74), new(-2, -74), new(-14, -76), new(-14, -76)), SKColor.Parse("E8622C"), 0.9f);
        layers.Add(Limb.Along((new(20, -68), 3), (new(32, -84), 3)), Bones.Colour);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(30, -87), (36, -84)])
            layers.Add(Curves.Oval(x, y, 4.2f, 4.2f), Bones.Colour, 0.9f);
    }

    private void AddPot(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Tail.Along((P(side, 38, 14), 3.2f), (P(side, 50, 14), 3.2f), (P(side, 50, 27), 3.2f), (P(side, 41, 31), 3.2f)),
                Iron.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed([.. Mirror((26, 8), (46, 12), (48, 32), (38, 52), (20, 58))]), Iron);
        layers.Tint(Curves.Closed(new(-38, 22), new(-30, 18), new(-33, 36), new(-22, 50), new(-32, 44)), SKColors.White.Fade(0.3f));
        layers.Add(Curves.Closed(P(-1, 48, 5), P(1, 0, 12), P(1, 48, 5), P(1, 49, 14), P(1, 0, 22), P(-1, 49, 14)), Iron.Mix(SKColors.White, 0.16f));
        foreach (var (x, length) in (ReadOnlySpan<(float, float)>)[(-14, 36), (8, 30), (28, 38)])
            layers.Add(Tail.Along((new(x, 10), 5), (new(x, 22), 3.2f), (new(x, length), 4.2f)), stew, 0.8f);
        layers.Add(Curves.Closed(P(-1, 38, 4), P(1, 0, 10), P(1, 38, 4), P(1, 35, 11), P(1, 0, 16), P(-1, 35, 11)), stew, 0);
        // There it is. Somebody might pass it on.
        layers.Add(Tail.Along((new(-20, -14), 8), (new(-36, 0), 7.4f), (new(-38, 22), 6.4f)), stew, joint: new(-18, -16));
        layers.Add(Limb.Along((new(-40, 27), 4), (new(-56, 33), 3.2f)), stew, 0.9f);
        foreach (float y in (ReadOnlySpan<float>)[0, 5, 10])
            layers.Add(Limb.Along((new(-38, 29 + y), 3.6f), (new(-45 + y * 0.3f, 32 + y), 3.4f)), stew, 0.9f);
        layers.Add(Curves.Oval(-36, 30, 7, 9), stew, 0);
    }

    private static void AddTable(Layers layers)
    {
        layers.Add(Polygon.Of([new(-76, Table), new(78, Table), new(82, 66), new(-80, 66)]), Cloth);
        layers.Add(Curves.Closed([new(-80, 64), new(82, 64), new(82, 64), .. Enumerable.Range(0, 9).Select(i => new SKPoint(80 - i * 19.6f, i % 2 == 0
            ? 102 : 94)), new(-80, 64)]), Cloth.Mix(Dusk, 0.1f));
        layers.Fold((new(-50, 66), new(-54, 80), new(-50, 96), 5), (new(-10, 66), new(-12, 80), new(-8, 96), 5), (new(34, 66), new(36, 80),
            new(32, 96), 5), (new(66, 66), new(70, 80), new(66, 96), 5));
        layers.Trim(Curves.Open(new(-84, 88), new(86, 88)), 4, Red);
        AddSalt(layers, new(-66, 64));
        foreach (float x in (ReadOnlySpan<float>)[-24, 58])
            layers.Add(Curves.Oval(x, 60, 15, 3.8f), SKColor.Parse("8AA8D8"), 0.9f);
    }

    private static void AddSalt(Layers layers, SKPoint foot)
    {
        SKPoint At(float x, float y) => foot + new SKPoint(x, y);
        layers.Add(Polygon.Of([At(-12, 0), At(-9, -21), At(9, -21), At(12, 0)]), SKColor.Parse("CFE6EE"));
        layers.Tint(Polygon.Of([At(-14, -13), At(14, -13), At(14, 2), At(-14, 2)]), SKColors.White);
        layers.Add(Curves.Closed(At(-10, -20), At(-9, -33), At(9, -33), At(10, -20)), Steel);
        layers.Tint(new[] { -4f, 0, 4 }.Select(x => Curves.Oval(At(x, -26), 1.2f, 1.2f)), Ink);
    }
}
