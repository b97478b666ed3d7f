using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A bird on its feet, looking to the right: a songbird with a hooked beak, or a duck.</summary>
internal sealed class BirdBody(Beast beast, string kind, SKColor coat) : IBeastBody
{
    private static readonly SKColor Orange = SKColor.Parse("F0962E");

    private readonly bool isDuck = kind == "duck";
    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));

    public float Foot => isDuck ? 58 : 84;

    public void Add(Layers layers)
    {
        if (!isDuck)
            AddBranch(layers);
        AddTailFeathers(layers);
        foreach (float x in (ReadOnlySpan<float>)[12, -6])
        {
            layers.Add(Tail.Along((new(x - 2, 36), 3), (new(x, 48), 2), (new(x + 1, 58), 1.8f)), isDuck ? Orange : SKColor.Parse("8A6A5A"), 0.9f);
            layers.Add(isDuck
                ? Curves.Closed(new(x - 2, 55), new(x + 4, 55), new(x + 18, 62), new(x + 18, 62), new(x - 6, 63))
                : Tail.Along(
                    (new(x - 8, 61), 1), (new(x + 1, 58.5f), 1.8f), (new(x + 12, 61), 0.9f)), isDuck ? Orange : SKColor.Parse("8A6A5A"), 0.9f);
        }

        layers.Add(Curves.Closed(
            new(6, -36), new(22, -42), new(36, -34), new(37, -20), new(30, -8), new(34, 10), new(28, 30), new(10, 42),
            new(-14, 41), new(-34, 28), new(-44, 8), new(-44, 8), new(-26, 0), new(-8, -8), new(2, -20)), coat);
        layers.Tint(Curves.Closed(new(40, -12), new(26, -6), new(18, 8), new(6, 22), new(-30, 28), new(-20, 50), new(40, 50)), pale);
        if (isDuck)
        {
            layers.Tint(Curves.Closed(new(-4, -50), new(44, -50), new(44, -12), new(24, -9), new(4, -12)), dark);
            layers.Tint(Curves.Closed(new(-4, -13), new(10, -12), new(24, -9), new(44, -13), new(44, -8), new(24, -4), new(-4, -8)), SKColors.White);
        }
        else
            layers.Tint(Curves.Closed(new(2, -26), new(14, -32), new(28, -32), new(44, -28), new(44, -23), new(26, -20), new(12, -20)), dark);

        Fur.Lay(layers, beast.Seed, 70, 8, chance => (new SKPoint(-30 + chance.NextSingle() * 64, -34 + chance.NextSingle() * 72), 150), 0.8f);
        layers.Tint(Curves.Closed(new(10, -10), new(28, -12), new(36, -4), new(20, 2), new(4, 0)), Dusk.Fade(0.25f));
        AddWing(layers);
        layers.Dent(Curves.Oval(24, -27, 6, 6), 0.6f);
        if (isDuck)
        {
            layers.Add(Curves.Closed(
                new(32, -24), new(42, -22), new(56, -20), new(58, -16), new(46, -15), new(32, -17)), Orange.Mix(Dusk, 0.25f), 0.9f);
            layers.Add(Curves.Closed(new(32, -30), new(40, -30), new(48, -25), new(62, -25), new(62, -20), new(48, -19), new(32, -20)), Orange);
        }
        else
        {
            layers.Add(Curves.Closed(new(32, -24), new(40, -22), new(46, -19), new(40, -17), new(32, -18)), SKColor.Parse("4A4458"), 0.9f);
            layers.Add(Curves.Closed(
                new(32, -31), new(42, -31), new(51, -25), new(51, -16), new(51, -16), new(45, -21), new(32, -22)), SKColor.Parse("5E586C"));
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        BeastEye.Draw(
            canvas, (x, y) => new(24 - x, -27 + y), 4.6f, beast.Mood == "fierce" ? 1.4f : 0.4f,
            beast.Mood == "fierce" ? 3.4f : 4.2f, beast.ColourOf("eyes", SKColor.Parse("8A5426")), 0.55f, beast.Glows);
        if (beast.Mood != "fierce")
            return;
        using var brow = Curves.Closed(new(33, -28), new(33, -28), new(24, -33), new(15, -35), new(15, -35), new(24, -37), new(32, -32));
        using var hide = Brush.Solid((isDuck ? dark : coat).Mix(Dusk, 0.5f));
        canvas.DrawPath(brow, hide);
    }

    private static void AddBranch(Layers layers)
    {
        var bark = SKColor.Parse("7A5640");
        layers.Add(Tail.Along((new(28, 66), 4), (new(44, 54), 3), (new(58, 50), 1)), bark);
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (58, 50, -50), (52, 51, 20), (44, 54, -100), (-52, 72, 140), (-60, 74, 200),
        ])
        {
            SKPoint from = new(x, y), tip = Limb.From(from, way, 17), middle = Limb.From(from, way, 8);
            layers.Add(Curves.Closed(
                from, from, Limb.From(middle, way + 90, 6), tip, tip, Limb.From(middle, way - 90, 6)), SKColor.Parse("6E9A3C"), 0.8f);
        }

        layers.Add(Tail.Along((new(-74, 77), 2), (new(-50, 70), 5), (new(-10, 66), 6), (new(30, 67), 6.4f), (new(70, 76), 7)), bark);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-40, 68), (-4, 65), (32, 68)])
            layers.Cut(Curves.Open(new(x, y), new(x + 12, y - 1), new(x + 24, y + 1)), 0.8f, bark.Mix(Dusk, 0.5f));
    }

    private void AddTailFeathers(Layers layers)
    {
        for (int i = 0; i < 3; i++)
        {
            var tip = isDuck ? new SKPoint(-60 + i * 4, -6 + i * 8) : new SKPoint(-70 + i * 5, 10 + i * 8);
            layers.Add(Curves.Closed(
                new(-30, 2 + i * 4), Limb.Towards(new(-30, 2), tip, 0.6f) + new SKPoint(0, -4), tip, tip,
                Limb.Towards(new(-30, 14), tip, 0.6f) + new SKPoint(0, 3), new(-28, 18)), dark.Mix(coat, i * 0.2f), 0.9f);
        }
    }

    private void AddWing(Layers layers)
    {
        for (int i = 3; i >= 0; i--)
        {
            float y = i * 6.4f;
            layers.Add(Curves.Closed(
                new(2, 2 + y * 0.5f), new(12, 8 + y * 0.6f), new(4, 18 + y * 0.7f), new(-22, 22 + y * 0.5f), new(-52 + i * 6, 14 + y),
                new(-52 + i * 6, 14 + y), new(-26, 8 + y * 0.4f)), i == 0 ? coat.Mix(SKColors.White, 0.08f) : dark.Mix(coat, 0.5f - i * 0.12f), 0.9f);
        }

        layers.Add(Curves.Closed(new(-2, -4), new(12, -2), new(16, 10), new(4, 18), new(-16, 16), new(-30, 9), new(-30, 9), new(-14, 2)),
            coat.Mix(SKColors.White, 0.1f), 0.9f);
        Scales.Lay(layers, new SKRect(-28, 0, 18, 20), 6, 0.9f);
    }
}
