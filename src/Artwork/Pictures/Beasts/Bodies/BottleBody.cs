using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A bottle whose contents look out beside the label.</summary>
internal sealed class BottleBody(Beast beast, SKColor brew) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F4E4BC"), Cork = SKColor.Parse("A8744A"), Honey = SKColor.Parse("F0A428");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        // What gets out in spite of the cork.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(20, -66, 7), (28, -78, 9), (17, -88, 6)])
            layers.Add(Curves.Oval(x, y, size, size * 0.9f), brew.Mix(SKColors.White, 0.35f), 0.9f);
        layers.Add(Polygon.Of([new(-11, -70), new(13, -70), new(10, -48), new(-8, -48)]), Cork);
        layers.Add(Curves.Closed(
            P(-1, 12, -56), P(1, 12, -56), P(1, 12, -36), P(1, 40, -18), P(1, 46, 14), P(1, 44, 66),
            P(-1, 44, 66), P(-1, 46, 14), P(-1, 40, -18), P(-1, 12, -36)), SKColor.Parse("CFEFE4"));
        layers.Tint(
            Curves.Closed(new(-60, -10), new(-30, -14), new(-8, -8), new(14, -14), new(40, -9), new(60, -12), new(60, 80), new(-60, 80)), brew);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 22; i++)
        {
            float size = 1.4f + 3.4f * chance.NextSingle(), x = chance.NextSingle() * 76 - 37, y = -8 + chance.NextSingle() * 64;
            layers.Tint(Curves.Oval(x, y, size, size), SKColors.White.Fade(0.3f));
            layers.Tint(Curves.Oval(x - size * 0.3f, y - size * 0.3f, size * 0.3f, size * 0.3f), SKColors.White.Fade(0.8f));
        }

        layers.Tint(Curves.Closed(
            new(-38, 50), new(-40, 10), new(-34, -14), new(-20, -26), new(-28, -8), new(-32, 14), new(-32, 50)), SKColors.White.Fade(0.6f));
        layers.Add(Curves.Closed(P(-1, 15, -60), P(-1, 16, -50), P(1, 16, -50), P(1, 15, -60)), SKColor.Parse("CFEFE4").Mix(brew, 0.2f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 15, 0).X, 4, 11, 10), 0.7f);
        // The label says honey.
        layers.Add(Polygon.Of([new(-30, 25), new(31, 21), new(33, 54), new(-28, 57)]), Paper);
        layers.Add(Curves.Closed(new(-10, 35), new(11, 34), new(14, 42), new(9, 51), new(-8, 52), new(-13, 43)), Honey, 0.9f);
        layers.Add(Polygon.Of([new(-9, 30), new(10, 29), new(10, 35), new(-9, 36)]), Cork, 0.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-22, 34), (-22, 41), (19, 32), (20, 39), (21, 46)])
            layers.Cut(Curves.Open(new(x - 3, y), new(x + 5, y)), 1, SKColor.Parse("8A6A4A"));
        layers.Cut(Curves.Open(new(-24, 50), new(-16, 48)), 1, SKColor.Parse("8A6A4A"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 15 + x, 3 + y), 8.4f, 1.8f, 6, beast.ColourOf("eyes", SKColor.Parse("F8E040")), 0.28f, beast.Glows);
        using var line = Brush.Solid(Ink.Mix(Dusk, 0.4f)).Line(1.8f);
        using var mouth = Curves.Open(new(-7, 17), new(1, 13), new(9, 17));
        canvas.DrawPath(mouth, line);
    }
}
