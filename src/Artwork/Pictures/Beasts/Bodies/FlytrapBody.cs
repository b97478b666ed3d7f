using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A flytrap in a straw hat, and the roses who started it.</summary>
internal sealed class FlytrapBody(Beast beast, SKColor trap) : IBeastBody
{
    private readonly SKColor leaf = beast.ColourOf("dark", SKColor.Parse("6FA83C"));

    /// <summary>Over the rose.</summary>
    private static readonly SKMatrix Nod = SKMatrix.CreateTranslation(-16, -8).PreConcat(SKMatrix.CreateRotationDegrees(4, -10, -10))
        .PreConcat(SKMatrix.CreateScale(0.88f, 0.88f, 0, -10));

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
        AddTrap(layers);
        if (layers.IsFramed)
            Quarrel.AddBed(layers);
        Quarrel.AddPointing(layers, leaf, new(-10, 66), new(4, 80), new(20, 66), -24);
    }

    private void AddTrap(Layers layers)
    {
        using var moved = layers.Transform(Nod);
        AddLashes(layers);
        // The lower half, what is between them, and the upper half.
        layers.Add(Curves.Closed(new(-46, -14), new(-40, 18), new(-16, 34), new(16, 34), new(40, 18), new(46, -14)), leaf);
        layers.Add(Curves.Closed(new(-39, -10), new(-33, 13), new(-14, 26), new(14, 26), new(33, 13), new(39, -10)), trap, 0.8f);
        layers.Add(Curves.Closed(new(-46, -20), new(-20, -30), new(20, -30), new(46, -20), new(26, 8), new(0, 14), new(-26, 8)),
            trap.Mix(Dusk, 0.7f));
        layers.Tint(Curves.Oval(2, 8, 18, 9), SKColor.Parse("F08AA0"));
        layers.Add(Curves.Closed(new(-50, -12), new(-44, -50), new(-18, -68), new(18, -68), new(44, -50), new(50, -12), new(22, -24), new(-22, -24)),
            leaf);
        layers.Add(Curves.Closed(new(-41, -22), new(-36, -45), new(-15, -59), new(15, -59), new(36, -45), new(41, -22), new(20, -30), new(-20, -30)),
            trap, 0.8f);
        foreach (float side in Halves.Sides)
            layers.Dent(Curves.Oval(side * 15, -40, 9, 8), 0.5f);
        Quarrel.AddStrawHat(layers, new(0, -62), -6, 0.94f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Nod);
        foreach (float side in Halves.Sides)
            BeastEye.Draw(canvas, (x, y) => new(side * (15 + x), -40 + y), 8, 2.4f, 6, beast.Eyes, 0.3f, beast.Glows);
        using var brow = Brush.Solid(leaf.Mix(Dusk, 0.7f)).Line(4);
        foreach (float side in Halves.Sides)
            canvas.DrawLine(side * 5, -46, side * 26, -54, brow);
    }

    /// <summary>Around both halves.</summary>
    private void AddLashes(Layers layers)
    {
        for (int way = 0; way < 360; way += 18)
        {
            SKPoint root = new(MathF.Cos(way * MathF.PI / 180) * 40, -16 + MathF.Sin(way * MathF.PI / 180) * 44);
            layers.Add(Tail.Along((root, 3.4f), (Limb.From(root, way, 12), 2.6f), (Limb.From(root, way - 12, 23), 0.8f)),
                leaf.Mix(SKColors.White, 0.3f), 0.9f);
        }
    }
}
