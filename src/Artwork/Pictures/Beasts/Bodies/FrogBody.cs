using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A frog that sits and stares, or what a frog becomes when it lives in a swamp for too long.</summary>
internal sealed class FrogBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("EFE6B0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.45f));

    public float Foot => 66;

    public void Add(Layers layers)
    {
        if (beast.Has("spikes"))
            foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[
                (0, -28, 0), (14, -25, 13), (-14, -25, -13), (28, -14, 28), (-28, -14, -28), (40, 0, 44), (-40, 0, -44),
            ])
                layers.Add(Curves.Closed(
                    Limb.From(new(x, y + 8), turn, 7), Limb.From(new(x, y + 8), turn, 7), Limb.From(new(x, y), turn - 90, 27),
                    Limb.From(new(x, y), turn - 90, 27), Limb.From(new(x, y + 8), turn, -7), Limb.From(new(x, y + 8), turn, -7)),
                    SKColor.Parse("EADBB8"));
        foreach (float side in Sides)
        {
            // Hind legs, folded beside the body.
            layers.Add(Curves.Closed(
                P(side, 26, 22), P(side, 44, 8), P(side, 62, 20), P(side, 64, 44), P(side, 52, 60), P(side, 28, 60)), coat.Mix(Dusk, 0.16f));
            AddFoot(layers, P(side, 50, 62), side, 1.15f);
        }

        layers.Add(Curves.Closed([.. Mirror((16, -16), (40, 0), (44, 30), (36, 58), (14, 70))]), coat.Mix(Dusk, 0.06f));
        layers.Tint(Curves.Closed(P(-1, 18, 6), P(1, 18, 6), P(1, 28, 30), P(1, 22, 70), P(-1, 22, 70), P(-1, 28, 30)), pale);
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 31, 22), 10), (P(side, 37, 42), 8), (P(side, 27, 60), 6)), coat);
            AddFoot(layers, P(side, 26, 63), side, 1);
        }

        AddHead(layers);
        if (beast.Has("crown"))
            AddCrown(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        bool isCross = beast.Mood == "fierce";
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 23 + x, -32 + y), 7.6f, isCross ? 2.4f : 0, isCross ? 5 : beast.Mood == "sleepy" ? 4.4f : 7,
                beast.ColourOf("eyes", SKColor.Parse("F0B030")), beast.Glows ? 0.24f : 0.5f, beast.Glows);
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 4.6f, -18), new SKSize(1.3f, 0.9f), ink);
        if (beast.Has("grin"))
        {
            DrawTeeth(canvas);
            return;
        }

        using var line = Brush.Solid(Ink).Line(1.6f);
        using var mouth = Curves.Open(P(-1, 36, -13), P(-1, 30, -5), P(-1, 12, -3), P(1, 0, -6), P(1, 12, -3), P(1, 30, -5), P(1, 36, -13));
        canvas.DrawPath(mouth, line);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 23, 0).X, -32, 13.5f, 13), coat.Mix(SKColors.White, 0.08f));
        layers.Add(Curves.Closed([.. Mirror((8, -30), (30, -30), (44, -14), (40, 4), (22, 14))]), coat.Mix(SKColors.White, 0.05f));
        layers.Tint(Curves.Closed(P(-1, 50, -10), P(-1, 28, -4), P(1, 0, -6), P(1, 28, -4), P(1, 50, -10), P(1, 40, 24), P(-1, 40, 24)), pale);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 14; i++)
        {
            float size = 1.2f + 2.2f * chance.NextSingle();
            layers.Tint(Curves.Oval(chance.NextSingle() * 70 - 34, -29 + chance.NextSingle() * 16, size * 1.3f, size), dark.Fade(0.8f));
        }

        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 23, 0).X, -33, 11.5f, 11), coat.Mix(SKColors.White, 0.14f), 0);
            layers.Dent(Curves.Oval(P(side, 23, 0).X, -32, 9.4f, 8.8f), 0.7f);
        }
    }

    private static void AddCrown(Layers layers)
    {
        layers.Add(Polygon.Of(
            [new(-14, -32), new(-20, -56), new(-9, -47), new(1, -63), new(11, -47), new(22, -56), new(16, -32), new(1, -29)]), Gold);
        layers.Add(Curves.Oval(1, -40, 3.4f, 4), SKColor.Parse("BC3038"), 0.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-20, -57), (1, -64), (22, -57)])
            layers.Add(Curves.Oval(x, y, 2.6f, 2.6f), Gold, 0.8f);
    }

    private void AddFoot(Layers layers, SKPoint heel, float side, float size)
    {
        for (int i = -1; i <= 1; i++)
        {
            var tip = heel + new SKPoint((side * 5 + i * 9) * size, 5 - MathF.Abs(i) * 1.6f);
            layers.Add(Limb.Along((heel, 3.6f * size), (tip, 2 * size), (tip, 3 * size)), coat.Mix(SKColors.White, 0.1f), 0.9f);
        }
    }

    private static void DrawTeeth(SKCanvas canvas)
    {
        using var mouth = Curves.Closed(
            P(-1, 38, -14), P(-1, 38, -14), P(-1, 26, -7), P(1, 0, -8), P(1, 26, -7),
            P(1, 38, -14), P(1, 38, -14), P(1, 28, 8), P(1, 0, 13), P(-1, 28, 8));
        using (var hole = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = -5; i <= 5; i++)
        {
            teeth.AddPoly([new(i * 6.4f - 2.4f, -14), new(i * 6.4f + 4, -14), new(i * 6.4f + 1, 1 - MathF.Abs(i) * 0.7f)], true);
            teeth.AddPoly([new(i * 6.4f - 5.6f, 16), new(i * 6.4f + 0.8f, 16), new(i * 6.4f - 2.4f, 2.6f - MathF.Abs(i) * 0.6f)], true);
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.4f);
        canvas.DrawPath(mouth, rim);
    }
}
