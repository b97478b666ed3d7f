using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>Lays the colours of its materials on a figure, as with a broad brush, and ink around it.</summary>
internal static class Colouring
{
    private const float Line = 0.018f;

    public static void Draw(SKCanvas canvas, ColourPlan plan, SKMatrix place, SKPath body, SKPath silhouette, SKRect bounds, Tone own, Lighting light)
    {
        float size = MathF.Max(bounds.Width, bounds.Height), room = size * 0.04f;
        var box = SKRect.Create(bounds.MidX - size / 2 - room, bounds.MidY - size / 2 - room, size + 2 * room, size + 2 * room);
        // Of the figure's own measures in those of the canvas.
        float unit = MathF.Sqrt(MathF.Abs(place.ScaleX * place.ScaleY - place.SkewX * place.SkewY));

        // Pieces grow, so that thinner lines part them, as far as these can still be seen.
        float growth = size * Math.Clamp(0.002f + size * Brushwork.ZoomOf(canvas) * 0.00005f, 0.004f, 0.013f);

        using var covered = Joined(body, plan.Filled, place);
        DrawInk(canvas, silhouette, size, growth, InkOf(own));

        Brushwork.Paint(canvas, box, light, flat => DrawColours(flat, plan, place, own, growth * 2 / unit),
            cover => Fill(cover, covered), cover => Fill(cover, silhouette));
        DrawLights(canvas, plan, place, size * 0.1f / unit);
    }

    private static void Fill(SKCanvas canvas, SKPath shape)
    {
        using var white = Brush.Solid(SKColors.White);
        canvas.DrawPath(shape, white);
    }

    private static SKPath Joined(SKPath path, IEnumerable<SKPath> others, SKMatrix place)
    {
        using var builder = new SKPathBuilder { FillType = path.FillType };
        builder.AddPath(path);
        foreach (var other in others)
            builder.AddPath(other, in place);
        return builder.Detach();
    }

    /// <summary>Lines in a deep shade of the figure's colour, thicker where the light doesn't reach.</summary>
    private static void DrawInk(SKCanvas canvas, SKPath whole, float size, float growth, SKColor ink)
    {
        using var line = Brush.Solid(ink).Line((growth + size * Line) * 2);
        line.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(whole, line);
        canvas.Save();
        canvas.Translate(size * 0.005f, size * 0.008f);
        canvas.DrawPath(whole, line);
        canvas.Restore();
    }

    public static SKColor InkOf(Tone tone) => tone.Edge.Mix(SKColor.Parse("150A22"), 0.35f);

    public static void DrawColours(SKCanvas canvas, ColourPlan plan, SKMatrix place, Tone own, float growth)
    {
        canvas.Concat(in place);
        using var hole = Brush.Solid(SKColors.Black).Mode(SKBlendMode.DstOut);
        foreach (var part in plan.Parts)
        {
            if (part.Tone == null)
            {
                canvas.DrawPath(part.Path, hole);
                continue;
            }

            var tone = part.ToneOn(own);
            var bounds = part.Path.TightBounds;
            using var colour = Brush.Down(bounds.Top, bounds.Bottom, tone.Base.Mix(tone.Light, 0.25f), tone.Base, tone.Base.Mix(tone.Dark, 0.35f))
                .Line(growth);
            colour.Style = part.IsArea ? SKPaintStyle.Fill : SKPaintStyle.StrokeAndFill;
            colour.BlendMode = part.IsArea ? SKBlendMode.SrcATop : SKBlendMode.SrcOver;
            colour.IsDither = false;
            canvas.DrawPath(part.Path, colour);
        }
    }

    /// <summary>Eyes and flames shine by themselves.</summary>
    public static void DrawLights(SKCanvas canvas, ColourPlan plan, SKMatrix place, float reach)
    {
        canvas.Save();
        canvas.Concat(in place);
        foreach (var (path, heart, edge) in plan.Lights)
        {
            var bounds = path.TightBounds;
            var centre = new SKPoint(bounds.MidX, bounds.MidY);
            float radius = MathF.Max(bounds.Width, bounds.Height) / 2;
            Light.Glow(canvas, centre, MathF.Min(radius * 2.6f, radius + reach), edge.Fade(0.65f));
            using (var line = Brush.Solid(edge.Mix(SKColor.Parse("2A0818"), 0.75f)).Line(reach * 0.16f))
                canvas.DrawPath(path, line);
            using var shine = Brush.Radial(centre.X, centre.Y, radius, heart, heart.Mix(edge, 0.3f), edge, edge.Mix(SKColor.Parse("4A0A18"), 0.5f));
            canvas.DrawPath(path, shine);
        }

        canvas.Restore();
    }
}
