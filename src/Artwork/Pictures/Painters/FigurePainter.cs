using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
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
        if (Cast.Group(subject.Glyph) is { Length: > 0 } friends)
        {
            PaintGroup(canvas, area, subject.Tone(), friends);
            return;
        }

        if (Cast.Find(subject.Glyph) is { } person)
        {
            using var painted = new PaintedPerson(person, area, subject.Tone(), Extent.Whole, person.Held ?? subject.Look.Second, Tone.Find("gold"));
            painted.Draw(canvas, Lighting.DayOn(subject.Tone()));
            return;
        }

        if (WaysideFigure.Find(subject.Glyph, area, subject.Tone()) is { } grown)
        {
            using var growth = grown;
            growth.Draw(canvas, Lighting.DayOn(subject.Tone()));
            return;
        }

        if (BuildingFigure.Find(subject.Glyph, area, subject.Tone()) is { } building)
        {
            building.Draw(canvas);
            return;
        }

        // Others keep their outline, which shows more of them than their head.
        if (!Glyphs.Has(subject.Glyph) && Bestiary.Find(subject.Glyph) is { } beast)
        {
            using var painted = new PaintedBeast(beast, area, subject.Tone());
            if (beast.Ground == "ground")
                painted.Draw(canvas, Lighting.DayOn(subject.Tone()));
            else
                painted.DrawFadingBelow(canvas, () => painted.Draw(canvas, Lighting.DayOn(subject.Tone())));
            return;
        }

        using var figure = new Figure(subject.Glyph, area, subject.Look.Turn);
        figure.Draw(canvas, subject.Tone());
    }

    /// <summary>The first of them stands before the others, who look over their shoulders. Each has a colour of their own.</summary>
    private static void PaintGroup(SKCanvas canvas, SKRect area, Tone own, Person[] friends)
    {
        string[] tones = ["red", "blue", "green", "violet"];
        canvas.SaveLayer(area, null);
        canvas.ClipRect(area);
        for (int i = friends.Length - 1; i >= 0; i--)
        {
            float side = i == 0 ? 0 : i % 2 == 1 ? -1 : 1, height = area.Height * (i == 0 ? 0.68f : 0.98f);
            var place = SKRect.Create(area.MidX + (side * 0.245f - 0.25f) * area.Width, area.Bottom - height, area.Width * 0.5f, height);
            using var friend = new PaintedPerson(friends[i], place, Tone.Find(tones[i % tones.Length])!, Extent.Half, looksLeft: side > 0);
            friend.Draw(canvas, Lighting.DayOn(own));
        }

        // They end at the hips.
        using (var wipe = Brush.Down(area.Bottom, area.Bottom - area.Height * 0.12f, SKColors.Black, SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut))
            canvas.DrawRect(area, wipe);
        canvas.Restore();
    }
}
