using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>How hair frames a face that is seen from the front, a method for each cut.</summary>
internal static partial class Hair
{
    /// <summary>Combed back and up.</summary>
    private static void AddSwept(Layers layers, SKColor colour, Head head, float back)
    {
        var crown = Crown(back);
        layers.Add(Curves.Closed(
        [
            .. crown[..3], new(-20, -35), new(-4, -43), new(17, -43), new(28, -30), new(24, -14), .. crown[7..], head.On(18.4f, -9),
            head.On(15, -17), head.On(4, -17), head.On(-8, -24), head.On(-12, -23), head.On(-15.5f, -13), head.On(-17.4f, -3),
        ]), colour);
        Comb(
            layers, (new(-13, -25), new(2, -39), new(24, -31)), (new(-9, -25), new(6, -33), new(26, -25)),
            (new(-2, -24), new(9, -27), new(22, -20)), (new(-16, -22), new(-24, -16), new(-24, -2)),
            (new(-18, -18), new(-20, -10), new(-20, 1)));
    }

    /// <summary>Short, with points on the forehead.</summary>
    private static void AddCrop(Layers layers, SKColor colour, Head head, float back)
    {
        SKPoint a = head.On(9, -12), b = head.On(-2, -13), c = head.On(-11, -13);
        layers.Add(Curves.Closed(
            new(-21, 4), new(-25 - back, -4), new(-27 - back, -20), new(-22, -35), new(-12, -37), new(-8, -42),
            new(-8, -42), new(2, -38), new(8, -41), new(8, -41), new(17, -35), new(26, -28), new(24, -14), new(21, -2),
            head.On(18.4f, -7), head.On(16, -17), a, a, head.On(5, -20),
            b, b, head.On(-5, -20), c, c, head.On(-14, -18), head.On(-17.2f, -4)), colour);
        Comb(
            layers, (new(-6, -37), new(8, -34), head.On(12, -16)), (new(4, -38), new(20, -34), new(21, -8)),
            (new(-9, -35), new(-4, -28), head.On(0, -17)), (new(-12, -35), new(-12, -26), head.On(-9, -17)),
            (new(-14, -35), new(-24, -26), new(-22, -4)));
    }

    private static void AddCurly(Layers layers, SKColor colour, Head head, float back)
    {
        var crown = Crown(back);
        AddCurls(layers, colour,
            Curves.Closed([.. crown, head.On(18, -8), head.On(12, -19), head.On(0, -20), head.On(-12, -19), head.On(-17.5f, -6)]),
            (-25 - back * 0.4f, -14, 8), (-21 - back * 0.4f, -28, 8.5f), (-9 - back * 0.4f, -36, 9), (7, -37, 9), (20, -29, 8.5f),
            (25, -15, 7.5f), (head.On(14, -18).X, -19, 6),
            (head.On(5, -21).X, -23, 6.5f), (head.On(-6, -21).X, -22, 6.5f), (head.On(-14, -18).X, -16, 6));
    }

    /// <summary>To the chin, with a fringe.</summary>
    private static void AddBob(Layers layers, SKColor colour, Head head, float back)
    {
        var crown = Crown(back);
        layers.Add(Curves.Closed(
            new(-19, -24), new(-29 - back, -10), new(-30 - back, 12), new(-24, 25),
            head.On(-17, 23), head.On(-15, 8), head.On(-16.5f, -8)), colour);
        Comb(layers, (new(-25 - back, -12), new(-27 - back, 4), new(-20, 22)), (new(-20, -8), new(-22, 6), head.On(-17, 20)));
        layers.Add(Curves.Closed(
            new(19, -24), new(27, -10), new(28, 12), new(22, 24), head.On(19.4f, 18), head.On(17.6f, 4), head.On(17.5f, -8)), colour);
        layers.Add(Curves.Closed(
            [.. crown[2..7], new(22, -13), head.On(16, -14), head.On(5, -17), head.On(-5, -17), head.On(-16, -14), new(-22, -13)]), colour);
        Comb(
            layers, (new(4, -35), new(14, -28), head.On(12, -16)), (new(0, -35), new(4, -26), head.On(4, -18)),
            (new(-4, -35), new(-5, -24), head.On(-4, -18)), (new(-8, -34), new(-18, -24), head.On(-12, -16)),
            (new(8, -35), new(22, -28), new(22, -10)));
    }

    /// <summary>Long and wavy, parted at the side.</summary>
    private static void AddWaves(Layers layers, SKColor colour, Head head, float back)
    {
        layers.Add(Curves.Closed(
            new(-10, -32), new(-30 - back, -24), new(-28 - back, -6), new(-37 - back, 8), new(-29 - back, 22), new(-38 - back, 40),
            new(-27, 56), new(-18, 46), new(-25, 32), new(-18, 20), head.On(-15.8f, 8), head.On(-17, -6), head.On(-9, -18)), colour);
        Comb(layers, (new(-26 - back, -12), new(-36 - back, 8), new(-28 - back, 24)), (new(-21, -8), new(-28 - back, 10), new(-22, 26)),
            (new(-28 - back, 24), new(-36 - back, 40), new(-26, 52)), (new(-24, 28), new(-28, 40), new(-22, 48)));
        layers.Add(Curves.Closed(
            new(0, -36), new(23, -34), new(31, -16), new(25, 0), new(33, 12), new(25, 24), new(27, 34),
            new(20, 24), new(22, 10), head.On(18, -4), head.On(14, -14), head.On(0, -20), head.On(-10, -19)), colour);
        Comb(layers, (new(4, -34), new(26, -26), new(25, -2)),
            (new(2, -30), new(18, -24), new(21, 0)), (new(24, -2), new(31, 12), new(24, 28)));
        layers.Add(Curves.Closed(
            new(-30 - back, -14), new(-22, -38), new(0, -43), new(10, -37), new(2, -27), head.On(-8, -20), head.On(-15, -10)), colour);
        Comb(layers, (new(4, -36), new(-14, -38), new(-26 - back, -14)),
            (new(3, -32), new(-10, -32), new(-21, -13)), (new(1, -29), new(-8, -26), head.On(-14, -13)));
    }

    /// <summary>Long and straight, parted at the side.</summary>
    private static void AddLong(Layers layers, SKColor colour, Head head, float back)
    {
        layers.Add(Curves.Closed(
            new(-12, -30), new(-27 - back, -22), new(-29 - back, 4), new(-32 - back, 26), new(-29, 46),
            new(-20, 57), new(-15, 44), new(-21, 26), head.On(-15.5f, 8), head.On(-16, -8), head.On(-8, -20)), colour);
        Comb(layers, (new(-24 - back, -10), new(-28 - back, 20), new(-24, 50)), (new(-20, -4), new(-24 - back, 22), new(-20, 50)));
        layers.Add(Curves.Closed(
            new(4, -33), new(22, -30), new(27, -8), new(26, 16), new(30, 34), new(25, 50), new(19, 40),
            new(20.5f, 22), head.On(18.6f, 6), head.On(17.4f, -8), head.On(7, -19), head.On(-6, -22)), colour);
        Comb(layers, (new(8, -32), new(24, -18), new(26, 38)), (new(8, -28), new(19, -16), new(22, 30)));
        layers.Add(Curves.Closed(
            new(-26 - back, -14), new(-20, -34), new(0, -39), new(14, -37),
            new(6, -30), head.On(-4, -22), head.On(-12, -14), head.On(-17, -6)), colour);
        Comb(layers, (new(8, -36), new(-12, -36), new(-25 - back, -10)),
            (new(6, -33), new(-8, -31), new(-21, -8)), (new(4, -30), new(-6, -27), head.On(-14, -11)));
    }

    /// <summary>Close to the head, parted or drawn back to what holds it.</summary>
    private static void AddCombed(Layers layers, SKColor colour, Head head, float back, bool isDrawnBack)
    {
        var crown = Crown(back);
        layers.Add(Curves.Closed(
        [
            .. crown, head.On(18.4f, -7), head.On(14, -17), head.On(2, -22), head.On(-5, -25), head.On(-12, -18), head.On(-17.4f, -6),
        ]), colour);
        if (isDrawnBack)
            Comb(
                layers, (head.On(-15, -8), new(-23, -20), new(-19, -32)), (head.On(-9, -20), new(-14, -29), new(-15, -35)),
                (head.On(-1, -24), new(-4, -33), new(-10, -37)), (head.On(9, -20), new(8, -34), new(-4, -38)),
                (head.On(16, -12), new(20, -29), new(4, -38)));
        else
            Comb(
                layers, (new(-3, -37), new(16, -35), new(24, -8)), (new(-3, -32), new(12, -31), head.On(17.6f, -9)),
                (new(-5, -37), new(-22, -33), new(-26, -4)), (new(-5, -31), new(-17, -28), head.On(-17, -7)),
                (new(-4, -38), new(-5, -32), head.On(-5, -24)));
    }

    /// <summary>From ear to ear, over the top of the head.</summary>
    private static SKPoint[] Crown(float back) =>
    [
        new(-21, 5), new(-25 - back, 0), new(-26 - back, -17), new(-18, -34),
        new(1, -38), new(18, -34), new(25, -17), new(22.6f, 0), new(20.4f, 1),
    ];
}
