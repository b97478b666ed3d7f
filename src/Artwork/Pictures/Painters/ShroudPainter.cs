using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A bank of fog in which a figure can only be guessed at.</summary>
internal sealed class ShroudPainter : Painter
{
    private const float Width = 480, Height = 360;

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        var chance = new Random(subject.Seed);
        Billow(y: 190, reach: 105, radius: 66, lightness: 0.60f);
        Billow(y: 130, reach: 55, radius: 62, lightness: 0.68f);
        using (var faint = Brush.Solid(SKColors.White.Fade(0.6f)))
        using (var figure = new Depiction(subject.Glyph, SKRect.Create(Width / 2 - 80, 80, 160, 160), subject.Tone(), extent: Extent.Bust))
        {
            canvas.SaveLayer(faint);
            figure.Draw(canvas);
            canvas.Restore();
        }

        Billow(y: 262, reach: 150, radius: 46, lightness: 0.76f);
        Billow(y: 292, reach: 130, radius: 32, lightness: 0.86f);

        void Billow(float y, float reach, float radius, float lightness)
        {
            for (float x = -reach; x <= reach; x += radius * 0.7f)
            {
                var at = new SKPoint(Width / 2 + x, y + chance.Next(-12, 12));
                var (top, bottom) = (Colours.Of(265, lightness + 0.08f, 0.06f).Fade(0.9f), Colours.Of(275, lightness - 0.14f, 0.1f).Fade(0.75f));
                using var puff = Brush.Down(at.Y - radius, at.Y + radius, top, bottom).Blur(6);
                canvas.DrawOval(at.X, at.Y, radius * 1.2f, radius * (0.85f + 0.2f * chance.NextSingle()), puff);
            }
        }
    }
}
