using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Hair and beard of a head seen from its side; see <see cref="Profile"/>.</summary>
internal static partial class Hair
{
    /// <summary>From the nape over the crown to the forehead.</summary>
    private static readonly SKPoint[] Crest =
        [new(-29, 0), new(-30, -18), new(-22, -35), new(-4, -42), new(12, -38), new(20, -31), new(20, -24), new(20, -24)];

    private static void AddBehindProfile(Layers layers, Person person)
    {
        if (person.Style == "ponytail")
            layers.Add(Curves.Closed(new(-16, -30), new(-30, -40), new(-48, -30), new(-50, -6), new(-42, 16), new(-49, 30), new(-49, 30),
                new(-31, 22), new(-29, 0), new(-32, -14), new(-23, -20)), person.Hair);
        else if (person.Style == "bun")
            layers.Add(Curves.Oval(-28, -26, 11, 11), person.Hair);
    }

    private static void AddProfile(Layers layers, Person person)
    {
        var colour = person.Hair;
        switch (person.Style)
        {
            case "bald":
                if (person.Age > 1)
                    layers.Add(Curves.Closed(new(0, -4), new(-2, -8), new(-14, -12), new(-27, -10), new(-27, 6), new(-20, 16), new(-10, 14),
                        new(-8, 2)), colour);
                return;
            case "curls":
                var cap = Curves.Closed([new(13, -18), new(6, -12), new(2, -6), new(-8, -7), new(-10, 6), new(-14, 14), new(-22, 12), .. Crest]);
                AddCurls(layers, colour, cap,
                    (-27, -8, 8.5f), (-26, 6, 8), (-23, -23, 9), (-11, -35, 9), (4, -38, 8.5f), (15, -31, 7.5f), (-14, -3, 6.5f), (-4, -17, 8),
                    (7, -23, 7), (-19, 15, 6.5f));
                return;
            case "long" or "waves":
                // Behind the ear and down the back, where it ends in locks.
                float full = person.Style == "long" ? 0 : 6;
                layers.Add(Curves.Closed([
                    new(13, -18), new(7, -12), new(4, -5), new(-3, -7), new(-8, -2), new(-8, 9), new(-5 + full, 24), new(-9, 38), new(-4 + full, 58),
                    new(-4 + full, 58), new(-14, 52), new(-18, 63), new(-18, 63), new(-24, 52),
                    new(-33 - full, 56), new(-33 - full, 56), new(-31, 36), new(-35 - full, 16), .. Crest]), colour);
                Comb(layers, (new(16, -30), new(-6, -24), new(-13, 10)), (new(8, -37), new(-16, -26), new(-18, 26)),
                    (new(-8, -37), new(-28, -16), new(-25, 34)), (new(-9, 8), new(-12, 30), new(-8, 50)), (new(-20, 14), new(-24, 36), new(-19, 56)));
                break;
            case "bob":
                layers.Add(Curves.Closed([new(13, -18), new(8, -8), new(7, 8), new(9, 21), new(9, 21), new(-4, 26), new(-26, 25), new(-32, 12),
                    .. Crest]), colour);
                Comb(layers, (new(16, -30), new(0, -18), new(2, 14)), (new(8, -37), new(-12, -20), new(-8, 18)),
                    (new(-8, -37), new(-27, -16), new(-21, 16)));
                break;
            default:
                bool isSwept = person.Style == "swept";
                layers.Add(Curves.Closed([
                    new(13, -18), new(7, -13), new(5, -3), new(3, 4), new(0, 1), new(-1, -6), new(-8, -7), new(-10, 5), new(-12, 15), new(-21, 14),
                    .. Crest[..4], new(12, isSwept ? -45 : -38), new(isSwept ? 26 : 20, -33), .. Crest[6..]]), colour);
                Comb(layers, (new(16, -30), new(-4, -28), new(-20, -4)), (new(12, -36), new(-14, -34), new(-26, -8)),
                    (new(13, -24), new(0, -18), new(-14, 4)), (new(6, -16), new(-4, -12), new(-14, -2)));
                break;
        }

        AddShine(layers);
        if (person.Style == "ponytail" && person.Has("pointed"))
            Profile.AddPointedEar(layers, person.Skin);
        if (person.Style is "braid" or "braids")
        {
            for (int i = 0; i < 6; i++)
                layers.Add(Curves.Oval(-20 + i * 0.8f, 16 + i * 7.4f, 5.6f - i * 0.3f, 5), i == 5 ? Tie : colour, 0.8f);
        }
    }

    private static void AddBeardOfProfile(Layers layers, Person person)
    {
        var colour = BeardOf(person);
        float low = person.Beard == "longbeard" ? 58 : 39;
        if (person.Beard is "bearded" or "longbeard")
        {
            layers.Add(Curves.Closed(new(1, 0), new(6, 10), new(13, 14), new(20, 21), new(24, 22), new(24, 30), new(20, low), new(16, low + 4),
                new(16, low + 4), new(6, low - 8), new(-6, 26), new(-4, 8)), colour);
            Comb(layers, (new(4, 12), new(8, 24), new(14, low - 4)), (new(12, 17), new(16, 26), new(18, low - 2)),
                (new(0, 8), new(0, 20), new(7, 32)));
        }
        else if (person.Beard == "goatee")
        {
            layers.Add(Curves.Closed(new(15, 23), new(21, 22.6f), new(23, 28), new(21, 42), new(21, 42), new(13, 33)), colour);
        }

        if (person.Beard != "shaven")
            layers.Add(Curves.Closed(new(22.6f, 12.6f), new(16, 12), new(11, 19), new(11, 19), new(18, 17.4f), new(23.4f, 15.8f)),
                colour.Mix(SKColors.White, 0.08f), 0.8f);
    }
}
