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
        if (Cast.Group(subject.Glyph) is { Length: > 0 } friends)
        {
            PaintGroup(canvas, area, subject.Tone(), friends);
            return;
        }

        using var figure = new Depiction(subject.Glyph, area, subject.Tone(), subject.Look.Turn, subject.Look.Second);
        // With a hue besides its tone it stands in a night.
        figure.Draw(canvas, subject.Look is { Tone: not null, Hue: { } hue } ? Colours.Of(hue, 0.34f, 0.24f) : null);
        if (subject.Look.Second is { } before && Depiction.FighterOf(subject.Glyph!).Beast != null)
            PaintFoot(canvas, area, figure.Bounds, before);
    }

    /// <summary>What lies before a beast of which only the upper half is seen.</summary>
    private static void PaintFoot(SKCanvas canvas, SKRect area, SKRect beast, string glyph)
    {
        foreach (var (middle, size) in (ReadOnlySpan<(float, float)>)[(0.5f, 0.2f), (0.2f, 0.36f), (0.8f, 0.36f)])
        {
            float side = area.Width * size;
            using var stones = new Depiction(
                glyph, SKRect.Create(area.Left + area.Width * middle - side / 2, beast.Bottom - side, side, side), Tone.Find("stone")!);
            stones.Draw(canvas);
        }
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
        using (var wipe = Brush.Down(
            area.Bottom, area.Bottom - area.Height * 0.12f, SKColors.Black,
            SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut))
            canvas.DrawRect(area, wipe);
        canvas.Restore();
    }
}
