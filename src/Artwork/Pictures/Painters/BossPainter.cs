using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A large figure on a clear ground, in its own light, with embers around it and mist at its feet. A picture that is named
/// by a card's number shows that card's creature. It looks to the left, where the player's squads stand.
/// </summary>
internal sealed class BossPainter : Painter
{
    private const int Embers = 26;

    // In parts of the width: half the room for a figure, and how far below the middle all of them stand.
    private const float HalfWidth = 0.42f;
    private const float Ground = 0.52f;

    protected override SKSizeI UsualSize => new(541, 761);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var look = subject.Look.Glyph is null ? CardLooks.Complete(subject.CardLook ?? subject.Look, subject) : subject.Look;
        var tone = Tone.Of(look) ?? subject.Tone();
        float width = MathF.Min(size.Width, size.Height);
        float height = MathF.Min(size.Height * HalfWidth, width * Ground);
        var area = SKRect.Inflate(SKRect.Create(size.Width / 2, size.Height / 2, 0, 0), width * HalfWidth, height);
        using var figure = new Figure(look.Glyph!, area, look.Turn, looksLeft: true);
        canvas.Translate(0, area.Bottom - figure.Bounds.Bottom);
        var centre = new SKPoint(area.MidX, figure.Bounds.MidY);

        Light.Glow(canvas, centre, width / 2, tone.Dark);
        // A spot of light on the ground, and in it the shadow.
        DrawPool(canvas, new SKPoint(centre.X, figure.Bounds.Bottom), width * 0.50f, tone.Light.Mix(SKColor.Parse("FFE2B0"), 0.4f).Fade(0.62f));
        DrawPool(canvas, new SKPoint(centre.X, figure.Bounds.Bottom + width * 0.012f), width * 0.34f, SKColors.Black);
        DrawPool(canvas, new SKPoint(centre.X, figure.Bounds.Bottom + width * 0.01f), width * 0.28f, SKColors.Black);
        figure.DrawFadingAtCuts(canvas, () =>
        {
            figure.DrawAura(canvas, tone.Light.Mix(SKColor.Parse("FFE2B0"), 0.5f).Fade(0.8f), 0.04f);
            figure.Draw(canvas, tone, new(SKColor.Parse("FFF2D8"), tone.Light.Mix(SKColor.Parse("FFD8A0"), 0.5f), tone.Light, SKColor.Parse("6A5A80")));
        });
        DrawPool(canvas, new SKPoint(centre.X, figure.Bounds.Bottom), width * 0.48f, tone.Edge.Mix(tone.Dark, 0.3f).Fade(0.2f));
        DrawEmbers(canvas, figure.Bounds, tone, new Random(subject.Seed));
    }

    /// <summary>A flat cloud, for a shadow or for mist.</summary>
    private static void DrawPool(SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        canvas.Save();
        canvas.Scale(1, 0.16f, centre.X, centre.Y);
        using var cloud = Brush.Radial(centre.X, centre.Y, radius, colour, colour.Fade(0.7f), colour.Fade(0));
        canvas.DrawCircle(centre, radius, cloud);
        canvas.Restore();
    }

    private static void DrawEmbers(SKCanvas canvas, SKRect area, Tone tone, Random chance)
    {
        for (int i = 0; i < Embers; i++)
        {
            float height = chance.NextSingle();
            var place = new SKPoint(area.Left + area.Width * chance.NextSingle(), area.Bottom - area.Height * height * height);
            Light.Glow(canvas, place, area.Width * (0.008f + 0.016f * chance.NextSingle()), tone.Light);
        }
    }
}
