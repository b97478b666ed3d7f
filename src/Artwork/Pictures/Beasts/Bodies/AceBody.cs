using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>The ace that looks out of a sleeve, whose owner has the other four in his hand.</summary>
internal sealed class AceBody(Beast beast, SKColor card) : IBeastBody
{
    private const float Cuff = 48, Low = 160;

    private static readonly SKColor Violet = SKColor.Parse("6A4AA8"), Cloth = SKColor.Parse("34406E");

    /// <summary>Of the ace, who is in nobody's way.</summary>
    private static readonly SKMatrix Lean =
        SKMatrix.CreateTranslation(-20, -6).PreConcat(SKMatrix.CreateRotationDegrees(-8)).PreConcat(SKMatrix.CreateScale(0.84f, 0.84f));

    public float Foot => 112;

    public (float Left, float Right) Core => (-74, 86);

    public void Add(Layers layers)
    {
        layers.Add(Curves.Oval(4, Cuff + 2, 58, 10), Cloth.Mix(Ink, 0.7f));
        AddHand(layers);
        using (layers.Transform(Lean))
        {
            layers.Add(Sheet(), card);
            layers.Cut(Curves.Open(P(-1, 30, 98), P(-1, 31, -38), P(1, 31, -38), P(1, 30, 98)), 1.2f, Gold);
            AddSuit(layers, 0, new(-25, -31), 0.42f);
            AddSuit(layers, 0, new(1, 46), 0.9f);
            AddCap(layers);
            foreach (float side in Sides)
                layers.Dent(Curves.Oval(P(side, 13, -13), 9, 9), 0.6f);
            layers.Tint(Curves.Closed(P(-1, 13, -30), P(-1, 18, -14), P(-1, 13, 2), P(-1, 8, -14)), Ink);
            layers.Tint(Curves.Closed(P(1, 13, -30), P(1, 18, -14), P(1, 13, 2), P(1, 8, -14)), Red);
        }

        AddSleeve(layers);
        // He holds on to the cuff.
        foreach (float x in (ReadOnlySpan<float>)[-56, 8])
        {
            for (int i = 0; i < 3; i++)
                layers.Add(Limb.Along((new(x + i * 6, Cuff - 8), 3.8f), (new(x + i * 6 + 0.6f, Cuff + 5), 3.4f)), SKColors.White.Mix(Dusk, 0.04f),
                    0.9f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Lean);
        BeastEye.Draw(canvas, (x, y) => P(-1, 13 + x, -13 + y), 7, 1.8f, 5, beast.ColourOf("eyes", SKColor.Parse("F0B030")), 0.28f, beast.Glows);
        using var rim = Brush.Solid(Ink).Line(1.7f);
        using (var wink = Brush.Solid(Ink).Line(3))
        using (var lid = Curves.Open(new(6, -10), new(14, -18), new(22, -9)))
            canvas.DrawPath(lid, wink);
        using var nose = Brush.Radial(0, -4, 7, SKColor.Parse("FF9A90"), Red, SKColor.Parse("7A1020"));
        canvas.DrawCircle(1, -2, 5, nose);
        canvas.DrawCircle(1, -2, 5, rim);
        using var grin = Curves.Closed(
            P(-1, 22, 6), P(-1, 22, 6), P(-1, 10, 13), P(1, 10, 12), P(1, 25, 0), P(1, 25, 0), P(1, 16, 22), P(-1, 12, 24));
        using (var white = Brush.Solid(SKColor.Parse("FFF8EC")))
            canvas.DrawPath(grin, white);
        canvas.Save();
        canvas.ClipPath(grin, antialias: true);
        for (int i = -3; i <= 3; i++)
            canvas.DrawLine(1 + i * 6, 0, 1 + i * 5, 28, rim);
        canvas.Restore();
        canvas.DrawPath(grin, rim);
    }

    private static SKPath Sheet() => Curves.Closed(
        new(-37, -38), new(-37, -46), new(-30, -46), new(32, -46), new(39, -46), new(39, -38), new(39, 100), new(39, 100), new(-37, 100),
        new(-37, 100));

    private static void AddCap(Layers layers)
    {
        foreach (var (bend, tip, colour) in (ReadOnlySpan<(SKPoint, SKPoint, SKColor)>)[
            (new(-34, -84), new(-54, -52), Red), (new(36, -84), new(56, -52), Violet), (new(1, -86), new(14, -98), Gold),
        ])
        {
            layers.Add(Tail.Along((new(bend.X * 0.3f, -48), 17), (Limb.Towards(new(bend.X * 0.3f, -48), bend, 0.8f), 12), (tip, 3)), colour);
            layers.Add(Curves.Oval(tip.X, tip.Y + 3, 5.4f, 5.4f), Gold.Mix(SKColors.White, 0.2f), 0.9f);
        }

        layers.Add(Curves.Closed(new(-32, -48), new(1, -57), new(34, -48), new(34, -38), new(1, -45), new(-32, -38)), Gold);
    }

    /// <summary>All four that there are.</summary>
    private void AddHand(Layers layers)
    {
        var palm = new SKPoint(48, 26);
        for (int suit = 3; suit >= 0; suit--)
        {
            using var moved = layers.Move(new(palm.X, palm.Y + 6), 40 - suit * 19);
            layers.Add(Curves.Closed(new(-15, -60), new(-15, -64), new(-11, -64), new(11, -64), new(15, -64), new(15, -60), new(15, 0), new(15, 0),
                new(-15, 0), new(-15, 0)), card);
            AddSuit(layers, suit, new(-9, -56), 0.26f);
            AddSuit(layers, suit, new(0, -40), 0.62f);
        }

        var skin = SKColor.Parse("E8B08C");
        Fist.Add(layers, new(44, 62), palm, -70, -90, 2.1f, skin);
        layers.Add(Curves.Oval(50, 30, 3.4f, 3), Red, 0.8f);
    }

    /// <summary>Of a good coat, and the cuff of a shirt.</summary>
    private static void AddSleeve(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-58, Cuff), new(-58, Cuff), new(4, Cuff + 14), new(66, Cuff), new(66, Cuff), new(68, Cuff + 30), new(68, Cuff + 30),
            new(4, Cuff + 46), new(-60, Cuff + 30), new(-60, Cuff + 30)), Linen);
        layers.Add(Curves.Oval(-34, Cuff + 17, 4.6f, 4.6f), Gold);
        layers.Add(Curves.Closed(
            new(-66, Cuff + 20), new(-66, Cuff + 20), new(4, Cuff + 38), new(74, Cuff + 20), new(74, Cuff + 20), new(80, 120), new(86, Low),
            new(86, Low), new(-80, Low), new(-80, Low), new(-72, 120)), Cloth);
        layers.Fold((new(-40, 96), new(-48, 120), new(-46, 150), 6), (new(20, 100), new(28, 124), new(24, 154), 6));
        foreach (float y in (ReadOnlySpan<float>)[90, 104, 118])
            layers.Add(Curves.Oval(58, y, 4.6f, 4.6f), Gold);
    }

    /// <param name="suit">Spades, hearts, clubs or diamonds.</param>
    private static void AddSuit(Layers layers, int suit, SKPoint at, float size)
    {
        SKPoint S(float x, float y) => new(at.X + x * size, at.Y + y * size);
        var shape = suit switch
        {
            1 => Curves.Closed(S(0, 17), S(0, 17), S(-15, 0), S(-13, -13), S(-3, -13), S(0, -5), S(3, -13), S(13, -13), S(15, 0)),
            2 => Curves.Closed(
                S(-4, -4), S(-9, -14), S(0, -20), S(9, -14), S(4, -4), S(15, -6), S(16, 8), S(4, 7), S(6, 17), S(-6, 17), S(-4, 7), S(-16, 8),
                S(-15, -6)),
            3 => Polygon.Of([S(0, -17), S(12, 0), S(0, 17), S(-12, 0)]),
            _ => Curves.Closed(S(0, -14), S(0, -14), S(14, 0), S(13, 10), S(4, 9), S(6, 17), S(-6, 17), S(-4, 9), S(-13, 10), S(-14, 0)),
        };
        layers.Tint(shape, suit % 2 == 0 ? Ink : Red);
    }
}
