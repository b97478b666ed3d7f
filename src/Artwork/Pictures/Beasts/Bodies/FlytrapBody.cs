using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A plant that bites, in a straw hat, and the roses who started it.</summary>
internal sealed class FlytrapBody(Beast beast, SKColor trap) : IBeastBody
{
    private readonly SKColor leaf = beast.ColourOf("dark", SKColor.Parse("6FA83C"));

    /// <summary>Over the rose.</summary>
    private static readonly SKMatrix Nod = SKMatrix.CreateTranslation(0, 6).PreConcat(SKMatrix.CreateRotationDegrees(12, -10, -10));

    public float Foot => 88;

    public (float Left, float Right) Core => (-68, 80);

    public void Add(Layers layers)
    {
        Quarrel.AddRose(layers, new(-56, 44), 0.9f, -1, SKColor.Parse("F08AB0"), isRude: true);
        layers.Add(Tail.Along((new(2, layers.IsFramed ? 190 : 92), 9), (new(-2, 86), 7.6f), (new(-14, 48), 6.4f), (new(-26, 24), 6.4f),
            (new(-20, 2), 7)), leaf);
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(-17, 48, 200), (-11, 56, 10), (-31, 26, 190), (-19, 34, 20)])
            layers.Add(Polygon.Of([Limb.From(new(x, y), way + 90, 2.6f), Limb.From(new(x, y), way - 90, 2.6f), Limb.From(new(x, y), way - 25, 9)]),
                Horn, 0.7f);
        Quarrel.AddRose(layers, new(62, 46), 1.1f, 1, SKColor.Parse("E83C50"), isRude: false);
        var place = layers.Place;
        layers.Place = place.PreConcat(Nod);
        // The lower jaw, the throat, the tongue, and the upper jaw with its teeth.
        layers.Add(Curves.Closed(
            new(-34, -6), new(-20, 10), new(8, 18), new(40, 10), new(60, -4), new(60, -4),
            new(46, 22), new(18, 34), new(-14, 30), new(-36, 14)), leaf.Mix(SKColors.White, 0.08f));
        layers.Add(Curves.Closed(new(-34, -12), new(-10, -36), new(34, -40), new(62, -26), new(56, 2), new(28, 18), new(-8, 17), new(-32, 4)),
            trap.Mix(Dusk, 0.35f), 0.8f);
        layers.Tint(Curves.Oval(-6, -6, 26, 20), Dusk.Fade(0.5f));
        layers.Add(Tail.Along(
            (new(-14, 2), 7), (new(10, 6), 8), (new(34, 0), 7), (new(56, 8), 5.4f), (new(68, 2), 3.6f)), SKColor.Parse("F08AA0"), 0.9f);
        layers.Cut(Curves.Open(new(-8, 2), new(16, 6), new(40, 0), new(60, 6)), 0.8f, trap.Mix(Dusk, 0.4f));
        AddTeeth(layers, [new(-22, 12), new(-8, 18), new(8, 20), new(24, 18), new(40, 11), new(53, 0)], -82, 15);
        layers.Add(Curves.Closed(
            new(-40, -4), new(-44, -34), new(-22, -60), new(14, -66), new(48, -54), new(70, -30),
            new(70, -30), new(48, -34), new(20, -36), new(-6, -28), new(-26, -10)), leaf);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 16; i++)
        {
            float size = 1.8f + 3 * chance.NextSingle();
            layers.Tint(Curves.Oval(-34 + chance.NextSingle() * 84, -58 + chance.NextSingle() * 34, size * 1.3f, size), trap.Mix(leaf, 0.25f));
        }

        AddTeeth(layers, [new(-20, -17), new(-8, -26), new(8, -32), new(24, -35), new(40, -35), new(55, -33)], 84, 17);
        layers.Dent(Curves.Oval(8, -50, 8, 7), 0.5f);
        Quarrel.AddStrawHat(layers, new(-15, -56), -24, 0.84f);
        layers.Place = place;
        if (layers.IsFramed)
            Quarrel.AddBed(layers);
        Quarrel.AddPointing(layers, leaf, new(-10, 66), new(4, 76), new(16, 60), -14);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Nod);
        BeastEye.Draw(canvas, (x, y) => new(12 - x, -49 + y), 6.4f, 2, 4.4f, beast.Eyes, 0.26f, beast.Glows);
        using var brow = Curves.Closed(new(24, -49), new(24, -49), new(12, -57), new(0, -60), new(0, -60), new(12, -62), new(23, -55));
        using var hide = Brush.Solid(leaf.Mix(Dusk, 0.6f));
        canvas.DrawPath(brow, hide);
        using var drop = Brush.Solid(SKColor.Parse("D8FF90"));
        using var edge = Brush.Solid(Ink).Line(1);
        canvas.DrawOval(67, 12, 2.2f, 3.4f, edge);
        canvas.DrawOval(67, 12, 2.2f, 3.4f, drop);
    }

    private static void AddTeeth(Layers layers, ReadOnlySpan<SKPoint> roots, float way, float length)
    {
        foreach (var root in roots)
            layers.Add(Curves.Closed(Limb.From(root, way + 90, length * 0.2f), Limb.From(root, way + 90, length * 0.2f), Limb.From(
                Limb.From(root, way, length * 0.6f), way + 90, length * 0.14f), Limb.From(root, way + 8, length), Limb.From(root, way + 8, length),
                Limb.From(root, way - 90, length * 0.2f), Limb.From(root, way - 90, length * 0.2f)), SKColor.Parse("FFF2D8"), 0.8f);
    }
}
