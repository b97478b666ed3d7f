using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>Hailstones who mean it, with horns on their helmets, and what is below them.</summary>
internal static class Hail
{
    private static readonly SKColor Ice = SKColor.Parse("CFE6FA");

    public static void AddEscort(Layers layers)
    {
        foreach (var (x, y, size, number) in (ReadOnlySpan<(float, float, float, int)>)[
            (-62, -58, 0.8f, 0), (84, 112, 1, 2), (-66, 96, 1, 1),
        ])
            AddStone(layers, new(x, y), size, number);
    }

    /// <summary>People below umbrellas, who were told that it would stay dry.</summary>
    public static void AddUmbrellas(Layers layers)
    {
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[
            (-84, 158, "F0C04A"), (78, 154, "5FAF6A"), (0, 148, "4A90D8"), (-44, 170, "D2506A"), (40, 172, "9A6AC8"),
        ])
            AddUmbrella(layers, new(x, y), SKColor.Parse(colour));
    }

    /// <summary>An umbrella that was of some use until the wind came from below. The hand is at its origin.</summary>
    public static void AddTurned(Layers layers)
    {
        var cloth = SKColor.Parse("F0628A");
        layers.Add(Tail.Along((new(0, 8), 2), (new(1, 17), 2.2f), (new(8, 19), 2.2f), (new(11, 12), 2)), Leather);
        layers.Add(Limb.Along((new(0, 12), 1.5f), (new(0, -70), 1.3f)), Steel);
        layers.Add(Curves.Closed(
            new(-33, -66), new(-33, -66), new(-27, -48), new(0, -36), new(27, -48), new(33, -66), new(33, -66), new(24, -60), new(15, -68),
            new(15, -68), new(8, -60), new(0, -66), new(0, -66), new(-8, -60), new(-15, -68), new(-15, -68), new(-24, -60)), cloth);
        foreach (float x in (ReadOnlySpan<float>)[-15, 0, 15])
            layers.Cut(Curves.Open(new(0, -40), new(x * 0.9f, -50), new(x, -67)), 1);
        layers.Add(Polygon.Of([new(12, -57), new(20, -60), new(18, -51)]), Ink, 0);
    }

    private static void AddStone(Layers layers, SKPoint middle, float size, int number)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Tail.Along((At(side * 13, -9), 4 * size), (At(side * 22, -13), 3.2f * size), (At(side * 24, -24), 0.9f * size)), Horn);
        layers.Add(Curves.Oval(middle, 17 * size, 16.4f * size), Ice);
        layers.Polish(0.5f);
        layers.Add(Curves.Closed(At(-18, -7), At(-18, -7), At(-16, -19), At(0, -26), At(16, -19), At(18, -7), At(18, -7), At(0, -11)), Steel);
        layers.Trim(Curves.Open(At(-19, -8), At(0, -12), At(19, -8)), 3 * size, Gold);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Curves.Oval(At(side * 5.4f, -1), 4 * size, 4.6f * size), SKColors.White, 0.8f);
            layers.Tint(Curves.Oval(At(side * 5.4f, 0.6f), 2 * size, 2.4f * size), Ink);
            layers.Pen((At(side * 11, -8), At(side * 6, -6), At(side * 1.6f, -3), 2.6f * size));
        }

        layers.Add(number switch
        {
            0 => Curves.Oval(middle.X, At(0, 9).Y, 4 * size, 4 * size),
            1 => Curves.Closed(At(-6, 11), At(-6, 11), At(0, 7), At(6, 11), At(6, 11), At(0, 9)),
            _ => Curves.Closed(At(-8, 5.6f), At(-8, 5.6f), At(0, 7), At(8, 5.6f), At(8, 5.6f), At(0, 15)),
        }, SKColor.Parse("5A2A50"), 0.8f);
    }

    /// <param name="top">Of an open one, with somebody below it.</param>
    private static void AddUmbrella(Layers layers, SKPoint top, SKColor cloth)
    {
        SKPoint At(float x, float y) => top + new SKPoint(x, y);
        layers.Add(Limb.Along((At(0, -5), 1.4f), (At(0, 70), 1.6f)), Wood);
        layers.Add(Curves.Closed(
            At(-38, 26), At(-38, 26), At(-32, 6), At(0, -6), At(32, 6), At(38, 26), At(38, 26), At(28, 20), At(13, 27), At(13, 27), At(0, 20),
            At(-13, 27), At(-13, 27), At(-28, 20)), cloth);
        foreach (float x in (ReadOnlySpan<float>)[-13, 13])
            layers.Cut(Curves.Open(At(0, 0), At(x * 0.9f, 8), At(x, 26)), 1);
        // The first one has been here.
        var chance = new Random((int)top.X + 100);
        layers.Add(Polygon.Of([
            .. Enumerable.Range(0, 11).Select(i => Limb.From(At(-17, 11), i * 33 + chance.NextSingle() * 20, 3 + chance.NextSingle() * 4.4f)),
        ]), Ink.Mix(cloth, 0.3f), 0.7f);
    }
}
