using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A standing stone with moss on its shoulder. Its runes are awake, and so are the shards around it.</summary>
internal sealed class RunestoneBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Stone = SKColor.Parse("8C8298"), Moss = SKColor.Parse("6A8A3C");

    /// <summary>Strokes of the runes, from top to bottom. None is one that hatred has made its own.</summary>
    private static readonly SKPoint[][] Runes =
    [
        [new(-12, -62), new(-12, -40)], [new(-12, -60), new(4, -52), new(-12, -44)],
        [.. Enumerable.Range(0, 17).Select(i => Limb.From(new(16, -47), i * 22.5f, 7.5f))], [new(16, -48), new(16, -46)],
        [new(-16, -28), new(-2, -14), new(-16, 0)], [new(10, -28), new(10, -2)], [new(10, -26), new(22, -18)], [new(10, -17), new(22, -9)],
        [new(-14, 12), new(-14, 34)], [new(-14, 12), new(-2, 24), new(-14, 34)],
        [new(7, 13), new(14, 21), new(21, 13)], [new(7, 25), new(14, 33), new(21, 25)],
    ];

    public float Foot => 62;

    public void Add(Layers layers)
    {
        layers.Add(Polygon.Of([new(24, -84), new(38, -70), new(46, 58), new(30, 60)]), Stone.Mix(Dusk, 0.5f));
        layers.Add(Polygon.Of([
            new(-30, -66), new(-8, -92), new(24, -84), new(32, -40), new(36, 10), new(32, 60), new(-36, 60), new(-40, 8), new(-34, -30)]), Stone);
        Fur.Lay(layers, beast.Seed, 70, 12, chance => (new SKPoint(chance.NextSingle() * 72 - 38, -80 + chance.NextSingle() * 136), 70), 1.3f);
        layers.Shade(Polygon.Of([new(8, -90), new(24, -84), new(36, 10), new(32, 60), new(20, 60), new(26, 0)]), 0.25f);
        foreach (var crack in (SKPoint[][])[
            [new(-32, -20), new(-24, -10), new(-28, 2)], [new(30, 26), new(22, 36), new(26, 48)], [new(2, -88), new(6, -76), new(0, -70)]])
            layers.Cut(Curves.Open(crack), 1.2f);
        layers.Add(Curves.Closed([
            new(-36, -50), new(-28, -68), new(-10, -94), new(8, -94), .. Fur.Tufts(new(6, -84), new(-34, -42), 5, 6)]), Moss, 0.9f);
        layers.Add(Curves.Closed([new(36, 34), new(38, 62), new(4, 62), .. Fur.Tufts(new(2, 56), new(34, 34), 4, 6)]), Moss.Mix(Dusk, 0.15f), 0.9f);
        foreach (var line in Runes)
            layers.Cut(Line(line), 4.4f, own.Mix(Dusk, 0.75f));
        foreach (var (x, y, size, turn) in (ReadOnlySpan<(float, float, float, float)>)[
            (-56, -34, 9, 10), (58, -52, 8, -20), (-62, 12, 6, 30), (62, 2, 10, 16), (-48, -74, 5, -14), (50, -86, 5, 24)])
            AddShard(layers, new(x, y), size, turn);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(0, -14), 74, own.Fade(0.35f));
        foreach (var line in Runes)
        {
            using var path = Line(line);
            using (var halo = Brush.Solid(own.Fade(0.7f)).Line(5).Blur(2.4f))
                canvas.DrawPath(path, halo);
            using (var light = Brush.Solid(own.Mix(SKColors.White, 0.45f)).Line(2.4f))
                canvas.DrawPath(path, light);
            using var heart = Brush.Solid(SKColors.White).Line(0.9f);
            canvas.DrawPath(path, heart);
        }
    }

    private void AddShard(Layers layers, SKPoint place, float size, float turn)
    {
        SKPoint At(float way, float far) => Limb.From(place, way + turn, size * far);
        layers.Add(Polygon.Of(At(-90, 1.5f), At(-10, 0.8f), At(90, 1.6f), At(180, 0.8f)), own.Mix(SKColors.White, 0.25f));
        layers.Tint(Polygon.Of(At(-90, 1.5f), At(-10, 0.8f), At(90, 1.6f)), own.Mix(Dusk, 0.4f).Fade(0.7f));
    }

    private static SKPath Line(SKPoint[] points)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, false);
        return builder.Detach();
    }
}
