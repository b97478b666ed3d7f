using Artwork.Pictures.Figures;
using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>What a person is painted of, from back to front, and the same ink and light for all of it as for every figure.</summary>
internal sealed class Layers : IDisposable
{
    /// <summary>Of the lines between pieces, in hundredths of the picture as all measures here.</summary>
    private const float Ink = 1.15f;

    private const float Outline = 2.3f;

    private readonly List<Layer> layers = [];
    private readonly List<(SKPath Path, float Width, SKColor Colour)> threads = [];
    private readonly List<(ColourPlan Plan, SKMatrix Place, float Reach)> lights = [];
    private readonly SKColor ink;

    public Layers(Tone own) => ink = Colouring.InkOf(own);

    /// <summary>Where what is added next stands.</summary>
    public SKMatrix Place { get; set; } = SKMatrix.Identity;

    /// <summary>A piece that bulges by itself, with ink around it; without a line it passes into what lies below.</summary>
    public void Add(SKPath shape, SKColor colour, float line = Ink)
    {
        var path = Placed(shape);
        var bounds = path.TightBounds;
        var tone = Materials.ToneOf(colour);
        layers.Add(new Layer(path, canvas =>
        {
            if (line > 0)
            {
                using var edge = Brush.Solid(ink).Line(line * 2);
                canvas.DrawPath(path, edge);
            }

            using var fill = Brush.Down(bounds.Top, bounds.Bottom, tone.Base.Mix(tone.Light, 0.25f), tone.Base, tone.Base.Mix(tone.Dark, 0.35f));
            fill.IsDither = false;
            canvas.DrawPath(path, fill);
        }, canvas =>
        {
            if (line > 0)
            {
                using var gap = Brush.Solid(SKColors.Black).Line(line * 2).Mode(SKBlendMode.DstOut);
                canvas.DrawPath(path, gap);
            }

            using var white = Brush.Solid(SKColors.White);
            canvas.DrawPath(path, white);
        }));
    }

    /// <summary>Colour on the piece that was added last, such as the shadow of a chin.</summary>
    public void Tint(SKPath shape, SKColor colour)
    {
        var (path, below) = (Placed(shape), layers.FindLast(layer => layer.Whole is not null)!.Whole!);
        layers.Add(new Layer(null, canvas =>
        {
            canvas.Save();
            canvas.ClipPath(below, antialias: true);
            using var fill = Brush.Solid(colour);
            canvas.DrawPath(path, fill);
            canvas.Restore();
        }, _ => { }));
    }

    /// <summary>Hollows the piece below, so that what lies around it bulges into the light.</summary>
    /// <param name="depth">At 1 it is parted there.</param>
    public void Dent(SKPath shape, float depth)
    {
        var path = Placed(shape);
        layers.Add(new Layer(null, _ => { }, canvas =>
        {
            using var hollow = Brush.Solid(SKColors.Black.Fade(depth)).Mode(SKBlendMode.DstOut);
            canvas.DrawPath(path, hollow);
        }));
    }

    /// <summary>A line of ink, which parts the piece below it.</summary>
    public void Cut(SKPath line, float width = Ink, SKColor? colour = null)
    {
        var path = Placed(line);
        layers.Add(new Layer(null, canvas =>
        {
            using var stroke = Brush.Solid(colour ?? ink).Line(width);
            canvas.DrawPath(path, stroke);
        }, canvas =>
        {
            using var gap = Brush.Solid(SKColors.Black).Line(width).Mode(SKBlendMode.DstOut);
            canvas.DrawPath(path, gap);
        }));
    }

    /// <summary>A thin line over all else, such as a bowstring.</summary>
    public void AddThread(SKPath line, float width, SKColor colour) => threads.Add((Placed(line), width, colour));

    /// <summary>An outline in the colours of its materials.</summary>
    public void AddFigure(string glyph, SKRect area, float turn, Tone tone)
    {
        var placing = Place.PreConcat(Glyphs.Placing(Glyphs.Get(glyph).TightBounds, area, turn));
        var plan = ColourBook.Of(glyph, isPlain: false);
        SKPath whole = Filled(Anatomy.Of(glyph).Silhouette), pieces = Filled(Glyphs.Get(glyph));
        float unit = MathF.Sqrt(MathF.Abs(placing.ScaleX * placing.ScaleY - placing.SkewX * placing.SkewY));
        lights.Add((plan, placing, MathF.Max(whole.TightBounds.Width, whole.TightBounds.Height) * 0.1f / unit));
        layers.Add(new Layer(whole, canvas =>
        {
            using (var edge = Brush.Solid(ink).Line(Ink * 2))
            {
                edge.Style = SKPaintStyle.StrokeAndFill;
                canvas.DrawPath(whole, edge);
            }

            canvas.SaveLayer();
            Colouring.DrawColours(canvas, plan, placing, tone, 0.5f / unit);
            canvas.Restore();
        }, canvas =>
        {
            using (var gap = Brush.Solid(SKColors.Black).Line(Ink * 2).Mode(SKBlendMode.DstOut))
            {
                gap.Style = SKPaintStyle.StrokeAndFill;
                canvas.DrawPath(whole, gap);
            }

            using var white = Brush.Solid(SKColors.White);
            canvas.DrawPath(pieces, white);
        }));

        // With what its openings hold, such as the wine in a glass.
        SKPath Filled(SKPath shape)
        {
            using var builder = new SKPathBuilder();
            foreach (var path in (IEnumerable<SKPath>)[shape, .. plan.Filled])
                builder.AddPath(path, in placing);
            return builder.Detach();
        }
    }

    public void Paint(SKCanvas canvas, SKRect box, Lighting light)
    {
        using (var edge = Brush.Solid(ink).Line(Outline * 2))
        {
            DrawWhole(canvas, edge);
            // Thicker where the light doesn't reach, if that can be seen.
            if (Brushwork.ZoomOf(canvas) > 1.2f)
            {
                canvas.Save();
                canvas.Translate(0.5f, 0.8f);
                DrawWhole(canvas, edge);
                canvas.Restore();
            }
        }

        using var white = Brush.Solid(SKColors.White);
        Brushwork.Paint(canvas, box, light, flat =>
        {
            layers.ForEach(layer => layer.Colour(flat));
            // Lines between pieces end where the person does, so that light from behind falls on what lies there.
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            flat.SaveLayer(within);
            DrawWhole(flat, white);
            flat.Restore();
        }, cover => layers.ForEach(layer => layer.Piece(cover)), cover => DrawWhole(cover, white));
        foreach (var (plan, place, reach) in lights)
            Colouring.DrawLights(canvas, plan, place, reach);
        foreach (var (path, width, colour) in threads)
        {
            using (var edge = Brush.Solid(ink).Line(width * 2.4f))
                canvas.DrawPath(path, edge);
            using var line = Brush.Solid(colour).Line(width);
            canvas.DrawPath(path, line);
        }
    }

    /// <summary>Around all that they cover, without ink.</summary>
    public SKRect Bounds => layers.Where(layer => layer.Whole is not null).Select(layer => layer.Whole!.TightBounds).Aggregate(SKRect.Union);

    /// <summary>Draws all that they cover in one colour.</summary>
    public void DrawWhole(SKCanvas canvas, SKPaint paint)
    {
        foreach (var layer in layers)
            if (layer.Whole is not null)
                canvas.DrawPath(layer.Whole, paint);
    }

    public void Dispose()
    {
        layers.ForEach(layer => layer.Whole?.Dispose());
        threads.ForEach(thread => thread.Path.Dispose());
    }

    private SKPath Placed(SKPath shape)
    {
        using (shape)
        {
            using var builder = new SKPathBuilder();
            builder.AddPath(shape, Place);
            return builder.Detach();
        }
    }

    /// <param name="Whole">What it covers, unless it lies within others.</param>
    private sealed record Layer(SKPath? Whole, Action<SKCanvas> Colour, Action<SKCanvas> Piece);
}
