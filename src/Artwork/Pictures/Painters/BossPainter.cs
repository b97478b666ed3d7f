using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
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
        var glow = tone.Light.Mix(SKColor.Parse("FFE2B0"), 0.5f).Fade(0.8f);
        var light = new Lighting(SKColor.Parse("FFF2D8"), tone.Light.Mix(SKColor.Parse("FFD8A0"), 0.5f), tone.Light, SKColor.Parse("6A5A80"));
        if (Cast.Find(look.Glyph!) is { } person)
        {
            using var painted = new PaintedPerson(person, area, tone, Extent.Whole, person.Held ?? look.Second, Tone.Find("gold"), looksLeft: true);
            Paint(canvas, subject, painted.Bounds, width, tone, () =>
            {
                painted.DrawAura(canvas, glow, 0.03f);
                painted.Draw(canvas, light);
            });
            return;
        }

        if (Bestiary.Find(look.Glyph!) is { } beast)
        {
            using var painted = new PaintedBeast(beast, area, tone, looksLeft: true);
            // Where it fades away it rises out of the dark.
            var bounds = painted.Bounds with { Bottom = painted.Bounds.Bottom - width * 0.04f };
            Paint(canvas, subject, bounds, width, tone, () => painted.DrawFadingBelow(canvas, () =>
            {
                painted.DrawAura(canvas, glow, 0.03f);
                painted.Draw(canvas, light);
            }));
            return;
        }

        using var figure = new Figure(look.Glyph!, area, look.Turn);
        canvas.Translate(0, area.Bottom - figure.Bounds.Bottom);
        Paint(canvas, subject, figure.Bounds, width, tone, () => figure.DrawFadingAtCuts(canvas, () =>
        {
            figure.DrawAura(canvas, glow, 0.04f);
            figure.Draw(canvas, tone, light);
        }));
    }

    private static void Paint(SKCanvas canvas, Subject subject, SKRect bounds, float width, Tone tone, Action draw)
    {
        var ground = new SKPoint(bounds.MidX, bounds.Bottom);
        Light.Glow(canvas, new SKPoint(bounds.MidX, bounds.MidY), width / 2, tone.Dark);
        // A spot of light on the ground, and in it the shadow.
        DrawPool(canvas, ground, width * 0.50f, tone.Light.Mix(SKColor.Parse("FFE2B0"), 0.4f).Fade(0.62f));
        DrawPool(canvas, ground + new SKPoint(0, width * 0.012f), width * 0.34f, SKColors.Black);
        DrawPool(canvas, ground + new SKPoint(0, width * 0.01f), width * 0.28f, SKColors.Black);
        draw();
        DrawPool(canvas, ground, width * 0.48f, tone.Edge.Mix(tone.Dark, 0.3f).Fade(0.2f));
        DrawEmbers(canvas, bounds, tone, new Random(subject.Seed));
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
