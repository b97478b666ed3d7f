using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A piece of castle wall that has read somebody's plans for it, and can't stop laughing.</summary>
internal sealed class WallBody(Beast beast, SKColor stone) : IBeastBody
{
    private static readonly SKColor Fire = SKColor.Parse("FF8A30"), Moss = SKColor.Parse("6A8A3C");

    /// <summary>It throws itself back.</summary>
    private static readonly SKMatrix Lean = SKMatrix.CreateRotationDegrees(5, 0, 90);

    public float Foot => 96;

    public (float Left, float Right) Core => (-66, 66);

    public void Add(Layers layers)
    {
        using (layers.Transform(Lean))
            AddWall(layers);
        foreach (float side in Sides)
            AddArm(layers, side);
        AddFingers(layers, new(-62, 80), -40);
        AddPlan(layers);
        // The thumb before the paper.
        AddFinger(layers, new(-68, 84), new(-50, 78));
        if (layers.IsFramed)
            AddLadder(layers);
        Fist.AddPointing(layers, new(60, 72), 156, 1.8f, stone.Mix(SKColors.White, 0.16f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Lean);
        Light.Glow(canvas, new(0, 8), 56, Fire.Fade(0.4f));
        using var fire = Brush.Radial(0, 12, 50, SKColor.Parse("FFFCE0"), SKColor.Parse("FFE070"), Fire, Fire.Mix(SKColor.Parse("A01010"), 0.6f));
        using var rim = Brush.Solid(Ink).Line(3.6f);
        foreach (float side in Sides)
        {
            // Squeezed shut with laughter.
            using var eye = Polygon.Of(P(side, 5, -11), P(side, 16, -31), P(side, 27, -32), P(side, 42, -17), P(side, 26, -21), P(side, 17, -20));
            canvas.DrawPath(eye, rim);
            canvas.DrawPath(eye, fire);
        }

        using var mouth = Polygon.Of(
            new(-47, -12), new(-28, 1), new(-9, 5), new(12, 5), new(31, 1), new(49, -12), new(43, 20), new(28, 38), new(12, 46), new(-12, 45),
            new(-28, 37), new(-42, 20));
        canvas.DrawPath(mouth, rim);
        canvas.DrawPath(mouth, fire);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var tooth = Brush.Solid(stone.Mix(SKColors.White, 0.35f)))
        using (var gap = Brush.Solid(Ink).Line(1.8f))
        {
            foreach (var (x, y, wide) in (ReadOnlySpan<(float, float, float)>)[
                (-42, -10, 17), (-24, -4, 17), (-6, -3, 15), (10, -4, 17), (28, -9, 17), (-27, 32, 14), (-12, 38, 16), (5, 38, 13), (19, 33, 14),
            ])
            {
                var brick = SKRect.Create(x, y, wide, 15);
                canvas.DrawRect(brick, tooth);
                canvas.DrawRect(brick, gap);
            }
        }

        canvas.Restore();
    }

    private void AddWall(Layers layers)
    {
        var chance = new Random(beast.Seed);
        layers.Add(Polygon.Of(
        [
            new(-56, 146), new(-58, -66), new(-34, -66), new(-34, -50), new(-13, -50), new(-13, -66), new(13, -66), new(13, -50), new(34, -50),
            new(34, -66), new(58, -66), new(56, 136),
        ]), stone.Mix(Dusk, 0.6f));
        foreach (float x in (ReadOnlySpan<float>)[-57, -12, 35])
            AddBrick(layers, chance, x, -65, 22);
        for (int row = 0; row < 12; row++)
        {
            for (int i = 0; i < 6; i++)
            {
                float x = -66 + i * 27 + row % 2 * 13, left = MathF.Max(x, -57), right = MathF.Min(x + 25, 57);
                if (right - left > 6)
                    AddBrick(layers, chance, left, -48 + row * 16, right - left);
            }
        }

        // Laughter has opened its joints.
        foreach (float side in Sides)
            layers.Pen((P(side, 40, 24), P(side, 48, 32), P(side, 50, 46), 2.4f), (P(side, 30, -32), P(side, 34, -42), P(side, 29, -50), 2.4f));
        layers.Add(Curves.Closed([new(33, -68), new(46, -71), new(60, -67), .. Fur.Tufts(new(59, -62), new(34, -62), 5, 5)]), Moss, 0.8f);
    }

    private void AddBrick(Layers layers, Random chance, float x, float y, float wide)
    {
        float nick = chance.NextSingle() * 3;
        layers.Add(Curves.Closed(
            new(x, y + 3), new(x, y + 1), new(x + 2, y), new(x + wide - 3 - nick, y), new(x + wide, y + 1 + nick), new(x + wide, y + 12),
            new(x + wide - 2, y + 14), new(x + 2 + nick, y + 14), new(x, y + 11)),
            stone.Mix(Dusk, chance.NextSingle() * 0.22f).Mix(SKColor.Parse("C07858"), chance.NextSingle() * 0.22f), 0.8f);
    }

    /// <summary>Of the same bricks.</summary>
    private void AddArm(Layers layers, float side)
    {
        var chance = new Random(beast.Seed + 1);
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(56, 38, 62), (66, 48, 40), (73, 61, 12), (72, 75, -24), (63, 86, -52)])
        {
            using var moved = layers.Move(new(side * x, y), -side * turn);
            AddBrick(layers, chance, -13, -7, 26);
        }
    }

    /// <summary>As thick as bricks.</summary>
    private void AddFingers(Layers layers, SKPoint palm, float way)
    {
        layers.Add(Limb.Along((palm, 11), (Limb.From(palm, way, 4), 10)), stone.Mix(SKColors.White, 0.1f));
        for (int i = 3; i >= 0; i--)
        {
            var root = Limb.From(palm, way + 90, i * 6.4f - 9);
            AddFinger(layers, root, Limb.From(root, way, 18));
        }
    }

    private void AddFinger(Layers layers, SKPoint from, SKPoint to) =>
        layers.Add(Limb.Along((from, 3.9f), (to, 3.5f)), stone.Mix(SKColors.White, 0.16f));

    /// <summary>Over the wall and straight to the treasure, says the arrow.</summary>
    private static void AddPlan(Layers layers)
    {
        using var moved = layers.Move(new(-42, 74), -10);
        layers.Add(Polygon.Of([new(-28, -24), new(30, -26), new(31, 20), new(-27, 22)]), SKColor.Parse("3A78C0"));
        layers.Cut(Curves.Open(new(-8, 16), new(-8, -10), new(-8, -10), new(-3, -10), new(-3, -10), new(-3, -5), new(-3, -5), new(3, -5), new(3, -5),
            new(3, -10), new(3, -10), new(8, -10), new(8, -10), new(8, 16)), 2, Linen);
        layers.Cut(Curves.Open(new(-21, 14), new(-18, -20), new(6, -26), new(19, 4)), 2.4f, Straw);
        layers.Cut(Curves.Open(new(12, -1), new(19, 6), new(19, 6), new(22, -4)), 2.4f, Straw);
        foreach (float lean in Sides)
            layers.Cut(Curves.Open(new(20 - lean * 5, 10), new(20 + lean * 5, 18)), 2.6f, Red.Mix(SKColors.White, 0.3f));
    }

    private static void AddLadder(Layers layers)
    {
        foreach (float x in (ReadOnlySpan<float>)[-12, 32])
            layers.Add(Limb.Along((new(x, 150), 2.8f), (new(x, 82), 2.6f)), Wood);
        for (float y = 92; y < 140; y += 12)
            layers.Add(Limb.Along((new(-12, y), 2), (new(32, y), 2)), Wood, 0.8f);
        layers.Add(Curves.Closed(new(-2, 110), new(22, 110), new(26, 124), new(23, 150), new(-3, 150), new(-6, 124)), Red);
        layers.Trim(Curves.Open(new(-8, 134), new(28, 134)), 4, Leather);
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((new(10 + side * 11, 116), 4), (new(10 + side * 20, 128), 3.6f), (new(10 + side * 22, 118), 3.2f)), Red, 0.8f);
            layers.Add(Curves.Oval(10 + side * 22, 114, 4.4f, 4), Villagers.SkinOf(layers), 0.8f);
        }

        Villagers.AddHead(layers, new(10, 100), 1.1f, null, new(0, -1.2f));
        Villagers.AddHelmet(layers, new(10, 98), 1.1f);
    }
}
