using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A white cloud on a clear ground, round above and flat below; its shape follows from its name.</summary>
internal sealed class CloudPainter : Painter
{
    private const int Puffs = 13;

    private static readonly SKColor Lit = SKColor.Parse("FFFFFF"), Body = SKColor.Parse("D3CDE6"), Shade = SKColor.Parse("8E86B4");

    protected override SKSizeI UsualSize => new(420, 150);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var chance = new Random(subject.Seed);
        float foot = size.Height * 0.82f;
        canvas.SaveLayer();
        // Those behind are higher.
        for (int row = 0; row < 2; row++)
        {
            for (int i = 0; i < Puffs; i++)
            {
                float share = (i + 0.2f + 0.6f * chance.NextSingle()) / Puffs, swell = MathF.Sin(share * MathF.PI);
                float radius = size.Height * (0.07f + 0.17f * swell * (0.55f + 0.45f * chance.NextSingle()));
                Puff(canvas, size.Width * (0.08f + 0.84f * share), foot - radius * 0.5f - (row == 0 ? size.Height * 0.24f * swell : 0), radius);
            }
        }

        // It dissolves towards its foot.
        using var end = Brush.Down(foot - size.Height * 0.22f, foot, SKColors.White, SKColors.White.Fade(0)).Mode(SKBlendMode.DstIn);
        canvas.DrawPaint(end);
        canvas.Restore();
    }

    private static void Puff(SKCanvas canvas, float x, float y, float radius)
    {
        using (var edge = Brush.Down(y - radius, y + radius * 0.6f, Shade.Fade(0.5f), Shade.Fade(0)).Line(radius * 0.08f))
            canvas.DrawOval(x, y, radius * 1.3f, radius, edge);
        using var fill = Brush.Down(y - radius, y + radius * 1.1f, Lit, Body, Shade);
        canvas.DrawOval(x, y, radius * 1.3f, radius, fill);
    }
}
