using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Those whom somebody has to do with by profession, in the measures of the hand that deals with them.</summary>
internal static class Callers
{
    private static readonly SKColor Blue = SKColor.Parse("3F78C4");

    /// <summary>On the hand of who listens.</summary>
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

        // What has to be shaken at somebody.
        layers.Add(Limb.Along((new(18, -29), 1.3f), (new(24, -58), 1.3f)), Wood, 0.8f);
        layers.Add(Curves.Closed(new(21, -42), new(21, -42), new(19, -52), new(23, -66), new(25, -66), new(28, -50), new(26, -41), new(26, -41)),
            number % 2 == 0 ? Red : Blue, 0.9f);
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

    /// <summary>He has paid his coin. The honest answer is another matter.</summary>
    public static void AddFib(Layers layers)
    {
        if (layers.IsFramed)
            AddFibber(layers, new(32, -44));
        layers.Add(Curves.Oval(2, -16, 10, 10.6f), Gold);
        layers.Cut(Curves.Oval(2, -16, 7, 7.4f), 0.9f, Gold.Mix(Wood, 0.5f));
        layers.Add(Light.Star(new(2, -16), 5, 2.2f, 5), Gold.Mix(SKColors.White, 0.5f), 0);
    }

    private static void AddFibber(Layers layers, SKPoint head)
    {
        SKPoint At(float x, float y) => head + new SKPoint(x, y);
        SKColor cloak = SKColor.Parse("8A4A6A"), nose = SKColor.Parse("E09A6A");
        layers.IsLoose = true;
        layers.Add(Curves.Closed(
            At(-16, 18), At(0, 14), At(18, 18), At(34, 34), At(44, 80), At(54, 230), At(54, 230), At(-14, 230), At(-14, 230), At(-20, 80),
            At(-24, 36)), cloak);
        layers.Fold((At(-8, 26), At(-12, 60), At(-6, 120), 5), (At(14, 26), At(22, 60), At(26, 130), 6));
        layers.Add(Curves.Closed(At(-20, 22), At(0, 14), At(20, 22), At(12, 32), At(0, 28), At(-12, 32)), Linen, 0.9f);
        layers.Add(Curves.Oval(At(0, 30), 4, 4), Gold, 0.9f);
        layers.IsLoose = false;
        Villagers.AddHead(layers, head, 1.75f, SKColor.Parse("B8562A"), new(-1.4f, 0.2f));
        layers.Add(Curves.Closed(At(-24, -13), At(-18, -17), At(-14, -34), At(4, -38), At(18, -30), At(21, -15), At(26, -11), At(2, -16)),
            SKColor.Parse("4A7A5A"));
        layers.Add(Tail.Along((At(14, -24), 2), (At(24, -38), 3), (At(34, -44), 0.8f)), Red, 0.9f);
        // He swears it.
        layers.Add(Limb.Along((At(22, 34), 8), (At(34, 56), 7.4f), (At(32, 31), 6)), cloak.Mix(SKColors.White, 0.08f), joint: At(20, 32));
        layers.Add(Limb.Along((At(26, 29), 2.6f), (At(37, 30), 2.6f)), Linen, 0.9f);
        layers.Add(Curves.Oval(At(31, 20), 6, 6.6f), Villagers.Skin, 0.9f);
        foreach (float way in (ReadOnlySpan<float>)[-104, -84])
            layers.Add(Limb.Along((Limb.From(At(31, 20), way, 5), 2.2f), (Limb.From(At(31, 20), way, 15), 1.9f)), Villagers.Skin, 0.8f);
        // It grows with each answer, and has begun to bear leaves.
        layers.Add(Tail.Along((At(0, 7), 4.6f), (At(-26, 5), 4.2f), (At(-52, 1), 3.6f), (At(-74, -8), 2.8f)), nose);
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-73, -8, -150), (-72, -9, -80), (-36, 1, -110)])
        {
            SKPoint root = At(x, y), tip = Limb.From(root, turn, 15);
            layers.Add(Curves.Closed(
                root, root, Limb.From(Limb.From(root, turn, 7), turn + 90, 5.4f), tip, tip, Limb.From(Limb.From(root, turn, 7), turn - 90, 5.4f)),
                SKColor.Parse("6AB04A"), 0.9f);
        }

        Countryside.AddBird(layers, At(-54, -11), 0.9f, SKColor.Parse("5AA0D8"));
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
        layers.Add(Limb.Along((new(-14, 54), 6), (new(-36, 62), 5), (new(-50, 50), 4)), Villagers.Skin, 0.9f);
        layers.Add(Curves.Oval(-53, 47, 5, 7), Villagers.Skin, 0.9f);
        layers.Add(Limb.Along((new(0, 10), 5), (new(0, 20), 5)), Villagers.Skin, 0.9f);
        layers.Add(Curves.Closed(
            new(-8, 15), new(8, 15), new(14, 28), new(14, 62), new(14, 62), new(-28, 70), new(-28, 70), new(-24, 44), new(-14, 24)), shirt);
        layers.Fold((new(-4, 22), new(-12, 40), new(-16, 64), 4), (new(6, 24), new(6, 44), new(2, 66), 4));
        foreach (var (elbow, hand) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(20, 6), new(22, -22)), (new(-26, 14), new(-22, -14))])
        {
            layers.Add(Limb.Along((new(elbow.X > 0 ? 8 : -10, 22), 5.4f), (elbow, 5), (hand, 4.4f)), shirt, 0.9f);
            layers.Add(Curves.Oval(hand.X, hand.Y - 4, 5, 5.4f), Villagers.Skin, 0.9f);
            foreach (float way in (ReadOnlySpan<float>)[-120, -90, -60])
                layers.Add(Limb.Along((Limb.From(hand, way, 6), 1.9f), (Limb.From(hand, way, 14), 1.6f)), Villagers.Skin, 0.7f);
        }

        Villagers.AddHead(layers, default, 1.5f, null, new(1.2f, -1.4f));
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
