using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A cage of brass that only ever goes down, around a demon who holds its door open.</summary>
internal static class Lift
{
    private static readonly SKColor Brass = SKColor.Parse("D89A3A"), Shaft = SKColor.Parse("7A2A1C"), Glow = SKColor.Parse("FF7A28");

    /// <summary>The cage, with the dial that shows the floors.</summary>
    public static void AddBehind(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-78, 150), new(-78, 150), new(-78, -40), new(-70, -66), new(-34, -76), new(36, -76), new(72, -66), new(80, -40), new(80, 150),
            new(80, 150)), Brass.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(-66, 150), new(-66, 150), new(-66, -32), new(-58, -56), new(-30, -64), new(32, -64), new(60, -56), new(68, -32), new(68, 150),
            new(68, 150)), Shaft);
        layers.Bloom(new(1, 70), 90, 130, Glow);
        AddLattice(layers);
        layers.Add(Curves.Closed(
            new(-32, -66), new(-32, -66), new(-30, -94), new(-12, -108), new(14, -108), new(32, -94), new(34, -66), new(34, -66)), Brass);
        layers.Polish(0.4f);
        layers.Add(Curves.Closed(
            new(-26, -69), new(-26, -69), new(-24, -92), new(-10, -102), new(12, -102), new(26, -92), new(28, -69), new(28, -69)), Linen, 0.8f);
        for (int i = 0; i < 7; i++)
            layers.Cut(Curves.Open(Limb.From(new(1, -70), -168 + i * 26, 21), Limb.From(new(1, -70), -168 + i * 26, 26)), 1.6f, i > 4 ? Red : Ink);
        layers.Add(Polygon.Of([new(0, -73), new(24, -74), new(1, -67)]), Red, 0.8f);
        layers.Add(Curves.Oval(1, -70, 4, 4), Gold, 0.8f);
    }

    /// <summary>A finger on the button, and an open hand for the next guest.</summary>
    public static void AddBefore(Layers layers)
    {
        if (layers.IsFramed)
            AddPanel(layers);
        var cloth = Regalia.Red.Mix(Dusk, 0.1f);
        Regalia.AddSleeve(layers, cloth, new(-44, 50), new(-62, 90), new(-56, 66), Gold);
        new PaintedHand(layers, new(-56, 66), new(-56, 58), -94, 1.3f, Linen, null).Add(Hand.Pointing, -94);
        Regalia.AddSleeve(layers, cloth, new(45, 50), new(62, 90), new(58, 66), Gold);
        new PaintedHand(layers, new(58, 66), new(62, 58), -20, 1.4f, Linen, null).Add(Hand.Flat, -60);
        if (layers.IsFramed)
            AddFire(layers);
    }

    /// <summary>What comes up the shaft.</summary>
    private static void AddFire(Layers layers)
    {
        foreach (var (low, size, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(136, 13, Glow), (144, 7, SKColor.Parse("FFC850"))])
            for (int i = 0; i < 7; i++)
            {
                float x = -66 + i * 22, high = 20 + i * 17 % 24;
                Flames.AddTongue(layers, new(x, low + 12), new(x - 5, low), new(x + 5, low - high * 0.5f), new(x - 3, low - high), size, colour);
            }
    }

    /// <summary>A gate that folds, drawn aside.</summary>
    private static void AddLattice(Layers layers)
    {
        foreach (float side in Sides)
            foreach (float lean in Sides)
                layers.Cut(Enumerable.Range(0, 11).Select(i => i * 18 - 40).Select(y =>
                    Curves.Open(P(side, 49, y + lean * 9), P(side, 66, y - lean * 9))), 2.2f, Brass);
    }

    /// <summary>Two buttons: down, and further down.</summary>
    private static void AddPanel(Layers layers)
    {
        layers.Add(Polygon.Of([new(-76, -8), new(-40, -8), new(-40, 50), new(-76, 50)]), Brass);
        layers.Polish(0.5f);
        foreach (var (y, colour) in (ReadOnlySpan<(float, SKColor)>)[(6, Linen), (34, SKColor.Parse("FFE08A"))])
        {
            layers.Add(Curves.Oval(-58, y, 11, 11), colour);
            layers.Add(Polygon.Of([new(-64.5f, y - 4), new(-51.5f, y - 4), new(-58, y + 6.6f)]), Red, 0.8f);
        }

        layers.AddGlow(new(-58, 34), 24, Glow);
    }
}
