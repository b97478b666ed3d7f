using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A tooth that fell out in a fight, and won it. It stands on the head that it used to live in.</summary>
internal sealed class ToothBody(Beast beast, SKColor enamel) : IBeastBody
{
    private const float Floor = 104;

    private static readonly SKColor Glove = SKColor.Parse("C8303C"), Skin = SKColor.Parse("E8A888"),
        Bruise = SKColor.Parse("7A5AA8");

    private static readonly SKMatrix Stand = SKMatrix.CreateTranslation(1, -44).PreConcat(SKMatrix.CreateRotationDegrees(-5))
        .PreConcat(SKMatrix.CreateScale(0.86f, 0.86f));

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        AddLoser(layers);
        using var moved = layers.Transform(Stand);
        AddTooth(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Stand);
        var colour = beast.ColourOf("eyes", SKColor.Parse("7A4A2A"));
        BeastEye.Draw(canvas, (x, y) => P(-1, 14 + x, -14 + y), 7.4f, 2, 5.4f, colour, 0.5f, beast.Glows);
        BeastEye.Draw(canvas, (x, y) => P(1, 15 + x, -13 + y), 6.6f, 1.4f, 2.6f, colour, 0.5f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(2.4f);
        canvas.DrawLine(P(-1, 5, -21), P(-1, 23, -28), line);
        canvas.DrawLine(P(1, 6, -20), P(1, 23, -24), line);
        using var grin = Curves.Closed(new(-14, 4), new(-14, 4), new(0, 7), new(19, 0), new(19, 0), new(14, 12), new(0, 15), new(-10, 12));
        using (var white = Brush.Solid(SKColors.White))
            canvas.DrawPath(grin, white);
        using var rim = Brush.Solid(Ink).Line(1.5f);
        canvas.DrawPath(grin, rim);
        foreach (float x in (ReadOnlySpan<float>)[-5, 3, 11])
            canvas.DrawLine(x, 5, x, 14, rim);
    }

    private void AddTooth(Layers layers)
    {
        // Its roots are legs.
        foreach (float side in Sides)
            layers.Add(Tail.Along(
                (P(side, 18, 24), 18), (P(side, 24, 46), 13), (P(side, 24, 66), 8),
                (P(side, 30, 78), 4)), enamel.Mix(Dusk, side > 0 ? 0.2f : 0.1f));
        AddGlove(layers, [new(-36, 8), new(-62, 0), new(-58, -32)], new(-58, -46), 0);
        // The other one has the corner.
        SKPoint[] chip = [new(25, -53), new(25, -53), new(23, -44), new(23, -44), new(33, -42), new(33, -42), new(33, -32), new(33, -32)];
        layers.Add(Curves.Closed([
            P(-1, 42, -10), P(-1, 44, -42), P(-1, 26, -56), P(1, 0, -44), P(1, 14, -54), .. chip, new(44, -28), new(44, -28),
            P(1, 42, -10), P(1, 40, 22), P(1, 26, 40), P(1, 0, 34), P(-1, 26, 40), P(-1, 40, 22),
        ]), enamel);
        layers.Tint(Curves.Closed([.. chip, new(44, -28), new(44, -28), new(36, -24), new(28, -34), new(18, -40)]), enamel.Mix(Dusk, 0.3f));
        layers.Tint(
            Curves.Closed(new(-36, -14), new(-34, -40), new(-20, -48), new(-26, -34), new(-28, -10), new(-28, 14)), SKColors.White.Fade(0.75f));
        // The champion's belt.
        layers.Trim(Curves.Open(new(-48, 16), new(-20, 25), new(1, 27), new(22, 25), new(50, 16)), 10, Red, Gold);
        // One eye is blue, and a plaster holds the rest.
        layers.Tint(Curves.Oval(16, -14, 13, 12), Bruise.Fade(0.6f));
        Belongings.AddPlaster(layers, new(-20, -36), -28, 1.6f);
        layers.Add(Curves.Oval(1, 28, 14, 11.4f), Gold);
        layers.Polish(0.6f);
        layers.Add(Light.Star(new(1, 28), 7.6f, 3.4f, 5), Gold.Mix(SKColors.White, 0.5f), 0.8f);
        AddGlove(layers, [new(38, 8), new(58, 20), new(58, 2)], new(57, -12), 8);
    }

    /// <param name="arm">From its shoulder to the wrist.</param>
    private void AddGlove(Layers layers, SKPoint[] arm, SKPoint middle, float turn)
    {
        layers.Add(Tail.Along((arm[0], 4.8f), (arm[1], 4.4f), (arm[2], 4.2f)), enamel.Mix(Dusk, 0.08f), joint: arm[0]);
        using var moved = layers.Move(middle, turn);
        layers.Add(Curves.Closed(new(-14, 2), new(-10, -14), new(6, -16), new(15, -3), new(9, 11), new(-9, 11)), Glove);
        layers.Add(Curves.Oval(-10, 0, 5.4f, 7), Glove.Mix(SKColors.White, 0.12f), 0.9f);
        layers.Add(Polygon.Of([new(-10, 9), new(9, 9), new(8, 16), new(-9, 16)]), SKColor.Parse("F2ECE6"), 0.9f);
    }

    /// <summary>His chin is on the counter, and will stay there for a while.</summary>
    private static void AddLoser(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 58, 44), 9, 13), Skin.Mix(Dusk, 0.06f));
            layers.Cut(Curves.Open(P(side, 61, 37), P(side, 55, 42), P(side, 61, 50)), 1.1f);
        }

        layers.Add(Curves.Closed([.. Mirror((26, 12), (50, 18), (58, 36), (60, 62), (46, 86))]), Skin);
        layers.Tint(Curves.Oval(-25, 34, 17, 11), Bruise.Fade(0.75f));
        layers.Bloom(new(-44, 52), 12, 9, Red.Fade(0.4f));
        layers.Bloom(new(46, 52), 12, 9, Red.Fade(0.4f));
        // What is left of his hair.
        foreach (float side in Sides)
            layers.Add(Curves.Closed([P(side, 50, 18), .. Fur.Tufts(P(side, 66, 22), P(side, 64, 40), 3, side * 5), P(side, 55, 40)]),
                SKColor.Parse("A8502C"));
        // One eye is shut, the other one goes round.
        layers.Pen((new(-35, 34), new(-25, 39), new(-14, 34), 3));
        layers.Add(Curves.Oval(26, 33, 12, 12), SKColors.White);
        layers.Cut(Spiral(new(26, 33), 9.6f), 1.7f);
        layers.Pen((new(-38, 23), new(-26, 21), new(-12, 26), 4), (new(13, 20), new(27, 14), new(41, 22), 4));
        layers.Add(Curves.Closed(new(-9, 34), new(1, 29), new(12, 34), new(14, 43), new(1, 47), new(-11, 43)), Skin.Mix(Red, 0.45f));
        AddGap(layers);
        // A counter, with his hands on it.
        layers.Add(Polygon.Of([new(-72, 88), new(74, 88), new(74, Floor), new(-72, Floor)]), Wood.Mix(Dusk, 0.25f));
        layers.Add(Polygon.Of([new(-80, 79), new(82, 79), new(82, 90), new(-80, 90)]), Wood.Mix(SKColors.White, 0.1f));
        foreach (float side in Sides)
        {
            for (int i = 0; i < 4; i++)
                layers.Add(Limb.Along((P(side, 54 + i * 6.4f, 78), 3.8f), (P(side, 53 + i * 6.6f, 85), 3.4f)), Skin, 0.9f);
        }
    }

    /// <summary>Anybody can see where the winner comes from.</summary>
    private static void AddGap(Layers layers)
    {
        layers.Add(Curves.Closed(new(-36, 51), new(-36, 51), new(0, 48), new(38, 51), new(38, 51), new(32, 70), new(0, 74), new(-30, 70)),
            SKColor.Parse("4A1020"));
        layers.Tint(Curves.Oval(2, 72, 17, 7), SKColor.Parse("D8606A"));
        for (int i = 0; i < 6; i++)
        {
            if (i != 1)
            {
                float x = -25 + i * 10.6f;
                layers.Tint(Polygon.Of([new(x - 5, 46), new(x + 4.6f, 46), new(x + 4.2f, 60), new(x - 4.6f, 60)]), Linen.Mix(SKColors.White, 0.4f));
            }
        }
    }

    private static SKPath Spiral(SKPoint middle, float radius) =>
        Curves.Open([.. Enumerable.Range(0, 15).Select(i => Limb.From(middle, i * 60, radius * i / 14))]);
}
