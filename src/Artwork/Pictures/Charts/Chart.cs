using SkiaSharp;

namespace Artwork.Pictures.Charts;

/// <summary>A world map being painted: its canvas, its places and its colours.</summary>
/// <param name="gloom">A hue into which all colours sink, or null for daylight.</param>
internal sealed class Chart(SKCanvas canvas, SKSize size, IReadOnlyList<Spot> places, float? gloom)
{
    public SKCanvas Canvas { get; } = canvas;

    public SKSize Size { get; } = size;

    public IReadOnlyList<Spot> Places { get; } = places;

    public bool IsGloomy => gloom != null;

    /// <summary>Always the same, so that the land is the same by day and in the nightmare.</summary>
    public static Random Chance(int part) => new(part);

    public static SKPoint PointOf(Spot place) => new(place.X, place.Y);

    /// <summary>A round shape with bays and capes.</summary>
    public static SKPath Blob(SKPoint centre, float width, float height, Random chance)
    {
        const int Corners = 140;
        int[] waves = [2, 3, 5, 8, 13, 23];
        float[] phases = [.. waves.Select(_ => chance.NextSingle() * MathF.Tau)];
        return Polygon.Of([.. Enumerable.Range(0, Corners).Select(corner =>
        {
            float angle = MathF.Tau * corner / Corners;
            float reach = 1 + waves.Zip(phases, (wave, phase) => MathF.Sin(angle * wave + phase) * 0.26f / (wave + 1)).Sum();
            return centre + new SKPoint(MathF.Cos(angle) * reach * width, MathF.Sin(angle) * reach * height);
        })]);
    }

    /// <summary>Points around an oval.</summary>
    public static IEnumerable<SKPoint> Rim(SKPoint centre, SKSize half) => Enumerable.Range(0, 24)
        .Select(i => centre + new SKPoint(half.Width * MathF.Cos(i * MathF.Tau / 24), half.Height * MathF.Sin(i * MathF.Tau / 24)));

    /// <summary>Points along a line that swings from side to side, and ends where it should.</summary>
    public static SKPoint[] Winding(SKPoint from, SKPoint to, float swing, Random chance)
    {
        var way = to - from;
        var aside = SKPoint.Normalize(new SKPoint(-way.Y, way.X));
        var (phase, steps) = (chance.NextSingle() * MathF.Tau, (int)(way.Length / 6));
        return [.. Enumerable.Range(0, steps + 1).Select(step =>
        {
            float share = (float)step / steps;
            float off = swing * MathF.Sin(share * MathF.PI) * MathF.Sin(phase + step / 9f);
            return from + new SKPoint(way.X * share + aside.X * off, way.Y * share + aside.Y * off);
        })];
    }

    public SKColor Colour(float hue, float lightness, float strength) => gloom is { } night
        ? Colours.Of(hue, lightness * 0.70f - 0.03f, strength * 0.5f).Mix(Colours.Of(night, lightness * 0.70f - 0.03f, 0.30f), 0.5f)
        : Colours.Of(hue, lightness, strength);

    public SKColor GroundOf(Terrain terrain) => IsGloomy ? GloomyGroundOf(terrain) : terrain switch
    {
        Terrain.Fields => Colour(62, 0.68f, 0.34f),
        Terrain.Moor => Colour(150, 0.43f, 0.15f),
        Terrain.Coast or Terrain.Sands => Colour(44, 0.74f, 0.27f),
        Terrain.Glasswood => Colour(178, 0.52f, 0.25f),
        Terrain.Peaks => Colour(215, 0.80f, 0.08f),
        Terrain.Embers => Colour(12, 0.33f, 0.20f),
        Terrain.Forest => Colour(135, 0.45f, 0.28f),
        Terrain.Hills => Colour(70, 0.55f, 0.22f),
        _ => Colour(98, 0.60f, 0.34f),
    };

    /// <summary>Under the same dark haze, regions would all be grey: woods and moors are cold, the dry land is red.</summary>
    private static SKColor GloomyGroundOf(Terrain terrain) => terrain switch
    {
        Terrain.Fields or Terrain.Coast or Terrain.Sands => Colours.Of(350, 0.47f, 0.15f),
        Terrain.Embers => Colours.Of(8, 0.30f, 0.34f),
        Terrain.Peaks => Colours.Of(242, 0.58f, 0.14f),
        Terrain.Moor or Terrain.Forest => Colours.Of(176, 0.34f, 0.12f),
        Terrain.Glasswood => Colours.Of(188, 0.44f, 0.16f),
        _ => Colours.Of(300, 0.48f, 0.12f),
    };

    /// <summary>Covers the whole map with what has no edges: drawn small and stretched, which takes a fraction of the time.</summary>
    public void DrawSoftly(Action<SKCanvas> draw)
    {
        const float Shrink = 0.1f;
        var pixels = new SKImageInfo(
            (int)MathF.Ceiling(Size.Width * Shrink), (int)MathF.Ceiling(Size.Height * Shrink), SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var small = SKSurface.Create(pixels);
        small.Canvas.Scale(Shrink);
        draw(small.Canvas);
        using var image = small.Snapshot();
        Canvas.DrawImage(image, SKRect.Create(Size), new SKSamplingOptions(SKFilterMode.Linear));
    }

    public void Fill(SKPath shape, SKColor colour)
    {
        using var paint = Brush.Solid(colour);
        Canvas.DrawPath(shape, paint);
    }

    public void Stroke(SKPath shape, SKColor colour, float width)
    {
        using var paint = Brush.Solid(colour).Line(width);
        Canvas.DrawPath(shape, paint);
    }

    public void Stroke(SKPoint[] line, SKColor colour, float width)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(line, false);
        using var path = builder.Detach();
        Stroke(path, colour, width);
    }

    public void Oval(SKPoint centre, float width, float height, SKColor colour)
    {
        using var paint = Brush.Solid(colour);
        Canvas.DrawOval(centre.X, centre.Y, width, height, paint);
    }

    public void Glow(SKPoint centre, float radius, SKColor colour) => Glow(Canvas, centre, radius, colour);

    public static void Glow(SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        using var paint = Brush.Radial(centre.X, centre.Y, radius, colour, colour.Fade(0.8f), colour.Fade(0));
        canvas.DrawCircle(centre, radius, paint);
    }
}
