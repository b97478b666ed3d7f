using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A songbird with a hooked beak, looking to the right, on a bush full of what its rivals ran away from.</summary>
internal sealed class BirdBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Bark = SKColor.Parse("7A5640"), Leg = SKColor.Parse("8A6A5A"), Beak = SKColor.Parse("5E586C");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));

    public float Foot => 152;

    public void Add(Layers layers)
    {
        AddBranch(layers);
        if (layers.IsFramed)
            layers.AddPlace(place => Countryside.AddHill(place, 134, 260, SKColor.Parse("4E8A3C")));
        AddTailFeathers(layers);
        foreach (float x in (ReadOnlySpan<float>)[12, -6])
        {
            layers.Add(Tail.Along((new(x - 2, 36), 3), (new(x, 48), 2), (new(x + 1, 58), 1.8f)), Leg, 0.9f);
            layers.Add(Tail.Along((new(x - 8, 61), 1), (new(x + 1, 58.5f), 1.8f), (new(x + 12, 61), 0.9f)), Leg, 0.9f);
        }

        layers.Add(Curves.Closed(
            new(6, -36), new(22, -42), new(36, -34), new(37, -20), new(30, -8), new(34, 10), new(28, 30), new(10, 42),
            new(-14, 41), new(-34, 28), new(-44, 8), new(-44, 8), new(-26, 0), new(-8, -8), new(2, -20)), coat);
        layers.Tint(Curves.Closed(new(40, -12), new(26, -6), new(18, 8), new(6, 22), new(-30, 28), new(-20, 50), new(40, 50)), pale);
        layers.Tint(Curves.Closed(new(2, -26), new(14, -32), new(28, -32), new(44, -28), new(44, -23), new(26, -20), new(12, -20)), dark);
        Fur.Lay(layers, beast.Seed, 70, 8, chance => (new SKPoint(-30 + chance.NextSingle() * 64, -34 + chance.NextSingle() * 72), 150), 0.8f);
        layers.Tint(Curves.Closed(new(10, -10), new(28, -12), new(36, -4), new(20, 2), new(4, 0)), Dusk.Fade(0.25f));
        AddWing(layers);
        layers.Dent(Curves.Oval(24, -27, 6, 6), 0.6f);
        // Wide open, for the high notes.
        layers.Add(Curves.Closed(new(30, -22), new(38, -20), new(46, -8), new(46, -8), new(37, -9), new(29, -15)), Beak.Mix(Dusk, 0.3f), 0.9f);
        layers.Add(Curves.Closed(
            new(31, -33), new(42, -38), new(54, -37), new(59, -27), new(59, -27), new(51, -29), new(42, -24), new(31, -21)), Beak);
        AddBow(layers, new(30, 3));
        Thing.AddNote(layers, new(58, -50), 1, 0);
        Thing.AddNote(layers, new(68, -12), 0.8f, 0);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var lash = Brush.Solid(SKColors.White).Line(2.2f);
        using var eye = Curves.Open(new(18, -25), new(24, -31), new(30, -25));
        canvas.DrawPath(eye, lash);
    }

    private static void AddBranch(Layers layers)
    {
        layers.Add(Tail.Along((new(28, 66), 4), (new(44, 54), 3), (new(58, 50), 1)), Bark);
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (58, 50, -50), (52, 51, 20), (44, 54, -100), (-52, 72, 140), (-60, 74, 200),
        ])
        {
            SKPoint from = new(x, y), tip = Limb.From(from, way, 17), middle = Limb.From(from, way, 8);
            layers.Add(Curves.Closed(
                from, from, Limb.From(middle, way + 90, 6), tip, tip, Limb.From(middle, way - 90, 6)), SKColor.Parse("6E9A3C"), 0.8f);
        }

        foreach (var (x, y, tip) in (ReadOnlySpan<(float, float, SKPoint)>)[
            (-60, 70, new(-64, 52)), (-34, 66, new(-30, 47)), (30, 64, new(36, 46)), (62, 72, new(74, 58)),
        ])
            AddThorn(layers, new(x, y), tip);
        AddLarder(layers);
        layers.Add(Tail.Along((new(-74, 77), 2), (new(-50, 70), 5), (new(-10, 66), 6), (new(30, 67), 6.4f), (new(70, 76), 7)), Bark);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-40, 68), (-4, 65), (32, 68)])
            layers.Cut(Curves.Open(new(x, y), new(x + 12, y - 1), new(x + 24, y + 1)), 0.8f, Bark.Mix(Dusk, 0.5f));
    }

    /// <summary>A hat, a boot, a helmet and a sword, each where it was left in a hurry.</summary>
    private static void AddLarder(Layers layers)
    {
        layers.Add(Polygon.Of([new(51, 100), new(57, 100), new(56, 126), new(53, 126)]), Steel);
        layers.Add(Limb.Along((new(54, 84), 2.4f), (new(54, 98), 2.4f)), Leather, 0.9f);
        layers.Add(Limb.Along((new(44, 99), 2.5f), (new(64, 99), 2.5f)), Gold, 0.9f);
        layers.Add(Curves.Oval(54, 84, 3.8f, 3.8f), Gold, 0.9f);
        layers.Add(Curves.Closed(
            new(-6, 68), new(-4, 92), new(-8, 120), new(-24, 150), new(-24, 150), new(-8, 146), new(0, 153), new(0, 153), new(8, 146), new(24, 149),
            new(24, 149), new(8, 122), new(6, 92), new(4, 68)), Bark);
        foreach (float x in (ReadOnlySpan<float>)[-49, -20, 24])
            AddThorn(layers, new(x, 124), new(x, 86));
        foreach (float side in Halves.Sides)
            layers.Add(Tail.Along((new(side * 3, 125), 5), (new(side * 32, 129), 4.8f), (new(side * 64, 120), 2)), Bark, joint: new(0, 125));
        AddHat(layers, new(-49, 115));
        AddBoot(layers, new(-21, 122));
        Villagers.AddHelmet(layers, new(24, 120), 1.05f);
        foreach (float x in (ReadOnlySpan<float>)[-49, 24])
            AddThorn(layers, new(x, 97), new(x, 85));
    }

    /// <param name="brim">Its middle.</param>
    private static void AddHat(Layers layers, SKPoint brim)
    {
        SKPoint At(float x, float y) => brim + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-10, 0), At(-10, 0), At(-9, -16), At(0, -20), At(9, -16), At(10, 0), At(10, 0)), Red);
        layers.Trim(Curves.Open(At(-14, -4), At(14, -4)), 4, Gold);
        layers.Add(Curves.Closed(At(-20, -4), At(-10, 0), At(10, 0), At(20, -4), At(13, 6), At(-13, 6)), Red);
    }

    /// <param name="heel">Below it.</param>
    private static void AddBoot(Layers layers, SKPoint heel)
    {
        SKPoint At(float x, float y) => heel + new SKPoint(x, y);
        var hide = SKColor.Parse("4A78B8");
        layers.Add(Curves.Closed(
            At(-7, -25), At(-7, -25), At(8, -25), At(8, -25), At(7, -11), At(16, -8), At(18, 1), At(18, 1), At(-7, 1), At(-7, 1), At(-6, -10)), hide);
        layers.Trim(Curves.Open(At(-12, 0), At(22, 0)), 4, Leather);
        layers.Add(Limb.Along((At(-6, -25), 3.4f), (At(7, -25), 3.4f)), hide.Mix(SKColors.White, 0.45f), 0.9f);
    }

    private static void AddThorn(Layers layers, SKPoint root, SKPoint tip)
    {
        var middle = Limb.Towards(root, tip, 0.5f);
        layers.Add(Curves.Closed(new(root.X - 6, root.Y), new(root.X + 6, root.Y), new(middle.X + 3, middle.Y), tip, tip,
            new(middle.X - 3, middle.Y)),
            Bark, 0.9f);
        layers.Tint(Curves.Oval(tip, 9, 9), Horn);
    }

    private static void AddBow(Layers layers, SKPoint knot)
    {
        foreach (float side in Halves.Sides)
            layers.Add(Polygon.Of([knot, new(knot.X + side * 10, knot.Y - 6 + side * 2), new(knot.X + side * 9, knot.Y + 7 + side * 2)]),
                Ink.Mix(SKColors.White, 0.16f));
        layers.Add(Curves.Oval(knot, 3, 3.2f), Ink.Mix(SKColors.White, 0.3f), 0.9f);
    }

    private void AddTailFeathers(Layers layers)
    {
        for (int i = 0; i < 3; i++)
        {
            var tip = new SKPoint(-70 + i * 5, 10 + i * 8);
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
