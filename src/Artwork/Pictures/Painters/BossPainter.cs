using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A large creature that stands on the ground or comes out of it, between the light of the moon at the right and its own shadow, with embers
/// around it. A picture that is named by a card's number shows that card's creature. It looks to the left, where the player's squads stand.
/// </summary>
internal sealed class BossPainter : Painter
{
    private const int Embers = 26;

    // In parts of the width: half the room for a figure, and how far below the middle all of them stand.
    private const float HalfWidth = 0.42f;
    private const float Ground = 0.52f;

    /// <summary>What those who stretch out their arms leave clear at the sides.</summary>
    private const float Margin = 0.03f;

    /// <summary>How much lower the low ones end than others, so that the plate with their name doesn't hide what they hold up.</summary>
    private const float Plate = 0.125f;

    private static readonly SKColor Moon = SKColor.Parse("FFE9C0"), Haze = SKColor.Parse("A898D4");

    private static readonly Lighting Night = new(Moon, SKColor.Parse("4C3C66"), SKColor.Parse("8A5A6A"), SKColor.Parse("54466C"));

    protected override SKSizeI UsualSize => new(541, 761);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var look = subject.Look.Glyph == null ? CardLooks.Complete(subject.CardLook ?? subject.Look, subject) : subject.Look;
        var tone = Tone.Of(look) ?? subject.Tone();
        float width = MathF.Min(size.Width, size.Height);
        float height = MathF.Min(size.Height * HalfWidth, width * Ground);
        canvas.Translate((size.Width - width) / 2, 0);
        var area = SKRect.Inflate(SKRect.Create(width / 2, size.Height / 2, 0, 0), width * HalfWidth, height);
        var (person, beast) = Depiction.FighterOf(look.Glyph!);
        if (person != null)
        {
            using var painted = new PaintedPerson(person, area, tone, Extent.Whole, person.Held ?? look.Second, Tone.Find("gold"));
            PaintCreature(canvas, painted, "ground", width, size.Height, subject.Seed, isIndoors: person.Has("throne"));
            area = painted.Bounds;
        }
        else if (beast != null)
        {
            if (beast.Has("wide"))
                area = area with { Left = width * Margin, Right = width * (1 - Margin) };
            if (beast.Has("low"))
                area.Top += width * Plate;
            using var painted = new PaintedBeast(beast, area, tone);
            PaintCreature(canvas, painted, beast.Ground, width, size.Height, subject.Seed, beast.Has("indoors"));
            area = painted.Bounds;
        }
        else
        {
            using var figure = new Figure(look.Glyph!, area, look.Turn);
            canvas.Translate(0, area.Bottom - figure.Bounds.Bottom);
            figure.DrawFadingAtCuts(canvas, () => figure.Draw(canvas, tone, Night));
            area = figure.Bounds;
        }

        DrawEmbers(canvas, area, tone, new Random(subject.Seed));
    }

    /// <summary>It is mirrored, so that it looks to the left and gets its light from the right.</summary>
    /// <param name="ground">See <see cref="Beast.Ground"/>.</param>
    private static void PaintCreature(
        SKCanvas canvas, LayeredFigure figure, string ground, float width, float height, int seed, bool isIndoors = false)
    {
        float foot = figure.Bounds.Bottom, sunk = width * (ground switch { "water" or "sea" => 0.055f, "mist" => 0.04f, "earth" => 0.02f, _ => 0 });
        if (ground is "earth" or "ground")
            DrawShadow(canvas, figure, width, MathF.Min(0.22f, (height - foot) * 0.85f / figure.Bounds.Height));
        var (left, right) = figure.Across(foot - sunk - width * 0.03f);
        Footing.Of(isIndoors ? "floor" : ground, width - right, width - left, foot, width, seed).Draw(canvas, () =>
        {
            canvas.Translate(0, sunk);
            canvas.Scale(-1, 1, width / 2, 0);
            // Dark robes would be lost against dark ground.
            if (ground == "ground")
                figure.DrawBacklight(canvas, Haze.Fade(0.9f), side: -1);
            figure.DrawBacklight(canvas, Moon.Fade(0.9f));
            figure.Draw(canvas, ground == "ground" ? Night with { Shade = Night.Shade.Mix(Haze, 0.5f) } : Night);
        });
    }

    /// <summary>The shadow that falls towards the viewer; it fades before it reaches the picture's edge.</summary>
    private static void DrawShadow(SKCanvas canvas, LayeredFigure figure, float width, float depth)
    {
        canvas.SaveLayer();
        canvas.Save();
        canvas.Translate(0, width * -0.015f);
        canvas.Scale(-1, 1, width / 2, 0);
        figure.DrawShadow(canvas, SKColors.Black.Fade(0.6f), -0.34f, depth);
        canvas.Restore();
        using (var end = Brush.Linear(new(0, 0), new(width * 0.22f, 0), SKColors.Black.Fade(0), SKColors.Black).Mode(SKBlendMode.DstIn))
            canvas.DrawPaint(end);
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
