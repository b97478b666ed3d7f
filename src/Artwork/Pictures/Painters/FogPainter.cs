using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Thick fog over one cell of a board. Its soft rim reaches into the neighbours, so that many cells make one bank.</summary>
internal sealed class FogPainter : Painter
{
    private const int Wisps = 7;

    protected override SKSizeI UsualSize => new(140, 140);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var tone = subject.Tone("night");
        var chance = new Random(subject.Seed);
        using var bank = Brush.Solid(tone.Dark.Mix(tone.Edge, 0.35f)).Blur(size.Width * 0.035f);
        canvas.DrawRect(SKRect.Inflate(SKRect.Create(size), -size.Width * 0.1f, -size.Height * 0.1f), bank);
        using var wisp = Brush.Solid(tone.Light.Fade(0.14f)).Blur(size.Width * 0.05f);
        for (int i = 0; i < Wisps; i++)
            canvas.DrawOval(size.Width * (0.3f + 0.4f * chance.NextSingle()), size.Height * (0.22f + 0.56f * i / Wisps), size.Width * 0.22f, size.Height * 0.07f, wisp);
    }
}
