using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A round step of slabs that lie in rings, for whoever stands in the middle of a place.</summary>
/// <param name="flat">How much of a circle on the ground is seen from the viewer's eye.</param>
internal sealed class RoundFloor(Masonry stone, SKPoint centre, float reach, float flat)
{
    private const int Rings = 7;

    private readonly Scene scene = stone.Scene;

    /// <param name="from">The innermost ring that is seen.</param>
    public void Draw(float step, int from = 0)
    {
        using (var shade = Brush.Solid(scene.InkColour.Fade(0.55f)).Blur(scene.Height * 0.022f))
        using (var shadow = Disc(reach * 1.03f, step * 1.5f))
            scene.Canvas.DrawPath(shadow, shade);
        scene.Ink(Disc(reach, step), stone.Shade);
        scene.Ink(Disc(reach, 0), stone.Joint);
        float ring = reach / Rings;
        for (int i = Math.Max(1, from); i < Rings; i++)
        {
            float middle = (i + 0.5f) * ring, start = i * 2.4f;
            stone.Lay((along, deep) => At(start + along / middle, middle + ring / 2 - deep), MathF.Tau * middle, ring, ring,
                (along, _) => 0.48f + 0.34f * MathF.Cos(start + along / middle) - 0.04f * i, 0.7f + 0.08f * i);
        }

        if (from > 0)
            return;
        using var heart = Disc(ring * 0.94f, 0);
        using var face = Brush.Solid(stone.Body);
        scene.Canvas.DrawPath(heart, face);
    }

    public void DrawCracks()
    {
        const int Count = 5, Parts = 5;
        var chance = stone.Chance;
        using var crack = Brush.Solid(scene.InkColour.Fade(0.75f)).Line(MathF.Max(1, scene.Height * 0.0022f));
        for (int i = 0; i < Count; i++)
        {
            float angle = i * 1.31f + chance.NextSingle(), far = reach * (0.45f + 0.3f * chance.NextSingle());
            for (int part = 0; part < Parts; part++)
            {
                var from = At(angle, far);
                angle += 0.10f * (chance.NextSingle() - 0.4f);
                far += reach * 0.06f;
                scene.Canvas.DrawLine(from, At(angle, MathF.Min(far, reach)), crack);
            }
        }
    }

    private SKPoint At(float angle, float far) => new(centre.X + MathF.Sin(angle) * far, centre.Y - MathF.Cos(angle) * far * flat);

    private SKPath Disc(float radius, float down)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(SKRect.Create(centre.X - radius, centre.Y + down - radius * flat, radius * 2, radius * 2 * flat));
        return builder.Detach();
    }
}
