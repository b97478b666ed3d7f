using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A painted egg in a general's hat. It has three faces, a plan, and no two opinions that go together.</summary>
internal sealed class EggBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Yellow = SKColor.Parse("F0B840"), Glove = SKColor.Parse("FFFAF0"), Sleeve = SKColor.Parse("34508C"),
        Paper = SKColor.Parse("FFF4DC");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("FFF0DC"));
    private readonly SKColor dark = beast.ColourOf("dark", SKColor.Parse("4F9AD8"));

    public float Foot => 84;

    public (float Left, float Right) Core => (-70, 98);

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-16, -70), new(18, -70), new(44, -34), new(54, 10), new(46, 50),
            new(20, 70), new(-18, 70), new(-44, 50), new(-52, 10), new(-42, -34)), own);
        foreach (var (y, high, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(-46, 5, Yellow), (-14, 26, pale), (24, 26, dark)])
        {
            SKPoint[] upper = Wave(y - high / 2), lower = [.. Wave(y + high / 2).Reverse()];
            layers.Tint(Polygon.Of([.. upper, .. lower]), colour);
            layers.Cut(Curves.Open(upper), 1, Dusk.Fade(0.5f));
            layers.Cut(Curves.Open(lower), 1, Dusk.Fade(0.5f));
        }

        for (int i = -3; i <= 3; i++)
        {
            layers.Tint(Curves.Oval(i * 16 + 1, 51 + i * i * -0.5f, 4, 4), Yellow);
            layers.Tint(Curves.Oval(i * 13 + 1, -34 + i * i * -0.4f, 2.6f, 2.6f), pale);
        }

        layers.Tint(Curves.Closed(new(-38, -20), new(-24, -50), new(-16, -52), new(-30, -20), new(-42, 14), new(-46, 12)), SKColors.White.Fade(0.3f));
        AddFace(layers, new(-18, -19), 1.06f, new(1.4f, -0.6f), worry: 1);
        layers.Pen((new(-25, -3), new(-20, -6), new(-15, -3), 2.6f), (new(-15, -3), new(-12, -1), new(-9, -4), 2.4f));
        AddFace(layers, new(27, -17), 0.96f, new(1.8f, 0.4f), worry: -1);
        layers.Add(Curves.Closed(new(20, -6), new(27, -9), new(36, -6), new(33, 4), new(24, 4)), SKColor.Parse("6A1828"), 0.9f);
        layers.Tint(Curves.Oval(28, 3, 4, 2.4f), SKColor.Parse("FF8AA0"));
        AddFace(layers, new(4, 21), 1.2f, new(-1.6f, -2), worry: -0.5f);
        layers.Pen((new(-8, 37), new(4, 33), new(17, 38), 3.4f));
        AddHat(layers);
        AddArm(layers, new(-44, 26), new(-66, 30), new(-68, 8), new(-64, -8));
        AddHand(layers, new(-64, -14), -90, 1);
        AddPlan(layers, new(74, -6));
        AddArm(layers, new(46, 26), new(64, 46), new(88, 44), new(94, 34));
        AddHand(layers, new(94, 25), -110, 4);
        AddNest(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
    }

    /// <param name="look">Where the eyes look.</param>
    /// <param name="worry">Above 0 the inner ends of the brows go up, below it down.</param>
    private static void AddFace(Layers layers, SKPoint middle, float size, SKPoint look, float worry)
    {
        foreach (float side in Sides)
        {
            var at = new SKPoint(middle.X + side * 7.4f * size, middle.Y);
            layers.Add(Curves.Oval(at, 6.4f * size, 7.4f * size), SKColors.White, 1.1f);
            layers.Tint(Curves.Oval(at.X + look.X * size, at.Y + look.Y * size, 3.3f * size, 3.9f * size), Ink);
            layers.Tint(Curves.Oval(at.X + (look.X - 1.2f) * size, at.Y + (look.Y - 1.6f) * size, 1.1f * size, 1.2f * size), SKColors.White);
            layers.Pen((new(at.X - side * 6 * size, at.Y - (9 + worry * 2.6f) * size), new(at.X, at.Y - 11 * size),
                new(at.X + side * 7 * size, at.Y - (9 - worry * 2.6f) * size), 3 * size));
        }
    }

    private static void AddHat(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-47, -50), new(-47, -50), new(-34, -76), new(-12, -94), new(14, -94), new(36, -76), new(49, -50), new(49, -50), new(24, -60),
            new(1, -63), new(-22, -60)), Sleeve);
        layers.Trim(Curves.Open(new(-49, -51), new(-34, -77), new(-12, -94), new(14, -94), new(36, -77), new(51, -51)), 5, Yellow);
        foreach (var (radius, colour) in (ReadOnlySpan<(float, string)>)[(9, "F4F0FF"), (6, "D8324C"), (2.8f, "F0B840")])
            layers.Add(Curves.Oval(1, -74, radius, radius), SKColor.Parse(colour), 0.8f);
    }

    private static void AddArm(Layers layers, SKPoint from, SKPoint over, SKPoint on, SKPoint hand) =>
        layers.Add(Tail.Along((from, 4.6f), (over, 4.6f), (on, 4.6f), (hand, 4.4f)), Sleeve);

    /// <param name="fingers">How many are stretched out.</param>
    private static void AddHand(Layers layers, SKPoint palm, float way, int fingers)
    {
        for (int i = 0; i < fingers; i++)
        {
            var root = Limb.From(palm, way + 90, i * 4.6f - 7);
            layers.Add(Limb.Along((root, 3), (Limb.From(root, way, fingers == 1 ? 18 : 10 - Math.Abs(i - 1) * 1.4f), 2.7f)), Glove, 0.9f);
        }

        layers.Add(Curves.Oval(palm, 8.4f, 8.4f), Glove, 0.9f);
    }

    /// <summary>From an egg to a king.</summary>
    private void AddPlan(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => new(middle.X + x + y * 0.08f, middle.Y + y - x * 0.08f);
        layers.Add(Polygon.Of([At(-25, -36), At(25, -36), At(25, 34), At(-25, 34)]), Paper);
        layers.Add(Curves.Closed(At(-7, 24), At(-10, 15), At(-4, 4), At(4, 4), At(10, 15), At(7, 24)), own, 0.9f);
        layers.Cut(Curves.Open(At(0, 0), At(0, -9)), 3, Sleeve);
        layers.Add(Polygon.Of([At(-7, -5), At(0, -13), At(7, -5)]), Sleeve, 0);
        layers.Add(Polygon.Of([At(-15, -15), At(-18, -31), At(-8, -24), At(0, -34), At(8, -24), At(18, -31), At(15, -15)]), Yellow, 0.9f);
    }

    /// <summary>Of straw.</summary>
    private static void AddNest(Layers layers)
    {
        if (layers.IsFramed)
            Countryside.AddHill(layers, 74, 200, SKColor.Parse("3E7A46"));

        var chance = new Random(5);
        for (int i = 0; i < 16; i++)
        {
            var at = new SKPoint((i < 8 ? -62 : 64) + chance.NextSingle() * 8 - 4, 56 + i % 8 * 3);
            layers.Add(Limb.Along((at, 1.8f), (Limb.From(at, (i < 8 ? 180 : 0) + (chance.NextSingle() - 0.5f) * 60, 15), 0.8f)), Straw, 0.8f);
        }

        layers.Add(Curves.Closed(
            new(-72, 52), new(-40, 61), new(1, 64), new(42, 61), new(74, 52), new(72, 72), new(46, 85), new(1, 88), new(-44, 85), new(-70, 72)),
            Straw.Mix(Dusk, 0.08f));
        Fur.Lay(layers, 5, 170, 20, at => (new SKPoint(at.NextSingle() * 140 - 70, 55 + at.NextSingle() * 30), at.NextSingle() * 44 - 22), 2.4f);
    }

    private static SKPoint[] Wave(float y) => [.. Enumerable.Range(0, 25).Select(i => new SKPoint(-60 + i * 5, y + MathF.Sin(i * 0.9f) * 2.4f))];
}
