using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What is in the bottle has got out as far as its shoulders. Only the label is in the way.</summary>
internal sealed class BottleBody(Beast beast, SKColor brew) : IBeastBody
{
    private static readonly SKColor Paper = SKColor.Parse("F8E8C0"), Cork = SKColor.Parse("A8744A"), Honey = SKColor.Parse("F0A428"),
        Glass = SKColor.Parse("CFEFE4");

    public float Foot => 72;

    public void Add(Layers layers)
    {
        AddMonster(layers);
        layers.Add(Curves.Closed(
            P(-1, 14, -26), P(1, 14, -26), P(1, 14, -10), P(1, 46, 0), P(1, 54, 30), P(1, 49, 70),
            P(-1, 49, 70), P(-1, 54, 30), P(-1, 46, 0), P(-1, 14, -10)), Glass);
        layers.Tint(Curves.Closed(new(-60, 2), new(-30, -2), new(-14, -12), new(-12, -40), new(14, -40), new(16, -12), new(40, 1), new(60, 0),
            new(60, 84), new(-60, 84)), brew);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 24; i++)
        {
            float size = 1.4f + 3.4f * chance.NextSingle(), x = chance.NextSingle() * 84 - 41, y = 4 + chance.NextSingle() * 60;
            layers.Tint(Curves.Oval(x, y, size, size), SKColors.White.Fade(0.3f));
            layers.Tint(Curves.Oval(x - size * 0.3f, y - size * 0.3f, size * 0.3f, size * 0.3f), SKColors.White.Fade(0.8f));
        }

        layers.Tint(Curves.Closed(new(-43, 56), new(-46, 26), new(-40, 6), new(-28, -4), new(-36, 12), new(-39, 30), new(-38, 56)),
            SKColors.White.Fade(0.6f));
        layers.Add(Curves.Closed(P(-1, 18, -30), P(-1, 19, -20), P(1, 19, -20), P(1, 18, -30)), Glass.Mix(brew, 0.2f));
        AddLabel(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 15 + x, -58 + y), 8.6f, 2.4f, 6, beast.ColourOf("eyes", SKColor.Parse("F8E040")), 0.28f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2.8f);
        foreach (float side in Sides)
            canvas.DrawLine(P(side, 5, -66), P(side, 26, -72), line);
        using var mouth = Curves.Closed(P(-1, 18, -44), P(-1, 18, -44), P(1, 0, -40), P(1, 18, -44), P(1, 18, -44), P(1, 10, -34), P(-1, 10, -34));
        using (var dark = Brush.Solid(SKColor.Parse("2A0A1C")))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            foreach (float x in (ReadOnlySpan<float>)[-11, -4, 4, 11])
            {
                using var tooth = Polygon.Of([new(x - 2.4f, -46), new(x + 4.4f, -46), new(x + 1, -36.4f)]);
                canvas.DrawPath(tooth, white);
            }

        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.4f);
        canvas.DrawPath(mouth, rim);
    }

    /// <summary>The cork is still on its head.</summary>
    private void AddMonster(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((12, -84), (32, -78), (38, -60), (31, -40), (14, -26))]), brew);
        layers.Tint(Curves.Closed(new(-27, -56), new(-26, -70), new(-14, -78), new(-21, -66), new(-22, -54)), SKColors.White.Fade(0.5f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 15, 0).X, -57, 11, 9), 0.7f);
        layers.Add(Curves.Closed(new(-14, -78), new(-14, -78), new(-19, -94), new(-19, -94), new(10, -99), new(10, -99), new(12, -81), new(12, -81)),
            Cork);
        layers.Add(Tail.Along((new(-18, -93), 3.4f), (new(-4, -97), 4.2f), (new(10, -98), 3.4f)), Cork.Mix(SKColors.White, 0.2f), 0.8f);
        foreach (float side in Sides)
        {
            SKPoint hand = P(side, 57, -16);
            layers.Add(Tail.Along((P(side, 24, -38), 7), (P(side, 46, -42), 6.4f), (hand, 5.4f)), brew, joint: P(side, 22, -38));
            foreach (float x in (ReadOnlySpan<float>)[-9, 0, 9])
                layers.Add(Tail.Along((hand, 4.4f), (hand + new SKPoint(x, 8), 3.2f), (hand + new SKPoint(x * 1.2f, 18), 0.8f)), brew, 0.9f);
            layers.Add(Curves.Oval(hand.X, hand.Y + 1, 6.4f, 6), brew, 0);
        }
    }

    /// <summary>It says honey, and it stands by it.</summary>
    private static void AddLabel(Layers layers)
    {
        foreach (var (x, foot) in (ReadOnlySpan<(float, float)>)[(-12, -15), (13, 15)])
        {
            layers.Add(Limb.Along((new(x, 46), 2.8f), (new(x + foot * 0.1f, 67), 2.8f)), Paper.Mix(Dusk, 0.1f), 0.9f);
            layers.Add(Curves.Closed(new(x - 5, 65), new(x + 5, 65), new(x + 5 + foot * 0.3f, 74), new(x - 5 + foot * 0.3f, 74)), Red, 0.9f);
        }

        // Its arms are as wide as they go.
        layers.Add(Tail.Along((new(-30, 22), 3), (new(-46, 26), 2.8f), (new(-62, 18), 2.6f)), Paper.Mix(Dusk, 0.06f), 0.9f);
        layers.Add(Curves.Oval(-65, 16, 4.8f, 4.8f), Paper, 0.9f);
        layers.Add(Tail.Along((new(32, 22), 3), (new(50, 28), 2.8f), (new(66, 18), 2.6f)), Paper.Mix(Dusk, 0.06f), 0.9f);
        layers.Add(Limb.Along((new(66, 28), 1.7f), (new(74, -20), 1.4f)), Steel, 0.9f);
        foreach (float way in (ReadOnlySpan<float>)[-6, 0, 6])
            layers.Add(Limb.Along((new(74 + way * 0.2f, -18), 1.6f), (new(75 + way, -26), 1.4f), (new(77 + way, -38), 0.9f)), Steel, 0.8f);
        layers.Add(Curves.Oval(68, 16, 5, 5), Paper, 0.9f);
        layers.Add(Curves.Closed(new(-36, -6), new(-36, -6), new(0, -3), new(37, -8), new(37, -8), new(35, 20), new(38, 48), new(38, 48), new(2, 46),
            new(-35, 50), new(-35, 50), new(-33, 20)), Paper);
        layers.Cut(Curves.Open(new(-32, -2), new(-31, 45), new(-31, 45), new(2, 42), new(34, 44)), 0.8f, Honey.Mix(Wood, 0.4f));
        foreach (float x in (ReadOnlySpan<float>)[-11, 12])
        {
            layers.Add(Curves.Oval(x, 9, 6.4f, 6.8f), SKColors.White, 0.9f);
            layers.Tint(Curves.Oval(x + 0.6f, 9.6f, 2.8f, 3.2f), Ink);
            layers.Pen((new(x - 7, 1 + (x < 0 ? -2 : 4)), new(x, 0), new(x + 7, 1 + (x < 0 ? 4 : -2)), 2.4f));
        }

        // Its knees are less sure than its brows.
        layers.Pen((new(-7, 22), new(-3, 18), new(0, 21), 1.9f), (new(0, 21), new(4, 18), new(8, 22), 1.9f));
        layers.Add(Curves.Closed(new(26, 1), new(26, 1), new(30, 9), new(26, 13), new(22, 9)), SKColor.Parse("7CC4F0"), 0.8f);
        layers.Add(Curves.Closed(new(-11, 31), new(12, 30), new(15, 36), new(11, 44), new(-9, 44), new(-14, 37)), Honey, 0.9f);
        layers.Add(Polygon.Of([new(-11, 26), new(12, 25), new(12, 31), new(-11, 32)]), Cork, 0.8f);
    }
}
