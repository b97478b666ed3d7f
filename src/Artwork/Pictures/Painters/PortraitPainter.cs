using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Someone who speaks, down to the belt and with what they hold; where that is too small to see, head and shoulders with their sign on a clasp.
/// The text says who it is, so that several pictures can show one person, who may also stand on a card; without one the picture's name does.
/// </summary>
internal sealed class PortraitPainter : Painter
{
    /// <summary>The number of pixels from which hands can be seen.</summary>
    private const float Room = 80;

    private static readonly string[] Crests = ["Crown", "WeatherNight", "Feather", "Star", "Leaf", "Fire"];

    protected override SKSizeI UsualSize => new(256, 256);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        string name = Cast.NameIn(subject.Look.Text) ?? subject.Name;
        int seed = Subject.SeedOf(name);
        float side = MathF.Min(size.Width, size.Height), hue = subject.Look.Hue ?? seed % 360;
        var area = SKRect.Create(size.Width / 2 - side / 2, size.Height - side * 0.96f, side, side * 0.96f);
        canvas.ClipRect(SKRect.Create(size), antialias: false);
        Light.Glow(canvas, new SKPoint(area.MidX, area.Top + side * 0.44f), side * 0.54f, Colours.Of(hue + 40, 0.72f, 0.5f).Fade(0.6f));

        var light = new Lighting(SKColor.Parse("FFF2DC"), SKColor.Parse("9C90C0"), SKColor.Parse("E0B090"), SKColor.Parse("8A7890"));
        var (speaker, tone) = (Cast.Get(name), Tone.Of(subject.Look) ?? Tone.Of(hue));
        if (side * Brushwork.ZoomOf(canvas) > Room)
        {
            using var whole = new PaintedPerson(
                speaker, SKRect.Inflate(area, -side * 0.04f, 0), tone, Extent.Half, speaker.Held ?? subject.Look.Second, Tone.Find("gold"));
            whole.Draw(canvas, light);
            return;
        }

        using var bust = new PaintedPerson(speaker, area, tone, Extent.Bust);
        bust.Draw(canvas, light);
        DrawClasp(canvas, SKRect.Create(
            area.MidX - side * 0.075f, area.Bottom - side * 0.15f, side * 0.15f, side * 0.15f), subject.Look.Glyph ?? Crests[seed % Crests.Length]);
    }

    private static void DrawClasp(SKCanvas canvas, SKRect area, string glyph)
    {
        CoinPainter.DrawCoin(canvas, area, Tone.Find("gold")!);
        using var crest = Glyphs.Fit(glyph, SKRect.Inflate(area, -area.Width * 0.23f, -area.Width * 0.23f));
        using var ink = Brush.Solid(Tone.Find("gold")!.Edge);
        canvas.DrawPath(crest, ink);
    }
}
