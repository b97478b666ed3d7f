using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Wheels within wheels, with eyes on every rim, borne by wings around one eye that burns.</summary>
internal sealed class OphanimBody(Beast beast, SKColor gold) : IBeastBody
{
    /// <summary>Half the width and height of each wheel, and its turn.</summary>
    private static readonly (float Across, float Down, float Turn)[] Wheels = [(50, 50, 0), (53, 19, -28), (53, 19, 28)];

    private readonly SKColor iris = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public float Foot => 62;

    public void Add(Layers layers)
    {
        Wings.AddFeathers(layers, new(0, 52), 0.92f, beast.ColourOf("pale", SKColor.Parse("F2ECE6")), gold.Mix(SKColors.White, 0.4f));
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
    }

    public void DrawFeatures(SKCanvas canvas)
    {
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
}
