using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A shark that passes for a duck, thanks to the ring around its waist. The ducks have their own reasons to believe it.</summary>
internal sealed class SharkBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Rubber = SKColor.Parse("FFD640"), Bill = SKColor.Parse("F0862E");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("E8EEF0"));

    public float Foot => 84;

    public void Add(Layers layers)
    {
        // The back of the ring, and the tail fin behind it.
        layers.Add(Curves.Closed(new(-50, 60), new(-62, 40), new(-76, 18), new(-76, 18), new(-52, 26), new(-40, 20), new(-40, 20), new(-38, 44)),
            coat.Mix(Dusk, 0.25f));
        layers.Add(Curves.Oval(-2, 48, 56, 16), Rubber.Mix(Dusk, 0.3f));
        AddFin(layers, [new(-26, -20), new(-44, -34), new(-58, -38), new(-58, -38), new(-52, -10), new(-34, 16)], 0.2f);
        layers.Add(Curves.Closed(
            new(54, -62), new(36, -72), new(6, -70), new(-18, -54), new(-32, -24), new(-38, 10), new(-36, 60), new(-36, 60), new(30, 60), new(30, 60),
            new(28, 22), new(24, -4), new(36, -24), new(52, -38), new(60, -52)), coat);
        layers.Tint(Curves.Closed(
            new(66, -50), new(40, -44), new(18, -34), new(6, -14), new(0, 20), new(-4, 70), new(60, 70), new(60, 0), new(80, -30)), pale);
        AddGills(layers);
        layers.Add(Maw(), SKColor.Parse("6A1020"), 0.9f);
        layers.Dent(Curves.Oval(20, -50, 8, 7), 0.7f);
        AddRing(layers);
        AddFin(layers, [new(-22, 6), new(-36, 18), new(-50, 38), new(-50, 38), new(-26, 42), new(-8, 22)], 0.06f);
        Countryside.AddDuckling(layers, new(0, -80), 1, SKColor.Parse("FFD94A"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        BeastEye.Draw(canvas, (x, y) => new(20 - x, -50 + y), 5, 0, 4.4f, beast.Eyes, 0.6f, beast.Glows);
        using var maw = Maw();
        canvas.Save();
        canvas.ClipPath(maw, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = 0; i < 6; i++)
        {
            SKPoint upper = Limb.Towards(new(54, -44), new(16, -28), i / 5f), lower = Limb.Towards(new(50, -32), new(18, -16), i / 5f);
            teeth.AddPoly([upper + new SKPoint(-3, -3), upper + new SKPoint(3, -6), upper + new SKPoint(1, 3.4f)], true);
            teeth.AddPoly([lower + new SKPoint(-6, 4), lower + new SKPoint(-1, 2), lower + new SKPoint(-4, -3)], true);
        }

        using var path = teeth.Detach();
        using (var edge = Brush.Solid(Ink).Line(1))
            canvas.DrawPath(path, edge);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        canvas.DrawPath(path, white);
        canvas.Restore();
    }

    /// <summary>It tries to smile as ducks do.</summary>
    private static SKPath Maw() =>
        Curves.Closed(new(57, -45), new(42, -42), new(24, -34), new(8, -30), new(8, -30), new(14, -18), new(30, -20), new(44, -28), new(55, -38));

    private void AddFin(Layers layers, SKPoint[] outline, float dim) => layers.Add(Curves.Closed(outline), coat.Mix(Dusk, dim));

    private static void AddGills(Layers layers)
    {
        for (int i = 0; i < 3; i++)
            layers.Cut(Curves.Open(new(-8 - i * 7, -26 + i * 3), new(-12 - i * 7, -14 + i * 3), new(-9 - i * 7, -2 + i * 3)), 1.4f);
    }

    /// <summary>A child's swimming ring, with a duck's neck and head before its chest.</summary>
    private static void AddRing(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-60, 46), new(-36, 56), new(0, 60), new(34, 56), new(56, 46), new(64, 62), new(40, 82), new(-4, 88), new(-46, 82), new(-68, 62)),
            Rubber);
        layers.Polish(0.5f);
        layers.Add(Curves.Closed(
            new(38, 66), new(34, 40), new(30, 24), new(36, 4), new(56, 0), new(70, 10), new(70, 26), new(60, 36), new(64, 66)), Rubber);
        layers.Tint(Curves.Oval(44, 14, 4, 3), SKColors.White.Fade(0.6f));
        layers.Add(Curves.Closed(new(64, 14), new(74, 12), new(88, 18), new(88, 24), new(74, 26), new(63, 24)), Bill);
        layers.Cut(Curves.Open(new(66, 20), new(76, 20), new(87, 21)), 1);
        layers.Add(Curves.Oval(56, 14, 3, 3.8f), Ink, 0);
        layers.Tint(Curves.Oval(55, 12.6f, 1.1f, 1.3f), SKColors.White);
    }
}
