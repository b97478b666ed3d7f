using Artwork.Pictures.Figures;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Painting;

/// <summary>What people and beasts are made of, from back to front, with the same ink and light as every figure.</summary>
internal sealed class Layers : IDisposable
{
    /// <summary>Of the lines between pieces, in hundredths of the picture like all measures here.</summary>
    private const float Ink = 1.15f;

    private const float Outline = 2.3f;

    /// <summary>How many pixels a unit needs for patterns and seams to be seen.</summary>
    private const float Fine = 1.5f;

    private const float JointRadius = 24;

    /// <summary>What is left of a cloth's colour in a fold.</summary>
    private static readonly SKColor Crease = SKColor.Parse("9E94B6");

    private readonly List<Layer> layers = [];

    /// <summary>All that is drawn, including what lies within others.</summary>
    private readonly List<SKPath> paths = [];

    private readonly List<(SKPath Path, float Width, SKColor Colour, bool IsPlace)> threads = [];
    private readonly List<(ColourPlan Plan, SKMatrix Place, float Reach, bool IsPlace)> lights = [];
    private readonly List<(SKPoint Middle, float Radius, SKColor Colour, bool IsPlace)> glows = [];
    private readonly SKColor ink;

    /// <summary>Whether what is added next is a place; see <see cref="AddPlace"/>.</summary>
    private bool isPlace;

    public Layers(Tone own)
    {
        ink = Colouring.InkOf(own);
        Seed = own.Base.Red * 5 + own.Base.Green * 3 + own.Base.Blue;
    }

    /// <summary>Chooses what may be different on each picture, such as the faces of a crowd.</summary>
    public int Seed { get; }

    /// <summary>The width of the line around a whole figure, which is finer on large pictures.</summary>
    public static float OutlineOn(SKCanvas canvas) => Outline * Math.Clamp(1.3f - Brushwork.ZoomOf(canvas) * 0.1f, 0.66f, 1);

    /// <summary>Where what is added next stands.</summary>
    public SKMatrix Place { get; set; } = SKMatrix.Identity;

    /// <summary>Until the end of the block around its variable, all that is added stands at this place, turned by this many degrees.</summary>
    public Moving Move(SKPoint to, float turn = 0, float size = 1)
    {
        var moving = Transform(SKMatrix.CreateTranslation(to.X, to.Y));
        Place = Place.PreConcat(SKMatrix.CreateRotationDegrees(turn)).PreConcat(SKMatrix.CreateScale(size, size));
        return moving;
    }

    /// <summary>The same for whatever else happens to it.</summary>
    public Moving Transform(SKMatrix by)
    {
        var before = Place;
        Place = before.PreConcat(by);
        return new(this, before);
    }

    /// <summary>The same for what doesn't lean with whoever stands before it.</summary>
    public Moving Straighten()
    {
        var before = Place;
        Place = SKMatrix.CreateScale(MathF.Sign(before.ScaleX), 1);
        return new(this, before);
    }

    /// <summary>Whether a card's frame is around them: what lies before a figure, such as a hill, is shown only there.</summary>
    public bool IsFramed { get; set; }

    /// <summary>Whether that frame may cut off what is added next, such as the ends of a wide cloak.</summary>
    public bool IsLoose { get; set; }

    /// <summary>A piece that bulges by itself, with ink around it; without a line it passes into what lies below.</summary>
    /// <param name="joint">Where its line fades away, as that of an arm does at the shoulder.</param>
    public void Add(SKPath shape, SKColor colour, float line = Ink, SKPoint? joint = null)
    {
        var path = Placed(shape);
        SKPoint? open = joint is { } shoulder ? Place.MapPoint(shoulder) : null;
        var bounds = path.TightBounds;
        var tone = Materials.ToneOf(colour);
        Put(new Layer(path, canvas =>
        {
            if (line > 0)
            {
                using var edge = LineUpTo(open, ink).Line(line * 2);
                canvas.DrawPath(path, edge);
            }

            using var fill = Brush.Down(bounds.Top, bounds.Bottom, tone.Base.Mix(tone.Light, 0.25f), tone.Base, tone.Base.Mix(tone.Dark, 0.35f));
            fill.IsDither = false;
            canvas.DrawPath(path, fill);
        }, canvas =>
        {
            if (line > 0)
            {
                using var gap = LineUpTo(open, SKColors.Black).Line(line * 2).Mode(SKBlendMode.DstOut);
                canvas.DrawPath(path, gap);
            }

            using var white = Brush.Solid(SKColors.White);
            canvas.DrawPath(path, white);
        }, IsLoose, layers.Exists(layer => layer.IsPlace == isPlace && layer.Whole != null && Holds(layer.Whole, bounds))));
    }

    /// <summary>Colour on the piece that was added last, such as the shadow of a chin.</summary>
    public void Tint(SKPath shape, SKColor colour)
    {
        var path = Placed(shape);
        DrawOnLast(canvas =>
        {
            using var fill = Brush.Solid(colour);
            canvas.DrawPath(path, fill);
        }, reach: path.TightBounds);
    }

    /// <summary>Many small spots of one colour, which are painted in one go.</summary>
    public void Tint(IEnumerable<SKPath> shapes, SKColor colour) => Tint(Joined(shapes), colour);

    /// <summary>Stars all over a part of the piece that was added last.</summary>
    public void Strew(int seed, int count, SKRect area, SKColor colour)
    {
        var chance = new Random(seed);
        Tint(Enumerable.Range(0, count).Select(_ => Light.Star(
            new(area.Left + area.Width * chance.NextSingle(), area.Top + area.Height * chance.NextSingle()), 1 + 3 * chance.NextSingle(), 0.7f, 4)),
            colour);
    }

    /// <summary>Colour that fades out all around a place on the piece that was added last, such as the red of a cheek.</summary>
    public void Bloom(SKPoint middle, float across, float down, SKColor colour)
    {
        var (matrix, oval) = (Place.PreConcat(SKMatrix.CreateTranslation(middle.X, middle.Y)).PreConcat(SKMatrix.CreateScale(across, down)),
            new SKRect(-1, -1, 1, 1));
        DrawOnLast(canvas =>
        {
            canvas.Concat(in matrix);
            using var soft = Brush.Radial(0, 0, 1, colour, colour.Fade(0.62f), colour.Fade(0.2f), colour.Fade(0));
            canvas.DrawRect(oval, soft);
        }, reach: matrix.MapRect(oval));
    }

    /// <summary>Leaves only the lines of all that was added so far, as on paper that waits for its colours.</summary>
    public void Sketch(SKPath area)
    {
        var path = Placed(area);
        var shapes = layers.Select(layer => layer.Whole).OfType<SKPath>().ToList();
        Put(new Layer(null, canvas =>
        {
            canvas.Save();
            canvas.ClipPath(path, antialias: true);
            canvas.DrawColor(SKColor.Parse("F6F0E2"));
            using var pencil = Brush.Solid(SKColor.Parse("5A5E78")).Line(Ink);
            shapes.ForEach(shape => canvas.DrawPath(shape, pencil));
            canvas.Restore();
        }, _ => { }));
    }

    /// <summary>The shadow of what lies over the piece that was added last.</summary>
    public void Shade(SKPath shape, float strength = 0.3f) => Tint(shape, Dusk.Fade(strength));

    /// <summary>Folds in the piece that was added last: each starts where the cloth is held and runs out, with light on its crest.</summary>
    public void Fold(params ReadOnlySpan<(SKPoint From, SKPoint Over, SKPoint To, float Width)> folds)
    {
        using SKPathBuilder hollows = new(), crests = new();
        foreach (var (from, over, to, width) in folds)
        {
            float across = Limb.Direction(from, to) + 90;
            // The crest is on the side of the light, which comes from the upper left.
            if (MathF.Cos((across - 233) * MathF.PI / 180) < 0)
                across += 180;
            AddStroke(hollows, from, over, to, width);
            AddStroke(crests, Limb.From(from, across, width * 0.3f),
                Limb.From(over, across, width * 0.75f), Limb.From(to, across, width * 0.2f), width * 0.45f);
        }

        var (dark, bright) = (Placed(hollows.Detach()), Placed(crests.Detach()));
        DrawOnLast(canvas =>
        {
            using (var shade = Brush.Solid(Crease).Mode(SKBlendMode.Multiply))
                canvas.DrawPath(dark, shade);
            using var light = Brush.Solid(SKColors.White.Fade(0.16f));
            canvas.DrawPath(bright, light);
        }, canvas =>
        {
            using var hollow = Brush.Solid(SKColors.Black.Fade(0.5f)).Mode(SKBlendMode.DstOut);
            canvas.DrawPath(dark, hollow);
        }, SKRect.Union(dark.TightBounds, bright.TightBounds));
    }

    /// <summary>Lines of ink as a pen draws them, thick near their beginning and thin at both ends.</summary>
    public void Pen(params ReadOnlySpan<(SKPoint From, SKPoint Over, SKPoint To, float Width)> lines)
    {
        using var strokes = new SKPathBuilder();
        foreach (var (from, over, to, width) in lines)
            AddStroke(strokes, from, over, to, width);
        var path = Placed(strokes.Detach());
        Put(new Layer(null, canvas =>
        {
            using var pen = Brush.Solid(ink);
            canvas.DrawPath(path, pen);
        }, canvas =>
        {
            using var gap = Brush.Solid(SKColors.Black).Mode(SKBlendMode.DstOut);
            canvas.DrawPath(path, gap);
        }));
    }

    /// <summary>A band on the piece that was added last, such as a border along its edge.</summary>
    /// <param name="studs">The colour of a row of stitches on it, for whoever looks closely.</param>
    public void Trim(SKPath line, float width, SKColor colour, SKColor? studs = null)
    {
        var path = Placed(line);
        DrawOnLast(canvas =>
        {
            using (var edge = Brush.Solid(ink).Line(width + 1.7f))
                canvas.DrawPath(path, edge);
            using (var band = Brush.Solid(colour).Line(width))
                canvas.DrawPath(path, band);
            if (studs is not { } stud || Brushwork.ZoomOf(canvas) < Fine)
                return;
            using var row = Brush.Solid(stud).Line(width * 0.42f);
            using var gaps = SKPathEffect.CreateDash([0.01f, width * 1.05f], 0);
            row.PathEffect = gaps;
            canvas.DrawPath(path, row);
        });
    }

    /// <summary>Small lozenges woven into the piece that was added last, for whoever looks closely.</summary>
    public void Weave(SKColor colour, float step = 9)
    {
        var last = Last;
        DrawOnLast(canvas =>
        {
            if (Brushwork.ZoomOf(canvas) < Fine)
                return;
            var area = last.TightBounds;
            using var builder = new SKPathBuilder();
            for (int row = 0; row * step / 2 < area.Height; row++)
            {
                for (float x = area.Left + row % 2 * step / 2; x < area.Right; x += step)
                {
                    using var lozenge = Light.Star(new(x, area.Top + row * step / 2), step * 0.26f, step * 0.11f, 4);
                    builder.AddPath(lozenge);
                }
            }

            using var lozenges = builder.Detach();
            using var thread = Brush.Solid(colour);
            canvas.DrawPath(lozenges, thread);
        });
    }

    /// <summary>Bright and dark bands across the piece that was added last, as on polished metal or, when they are faint, on silk.</summary>
    public void Polish(float strength = 1)
    {
        var last = Last;
        DrawOnLast(canvas =>
        {
            var area = last.TightBounds;
            SKColor bright = SKColors.White.Fade(0.55f * strength), dark = Dusk.Fade(0.38f * strength);
            using var bands = Brush.Linear(new(area.Left, area.Top), new(area.Left + area.Width * 0.85f, area.Bottom),
                SKColors.White.Fade(0), bright, SKColors.White.Fade(0),
                SKColors.White.Fade(0), dark, dark, SKColors.White.Fade(0), bright.Fade(0.5f), dark);
            canvas.DrawRect(area, bands);
        });
    }

    /// <summary>Hollows the piece below, so that what lies around it bulges into the light.</summary>
    /// <param name="depth">At 1 it is parted there.</param>
    public void Dent(SKPath shape, float depth)
    {
        var path = Placed(shape);
        Put(new Layer(null, _ => { }, canvas =>
        {
            using var hollow = Brush.Solid(SKColors.Black.Fade(depth)).Mode(SKBlendMode.DstOut);
            canvas.DrawPath(path, hollow);
        }));
    }

    /// <summary>A line of ink, which parts the piece below it.</summary>
    public void Cut(SKPath line, float width = Ink, SKColor? colour = null)
    {
        var path = Placed(line);
        Put(new Layer(null, canvas =>
        {
            using var stroke = Brush.Solid(colour ?? ink).Line(width);
            canvas.DrawPath(path, stroke);
        }, canvas =>
        {
            using var gap = Brush.Solid(SKColors.Black).Line(width).Mode(SKBlendMode.DstOut);
            canvas.DrawPath(path, gap);
        }));
    }

    /// <summary>Many lines of one colour, such as those of a page.</summary>
    public void Cut(IEnumerable<SKPath> lines, float width, SKColor? colour = null) => Cut(Joined(lines), width, colour);

    /// <summary>A thin line over all else, such as a bowstring.</summary>
    public void AddThread(SKPath line, float width, SKColor colour) => threads.Add((Placed(line), width, colour, isPlace));

    /// <summary>Light over all else, such as that of a window.</summary>
    public void AddGlow(SKPoint middle, float radius, SKColor colour) => glows.Add((Place.MapPoint(middle), radius, colour, isPlace));

    /// <summary>An outline in the colours of its materials.</summary>
    public void AddFigure(string glyph, SKRect area, float turn, Tone tone)
    {
        var placing = Place.PreConcat(Glyphs.Placing(Glyphs.Get(glyph).TightBounds, area, turn));
        var plan = ColourBook.Of(glyph, isPlain: false);
        SKPath whole = Filled(Anatomy.Of(glyph).Silhouette), pieces = Filled(Glyphs.Get(glyph));
        float unit = MathF.Sqrt(MathF.Abs(placing.ScaleX * placing.ScaleY - placing.SkewX * placing.SkewY));
        lights.Add((plan, placing, MathF.Max(whole.TightBounds.Width, whole.TightBounds.Height) * 0.1f / unit, isPlace));
        Put(new Layer(whole, canvas =>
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
            return Kept(builder);
        }
    }

    /// <param name="softness">How evenly light passes into shade, from 0, in strokes of a broad brush, to 1.</param>
    public void Paint(SKCanvas canvas, SKRect box, Lighting light, float softness)
    {
        using (var edge = Brush.Solid(ink).Line(OutlineOn(canvas) * 2))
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
            // Lines between pieces end where the figure does, so that light from behind falls on what lies there.
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            flat.SaveLayer(within);
            DrawWhole(flat, white);
            flat.Restore();
        }, cover => layers.ForEach(layer => layer.Piece(cover)), cover => DrawWhole(cover, white), softness);
        foreach (var (plan, place, reach, _) in lights)
            Colouring.DrawLights(canvas, plan, place, reach);
        foreach (var (middle, radius, colour, _) in glows)
            Light.Glow(canvas, middle, radius, colour);
        foreach (var (path, width, colour, _) in threads)
        {
            using (var edge = Brush.Solid(ink).Line(width * 2.4f))
                canvas.DrawPath(path, edge);
            using var line = Brush.Solid(colour).Line(width);
            canvas.DrawPath(path, line);
        }
    }

    /// <summary>Around all that they cover, without ink.</summary>
    public SKRect Bounds => Around(layers);

    /// <summary>Around what no frame may cut off.</summary>
    public SKRect Core => Around(layers.Where(layer => !layer.IsLoose));

    /// <summary>Draws all that they cover in one colour.</summary>
    public void DrawWhole(SKCanvas canvas, SKPaint paint)
    {
        foreach (var layer in layers)
        {
            if (layer.Whole != null && !layer.IsInner)
                canvas.DrawPath(layer.Whole, paint);
        }
    }

    public int Count => layers.Count;

    /// <summary>Adds what stays in a card when the figure steps out of it, such as a wall.</summary>
    public void AddPlace(Action<Layers> add)
    {
        isPlace = true;
        add(this);
        isPlace = false;
    }

    /// <summary>Takes away the places, or all else. The other pieces keep their numbers.</summary>
    /// <returns>Whether anything is left.</returns>
    public bool Keep(bool places)
    {
        for (int i = 0; i < layers.Count; i++)
        {
            if (layers[i].IsPlace != places)
                layers[i] = new Layer(null, _ => { }, _ => { });
        }

        threads.RemoveAll(thread => thread.IsPlace != places);
        lights.RemoveAll(light => light.IsPlace != places);
        glows.RemoveAll(glow => glow.IsPlace != places);
        return threads.Count > 0 || layers.Exists(layer => layer.Whole != null);
    }

    /// <summary>Whether any of these pieces, numbered as they were added, reaches into an area.</summary>
    public bool Reach(Range pieces, SKRect area) => layers[pieces].Exists(layer => layer.Whole?.TightBounds.IntersectsWith(area) == true);

    /// <summary>Wipes away what was drawn over these pieces and their ink.</summary>
    public void Uncover(SKCanvas canvas, Range pieces)
    {
        using var wipe = Brush.Solid(SKColors.Black).Line(Ink * 2).Mode(SKBlendMode.DstOut);
        wipe.Style = SKPaintStyle.StrokeAndFill;
        foreach (var layer in layers[pieces])
        {
            if (layer.Whole != null)
                canvas.DrawPath(layer.Whole, wipe);
        }
    }

    public bool Covers(SKPoint place) => layers.Exists(layer => layer.Whole?.Contains(place.X, place.Y) == true);

    public void Dispose() => paths.ForEach(path => path.Dispose());

    private static SKPath Joined(IEnumerable<SKPath> shapes)
    {
        using var all = new SKPathBuilder();
        foreach (var shape in shapes)
        {
            using (shape)
                all.AddPath(shape);
        }

        return all.Detach();
    }

    private static SKRect Around(IEnumerable<Layer> layers) =>
        layers.Where(layer => layer.Whole != null).Select(layer => layer.Whole!.TightBounds).Aggregate(SKRect.Union);

    /// <summary>What the piece that was added last covers.</summary>
    private SKPath Last => layers.FindLast(layer => layer.Whole != null)!.Whole!;

    /// <param name="reach">Around what it draws, if that is known.</param>
    private void DrawOnLast(Action<SKCanvas> colour, Action<SKCanvas>? piece = null, SKRect? reach = null)
    {
        var below = Last;
        // What lies well within it needs no clipping, which takes longer than all else here.
        bool isWithin = reach is { } area && Holds(below, area);
        Put(new Layer(null, canvas =>
        {
            canvas.Save();
            // Small pieces have more ink around them than a rough edge could show.
            if (!isWithin)
                canvas.ClipPath(below, antialias: Brushwork.ZoomOf(canvas) >= Fine);
            colour(canvas);
            canvas.Restore();
        }, piece ?? (_ => { })));
    }

    private static bool Holds(SKPath path, SKRect area)
    {
        if (!path.Bounds.Contains(area))
            return false;
        const int Steps = 4;
        for (int i = 0; i <= Steps; i++)
        {
            float x = area.Left + area.Width * i / Steps, y = area.Top + area.Height * i / Steps;
            if (!path.Contains(x, area.Top) || !path.Contains(x, area.Bottom) || !path.Contains(area.Left, y) || !path.Contains(area.Right, y))
                return false;
        }

        return true;
    }

    private static void AddStroke(SKPathBuilder path, SKPoint from, SKPoint over, SKPoint to, float width)
    {
        float across = Limb.Direction(from, to) + 90;
        var start = Limb.Towards(from, over, 0.4f);
        path.MoveTo(from);
        path.CubicTo(Limb.From(start, across, width * 0.8f), Limb.From(over, across, width * 0.5f), to);
        path.CubicTo(Limb.From(over, across, -width * 0.5f), Limb.From(start, across, -width * 0.8f), from);
        path.Close();
    }

    private static SKPaint LineUpTo(SKPoint? joint, SKColor colour) =>
        joint is { } place ? Brush.Radial(place.X, place.Y, JointRadius, colour.Fade(0), colour.Fade(0), colour) : Brush.Solid(colour);

    private void Put(Layer layer) => layers.Add(layer with { IsPlace = isPlace });

    private SKPath Placed(SKPath shape)
    {
        using (shape)
        {
            using var builder = new SKPathBuilder { FillType = shape.FillType };
            builder.AddPath(shape, Place);
            return Kept(builder);
        }
    }

    private SKPath Kept(SKPathBuilder builder)
    {
        paths.Add(builder.Detach());
        return paths[^1];
    }

    /// <param name="Whole">What it covers, unless it is drawn on another.</param>
    /// <param name="IsInner">Whether it lies within another, and changes nothing about the outline of them all.</param>
    private sealed record Layer(SKPath? Whole, Action<SKCanvas> Colour, Action<SKCanvas> Piece, bool IsLoose = false, bool IsInner = false)
    {
        public bool IsPlace { get; init; }
    }

    internal readonly ref struct Moving(Layers layers, SKMatrix before)
    {
        public void Dispose() => layers.Place = before;
    }
}
