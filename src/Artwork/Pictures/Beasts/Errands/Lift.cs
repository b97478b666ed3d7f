using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A cage of brass that only ever goes down, around a demon who holds its door open.</summary>
internal static class Lift
{
    public static readonly Errand Errand = new(92, null, AddBefore) { Core = (-64, 68), Lean = -6, AddBehind = AddBehind };

    private static readonly SKColor Brass = SKColor.Parse("D89A3A"), Shaft = SKColor.Parse("7A2A1C"), Glow = SKColor.Parse("FF7A28");

    /// <summary>The cage, with the dial that shows the floors.</summary>
    private static void AddBehind(Layers layers, Coat coat)
    {
        if (!layers.IsFramed)
            return;
        layers.Add(Curves.Closed(
            new(-86, 150), new(-86, 150), new(-86, -40), new(-78, -66), new(-34, -76), new(36, -76), new(80, -66), new(88, -40), new(88, 150),
            new(88, 150)), Brass.Mix(Dusk, 0.2f));
        layers.Add(Curves.Closed(
            new(-74, 150), new(-74, 150), new(-74, -32), new(-66, -56), new(-30, -64), new(32, -64), new(68, -56), new(76, -32), new(76, 150),
            new(76, 150)), Shaft);
        layers.Bloom(new(1, 70), 90, 130, Glow);
        AddGate(layers);
        AddPanel(layers);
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

    /// <summary>A finger on the button, and the gate held open for the next guest.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        var cloth = Regalia.Red.Mix(Dusk, 0.1f);
        Regalia.AddSleeve(layers, cloth, new(-44, 50), new(-68, 88), new(-62, 62), Gold);
        new PaintedHand(layers, new(-62, 62), new(-64, 53), -108, 1.4f, Linen, null).Add(Hand.Pointing, -104);
        Regalia.AddSleeve(layers, cloth, new(45, 50), new(70, 88), new(62, 64), Gold);
        new PaintedHand(layers, new(62, 64), new(60, 54), layers.IsFramed ? -90 : -20, 1.4f, Linen, null)
            .Add(layers.IsFramed ? Hand.Fist : Hand.Flat, -100);
        if (layers.IsFramed)
            AddFire(layers);
    }

    /// <summary>What comes up the shaft.</summary>
    private static void AddFire(Layers layers)
    {
        layers.Add(Polygon.Of(new SKRect(-74, 127, 76, 160)), Glow.Mix(Shaft, 0.5f), 0);
        foreach (var (x, high, size) in (ReadOnlySpan<(float, float, float)>)[
            (-70, 44, 13), (-44, 22, 10), (-24, 36, 12), (4, 18, 10), (26, 30, 11), (78, 28, 11), (54, 52, 15),
        ])
        {
            Flames.AddTongue(layers, new(x, 158), new(x - 6, 140), new(x + 7, 128 - high * 0.5f), new(x - 5, 122 - high), size, Glow);
            Flames.AddTongue(layers, new(x, 158), new(x - 3, 146), new(x + 4, 138 - high * 0.4f), new(x - 1, 132 - high * 0.6f), size * 0.6f,
                SKColor.Parse("FFC850"));
        }
    }

    /// <summary>A gate that folds, drawn aside.</summary>
    private static void AddGate(Layers layers)
    {
        foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(60, 75), (75, 60)])
            layers.Cut(Enumerable.Range(0, 9).Select(i => i * 20 - 34).Select(y => Curves.Open(new(from, y), new(to, y + 20))), 2, Brass);
        layers.Add(Limb.Along((new(60, -54), 2.6f), (new(60, 150), 2.6f)), Brass);
    }

    /// <summary>Two buttons: down, and further down.</summary>
    private static void AddPanel(Layers layers)
    {
        layers.Add(Polygon.Of([new(-91, -14), new(-59, -14), new(-59, 42), new(-91, 42)]), Brass);
        layers.Polish(0.5f);
        layers.Bloom(new(-75, 28), 18, 18, Glow);
        foreach (float x in (ReadOnlySpan<float>)[-88, -62])
            layers.Tint([Curves.Oval(x, -11, 1.5f, 1.5f), Curves.Oval(x, 39, 1.5f, 1.5f)], Ink);
        foreach (var (y, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, Linen), (27, SKColor.Parse("FFB040"))])
        {
            layers.Add(Curves.Oval(-75, y, 10.4f, 10.4f), colour);
            layers.Add(Polygon.Of([new(-81, y - 4), new(-69, y - 4), new(-75, y + 6)]), Red, 0.8f);
        }
    }
}
