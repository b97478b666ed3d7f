using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A frame for bells, and on top of it a bat that had none. Whoever came to complain has left a helmet.</summary>
internal static class Belfry
{
    public static readonly Errand Errand = new(Foot, AddBody) { Core = (-68, 68), Head = SKMatrix.CreateScale(1.34f, 1.34f, 0, 20) };

    private const float Foot = 146, Beam = 70;

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        Wings.Add(layers, new(0, 46), 1.22f, coat.Own, coat.Dark);
        AddFrame(layers);
        AddHelmets(layers);
        foreach (float side in Halves.Sides)
            layers.Add(Limb.Along((new(side * 12, 52), 8), (new(side * 21, 60), 5.4f)), coat.Own.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(
        [
            new(-16, 6), new(18, 6), new(26, 20), .. Fur.Tufts(new(27, 30), new(0, 68), 5, 6),
            .. Fur.Tufts(new(-25, 30), new(0, 68), 5, -6).Reverse(),
            new(-24, 20),
        ]), coat.Own.Mix(Dusk, 0.06f));
        layers.Tint(Curves.Closed([.. Fur.Tufts(new(17, 24), new(0, 52), 4, 5), .. Fur.Tufts(new(-16, 24), new(0, 52), 4, -5).Reverse()]), coat.Pale);
        Fur.Lay(layers, coat.Seed + 1, 50, 9, chance => (new SKPoint(chance.NextSingle() * 44 - 22, 16 + chance.NextSingle() * 40), 90));
        foreach (float side in Halves.Sides)
        {
            foreach (float toe in (ReadOnlySpan<float>)[-7, 0, 7])
                layers.Add(Tail.Along(
                    (new(side * 21 + toe * 0.5f, 60), 3), (new(side * 21 + toe, 68), 3.2f), (new(side * 21 + toe * 1.1f, 79), 0.7f)),
                    coat.Dark.Mix(Horn, 0.3f),
                    0.9f);
        }
    }

    private static void AddFrame(Layers layers)
    {
        foreach (float side in Halves.Sides)
        {
            layers.Add(Limb.Along((new(side * 40, Beam), 4), (new(side * 69, 104), 4)), Wood.Mix(Dusk, 0.3f));
            layers.Add(Polygon.Of([new(side * 64, Beam), new(side * 77, Beam), new(side * 82, Foot), new(side * 68, Foot)]), Wood.Mix(Dusk, 0.1f));
            layers.Pen((new(side * 70, 84), new(side * 72, 104), new(side * 73, 134), 1.4f));
            layers.Add(Polygon.Of([new(side * 56, Foot - 8), new(side * 92, Foot - 8), new(side * 94, Foot), new(side * 54, Foot)]), Wood);
        }

        layers.Add(Polygon.Of([new(-90, Beam - 3), new(-86, Beam - 9), new(88, Beam - 9), new(92, Beam - 2), new(88, Beam + 9), new(-88, Beam + 9)]),
            Wood);
        layers.Pen((new(-80, Beam), new(-30, Beam - 3), new(40, Beam + 1), 1.4f), (new(20, Beam + 5), new(50, Beam + 3), new(82, Beam + 5), 1.2f));
        foreach (float x in (ReadOnlySpan<float>)[-72, 73])
            layers.Add(Curves.Oval(x, Beam, 3, 3), Iron, 0.8f);
    }

    private static void AddHelmets(Layers layers)
    {
        ReadOnlySpan<(float X, float Drop, float Turn, Action<Layers> Add)> bells = [(-44, 6, 10, AddKettle), (0, 12, -4, AddGreatHelm),
            (45, 6, -24, AddBarbute)];
        foreach (var (x, drop, turn, add) in bells)
        {
            using var hung = layers.Move(new(x, Beam + 6), turn);
            layers.Add(Limb.Along((new(0, -4), 1.8f), (new(0, drop), 1.8f)), Straw, 0.9f);
            using var lowered = layers.Move(new(0, drop));
            // What strikes them.
            layers.Add(Curves.Closed(new(-1.6f, 30), new(1.6f, 30), new(2.4f, 42), new(6.6f, 50), new(3.8f, 55), new(-3.8f, 55), new(-6.6f, 50),
                new(-2.4f, 42)), Iron.Mix(Ink, 0.25f), 0.9f);
            add(layers);
        }
    }

    private static void AddGreatHelm(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-13, 2), new(0, -2), new(13, 2), new(17, 14), new(18, 38), new(18, 38), new(0, 43), new(-18, 38), new(-18, 38), new(-17, 14)), Steel);
        layers.Polish(0.5f);
        layers.Trim(Curves.Open(new(-20, 19), new(0, 22), new(20, 19)), 3.4f, Gold);
        foreach (float side in Halves.Sides)
        {
            layers.Tint(Curves.Closed(new(side * 3, 15), new(side * 3, 15), new(side * 15, 12), new(side * 15, 12), new(side * 15, 16),
                new(side * 3, 18.5f)),
                Ink);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(6, 27), (11, 26), (6, 32), (11, 31)])
                layers.Tint(Curves.Oval(side * x, y, 1.1f, 1.1f), Ink);
        }
    }

    /// <summary>Open before the face.</summary>
    private static void AddBarbute(Layers layers)
    {
        layers.Add(Curves.Closed(new(-4, 4), new(-12, -8), new(-24, -4), new(-30, 12), new(-30, 12), new(-18, 10), new(-8, 12)), Red);
        layers.Add(Curves.Closed(
            new(-10, 3), new(0, -3), new(10, 3), new(15, 14), new(16, 36), new(16, 36), new(6, 40), new(-6, 40), new(-16, 36), new(-16, 36),
            new(-15, 14)),
            Gold.Mix(Steel, 0.35f));
        layers.Polish(0.5f);
        layers.Tint(Curves.Closed(
            new(-11, 15), new(-2, 17), new(2, 17), new(11, 15), new(11, 22), new(3, 24), new(4, 44), new(4, 44), new(-4, 44), new(-4, 44),
            new(-3, 24),
            new(-11, 22)), Ink);
    }

    /// <summary>A watchman's, with a wide brim.</summary>
    private static void AddKettle(Layers layers)
    {
        layers.Add(Curves.Closed(new(-8, 2), new(0, -1), new(8, 2), new(14, 14), new(14, 28), new(-14, 28), new(-14, 14)), Iron.Mix(Steel, 0.4f));
        layers.Polish(0.5f);
        layers.Add(Curves.Closed(new(-14, 23), new(0, 26), new(14, 23), new(24, 32), new(24, 36), new(0, 38), new(-24, 36), new(-24, 32)), Steel);
        foreach (float x in (ReadOnlySpan<float>)[-12, 0, 12])
            layers.Add(Curves.Oval(x, 27.6f - MathF.Abs(x) * 0.12f, 1.5f, 1.5f), Gold, 0.7f);
    }
}
