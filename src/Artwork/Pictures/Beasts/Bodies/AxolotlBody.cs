using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wide smooth head with feathery gills and a smile from one side to the other.</summary>
internal sealed class AxolotlBody(Beast beast, SKColor skin) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColors.White, 0.5f));
    private readonly SKColor dark = beast.ColourOf("dark", SKColor.Parse("C03A58"));

    public float Foot => 50;

    public void Add(Layers layers)
    {
        layers.Add(Tail.Along((new(10, 54), 14), (new(40, 50), 10), (new(58, 34), 6), (new(62, 16), 1)), skin.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(
            P(1, 14, 4), P(1, 22, 20), P(1, 27, 44), P(1, 28, 72), P(-1, 28, 72),
            P(-1, 27, 44), P(-1, 22, 20), P(-1, 14, 4)), skin.Mix(Dusk, 0.08f));
        layers.Add(Curves.Closed(P(1, 10, 10), P(1, 15, 30), P(1, 16, 72), P(-1, 16, 72), P(-1, 15, 30), P(-1, 10, 10)), pale, 0.4f);
        layers.Tint(Curves.Closed(P(-1, 30, 8), P(1, 30, 8), P(1, 22, 24), P(1, 2, 30), P(-1, 20, 24)), Dusk.Fade(0.35f));
        foreach (float side in Sides)
        {
            AddGill(layers, side, new(side * 28, -18), new(side * 46, -42), new(side * 52, -54));
            AddGill(layers, side, new(side * 32, -8), new(side * 58, -20), new(side * 70, -28));
            AddGill(layers, side, new(side * 31, 2), new(side * 56, 4), new(side * 68, 6));
            // Hands on the ground's edge.
            layers.Add(Tail.Along((new(side * 24, 32), 5), (new(side * 35, 42), 4.4f), (new(side * 38, 54), 4)), skin);
        }

        if (beast.Held is { } can)
            AddRain(layers, can);
        layers.Add(Curves.Closed(
            P(1, 12, -34), P(1, 30, -28), P(1, 40, -10), P(1, 36, 8), P(1, 20, 17),
            P(-1, 20, 17), P(-1, 36, 8), P(-1, 40, -10), P(-1, 30, -28), P(-1, 12, -34)), skin);
        layers.Tint(Curves.Closed(P(-1, 44, 4), P(-1, 20, 6), P(1, 0, 8), P(1, 20, 6), P(1, 44, 4), P(1, 24, 26), P(-1, 24, 26)), pale);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(side * 26 + 2, 1, 6, 3.6f), SKColor.Parse("F05A78").Fade(0.55f));
            layers.Dent(Curves.Oval(side * 20 + 2, -11, 7, 7), 0.55f);
        }

        var chance = new Random(beast.Seed);
        for (int i = 0; i < 9; i++)
            layers.Tint(Curves.Oval(chance.NextSingle() * 44 - 20, -30 + chance.NextSingle() * 11, 1.3f, 1), dark.Fade(0.5f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 20 + x, -11 + y), 5.4f, 0, 5.4f, beast.ColourOf("eyes", SKColor.Parse("5A3A6A")), 0.66f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.5f);
        using (var mouth = Curves.Open(P(-1, 23, 0), P(-1, 18, 7), P(-1, 6, 6), P(1, 0, 5), P(1, 6, 6), P(1, 18, 7), P(1, 23, 0)))
            canvas.DrawPath(mouth, line);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 3.4f, -3), new SKSize(0.9f, 0.7f), hole);
    }

    /// <summary>From a can on its head.</summary>
    private static void AddRain(Layers layers, string can)
    {
        layers.AddFigure(can, new SKRect(-30, -78, 26, -28), 8, Tone.Find("gold")!);
        for (int i = 0; i < 10; i++)
        {
            float fall = (i + 0.5f) / 10, stream = i * 2 % 5 - 2;
            SKPoint drop = new(31 + fall * 12 + stream * (1 + fall * 2), -62 + fall * fall * 46);
            layers.Add(Limb.Along((drop, 0.6f), (drop + new SKPoint(1 + stream * 0.3f, 5), 1.4f + fall * 0.7f)), SKColor.Parse("BCE8FF"), 0.6f);
        }
    }

    private void AddGill(Layers layers, float side, SKPoint root, SKPoint bend, SKPoint tip)
    {
        float way = Limb.Direction(root, tip);
        using var threads = new SKPathBuilder();
        for (int i = 1; i < 7; i++)
        {
            var from = Limb.Towards(root, tip, i / 6.4f);
            foreach (float turn in (ReadOnlySpan<float>)[-34, 34])
                using (var thread = Limb.Along((from, 2), (Limb.From(from, way + turn, 15 - i * 1.3f), 0.6f)))
                    threads.AddPath(thread);
        }

        layers.Add(threads.Detach(), dark, 0.6f);
        layers.Add(Tail.Along((root, 5), (bend, 3.4f), (tip, 1)), skin.Mix(dark, side > 0 ? 0.45f : 0.3f), 0.8f);
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.96f : 1.02f) + 2, y);
}
