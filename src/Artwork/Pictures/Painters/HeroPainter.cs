using Artwork.Pictures.Beasts;
using Artwork.Pictures.Figures;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A card's creature as it stands outdoors at night: the moon behind it, at its right, draws a thin cool edge on that side and casts a long
/// shadow to the other, and lanterns warm the ground. Busts and heads stand on a plinth, and what would fall over, such as a sun or a
/// ghost, is the device of a banner. The number in the name says which card.
/// </summary>
internal sealed class HeroPainter : Painter
{
    private const float PlinthTop = -92;

    private static readonly SKColor Moon = SKColor.Parse("FFF3D0");
    private static readonly SKColor Rim = SKColor.Parse("DCE8FF");
    private static readonly SKColor Lamp = SKColor.Parse("FFB45A");
    private static readonly SKColor Night = SKColor.Parse("1A1038");
    private static readonly SKColor Stone = SKColor.Parse("8C82A6");
    private static readonly SKColor Wood = SKColor.Parse("6A4228");

    private static readonly SKColor Shadow = Night.Mix(SKColors.Black, 0.5f).Fade(0.88f);

    /// <summary>How far the shadow of something goes sideways and forwards, in shares of its height.</summary>
    private const float Lean = 0.42f, Depth = 0.25f;

    private static readonly Lighting NightLight = new(SKColor.Parse("FFE6BC"), Moon, Lamp, SKColor.Parse("54487A"));

    protected override SKSizeI UsualSize => new(420, 480);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var look = subject.Look.Glyph == null ? CardLooks.Complete(subject.CardLook ?? subject.Look, subject) : subject.Look;
        var tone = Tone.Of(look) ?? subject.Tone();
        canvas.Save();
        // From here on 420 x 480, with the ground's level at 0 and the figure's middle at 0.
        float unit = MathF.Min(size.Width / 420, size.Height / 480);
        canvas.Translate(size.Width / 2, size.Height * 0.80f);
        canvas.Scale(unit);
        Light.Glow(canvas, SKPoint.Empty, 205, Lamp.Fade(0.62f), 0.24f);

        var (person, beast) = Depiction.FighterOf(look.Glyph!);
        if (person != null)
            PaintStanding(canvas, person, tone, person.Held ?? look.Second);
        else if (beast != null)
            PaintOnPlinth(canvas, beast, tone);
        else
            PaintFigure(canvas, look, tone);

        canvas.Restore();
    }

    private static void PaintFigure(SKCanvas canvas, Look look, Tone tone)
    {
        using var figure = Fit(look, 300, 330, 0);
        if (figure is { HasLegs: true, IsBust: false })
            PaintStanding(canvas, figure, tone);
        else if (figure.IsBust || figure.CanRest)
            PaintOnPlinth(canvas, look, tone);
        else
            PaintOnBanner(canvas, look, tone);
    }

    private static void PaintStanding(SKCanvas canvas, Figure figure, Tone tone)
    {
        DrawFading(canvas, () => figure.DrawShadow(canvas, Shadow, Lean, Depth));
        Contact(canvas, SKPoint.Empty, figure.Bounds.Width);
        PaintLit(canvas, figure, tone);
    }

    private static void PaintOnPlinth(SKCanvas canvas, Look look, Tone tone)
    {
        using var figure = Fit(look, 260, 250, PlinthTop);
        DrawPlinth(canvas, Math.Clamp(figure.Bounds.Width * 0.40f, 58, 100));
        PaintLit(canvas, figure, tone);
    }

    private static void PaintOnPlinth(SKCanvas canvas, Beast beast, Tone tone)
    {
        // The plinth's upper edge stands before the chest like a collar.
        const float Foot = PlinthTop + 14;
        using var bust = new PaintedBeast(beast, SKRect.Create(-115, Foot - 250, 230, 250), tone);
        float half = bust.Bounds.Width * 0.46f;
        DrawPlinth(canvas, half);
        canvas.Save();
        canvas.ClipRect(new SKRect(-210, -400, 210, Foot), antialias: true);
        bust.DrawBacklight(canvas, Rim, side: -1);
        bust.Draw(canvas, NightLight);
        canvas.Restore();
        Block(canvas, new SKRect(-half - 18, PlinthTop, half + 18, PlinthTop + 22), Stone);
    }

    private static void PaintStanding(SKCanvas canvas, Person person, Tone tone, string? prop)
    {
        using var figure = new PaintedPerson(person, SKRect.Create(-150, -352, 300, 352), tone, Extent.Whole, prop, Tone.Find("gold"));
        DrawFading(canvas, () => figure.DrawShadow(canvas, Shadow, Lean, Depth));
        var (left, right) = figure.Across(-8);
        Contact(canvas, new((left + right) / 2, -4), right - left + 16);
        figure.DrawBacklight(canvas, Rim, side: -1);
        figure.Draw(canvas, NightLight);
    }

    private static void DrawPlinth(SKCanvas canvas, float half)
    {
        float end = -half * 0.9f - 78;
        using (var shadow = Polygon.Of([new(-half - 14, -6), new(half + 14, -6), new(half + 10, 4), new(half * 0.9f - 78, 74), new(end, 74)]))
        using (var shade = Brush.Down(0, 74, Shadow, Shadow.Fade(0.45f)).Blur(5))
            canvas.DrawPath(shadow, shade);
        Contact(canvas, SKPoint.Empty, half * 2.4f);
        Block(canvas, new SKRect(-half - 14, -20, half + 14, 4), Stone);
        var body = new SKRect(-half, PlinthTop + 18, half, -20);
        Block(canvas, body, Stone);
        DrawJoints(canvas, body);
        Block(canvas, new SKRect(-half - 10, PlinthTop - 2, half + 10, PlinthTop + 18), Stone);
    }

    private static void PaintOnBanner(SKCanvas canvas, Look look, Tone tone)
    {
        const float Top = -352, Half = 104, Foot = -52;

        Light.Shade(canvas, new SKPoint(-42, 30), 112, 0.26f, Night.Mix(SKColors.Black, 0.5f).Fade(0.6f));
        Contact(canvas, SKPoint.Empty, 90);
        Block(canvas, new SKRect(-5, Top - 14, 5, -6), Wood);
        Block(canvas, new SKRect(-34, -16, 34, 4), Stone);
        using var cloth = Polygon.Of([new(-Half, Top), new(Half, Top), new(Half, Foot), new(0, Foot - 34), new(-Half, Foot)]);
        using (var edge = Brush.Solid(Moon).Line(9))
        {
            canvas.Save();
            canvas.Translate(2, -1);
            canvas.DrawPath(cloth, edge);
            canvas.Restore();
        }

        var ground = tone.Dark.Mix(Night, 0.62f);
        using (var folds = Brush.Linear(
            new(-Half, 0), new(Half, 0), ground.Mix(Lamp, 0.22f), ground.Mix(SKColors.Black, 0.25f),
            ground.Mix(SKColors.White, 0.08f), ground.Mix(SKColors.Black, 0.2f), ground.Mix(Moon, 0.14f)))
            canvas.DrawPath(cloth, folds);
        using (var hem = Brush.Down(Top, Foot, SKColor.Parse("F5D47A"), SKColor.Parse("9A6A24")).Line(5))
            canvas.DrawPath(cloth, hem);
        Block(canvas, new SKRect(-Half - 16, Top - 9, Half + 16, Top + 5), Wood);
        using (var knob = Brush.Radial(3, Top - 23, 14, SKColor.Parse("FFF0B8"), SKColor.Parse("D8A040"), SKColor.Parse("7A4E1A")))
            canvas.DrawCircle(0, Top - 20, 11, knob);

        using var figure = Fit(look, 176, 214, Foot - 52, middle: (Top + Foot) / 2 - 8);
        PaintLit(canvas, figure, tone);
    }

    /// <param name="middle">Its level, for what doesn't stand on a foot.</param>
    private static Figure Fit(Look look, float width, float height, float foot, float? middle = null)
    {
        var area = SKRect.Create(-width / 2, foot - height, width, height);
        var figure = new Figure(look.Glyph!, area, look.Turn);
        float drop = middle is { } level ? level - figure.Bounds.MidY : foot - figure.Bounds.Bottom;
        if (MathF.Abs(drop) < 0.5f)
            return figure;
        figure.Dispose();
        area.Offset(0, drop);
        return new Figure(look.Glyph!, area, look.Turn);
    }

    private static void PaintLit(SKCanvas canvas, Figure figure, Tone tone)
    {
        figure.DrawBacklight(canvas, Rim, 0.022f, new SKPoint(0.007f, -0.003f));
        figure.Draw(canvas, tone, NightLight);
    }

    /// <summary>A piece of stone or timber, lighter towards the moon at its right, which draws a thin bright edge there.</summary>
    private static void Block(SKCanvas canvas, SKRect area, SKColor colour)
    {
        var dark = colour.Mix(Night, 0.55f);
        using (var line = Brush.Solid(Night.Mix(SKColors.Black, 0.6f)).Line(6))
            canvas.DrawRoundRect(area, 3, 3, line);
        using (var face = Brush.Linear(
            new(area.Left, 0), new(area.Right, 0), dark.Mix(SKColors.Black, 0.15f), dark, dark.Mix(colour, 0.35f), colour, colour.Mix(Rim, 0.25f)))
            canvas.DrawRoundRect(area, 3, 3, face);
        using (var edge = Brush.Solid(Rim.Fade(0.85f)))
            canvas.DrawRect(area.Right - 2.5f, area.Top + 1, 2, area.Height - 2, edge);
        using var top = Brush.Solid(Moon.Fade(0.55f));
        canvas.DrawRect(area.Left + 2, area.Top, area.Width - 4, 2, top);
    }

    /// <summary>The seams of hewn stones, each with light on the edge below it.</summary>
    private static void DrawJoints(SKCanvas canvas, SKRect wall)
    {
        const int Courses = 3;
        float course = wall.Height / Courses, stone = wall.Width / MathF.Round(wall.Width / 42);
        using SKPaint seam = Brush.Solid(Night.Fade(0.65f)), edge = Brush.Solid(Moon.Fade(0.22f));
        for (int row = 0; row < Courses; row++)
        {
            float top = wall.Top + row * course;
            if (row > 0)
                Cut(new SKRect(wall.Left, top - 1, wall.Right, top + 1));
            for (float x = wall.Left + stone * (1 - row % 2 / 2f); x < wall.Right - 4; x += stone)
                Cut(SKRect.Create(x - 1, top, 2, course));
        }

        void Cut(SKRect line)
        {
            canvas.DrawRect(line, seam);
            line.Offset(1.4f, 1.4f);
            canvas.DrawRect(line, edge);
        }
    }

    /// <summary>Lets a long shadow fade away before the picture ends at its left.</summary>
    private static void DrawFading(SKCanvas canvas, Action drawShadow)
    {
        canvas.SaveLayer();
        drawShadow();
        using (var wipe = Brush.Linear(new(-206, 0), new(-110, 0), SKColors.Black, SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut))
            canvas.DrawPaint(wipe);
        canvas.Restore();
    }

    /// <summary>The dark where something touches the ground.</summary>
    private static void Contact(SKCanvas canvas, SKPoint foot, float width)
    {
        Light.Shade(canvas, foot + new SKPoint(-width * 0.06f, 4), width * 0.60f, 0.15f, Night.Mix(SKColors.Black, 0.5f).Fade(0.85f));
    }
}
