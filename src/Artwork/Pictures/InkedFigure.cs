using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// An outline fitted into an area and drawn like an illustration: a line of ink around it and in its openings, each piece of
/// the body shaded by itself, light along the upper edges.
/// </summary>
internal sealed class InkedFigure : IDisposable
{
    /// <summary>Pieces below this share of the figure's square are eyes, teeth, buckles and blades.</summary>
    private const float SmallPiece = 0.016f;

    /// <summary>Wide enough to close the gaps that part the pieces of a figure.</summary>
    private const float InkWidth = 0.05f;

    /// <summary>A figure that touches this share of a side of its bounds was cut off there.</summary>
    private const float CutShare = 0.4f;

    private const int AuraPixels = 72;

    private readonly Anatomy anatomy;
    private readonly SKMatrix place;
    private readonly SKPath body;
    private readonly SKPath silhouette;
    private readonly float size;

    /// <param name="looksLeft">Mirrors a figure that was drawn to look the other way; without a value it stays as it is.</param>
    public InkedFigure(string glyph, SKRect area, float turn = 0, bool? looksLeft = null)
    {
        anatomy = Anatomy.Of(glyph);
        bool isMirrored = looksLeft is { } left && Facing.MustTurn(glyph, left);
        place = Glyphs.Placing(Glyphs.Get(glyph).TightBounds, area, turn, isMirrored);
        body = Glyphs.Fit(glyph, area, turn, isMirrored);
        using var builder = new SKPathBuilder();
        builder.AddPath(anatomy.Silhouette, in place);
        silhouette = builder.Detach();
        Bounds = body.TightBounds;
        size = MathF.Max(Bounds.Width, Bounds.Height);
    }

    public SKRect Bounds { get; }

    /// <summary>Light that shines out from behind the figure, as far as this share of its size.</summary>
    public void DrawAura(SKCanvas canvas, SKColor colour, float reach)
    {
        // Blurring is costly, and what is blurred loses nothing when it is drawn small and then stretched.
        float room = size * (InkWidth / 2 + reach * 2.2f);
        var area = SKRect.Inflate(Bounds, room, room);
        using var small = SKSurface.Create(new SKImageInfo(AuraPixels, AuraPixels, SKColorType.Alpha8));
        small.Canvas.Scale(AuraPixels / area.Width, AuraPixels / area.Height);
        small.Canvas.Translate(-area.Left, -area.Top);
        using (var spread = Brush.Solid(SKColors.White).Line(size * (InkWidth + reach)).Blur(size * reach * 0.6f))
            small.Canvas.DrawPath(silhouette, spread);

        using var shape = small.Snapshot();
        using var light = Brush.Solid(colour);
        canvas.DrawImage(shape, area, new SKSamplingOptions(SKFilterMode.Linear), light);
    }

    /// <summary>A sharp edge of light around the ink, stronger on the side from which it comes.</summary>
    public void DrawBacklight(SKCanvas canvas, SKColor colour, float width, SKPoint towards)
    {
        canvas.Save();
        canvas.Translate(towards.X * size, towards.Y * size);
        using var light = Brush.Solid(colour).Line(size * width);
        canvas.DrawPath(silhouette, light);
        canvas.Restore();
    }

    /// <summary>Whether it ends below in a straight cut, as busts and heads do.</summary>
    public bool IsBust => IsCutBelow(SKRect.Inflate(Bounds, -size * 0.015f, -size * 0.015f));

    /// <summary>Whether it goes on legs: apart from each other near the ground and some way up.</summary>
    public bool HasLegs => PartsAt(0.08f) >= 2 && PartsAt(0.18f) is >= 2 and <= 5 && PartsAt(0.24f) <= 5;

    /// <summary>Whether it rests broadly enough not to fall over, unlike a sun on the tip of a ray.</summary>
    public bool CanRest
    {
        get
        {
            var touching = Across(0.02f).ToList();
            int first = touching.IndexOf(true), last = touching.LastIndexOf(true);
            return last - first > touching.Count * 0.2f;
        }
    }

    /// <summary>The shadow that the figure casts forwards on flat ground, leaning by a share of its height.</summary>
    public void DrawShadow(SKCanvas canvas, SKColor colour, float lean, float depth)
    {
        canvas.Save();
        canvas.Translate(0, Bounds.Bottom);
        canvas.Concat(new SKMatrix(1, lean, 0, 0, -depth, 0, 0, 0, 1));
        canvas.Translate(0, -Bounds.Bottom);
        using var shade = Brush.Solid(colour).Blur(size * 0.012f);
        canvas.DrawPath(silhouette, shade);
        canvas.Restore();
    }

    /// <param name="trim">Colours of the small pieces; without any they are a paler shade of the body.</param>
    public void Draw(SKCanvas canvas, Tone tone, Tone? trim = null, float inkWidth = InkWidth)
    {
        var ink = tone.Edge.Mix(SKColors.Black, 0.55f);
        ShadeWideOpenings(canvas, ink.Fade(0.65f));
        using (var openings = Brush.Solid(ink))
            canvas.DrawPath(silhouette, openings);
        using (var line = Brush.Solid(ink).Line(MathF.Max(2, size * inkWidth)))
            canvas.DrawPath(silhouette, line);

        canvas.Save();
        canvas.ClipPath(body, antialias: true);
        ShadePieces(canvas, tone, trim);
        DrawRim(canvas, tone.Dark.Mix(tone.Edge, 0.5f).Fade(0.45f), -size * 0.026f);
        DrawRim(canvas, SKColors.White.Fade(0.8f), MathF.Max(0.8f, size * 0.011f));
        canvas.Restore();
    }

    /// <summary>Lets what is drawn fade away where the outline ends in a straight cut: below a bust, and if asked for beside a neck.</summary>
    public void DrawFadingAtCuts(SKCanvas canvas, bool sidesToo, Action draw)
    {
        var cuts = Cuts(sidesToo).ToList();
        if (cuts.Count == 0)
        {
            draw();
            return;
        }

        canvas.SaveLayer(SKRect.Inflate(Bounds, size * 0.2f, size * 0.2f), null);
        draw();
        foreach (var (gone, whole) in cuts)
        {
            using var wipe = Brush.Linear(gone, whole, SKColors.Black, SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut);
            canvas.DrawPaint(wipe);
        }

        canvas.Restore();
    }

    public void Dispose()
    {
        body.Dispose();
        silhouette.Dispose();
    }

    /// <summary>How many parts of the figure a level line meets, given as a share of the height above its foot. Mere lines part nothing.</summary>
    private int PartsAt(float height)
    {
        const int Gap = 3;
        int parts = 0, outside = Gap;
        foreach (bool isInside in Across(height))
        {
            if (isInside && outside >= Gap)
                parts++;
            outside = isInside ? 0 : outside + 1;
        }

        return parts;
    }

    private IEnumerable<bool> Across(float height)
    {
        const int Samples = 60;
        return Enumerable.Range(0, Samples)
            .Select(i => silhouette.Contains(Bounds.Left + Bounds.Width * (i + 0.5f) / Samples, Bounds.Bottom - Bounds.Height * height));
    }

    private void ShadeWideOpenings(SKCanvas canvas, SKColor colour)
    {
        canvas.Save();
        canvas.Concat(in place);
        using var shade = Brush.Solid(colour);
        foreach (var opening in anatomy.WideOpenings)
            canvas.DrawPath(opening, shade);
        canvas.Restore();
    }

    private void ShadePieces(SKCanvas canvas, Tone tone, Tone? trim)
    {
        canvas.Save();
        canvas.Concat(in place);
        foreach (var (path, bounds, share) in anatomy.Pieces)
        {
            SKColor[] colours = share >= SmallPiece ? Shades(tone, place.MapRect(bounds))
                : trim is null ? [tone.Light, tone.Light.Mix(tone.Base, 0.7f)]
                : [trim.Light, trim.Base];
            using var shade = Brush.Linear(Corner(bounds, 0.2f, 0), Corner(bounds, 0.8f, 1), colours);
            shade.IsDither = false;
            canvas.DrawPath(path, shade);
        }

        canvas.Restore();
    }

    /// <summary>From a piece's top to its bottom. Each has its own light and shadow, and those lower in the figure are darker.</summary>
    private SKColor[] Shades(Tone tone, SKRect piece)
    {
        return [At(piece.Top).Mix(tone.Light, 0.35f), At(piece.MidY), At(piece.Bottom).Mix(tone.Dark, 0.45f)];

        SKColor At(float y) => Math.Clamp((y - Bounds.MidY) / Bounds.Height * 2, -1, 1) is var depth && depth < 0
            ? tone.Base.Mix(tone.Light, -depth)
            : tone.Base.Mix(tone.Dark, depth * 0.7f);
    }

    /// <summary>Colours what the body doesn't cover when it is moved down: within the body, that is the edges that face up.</summary>
    private void DrawRim(SKCanvas canvas, SKColor colour, float depth)
    {
        using var builder = new SKPathBuilder { FillType = SKPathFillType.InverseWinding };
        builder.AddPath(body, 0, depth);
        using var outside = builder.Detach();
        using var paint = Brush.Solid(colour);
        canvas.DrawPath(outside, paint);
    }

    /// <summary>For each cut the way from where the figure is gone to where it is whole.</summary>
    private IEnumerable<(SKPoint Gone, SKPoint Whole)> Cuts(bool sidesToo)
    {
        var outer = SKRect.Inflate(Bounds, size * 0.01f, size * 0.01f);
        var inner = SKRect.Inflate(Bounds, -size * 0.015f, -size * 0.015f);
        float depth = size * 0.2f;
        if (IsCutBelow(inner))
            yield return (new(0, outer.Bottom), new(0, outer.Bottom - depth));
        if (!sidesToo)
            yield break;

        if (IsCut(Corner(inner, 0, 0), Corner(inner, 0, 1)))
            yield return (new(outer.Left, 0), new(outer.Left + depth, 0));
        if (IsCut(Corner(inner, 1, 0), Corner(inner, 1, 1)))
            yield return (new(outer.Right, 0), new(outer.Right - depth, 0));
    }

    private bool IsCutBelow(SKRect inner) => IsCut(Corner(inner, 0, 1), Corner(inner, 1, 1));

    private bool IsCut(SKPoint from, SKPoint to)
    {
        const int Samples = 20;
        int covered = Enumerable.Range(0, Samples)
            .Select(i => (i + 0.5f) / Samples)
            .Count(share => silhouette.Contains(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share)));
        return covered >= Samples * CutShare;
    }

    private static SKPoint Corner(SKRect area, float across, float down) => new(area.Left + area.Width * across, area.Top + area.Height * down);
}
