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
        // It is wide open, with a half at each side.
        layers.Add(Curves.Closed([.. Halves.Mirror((10, -62), (40, -62), (58, -34), (54, 4), (30, 24), (8, 24))]), leaf);
        layers.Add(Curves.Closed([.. Halves.Mirror((10, -53), (36, -53), (49, -32), (46, 0), (27, 16), (8, 17))]), leaf.Mix(Straw, 0.5f), 0.8f);
        foreach (float side in Halves.Sides)
            layers.Bloom(new(side * 42 + 1, -14), 30, 44, trap.Mix(Red, 0.4f));
        layers.Cut(Curves.Open(new(1, -52), new(1, -6)), 1.4f, leaf.Mix(Dusk, 0.4f));
        AddLook(layers);
        Quarrel.AddStrawHat(layers, new(0, -62), -6, 0.94f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
    }

    /// <summary>Down at a rose. What there is to say comes out of the corner of the mouth.</summary>
    private void AddLook(Layers layers)
    {
        foreach (float x in (ReadOnlySpan<float>)[-18, 20])
        {
            layers.Add(Curves.Oval(x, -24, 10, 11), SKColors.White, 0.9f);
            layers.Tint(Curves.Oval(x + 4, -19.4f, 4.6f, 5.4f), Ink);
            layers.Tint(Polygon.Of([new(x - 12, -40), new(x + 12, -40), new(x + 12, -25), new(x - 12, -27)]), leaf);
            layers.Cut(Curves.Open(new(x - 10, -27), new(x + 10, -25.4f)), 1.6f);
        }

        layers.Pen((new(-4, -36), new(-16, -41), new(-31, -38), 3.6f), (new(8, -40), new(20, -50), new(34, -40), 3.6f));
        layers.Add(Curves.Closed(new(-10, 4), new(-10, 4), new(4, 4), new(22, -4), new(22, -4), new(20, 10), new(8, 13)), Ink, 0.9f);
        layers.Tint(Curves.Oval(13, 11, 8, 5), SKColor.Parse("F08AA0"));
    }

    /// <summary>Around both halves.</summary>
    private void AddLashes(Layers layers)
    {
        for (int way = 0; way < 360; way += 18)
        {
            var root = new SKPoint(1 + MathF.Cos(way * MathF.PI / 180) * 50, -18 + MathF.Sin(way * MathF.PI / 180) * 38);
            layers.Add(Tail.Along((root, 3.4f), (Limb.From(root, way, 12), 2.6f), (Limb.From(root, way - 12, 23), 0.8f)),
                leaf.Mix(SKColors.White, 0.3f), 0.9f);
        }
    }
}
