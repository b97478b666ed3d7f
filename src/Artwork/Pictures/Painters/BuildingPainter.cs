using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A painted building on its shadow. It grows with its stars and flies a pennant for each above the first; disabled, it burns.</summary>
internal sealed class BuildingPainter : Painter
{
    private const float Side = 360, Foot = 322;

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        var look = subject.Look;
        bool isBurning = look.State == PictureState.Disabled;
        int height = 232 + 16 * Math.Clamp(look.Stars, 1, 3);
        Light.Shade(canvas, new SKPoint(Side / 2 + 8, Foot - 6), height * 0.62f, 0.17f, SKColors.Black.Fade(0.6f));

        foreach (float x in ((float[])[284, 12]).Take(look.Stars - 1))
            Draw("flying-flag", SKRect.Create(x, Foot - 150, 72, 130), Tone.Find("red")!);
        Draw(subject.Glyph, SKRect.Create((Side - height) / 2, Foot - height, height, height), subject.Tone());
        if (look.Second is { } prop)
            Draw(prop, SKRect.Create(240, Foot - 84, 96, 96), Tone.Find("gold")!);
        if (isBurning)
        {
            Draw("flame", SKRect.Create(186, 52, 124, 140), Tone.Find("fire")!);
            Draw("flame", SKRect.Create(44, Foot - 132, 104, 118), Tone.Find("fire")!);
        }

        void Draw(string glyph, SKRect area, Tone tone)
        {
            using var figure = new Depiction(glyph, area, tone);
            figure.Draw(canvas);
        }
    }
}
