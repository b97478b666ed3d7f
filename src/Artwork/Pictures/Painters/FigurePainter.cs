using Artwork.Pictures.Figures;
using Artwork.Pictures.Painting;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A painted figure on a clear ground, as large as fits.</summary>
internal sealed class FigurePainter : Painter
{
    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float margin = MathF.Max(size.Width, size.Height) * 0.035f;
        var area = SKRect.Inflate(SKRect.Create(size), -margin, -margin);
        if (Cast.Find(subject.Glyph) is { } person)
        {
            using var painted = new PaintedPerson(person, area, subject.Tone(), Extent.Whole, person.Held ?? subject.Look.Second, Tone.Find("gold"));
            painted.Draw(canvas, Lighting.DayOn(subject.Tone()));
            return;
        }

        using var figure = new Figure(subject.Glyph, area, subject.Look.Turn);
        figure.Draw(canvas, subject.Tone());
    }
}
