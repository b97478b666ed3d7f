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
            layers.Dent(Curves.Oval(P(side, 15, -57), 11, 9), 0.7f);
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

    /// <summary>Who wrote it was brave, and quick.</summary>
    private static void AddLabel(Layers layers)
    {
        layers.Add(Curves.Closed(new(-36, -2), new(-36, -2), new(0, 1), new(37, -4), new(37, -4), new(35, 24), new(38, 52), new(38, 52), new(2, 50),
            new(-35, 54), new(-35, 54), new(-33, 24)), Paper);
        layers.Cut(Curves.Open(new(-32, 2), new(-31, 49), new(-31, 49), new(2, 46), new(34, 48)), 0.8f, Honey.Mix(Wood, 0.4f));
        layers.Add(Curves.Closed(new(-14, 14), new(16, 13), new(24, 26), new(17, 42), new(-14, 43), new(-22, 28)), Honey);
        layers.Add(Polygon.Of([new(-16, 7), new(18, 6), new(18, 14), new(-16, 15)]), Cork, 0.9f);
        // It runs over.
        layers.Add(Tail.Along((new(-8, 12), 4), (new(-8, 22), 3), (new(-8, 28), 3.8f)), Honey.Mix(SKColors.White, 0.45f), 0.8f);
        AddBee(layers, new(24, 12));
    }

    private static void AddBee(Layers layers, SKPoint middle)
    {
        foreach (float x in (ReadOnlySpan<float>)[-1, 4])
            layers.Add(Curves.Oval(middle.X + x, middle.Y - 7, 3, 4.6f), SKColors.White, 0.8f);
        layers.Add(Curves.Oval(middle, 7.4f, 5), SKColor.Parse("F8C83C"), 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-1, 3])
            layers.Tint(Polygon.Of([new(middle.X + x, middle.Y - 6), new(middle.X + x + 2, middle.Y - 6), new(middle.X + x + 2, middle.Y + 6),
                new(middle.X + x, middle.Y + 6)]), Ink);
    }
}
