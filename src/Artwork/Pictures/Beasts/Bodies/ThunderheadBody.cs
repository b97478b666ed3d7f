using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A thundercloud that strikes the ground.</summary>
internal sealed class ThunderheadBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Cloud = SKColor.Parse("7884AE");

    /// <summary>The middle of the bolt, and half its width there.</summary>
    private static readonly (SKPoint Place, float Half)[] Joints = [
        (new(6, -34), 9), (new(-12, -2), 7), (new(8, 4), 7), (new(-10, 34), 5), (new(6, 37), 4.4f), (new(-4, 64), 0.4f)];

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (var (x, y, size, dim) in (ReadOnlySpan<(float, float, float, float)>)
            [(-44, -40, 22, 0.52f), (46, -42, 22, 0.54f), (-22, -62, 24, 0.38f), (24, -64, 25, 0.4f), (0, -74, 22, 0.30f)])
            layers.Add(Curves.Oval(x, y, size * 1.15f, size), Cloud.Mix(Dusk, dim));
        layers.Add(Bolt(1), own.Mix(SKColor.Parse("FFE07A"), 0.7f), 0.9f);
        foreach (var (x, y, size, dim) in (ReadOnlySpan<(float, float, float, float)>)
            [
                (-58, -28, 15, 0.36f), (60, -30, 15, 0.4f), (-36, -28, 20, 0.22f), (38, -28, 20, 0.26f), (-12, -44, 23, 0.08f), (16, -42, 22, 0.12f),
                (2, -28, 18, 0.16f)])
        {
            layers.Add(Curves.Oval(x, y, size * 1.2f, size), Cloud.Mix(Dusk, dim));
            layers.Tint(Curves.Oval(x * 0.9f, y + size * 0.9f, size, size * 0.5f), own.Mix(SKColors.White, 0.3f).Fade(0.4f));
        }

        // What it has torn out of the ground.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-26, 58, 6), (-15, 52, 4), (22, 58, 6.5f), (13, 50, 3.6f), (-36, 60, 3.6f), (34, 60, 4)])
            layers.Add(Polygon.Of([
                new(x - size, y + size * 0.7f), new(x - size * 0.5f, y - size * 0.8f), new(x + size * 0.7f, y - size * 0.6f),
                new(x + size, y + size * 0.6f)]), SKColor.Parse("6A5E70"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(0, 56), 54, own.Fade(0.6f));
        Light.Glow(canvas, new(0, -6), 50, own.Fade(0.5f));
        using (var path = Bolt(1))
        using (var halo = Brush.Solid(SKColor.Parse("FFF6C8").Fade(0.5f)).Blur(4))
            canvas.DrawPath(path, halo);
        using (var path = Bolt(0.45f))
        using (var heart = Brush.Solid(SKColors.White))
            canvas.DrawPath(path, heart);
        // Thin bolts leap out of the cloud.
        var chance = new Random(beast.Seed);
        foreach (float side in Halves.Sides)
        {
            var at = new SKPoint(side * 36, -12);
            using var fork = new SKPathBuilder();
            fork.MoveTo(at);
            for (int i = 0; i < 5; i++)
                fork.LineTo(at += new SKPoint(side * (2 + 8 * chance.NextSingle()) * (i % 2 == 0 ? 1 : -0.6f), 6 + 6 * chance.NextSingle()));
            using var line = fork.Detach();
            using (var halo = Brush.Solid(own.Fade(0.8f)).Line(3.4f).Blur(1.6f))
                canvas.DrawPath(line, halo);
            using var light = Brush.Solid(SKColors.White).Line(1.1f);
            canvas.DrawPath(line, light);
        }
    }

    private static SKPath Bolt(float share) => Polygon.Of([
        .. Joints.Select(joint => joint.Place - new SKPoint(joint.Half * share, 0)), .. Joints.Reverse().Select(joint => joint.Place + new SKPoint(
            joint.Half * share, 0))]);
}
