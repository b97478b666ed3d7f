using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Slime that has swallowed a few things, and would have room for more.</summary>
internal sealed class OozeBody(Beast beast, SKColor slime) : IBeastBody
{
    private static readonly SKColor Ink = SKColor.Parse("10220E"), Shade = SKColor.Parse("0E2A2A"), Bone = SKColor.Parse("EFE4C8");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((30, 44), (64, 46), (82, 60), (70, 72), (20, 74))]), slime.Mix(Shade, 0.25f));
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 30, 22), 13), (P(side, 54, 14), 10), (P(side, 64, -8), 8),
                (P(side, 58, -24), 7)), slime.Mix(Shade, side > 0 ? 0.16f : 0.06f));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(46, -34), (58, -42), (70, -33)])
                layers.Add(Limb.Along((P(side, 59, -22), 5), (P(side, x, y), 3.4f)), slime.Mix(SKColors.White, 0.06f), 0.9f);
        }

        layers.Add(Curves.Closed([.. Mirror((12, -58), (30, -48), (40, -18), (42, 10), (48, 36), (60, 56), (40, 68), (14, 66))]), slime);
        // Seen through it: bones, a coin, bubbles.
        layers.Tint(Limb.Along((new(-24, 40), 2.6f), (new(-6, 50), 2.6f)), Bone.Fade(0.6f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-26, 38), (-24, 43), (-5, 47), (-7, 53)])
            layers.Tint(Curves.Oval(x, y, 3.2f, 3.2f), Bone.Fade(0.6f));
        layers.Tint(Curves.Oval(24, 46, 7, 7), SKColor.Parse("F0C050").Fade(0.7f));
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 16; i++)
        {
            float size = 1.4f + 3.6f * chance.NextSingle(), x = chance.NextSingle() * 74 - 36, y = -46 + chance.NextSingle() * 104;
            layers.Tint(Curves.Oval(x, y, size, size), SKColors.White.Fade(0.2f));
            layers.Tint(Curves.Oval(x - size * 0.3f, y - size * 0.3f, size * 0.3f, size * 0.3f), SKColors.White.Fade(0.7f));
        }

        layers.Tint(
            Curves.Closed(new(-26, -40), new(-14, -52), new(-4, -52), new(-16, -42), new(-28, -16), new(-32, -20)), SKColors.White.Fade(0.5f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 15, 0).X, -18, 12, 11), 0.7f);
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[(-30, 2, 22), (-10, 34, 14), (30, 6, 18), (12, 36, 20)])
            layers.Add(Tail.Along(
                (new(x, y), 3), (new(x, y + length * 0.7f), 2.6f), (new(x, y + length), 4.4f)), slime.Mix(SKColors.White, 0.18f), 0.6f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F8E040"));
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            using var eye = Curves.Closed(
                P(side, 5, -14), P(side, 5, -14), P(side, 12, -26), P(side, 27, -30), P(side, 27, -30), P(side, 25, -14), P(side, 14, -8));
            Light.Glow(canvas, P(side, 16, -18), 20, colour.Fade(0.6f));
            using (var rim = Brush.Solid(Ink).Line(2.4f))
                canvas.DrawPath(eye, rim);
            using var shine = Brush.Radial(P(side, 16, 0).X, -17, 13, SKColors.White, colour, colour.Mix(SKColor.Parse("E04010"), 0.7f));
            canvas.DrawPath(eye, shine);
        }

        using var mouth = Curves.Closed(
            P(-1, 30, 0), P(-1, 30, 0), P(-1, 16, 8), P(1, 0, 5), P(1, 16, 8), P(1, 30, 0),
            P(1, 30, 0), P(1, 28, 22), P(1, 10, 32), P(-1, 10, 32), P(-1, 28, 22));
        using (var hole = Brush.Radial(1, 16, 30, SKColor.Parse("04140A"), SKColor.Parse("0E3A1C")))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        // Threads of slime between the lips.
        using (var thread = Brush.Solid(slime.Mix(SKColors.White, 0.2f)))
            foreach (var (x, wide) in (ReadOnlySpan<(float, float)>)[(-18, 5), (-4, 3.4f), (8, 5.4f), (20, 3.6f)])
                using (var strand = Curves.Closed(
                    new(x - wide, -4), new(x + wide, -4), new(x + wide * 0.2f, 16), new(x + wide, 40), new(x - wide, 40), new(x - wide * 0.2f, 16)))
                    canvas.DrawPath(strand, thread);
        canvas.Restore();
        using var edge = Brush.Solid(Ink).Line(1.8f);
        canvas.DrawPath(mouth, edge);
    }
}
