using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Buttons, panels, rows, fields and bars: rounded surfaces that stretch between their borders.</summary>
internal sealed class PlatePainter(Plate plate) : Painter
{
    protected override SKSizeI UsualSize => new(plate.Width, plate.Height);

    public override Borders PaddingOf(Look look) => Borders.All(plate.Shadow);

    public override Borders BordersOf(Look look)
    {
        var size = SizeOf(look);
        int corner = plate.Shadow + Math.Max(plate.Radius, plate.Edge) + 2;
        return new Borders(
            Math.Min(corner, (size.Width - 1) / 2), Math.Min(corner, (size.Height - 1) / 2),
            Math.Min(corner, (size.Width - 1) / 2), Math.Min(corner, (size.Height - 1) / 2));
    }

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var state = subject.Look.State;
        var tone = Shade(state == PictureState.Disabled ? Tone.Find("grey")! : subject.Tone(plate.Tone), state);
        var outer = SKRect.Inflate(new SKRect(0, 0, size.Width, size.Height), -plate.Shadow, -plate.Shadow);
        if (outer.Width < 1 || outer.Height < 1)
            return;

        float radius = MathF.Min(plate.Radius, MathF.Min(outer.Width, outer.Height) / 2);
        if (plate.Shadow > 0)
            DrawShadow(canvas, outer, radius);

        using var shape = new SKRoundRect(outer, radius);
        var inner = SKRect.Inflate(outer, -plate.Edge, -plate.Edge);
        using var face = new SKRoundRect(inner, MathF.Max(radius - plate.Edge, 0));
        if (plate.Edge > 0 && inner is { Width: > 0, Height: > 0 })
        {
            using var edge = plate.GoldEdge && state != PictureState.Disabled ? Brush.Gold(outer) : Brush.Solid(tone.Edge.Fade(plate.Opacity));
            canvas.DrawRoundRectDifference(shape, face, edge);
        }

        DrawFace(canvas, face, tone, state);
    }

    private static Tone Shade(Tone tone, PictureState state) => state switch
    {
        PictureState.Hover => tone with
        {
            Light = tone.Light.Mix(SKColors.White, 0.45f),
            Base = tone.Base.Mix(tone.Light, 0.4f),
            Dark = tone.Dark.Mix(tone.Base, 0.4f),
        },
        PictureState.Pressed => tone with { Light = tone.Dark.Mix(tone.Edge, 0.12f), Base = tone.Dark.Mix(tone.Base, 0.25f), Dark = tone.Base },
        _ => tone,
    };

    private void DrawShadow(SKCanvas canvas, SKRect shape, float radius)
    {
        using var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(plate.Shadow * 0.36f);
        shape.Offset(0, plate.Shadow * 0.25f);
        canvas.DrawRoundRect(shape, radius, radius, shadow);
    }

    private void DrawFace(SKCanvas canvas, SKRoundRect face, Tone tone, PictureState state)
    {
        var area = face.Rect;
        bool sunk = plate.Sunk || state == PictureState.Pressed;
        using (var body = Brush.Down(area.Top, area.Bottom, Body(tone)))
            canvas.DrawRoundRect(face, body);

        canvas.Save();
        canvas.ClipRoundRect(face, antialias: true);
        if (plate.Gloss && !sunk)
            DrawGloss(canvas, area, face.Radii[0].X, tone);
        if (sunk)
            DrawSunkEdge(canvas, area);
        canvas.Restore();

        if (!sunk)
            DrawLight(canvas, face, plate.Gloss ? 0.55f : 0.10f);
        if (plate.InnerLine)
            DrawInnerLine(canvas, face, tone);
    }

    private SKColor[] Body(Tone tone) => plate.Gloss
        ? [tone.Light, tone.Base, tone.Dark]
        : [tone.Light.Mix(tone.Base, 0.6f).Fade(plate.Opacity), tone.Base.Mix(tone.Dark, 0.4f).Fade(plate.Opacity), tone.Dark.Fade(plate.Opacity)];

    private static void DrawGloss(SKCanvas canvas, SKRect area, float radius, Tone tone)
    {
        var gloss = new SKRect(area.Left + 3, area.Top + 3, area.Right - 3, MathF.Round(area.Top + area.Height * 0.46f));
        radius = MathF.Max(radius - 3, 1);
        using var shape = new SKRoundRect();
        float low = MathF.Min(radius, gloss.Height * 0.4f);
        shape.SetRectRadii(gloss, [new(radius, radius), new(radius, radius), new(low, low), new(low, low)]);
        using var light = Brush.Down(gloss.Top, gloss.Bottom, SKColors.White.Fade(0.42f), SKColors.White.Fade(0.10f));
        canvas.DrawRoundRect(shape, light);
        using var reflection = Brush.Radial(
            area.MidX, area.Bottom + area.Height * 0.2f, area.Width * 0.5f, tone.Light.Fade(0.35f), tone.Light.Fade(0));
        canvas.DrawRect(area, reflection);
    }

    private static void DrawSunkEdge(SKCanvas canvas, SKRect area)
    {
        float depth = MathF.Min(8, area.Height * 0.4f);
        using var shade = Brush.Down(area.Top, area.Top + depth, SKColors.Black.Fade(0.45f), SKColors.Black.Fade(0));
        canvas.DrawRect(area, shade);
    }

    /// <summary>One pixel of light along the upper edge and of shade along the lower one.</summary>
    private static void DrawLight(SKCanvas canvas, SKRoundRect face, float strength)
    {
        var area = SKRect.Inflate(face.Rect, -0.5f, -0.5f);
        if (area.Width <= 0 || area.Height <= 0)
            return;
        float radius = MathF.Max(face.Radii[0].X - 0.5f, 0);
        using var line = Brush.Down(area.Top, area.Bottom,
            SKColors.White.Fade(strength), SKColors.White.Fade(strength * 0.2f), SKColors.Black.Fade(strength * 0.4f)).Line(1);
        canvas.DrawRoundRect(area, radius, radius, line);
    }

    private static void DrawInnerLine(SKCanvas canvas, SKRoundRect face, Tone tone)
    {
        var area = SKRect.Inflate(face.Rect, -4.5f, -4.5f);
        if (area.Width <= 0 || area.Height <= 0)
            return;
        float radius = MathF.Max(face.Radii[0].X - 4.5f, 0);
        using var line = Brush.Solid(tone.Light.Fade(0.35f)).Line(1);
        canvas.DrawRoundRect(area, radius, radius, line);
    }
}
