using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A motif with body and light, free or on a ring, tile, medal or shield; a second, smaller one in the corner.</summary>
internal sealed class IconPainter : Painter
{
    protected override SKSizeI UsualSize => new(128, 128);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float side = MathF.Min(size.Width, size.Height);
        var area = SKRect.Create((size.Width - side) / 2, (size.Height - side) / 2, side, side);
        var tone = subject.Look.State == PictureState.Disabled ? Tone.Find("grey")! : subject.Tone();
        switch (subject.Look.Frame)
        {
            case PictureFrame.Ring:
                RingPainter.DrawRing(canvas, area);
                DrawPale(canvas, subject, SKRect.Inflate(area, -side * 0.25f, -side * 0.25f), tone);
                break;
            case PictureFrame.Tile:
                DrawTile(canvas, area, tone);
                if (Depiction.FighterOf(subject.Glyph).Person is { } person)
                {
                    DrawBust(canvas, person, SKRect.Inflate(area, -side * 0.06f, -side * 0.06f), tone);
                    break;
                }

                float margin = side * (Depiction.Has(subject.Glyph) ? 0.14f : 0.19f);
                DrawMotif(canvas, subject, SKRect.Inflate(area, -margin, -margin), tone);
                break;
            case PictureFrame.Medal:
                CoinPainter.DrawCoin(canvas, SKRect.Inflate(area, -side * 0.04f, -side * 0.04f), tone);
                DrawEmbossed(canvas, subject, SKRect.Inflate(area, -side * 0.27f, -side * 0.27f), tone);
                break;
            case PictureFrame.Shield:
                DrawShield(canvas, area, tone);
                DrawPale(canvas, subject, SKRect.Inflate(area, -side * 0.28f, -side * 0.28f), tone);
                break;
            default:
                DrawMotif(canvas, subject, SKRect.Inflate(area, -side * 0.08f, -side * 0.08f), tone);
                break;
        }
    }

    public static SKRoundRect OutlineOfTile(SKRect area)
    {
        float margin = MathF.Round(area.Width * 0.03f);
        return new SKRoundRect(SKRect.Inflate(area, -margin, -margin), area.Width * 0.14f);
    }

    /// <summary>For the painters of coins and gems: draws the tile if the look asks for one, and makes what follows fit on it.</summary>
    public static void StandOnTile(SKCanvas canvas, SKRect area, Look look, Tone tone)
    {
        if (look.Frame != PictureFrame.Tile)
            return;

        DrawTile(canvas, area, tone);
        canvas.Scale(0.74f, 0.74f, area.MidX, area.MidY);
    }

    /// <summary>Someone of the cast looks out of the tile as out of a window.</summary>
    private static void DrawBust(SKCanvas canvas, Person person, SKRect area, Tone tone)
    {
        canvas.Save();
        using var window = new SKRoundRect(area, area.Width * 0.1f);
        canvas.ClipRoundRect(window, antialias: true);
        // Without their stairs climbers could be anybody.
        bool isWhole = person.Has("stairs");
        float room = isWhole ? area.Width * 0.07f : 0;
        using var bust = new PaintedPerson(person, new(
            area.Left + room, area.Top + area.Height * 0.05f, area.Right - room, area.Bottom - room), tone, isWhole ? Extent.Whole : Extent.Bust);
        bust.Draw(canvas, Lighting.DayOn(tone));
        canvas.Restore();
    }

    private static void DrawMotif(SKCanvas canvas, Subject subject, SKRect area, Tone tone)
    {
        string? second = subject.Look.Second;
        DrawBody(canvas, subject.Glyph, second == null ? area : Part(area, 0, 0, 0.88f), subject.Look.Turn, tone, area.Width);
        if (second != null)
            DrawBody(canvas, second, Part(area, 0.54f, 0.54f, 0.46f), 0, Tone.Find("gold")!, area.Width * 0.7f);
    }

    /// <summary>Figures are painted; the plain signs get a relief, whose edges follow <paramref name="size"/>.</summary>
    private static void DrawBody(SKCanvas canvas, string glyph, SKRect area, float turn, Tone tone, float size)
    {
        if (Depiction.Has(glyph))
        {
            using var figure = new Depiction(glyph, area, tone, turn, extent: Extent.Half);
            canvas.Save();
            canvas.Translate(0, area.MidY - figure.Bounds.MidY);
            figure.Draw(canvas);
            canvas.Restore();
            return;
        }

        using var shape = Glyphs.Fit(glyph, area, turn);
        Relief.Draw(canvas, shape, tone, size);
    }

    /// <summary>A light motif with a breath of colour, for dark grounds.</summary>
    private static void DrawPale(SKCanvas canvas, Subject subject, SKRect area, Tone tone)
    {
        using var shape = Glyphs.Fit(subject.Glyph, area, subject.Look.Turn);
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(area.Width * 0.03f))
        {
            canvas.Save();
            canvas.Translate(0, area.Width * 0.05f);
            canvas.DrawPath(shape, shadow);
            canvas.Restore();
        }

        using var body = Brush.Down(area.Top, area.Bottom, SKColors.White, tone.Light, tone.Base);
        canvas.DrawPath(shape, body);
    }

    private static void DrawEmbossed(SKCanvas canvas, Subject subject, SKRect area, Tone tone)
    {
        using var shape = Glyphs.Fit(subject.Glyph, area, subject.Look.Turn);
        canvas.Save();
        canvas.Translate(0, area.Width * 0.03f);
        using (var light = Brush.Solid(tone.Light))
            canvas.DrawPath(shape, light);
        canvas.Restore();
        using var body = Brush.Down(area.Top, area.Bottom, tone.Edge.Mix(tone.Dark, 0.3f), tone.Dark);
        canvas.DrawPath(shape, body);
    }

    private static void DrawTile(SKCanvas canvas, SKRect area, Tone tone)
    {
        float side = area.Width;
        float edge = MathF.Max(2, MathF.Round(side * 0.028f));
        using var shape = OutlineOfTile(area);
        var outer = shape.Rect;
        using var face = new SKRoundRect(SKRect.Inflate(outer, -edge, -edge), side * 0.14f - edge);
        using (var ground = Brush.Radial(
            area.MidX, area.Top + side * 0.45f, side * 0.62f, tone.Dark.Mix(tone.Edge, 0.25f),
            tone.Dark.Mix(tone.Edge, 0.8f), tone.Edge.Mix(SKColors.Black, 0.5f)))
            canvas.DrawRoundRect(face, ground);

        canvas.Save();
        canvas.ClipRoundRect(face, antialias: true);
        Light.Rays(canvas, new SKPoint(area.MidX, area.Top + side * 0.45f), side, 10, tone.Light.Fade(0.10f));
        using (var gloss = Brush.Down(outer.Top, area.MidY, SKColors.White.Fade(0.16f), SKColors.White.Fade(0)))
            canvas.DrawRect(outer.Left, outer.Top, outer.Width, side * 0.45f, gloss);
        canvas.Restore();

        using var gold = Brush.Gold(outer);
        canvas.DrawRoundRectDifference(shape, face, gold);
    }

    private static void DrawShield(SKCanvas canvas, SKRect area, Tone tone)
    {
        using var outer = Glyphs.Fit("Shield", SKRect.Inflate(area, -area.Width * 0.04f, -area.Width * 0.04f));
        Relief.Draw(canvas, outer, Tone.Find("gold")!, area.Width);
        using var inner = Glyphs.Fit("Shield", SKRect.Inflate(area, -area.Width * 0.11f, -area.Width * 0.11f));
        using var face = Brush.Down(area.Top, area.Bottom, tone.Base, tone.Dark, tone.Edge);
        canvas.DrawPath(inner, face);
        Relief.Rim(canvas, inner, SKColors.Black.Fade(0.5f), area.Width * 0.03f, area.Width * 0.015f);
    }

    private static SKRect Part(SKRect area, float x, float y, float share) =>
        SKRect.Create(area.Left + area.Width * x, area.Top + area.Height * y, area.Width * share, area.Height * share);
}
