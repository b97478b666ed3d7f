using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A treasure chest in two pictures, so that it can open: the box, and the lid that fits on it.</summary>
internal sealed class ChestPainter(bool isLid) : Painter
{
    private const int Planks = 7;

    protected override SKSizeI UsualSize => isLid ? new(420, 150) : new(420, 210);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var wood = subject.Tone("wood");
        var area = SKRect.Create(size.Width * 0.03f, size.Height * 0.03f, size.Width * 0.94f, size.Height * 0.92f);
        using var shape = isLid ? Lid(area) : Box(area);
        Relief.Draw(canvas, shape, wood, size.Height * 0.6f);

        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        DrawPlanks(canvas, area, wood);
        DrawShade(canvas, area);
        float band = size.Width * 0.075f;
        DrawBand(canvas, SKRect.Create(area.Left, isLid ? area.Bottom - band * 0.7f : area.Top, area.Width, band * 0.7f));
        foreach (float place in new[] { 0.13f, 0.87f })
            DrawBand(canvas, SKRect.Create(area.Left + area.Width * place - band / 2, area.Top, band, area.Height));
        if (!isLid)
            DrawBand(canvas, SKRect.Create(area.Left, area.Bottom - band * 0.7f, area.Width, band * 0.7f));
        canvas.Restore();

        using (var edge = Brush.Gold(area).Line(size.Width * 0.012f))
            canvas.DrawPath(shape, edge);
        if (!isLid)
            DrawLock(canvas, new SKPoint(area.MidX, area.Top + area.Height * 0.30f), size.Width * 0.075f);
    }

    private static SKPath Box(SKRect area)
    {
        using var builder = new SKPathBuilder();
        float taper = area.Width * 0.03f;
        builder.AddPoly([new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right - taper, area.Bottom), new(area.Left + taper, area.Bottom)], true);
        return builder.Detach();
    }

    private static SKPath Lid(SKRect area)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.Left, area.Bottom);
        builder.CubicTo(area.Left, area.Top + area.Height * 0.2f, area.Left + area.Width * 0.08f, area.Top, area.Left + area.Width * 0.2f, area.Top);
        builder.LineTo(area.Right - area.Width * 0.2f, area.Top);
        builder.CubicTo(area.Right - area.Width * 0.08f, area.Top, area.Right, area.Top + area.Height * 0.2f, area.Right, area.Bottom);
        builder.Close();
        return builder.Detach();
    }

    private static void DrawPlanks(SKCanvas canvas, SKRect area, Tone wood)
    {
        float width = area.Width / Planks;
        using var gap = Brush.Solid(wood.Edge.Fade(0.7f)).Line(width * 0.05f);
        using var gleam = Brush.Solid(wood.Light.Fade(0.25f)).Line(width * 0.05f);
        for (int i = 1; i < Planks; i++)
        {
            float x = area.Left + i * width;
            canvas.DrawLine(x, area.Top, x, area.Bottom, gap);
            canvas.DrawLine(x + width * 0.06f, area.Top, x + width * 0.06f, area.Bottom, gleam);
        }
    }

    private static void DrawShade(SKCanvas canvas, SKRect area)
    {
        using var shade = Brush.Linear(
            new(area.Left, 0), new(area.Right, 0), SKColors.Black.Fade(0.45f), SKColors.Black.Fade(0), SKColors.Black.Fade(0), SKColors.Black.Fade(0.45f));
        canvas.DrawRect(area, shade);
    }

    private static void DrawBand(SKCanvas canvas, SKRect band)
    {
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Line(band.Width * 0.02f + 3).Blur(2))
            canvas.DrawRect(band, shadow);
        using (var metal = Brush.Gold(band))
            canvas.DrawRect(band, metal);
        float stud = MathF.Min(band.Width, band.Height) * 0.16f;
        using var dark = Brush.Solid(SKColor.Parse("5A3208").Fade(0.8f));
        using var light = Brush.Solid(SKColor.Parse("FFF4D6"));
        bool isUpright = band.Height > band.Width;
        for (float part = 0.1f; part < 1; part += isUpright ? 0.2f : 0.08f)
        {
            float x = isUpright ? band.MidX : band.Left + band.Width * part;
            float y = isUpright ? band.Top + band.Height * part : band.MidY;
            canvas.DrawCircle(x, y + stud * 0.3f, stud, dark);
            canvas.DrawCircle(x, y, stud * 0.8f, light);
        }
    }

    private static void DrawLock(SKCanvas canvas, SKPoint centre, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.AddCircle(centre.X, centre.Y, radius);
        using var plate = builder.Detach();
        Relief.Draw(canvas, plate, Tone.Find("gold")!, radius * 2);
        using var hole = Brush.Solid(SKColor.Parse("2A1406"));
        canvas.DrawCircle(centre.X, centre.Y - radius * 0.18f, radius * 0.26f, hole);
        canvas.DrawRect(SKRect.Create(centre.X - radius * 0.11f, centre.Y - radius * 0.1f, radius * 0.22f, radius * 0.6f), hole);
    }
}
