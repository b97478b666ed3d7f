using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A troll who lets his barrier down on whoever doesn't pay. His price list is in teeth.</summary>
internal static class TollTroll
{
    public static readonly Errand Errand = new(151.6f, AddBody) { Belt = 74, Core = (-80, 72) };

    private static readonly SKColor Tooth = SKColor.Parse("FFF2D8"), Nail = SKColor.Parse("E8D9B6");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (float side in Sides)
            Hulk.AddLeg(
                layers, P(side, 26, 76), P(side, 40, 100), P(side, 42, 120), side > 0 ? 23 : 20, coat.Own.Mix(Dusk, side > 0 ? 0.1f : 0.2f), Nail);
        layers.Add(Curves.Closed([.. Mirror((14, -24), (44, -20), (60, 4), (54, 40), (46, 70), (12, 84))]), coat.Own);
        layers.Add(Curves.Closed(
        [
            P(-1, 44, 60), P(1, 0, 68), P(1, 46, 60), .. Fur.Tufts(P(1, 50, 72), P(1, 0, 98), 4, 9),
            .. Fur.Tufts(P(-1, 48, 72), P(1, 0, 98), 4, -9).Reverse(),
        ]), coat.Dark);
        Fur.Lay(layers, coat.Seed, 50, 10, chance => (new SKPoint(chance.NextSingle() * 90 - 44, 66 + chance.NextSingle() * 24), 90), 1.4f);
        AddPriceList(layers);
        // One arm reaches for the toll, the other holds the barrier.
        SKPoint shoulder = new(56, 2), elbow = new(86, 28), wrist = new(84, 54);
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 19, 17, 14, 13, 9), coat.Own.Mix(Dusk, 0.05f), joint: new(40, -8));
        Hulk.AddReach(layers, wrist, 74, 1.6f, coat.Own.Mix(Dusk, 0.02f), Nail);
        Hulk.AddBand(layers, elbow, wrist, 13, 7, Leather, Steel);
        AddBarrier(layers);
        layers.Add(Limb.Arm(new(-54, -2), new(-88, -22), new(-70, -62), 19, 17, 15, 13, 9), coat.Own.Mix(SKColors.White, 0.06f), joint: new(-38, -8));
        Fist.Add(layers, new(-68, -66), new(-65, -78), -24, -76, 2, coat.Own.Mix(SKColors.White, 0.06f));
        Hulk.AddBand(layers, new(-84, -28), new(-71, -58), 13, 7, Leather, Steel);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
            [
                P(side, 24, -22), P(side, 46, -28), P(side, 66, -14), .. Fur.Tufts(P(side, 72, 2), P(side, 36, 16), 4, side * 8), P(side, 26, 4),
            ]), coat.Dark, 0.9f);
    }

    private static void AddBarrier(Layers layers)
    {
        SKPoint from = new(-94, -66), to = new(78, -138);
        SKPoint At(float along, float across) => Limb.From(Limb.Towards(from, to, along), Limb.Direction(from, to) + 90, across);
        layers.Add(Polygon.Of([At(0, -8), At(1, -6), At(1, 6), At(0, 8)]), Linen);
        for (int i = 0; i < 6; i++)
            layers.Tint(Polygon.Of([At(0.16f + i * 0.14f, -9), At(0.23f + i * 0.14f, -9), At(0.20f + i * 0.14f, 9), At(0.13f + i * 0.14f, 9)]), Red);
        layers.Add(Polygon.Of([At(-0.07f, -16), At(0.05f, -17), At(0.06f, 16), At(-0.06f, 17)]), Iron);
        layers.Add(Curves.Oval(At(1, 0), 18, 18), Red);
        layers.Trim(Curves.Oval(At(1, 0), 15, 15), 2.6f, Linen);
        AddTooth(layers, At(1, 0), 1.1f);
    }

    /// <summary>Whoever walks pays one, whoever rides two, and a cart costs three.</summary>
    private static void AddPriceList(Layers layers)
    {
        foreach (float side in Sides)
            layers.Cut(Curves.Open(P(side, 26, -10), P(side, 25, 20)), 2.6f, SKColor.Parse("4A2A20"));
        layers.Add(Curves.Closed(
            new(-33, 15), new(-33, 15), new(0, 17), new(35, 14), new(35, 14), new(34, 40), new(36, 68), new(36, 68), new(2, 66), new(-34, 69),
            new(-34, 69), new(-32, 40)), SKColor.Parse("A8743F"));
        foreach (float y in (ReadOnlySpan<float>)[33, 50])
            layers.Cut(Curves.Open(new(-33, y), new(0, y + 1), new(35, y)), 1, SKColor.Parse("5E3A22"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-29, 19), (31, 18), (-29, 65), (31, 64)])
            layers.Add(Curves.Oval(x, y, 1.7f, 1.7f), Iron, 0.7f);
        var paint = SKColor.Parse("2E1A18");
        layers.Add(Curves.Closed(
            new(-23, 18), new(-23, 18), new(-15, 18), new(-15, 18), new(-15, 25), new(-7, 27), new(-6, 31), new(-6, 31), new(-23, 31), new(-23, 31)),
            paint, 0);
        layers.Cut(Curves.Open(new(-19, 48), new(-23, 42), new(-20, 35.5f), new(-11, 35.5f), new(-8, 42), new(-12, 48)), 3.2f, paint);
        layers.Cut(Curves.Oval(-15, 59, 6.6f, 6.6f), 2.2f, paint);
        foreach (float way in (ReadOnlySpan<float>)[0, 45, 90, 135])
            layers.Cut(Curves.Open(Limb.From(new(-15, 59), way, 6), Limb.From(new(-15, 59), way + 180, 6)), 1.3f, paint);
        for (int row = 0; row < 3; row++)
        {
            for (int i = 0; i <= row; i++)
                AddTooth(layers, new(5 + i * 11, 25 + row * 17), 0.62f);
        }
    }

    private static void AddTooth(Layers layers, SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        layers.Add(Curves.Closed(
            At(-7, -7), At(-3, -9), At(0, -6), At(3, -9), At(7, -7), At(7, 0), At(4, 9), At(4, 9), At(0, 1), At(-4, 9), At(-4, 9), At(-7, 0)),
            Tooth, 0.8f);
    }
}
