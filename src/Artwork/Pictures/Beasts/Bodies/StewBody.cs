using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A cauldron whose stew has opinions.</summary>
internal sealed class StewBody(Beast beast, SKColor stew) : IBeastBody
{
    private static readonly SKColor Iron = SKColor.Parse("5A6074"), Bone = SKColor.Parse("F2E6CC");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 26, 44), 6), (P(side, 34, 66), 4)), Iron.Mix(Dusk, 0.3f));
            layers.Add(Tail.Along(
                (P(side, 44, -8), 3.4f), (P(side, 58, -6), 3.4f), (P(side, 58, 10), 3.4f), (P(side, 47, 14), 3.4f)), Iron.Mix(SKColors.White, 0.1f));
        }

        // It rises over the rim, eyes first.
        layers.Add(Curves.Closed(
            P(-1, 42, -16), P(-1, 40, -30), P(-1, 26, -40), P(-1, 22, -56), P(-1, 8, -60), P(1, 2, -48),
            P(1, 12, -58), P(1, 26, -52), P(1, 28, -38), P(1, 42, -28), P(1, 42, -14)), stew);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-34, -24, 5), (33, -22, 6), (2, -40, 4), (-48, -46, 4), (44, -52, 5), (36, -66, 3.4f), (-38, -62, 3),
        ])
        {
            layers.Add(Curves.Oval(x, y, size, size), stew.Mix(SKColors.White, 0.4f), 0.8f);
            layers.Tint(Curves.Oval(x - size * 0.3f, y - size * 0.3f, size * 0.34f, size * 0.34f), SKColors.White);
        }

        // A ladle, and what was in it.
        layers.Add(Limb.Along((new(24, -18), 2.4f), (new(62, -72), 2.2f)), SKColor.Parse("8A5A34"));
        layers.Add(Limb.Along((new(-30, -14), 3), (new(-52, -36), 3)), Bone);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-55, -35), (-51, -40)])
            layers.Add(Curves.Oval(x, y, 4.2f, 4.2f), Bone, 0.9f);
        layers.Add(Curves.Closed([.. Mirror((30, -10), (52, -6), (56, 16), (46, 42), (22, 56))]), Iron);
        layers.Tint(Curves.Closed(new(-44, 6), new(-34, 2), new(-38, 24), new(-24, 44), new(-36, 36)), SKColors.White.Fade(0.3f));
        layers.Add(Curves.Closed(
            P(-1, 54, -14), P(1, 0, -6), P(1, 54, -14), P(1, 55, -4), P(1, 0, 5), P(-1, 55, -4)), Iron.Mix(SKColors.White, 0.16f));
        foreach (var (x, length) in (ReadOnlySpan<(float, float)>)[(-30, 20), (-14, 32), (6, 18), (30, 26)])
            layers.Add(Tail.Along((new(x, -10), 5.4f), (new(x, length * 0.5f), 3.4f), (new(x, length), 4.6f)), stew, 0.8f);
        layers.Add(Curves.Closed(P(-1, 44, -16), P(1, 0, -10), P(1, 44, -16), P(1, 40, -8), P(1, 0, -3), P(-1, 40, -8)), stew, 0);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-14, -44, 7.6f), (17, -41, 6.6f)])
            BeastEye.Draw(
                canvas, (across, down) => new(x + across, y + down), size, 0, size * 0.86f,
                beast.Eyes, 0.3f, beast.Glows);
        using var line = Brush.Solid(stew.Mix(Dusk, 0.8f)).Line(1.8f);
        using var mouth = Curves.Open(new(-10, -25), new(1, -29), new(14, -24));
        canvas.DrawPath(mouth, line);
    }
}
