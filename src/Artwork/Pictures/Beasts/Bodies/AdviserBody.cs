using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A skull that has a stall for advice. Its board shows the advice.</summary>
internal sealed class AdviserBody(Beast beast, SKColor coat) : IBeastBody
{
    private const float Floor = 114;

    private static readonly SKColor Awning = SKColor.Parse("7A4A9A"), Cushion = SKColor.Parse("B8304A");

    private static readonly SKMatrix Head = SKMatrix.CreateTranslation(-8, -14).PreConcat(SKMatrix.CreateRotationDegrees(-5))
        .PreConcat(SKMatrix.CreateScale(0.8f, 0.8f));

    private readonly SkullBody skull = new(beast, coat);

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Polygon.Of([P(side, 62, -70), P(side, 70, -70), P(side, 70, Floor), P(side, 62, Floor)]), Wood);
        AddAwning(layers);
        layers.Add(Curves.Closed(new(-50, 32), new(-44, 22), new(-8, 26), new(30, 22), new(36, 32), new(30, 42), new(-44, 42)), Cushion);
        using (layers.Transform(Head))
            skull.Add(layers);
        Bones.AddArm(layers, new(56, 44), new(58, 20), new(46, -2), 1.9f);
        Bones.AddHand(layers, new(46, -2), -78, 1.9f, 1, -1, isThumbIn: true);
        AddCounter(layers);
        AddFees(layers, new(-52, 38));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Head);
        skull.DrawFeatures(canvas);
        BeastEye.DrawGlasses(canvas, 14, 0, 14);
    }

    private static void AddAwning(Layers layers)
    {
        layers.Add(Polygon.Of([new(-62, -92), new(64, -92), new(78, -62), new(-76, -62)]), Awning);
        for (int i = 0; i < 4; i++)
            layers.Tint(Polygon.Of([new(-47 + i * 31.5f, -92), new(-31 + i * 31.5f, -92), new(-38 + i * 38.5f, -62), new(-57 + i * 38.5f, -62)]),
                Linen);
        for (int i = 0; i < 8; i++)
            layers.Add(Curves.Closed(new(-76 + i * 19.25f, -63), new(-76 + i * 19.25f, -63), new(-57 + i * 19.25f, -63), new(-57 + i * 19.25f, -63),
                new(-58 + i * 19.25f, -50), new(-66.4f + i * 19.25f, -46), new(-75 + i * 19.25f, -50)), i % 2 == 0 ? Awning : Linen, 0.9f);
    }

    private static void AddCounter(Layers layers)
    {
        layers.Add(Polygon.Of([new(-68, 44), new(70, 44), new(70, Floor), new(-68, Floor)]), Wood);
        layers.Add(Polygon.Of([new(-76, 38), new(78, 38), new(78, 47), new(-76, 47)]), Wood.Mix(SKColors.White, 0.2f));
        layers.Add(Polygon.Of([new(-34, 51), new(36, 51), new(36, 95), new(-34, 95)]), Linen);
        AddBomb(layers, new(0, 76));
        foreach (var (width, colour) in (ReadOnlySpan<(float, SKColor)>)[(6.4f, Ink), (4, SKColor.Parse("E8383C"))])
        {
            layers.Cut(Curves.Oval(1, 73, 19, 19), width, colour);
            layers.Cut(Curves.Open(new(-12, 60), new(14, 86)), width, colour);
        }
    }

    /// <summary>From those who did listen.</summary>
    private static void AddFees(Layers layers, SKPoint foot)
    {
        SKPoint At(float x, float y) => foot + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-9, 0), At(-9, 0), At(-11, -6), At(-11, -20), At(-7, -26), At(7, -26), At(11, -20), At(11, -6), At(9, 0),
            At(9, 0)), SKColor.Parse("CFE6EE"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-5, -3), (4, -3), (0, -6), (-4, -9), (5, -9)])
            layers.Add(Curves.Oval(At(x, y), 4.4f, 2.6f), Gold, 0.7f);
        layers.Add(Limb.Along((At(-9, -26), 2.2f), (At(9, -26), 2.2f)), SKColor.Parse("CFE6EE").Mix(SKColors.White, 0.4f), 0.9f);
    }

    /// <summary>Somebody has lit it.</summary>
    private static void AddBomb(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Tail.Along((At(5, -9), 1.4f), (At(8, -15), 1.4f), (At(12, -13), 1.4f)), Wood, 0.8f);
        layers.Add(Light.Star(At(13, -13), 7, 3, 8), SKColor.Parse("FFC03C"), 0.8f);
        layers.Add(Curves.Oval(middle, 12, 12), Iron.Mix(Ink, 0.6f));
    }
}
