using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A turkey that spreads its tail, for as long as nobody brings the gravy.</summary>
internal sealed class TurkeyBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Wattle = SKColor.Parse("D8343C");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F2DDB4"));
    private readonly SKColor dark = beast.ColourOf("dark", SKColor.Parse("6E4030"));
    private readonly SKColor skin = beast.ColourOf("tips", SKColor.Parse("8FB0D0"));

    public float Foot => Invitation.Foot;

    public void Add(Layers layers)
    {
        AddFan(layers);
        Invitation.AddTable(layers);
        AddFeet(layers);
        AddBreast(layers);
        AddHead(layers);
        Invitation.AddCard(layers, dark.Mix(coat, 0.5f));
    }

    private void AddFan(Layers layers)
    {
        foreach (var (far, half, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(82, 10.5f, dark), (62, 9, coat)])
        {
            for (int i = 6; i >= 0; i--)
            {
                foreach (float side in Sides)
                {
                    float way = -90 + side * i * 16;
                    SKPoint At(float distance, float across) => Limb.From(Limb.From(new(1, 20), way, distance), way + 90, across);
                    layers.Add(Curves.Closed(
                        At(20, -half * 0.5f), At(far * 0.7f, -half), At(far, -half * 0.9f), At(far * 1.05f, 0),
                        At(far, half * 0.9f), At(far * 0.7f, half), At(20, half * 0.5f)), colour.Mix(Dusk, i % 2 * 0.1f), 0.9f);
                    layers.Tint(Curves.Closed(
                        At(far * 0.88f, -half * 2), At(far * 0.93f, 0), At(far * 0.88f, half * 2),
                        At(far * 1.2f, half * 2), At(far * 1.2f, -half * 2)), pale);
                }
            }
        }
    }

    private static void AddFeet(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 12, 48), 4), (P(side, 13, 66), 2.8f)), SKColor.Parse("E89A3C"));
            for (int i = -1; i <= 1; i++)
                layers.Add(Limb.Along((P(side, 13, 65), 2.6f), (P(side, 13 + i * 8, 69), 1.6f)), SKColor.Parse("E89A3C"), 0.8f);
        }
    }

    /// <summary>With the wing that is free.</summary>
    private void AddBreast(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((12, -8), (28, 6), (35, 28), (26, 50), (10, 58))]), dark.Mix(coat, 0.35f));
        for (int row = 3; row >= 0; row--)
        {
            float y = 14 + row * 9, half = 24 - MathF.Abs(row - 1.5f) * 3;
            layers.Add(Curves.Closed(
            [
                P(-1, half * 0.7f, y - 16), P(1, half * 0.7f, y - 16), P(1, half, y - 2), .. Fur.Tufts(P(1, half, y), P(1, 0, y + 6), 3, 5),
                .. Fur.Tufts(P(-1, half, y), P(1, 0, y + 6), 3, -5).Reverse(), P(-1, half, y - 2),
            ]), dark.Mix(coat, 0.45f + row * 0.1f), 0.7f);
        }

        for (int i = 2; i >= 0; i--)
            layers.Add(Curves.Closed(
                P(-1, 22, 8 + i * 4), P(-1, 36, 10 + i * 5), P(-1, 41, 28 + i * 6), P(-1, 32, 44 + i * 6),
                P(-1, 32, 44 + i * 6), P(-1, 25, 28 + i * 5)), dark.Mix(coat, 0.7f - i * 0.2f), 0.9f);
        // The other wing is behind what it holds.
        layers.Add(Limb.Along((P(1, 24, 16), 9), (P(1, 46, 34), 8), (P(1, 56, 40), 7)), dark.Mix(coat, 0.6f));
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((7, -46), (15, -40), (16, -28), (10, -16), (11, 0), (13, 12), (5, 17))]), skin);
        Scales.Lay(layers, new SKRect(-14, -14, 16, 18), 4.4f, 0.9f);
        layers.Add(Tail.Along((P(1, 1, -15), 4.4f), (P(1, 2, -4), 5.4f), (P(1, 1, 8), 4.6f), (P(1, 1, 15), 2.6f)), Wattle, 0.9f);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 8, -32), 6.4f, 6.4f), 0.6f);
        layers.Add(Curves.Closed(P(-1, 6, -28), P(1, 6, -28), P(1, 8, -22), P(1, 2, -11), P(1, 2, -11), P(-1, 5, -22)), SKColor.Parse("F0B040"));
        // What hangs over the beak.
        layers.Add(Tail.Along((P(1, 0, -38), 3), (P(1, 5, -30), 3.4f), (P(1, 10, -20), 3.2f), (P(1, 10, -10), 2.2f)), Wattle, 0.9f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 8.6f + x, -33 + y), 4.6f, beast.Mood == "startled" ? -0.6f : 0.6f,
                beast.Mood == "startled" ? 5 : 3.6f, beast.ColourOf("eyes", SKColor.Parse("8A5426")), 0.42f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        canvas.DrawOval(P(-1, 2, -23), new SKSize(0.8f, 1.2f), hole);
    }
}
