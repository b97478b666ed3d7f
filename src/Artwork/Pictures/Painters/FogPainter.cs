using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Thick fog over one cell of a board. It swells into the neighbours, so that many cells make one bank with a round and soft edge.
/// The number at the end of the name, from 0 to 8, says which cell of a square of nine it is: their billows go on from one to the next.
/// </summary>
internal sealed class FogPainter : Painter
{
    private const int Side = 3;
    private const int Billows = 52;

    /// <summary>Fog is soft: painted so much smaller it looks the same, and the board opens sooner.</summary>
    private const int Coarseness = 3;

    /// <summary>How wide the picture is for a cell.</summary>
    private const float Reach = 1.5f;

    protected override SKSizeI UsualSize => new(150, 150);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        using var surface =
            SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.Width / Coarseness), (int)MathF.Ceiling(size.Height / Coarseness)));
        surface.Canvas.Scale(1f / Coarseness);
        PaintBank(surface.Canvas, size, subject);
        using var image = surface.Snapshot();
        canvas.DrawImage(image, SKRect.Create(image.Width * Coarseness, image.Height * Coarseness), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    private static void PaintBank(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("night");
        using (var swell = Swell(size.Width / 2, size.Width / Reach, new Random(subject.Id)))
        {
            foreach (var (soft, thick) in (ReadOnlySpan<(float, float)>)[(0.040f, 0.45f), (0.009f, 1)])
            {
                using var bank = Brush.Solid(tone.Dark.Mix(tone.Edge, 0.35f).Fade(thick)).Blur(size.Width * soft);
                canvas.DrawPath(swell, bank);
            }
        }

        float cell = size.Width / Reach, field = Side * cell, rim = (size.Width - cell) / 2;
        var (left, top) = (subject.Id % Side * cell - rim, subject.Id / Side % Side * cell - rim);
        var chance = new Random(Billows);
        (float X, float Y, float Wide)[] billows =
            [.. Enumerable.Range(0, Billows).Select(
                i => (field * ((i * 0.618f + 0.3f * chance.NextSingle()) % 1),
                    field * (i + chance.NextSingle()) / Billows, cell * (0.12f + 0.30f * chance.NextSingle())))];

        // From the farthest to the nearest, also where the pattern begins anew.
        foreach (float down in (ReadOnlySpan<float>)[-field, 0, field])
            foreach (var (x, y, wide) in billows)
                foreach (float across in (ReadOnlySpan<float>)[-field, 0, field])
                    Billow(canvas, tone, x - left + across, y - top + down, wide);
    }

    /// <summary>The cell and round puffs along its border, which reach beyond it.</summary>
    private static SKPath Swell(float middle, float cell, Random chance)
    {
        const int Puffs = 16;
        using var builder = new SKPathBuilder();
        builder.AddRect(SKRect.Create(middle - cell * 0.46f, middle - cell * 0.46f, cell * 0.92f, cell * 0.92f));
        for (int i = 0; i < Puffs; i++)
        {
            // One fills the corner, a large one swells between two of them.
            float wide = i % 4 == 2 ? 0.19f : i % 4 == 0 ? 0.20f + 0.09f * chance.NextSingle() : 0.11f + 0.08f * chance.NextSingle();
            float angle = MathF.Tau * i / Puffs, across = MathF.Sin(angle), down = MathF.Cos(angle);
            float far = cell * 0.41f / MathF.Max(MathF.Abs(across), MathF.Abs(down));
            builder.AddCircle(middle + across * far, middle + down * far, cell * wide);
        }

        return builder.Detach();
    }

    /// <summary>A heap of round puffs, light above and lost in the bank below. It shows only where there is fog.</summary>
    private static void Billow(SKCanvas canvas, Tone tone, float x, float y, float wide)
    {
        if (canvas.QuickReject(SKRect.Create(x - 2.2f * wide, y - 1.3f * wide, 4.4f * wide, 2.6f * wide)))
            return;

        SKColor bank = tone.Dark.Mix(tone.Edge, 0.35f), body = tone.Dark.Mix(tone.Base, 0.22f), lit = tone.Dark.Mix(tone.Base, 0.85f);
        using var heap = new SKPathBuilder();
        foreach (var (aside, lift, size) in (ReadOnlySpan<(float, float, float)>)[
            (-1.25f, -0.30f, 0.55f), (-0.55f, 0.05f, 0.80f), (0.35f, 0.12f, 0.95f), (1.2f, -0.25f, 0.62f),
        ])
            heap.AddCircle(x + aside * wide, y - lift * wide, size * wide);
        using var puffs = heap.Detach();
        using (var edge = Brush.Down(y - wide, y + wide * 0.5f, tone.Edge.Fade(0.55f), tone.Edge.Fade(0)).Line(wide * 0.10f)
            .Mode(SKBlendMode.SrcATop))
            canvas.DrawPath(puffs, edge);
        using var fill = Brush.Down(y - wide, y + wide * 0.95f, lit, body, bank.Fade(0)).Mode(SKBlendMode.SrcATop);
        canvas.DrawPath(puffs, fill);
    }
}
