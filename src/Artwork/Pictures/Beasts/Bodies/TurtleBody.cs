using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A turtle from the side, looking to the right. Some took it for an island, and have been told otherwise.</summary>
internal sealed class TurtleBody(Beast beast, SKColor shell) : IBeastBody
{
    private readonly SKColor skin = beast.ColourOf("pale", SKColor.Parse("8FA85A"));
    private readonly SKColor dark = beast.ColourOf("dark", shell.Mix(Dusk, 0.45f));

    public float Foot => 69;

    public void Add(Layers layers)
    {
        AddIsland(layers);
        layers.Add(Tail.Along((new(-46, 42), 5), (new(-58, 46), 3), (new(-66, 52), 0.6f)), skin);
        foreach (float x in (ReadOnlySpan<float>)[-16, 34])
            AddLeg(layers, x, skin.Mix(Dusk, 0.26f));
        AddHead(layers);
        AddFlag(layers);
        // The shell of the belly, then that of the back.
        layers.Add(Curves.Closed(
            new(-56, 32), new(0, 30), new(48, 30), new(48, 44), new(20, 51), new(-40, 51), new(-58, 44)), SKColor.Parse("E0C890"));
        foreach (float x in (ReadOnlySpan<float>)[-34, 22])
            AddLeg(layers, x, skin);
        layers.Add(Curves.Closed(
            new(-64, 36), new(-62, 6), new(-42, -22), new(-10, -34), new(24, -26),
            new(46, 0), new(52, 34), new(52, 34), new(20, 42), new(-34, 43)), shell);
        AddPlates(layers);
        AddBeach(layers);
        layers.Add(Curves.Closed(
            new(-68, 34), new(-62, 28), new(-34, 35), new(20, 34), new(50, 26), new(57, 32),
            new(52, 41), new(20, 46), new(-34, 47), new(-64, 42)), shell.Mix(SKColors.White, 0.16f));
        for (int i = 0; i < 9; i++)
            layers.Cut(Curves.Open(new(-54 + i * 12.4f, 31), new(-55 + i * 12.4f, 45)), 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        BeastEye.Draw(canvas, (x, y) => new(70 - x, -9 + y), 5, 0.6f, 4, beast.ColourOf("eyes", SKColor.Parse("8A5426")), 0.48f, beast.Glows);
        // It has read everything about islands.
        foreach (var (width, colour) in (ReadOnlySpan<(float, string)>)[(3, "5A3410"), (1.7f, "F5D070")])
        {
            using (var wire = Brush.Solid(SKColor.Parse(colour)).Line(width))
            {
                canvas.DrawCircle(70.4f, -9, 8.4f, wire);
                canvas.DrawLine(62, -10, 53, -13, wire);
                canvas.DrawLine(78.6f, -10, 83, -9, wire);
            }
        }

        using var line = Brush.Solid(Ink).Line(1.4f);
        using var mouth = Curves.Open(new(86, -1), new(78, 4), new(66, 4));
        canvas.DrawPath(mouth, line);
        using var hole = Brush.Solid(Ink);
        canvas.DrawOval(83, -9, 1.1f, 0.8f, hole);
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Tail.Along((new(30, 22), 15), (new(48, 18), 12), (new(60, 4), 11)), skin.Mix(Dusk, 0.1f));
        foreach (float x in (ReadOnlySpan<float>)[46, 51, 56])
            layers.Cut(Curves.Open(new(x - 5, x * -0.5f + 28), new(x + 3, x * -0.6f + 44)), 0.7f, skin.Mix(Dusk, 0.5f));
        layers.Add(Curves.Closed(new(54, -14), new(62, -24), new(76, -23), new(86, -13), new(89, -1), new(82, 9), new(66, 12), new(54, 4)), skin);
        Scales.Lay(layers, new SKRect(54, -26, 72, -14), 5, 0.8f);
        layers.Tint(Curves.Closed(new(60, 5), new(76, 5), new(92, -2), new(92, 20), new(56, 20)), skin.Mix(SKColors.White, 0.4f));
        layers.Dent(Curves.Oval(70, -9, 7.4f, 6.4f), 0.6f);
        layers.Add(Curves.Closed(
            new(62, -13), new(62, -13), new(70, -18.5f), new(79, -14), new(79, -14), new(71, -15)), skin.Mix(SKColors.White, 0.14f), 0.7f);
    }

    /// <summary>What sailors found on its back, and what they left there.</summary>
    private static void AddIsland(Layers layers)
    {
        layers.Add(Tail.Along((new(-26, -24), 4.4f), (new(-24, -46), 3.8f), (new(-16, -66), 3.2f)), Wood);
        foreach (var (bend, tip) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-36, -80), new(-54, -66)), (new(-28, -88), new(-38, -94)), (new(-2, -84), new(14, -76)),
            (new(-6, -74), new(6, -54)), (new(-32, -70), new(-42, -50)), (new(-12, -88), new(0, -98)),
        ])
        {
            float way = Limb.Direction(new(-16, -68), tip);
            layers.Add(Curves.Closed(
                new(-17, -67), bend, tip, tip, Limb.From(bend, way + (tip.X < -16 ? -90 : 90), 8), new(-14, -65)), SKColor.Parse("5E9A40"), 0.9f);
        }

        foreach (float x in (ReadOnlySpan<float>)[-20, -12])
            layers.Add(Curves.Oval(x, -63, 3.4f, 3.4f), SKColor.Parse("7A4A34"), 0.8f);
        foreach (var (x, y, number) in (ReadOnlySpan<(float, float, int)>)[(0, -33, 9), (21, -26, 18)])
            new Guest(layers, new(x, y), 1.15f, number).Add(isLost: true);
    }

    /// <summary>They may have it back.</summary>
    private void AddFlag(Layers layers)
    {
        using (layers.Move(new(79, 4), 20, 0.72f))
            Belongings.AddFlag(layers, default, new(0, -92), Red);
        // Its lower jaw.
        layers.Add(Curves.Closed(new(67, 5), new(78, 4.6f), new(87, 1), new(87, 6), new(80, 11), new(67, 12)), skin.Mix(SKColors.White, 0.4f));
    }

    private static void AddBeach(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-50, -14), new(-44, -26), new(-24, -37), new(10, -36), new(32, -24), new(40, -10), new(30, -14),
            new(20, -8), new(6, -15), new(-8, -9), new(-22, -16), new(-36, -9)), SKColor.Parse("E8CC8A"));
        layers.Add(Curves.Closed(new(-40, -24), new(-26, -37), new(8, -37), new(28, -25), new(14, -22), new(2, -26), new(-12, -21), new(-26, -26)),
            SKColor.Parse("6FA83C"), 0.7f);
    }

    private void AddPlates(Layers layers)
    {
        ReadOnlySpan<SKPoint[]> plates =
        [
            [new(-22, -25), new(4, -29), new(14, -12), new(4, 4), new(-20, 5), new(-31, -9)],
            [new(16, -25), new(32, -18), new(42, -2), new(35, 4), new(12, 3), new(20, -11)],
            [new(-34, -20), new(-28, -22), new(-37, -8), new(-27, 5), new(-50, 8), new(-54, 0)],
            [new(-24, 11), new(4, 10), new(11, 28), new(-30, 29)],
            [new(11, 9), new(36, 10), new(44, 26), new(18, 28)],
            [new(-54, 14), new(-31, 11), new(-37, 29), new(-57, 27)],
        ];
        foreach (var plate in plates)
        {
            layers.Add(Polygon.Of(plate), dark);
            var middle = new SKPoint(plate.Average(p => p.X), plate.Average(p => p.Y));
            foreach (float size in (ReadOnlySpan<float>)[0.68f, 0.36f])
                layers.Tint(Polygon.Of([.. plate.Select(p => Limb.Towards(middle, p, size))]), SKColors.White.Fade(0.16f));
        }
    }

    private static void AddLeg(Layers layers, float x, SKColor skin)
    {
        layers.Add(Limb.Along((new(x, 38), 11), (new(x + 3, 60), 9)), skin);
        Scales.Lay(layers, new SKRect(x - 12, 40, x + 14, 70), 6, 0.8f);
        for (int i = 0; i < 3; i++)
            layers.Add(Curves.Oval(x - 3 + i * 6, 66, 2.6f, 3), SKColor.Parse("EADBB8"), 0.8f);
    }
}
