using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>The round frame of menu buttons, empty; gold unless the recipe names another metal.</summary>
internal sealed class RingPainter : Painter
{
    protected override SKSizeI UsualSize => new(128, 128);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float side = MathF.Min(size.Width, size.Height);
        DrawRing(canvas, SKRect.Create(
            (size.Width - side) / 2, (size.Height - side) / 2, side, side), subject.Look.Tone == null ? null : subject.Tone());
    }

    public static void DrawRing(SKCanvas canvas, SKRect area, Tone? metal = null)
    {
        float side = area.Width;
        float radius = side * 0.46f;
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(side * 0.025f))
            canvas.DrawCircle(area.MidX, area.MidY + side * 0.02f, radius, shadow);
        using (var ground = Brush.Radial(
            area.MidX, area.MidY - side * 0.12f, radius * 1.1f, SKColor.Parse("64509C"), SKColor.Parse("3A2C68"), SKColor.Parse("1C1436")))
            canvas.DrawCircle(area.MidX, area.MidY, radius, ground);

        float width = MathF.Max(2, side * 0.045f);
        using (var rim = (metal == null ? Brush.Gold(area) : Polished(metal, area)).Line(width))
            canvas.DrawCircle(area.MidX, area.MidY, radius - width / 2, rim);
        using (var line = Brush.Solid(SKColor.Parse("120C22").Fade(0.7f)).Line(MathF.Max(1, side * 0.012f)))
            canvas.DrawCircle(area.MidX, area.MidY, radius - width, line);
    }

    private static SKPaint Polished(Tone metal, SKRect area) =>
        Brush.Linear(
            new SKPoint(area.Left, area.Top), new SKPoint(area.Right, area.Bottom), metal.Light, metal.Base, metal.Dark, metal.Base, metal.Light);
}
