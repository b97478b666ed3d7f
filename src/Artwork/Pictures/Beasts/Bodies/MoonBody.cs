using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// A moon that came down as a clock on two feet: its face on the dial, a pendulum in the case, and the hammer for the bell in its hand.
/// </summary>
internal sealed class MoonBody(Beast beast, SKColor stone) : IBeastBody
{
    /// <summary>Of a dial, which has one more than others.</summary>
    private const int Hours = 13;

    private const float Dial = 44;

    private static readonly SKColor Night = SKColor.Parse("3A2C5E"), Cloak = SKColor.Parse("2C2450"), Case = SKColor.Parse("7A3B2C");

    private static readonly SKPoint Centre = new(1, -15);

    /// <summary>Of the face, which is painted with a radius of 58.</summary>
    private static readonly SKMatrix Face = SKMatrix.CreateTranslation(Centre.X - 0.6f, Centre.Y).PreConcat(SKMatrix.CreateScale(0.55f, 0.55f));

    public float Foot => 62;

    public (float Left, float Right) Core => (-62, 62);

    public void Add(Layers layers)
    {
        AddCloak(layers);
        AddCase(layers);
        AddDial(layers);
        using (layers.Transform(Face))
            AddFace(layers);
        AddArms(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Face);
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 19 + x, -10 + y), 10.5f, 3, 6.4f, beast.ColourOf("eyes", SKColor.Parse("F03818")), 0.2f, beast.Glows);
        DrawGrin(canvas);
    }

    private static void DrawGrin(SKCanvas canvas)
    {
        using var mouth = Curves.Closed(
            new(-36, 14), new(-36, 14), new(-18, 27), new(2, 29), new(22, 26), new(38, 12), new(38, 12), new(30, 36), new(2, 45), new(-26, 37));
        using (var hole = Brush.Solid(SKColor.Parse("2A0818")))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = -5; i <= 5; i++)
        {
            teeth.AddPoly([new(i * 6.4f - 2, 14), new(i * 6.4f + 4, 14), new(i * 6.2f + 1, 36 - i * i * 0.5f)], true);
            teeth.AddPoly([new(i * 6.4f - 5.2f, 52), new(i * 6.4f + 0.8f, 52), new(i * 6.2f - 2.2f, 36 - i * i * 0.35f)], true);
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(2);
        canvas.DrawPath(mouth, rim);
    }

    /// <summary>A place on the dial, by the hour.</summary>
    private static SKPoint Mark(int hour, float distance) => Light.Around(Centre, distance, hour * MathF.Tau / Hours);

    private void AddCloak(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-20, 10), new(-44, 20), new(-60, 46), new(-64, 90), new(-78, 126), new(-78, 126), new(78, 126), new(78, 126), new(64, 90),
            new(60, 46), new(44, 20), new(20, 10)), Cloak);
        foreach (float side in Sides)
            layers.Fold((P(side, 30, 24), P(side, 40, 80), P(side, 46, 126), 6), (P(side, 44, 60), P(side, 58, 100), P(side, 66, 126), 6));
        layers.Strew(beast.Seed, 34, new(-70, 36, 70, 124), SKColor.Parse("FFE9A8"));
    }

    /// <summary>Behind its glass the pendulum swings.</summary>
    private static void AddCase(Layers layers)
    {
        layers.Add(Polygon.Of([new(-24, 20), new(24, 20), new(28, 126), new(-28, 126)]), Case);
        layers.Polish(0.4f);
        layers.Add(Curves.Closed(new(-15, 112), new(-15, 112), new(-15, 40), new(-9, 30), new(9, 30), new(15, 40), new(15, 112), new(15, 112)),
            Gold);
        layers.Add(Curves.Closed(new(-12, 109), new(-12, 109), new(-12, 42), new(-7, 34), new(7, 34), new(12, 42), new(12, 109), new(12, 109)),
            SKColor.Parse("1C1430"), 0.7f);
        layers.Add(Limb.Along((new(0, 30), 1.1f), (new(-5, 84), 1.1f)), Gold, 0.7f);
        layers.Add(Curves.Oval(-5.4f, 90, 8, 8), Gold, 0.9f);
        layers.Polish(0.7f);
        layers.Add(Limb.Along((new(7, 60), 2.6f), (new(7, 74), 2.6f)), Gold, 0.8f);
        layers.Tint(Polygon.Of([new(4, 66), new(10, 66), new(10, 68), new(4, 68)]), Ink);
    }

    private static void AddDial(Layers layers)
    {
        AddHood(layers);
        layers.Add(Curves.Oval(Centre, Dial, Dial), Gold);
        layers.Polish(0.5f);
        layers.Add(Curves.Oval(Centre, Dial - 3.4f, Dial - 3.4f), SKColor.Parse("F4E6C4"), 0.8f);
        for (int hour = 1; hour < Hours; hour++)
            layers.Add(Limb.Along((Mark(hour, Dial - 5.4f), 1.2f), (Mark(hour, Dial - 10), 1.2f)), Ink, 0);
        // The hour that no other clock has.
        layers.Add(Light.Star(Mark(0, Dial - 6), 6, 3, 4), SKColor.Parse("F04030"), 0.8f);
        layers.AddGlow(Mark(0, Dial - 6), 15, SKColor.Parse("FF5030"));
    }

    /// <summary>The top of the case, under a gable whose ends curl towards each other.</summary>
    private static void AddHood(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(1, -64), new(-8, -72), new(-10, -84), new(-3, -93), new(-3, -93), new(-4, -80), new(5, -76), new(13, -82), new(13, -82),
            new(11, -70)), Gold);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 56, -56), P(side, 56, -56), P(side, 50, -68), P(side, 36, -72), P(side, 28, -86), P(side, 16, -88), P(side, 13, -78),
                P(side, 18, -70), P(side, 12, -56), P(side, 12, -56)), Case.Mix(SKColors.White, 0.08f));
            layers.Add(Curves.Oval(P(side, 20, -79), 4, 4), Gold, 0.8f);
        }

        layers.Add(Polygon.Of([new(-51, -60), new(53, -60), new(53, 33), new(-51, 33)]), Case);
        layers.Polish(0.4f);
        foreach (float y in (ReadOnlySpan<float>)[-60, 28])
            layers.Add(Polygon.Of([new(-55, y - 3), new(57, y - 3), new(57, y + 4), new(-55, y + 4)]), Gold.Mix(Dusk, 0.12f));
        foreach (float side in Sides)
            foreach (float y in (ReadOnlySpan<float>)[-49, 17])
                layers.Add(Light.Star(P(side, 42, y), 6, 2.6f, 4), Gold, 0.7f);
    }

    private void AddFace(Layers layers)
    {
        layers.Add(Curves.Oval(1, 0, 58, 58), stone, 2);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-38, -24, 8), (-22, -44, 6), (-47, 0, 5), (-38, 34, 6), (4, -46, 7), (-6, 51, 4), (28, -40, 8), (48, -8, 6), (44, 28, 7),
        ])
        {
            layers.Tint(Curves.Oval(x, y, size, size * 0.9f), stone.Mix(Dusk, 0.3f));
            layers.Tint(Curves.Oval(x + 1.4f, y + 1.6f, size * 0.78f, size * 0.68f), stone.Mix(Dusk, 0.14f));
        }

        // The shadow's edge runs over brow, nose and chin.
        layers.Tint(Curves.Closed(
            new(8, -64), new(16, -40), new(7, -20), new(7, -20), new(18, 0), new(10, 12), new(10, 12),
            new(16, 26), new(8, 44), new(14, 64), new(80, 64), new(80, -64)), Night.Fade(0.82f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(side * 19, -11, 15, 11), 0.7f);
        layers.Add(Curves.Closed(
            new(-3, -16), new(3, -16), new(7, 2), new(17, 11), new(12, 18), new(0, 17), new(-6, 12), new(-3, 2)), stone.Mix(Dusk, 0.14f), 1.2f);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 4, -14), P(side, 4, -14), P(side, 14, -27), P(side, 38, -34), P(side, 38, -34), P(side, 32, -21), P(side, 16, -20)),
                side > 0 ? Night.Mix(SKColors.White, 0.1f) : stone.Mix(Dusk, 0.42f), 1.4f);
    }

    /// <summary>One lets a watch hang where everybody sees it, the other is about to strike.</summary>
    private void AddArms(Layers layers)
    {
        var glove = stone.Mix(SKColors.White, 0.2f);
        foreach (var (side, elbow, wrist, palm) in (ReadOnlySpan<(float, SKPoint, SKPoint, SKPoint)>)[
            (-1, new(-64, 66), new(-48, 50), new(-43, 43)), (1, new(64, 64), new(52, 40), new(50, 32)),
        ])
        {
            Regalia.AddSleeve(layers, Cloak, new(side * 42, 38), elbow, wrist);
            if (side > 0)
                AddHammer(layers, palm);
            else if (beast.Held is { } thing)
                layers.AddFigure(thing, SKRect.Create(palm.X - 17, palm.Y - 2, 34, 46), 0, Tone.Find("gold")!);
            Fist.Add(layers, wrist, palm, side > 0 ? -80 : -100, Limb.Direction(wrist, palm), 1.05f, glove);
        }
    }

    private static void AddHammer(Layers layers, SKPoint palm)
    {
        using var moved = layers.Move(palm, 14);
        layers.Add(Limb.Along((new(0, 16), 2), (new(0, -34), 2)), Wood);
        layers.Add(Curves.Closed(
            new(-15, -44), new(-15, -44), new(-11, -47), new(11, -47), new(15, -44), new(15, -44), new(15, -30), new(15, -30), new(11, -27),
            new(-11, -27),
            new(-15, -30), new(-15, -30)), Gold);
        layers.Polish(0.7f);
    }
}
