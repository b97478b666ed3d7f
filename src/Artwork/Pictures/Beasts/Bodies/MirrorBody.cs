using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mirror, and somebody who leans out of it.</summary>
internal sealed class MirrorBody(Beast beast, SKColor frame) : IBeastBody
{
    private static readonly SKColor Shadow = SKColor.Parse("241A44");

    private readonly SKColor gold = beast.ColourOf("pale", Gold);

    public float Foot => 62;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Along((P(side, 30, 40), 4), (P(side, 42, 72), 4)), gold.Mix(Dusk, 0.25f));
        layers.Add(Curves.Oval(1, -2, 46, 64), gold);
        for (int i = 0; i < 12; i++)
        {
            float way = i * MathF.Tau / 12;
            layers.Add(Curves.Oval(1 + MathF.Cos(way) * 42, -2 + MathF.Sin(way) * 60, 4.4f, 4.4f),
                i % 3 == 0 ? SKColor.Parse("B02838") : gold.Mix(SKColors.White, 0.3f), 0.8f);
        }

        layers.Add(Curves.Closed(P(-1, 16, -64), P(-1, 10, -78), P(1, 0, -84), P(1, 10, -78), P(1, 16, -64)), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Oval(1, -73, 4, 5), SKColor.Parse("B02838"), 0.8f);
        layers.Add(Curves.Oval(1, -2, 36.5f, 53.5f), frame.Mix(SKColor.Parse("9AD0F0"), 0.5f), 0.9f);
        foreach (var (x, wide) in (ReadOnlySpan<(float, float)>)[(-24, 7), (-10, 3), (18, 8)])
            layers.Tint(Polygon.Of([new(x + 26, -60), new(x + 26 + wide, -60), new(x - 26 + wide, 56), new(x - 26, 56)]), SKColors.White.Fade(0.3f));
        // Its shoulders, its head, and the hands that already hold the frame.
        layers.Tint(Curves.Closed(P(-1, 9, 12), P(1, 9, 12), P(1, 34, 24), P(1, 40, 70), P(-1, 40, 70), P(-1, 34, 24)), Shadow);
        layers.Add(Curves.Closed([.. Mirror((10, -32), (21, -24), (21, -4), (14, 13), (6, 19))]), Shadow.Mix(SKColors.White, 0.06f), 0.7f);
        foreach (float side in Sides)
        {
            for (int i = 0; i < 4; i++)
                layers.Add(Limb.Along(
                    (P(side, 34, 17 + i * 5.4f), 2.7f), (P(side, 49, 15 + i * 5.8f), 2.4f)), Shadow.Mix(SKColors.White, 0.1f), 0.8f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 9 + x, -9 + y), 4.8f, 1.6f, 3.3f, colour, 0.24f, beast.Glows);
        using var line = Brush.Solid(colour.Mix(SKColors.White, 0.5f)).Line(1.7f);
        using var smile = Curves.Open(P(-1, 12, 2), P(-1, 5, 9), P(1, 5, 9), P(1, 12, 2));
        canvas.DrawPath(smile, line);
    }
}
