using Artwork.Pictures.Figures;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A ghost that rises out of the ground: mist in folds, and a light in its hollow eyes.</summary>
internal sealed class GhostBody(Beast beast, SKColor mist) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("1C1230"), Shade = SKColor.Parse("2A1850");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 18, 2), P(side, 34, -2), P(side, 46, -18), P(side, 54, -26), P(side, 58, -18), P(side, 56, -4), P(side, 46, 14),
                P(side, 50, 30), P(side, 50, 30), P(side, 36, 24), P(side, 24, 26)), mist.Mix(Shade, side > 0 ? 0.2f : 0.06f));
        SKPoint[] sheet = [.. Mirror((10, -50), (25, -43), (31, -24), (28, -4), (32, 20), (42, 46))];
        layers.Add(Curves.Closed(
        [
            .. sheet[..6],
            new(48, 84), new(48, 84), new(38, 72), new(30, 92), new(30, 92), new(19, 76), new(10, 88), new(10, 88),
            new(0, 74), new(-12, 94), new(-12, 94),
            new(-22, 76), new(-31, 88), new(-31, 88), new(-38, 73), new(-46, 86), new(-46, 86),
            .. sheet[6..],
        ]), mist);
        // Folds of the sheet, each with its shadow.
        foreach (var (x, low, lean) in (ReadOnlySpan<(float, float, float)>)[(-24, 70, -8), (-10, 74, -4), (6, 74, 2), (20, 72, 8)])
        {
            layers.Tint(Curves.Closed(
                new(x, 8), new(x, 8), new(x + 4 + lean * 0.4f, 36), new(x + 7 + lean, low),
                new(x + lean, low), new(x + lean * 0.3f, 36)), Shade.Fade(0.3f));
            layers.Dent(Curves.Closed(
                new(x, 10), new(x, 10), new(x + 3 + lean * 0.4f, 36), new(x + 5 + lean, low), new(x + lean, low), new(x + lean * 0.3f, 36)), 0.6f);
        }

        // It gets thinner and darker towards the hem, which is torn.
        for (int i = 0; i < 6; i++)
            layers.Tint(Curves.Closed(
                new(-60, 38 + i * 7), new(-20, 32 + i * 7), new(10, 40 + i * 7), new(60, 32 + i * 7),
                new(60, 100), new(-60, 100)), Shade.Fade(0.075f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(side * 11 + 2, -20, 9, 10), 0.7f);
        if (beast.Has("chain"))
            AddChain(layers);
        if (beast.Has("hat"))
            layers.AddFigure("top-hat", new SKRect(-27, -84, 33, -36), 0, Materials.ToneOf(mist));
        if (beast.Has("nightcap"))
            AddNightcap(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        using var hollow = Brush.Solid(Ink);
        bool isFierce = beast.Mood == "fierce", isStartled = beast.Mood == "startled";
        foreach (float side in Sides)
        {
            using var socket = Curves.Closed(
                P(side, 4, isFierce ? -18 : -25), P(side, 11, isFierce ? -26 : -31),
                P(side, 19, isFierce ? -31 : -25), P(side, 19, -14), P(side, 11, -9), P(side, 4, -13));
            canvas.DrawPath(socket, hollow);
            canvas.Save();
            canvas.ClipPath(socket, antialias: true);
            var centre = P(side, 11.5f, -19);
            Light.Glow(canvas, centre, 11, light);
            using (var spark = Brush.Radial(centre.X, centre.Y, 4.6f, SKColors.White, light.Mix(SKColors.White, 0.5f), light))
                canvas.DrawCircle(centre, isStartled ? 3 : 4.2f, spark);
            canvas.Restore();
        }

        using var mouth = isStartled ? Curves.Oval(2, 4, 5, 8)
            : isFierce ? Curves.Closed(
                P(-1, 12, 2), P(-1, 12, 2), P(-1, 4, -4), P(1, 4, -4), P(1, 12, 2),
                P(1, 12, 2), P(1, 9, 12), P(1, 4, 6), P(1, 0, 14), P(-1, 4, 6), P(-1, 9, 12))
            : Curves.Closed(P(-1, 11, -3), P(-1, 11, -3), P(1, 0, 2), P(1, 11, -3), P(1, 11, -3), P(1, 5, 9), P(-1, 5, 9));
        canvas.DrawPath(mouth, hollow);
    }

    /// <summary>Wound around it twice, with a ball at the end.</summary>
    private static void AddChain(Layers layers)
    {
        var iron = SKColor.Parse("7C849A");
        SKPoint[] way = [.. Enumerable.Range(0, 10).Select(i => new SKPoint(
            -33 + i * 7.4f, 17 + MathF.Sin(i / 9f * MathF.PI) * 10)), .. Enumerable.Range(0, 4).Select(i => new SKPoint(39 + i * 3, 24 + i * 8))];
        for (int i = 0; i < way.Length; i++)
        {
            float along = Limb.Direction(way[Math.Max(i - 1, 0)], way[Math.Min(i + 1, way.Length - 1)]), half = i % 2 == 0 ? 3 : 1.4f;
            layers.Add(Limb.Along(
                (Limb.From(way[i], along, -2.4f), half), (Limb.From(way[i], along, 2.4f), half)), iron.Mix(SKColors.White, i % 2 * 0.25f), 0.8f);
        }

        layers.Add(Curves.Oval(52, 54, 10, 10), iron.Mix(Ink, 0.3f));
    }

    private static void AddNightcap(Layers layers)
    {
        var wool = SKColor.Parse("B8404A");
        layers.Add(Curves.Closed(
            new(-27, -36), new(-22, -56), new(0, -70), new(26, -72), new(48, -56),
            new(54, -36), new(54, -36), new(44, -46), new(34, -50), new(30, -36)), wool);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-12, -62), new(-4, -38)), (new(8, -71), new(16, -38)), (new(28, -72), new(32, -50)),
        ])
            layers.Cut(Curves.Open(from, to), 2.4f, SKColor.Parse("F2ECE6"));
        layers.Add(Curves.Closed(new(-31, -34), new(-28, -43), new(2, -47), new(31, -43), new(34, -34), new(2, -37)), SKColor.Parse("F2ECE6"));
        layers.Add(Curves.Oval(54, -33, 6.4f, 6.4f), SKColor.Parse("F2ECE6"));
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.95f : 1.02f) + 2, y);

    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => new SKPoint(p.X, p.Y)).Concat(right.Reverse().Select(p => new SKPoint(-p.X, p.Y)));
}
