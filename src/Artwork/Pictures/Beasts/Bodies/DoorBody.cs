using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A door that looks at whoever wants to go through.</summary>
internal sealed class DoorBody(Beast beast, SKColor wood) : IBeastBody
{
    private static readonly SKColor Stone = SKColor.Parse("A0988E");

    public float Foot => 66;

    public void Add(Layers layers)
    {
        // Stones around it, the keystone on top.
        foreach (float side in Sides)
        {
            for (int i = 0; i < 5; i++)
                layers.Add(Polygon.Of(
                [
                    P(side, 36, 60 - i * 18), P(side, 50 - i % 2 * 4, 60 - i * 18), P(side, 50 - i % 2 * 4, 76 - i * 18), P(side, 36, 76 - i * 18),
                ]), Stone.Mix(Dusk, i % 2 * 0.14f));
            foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(0, 24), (26, 50), (52, 74)])
                layers.Add(Polygon.Of(
                    [At(side, from, 36), At(side, to, 36), At(side, to, 51), At(side, from, 51)]), Stone.Mix(Dusk, from / 52 % 1 * 0.16f));
        }

        layers.Add(Polygon.Of([new(-7, -50), new(9, -50), new(12, -72), new(-10, -72)]), Stone.Mix(SKColors.White, 0.2f));
        layers.Add(Curves.Closed(
            P(-1, 38, 80), P(-1, 38, 80), P(-1, 38, -18), P(-1, 28, -50), P(1, 28, -50), P(1, 38, -18), P(1, 38, 80), P(1, 38, 80)), wood);
        foreach (float x in (ReadOnlySpan<float>)[-23, -8, 9, 24])
            layers.Cut(Curves.Open(new(x, -46), new(x, 70)), 1.2f);
        Fur.Lay(layers, beast.Seed, 60, 18, chance => (new SKPoint(chance.NextSingle() * 70 - 34, -40 + chance.NextSingle() * 104), 90), 1.5f);
        foreach (float y in (ReadOnlySpan<float>)[-28, 44])
        {
            layers.Add(Polygon.Of([new(-37, y), new(39, y), new(39, y + 9), new(-37, y + 9)]), Iron);
            foreach (float x in (ReadOnlySpan<float>)[-30, -15, 1, 17, 32])
                layers.Add(Curves.Oval(x, y + 4.5f, 2, 2), Iron.Mix(SKColors.White, 0.4f), 0.7f);
        }

        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 16, 0).X, -6, 11, 9), 0.7f);
            layers.Add(Curves.Closed(
                P(side, 4, -10), P(side, 4, -10), P(side, 15, -18), P(side, 30, -20),
                P(side, 30, -20), P(side, 27, -12), P(side, 15, -12)), wood.Mix(Dusk, 0.4f), 0.8f);
        }

        // The knocker is its nose.
        layers.Add(Curves.Oval(1, 6, 5, 5), Gold);
        return;

        static SKPoint At(float side, float way, float distance) =>
            P(side, MathF.Sin(way * MathF.PI / 180) * distance, -14 - MathF.Cos(way * MathF.PI / 180) * distance);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 16 + x, -6 + y), 7.6f, 2, 5, beast.Eyes, 0.26f, beast.Glows);
        using (var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(4.6f))
        using (var ring = Brush.Solid(Gold.Mix(SKColors.White, 0.25f)).Line(2.6f))
            foreach (var line in (SKPaint[])[edge, ring])
                canvas.DrawOval(1, 15, 7, 8, line);
        // A slot for letters, or for fingers.
        using var slot = Curves.Closed(
            P(-1, 27, 27), P(-1, 27, 27), P(-1, 12, 30), P(1, 12, 30), P(1, 27, 27), P(1, 27, 27), P(1, 22, 39), P(1, 0, 41), P(-1, 22, 39));
        using (var hole = Brush.Solid(SKColor.Parse("2A0814")))
            canvas.DrawPath(slot, hole);
        canvas.Save();
        canvas.ClipPath(slot, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = -5; i <= 5; i++)
            teeth.AddPoly([new(i * 5.2f - 1.6f, 25), new(i * 5.2f + 3.6f, 25), new(i * 5.2f + 1, 36 - MathF.Abs(i) * 0.7f)], true);
        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF2D8")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(slot, rim);
    }
}
