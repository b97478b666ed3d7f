using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// Wheels within wheels, with eyes on every rim and one in the middle that burns. They sit on the fence, with a flag for either side.
/// </summary>
internal sealed class OphanimBody(Beast beast, SKColor gold) : IBeastBody
{
    /// <summary>Half the width and height of each wheel, and its turn.</summary>
    private static readonly (float Across, float Down, float Turn)[] Wheels = [(50, 50, 0), (53, 19, -28), (53, 19, 28)];

    /// <summary>How the wheels sit there.</summary>
    private static readonly SKMatrix Large = SKMatrix.CreateScale(1.5f, 1.5f, 0, 52);

    private static readonly SKColor Fire = SKColor.Parse("EE5A20"), Heart = SKColor.Parse("FFB838");

    private readonly SKColor iris = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public float Foot => 128;

    public float Bust => 62;

    public void Add(Layers layers)
    {
        Wings.AddFeathers(layers, new(0, 24), 1.45f, beast.ColourOf("pale", SKColor.Parse("F2ECE6")), gold.Mix(SKColors.White, 0.4f), spread: -1);
        var place = layers.Place;
        layers.Place = place.PreConcat(Large);
        AddFlames(layers);
        layers.Place = place;
        AddFence(layers);
        foreach (float side in Sides)
            AddSupporter(layers, side);
        layers.Place = place.PreConcat(Large);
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
            layers.Add(turned.Detach(), wheel.Turn == 0 ? gold.Mix(Dusk, 0.12f) : gold);
        }

        layers.Add(Curves.Oval(0, 0, 25, 25), gold.Mix(SKColors.White, 0.1f));
        for (int i = 0; i < 12; i++)
            layers.Cut(Curves.Open(Limb.From(default, i * 30, 20), Limb.From(default, i * 30, 25)), 1);
        layers.Add(Curves.Oval(0, 0, 19.5f, 19.5f), SKColor.Parse("FFF8EC"));
        layers.Place = place;
        foreach (float side in Sides)
            AddLeg(layers, side);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Large);
        foreach (var (across, down, turn) in Wheels)
            for (int i = 0; i < 10; i++)
            {
                float way = (i * 36 + 18) * MathF.PI / 180;
                var at = SKMatrix.CreateRotationDegrees(turn).MapPoint(MathF.Cos(way) * across, MathF.Sin(way) * down);
                if (at.Length > 27)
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

    private static void AddFlames(Layers layers)
    {
        foreach (var (share, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, Fire), (0.6f, Heart)])
            for (int i = 0; i < 12; i++)
            {
                float way = i * 30 + 8, far = i % 2 == 0 ? 92 : 80;
                Flames.AddTongue(layers, Limb.From(default, way, 46), Limb.From(default, way - 6, 60), Limb.From(default, way + 4, 68),
                    Limb.From(default, way + 2, 68 + (far - 68) * share), 15 * share, colour);
            }
    }

    /// <summary>Where those sit who don't take sides.</summary>
    private static void AddFence(Layers layers)
    {
        for (int i = -4; i <= 4; i++)
        {
            float x = i * 23, lean = i * 7 % 3 - 1;
            layers.Add(Polygon.Of(
                [new(x - 8, 128), new(x - 8 + lean, 62), new(x + lean, 50), new(x + 8 + lean, 62), new(x + 8, 128)]),
                Wood.Mix(SKColors.White, 0.16f));
            layers.Cut(Curves.Open(new(x - 2 + lean, 66), new(x - 3, 96)), 0.9f, Wood.Mix(Dusk, 0.4f));
        }

        foreach (float y in (ReadOnlySpan<float>)[108, 72])
        {
            layers.Add(Polygon.Of([new(-106, y - 6), new(106, y - 5), new(106, y + 6), new(-106, y + 6)]), Wood);
            for (int i = -4; i <= 4; i++)
                layers.Add(Curves.Oval(i * 23, y, 1.8f, 1.8f), Iron, 0.7f);
        }
    }

    /// <summary>Of this side and of that.</summary>
    private void AddSupporter(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x, y);
        var cloth = side > 0 ? SKColor.Parse("3F78C4") : Red;
        layers.Add(Limb.Along((At(95, 18), 2.8f), (At(104, -102), 2.6f)), Wood);
        layers.Add(Curves.Closed(
            At(103, -103), At(103, -103), At(112, -108), At(124, -98), At(140, -90), At(140, -90), At(124, -78), At(112, -72),
            At(101, -66), At(101, -66)), cloth);
        layers.Fold((At(113, -104), At(113, -90), At(111, -72), 5));
        layers.Add(Limb.Arm(At(60, 26), At(92, 40), At(97, 6), 12, 11, 9.6f, 9, 7), gold, joint: At(60, 26));
        Fist.Add(layers, At(97, 3), At(97, -6), -85, -88, 1.7f, gold.Mix(SKColors.White, 0.1f));
    }

    private void AddLeg(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x, y);
        layers.Add(Limb.Along((At(18, 44), 12), (At(24, 64), 11), (At(22, 98), 8)), gold);
        layers.Add(Curves.Closed(At(11, 94), At(25, 94), At(36, 104), At(34, 111), At(12, 111)), gold.Mix(SKColors.White, 0.1f));
        layers.Trim(Curves.Open(At(8, 109), At(38, 109)), 3, Leather);
        layers.Trim(Curves.Open(At(18, 110), At(26, 94)), 2.6f, Leather);
    }
}
