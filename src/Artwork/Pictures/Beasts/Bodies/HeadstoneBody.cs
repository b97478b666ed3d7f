using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A headstone that looks for its owner with a lantern. He is right behind it, on the tips of his toes.</summary>
internal sealed class HeadstoneBody(Beast beast, SKColor stone) : IBeastBody
{
    private const float Floor = 84;

    private static readonly SKColor Moss = SKColor.Parse("6A8A3C"), Flame = SKColor.Parse("FFC850");

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        AddOwner(layers);
        using (layers.Transform(Lean))
        {
            AddLegs(layers);
            AddStone(layers);
        }

        AddLantern(layers, new(-70, -4));
        layers.Add(Tail.Along((new(-42, 18), 6), (new(-54, 0), 5.4f), (new(-69, -8), 5)), stone.Mix(Dusk, 0.12f), joint: new(-42, 18));
        layers.Add(Curves.Oval(-71, -8, 7, 6.4f), stone.Mix(SKColors.White, 0.1f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Lean);
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            // Wide eyes that look for somebody over there.
            var middle = P(side, 13, -12) - new SKPoint(8, 0);
            canvas.DrawOval(middle, new SKSize(10.8f, 11.8f), ink);
            using (var white = Brush.Down(-24, 0, SKColor.Parse("C9BCCB"), SKColor.Parse("FFFCF6")))
                canvas.DrawOval(middle, new SKSize(9.4f, 10.4f), white);
            var at = middle + new SKPoint(-4, 0);
            using (var iris = Brush.Radial(
                at.X, at.Y + 1, 6, SKColor.Parse("C0F0C0"), beast.ColourOf("eyes", SKColor.Parse("4C9A5A")), SKColor.Parse("1A3A28")))
                canvas.DrawCircle(at, 5, iris);
            canvas.DrawCircle(at, 2.3f, ink);
            using var gleam = Brush.Solid(SKColors.White);
            canvas.DrawCircle(at.X - 1.6f, at.Y - 1.8f, 1.3f, gleam);
        }

        using var line = Brush.Solid(Ink).Line(2.2f);
        canvas.DrawLine(-30, -30, -17, -33, line);
        canvas.DrawLine(3, -33, 16, -29, line);
        using var mouth = Curves.Oval(-8, 12, 4.4f, 5.4f);
        canvas.DrawPath(mouth, ink);
    }

    /// <summary>Forwards, towards what the light shows.</summary>
    private static SKMatrix Lean => SKMatrix.CreateRotationDegrees(-7, 0, Floor);

    private void AddLegs(Layers layers)
    {
        foreach (var (x, lift) in (ReadOnlySpan<(float, float)>)[(22, -6), (-20, 0)])
        {
            layers.Add(Limb.Along((new(x, 48), 9), (new(x - 4, 72 + lift), 8)), stone.Mix(Dusk, 0.3f));
            layers.Add(Curves.Closed(
                new(x + 8, 70 + lift), new(x - 8, 67 + lift), new(x - 24, 74 + lift), new(x - 24, Floor + lift), new(x + 8, Floor + lift)),
                stone.Mix(Dusk, 0.18f));
        }
    }

    private void AddStone(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(52, 62), new(52, 62), new(52, -16), new(42, -46), new(18, -64), new(-8, -62),
            new(-8, -62), new(20, -40), new(34, 62), new(34, 62)), stone.Mix(Dusk, 0.35f));
        layers.Add(Curves.Closed(
            P(-1, 44, 62), P(-1, 44, 62), P(-1, 44, -14), P(-1, 36, -46), P(1, 0, -70),
            P(1, 36, -46), P(1, 44, -14), P(1, 44, 62), P(1, 44, 62)), stone);
        Fur.Lay(layers, beast.Seed, 50, 9, chance => (new SKPoint(chance.NextSingle() * 84 - 41, -50 + chance.NextSingle() * 108), 20), 1.1f);
        layers.Cut(Curves.Open(
            P(-1, 36, 56), P(-1, 36, -12), P(-1, 29, -40), P(1, 0, -58), P(1, 29, -40), P(1, 36, -12), P(1, 36, 56)), 1.8f, stone.Mix(Dusk, 0.45f));
        foreach (var (y, right) in (ReadOnlySpan<(float, float)>)[(32, 24), (41, 24), (50, 8)])
            layers.Cut(Curves.Open(new(-24, y), new(right, y)), 2.4f, stone.Mix(Dusk, 0.5f));
        layers.Cut(Curves.Open(new(30, -52), new(22, -40), new(30, -32), new(24, -22)), 1.6f);
        layers.Add(Curves.Closed(
            [new(-40, -42), new(-24, -60), new(-4, -71), new(10, -70), .. Fur.Tufts(new(8, -62), new(-38, -30), 5, 5)]), Moss, 0.9f);
        layers.Add(Curves.Closed(
            [new(46, 32), new(46, 62), new(18, 62), .. Fur.Tufts(new(16, 56), new(44, 32), 4, 5)]), Moss.Mix(Dusk, 0.14f), 0.9f);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 13, 0).X - 8, -12, 10, 10), 0.7f);
    }

    private static void AddLantern(Layers layers, SKPoint hand)
    {
        SKPoint At(float x, float y) => hand + new SKPoint(x, y + 4);
        layers.Add(Tail.Along((At(-9, 10), 1.6f), (At(-8, 0), 1.6f), (At(0, -5), 1.6f), (At(8, 0), 1.6f), (At(9, 10), 1.6f)), Iron);
        layers.Add(Polygon.Of([At(-8, 14), At(8, 14), At(10, 34), At(-10, 34)]), Flame);
        layers.Add(Curves.Closed(At(0, 17), At(0, 17), At(5, 26), At(3, 32), At(-3, 32), At(-5, 26)), SKColor.Parse("FF8A28"), 0.6f);
        foreach (float x in (ReadOnlySpan<float>)[-9, 9])
            layers.Add(Limb.Along((At(x * 0.9f, 14), 1.2f), (At(x * 1.1f, 34), 1.2f)), Iron, 0.8f);
        layers.Add(Polygon.Of([At(-12, 14), At(-6, 7), At(6, 7), At(12, 14)]), Iron);
        layers.Add(Polygon.Of([At(-12, 33), At(12, 33), At(12, 39), At(-12, 39)]), Iron);
        layers.AddGlow(At(0, 25), 32, Flame.Fade(0.5f));
    }

    /// <summary>He looks back over his shoulder, with a finger where his lips were.</summary>
    private static void AddOwner(Layers layers)
    {
        Bones.AddArm(layers, new(56, 44), new(63, 60), new(55, Floor - 6), 1.4f);
        layers.Add(Limb.Along((new(55, Floor - 3), 3), (new(66, Floor - 1), 2.4f)), Bones.Colour, 0.9f);
        Bones.AddArm(layers, new(64, 44), new(76, 60), new(74, Floor - 4), 1.4f);
        layers.Add(Curves.Closed(new(46, 36), new(60, 40), new(74, 36), new(72, 48), new(60, 50), new(50, 48)), Bones.Colour.Mix(Dusk, 0.14f));
        layers.Add(Limb.Along((new(73, Floor - 2), 3), (new(84, Floor - 1), 2.4f)), Bones.Colour, 0.9f);
        Bones.AddChest(layers, new(60, -6), 1.15f, 4);
        Bones.AddSkull(layers, new(62, -30), 1.5f, Flame, new(1.4f, 0));
        Bones.AddArm(layers, new(74, 0), new(86, 18), new(76, 0), 1.1f);
        Bones.AddHand(layers, new(76, 0), -110, 1, 1);
    }
}
