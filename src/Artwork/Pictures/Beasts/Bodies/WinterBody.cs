using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A giant of ice who came to a valley with his suitcase, and is putting up his own trees.</summary>
internal sealed class WinterBody(Beast beast, SKColor ice) : IBeastBody
{
    private static readonly SKColor Snow = SKColor.Parse("EEF6FF"), Wool = SKColor.Parse("D2413C"), Hide = SKColor.Parse("9A5A34");

    /// <summary>He looks at what he is doing.</summary>
    private static readonly SKMatrix Nod = SKMatrix.CreateTranslation(3, -10)
        .PreConcat(SKMatrix.CreateRotationDegrees(9)).PreConcat(SKMatrix.CreateScale(1.22f, 1.22f));

    private readonly SKColor pale = beast.ColourOf("pale", ice.Mix(SKColors.White, 0.5f));

    public float Foot => 48;

    public (float Left, float Right) Core => (-62, 64);

    public void Add(Layers layers)
    {
        AddBack(layers);
        using (layers.Transform(Nod))
            AddHead(layers);
        AddScarf(layers);
        if (layers.IsFramed)
            AddSuitcase(layers);
        AddArms(layers);
        if (layers.IsFramed)
            AddValley(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Nod);
        GolemHead.DrawFace(canvas, beast.ColourOf("eyes", SKColor.Parse("40C8F8")));
    }

    private void AddBack(Layers layers)
    {
        foreach (var (side, x, y, tip) in (ReadOnlySpan<(float, float, float, float)>)[
            (1, 32, 0, -30), (-1, 32, 0, -40), (1, 47, 4, -40), (-1, 47, 4, -28), (1, 60, 14, -16), (-1, 60, 14, -20),
        ])
            Rock.Add(layers, pale, P(side, x - 9, y), P(side, x + 4, tip), P(side, x + 9, y + 4));
        Rock.Add(layers, ice.Mix(Dusk, 0.08f), new(-40, 4),
            new(-10, -6), new(14, -6), new(44, 4), new(50, 40), new(46, 130), new(-46, 130), new(-50, 40));
        layers.Cut(Curves.Open(new(4, 30), new(0, 52), new(6, 70), new(0, 92)), 1);
        foreach (float side in Sides)
            Rock.Add(layers, ice, P(side, 20, 6), P(side, 34, -8), P(side, 56, -4), P(side, 68, 14), P(side, 62, 34), P(side, 40, 38),
                P(side, 24, 26));
    }

    private void AddHead(Layers layers)
    {
        foreach (var (x, y, high) in (ReadOnlySpan<(float, float, float)>)[(-13, -37, 13), (14, -37, 15), (-4, -42, 21), (6, -41, 17)])
            Rock.Add(layers, pale, new(x - 6, y + 5), new(x + x * 0.5f, y - high), new(x + 6, y + 5));
        GolemHead.Add(layers, ice);
    }

    /// <summary>Knitted by somebody in the valley, who hoped that he would leave.</summary>
    private static void AddScarf(Layers layers)
    {
        layers.Add(Curves.Closed(new(-16, 10), new(-16, 10), new(-24, 60), new(-24, 60), new(-8, 62), new(-8, 62), new(-2, 12), new(-2, 12)),
            Wool.Mix(Dusk, 0.1f));
        foreach (float y in (ReadOnlySpan<float>)[26, 38, 50])
            layers.Trim(Curves.Open(new(-26, y), new(0, y + 3)), 3.4f, Snow);
        for (int i = 0; i < 5; i++)
            layers.Add(Limb.Along((new(-22 + i * 3.2f, 60), 1.4f), (new(-23 + i * 3.4f, 68), 1.2f)), Wool, 0.7f);
        layers.Add(Curves.Closed(
            new(-33, -16), new(-24, -3), new(-10, 3), new(14, 3), new(28, -3), new(36, -16), new(41, 0), new(24, 15), new(2, 19), new(-20, 15),
            new(-38, 0)), Wool);
        foreach (float x in (ReadOnlySpan<float>)[-26, -9, 9, 27])
            layers.Trim(Curves.Open(new(x * 0.8f, -12 + x * x * 0.004f), new(x * 1.06f, 8), new(x * 0.9f, 22)), 3.4f, Snow);
    }

    /// <summary>With the label of the hotel where he stayed before.</summary>
    private void AddSuitcase(Layers layers)
    {
        layers.Add(Polygon.Of([new(-66, 50), new(-14, 54), new(-12, 84), new(-68, 82)]), Hide.Mix(Dusk, 0.4f));
        layers.Tint(Polygon.Of([new(-62, 54), new(-18, 57), new(-17, 90), new(-63, 90)]), Snow.Mix(ice, 0.4f));
        foreach (var (x, tip) in (ReadOnlySpan<(float, float)>)[(-54, 58), (-44, 64), (-26, 60)])
            Rock.Add(layers, pale, new(x - 5, 84), new(x + 1, tip), new(x + 6, 84));
        layers.Add(Curves.Closed(new(-66, 88), new(-62, 78), new(-46, 74), new(-30, 79), new(-16, 76), new(-10, 88)), Snow);
        layers.Add(Polygon.Of([new(-70, 82), new(-8, 82), new(-11, 118), new(-67, 118)]), Hide);
        layers.Trim(Curves.Open(new(-70, 84), new(-8, 84)), 3.4f, Hide.Mix(Straw, 0.5f));
        foreach (float x in (ReadOnlySpan<float>)[-58, -20])
            layers.Trim(Curves.Open(new(x, 82), new(x, 118)), 5, Leather, Straw);
        var label = new SKPoint(-39, 101);
        layers.Add(Curves.Oval(label, 11.4f, 11.4f), SKColor.Parse("2F7FC0"), 0.9f);
        // A snowflake with its branches.
        for (int way = 30; way < 360; way += 60)
        {
            var fork = Limb.From(label, way, 5.4f);
            layers.Cut(Curves.Open(label, Limb.From(label, way, 9.4f)), 1.2f, Snow);
            layers.Cut(Curves.Open(Limb.From(fork, way - 50, 3.4f), fork, fork, Limb.From(fork, way + 50, 3.4f)), 1, Snow);
        }
    }

    /// <summary>One in the suitcase, the other sets a tree where he thinks that it belongs.</summary>
    private void AddArms(Layers layers)
    {
        Rock.Add(layers, ice.Mix(Dusk, 0.06f), new(-64, 26), new(-46, 30), new(-44, 52), new(-52, 64), new(-70, 58), new(-72, 36));
        Rock.Add(layers, ice, new(-66, 54), new(-50, 54), new(-38, 68), new(-42, 80), new(-58, 80), new(-70, 70));
        Rock.Add(layers, ice.Mix(Dusk, 0.06f), new(46, 30), new(64, 24), new(76, 38), new(74, 60), new(58, 64), new(48, 52));
        if (layers.IsFramed)
            Countryside.AddPine(layers, new(32, 106), 46, isSnowy: true);
        Rock.Add(layers, ice, new(58, 50), new(74, 52), new(72, 68), new(50, 76), new(38, 72), new(40, 60));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(32, 58), (30, 66), (33, 73)])
            Rock.Add(layers, ice.Mix(SKColors.White, 0.2f), new(x, y), new(x + 6, y - 4), new(x + 15, y - 2), new(x + 15, y + 5),
                new(x + 3, y + 5));
    }

    private static void AddValley(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-100, 118), new(-60, 112), new(-20, 116), new(14, 104), new(50, 102), new(100, 112), new(100, 142), new(100, 142), new(-100, 142),
            new(-100, 142)), Snow);
        Countryside.AddPine(layers, new(58, 120), 24, isSnowy: true);
        Countryside.AddCottage(layers, new(2, 118), 1.1f, isSnowy: true);
        Countryside.AddPine(layers, new(-22, 124), 17, isSnowy: true);
    }
}
