using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What slept so long under a hill that people built on it: it lifts its head, with meadow, trees and a cottage.</summary>
internal sealed class HillBody(Beast beast, SKColor hide) : IBeastBody
{
    private static readonly SKColor Turf = SKColor.Parse("7DB544"), Soil = SKColor.Parse("6A4630");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("E4D2A4"));

    public float Foot => 52;

    public (float Left, float Right) Core => (-54, 62);

    public void Add(Layers layers)
    {
        AddNeck(layers);
        AddJaw(layers);
        AddSkull(layers);
        AddRoots(layers);
        Countryside.AddPine(layers, new(-42, -34), 25);
        Countryside.AddPine(layers, new(-18, -45), 20);
        Countryside.AddCottage(layers, new(2, -43));
        AddTurf(layers);
        Countryside.AddPine(layers, new(-31, -36), 30);
        AddPaw(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        BeastEye.Draw(canvas, (x, y) => new(19 - x, -5 + y), 7.4f, 2, 5.4f, beast.Eyes, 0.16f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        using var nostril = Curves.Closed(new(52, -7), new(57, -9), new(59, -4), new(54, -3));
        canvas.DrawPath(nostril, hole);
        using var teeth = Teeth();
        using (var rim = Brush.Solid(Ink).Line(1.6f))
            canvas.DrawPath(teeth, rim);
        using var white = Brush.Solid(SKColor.Parse("FFF2D2"));
        canvas.DrawPath(teeth, white);
    }

    /// <summary>Old ones, of which some are missing.</summary>
    private static SKPath Teeth()
    {
        using var teeth = new SKPathBuilder();
        foreach (var (x, y, half, length) in (ReadOnlySpan<(float, float, float, float)>)[
            (57, 9, 2.4f, 9), (49, 10, 2.8f, 7), (40, 9, 2.4f, 5), (24, 8, 2.8f, 8), (14, 10, 2.4f, 6),
            (53, 26, 2.4f, -8), (44, 25, 2.4f, -6), (31, 25, 3, -9), (20, 25, 2.2f, -5),
        ])
            teeth.AddPoly([new(x - half, y), new(x + half, y), new(x + half * 0.2f, y + length)], true);
        return teeth.Detach();
    }

    private void AddNeck(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-40, -20), new(-56, 10), new(-62, 60), new(-70, 110), new(-74, 140), new(-74, 140), new(58, 140), new(58, 140),
            new(44, 104), new(20, 74), new(6, 50), new(2, 26)), hide.Mix(Dusk, 0.1f));
        Scales.Lay(layers, new SKRect(-76, 10, 60, 140), 11, 1.3f);
        layers.Add(Curves.Closed(
            new(-8, 36), new(4, 44), new(20, 72), new(46, 104), new(60, 140), new(60, 140), new(24, 140), new(24, 140), new(14, 110), new(-6, 74)),
            pale);
        for (int i = 0; i < 8; i++)
            layers.Cut(Curves.Open(new(-10 + i * 4.6f, 56 + i * 11), new(6 + i * 6, 58 + i * 9.6f), new(16 + i * 6.4f, 55 + i * 10)), 0.9f);
        layers.Bloom(new(4, 40), 46, 34, Dusk.Fade(0.7f));
    }

    private void AddJaw(Layers layers)
    {
        layers.Add(Curves.Closed(new(-20, 6), new(50, 4), new(58, 10), new(54, 30), new(8, 34), new(-20, 26)), SKColor.Parse("6A1828"));
        layers.Add(Curves.Closed(new(-10, 22), new(14, 17), new(36, 18), new(46, 25), new(30, 32), new(-8, 32)), SKColor.Parse("D8606A"), 0.8f);
        layers.Add(Curves.Closed(
            new(-34, 8), new(-16, 22), new(10, 26), new(48, 24), new(57, 23), new(60, 30), new(50, 40), new(24, 45), new(-6, 45), new(-28, 36)),
            hide.Mix(pale, 0.25f));
        layers.Fold((new(-20, 30), new(4, 40), new(34, 38), 3.4f));
    }

    private void AddSkull(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-48, 10), new(-52, -16), new(-38, -36), new(-8, -40), new(14, -32), new(28, -20), new(46, -19), new(60, -15), new(66, -4),
            new(63, 11), new(63, 11), new(46, 12), new(28, 7), new(10, 10), new(-6, 20), new(-26, 30), new(-40, 26)), hide);
        Scales.Lay(layers, new SKRect(-56, -26, 6, 34), 8);
        layers.Dent(Curves.Closed(new(8, -8), new(18, -14), new(30, -9), new(26, 1), new(12, 2)), 0.8f);
        layers.Tint(Curves.Closed(new(6, -8), new(18, -15), new(32, -9), new(26, 3), new(10, 4)), Dusk.Fade(0.4f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(38, -12), (46, -13), (42, -7), (34, 1), (44, 3)])
            layers.Tint(Curves.Oval(x, y, 2, 1.5f), Dusk.Fade(0.3f));
        // A brow like a ledge, and wrinkles of many winters below the eye.
        layers.Add(Curves.Closed(
            new(2, -6), new(2, -6), new(6, -18), new(20, -24), new(36, -14), new(36, -14), new(26, -13), new(14, -12)),
            hide.Mix(SKColors.White, 0.16f));
        layers.Pen((new(10, 6), new(20, 8), new(31, 2), 1.4f), (new(8, 1), new(4, 8), new(-4, 12), 1.4f),
            (new(-14, 24), new(-4, 14), new(8, 11), 1.6f));
    }

    /// <summary>They hang out of the torn ground.</summary>
    private static void AddRoots(Layers layers)
    {
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[(-50, 0, 28), (-38, -6, 20), (-26, -12, 26), (-8, -18, 16)])
            layers.Add(Tail.Along((new(x, y), 2), (new(x + 3, y + length * 0.5f), 1.5f), (new(x - 1, y + length), 0.4f)), Soil, 0.8f);
    }

    private void AddTurf(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-60, 12), new(-61, -14), new(-48, -37), new(-22, -47), new(4, -44), new(22, -30), new(24, -22), new(10, -27), new(-2, -19),
            new(-16, -23),
            new(-26, -8), new(-36, -12), new(-44, 4), new(-52, 4)), Soil);
        layers.Add(Curves.Closed(
        [
            new(-62, 4), new(-62, -16), new(-48, -40), new(-22, -50), new(4, -47), new(20, -35),
            .. Fur.Tufts(new(25, -26), new(-20, -30), 6, -6), .. Fur.Tufts(new(-20, -30), new(-58, 4), 6, -7),
        ]), Turf);
        Fur.Lay(layers, beast.Seed, 70, 6, chance =>
        {
            float x = chance.NextSingle() * 80 - 60;
            return (new SKPoint(x, -44 + MathF.Abs(x + 14) * 0.5f + chance.NextSingle() * 14), -80);
        }, 1.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-52, -14), (-44, -22), (-8, -39), (14, -33), (-22, -38)])
            layers.Add(Curves.Oval(x, y, 1.8f, 1.6f), SKColor.Parse("FFF0F4"), 0.6f);
    }

    /// <summary>It pushes itself up.</summary>
    private void AddPaw(Layers layers)
    {
        layers.Add(Curves.Closed(new(-70, 140), new(-66, 104), new(-50, 84), new(-26, 82), new(-8, 96), new(-2, 140)), hide);
        Scales.Lay(layers, new SKRect(-70, 84, 0, 140), 9);
        for (int i = 0; i < 4; i++)
        {
            float x = -50 + i * 17, y = 101 + MathF.Abs(i - 1.4f) * 3;
            layers.Add(Limb.Along((new(x, y - 8), 8), (new(x + 4, y + 6), 7.4f)), hide.Mix(SKColors.White, 0.08f));
            layers.Add(Curves.Closed(new(x - 3, y + 4), new(x + 4, y), new(x + 11, y + 5), new(x + 8, y + 22), new(x + 8, y + 22)), Horn);
        }
    }
}
