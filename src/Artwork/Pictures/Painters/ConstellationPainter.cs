using Artwork.Pictures.Beasts;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A figure of light in the night sky, as star charts have them, with lines that follow it from star to star. The stars that can be touched
/// stand on these lines, in ZodiacView.xml: both change together.
/// </summary>
internal sealed class ConstellationPainter : Painter
{
    /// <summary>Places are counted in a picture of this size, from its middle.</summary>
    private const float Side = 560;

    private static readonly SKColor Starlight = SKColor.Parse("D6E4FF");

    private static readonly Dictionary<string, SKPoint[][]> Ways = new()
    {
        ["storm-lantern"] =
        [
            [
                new(-170, 196), new(-198, 56), new(-184, -84), new(-142, -190), new(0, -250), new(142, -190), new(184, -84), new(198, 56),
                new(176, 196), new(4, 206), new(-170, 196)],
        ],
        ["weeping-willow"] =
        [
            [new(0, 196), new(-72, 120), new(-84, 0), new(-56, -130), new(0, -250), new(56, -130), new(84, 0), new(72, 120), new(0, 196)],
            [new(-232, 10), new(-214, -100), new(-150, -190), new(0, -250), new(150, -190), new(214, -96), new(236, 20)],
        ],
        ["horned-cat"] =
        [
            [
                new(-188, -236), new(-226, -150), new(-136, -96), new(-124, 2), new(-72, 70), new(8, 196), new(66, 72), new(116, 4), new(118, -98),
                new(184, -146), new(148, -236)],
            [new(-136, -96), new(-102, -226), new(-42, -150), new(34, -150), new(94, -226), new(118, -98)],
        ],
    };

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        if (!Ways.TryGetValue(subject.Glyph, out var lines) || Depiction.FighterOf(subject.Glyph).Beast is not { } beast)
            throw new FormatException($"No constellation is called \"{subject.Glyph}\"");

        var tone = subject.Tone("gold");
        canvas.Translate(size.Width / 2, size.Height / 2);
        canvas.Scale(MathF.Min(size.Width, size.Height) / Side);
        using (var figure = new PaintedBeast(beast, new SKRect(-250, -264, 250, 216), tone))
            DrawInLight(canvas, figure, tone);
        DrawWays(canvas, lines);
    }

    /// <summary>What is bright in its picture shines, and its ink is the night behind it.</summary>
    private static void DrawInLight(SKCanvas canvas, PaintedBeast figure, Tone tone)
    {
        var area = SKRect.Create(-Side / 2, -Side / 2, Side, Side);
        using var picture = SeeThrough.Paint(canvas, area, flat => figure.DrawFadingBelow(flat, () =>
        {
            figure.DrawAura(flat, tone.Light.Mix(Starlight, 0.4f).Fade(0.5f), 0.02f);
            figure.Draw(flat, Lighting.DayOn(tone));
        }));
        SeeThrough.Thin(picture, light => 0.88f * Brushwork.Smooth(0.02f, 0.85f, light));
        SeeThrough.Put(canvas, picture, area);
    }

    private static void DrawWays(SKCanvas canvas, SKPoint[][] lines)
    {
        using SKPaint halo = Brush.Solid(Starlight.Fade(0.5f)).Line(9).Blur(4), light = Brush.Solid(Starlight).Line(2.4f);
        foreach (var line in lines)
        {
            using var builder = new SKPathBuilder();
            builder.AddPoly(line, false);
            using var way = builder.Detach();
            canvas.DrawPath(way, halo);
            canvas.DrawPath(way, light);
        }

        foreach (var star in lines.SelectMany(line => line).Distinct())
        {
            Light.Glow(canvas, star, 17, Starlight.Fade(0.8f));
            Light.Glint(canvas, star, 13, SKColors.White);
        }
    }
}
