using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// Wheels within wheels, with eyes on every rim and one in the middle that burns. They weigh two sides against each other, and both weigh the same.
/// </summary>
internal sealed class OphanimBody(Beast beast, SKColor gold) : IBeastBody
{
    /// <summary>Half the width and height of each wheel, and its turn.</summary>
    private static readonly (float Across, float Down, float Turn)[] Wheels = [(50, 50, 0), (53, 19, -28), (53, 19, 28)];

    /// <summary>How the wheels stand on their legs.</summary>
    private static readonly SKMatrix Large = SKMatrix.CreateScale(1.5f, 1.5f, 0, 52);

    private readonly SKColor iris = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public float Foot => 128;

    public float Bust => 62;

    public void Add(Layers layers)
    {
        Wings.AddFeathers(layers, new(0, 0), 1.3f, beast.ColourOf("pale", SKColor.Parse("F2ECE6")), gold.Mix(SKColors.White, 0.4f), spread: -1);
        foreach (float side in Sides)
        {
            AddLeg(layers, side);
            AddPan(layers, side);
        }

        using var moved = layers.Transform(Large);
        foreach (var wheel in Wheels)
        {
            using var ring = new SKPathBuilder();
            foreach (float rim in (ReadOnlySpan<float>)[5, -5])
                ring.AddOval(
                    new SKRect(-wheel.Across - rim, -wheel.Down - rim, wheel.Across + rim, wheel.Down + rim),
                    rim > 0 ? SKPathDirection.Clockwise : SKPathDirection.CounterClockwise);
            using var flat = ring.Detach();
            using var turned = new SKPathBuilder();
            var turn = SKMatrix.CreateRotationDegrees(wheel.Turn);
            turned.AddPath(flat, in turn);
            layers.Add(turned.Detach(), wheel.Turn == 0 ? gold.Mix(Dusk, 0.3f) : gold);
        }

        layers.Add(Curves.Oval(0, 0, 25, 25), gold.Mix(SKColors.White, 0.1f));
        for (int i = 0; i < 12; i++)
            layers.Cut(Curves.Open(Limb.From(default, i * 30, 20), Limb.From(default, i * 30, 25)), 1);
        layers.Add(Curves.Oval(0, 0, 19.5f, 19.5f), SKColor.Parse("FFF8EC"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Large);
        var open = new List<SKPoint>();
        foreach (var (across, down, turn) in Wheels)
            for (int i = 0; i < 10; i++)
            {
                float way = (i * 36 + 18) * MathF.PI / 180;
                var at = SKMatrix.CreateRotationDegrees(turn).MapPoint(MathF.Cos(way) * across, MathF.Sin(way) * down);
                // Where wheels cross, one eye is enough.
                if (at.Length < 27 || open.Exists(other => SKPoint.Distance(other, at) < 11))
                    continue;
                open.Add(at);
                BeastEye.Draw(canvas, (x, y) => new(at.X + x, at.Y + y), 3.3f, 0, 2.4f, iris, 0.4f, glows: false);
            }

        Light.Glow(canvas, default, 40, iris.Fade(0.55f));
        using (var rim = Brush.Solid(Ink))
            canvas.DrawCircle(0, 0, 13, rim);
        using (var colour = Brush.Radial(0, 3, 14, SKColors.White, iris, iris.Mix(Ink, 0.5f)))
            canvas.DrawCircle(0, 0, 12, colour);
        using (var rays = Brush.Solid(iris.Mix(Ink, 0.5f).Fade(0.6f)).Line(0.7f))
            for (int i = 0; i < 20; i++)
                canvas.DrawLine(Limb.From(default, i * 18, 6), Limb.From(default, i * 18 + 3, 11), rays);
        using var black = Brush.Solid(Ink);
        canvas.DrawOval(0, 0, 3, 7, black);
        using var light = Brush.Solid(SKColors.White);
        canvas.DrawCircle(-4.4f, -5, 2.5f, light);
    }

    /// <summary>Somebody of this side or of that, who would like to weigh more.</summary>
    private void AddPan(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x, y);
        var (hand, colour) = (At(118, -62), side > 0 ? SKColor.Parse("3F78C4") : Red);
        layers.Add(Limb.Arm(At(62, -16), At(98, -24), At(116, -50), 12, 11, 9.6f, 9, 7), gold, joint: At(62, -16));
        foreach (float x in (ReadOnlySpan<float>)[92, 146])
            layers.Add(Limb.Along((hand, 1.5f), (At(x, 10), 1.5f)), Gold, 0.8f);
        new Guest(layers, At(119, 12), 1.3f, side > 0 ? 0 : 2).Add(hasHelmet: true);
        layers.Add(Curves.Closed(At(91, 10), At(91, 10), At(147, 10), At(147, 10), At(138, 23), At(119, 28), At(100, 23)), colour);
        layers.Add(Limb.Along((At(89, 10), 2.4f), (At(149, 10), 2.4f)), Gold, 0.9f);
        Fist.Add(layers, At(116, -53), hand, 90, side > 0 ? -60 : -120, 1.7f, gold.Mix(SKColors.White, 0.1f));
    }

    private void AddLeg(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x, y);
        layers.Add(Tail.Along((At(24, 55), 13), (At(36, 78), 12), (At(28, 114), 8)), gold.Mix(Dusk, 0.1f));
        layers.Add(Curves.Oval(At(36, 80), 9, 10), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Closed(At(15, 110), At(29, 110), At(42, 119), At(40, 127), At(16, 127)), gold.Mix(SKColors.White, 0.1f));
        layers.Trim(Curves.Open(At(12, 125), At(44, 125)), 3, Leather);
        layers.Trim(Curves.Open(At(22, 126), At(30, 110)), 2.6f, Leather);
    }
}
