using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Where others leave bones, he leaves buttons. He has found another one.</summary>
internal static class Diner
{
    public static readonly Errand Errand = new(153, AddBody) { Belt = 80, Core = (-96, 80) };

    private static readonly SKColor Nail = SKColor.Parse("D8C48A");

    private static readonly SKColor[] Colours =
        [SKColor.Parse("E3A93C"), SKColor.Parse("4F8ED0"), SKColor.Parse("D2483E"), SKColor.Parse("F0E4D0"), SKColor.Parse("8A5AB0")];

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (float side in Sides)
            Hulk.AddLeg(layers, P(side, 34, 88), P(side, 44, 106), P(side, 44, 120), 24, coat.Own.Mix(Dusk, side > 0 ? 0.12f : 0.22f), Nail);
        layers.Add(Curves.Closed([.. Mirror((16, -26), (50, -20), (68, 10), (78, 52), (66, 88), (20, 104))]), coat.Own);
        layers.Tint(Curves.Closed([.. Mirror((20, 20), (44, 34), (52, 62), (36, 92), (10, 98))]), coat.Own.Mix(SKColor.Parse("FFF0C0"), 0.3f));
        layers.Cut(Curves.Open(P(-1, 4, 66), P(1, 0, 72), P(1, 4, 66)), 2, coat.Own.Mix(Dusk, 0.6f));
        layers.Add(Curves.Closed(
        [
            P(-1, 64, 78), P(1, 0, 94), P(1, 66, 78), .. Fur.Tufts(P(1, 66, 92), P(1, 0, 116), 5, 9),
            .. Fur.Tufts(P(-1, 64, 92), P(1, 0, 116), 5, -9).Reverse(),
        ]), coat.Dark);
        Fur.Lay(layers, coat.Seed, 50, 10, chance => (new SKPoint(chance.NextSingle() * 110 - 54, 86 + chance.NextSingle() * 22), 90), 1.4f);
        AddNapkin(layers);
        AddFork(layers);
        layers.Add(Limb.Arm(new(-60, 0), new(-94, 24), new(-84, -12), 21, 19, 16, 14, 10), coat.Own.Mix(SKColors.White, 0.06f), joint: new(-44, -8));
        Fist.Add(layers, new(-84, -14), new(-82, -27), -88, -84, 2.1f, coat.Own.Mix(SKColors.White, 0.06f));
        Hulk.AddBand(layers, new(-94, 24), new(-85, -8), 14, 6, Straw, Wood);
        layers.Add(Limb.Arm(new(62, 0), new(96, 34), new(82, 0), 21, 19, 16, 14, 10), coat.Own.Mix(Dusk, 0.04f), joint: new(46, -8));
        AddButton(layers, new(74, -38), 13, Colours[0]);
        Fist.Add(layers, new(80, -4), new(76, -16), -100, -106, 2, coat.Own);
        Hulk.AddBand(layers, new(96, 34), new(83, 4), 14, 6, Straw, Wood);
        AddHeap(layers, coat.Seed);
    }

    /// <summary>It was on somebody's head.</summary>
    public static void AddHat(Layers layers)
    {
        SKColor felt = SKColor.Parse("5E7A4A");
        layers.Add(Tail.Along((new(10, -72), 2.4f), (new(22, -88), 4), (new(38, -94), 1)), Red);
        layers.Add(Curves.Closed(new(-16, -62), new(-14, -78), new(-5, -86), new(1, -81), new(8, -86), new(16, -76), new(18, -62)), felt);
        layers.Trim(Curves.Open(new(-18, -66), new(0, -64), new(20, -66)), 4, Leather);
        layers.Add(Curves.Closed(
            new(-28, -62), new(-16, -66), new(0, -63), new(18, -66), new(30, -63), new(16, -57), new(0, -56), new(-14, -57)),
            felt.Mix(SKColors.White, 0.08f));
    }

    private static void AddNapkin(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-42, -4), new(-42, -4), new(1, 4), new(44, -4), new(44, -4), new(30, 34), new(1, 66), new(1, 66), new(-28, 34)),
            Linen.Mix(SKColors.White, 0.3f));
        foreach (float x in (ReadOnlySpan<float>)[-24, 0, 24])
        {
            layers.Tint(Polygon.Of([new(x - 2, -10), new(x + 3, -10), new(x + 3, 70), new(x - 2, 70)]), Red.Fade(0.75f));
            layers.Tint(Polygon.Of([new(-50, x + 22), new(50, x + 22), new(50, x + 27), new(-50, x + 27)]), Red.Fade(0.75f));
        }
    }

    /// <summary>With all that is left of a traveller.</summary>
    private static void AddFork(Layers layers)
    {
        layers.Add(Limb.Along((new(-80, 34), 4.4f), (new(-84, -64), 4)), Steel);
        foreach (float x in (ReadOnlySpan<float>)[-15, -5, 5, 15])
            layers.Add(Limb.Along((new(-84 + x * 0.8f, -70), 3), (new(-85 + x, -122), 2)), Steel, 0.9f);
        layers.Add(Curves.Closed(new(-103, -86), new(-66, -86), new(-68, -68), new(-84, -58), new(-100, -68)), Steel, 0.9f);
        layers.Add(Curves.Closed(
            new(-104, -122), new(-104, -122), new(-84, -124), new(-84, -124), new(-82, -108), new(-64, -104), new(-58, -94),
            new(-60, -90), new(-60, -90), new(-106, -90), new(-106, -90), new(-104, -106)), SKColor.Parse("8E4E2C"));
        layers.Trim(Curves.Open(new(-108, -92), new(-84, -91), new(-58, -92)), 3.4f, SKColor.Parse("4A2C20"));
        foreach (float y in (ReadOnlySpan<float>)[-116, -110])
            layers.Cut(Curves.Open(new(-94, y), new(-84, y + 1)), 1.4f, Linen);
    }

    private static void AddButton(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        layers.Add(Curves.Oval(middle.X, middle.Y, size, size), colour);
        layers.Cut(Curves.Oval(middle.X, middle.Y, size * 0.7f, size * 0.7f), size * 0.1f, colour.Mix(Dusk, 0.5f));
        layers.Tint([.. new[] { 45f, 135, 225, 315 }.Select(way => Limb.From(middle, way, size * 0.32f)).Select(hole =>
            Curves.Oval(hole.X, hole.Y, size * 0.14f, size * 0.14f))], Ink);
    }

    private static void AddHeap(Layers layers, int seed)
    {
        var chance = new Random(seed);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 3 + row; i++)
                AddButton(layers, new(-82 + (i - (2 + row) / 2f) * 11 + chance.NextSingle() * 5, 98 + row * 8 + chance.NextSingle() * 4),
                    6 + 3 * chance.NextSingle(), Colours[chance.Next(Colours.Length)]);
    }
}
