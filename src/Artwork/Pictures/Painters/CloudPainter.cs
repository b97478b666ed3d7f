using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A soft white cloud on a clear ground; its shape follows from its name.</summary>
internal sealed class CloudPainter : Painter
{
    private const int Puffs = 16;

    protected override SKSizeI UsualSize => new(420, 150);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var chance = new Random(subject.Seed);
        using var vapour = Brush.Solid(SKColors.White.Fade(0.7f)).Blur(size.Height * 0.05f);
        for (int i = 0; i < Puffs; i++)
        {
            float share = (i + 0.5f) / Puffs;
            float radius = size.Height * (0.08f + 0.2f * MathF.Sin(share * MathF.PI) * (0.5f + chance.NextSingle() / 2));
            canvas.DrawOval(size.Width * (0.12f + 0.76f * share), size.Height * 0.76f - radius, radius * 1.4f, radius, vapour);
        }
    }
}
