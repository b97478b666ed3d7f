using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>Those whom somebody has dealings with by profession, in the measures of the hand that deals with them.</summary>
internal static class Callers
{
    /// <summary>On the hand of whoever listens.</summary>
    public static void AddComplaint(Layers layers) => AddComplainer(layers, new(2, -3), 1.15f, 0);

    /// <summary>Somebody small, about something small.</summary>
    public static void AddComplainer(Layers layers, SKPoint foot, float size, int number)
    {
        using var moved = layers.Move(foot, size: size);
        SKColor coat = SKColor.Parse(((string[])["E8A030", "4A90D8", "B85AA0", "5FAF6A"])[number % 4]), skin = SKColor.Parse("F08A70");
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Limb.Along((new(side * 4, -14), 3.6f), (new(side * 5, -3), 3.2f)), SKColor.Parse("3E4260"), 0.9f);
            layers.Add(Curves.Oval(side * 6.4f, -1.6f, 5, 2.8f), Leather, 0.9f);
        }

        // What has to be shaken at somebody: the quill that it was written with.
        SKPoint[] shaft = [new(20, -40), new(20.4f, -48), new(21.4f, -56), new(23.4f, -64), new(27, -72)];
        layers.Add(Curves.Closed(
            new(20, -37), new(13, -40), new(11, -50), new(16, -52), new(16, -52), new(11, -55), new(13, -68), new(22, -78), new(33, -80),
            new(33, -80), new(33, -68), new(30, -59), new(25, -58), new(25, -58), new(29, -54), new(27, -43)), Linen.Mix(SKColors.White, 0.6f), 0.9f);
        layers.Cut(shaft.SelectMany(root => (SKPath[])[
            Curves.Open(root, new(root.X - 5, root.Y - 6)), Curves.Open(root, new(root.X + 5, root.Y - 4))]), 0.7f, Steel);
        layers.Cut(Curves.Open([new(19, -34), .. shaft]), 1.1f, Wood);
        layers.Add(Curves.Closed(new(-10, -11), new(-10, -11), new(-9, -26), new(0, -31), new(9, -26), new(10, -11), new(10, -11)), coat);
        layers.Cut(Curves.Open(new(0, -29), new(0, -12)), 0.9f);
        foreach (var (shoulder, elbow, hand) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-8, -25), new(-18, -24), new(-19, -37)), (new(8, -25), new(17, -21), new(19, -31)),
        ])
        {
            layers.Add(Limb.Along((shoulder, 3.4f), (elbow, 3.2f), (hand, 2.8f)), coat, 0.9f);
            layers.Add(Curves.Oval(hand.X, hand.Y - 2, 3.8f, 3.8f), skin, 0.9f);
        }

        AddRage(layers, skin);
        AddHat(layers, number);
    }

    /// <summary>A bowler, a nightcap or a crown: it can happen to anybody.</summary>
    private static void AddHat(Layers layers, int number)
    {
        var felt = Ink.Mix(Steel, 0.3f);
        switch (number % 4)
        {
            case 1:
                layers.Add(Curves.Closed(new(-13, -47), new(0, -50), new(13, -47), new(10, -62), new(-4, -68), new(-22, -56), new(-20, -52)),
                    SKColor.Parse("8A6AD0"));
                layers.Add(Curves.Oval(-21, -53, 4, 4), Linen, 0.8f);
                break;
            case 2:
                layers.Add(Polygon.Of([new(-10, -50), new(-14, -66), new(-5, -59), new(0, -69), new(5, -59), new(14, -66), new(10, -50)]), Gold);
                layers.Tint([Curves.Oval(-5, -54, 1.6f, 1.6f), Curves.Oval(5, -54, 1.6f, 1.6f)], Red);
                break;
            default:
                layers.Add(Curves.Closed(new(-9, -50), new(-9, -50), new(-9, -62), new(0, -65), new(9, -62), new(9, -50), new(9, -50)), felt);
                layers.Add(Limb.Along((new(-14, -50), 1.8f), (new(14, -50), 1.8f)), felt, 0.9f);
                break;
        }
    }

    /// <summary>A face that is all mouth.</summary>
    private static void AddRage(Layers layers, SKColor skin)
    {
        layers.Add(Curves.Oval(0, -41, 12, 11.4f), skin);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Curves.Oval(side * 4.6f, -44, 3, 3.2f), SKColors.White, 0.6f);
            layers.Tint(Curves.Oval(side * 3.8f, -43.6f, 1.3f, 1.6f), Ink);
            layers.Pen((new(side * 10, -50), new(side * 6, -48), new(side * 1, -45.6f), 2.4f));
        }

        layers.Add(Curves.Closed(new(-7, -37), new(-4, -40), new(4, -40), new(7, -37), new(6, -32), new(0, -30.6f), new(-6, -32)),
            SKColor.Parse("6A1828"), 0.8f);
        layers.Tint(Curves.Oval(0, -32, 3.6f, 1.8f), SKColor.Parse("E87078"));
    }

    /// <summary>From an ear to whoever speaks into it, around a chin.</summary>
    public static void AddEarTrumpet(Layers layers)
    {
        layers.Add(Tail.Along(
            (new(-9, -42), 2.2f), (new(-17, -30), 2.6f), (new(-16, -10), 3.2f), (new(0, 2), 4), (new(20, 0), 5.4f), (new(34, -8), 7)), Gold);
        layers.Add(Curves.Closed(
            new(26, -12), new(40, -18), new(46, -34), new(46, -34), new(60, -22), new(60, -4), new(60, -4), new(46, 0), new(34, 4)), Gold);
        layers.Polish(0.5f);
        layers.Add(Tail.Along((new(46, -35), 2.2f), (new(56, -22), 2.4f), (new(61, -4), 2.2f)), Gold.Mix(SKColors.White, 0.3f), 0.9f);
        layers.Add(Curves.Oval(-8, -43, 4, 3.4f), Ink.Mix(Steel, 0.2f), 0.9f);
    }

    /// <summary>He has paid his coin. What he is travelling as is another matter.</summary>
    public static void AddFib(Layers layers)
    {
        if (layers.IsFramed)
            AddImpostor(layers, new(41, -48));
        layers.Add(Curves.Oval(2, -16, 10, 10.6f), Gold);
        layers.Cut(Curves.Oval(2, -16, 7, 7.4f), 0.9f, Gold.Mix(Wood, 0.5f));
        layers.Add(Light.Star(new(2, -16), 5, 2.2f, 5), Gold.Mix(SKColors.White, 0.5f), 0);
    }

    /// <summary>A wolf who says that he is a sheep. He looks to the left.</summary>
    private static void AddImpostor(Layers layers, SKPoint head)
    {
        using var moved = layers.Move(head);
        SKColor wool = Linen.Mix(SKColors.White, 0.5f), fur = SKColor.Parse("6E7690");
        layers.IsLoose = true;
        AddWool(layers, wool, [.. Enumerable.Range(0, 27).Select(i => new SKPoint(-12 + i % 3 * 21, 38 + i / 3 * 22))], 19);
        layers.IsLoose = false;
        // His own ears are above those that he has borrowed.
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-7, -6), (12, 5)])
        {
            layers.Add(Polygon.Of([new(x - 8, -14), new(x + lean, -46), new(x + 9, -14)]), fur);
            layers.Tint(Polygon.Of([new(x - 3, -14), new(x + lean, -38), new(x + 5, -14)]), SKColor.Parse("E8A8A0"));
        }

        AddWool(layers, wool, [new(-11, -17), new(3, -22), new(16, -16), new(22, -3), new(20, 11), new(10, 21)], 11);
        layers.Add(Curves.Closed(new(17, -9), new(30, -14), new(42, -4), new(40, 5), new(28, 5), new(18, 2)), SKColor.Parse("9A7868"));
        AddWolfFace(layers, fur);
        layers.Add(Tail.Along((new(-12, 27), 2.6f), (new(4, 33), 2.8f), (new(21, 27), 2.6f)), Red);
        layers.Add(Curves.Oval(2, 39, 6.4f, 6.4f), Gold);
        layers.Cut(Curves.Open(new(-2, 41), new(2, 42), new(6, 41)), 1.2f);
        // Upon his word.
        layers.Add(Limb.Along((new(34, 60), 8), (new(20, 68), 7), (new(4, 58), 6)), fur, joint: new(36, 60));
        layers.Add(Curves.Oval(0, 56, 8, 7), fur);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-5, 53), (-1, 52), (3, 53)])
            layers.Pen((new(x, y - 2), new(x - 0.6f, y + 1), new(x, y + 4), 1.6f));
    }

    private static void AddWool(Layers layers, SKColor wool, ReadOnlySpan<SKPoint> curls, float size)
    {
        using var fleece = new SKPathBuilder();
        foreach (var curl in curls)
            fleece.AddCircle(curl.X, curl.Y, size);
        layers.Add(fleece.Detach(), wool);
    }

    /// <summary>All honesty, apart from the teeth.</summary>
    private static void AddWolfFace(Layers layers, SKColor fur)
    {
        layers.Add(Curves.Closed(
            new(13, -8), new(2, -15), new(-12, -13), new(-22, -4), new(-40, 0), new(-46, 5), new(-43, 13), new(-28, 19), new(-10, 23), new(6, 20),
            new(15, 8)), fur);
        layers.Tint(Curves.Closed(new(-50, 9), new(-30, 9), new(-14, 9), new(0, 10), new(6, 26), new(-30, 28)), SKColor.Parse("D4D8E4"));
        layers.Add(Curves.Oval(-43, 3, 5.4f, 4.6f), Ink, 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[-33, -24, -15])
            layers.Add(Polygon.Of([new(x - 3, 13), new(x + 3, 13.6f), new(x, 20)]), SKColors.White, 0.7f);
        layers.Pen((new(-42, 11), new(-22, 16), new(-3, 7), 2.2f));
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-17, 0.85f), (-5, 1)])
        {
            layers.Add(Curves.Oval(x, -4, 4.8f * size, 5.6f * size), SKColor.Parse("FFE070"), 0.8f);
            layers.Tint(Curves.Oval(x - 1.6f, -3.4f, 2 * size, 2.8f * size), Ink);
        }
    }

    /// <summary>A letter that somebody wants back, by now.</summary>
    public static void AddRegrets(Layers layers)
    {
        AddSender(layers, new(-24, 58), 1.22f);
        using var moved = layers.Move(new(2, -20), -10);
        layers.Add(Polygon.Of([new(-20, -14), new(20, -14), new(20, 14), new(-20, 14)]), Linen.Mix(SKColors.White, 0.6f));
        layers.Cut(Curves.Open(new(-19, -13), new(0, 4), new(0, 4), new(19, -13)), 1.2f);
        layers.Add(Heart(new(0, 3), 1), Red, 0.8f);
    }

    /// <summary>In his nightshirt, as he thought of it in bed.</summary>
    private static void AddSender(Layers layers, SKPoint middle, float size)
    {
        using var moved = layers.Move(middle, size: size);
        SKColor shirt = SKColor.Parse("E8F0FA"), cap = SKColor.Parse("4A78B8");
        // He is on his way already, and his legs follow.
        foreach (var (knee, ankle) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(-34, 54), new(-52, 40)), (new(-26, 78), new(-48, 76))])
        {
            layers.Add(Limb.Along((new(-8, 58), 6.4f), (knee, 5.4f), (ankle, 4.4f)), Villagers.SkinOf(layers), 0.9f);
            layers.Add(Curves.Oval(ankle.X - 3, ankle.Y - 3, 5, 7), Villagers.SkinOf(layers), 0.9f);
        }

        layers.Add(Limb.Along((new(0, 10), 5), (new(0, 20), 5)), Villagers.SkinOf(layers), 0.9f);
        layers.Add(Curves.Closed(
            new(-8, 15), new(8, 15), new(14, 28), new(14, 62), new(14, 62), new(-28, 70), new(-28, 70), new(-24, 44), new(-14, 24)), shirt);
        layers.Fold((new(-4, 22), new(-12, 40), new(-16, 64), 4), (new(6, 24), new(6, 44), new(2, 66), 4));
        foreach (var (elbow, hand) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(25, -4), new(13, -42)), (new(-26, 14), new(-22, -14))])
        {
            layers.Add(Limb.Along((new(elbow.X > 0 ? 8 : -10, 22), 5.4f), (elbow, 5), (hand, 4.4f)), shirt, 0.9f);
            layers.Add(Curves.Oval(hand.X, hand.Y - 4, 5, 5.4f), Villagers.SkinOf(layers), 0.9f);
            foreach (float way in (ReadOnlySpan<float>)[-120, -90, -60])
                layers.Add(Limb.Along((Limb.From(hand, way, 6), 1.9f), (Limb.From(hand, way, 14), 1.6f)), Villagers.SkinOf(layers), 0.7f);
        }

        Villagers.AddHead(layers, default, 1.5f, null, new(1.2f, -1.6f), isAwake: true);
        layers.Add(Curves.Closed(
            new(-17, -5), new(0, -10), new(17, -7), new(14, -22), new(-2, -32), new(-26, -30), new(-44, -18), new(-44, -18), new(-30, -18),
            new(-18, -14)),
            cap);
        layers.Trim(Curves.Open(new(-19, -7), new(0, -12), new(19, -9)), 5, Linen);
        layers.Add(Curves.Oval(-46, -15, 6, 6), Linen, 0.9f);
    }

    public static SKPath Heart(SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x * size, y * size);
        return Curves.Closed(At(0, 8), At(0, 8), At(-8, 0), At(-7, -7), At(-2, -7), At(0, -3), At(0, -3), At(2, -7), At(7, -7), At(8, 0));
    }
}
