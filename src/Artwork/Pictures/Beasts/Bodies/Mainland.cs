using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A serpent that lay still for so long that people took it for the coast. They still live there.</summary>
internal static class Mainland
{
    public static readonly Errand Errand = new(180, AddBody) { Bust = 84, Core = (-84, 114), Head = Wyrm.HeadAt(new(8, -6), 12, 1.46f, 1.08f) };

    private static readonly SKColor Turf = SKColor.Parse("6FAE4E"), Sand = SKColor.Parse("EBD49A");

    private static void AddBody(Layers layers, Coat coat)
    {
        var fin = coat.Pale.Mix(coat.Own, 0.25f);
        layers.Add(Tail.Along((new(66, 216), 17), (new(84, 172), 15), (new(102, 140), 10), (new(98, 112), 5), (new(84, 108), 1)),
            coat.Own.Mix(Dusk, 0.2f));
        Scales.Lay(layers, new SKRect(60, 100, 116, 216), 7);
        // The loop that is the bay.
        layers.Add(Tail.Along(
            (new(-84, 220), 24), (new(-90, 160), 25), (new(-74, 108), 26), (new(-40, 90), 27), (new(-6, 110), 26), (new(10, 160), 25),
            (new(6, 220), 24)), coat.Own.Mix(Dusk, 0.12f));
        Scales.Lay(layers, new SKRect(-118, 60, 36, 220), 8);
        AddLand(layers);
        Wyrm.AddNeck(layers, coat, 20, fin, (new(24, 222), 34), (new(50, 168), 33), (new(46, 112), 30), (new(14, 68), 27), (new(-14, 32), 25),
            (new(-4, -4), 21));
        layers.Tint(Curves.Closed(new(-50, 0), new(20, 14), new(30, 34), new(-10, 44), new(-44, 30)), Dusk.Fade(0.28f));
    }

    private static void AddLand(Layers layers)
    {
        AddLighthouse(layers, new(-66, 72), 1.05f);
        Countryside.AddPine(layers, new(-44, 62), 30);
        Countryside.AddCottage(layers, new(-92, 80), 1);
        layers.Add(Curves.Closed(
            new(-118, 126), new(-104, 92), new(-78, 70), new(-44, 57), new(-10, 68), new(14, 96), new(6, 112), new(-8, 98), new(-20, 104),
            new(-32, 88), new(-46, 98), new(-60, 92), new(-70, 110), new(-82, 106), new(-90, 132), new(-104, 126), new(-108, 146)), Sand);
        layers.Add(Curves.Closed(
            new(-112, 108), new(-100, 86), new(-76, 68), new(-44, 55), new(-12, 66), new(10, 90), new(0, 94), new(-14, 84), new(-26, 88),
            new(-40, 76), new(-54, 84), new(-66, 82), new(-78, 96), new(-90, 94), new(-98, 112)), Turf, 0.8f);
    }

    private static void AddLighthouse(Layers layers, SKPoint foot, float size)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        layers.Add(Polygon.Of(At(-12, -6), At(12, -6), At(7.4f, 58), At(-7.4f, 58)), Linen);
        foreach (float y in (ReadOnlySpan<float>)[6, 30])
            layers.Tint(Polygon.Of(At(-14, y), At(14, y), At(14, y + 12), At(-14, y + 12)), Red);
        layers.Add(Polygon.Of(At(-6, 61), At(6, 61), At(6, 73), At(-6, 73)), SKColor.Parse("FFE07A"), 0.9f);
        layers.Add(Polygon.Of(At(-11, 57), At(11, 57), At(11, 62), At(-11, 62)), Iron, 0.9f);
        layers.Add(Polygon.Of(At(-9, 72), At(9, 72), At(0, 84)), Red, 0.9f);
        layers.AddGlow(At(0, 67), 26 * size, SKColor.Parse("FFE07A").Fade(0.9f));
    }
}
