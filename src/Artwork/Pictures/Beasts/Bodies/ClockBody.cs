using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>
/// A tall clock that came down from its landing: its hands are its brows, a pendulum is in its case, and the hammer for the bell in its hand.
/// </summary>
internal sealed class ClockBody(Beast beast, SKColor steel) : IBeastBody
{
    /// <summary>Of a dial, which has one more than others.</summary>
    private const int Hours = 13;

    private const float Dial = 44;

    private static readonly SKColor Cloak = SKColor.Parse("2C2450"), Case = SKColor.Parse("7A3B2C"), Face = SKColor.Parse("F4E6C4");

    private static readonly SKPoint Centre = new(1, -15);

    public float Foot => 62;

    public (float Left, float Right) Core => (-62, 62);

    public void Add(Layers layers)
    {
        AddCloak(layers);
        AddCase(layers);
        AddDial(layers);
        AddArms(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 15 + x, -11 + y), 6.6f, 1.2f, 3.6f, beast.Eyes, 0.3f, beast.Glows);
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
        layers.Add(Curves.Oval(Centre, Dial - 3.4f, Dial - 3.4f), Face, 0.8f);
        for (int hour = 1; hour <= Hours; hour++)
            AddNumber(layers, hour);
        // It is wound up where others have dimples.
        layers.Cut(Curves.Open(new(-13, 3), new(2, 13), new(17, 0)), 1.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-14, 2), (18, -1)])
        {
            layers.Add(Curves.Oval(x, y, 2.8f, 2.8f), Gold, 0.7f);
            layers.Tint(Curves.Oval(x, y, 1.2f, 1.2f), Ink);
        }

        foreach (var (way, length) in (ReadOnlySpan<(float, float)>)[(213, 26), (-35, 31)])
        {
            SKPoint At(float along, float aside) => Limb.From(Limb.From(Centre, way, along), way + 90, aside);
            layers.Add(Curves.Closed(
                At(0, -1.6f), At(length * 0.5f, -1.8f), At(length * 0.66f, -4.4f), At(length, 0), At(length, 0), At(length * 0.66f, 4.4f),
                At(length * 0.5f, 1.8f), At(0, 1.6f)), Ink.Mix(Steel, 0.16f), 0.8f);
        }

        layers.Add(Curves.Oval(Centre, 4.4f, 4.4f), Gold);
        layers.Polish(0.6f);
    }

    /// <summary>In Roman numerals, the last in red: no other clock has that hour.</summary>
    private static void AddNumber(Layers layers, int hour)
    {
        string[] numbers = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII", "XIII"];
        // A boss is mirrored, and letters would be too.
        string number = layers.IsFramed ? numbers[hour - 1] : "I";
        using var moved = layers.Move(Mark(hour, Dial - 9), hour * 360f / Hours);
        const float Half = 3.6f;
        float left = number.Sum(WidthOf) / -2;
        var lines = new List<SKPath>();
        foreach (char letter in number)
        {
            float right = left + WidthOf(letter) - 0.8f, middle = (left + right) / 2;
            lines.AddRange(letter switch
            {
                'I' => [Curves.Open(new(middle, -Half), new(middle, Half))],
                'V' => [Curves.Open(new(left, -Half), new(middle, Half)), Curves.Open(new(middle, Half), new(right, -Half))],
                _ => (SKPath[])[Curves.Open(new(left, -Half), new(right, Half)), Curves.Open(new(left, Half), new(right, -Half))],
            });
            left = right + 0.8f;
        }

        layers.Cut(lines, 1.1f, hour == Hours ? Red : Ink);

        static float WidthOf(char letter) => letter == 'I' ? 2.2f : 4.6f;
    }

    /// <summary>The top of the case, under a gable whose ends curl towards each other.</summary>
    private static void AddHood(Layers layers)
    {
        layers.Add(Curves.Oval(1, -66, 3.4f, 3.4f), Gold.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed(
            new(-13, -68), new(-13, -68), new(-8, -74), new(-7, -88), new(1, -92), new(9, -88), new(10, -74), new(15, -68), new(15, -68)), Gold);
        layers.Polish(0.5f);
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
        {
            foreach (float y in (ReadOnlySpan<float>)[-49, 17])
                layers.Add(Light.Star(P(side, 42, y), 6, 2.6f, 4), Gold, 0.7f);
        }
    }

    /// <summary>One lets a watch hang where everybody sees it, the other is about to strike.</summary>
    private void AddArms(Layers layers)
    {
        var glove = steel.Mix(SKColors.White, 0.2f);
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
            new(-11, -27), new(-15, -30), new(-15, -30)), Gold);
        layers.Polish(0.7f);
    }
}
