using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>Nobody believes in him, so he has written it on a board, as well as he can write, and holds up a hand.</summary>
internal static class Walker
{
    public static readonly Errand Errand = new(155, AddBody) { Belt = 74, Core = (-96, 76), HidesTeeth = true };

    private static readonly SKColor Nail = SKColor.Parse("4A5A7A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        AddBoard(layers);
        AddLeg(layers, coat.Seed, coat.Own.Mix(Dusk, 0.2f), coat.Dark, new(-24, 78), new(-38, 102), new(-40, 120), 21);
        AddLeg(layers, coat.Seed, coat.Own.Mix(Dusk, 0.1f), coat.Dark, new(26, 78), new(44, 100), new(50, 122), 24);
        layers.Add(Curves.Closed(
        [
            new(-10, -44), new(12, -44), new(40, -38), .. Fur.Tufts(new(62, -14), new(52, 46), 4, 7), .. Fur.Tufts(new(54, 50), new(46, 92), 3, 7),
            .. Fur.Tufts(new(42, 96), new(-40, 96), 6, 9), .. Fur.Tufts(new(-52, 50), new(-44, 92), 3, -7).Reverse(),
            .. Fur.Tufts(new(-60, -14), new(-50, 46), 4, -7).Reverse(), new(-38, -38),
        ]), coat.Own.Mix(Dusk, 0.06f));
        Fur.Lay(layers, coat.Seed, 110, 12, chance => (new SKPoint(chance.NextSingle() * 104 - 51, -30 + chance.NextSingle() * 122), 90), 1.4f);
        layers.Tint(Curves.Closed(P(-1, 32, 4), P(1, 32, 4), P(1, 28, 28), P(1, 0, 38), P(-1, 28, 28)), Dusk.Fade(0.3f));
        AddArm(layers, coat.Seed, coat.Own, new(52, -8), new(86, 8), new(88, -26));
        Hulk.AddReach(layers, new(89, -32), -84, 1.3f, coat.Dark.Mix(SKColors.White, 0.06f), Nail, -8);
        Hulk.AddCuff(layers, coat.Own.Mix(SKColors.White, 0.1f), new(86, 6), new(88, -30), 16);
        AddArm(layers, coat.Seed, coat.Own.Mix(SKColors.White, 0.06f), new(-50, -10), new(-82, 2), new(-72, -36));
        Fist.Add(layers, new(-72, -38), new(-70, -50), -92, -80, 2.1f, coat.Dark.Mix(SKColors.White, 0.06f));
        Hulk.AddCuff(layers, coat.Own.Mix(SKColors.White, 0.12f), new(-80, -2), new(-72, -38), 16);
    }

    /// <summary>Fur hangs over the foot.</summary>
    private static void AddLeg(Layers layers, int seed, SKColor coat, SKColor skin, SKPoint hip, SKPoint knee, SKPoint heel, float thick)
    {
        Hulk.AddLeg(layers, hip, knee, heel, thick, skin.Mix(SKColors.White, 0.1f), Nail, toes: 4);
        layers.Add(Curves.Closed(
        [
            new(hip.X - thick, hip.Y - 10), new(hip.X + thick, hip.Y - 10),
            .. Fur.Tufts(new(knee.X + thick, knee.Y - 4), new(heel.X + thick, heel.Y - 4), 2, 6),
            .. Fur.Tufts(new(heel.X + thick * 0.9f, heel.Y - 1), new(heel.X - thick * 0.9f, heel.Y - 1), 4, 8), new(knee.X - thick, knee.Y),
        ]), coat);
        Fur.Lay(layers, seed + 6, 30, 11, chance =>
            (new SKPoint(knee.X + (chance.NextSingle() * 2 - 1) * thick, 84 + chance.NextSingle() * 34), 90), 1.4f);
    }

    private static void AddArm(Layers layers, int seed, SKColor coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        float way = Limb.Direction(shoulder, elbow);
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 22, 20, 17, 15, 12), coat, joint: Limb.From(shoulder, way, -14));
        Fur.Lay(layers, seed + 2, 36, 11, chance => (Limb.Towards(shoulder, elbow, chance.NextSingle() * 1.1f)
            + new SKPoint(chance.NextSingle() * 30 - 15, chance.NextSingle() * 30 - 15), way), 1.4f);
    }

    /// <summary>It shows a foot, with as many toes as his.</summary>
    private static void AddBoard(Layers layers)
    {
        layers.Add(Limb.Along((new(-69, -20), 5), (new(-74, -90), 4.6f)), Wood);
        layers.Add(Polygon.Of([new(-110, -132), new(-44, -140), new(-38, -76), new(-76, -74), new(-106, -68)]), SKColor.Parse("C89A62"));
        foreach (float y in (ReadOnlySpan<float>)[-116, -95])
            layers.Cut(Curves.Open(new(-109, y), new(-76, y - 3), new(-41, y - 6)), 1, SKColor.Parse("7A5230"));
        var paint = SKColor.Parse("3A4E8A");
        layers.Tint(Curves.Closed(
            new(-84, -110), new(-74, -114), new(-64, -110), new(-62, -100), new(-67, -92), new(-66, -82), new(-74, -78), new(-81, -83),
            new(-80, -94)), paint);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-86, -118, 3.8f), (-78, -122.6f, 4.2f), (-69, -122.6f, 4.6f), (-59.4f, -117, 5.4f),
        ])
            layers.Tint(Curves.Oval(x, y, size, size * 1.15f), paint);
    }
}
