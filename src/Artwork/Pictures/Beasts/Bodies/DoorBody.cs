using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A door that has moved in overnight, and not where anybody wants one. Somebody was having a bath.</summary>
internal sealed class DoorBody(Beast beast, SKColor wood) : IBeastBody
{
    private const float Tub = 62;

    private static readonly SKColor Stone = SKColor.Parse("A0988E"), Enamel = SKColor.Parse("FBF6F0"), Foam = SKColor.Parse("F4FAFF"),
        Brick = SKColor.Parse("B86A4E");

    public float Foot => 104;

    public (float Left, float Right) Core => (-70, 72);

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            AddWall(layers);
        AddStones(layers);
        AddDoor(layers);
        if (layers.IsFramed)
            AddBath(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        // It looks past everybody.
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 16 + x, -16 + y), 8, 1, 4, beast.Eyes, 0.26f, beast.Glows);
        using (var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(4.6f))
        using (var ring = Brush.Solid(Gold.Mix(SKColors.White, 0.25f)).Line(2.6f))
        {
            foreach (var line in new[] { edge, ring })
                canvas.DrawOval(1, 5, 7, 8, line);
        }

        // A slot for letters, or for fingers.
        using var slot = Curves.Closed(
            P(-1, 24, 22), P(-1, 24, 22), P(-1, 10, 24), P(1, 10, 22), P(1, 27, 13), P(1, 27, 13), P(1, 22, 29), P(1, 4, 34), P(-1, 16, 31));
        using (var hole = Brush.Solid(SKColor.Parse("2A0814")))
            canvas.DrawPath(slot, hole);
        canvas.Save();
        canvas.ClipPath(slot, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = -5; i <= 5; i++)
            teeth.AddPoly([new(i * 5.2f - 1.6f, 16 - i * 0.6f), new(i * 5.2f + 3.6f, 16 - i * 0.6f), new(i * 5.2f + 1, 29 - i * 0.7f)], true);
        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF2D8")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(slot, rim);
    }

    /// <summary>With what hung there until yesterday.</summary>
    private static void AddWall(Layers layers)
    {
        AddPortrait(layers, new(-56, -38), -9, Leather);
        AddPortrait(layers, new(60, -48), 14, null);
        // Plaster came off where it pushed.
        layers.Add(Polygon.Of([
            new(-40, -76), new(-52, -66), new(-49, -52), new(-60, -40), new(-52, -26), new(-61, -10), new(-53, 4), new(-59, 20), new(-52, 36),
            new(-57, 58), new(-40, 70), new(42, 70), new(58, 56), new(52, 38), new(63, 20), new(54, 6), new(60, -12), new(52, -24), new(62, -44),
            new(50, -54), new(53, -68), new(40, -78),
        ]), Brick);
        for (int row = 0; row < 16; row++)
        {
            foreach (float x in (ReadOnlySpan<float>)[-58, -46, 48, 60])
                layers.Tint(Polygon.Of([new(x - 12, row * 9 - 78), new(x + 12, row * 9 - 78), new(x + 12, row * 9 - 76.8f),
                    new(x - 12, row * 9 - 76.8f)]), Linen.Mix(Brick, 0.3f));
        }
    }

    private static void AddPortrait(Layers layers, SKPoint middle, float turn, SKColor? hair)
    {
        using var moved = layers.Move(middle, turn);
        layers.Add(Polygon.Of([new(-17, -21), new(17, -21), new(17, 21), new(-17, 21)]), Gold);
        layers.Add(Polygon.Of([new(-13, -17), new(13, -17), new(13, 17), new(-13, 17)]), SKColor.Parse("5A7AA8"), 0.9f);
        layers.Tint(Curves.Oval(0, 19, 12, 9), Red);
        Villagers.AddHead(layers, new(0, -1), 0.85f, hair, new(middle.X < 0 ? 1.4f : -1.4f, 0));
    }

    /// <summary>The keystone on top.</summary>
    private static void AddStones(Layers layers)
    {
        foreach (float side in Sides)
        {
            for (int i = 0; i < 6; i++)
                layers.Add(Polygon.Of(
                [
                    P(side, 36, 78 - i * 18), P(side, 50 - i % 2 * 4, 78 - i * 18), P(side, 50 - i % 2 * 4, 94 - i * 18), P(side, 36, 94 - i * 18),
                ]), Stone.Mix(Dusk, i % 2 * 0.14f));
            foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(0, 24), (26, 50), (52, 74)])
                layers.Add(Polygon.Of(
                    [At(side, from, 36), At(side, to, 36), At(side, to, 51), At(side, from, 51)]), Stone.Mix(Dusk, from / 52 % 1 * 0.16f));
        }

        layers.Add(Polygon.Of([new(-7, -60), new(9, -60), new(12, -82), new(-10, -82)]), Stone.Mix(SKColors.White, 0.2f));
        return;

        static SKPoint At(float side, float way, float distance) =>
            P(side, MathF.Sin(way * MathF.PI / 180) * distance, -24 - MathF.Cos(way * MathF.PI / 180) * distance);
    }

    private void AddDoor(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(-1, 38, 96), P(-1, 38, 96), P(-1, 38, -28), P(-1, 28, -60), P(1, 28, -60), P(1, 38, -28), P(1, 38, 96), P(1, 38, 96)), wood);
        foreach (float x in (ReadOnlySpan<float>)[-23, -8, 9, 24])
            layers.Cut(Curves.Open(new(x, -56), new(x, 92)), 1.2f);
        Fur.Lay(layers, beast.Seed, 60, 18, chance => (new SKPoint(chance.NextSingle() * 70 - 34, -50 + chance.NextSingle() * 124), 90), 1.5f);
        foreach (float y in (ReadOnlySpan<float>)[-42, 40])
        {
            layers.Add(Polygon.Of([new(-37, y), new(39, y), new(39, y + 9), new(-37, y + 9)]), Iron);
            foreach (float x in (ReadOnlySpan<float>)[-30, -10, 12, 32])
                layers.Add(Curves.Oval(x, y + 4.5f, 2.6f, 2.6f), Iron.Mix(SKColors.White, 0.4f), 0.7f);
        }

        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 16, -16), 11, 9), 0.7f);
            layers.Add(Curves.Closed(
                P(side, 5, -24), P(side, 5, -24), P(side, 15, -29), P(side, 28, -27), P(side, 28, -27), P(side, 26, -21), P(side, 15, -23)),
                wood.Mix(Dusk, 0.4f), 0.8f);
        }

        // The knocker is its nose.
        layers.Add(Curves.Oval(1, -4, 5, 5), Gold);
    }

    /// <summary>With a duck, and a brush in place of a towel.</summary>
    private static void AddBath(Layers layers)
    {
        layers.Add(Polygon.Of([new(-60, 132), new(62, 132), new(70, 150), new(-68, 150)]), SKColor.Parse("E88AA0"));
        layers.Trim(Curves.Open(new(-60, 138), new(63, 138)), 3, Linen);
        layers.Add(Limb.Along((new(-48, 72), 6), (new(-64, 56), 5), (new(-62, 38), 4.6f)), Villagers.SkinOf(layers));
        layers.Add(Limb.Along((new(-62, 40), 2), (new(-66, 8), 2)), Wood);
        layers.Add(Curves.Oval(-67, 2, 7, 9.4f), Straw);
        layers.Cut(Curves.Open(new(-72, 2), new(-62, 2)), 1);
        layers.Add(Curves.Oval(-62, 33, 5.4f, 5.4f), Villagers.SkinOf(layers), 0.9f);
        layers.Add(Curves.Closed(new(-58, 80), new(-54, 62), new(-36, 56), new(-18, 62), new(-14, 80)), Villagers.SkinOf(layers));
        Villagers.AddHead(layers, new(-36, 42), 1.75f, null, new(1.2f, -1.2f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-42, 23, 6), (-34, 20, 7), (-27, 24, 5)])
            layers.Add(Curves.Oval(x, y, size, size * 0.8f), Foam, 0.8f);
        Countryside.AddDuckling(layers, new(40, 56), 0.9f, SKColor.Parse("FFD040"));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-62, 66, 9), (-48, 70, 10), (-30, 72, 11), (-12, 69, 10), (6, 70, 11), (24, 71, 10), (42, 72, 11), (60, 68, 9),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.8f), Foam, 0.8f);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 34, 112), P(side, 54, 106), P(side, 60, 122), P(side, 52, 132), P(side, 40, 126)), Gold);
        layers.Add(Curves.Closed(
            new(-72, Tub + 12), new(-72, Tub + 12), new(74, Tub + 12), new(74, Tub + 12), new(70, 98), new(54, 118), new(0, 124), new(-52, 118),
            new(-68, 98)), Enamel);
        layers.Add(Limb.Along((new(-76, Tub + 12), 5), (new(78, Tub + 12), 5)), Enamel.Mix(SKColors.White, 0.5f));
    }
}
