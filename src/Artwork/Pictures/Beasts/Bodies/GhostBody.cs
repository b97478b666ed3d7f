using Artwork.Pictures.Beasts.Errands;
using Artwork.Pictures.Figures;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A ghost with a hat and a coat: mist in folds, and a light in its hollow eyes.</summary>
internal sealed class GhostBody(Beast beast, SKColor mist) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("1C1230"), Shade = SKColor.Parse("2A1850");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        Borrower.AddCoat(layers);
        AddSheet(layers);
        Borrower.AddBefore(layers, mist);
        layers.AddFigure("top-hat", new SKRect(-27, -84, 33, -36), 0, Materials.ToneOf(mist));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        using var hollow = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            using var socket = Curves.Closed(P(side, 4, -25), P(side, 11, -31), P(side, 19, -25), P(side, 19, -14), P(side, 11, -9),
                P(side, 4, -13));
            canvas.DrawPath(socket, hollow);
            canvas.Save();
            canvas.ClipPath(socket, antialias: true);
            var centre = P(side, 11.5f, -19);
            Light.Glow(canvas, centre, 11, light);
            using (var spark = Brush.Radial(centre.X, centre.Y, 4.6f, SKColors.White, light.Mix(SKColors.White, 0.5f), light))
                canvas.DrawCircle(centre, 4.2f, spark);
            canvas.Restore();
        }

        using var mouth = Curves.Closed(P(-1, 11, -3), P(-1, 11, -3), P(1, 0, 2), P(1, 11, -3), P(1, 11, -3), P(1, 5, 9), P(-1, 5, 9));
        canvas.DrawPath(mouth, hollow);
    }

    private void AddSheet(Layers layers)
    {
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
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.95f : 1.02f) + 2, y);

    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => new SKPoint(p.X, p.Y)).Concat(right.Reverse().Select(p => new SKPoint(-p.X, p.Y)));
}
