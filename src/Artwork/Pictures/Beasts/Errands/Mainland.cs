using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A serpent whose brow people took for the coast. They still live there, and it has just opened its eyes.</summary>
internal static class Mainland
{
    public static readonly Errand Errand = new(236, AddBody, AddFace)
    {
        Bust = 150, Core = (-100, 100), Heads = [], HidesTeeth = true, DrawFeatures = DrawEyes,
    };

    private static readonly SKColor Turf = SKColor.Parse("6FAE4E"), Sand = SKColor.Parse("EBD49A");

    private static void AddBody(Layers layers, Coat coat)
    {
        var fin = coat.Pale.Mix(coat.Own, 0.25f);
        foreach (float side in Halves.Sides)
            AddEarFin(layers, side, fin);
        AddCoil(layers, coat.Own.Mix(Dusk, 0.2f), fin);
        layers.Add(Curves.Closed(
            new(0, 24), new(52, 30), new(84, 56), new(94, 94), new(92, 130), new(80, 166), new(76, 274), new(-76, 274), new(-80, 166), new(-92, 130),
            new(-94, 94), new(-84, 56), new(-52, 30)), coat.Own);
        Scales.Lay(layers, new SKRect(-96, 20, 96, 274), 9);
        AddLand(layers);
    }

    /// <summary>A snout that points at the viewer, and the lids.</summary>
    private static void AddFace(Layers layers, Coat coat)
    {
        foreach (float side in Halves.Sides)
        {
            layers.Dent(Curves.Oval(side * 52, 104, 27, 22), 0.8f);
            layers.Add(Curves.Closed(
                new(side * 18, 104), new(side * 18, 104), new(side * 36, 82), new(side * 62, 76), new(side * 84, 88), new(side * 84, 88),
                new(side * 64, 88), new(side * 38, 94)), coat.Own.Mix(SKColors.White, 0.14f), 0.9f);
        }

        var snout = coat.Own.Mix(coat.Pale, 0.22f);
        layers.Add(Curves.Closed(
            new(0, 176), new(50, 178), new(62, 192), new(50, 274), new(-50, 274), new(-62, 192), new(-50, 178)), snout.Mix(Dusk, 0.2f));
        foreach (var (x, length) in (ReadOnlySpan<(float, float)>)[(14, 13), (30, 14), (47, 26)])
        {
            foreach (float side in Halves.Sides)
                layers.Add(Polygon.Of(new(side * (x - 5), 178), new(side * (x + 5), 176), new(side * x, 182 + length)), Linen, 0.9f);
        }

        layers.Add(Curves.Closed(
            new(0, 100), new(20, 106), new(34, 126), new(60, 142), new(68, 164), new(56, 182), new(28, 184), new(0, 178), new(-28, 184),
            new(-56, 182), new(-68, 164), new(-60, 142), new(-34, 126), new(-20, 106)), snout);
        foreach (float side in Halves.Sides)
        {
            layers.Tint(Curves.Closed(new(side * 15, 145), new(side * 24, 137), new(side * 34, 143), new(side * 27, 151)), Ink);
            layers.Cut(Curves.Open(new(side * 10, 147), new(side * 20, 131), new(side * 36, 135)), 1.4f);
        }
    }

    private static void DrawEyes(SKCanvas canvas)
    {
        foreach (float side in Halves.Sides)
            BeastEye.Draw(canvas, (x, y) => new(side * (51 + x), 104 + y), 20, 3, 13, SKColor.Parse("FFC030"), 0.2f, glows: true);
    }

    /// <summary>What is seen of the rest of it.</summary>
    private static void AddCoil(Layers layers, SKColor coat, SKColor fin)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-102, 92), (-124, 104)])
            layers.Add(Curves.Closed(new(x + 8, y + 6), new(x - 10, y - 26), new(x - 10, y - 26), new(x - 12, y + 16)), fin, 0.9f);
        layers.Add(Tail.Along((new(-78, 274), 18), (new(-80, 150), 18), (new(-106, 110), 17), (new(-130, 150), 16), (new(-130, 274), 16)), coat);
        Scales.Lay(layers, new SKRect(-148, 100, -60, 274), 8);
    }

    private static void AddEarFin(Layers layers, float side, SKColor colour)
    {
        var root = new SKPoint(side * 84, 104);
        ReadOnlySpan<SKPoint> tips = [new(side * 104, 44), new(side * 126, 70), new(side * 130, 104), new(side * 116, 134)];
        layers.Add(Curves.Closed(
            new(side * 80, 74), tips[0], tips[0], new(side * 108, 70), tips[1], tips[1], new(side * 114, 92), tips[2], tips[2], new(side * 110, 116),
            tips[3], tips[3], new(side * 84, 136)), colour);
        foreach (var tip in tips)
            layers.Cut(Curves.Open(root, Limb.Towards(root, tip, 0.5f), Limb.Towards(root, tip, 0.9f)), 0.9f);
    }

    private static void AddLand(Layers layers)
    {
        foreach (var (x, y, high) in (ReadOnlySpan<(float, float, float)>)[(-66, 46, 44), (-46, 36, 58), (66, 46, 40)])
            Countryside.AddPine(layers, new(x, y), high);
        AddLighthouse(layers, new(28, 36), 1.1f);
        Countryside.AddCottage(layers, new(-12, 16), 1.4f);
        layers.Add(Curves.Closed(
            new(0, 18), new(54, 24), new(88, 50), new(98, 84), new(90, 92), new(78, 70), new(62, 74), new(44, 58), new(24, 76), new(4, 66),
            new(-16, 80), new(-34, 60), new(-56, 76), new(-74, 68), new(-88, 92), new(-98, 84), new(-88, 50), new(-54, 24)), Sand);
        layers.Add(Curves.Closed(
            new(0, 16), new(54, 22), new(86, 47), new(94, 74), new(80, 60), new(62, 63), new(44, 47), new(24, 64), new(4, 55),
            new(-16, 68), new(-34, 49), new(-56, 65), new(-74, 57), new(-92, 76), new(-86, 47), new(-54, 22)), Turf, 0.8f);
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
