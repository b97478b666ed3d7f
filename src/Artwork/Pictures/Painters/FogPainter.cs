using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Thick fog over one cell of a board. Its soft rim reaches into the neighbours, so that many cells make one bank. The number at the
/// end of the name, from 0 to 8, says which cell of a square of nine it is: their billows go on from one to the next.
/// </summary>
internal sealed class FogPainter : Painter
{
    private const int Side = 3;
    private const int Billows = 46;

    /// <summary>Fog is soft: painted so much smaller it looks the same, and the board opens sooner.</summary>
    private const int Coarseness = 4;

    protected override SKSizeI UsualSize => new(140, 140);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.Width / Coarseness), (int)MathF.Ceiling(size.Height / Coarseness)));
        surface.Canvas.Scale(1f / Coarseness);
        PaintBank(surface.Canvas, size, subject);
        using var image = surface.Snapshot();
        canvas.DrawImage(image, SKRect.Create(image.Width * Coarseness, image.Height * Coarseness), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    private static void PaintBank(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("night");
        using (var bank = Brush.Solid(tone.Dark.Mix(tone.Edge, 0.35f)).Blur(size.Width * 0.035f))
            canvas.DrawRect(SKRect.Inflate(SKRect.Create(size), -size.Width * 0.1f, -size.Height * 0.1f), bank);

        float cell = size.Width / 1.4f, field = Side * cell, rim = (size.Width - cell) / 2;
        var (left, top) = (subject.Id % Side * cell - rim, subject.Id / Side % Side * cell - rim);
        var chance = new Random(Billows);
        for (int i = 0; i < Billows; i++)
        {
            float wide = cell * (0.30f + 0.50f * chance.NextSingle());
            var (x, y) = (field * chance.NextSingle() - left, field * i / Billows - top);
            foreach (float across in (ReadOnlySpan<float>)[x - field, x, x + field])
            {
                foreach (float down in (ReadOnlySpan<float>)[y - field, y, y + field])
                    Billow(canvas, tone, across, down, wide);
            }
        }
    }

    /// <summary>Light above, a shadow below, and only where there is fog.</summary>
    private static void Billow(SKCanvas canvas, Tone tone, float x, float y, float wide)
    {
        if (canvas.QuickReject(SKRect.Create(x - wide, y - wide, 2 * wide, 2 * wide)))
            return;

        canvas.Save();
        canvas.Scale(1, 0.45f, x, y);
        using (var shade = Brush.Radial(x, y + wide * 0.45f, wide, tone.Edge.Fade(0.34f), tone.Edge.Fade(0)).Mode(SKBlendMode.SrcATop))
            canvas.DrawCircle(x, y + wide * 0.45f, wide, shade);
        using (var light = Brush.Radial(x, y, wide, tone.Light.Fade(0.30f), tone.Light.Fade(0.14f), tone.Light.Fade(0)).Mode(SKBlendMode.SrcATop))
            canvas.DrawCircle(x, y, wide, light);
        canvas.Restore();
    }
}
