using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Light for effects and particles. White unless told otherwise, so that a widget can tint it.</summary>
internal sealed class LightPainter(LightShape shape) : Painter
{
    protected override SKSizeI UsualSize => shape switch
    {
        LightShape.Rays => new(512, 512),
        LightShape.Beam => new(128, 512),
        LightShape.Spark => new(64, 64),
        _ => new(256, 256),
    };

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var colour = subject.Look.Tone == null && subject.Look.Hue == null ? SKColors.White : subject.Tone().Light;
        canvas.Scale(size.Width / size.Height, 1);
        float radius = size.Height / 2;
        var centre = new SKPoint(radius, radius);
        switch (shape)
        {
            case LightShape.Glow:
                Light.Glow(canvas, centre, radius, colour);
                break;
            case LightShape.Spark:
                Light.Glow(canvas, centre, radius * 0.6f, colour.Fade(0.8f));
                Light.Glint(canvas, centre, radius * 0.96f, colour);
                break;
            case LightShape.Ring:
                using (var soft = Brush.Solid(colour.Fade(0.6f)).Line(radius * 0.12f).Blur(radius * 0.06f))
                    canvas.DrawCircle(centre, radius * 0.80f, soft);
                using (var line = Brush.Solid(colour).Line(radius * 0.035f))
                    canvas.DrawCircle(centre, radius * 0.80f, line);
                break;
            case LightShape.Rays:
                Light.Rays(canvas, centre, radius, 14, colour.Fade(0.75f));
                Light.Rays(canvas, centre, radius * 0.8f, 9, colour.Fade(0.45f), 0.5f);
                Light.Glow(canvas, centre, radius * 0.5f, colour.Fade(0.8f));
                break;
            case LightShape.Beam:
                using (var across = Brush.Linear(
                    new(0, 0), new(size.Height, 0), colour.Fade(0), colour.Fade(0.25f), colour.Fade(0.9f), colour.Fade(0.25f), colour.Fade(0)))
                    canvas.DrawRect(0, 0, size.Height, size.Height, across);
                using (var ends = Brush.Down(0, size.Height, SKColors.White.Fade(0), SKColors.White, SKColors.White, SKColors.White)
                    .Mode(SKBlendMode.DstIn))
                    canvas.DrawRect(0, 0, size.Height, size.Height, ends);
                break;
        }
    }
}
