using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A troll who takes tolls.</summary>
internal sealed class TrollBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Tooth = SKColor.Parse("FFF2D8");

    /// <summary>Nearer to the viewer than the rest, and low between the shoulders.</summary>
    private static readonly SKMatrix Head = SKMatrix.CreateTranslation(4, 4).PreConcat(SKMatrix.CreateScale(1.14f, 1.14f, 0, -10));

    private readonly SKColor hair = beast.ColourOf("dark", SKColor.Parse("5A4030"));

    public Errand Errand => TollTroll.Errand;

    public float Foot => Errand.Foot;

    public void Add(Layers layers)
    {
        Errand.AddBody!(layers, new Coat(skin, skin, hair, beast.Seed));
        using var moved = layers.Transform(Head);
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Head);
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 11.4f + x, -39 + y), 4.8f, 1.8f, 3.3f,
                beast.Eyes, 0.26f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 4.6f, -24), new SKSize(2, 1.4f), hole);
        using var mouth = Curves.Closed(
            P(-1, 24, -17), P(-1, 24, -17), P(-1, 10, -14), P(1, 10, -14), P(1, 24, -17), P(1, 24, -17), P(1, 18, -5), P(1, 0, -2), P(-1, 18, -5));
        using (var throat = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, throat);
        using var rim = Brush.Solid(Ink).Line(1.5f);
        canvas.DrawPath(mouth, rim);
        using var white = Brush.Down(-22, 0, Tooth, SKColor.Parse("D8C090"));
        foreach (var (x, half, length) in (ReadOnlySpan<(float, float, float)>)[
            (-17, 3.4f, 17), (16, 3.6f, 15), (-8.4f, 2.8f, 6), (-1.6f, 2.6f, 5), (6, 2.8f, 7),
        ])
        {
            using var tooth = Curves.Closed(
                new(x - half, -3), new(x - half, -3), new(x - half * 0.9f, -3 - length * 0.6f), new(x + half * 0.2f, -4 - length),
                new(x + half * 0.2f, -4 - length), new(x + half, -3 - length * 0.5f), new(x + half, -3), new(x + half, -3));
            canvas.DrawPath(tooth, rim);
            canvas.DrawPath(tooth, white);
        }
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 20, -44), P(side, 36, -52), P(side, 54, -46), P(side, 54, -46),
                P(side, 46, -32), P(side, 34, -24), P(side, 20, -28)), skin.Mix(Dusk, 0.06f));
            layers.Tint(
                Curves.Closed(P(side, 26, -40), P(side, 37, -46), P(side, 48, -43), P(side, 48, -43), P(side, 38, -32), P(side, 28, -30)),
                SKColor.Parse("8A2038").Mix(skin, 0.5f));
        }

        layers.Add(Curves.Closed(
            [.. Mirror((10, -66), (22, -58), (24, -42), (28, -28), (30, -12), (20, 2), (8, 6))]), skin.Mix(SKColors.White, 0.06f));
        AddWarts(layers);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 11, -39), 8, 6), 0.8f);
        layers.Add(Curves.Closed(
            P(-1, 4, -40), P(1, 4, -40), P(1, 8, -32), P(1, 12, -25), P(1, 7, -19), P(-1, 7, -19),
            P(-1, 12, -25), P(-1, 8, -32)), skin.Mix(SKColor.Parse("E08060"), 0.22f), 0.9f);
        layers.Add(Curves.Closed(
            P(-1, 24, -44), P(-1, 20, -53), P(-1, 8, -50), P(1, 0, -45), P(1, 8, -50), P(1, 20, -53),
            P(1, 24, -44), P(1, 10, -43), P(1, 0, -37), P(-1, 10, -43)), skin.Mix(SKColors.White, 0.14f), 0.9f);
        foreach (var (x, way) in (ReadOnlySpan<(float, float)>)[(-10, 240), (-3, 262), (5, 280), (12, 302)])
            layers.Add(Tail.Along((new(x, -62), 4), (Limb.From(new(x, -62), way, 10), 3), (Limb.From(new(x, -62), way + 24, 18), 0.6f)), hair, 0.9f);
    }

    private void AddWarts(Layers layers)
    {
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 7; i++)
        {
            float size = 1.1f + 1.6f * chance.NextSingle();
            layers.Tint(Curves.Oval(chance.NextSingle() * 44 - 22, chance.NextSingle() * 54 - 60, size, size * 0.9f), skin.Mix(Dusk, 0.32f));
        }
    }
}
