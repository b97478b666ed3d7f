using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What there is in every house, though only in some of them in a hand.</summary>
internal static partial class Thing
{
    /// <summary>In a bag, as soft as a pillow.</summary>
    private static void AddSavings(Layers layers)
    {
        var sack = SKColor.Parse("C89A5A");
        using var moved = layers.Move(new(17, -18), 12, 1.16f);
        layers.Add(Curves.Closed(
            new(-14, -46), new(-6, -42), new(2, -46), new(9, -40), new(5, -33), new(20, -20), new(22, 4), new(10, 16), new(-14, 16), new(-26, 4),
            new(-24, -20), new(-9, -33)), sack);
        layers.Fold((new(-4, -32), new(-14, -20), new(-18, -2), 4), (new(2, -32), new(11, -20), new(13, -2), 4));
        layers.Trim(Curves.Open(new(-12, -34), new(-2, -31), new(8, -34)), 3, Red);
        layers.Add(Curves.Oval(-2, -10, 10, 10.4f), Gold, 0.9f);
        layers.Add(Polygon.Of([new(-7, -5), new(-8.4f, -14), new(-4.6f, -10), new(-2, -16), new(0.6f, -10), new(4.4f, -14), new(3, -5)]),
            Gold.Mix(SKColors.White, 0.5f), 0.6f);
    }

    /// <summary>Three tiers with roses, which lean towards the one who is to get them.</summary>
    private static void AddWeddingCake(Layers layers)
    {
        SKColor icing = SKColor.Parse("FFF6EC"), rose = SKColor.Parse("F088A8");
        using var leaning = layers.Move(new(6, -5), -9);
        layers.Add(Curves.Oval(0, 0, 35, 5), Steel);
        foreach (var (foot, half, high) in (ReadOnlySpan<(float, float, float)>)[(-1, 29, 21), (-22, 20, 18), (-40, 12, 15)])
        {
            layers.Add(Polygon.Of([new(-half, foot), new(-half, foot - high), new(half, foot - high), new(half, foot)]), icing);
            // Icing that has run down.
            layers.Add(Curves.Closed([
                new(-half - 1, foot - high - 2), new(half + 1, foot - high - 2),
                .. Enumerable.Range(0, 9).Select(i => new SKPoint(half + 1 - i * (half + 1) / 4, foot - high + (i % 2 == 0 ? 8 : 3))),
            ]), rose, 0.8f);
        }

        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-23, -24), (24, -24), (-14, -43), (15, -43), (0, -59)])
            layers.Add(Curves.Oval(x, y, 4.4f, 4.2f), Red, 0.8f);
    }

    /// <summary>It lies on the hand.</summary>
    private static void AddCandlestick(Layers layers)
    {
        using var moved = layers.Move(new(8, -7));
        layers.Add(Curves.Oval(0, -1, 17, 5), Gold);
        layers.Add(Polygon.Of([new(-5, -3), new(5, -3), new(5, -30), new(-5, -30)]), Linen.Mix(SKColors.White, 0.4f));
        layers.Add(Curves.Closed(new(0, -48), new(0, -48), new(5, -39), new(4, -31), new(-4, -31), new(-5, -39)), SKColor.Parse("FFD050"));
        layers.AddGlow(new(0, -38), 34, SKColor.Parse("FFC060").Fade(0.8f));
    }

    /// <summary>From as high as a sergeant can reach.</summary>
    private static void AddTeapot(Layers layers)
    {
        SKColor china = SKColor.Parse("4A86D0"), white = SKColor.Parse("F4F0FF"), tea = SKColor.Parse("8A4418");
        using (layers.Transform(SKMatrix.CreateRotationDegrees(-24)))
        {
            layers.Add(Tail.Along((new(-2, -14), 2.8f), (new(8, -10), 2.8f), (new(8, 8), 2.8f), (new(-4, 12), 2.8f)), china);
            layers.Add(Tail.Along((new(-34, 6), 5.4f), (new(-43, -1), 4), (new(-49, -6), 3.4f), (new(-54, -4), 3)), china);
            layers.Add(Curves.Closed(
                new(-30, -16), new(-10, -16), new(2, -8), new(2, 10), new(-8, 18), new(-32, 18), new(-42, 10), new(-42, -8)), china);
            layers.Trim(Curves.Open(new(-46, 4), new(-20, 8), new(6, 4)), 4, white);
            layers.Add(Curves.Closed(new(-34, -14), new(-28, -22), new(-12, -22), new(-6, -14)), china.Mix(white, 0.3f));
            layers.Add(Curves.Oval(-20, -24, 3.6f, 3.6f), Gold, 0.9f);
        }

        // Out of the spout and down.
        layers.Add(Tail.Along((new(-49, 18), 1.8f), (new(-53, 22), 2.8f), (new(-54, 40), 2.8f), (new(-52, 62), 2.4f)), tea, 0.8f);
        layers.Tint(Tail.Along((new(-52.6f, 23), 0.3f), (new(-53.8f, 40), 0.8f), (new(-52.6f, 56), 0.3f)), SKColors.White.Fade(0.5f));
    }

    /// <summary>Its pipes get shorter towards the farther hand.</summary>
    private static void AddPanFlute(Layers layers)
    {
        using var moved = layers.Transform(SKMatrix.CreateRotationDegrees(10));
        for (int i = 0; i < 10; i++)
        {
            float x = -39 + i * 4.6f, low = 21 - i * 3.2f;
            layers.Add(Polygon.Of([new(x - 2.1f, -19), new(x + 2.1f, -19), new(x + 2.1f, low), new(x - 2.1f, low + 1.4f)]), Straw, 0.8f);
        }

        layers.Add(Polygon.Of([new(-42, -14), new(5, -14), new(5, -8.6f), new(-42, -8.6f)]), Leather, 0.9f);
    }

    /// <summary>Of a game of chess, with its foot in the hand.</summary>
    private static void AddChessBishop(Layers layers)
    {
        var bone = SKColor.Parse("E8DCC8");
        layers.Add(Curves.Closed(new(-7, 5), new(-7, 5), new(-7, -6), new(-4, -20), new(4, -20), new(7, -6), new(7, 5), new(7, 5)), bone);
        layers.Add(Curves.Closed(new(-5, -18), new(-12, -26), new(-8, -37), new(0, -46), new(8, -37), new(12, -26), new(5, -18)), bone);
        layers.Cut(Curves.Open(new(2, -29), new(7, -37)), 1.7f);
        layers.Add(Curves.Oval(0, -43, 3.2f, 3.2f), bone, 0.9f);
        layers.Add(Limb.Along((new(-8, -17), 2.2f), (new(8, -17), 2.2f)), Gold, 0.9f);
    }

    /// <summary>It hangs from the hand by its wooden handle, and swings.</summary>
    private static void AddAlarmBell(Layers layers)
    {
        using var moved = layers.Move(default, turn: -10, size: 0.92f);
        layers.Add(Curves.Oval(-5, 58, 5, 6), Iron);
        layers.Add(Curves.Closed(
            new(-5, 14), new(5, 14), new(13, 22), new(14, 38), new(23, 55), new(23, 55), new(0, 59), new(-23, 55), new(-23, 55), new(-14, 38),
            new(-13, 22)), Gold.Mix(Wood, 0.2f));
        layers.Polish(0.6f);
        layers.Trim(Curves.Open(new(-20, 46), new(0, 50), new(20, 46)), 2.4f, Gold.Mix(SKColors.White, 0.3f));
        layers.Add(Limb.Along((new(0, -13), 4), (new(0, 16), 3)), Wood);
    }

    /// <summary>For cheese. Whoever has eaten some sits in the other pan.</summary>
    private static void AddCheeseScale(Layers layers)
    {
        layers.Add(Limb.Along((new(0, -2), 1.8f), (new(0, 14), 1.8f)), Gold);
        layers.Add(Limb.Along((new(-29, 20), 2.2f), (new(0, 13), 3), (new(29, 9), 2.2f)), Gold);
        layers.Add(Curves.Oval(0, 13, 4.6f, 4.6f), Gold);
        foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(-29, 20), (29, 9)])
        {
            float pan = top + 38;
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Add(Limb.Along((new(x, top), 0.8f), (new(x + side * 17, pan), 0.8f)), Gold, 0.6f);
            if (x < 0)
            {
                layers.Add(
                    Polygon.Of([new(x - 15, pan - 1), new(x - 13, pan - 15), new(x + 16, pan - 9), new(x + 16, pan - 1)]), SKColor.Parse("F4C040"));
                layers.Add(Polygon.Of([new(x - 13, pan - 15), new(x + 4, pan - 21), new(x + 16, pan - 9)]), SKColor.Parse("FFE080"), 0.9f);
                foreach (var (hole, y, size) in (ReadOnlySpan<(float, float, float)>)[(-7, -8, 2.8f), (2, -5, 2), (9, -6, 2.4f)])
                    layers.Add(Curves.Oval(x + hole, pan + y, size, size), SKColor.Parse("C88A20"), 0.5f);
            }
            else
            {
                Farmyard.AddMouse(layers, new(x, pan), 1);
            }

            layers.Add(Curves.Closed(
                new(x - 20, pan), new(x - 20, pan), new(x + 20, pan), new(x + 20, pan), new(x + 10, pan + 8), new(x - 10, pan + 8)), Gold);
        }
    }

    /// <summary>Each log bears the sign of the house.</summary>
    private static void AddFirewood(Layers layers)
    {
        var bark = Wood.Mix(Dusk, 0.25f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[
            (-24, -60), (0, -62), (24, -59), (-36, -39), (-12, -40), (12, -40), (36, -38), (-25, -18), (0, -19), (25, -18),
        ])
        {
            layers.Add(Curves.Oval(x, y, 13, 12.4f), bark);
            layers.Add(Curves.Oval(x, y, 10.4f, 9.8f), SKColor.Parse("E8B87A"), 0.7f);
            // A large B, as she is called, whichever way he looks.
            SKPoint At(float across, float down) => new(x + across * MathF.Sign(layers.Place.ScaleX), y + down);
            layers.Cut([
                Curves.Open(At(-3.4f, -6), At(-3.4f, 6)),
                Curves.Open(At(-3.4f, -6), At(4.6f, -6.4f), At(4.6f, -0.4f), At(-3.4f, -0.4f)),
                Curves.Open(At(-3.4f, -0.4f), At(6.4f, -0.6f), At(6.4f, 6.4f), At(-3.4f, 6)),
            ], 2.2f, Red);
        }
    }

    /// <summary>On a slate: how many of him it takes.</summary>
    private static void AddSum(Layers layers)
    {
        using (layers.Move(new(9, 0)))
        {
            layers.Add(Polygon.Of([new(-38, -60), new(38, -60), new(38, -8), new(-38, -8)]), Wood);
            layers.Add(Polygon.Of([new(-33, -55), new(33, -55), new(33, -13), new(-33, -13)]), SKColor.Parse("2E3A48"), 0.9f);
            foreach (float x in (ReadOnlySpan<float>)[-23, -3])
                AddStickman(x, 1);
            AddStickman(21, 1.3f);
            foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
                (new(-16, -32), new(-10, -32)), (new(-13, -35), new(-13, -29)), (new(4, -34), new(10, -34)), (new(4, -30), new(10, -30)),
            ])
                layers.Cut(Curves.Open(from, to), 1.5f, Linen);
            // Heroes have a cloak.
            layers.Cut(Curves.Open(new(21, -36), new(29, -32), new(31, -19), new(31, -19), new(23, -25)), 1.7f, SKColor.Parse("F0A0A0"));
            layers.Tint(Light.Star(new(21, -51), 4, 1.8f, 5), SKColor.Parse("F8E080"));
        }

        void AddStickman(float x, float size)
        {
            SKPoint At(float across, float up) => new(x + across * size, -18 - up * size);
            layers.Cut([
                Curves.Oval(At(0, 18), 3.2f * size, 3.2f * size), Curves.Open(At(0, 15), At(0, 7)), Curves.Open(At(-4, 0), At(0, 7)),
                Curves.Open(At(4, 0), At(0, 7)), Curves.Open(At(-4.6f, 11), At(4.6f, 11)),
            ], 1.6f, Linen.Mix(SKColors.White, 0.5f));
        }
    }

    /// <summary>A rose with a card, as good manners demand.</summary>
    private static void AddRegards(Layers layers)
    {
        SKColor leaf = SKColor.Parse("3E8A3C"), rose = SKColor.Parse("E8406A");
        layers.Add(Limb.Along((new(0, 14), 1.7f), (new(0, -34), 1.7f)), leaf, 0.8f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Curves.Closed(
                new(0, -18), new(0, -18), new(side * 9, -28), new(side * 17, -24), new(side * 17, -24), new(side * 9, -16)), leaf, 0.8f);
        layers.Add(Curves.Closed(new(-14, -50), new(-12, -36), new(0, -30), new(12, -36), new(14, -50), new(0, -46)), rose);
        layers.Add(
            Curves.Closed(new(-12, -52), new(-8, -62), new(4, -63), new(12, -54), new(8, -42), new(-7, -42)), rose.Mix(SKColors.White, 0.14f), 0.9f);
        layers.Cut(Curves.Open(new(6, -47), new(-6, -46), new(-5, -56), new(5, -57), new(4, -51), new(-1, -51)), 1.3f);
        using var moved = layers.Move(new(6, -4), 14);
        layers.Add(Polygon.Of([new(-2, -11), new(30, -11), new(30, 11), new(-2, 11)]), Linen.Mix(SKColors.White, 0.5f));
        layers.Add(Curves.Closed(new(17, 8), new(17, 8), new(7, -1), new(10, -8), new(17, -4), new(17, -4), new(24, -8), new(27, -1)), Red, 0);
    }
}
