using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A mirror, and somebody who steps out of it in new shoes. Yours still stand before it.</summary>
internal sealed class MirrorBody(Beast beast, SKColor frame) : IBeastBody
{
    private const float Floor = 96;

    private static readonly SKColor Shadow = SKColor.Parse("241A44"), Ruby = SKColor.Parse("B02838"), Patent = SKColor.Parse("E0303C");

    private readonly SKColor gold = beast.ColourOf("pale", Gold);

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Along((P(side, 34, 40), 4), (P(side, 50, Floor - 4), 4)), gold.Mix(Dusk, 0.25f));
        layers.Add(Curves.Oval(1, -12, 52, 70), gold);
        for (int i = 0; i < 12; i++)
        {
            float way = i * MathF.Tau / 12;
            layers.Add(Curves.Oval(1 + MathF.Cos(way) * 47.6f, -12 + MathF.Sin(way) * 65.6f, 4.8f, 4.8f),
                i % 3 == 0 ? Ruby : gold.Mix(SKColors.White, 0.3f), 0.8f);
        }

        layers.Add(Curves.Closed(P(-1, 18, -78), P(-1, 12, -92), P(1, 0, -98), P(1, 12, -92), P(1, 18, -78)), gold.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Oval(1, -87, 4.4f, 5.4f), Ruby, 0.8f);
        layers.Add(Curves.Oval(1, -12, 41.5f, 59), frame.Mix(SKColor.Parse("9AD0F0"), 0.5f), 0.9f);
        foreach (var (x, wide) in (ReadOnlySpan<(float, float)>)[(-24, 7), (-10, 3), (18, 8)])
            layers.Tint(Polygon.Of([new(x + 30, -76), new(x + 30 + wide, -76), new(x - 30 + wide, 56), new(x - 30, 56)]),
                SKColors.White.Fade(0.3f));
        layers.Tint(Curves.Closed(P(-1, 10, 0), P(1, 10, 0), P(1, 30, 12), P(1, 34, 70), P(-1, 34, 70), P(-1, 30, 12)), Shadow);
        layers.Add(Curves.Closed([.. Mirror((10, -48), (22, -40), (22, -18), (15, 0), (6, 6))]), Shadow.Mix(SKColors.White, 0.06f), 0.7f);
        AddHands(layers);
        AddLeg(layers);
        AddOldShoes(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 9.6f + x, -24 + y), 5.2f, 1.6f, 3.6f, colour, 0.24f, beast.Glows);
        using var line = Brush.Solid(colour.Mix(SKColors.White, 0.5f)).Line(1.8f);
        using var smile = Curves.Open(P(-1, 13, -13), P(-1, 5, -5), P(1, 5, -5), P(1, 13, -13));
        canvas.DrawPath(smile, line);
    }

    /// <summary>They already hold the frame.</summary>
    private static void AddHands(Layers layers)
    {
        foreach (float side in Sides)
            for (int i = 0; i < 4; i++)
                layers.Add(Limb.Along((P(side, 38, -4 + i * 5.8f), 3), (P(side, 55, -6 + i * 6.2f), 2.7f)), Shadow.Mix(SKColors.White, 0.1f), 0.8f);
    }

    /// <summary>Everybody may look.</summary>
    private static void AddLeg(Layers layers)
    {
        SKPoint ankle = new(44, 52);
        layers.Add(Tail.Along((new(4, 40), 12), (new(18, 30), 12.4f), (new(32, 38), 10), (ankle, 7.6f)), Shadow.Mix(SKColors.White, 0.04f),
            joint: new(2, 40));
        using var moved = layers.Move(ankle, -36, 1.05f);
        layers.Add(Curves.Closed(
            new(-10, -8), new(10, -8), new(12, 2), new(26, 4), new(40, 10), new(44, 18), new(40, 20), new(40, 20), new(14, 20), new(6, 14),
            new(1, 14), new(1, 22), new(1, 22), new(-9, 22), new(-9, 22), new(-11, 6)), Patent);
        layers.Polish(0.7f);
        layers.Add(Polygon.Of([new(12, -1), new(26, 2), new(23, 13), new(9, 10)]), Gold);
        layers.Add(Polygon.Of([new(15, 3), new(21, 4.4f), new(20, 9), new(14, 7.6f)]), Patent, 0.8f);
        layers.AddGlow(new(32, 10), 9, SKColors.White.Fade(0.8f));
    }

    /// <summary>They have been everywhere, and it shows.</summary>
    private static void AddOldShoes(Layers layers)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-44, -4), (-56, 0)])
        {
            SKPoint At(float across, float down) => new(x + across, Floor + y + down);
            layers.Add(Curves.Closed(At(16, 0), At(16, 0), At(16, -26), At(16, -26), At(2, -27), At(1, -14), At(-10, -14), At(-17, -8), At(-17, 0),
                At(-17, 0)), SKColor.Parse("8A6A50"));
            layers.Add(Limb.Along((At(-16, -1), 2), (At(16, -1), 2)), Leather.Mix(Dusk, 0.3f), 0.8f);
            layers.Add(Polygon.Of([At(5, -19), At(12, -20), At(12, -12), At(6, -12)]), SKColor.Parse("5A7A8A"), 0.8f);
        }

        // A toe would like to know what is going on.
        layers.Add(Curves.Oval(-73, Floor - 7, 4, 3.4f), Villagers.SkinOf(layers), 0.9f);
    }
}
