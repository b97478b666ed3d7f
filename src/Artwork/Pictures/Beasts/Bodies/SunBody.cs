using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A sun whose rays are leaves, with the calm face of one who has seen every morning.</summary>
internal sealed class SunBody(Beast beast, SKColor leaf) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("2C1418");

    private readonly SKColor gold = beast.ColourOf("pale", SKColor.Parse("F2BC48"));

    public float Foot => 66;

    public void Add(Layers layers)
    {
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 12; i++)
            {
                float way = i * 30 + (row == 0 ? 15 : 0), far = row == 0 ? 68 : 60, half = row == 0 ? 10 : 11;
                SKPoint At(float distance, float across) => Limb.From(Limb.From(new(0, 0), way, distance), way + 90, across);
                layers.Add(Curves.Closed(
                    At(22, -half * 0.7f), At(40, -half), At(54, -half * 0.4f), At(far, 5), At(far, 5),
                    At(52, half * 0.9f), At(38, half), At(22, half * 0.7f)), row == 0 ? leaf.Mix(gold, 0.5f) : leaf, 1);
                layers.Cut(Curves.Open(At(30, 0), At(48, 1), At(far - 6, 4)), 0.7f, leaf.Mix(SKColor.Parse("1A3020"), 0.6f));
            }

        layers.Add(Curves.Oval(0, 0, 37, 37), gold.Mix(Shade, 0.3f));
        layers.Add(Curves.Oval(0, 0, 32.5f, 32.5f), gold, 0.7f);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(side * 19 + 1, 9, 6.4f, 4.6f), SKColor.Parse("F0683C").Fade(0.45f));
            layers.Tint(Curves.Closed(P(side, 4, -10), P(side, 12, -14), P(side, 20, -9), P(side, 15, -1), P(side, 7, -1)), Shade.Fade(0.22f));
            layers.Dent(Curves.Closed(P(side, 4, -10), P(side, 12, -14), P(side, 20, -9), P(side, 15, -1), P(side, 7, -1)), 0.6f);
            layers.Dent(Curves.Closed(P(side, 6, 6), P(side, 10, 8), P(side, 14, 18), P(side, 10, 19)), 0.4f);
        }

        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 3, -13), P(side, 3, -13), P(side, 12, -20), P(side, 22, -14), P(side, 22, -14), P(side, 12, -16.5f)),
                leaf.Mix(SKColor.Parse("1A3020"), 0.3f), 0.6f);

        layers.Add(Curves.Closed(P(1, -1.5f, -10), P(1, 2.5f, -10), P(1, 4, 0), P(1, 7.4f, 6), P(1, 4, 9), P(1, -3, 9), P(1, -5, 6), P(1, -2.4f, 0)),
            gold.Mix(SKColors.White, 0.2f), 0.5f);
        // A leaf on the forehead.
        layers.Add(Curves.Closed(P(1, 0, -31), P(1, 0, -31), P(1, 6, -25), P(1, 0, -17), P(1, 0, -17), P(-1, 6, -25)), leaf, 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 11.6f + x, -6 + y), 5.4f, 0.6f, 3.6f, beast.ColourOf("eyes", SKColor.Parse("4A9A3A")), 0.42f, beast.Glows);
        using var lips = Curves.Closed(
            P(-1, 10, 15), P(-1, 10, 15), P(-1, 3, 13.4f), P(1, 0, 14.6f),
            P(1, 3, 13.4f), P(1, 10, 15), P(1, 10, 15), P(1, 4, 21.5f), P(-1, 4, 21.5f));
        using (var colour = Brush.Down(13, 22, SKColor.Parse("B8502C"), SKColor.Parse("E88A4C")))
            canvas.DrawPath(lips, colour);
        using var between = Curves.Open(P(-1, 11.5f, 13.8f), P(-1, 4, 17.4f), P(1, 0, 16.8f), P(1, 4, 17.4f), P(1, 11.5f, 13.8f));
        using var line = Brush.Solid(Ink).Line(1.2f);
        canvas.DrawPath(between, line);
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.95f : 1.02f) + 1.4f, y);
}
