using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A giant of fire who has been calm for ages. It takes all he has, and the village at his feet keeps count.</summary>
internal sealed class TemperBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Steam = SKColor.Parse("F2E8EC"), Silk = SKColor.Parse("7A3A8C"), Meadow = SKColor.Parse("6FA544");

    private readonly SKColor flame = beast.ColourOf("pale", SKColor.Parse("F04A20"));

    public float Foot => 92;

    public (float Left, float Right) Core => (-62, 64);

    public void Add(Layers layers)
    {
        AddSteam(layers);
        AddTopknot(layers);
        AddTrunk(layers);
        AddHead(layers);
        AddCup(layers);
        foreach (float side in Sides)
            AddArm(layers, side);
        if (layers.IsFramed)
            AddVillage(layers);
    }

    /// <summary>Eyes closed, teeth clenched.</summary>
    public void DrawFeatures(SKCanvas canvas)
    {
        using var lid = Brush.Solid(Ink).Line(2.4f);
        foreach (float side in Sides)
        {
            using (var eye = Curves.Open(P(side, 5, -7), P(side, 13, 0), P(side, 23, -9)))
                canvas.DrawPath(eye, lid);
        }

        // The corners are drawn down.
        using var mouth = Curves.Closed(
            new(-17, 25), new(-15, 17), new(-6, 14), new(8, 14), new(17, 17), new(19, 25), new(17, 29), new(8, 24), new(-6, 24), new(-15, 29));
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(mouth, white);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var gap = Brush.Solid(Ink).Line(1))
        {
            using var bite = Curves.Open(new(-17, 25), new(-8, 18.6f), new(10, 18.6f), new(19, 25));
            canvas.DrawPath(bite, gap);
            for (int i = -2; i <= 2; i++)
                canvas.DrawLine(i * 5.2f + 1, 12, i * 6 + 1, 30, gap);
        }

        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.8f);
        canvas.DrawPath(mouth, rim);
    }

    /// <summary>It has to go somewhere.</summary>
    private static void AddSteam(Layers layers)
    {
        foreach (float side in Sides)
        {
            foreach (var (x, y, size, mix) in (ReadOnlySpan<(float, float, float, float)>)[
                (66, -34, 13, 0.16f), (76, -22, 11, 0.2f), (57, -20, 9, 0.08f), (64, -24, 10, 0), (47, -12, 5.4f, 0),
            ])
                layers.Add(Curves.Oval(P(side, x, y), size, size * 0.86f), Steam.Mix(Dusk, mix), 0.9f);
        }
    }

    /// <summary>Flames that are combed back and tied, as they should be.</summary>
    private void AddTopknot(Layers layers)
    {
        var heart = SKColor.Parse("FFC850");
        foreach (var (from, bend, neck, tip) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, SKPoint)>)[
            (new(-4, -46), new(-20, -58), new(-18, -72), new(-30, -84)), (new(6, -46), new(22, -58), new(20, -70), new(33, -80)),
            (new(1, -46), new(-5, -66), new(6, -80), new(0, -102)),
        ])
        {
            Flames.AddTongue(layers, from, bend, neck, tip, 10, flame);
            Flames.AddTongue(layers, from, Limb.Towards(from, bend, 0.8f), Limb.Towards(from, neck, 0.7f), Limb.Towards(from, tip, 0.7f), 5.4f,
                heart);
        }

        layers.Add(Limb.Along((new(-8, -43), 5), (new(10, -43), 5)), Gold);
    }

    /// <summary>He sits on his legs, in silk trousers.</summary>
    private void AddTrunk(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-14, 22), new(16, 22), new(28, 34), new(48, 38), new(58, 54), new(50, 80), new(44, 112), new(-42, 112), new(-48, 80), new(-56, 54),
            new(-46, 38), new(-26, 34)), skin.Mix(Dusk, 0.06f));
        layers.Dent(Curves.Closed(new(-1, 58), new(3, 58), new(3, 78), new(-1, 78)), 0.6f);
        layers.Fold((new(-4, 74), new(-20, 80), new(-40, 64), 5), (new(6, 74), new(22, 80), new(42, 64), 5));
        layers.Tint(Curves.Closed(new(-34, 24), new(36, 24), new(30, 44), new(4, 50), new(-26, 44)), Dusk.Fade(0.4f));
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 2, 104), P(side, 22, 92), P(side, 52, 92), P(side, 76, 106), P(side, 74, 124), P(side, 40, 132), P(side, 4, 132)), Silk);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 26, -14), P(side, 38, -22), P(side, 50, -28), P(side, 50, -28), P(side, 45, -8), P(side, 36, 6), P(side, 28, 6)), skin);
            Horns.Add(layers, "horns", (x, y) => P(side, 10 + x * 0.9f, -30 + y * 0.9f));
        }

        layers.Add(Curves.Closed([.. Mirror((10, -43), (27, -38), (32, -14), (36, 8), (28, 28), (10, 36))]), skin);
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 14, -5), 10, 7), 0.7f);
            layers.Bloom(P(side, 24, 10), 12, 9, flame);
        }

        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 3, -9), P(side, 3, -9), P(side, 8, -15), P(side, 20, -21), P(side, 29, -19), P(side, 29, -19), P(side, 20, -15),
                P(side, 9, -8)), flame, 0.9f);

        layers.Add(Curves.Closed(new(-3, -8), new(5, -8), new(7, 2), new(11, 8), new(1, 12), new(-9, 8), new(-4, 2)),
            skin.Mix(SKColors.White, 0.12f), 0.9f);
        // A vein that gives him away.
        foreach (var (from, over, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(6, -36), new(11, -34), new(10, -28)), (new(21, -33), new(15, -32), new(14, -38)), (new(20, -25), new(15, -27), new(12, -23)),
        ])
            layers.Cut(Curves.Open(from, over, to), 2.2f, SKColor.Parse("A01828"));
        layers.Add(Curves.Closed(new(-7, 31), new(9, 31), new(8, 42), new(1, 58), new(1, 58), new(-6, 42)), flame.Mix(Dusk, 0.5f), 0.9f);
    }

    /// <summary>Camomile tea is said to help.</summary>
    private static void AddCup(Layers layers)
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-9, 48, 4), (11, 46, 4.6f)])
            layers.Add(Puff.Of(x, y, size), Steam, 0.8f);
        layers.Add(Curves.Closed(
            new(-19, 56), new(-19, 56), new(21, 56), new(21, 56), new(18, 74), new(10, 84), new(-8, 84), new(-16, 74)), SKColor.Parse("F4F0E8"));
        layers.Add(Curves.Oval(1, 56, 20, 4.4f), SKColor.Parse("F4F0E8"));
        layers.Tint(Curves.Oval(1, 56.6f, 17, 3), SKColor.Parse("D89A30"));
        for (int way = 0; way < 360; way += 60)
            layers.Add(Curves.Oval(Limb.From(new(1, 70), way, 4.4f), 2.6f, 2.6f), SKColors.White, 0.7f);
        layers.Add(Curves.Oval(1, 70, 2.8f, 2.8f), Gold, 0.7f);
    }

    /// <summary>Both hands hold on to it.</summary>
    private void AddArm(Layers layers, float side)
    {
        SKPoint shoulder = P(side, 46, 50), elbow = P(side, 60, 82), wrist = P(side, 30, 74);
        layers.Add(Tail.Along((shoulder, 14), (elbow, 12), (wrist, 7.4f)), skin.Mix(Dusk, 0.03f), joint: P(side, 38, 44));
        var hand = skin.Mix(SKColors.White, 0.08f);
        layers.Add(Limb.Along((wrist, 6.8f), (P(side, 21, 71), 7.8f)), hand, joint: wrist);
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((P(side, 20, 64 + i * 5), 3), (P(side, 11 + i % 3, 65 + i * 4.8f), 2.6f)), hand, 0.8f);
    }

    /// <summary>A board with a stroke for each day since the last time.</summary>
    private static void AddVillage(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-110, 118), new(-60, 112), new(-20, 116), new(20, 114), new(60, 110), new(110, 118), new(110, 150), new(110, 150), new(-110, 150),
            new(-110, 150)), Meadow);
        Countryside.AddCottage(layers, new(-56, 120), 1.1f);
        Countryside.AddCottage(layers, new(58, 118), 1.1f);
        Countryside.AddPine(layers, new(-34, 122), 20);
        layers.Add(Curves.Closed(
            new(-110, 126), new(-70, 120), new(-30, 123), new(0, 126), new(34, 122), new(70, 118), new(110, 124), new(110, 150), new(110, 150),
            new(-110, 150), new(-110, 150)), Meadow.Mix(SKColors.White, 0.06f), 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[-20, 24])
            layers.Add(Limb.Along((new(x, 96), 2), (new(x, 128), 2)), Wood);
        layers.Add(Polygon.Of([new(-27, 88), new(31, 87), new(31, 117), new(-27, 118)]), Wood.Mix(Straw, 0.4f));
        var days = Enumerable.Range(0, 8).Select(i => new SKPoint(-23 + i % 4 * 13.4f, 91 + i / 4 * 13)).ToList();
        layers.Cut(days.SelectMany(day => Enumerable.Range(0, 4).Select(i => Curves.Open(
            new(day.X + i * 2.6f, day.Y), new(day.X + i * 2.6f - 0.5f, day.Y + 10)))), 1.2f, Ink);
        layers.Cut(days.Select(day => Curves.Open(new(day.X - 2, day.Y + 8), new(day.X + 9.6f, day.Y + 2))), 1.2f, Red);
    }
}
