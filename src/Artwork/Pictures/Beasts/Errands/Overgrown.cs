using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A dragon that gets up with the forest on its back, and with the forester.</summary>
internal static class Overgrown
{
    private static readonly SKMatrix Head = Wyrm.HeadAt(new(14, 24), 13, 1.5f, 1.12f);

    public static readonly Errand Errand = new(192, AddBody, AddBefore) { Bust = 104, Core = (-82, 126), Head = Head, HidesTeeth = true };

    private static readonly SKColor Moss = SKColor.Parse("3E7A3A"), Bark = SKColor.Parse("6A4A38");

    private static void AddBody(Layers layers, Coat coat)
    {
        var far = coat.Own.Mix(Dusk, 0.28f);
        foreach (var (x, y, high) in (ReadOnlySpan<(float, float, float)>)[(-92, 62, 78), (-66, 34, 96), (-38, 28, 88), (-14, 20, 66)])
            Countryside.AddPine(layers, new(x, y), high);
        // The far legs.
        layers.Add(Limb.Arm(new(-40, 130), new(-50, 160), new(-38, 180), 20, 17, 13, 12, 10), far);
        Wyrm.AddPaw(layers, new(-38, 182), 1.05f, far);
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (64, 122, 96), (76, 112, 58), (-98, 164, 130), (-110, 142, 160), (-112, 118, 186), (-104, 84, 200),
        ])
            layers.Add(Tail.Along((new(x, y), 6), (Limb.From(new(x, y), way, 10), 4), (Limb.From(new(x, y), way - 10, 20), 0.6f)),
                Bark.Mix(Horn, 0.4f), 0.9f);
        layers.Add(Limb.Arm(new(34, 86), new(66, 114), new(84, 82), 24, 20, 15, 14, 11), far);
        Scales.Lay(layers, new SKRect(10, 66, 106, 134), 8, 0.8f);
        Wyrm.AddClaws(layers, new(86, 80), -34, 1.35f, far);
        layers.Add(Tail.Along((new(-70, 140), 26), (new(-98, 152), 17), (new(-112, 124), 10), (new(-108, 92), 3)), far);
        layers.Add(Curves.Closed(
            new(32, 0), new(2, -4), new(-28, 10), new(-70, 26), new(-104, 66), new(-112, 118), new(-92, 162), new(-40, 166), new(10, 164),
            new(42, 140), new(56, 100), new(56, 50)), coat.Own);
        Scales.Lay(layers, new SKRect(-114, -10, 60, 170), 9);
        layers.Tint(Curves.Closed(new(66, 36), new(34, 76), new(20, 126), new(-30, 154), new(-80, 152), new(-60, 180), new(30, 180), new(70, 120)),
            coat.Pale);
        AddMoss(layers);
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        var near = coat.Own.Mix(SKColors.White, 0.06f);
        layers.Add(Curves.Closed(new(-100, 118), new(-74, 96), new(-44, 112), new(-42, 146), new(-62, 172), new(-92, 172), new(-108, 146)), near);
        Scales.Lay(layers, new SKRect(-110, 98, -40, 174), 8);
        Wyrm.AddPaw(layers, new(-76, 180), 1.3f, near);
        layers.Add(Limb.Arm(new(4, 116), new(0, 148), new(8, 176), 25, 22, 17, 15, 12), near, joint: new(4, 108));
        Scales.Lay(layers, new SKRect(-24, 96, 34, 176), 8, 0.8f);
        Wyrm.AddPaw(layers, new(12, 180), 1.4f, near);
        AddBranches(layers);
    }

    private static void AddMoss(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(30, -4), new(-24, 6), new(-72, 22), new(-108, 62), new(-116, 108), new(-104, 124), new(-98, 96), new(-88, 108), new(-80, 78),
            new(-66, 92), new(-56, 64), new(-38, 76), new(-26, 54), new(-8, 62), new(4, 40), new(22, 40)), Moss);
        Countryside.AddCottage(layers, new(-70, 58), 1.2f);
        Countryside.AddPine(layers, new(-92, 104), 44);
        layers.Add(Limb.Along((new(-23, 32), 1.6f), (new(-18, -2), 1.6f)), Bark, 0.8f);
        layers.Add(Curves.Closed(new(-20, -1), new(-20, -1), new(-7, -9), new(-7, -9), new(-4, 1), new(-6, 11), new(-6, 11), new(-21, 6),
            new(-21, 6)), Steel, 0.9f);
        var forester = new Guest(layers, new(-38, 42), 1.25f, 22);
        forester.AddLegs();
        forester.Add(isLost: true);
    }

    /// <summary>In place of horns.</summary>
    private static void AddBranches(Layers layers)
    {
        using var moved = layers.Transform(Head);
        layers.Add(Tail.Along((new(-8, -12), 5), (new(-20, -24), 4), (new(-26, -40), 3), (new(-40, -48), 0.6f)), Bark);
        layers.Add(Tail.Along((new(-22, -30), 3), (new(-12, -40), 2.2f), (new(-12, -52), 0.6f)), Bark);
        Countryside.AddPine(layers, new(34, -13), 15);
        for (int i = 0; i < 5; i++)
            layers.Add(Curves.Closed(
                new(35 - i * 9, 20 + i), new(35 - i * 9, 20 + i), new(41 - i * 10, 40 - i * 2), new(41 - i * 10, 40 - i * 2), new(27 - i * 9, 23),
                new(27 - i * 9, 23)), Bark.Mix(Horn, 0.4f), 0.8f);
        // Thorns, from the lower jaw.
        foreach (var (x, y, high) in (ReadOnlySpan<(float, float, float)>)[(41, 8, 18), (31, 9, 10), (22, 11, 13), (12, 14, 8)])
            layers.Add(Polygon.Of(new(x - 3.4f, y), new(x + 3.4f, y - 0.6f), new(x - 1, y - high)), Horn, 0.9f);
    }
}
