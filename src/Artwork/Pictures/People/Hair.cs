using Artwork.Pictures.Beasts;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Hair and beards, in the measures of <see cref="Head"/>.</summary>
internal static class Hair
{
    /// <summary>What falls behind neck and shoulders.</summary>
    public static void AddBehind(Layers layers, Person person)
    {
        var colour = person.Hair.Mix(SKColor.Parse("1E0E2A"), 0.34f);
        float back = person.Turn * 4;
        switch (person.Style)
        {
            case "long":
                layers.Add(Curves.Closed(new(-10, -36), new(16, -35), new(27, -14), new(26, 14), new(31, 38), new(22, 56), new(-24, 58), new(-36 - back, 40), new(-29 - back, 14), new(-28 - back, -16)), colour);
                break;
            case "waves":
                layers.Add(Curves.Closed(new(-8, -38), new(18, -37), new(31, -18), new(26, 0), new(35, 14), new(28, 30), new(38, 48), new(22, 62), new(-26, 62), new(-44 - back, 48), new(-33 - back, 30), new(-40 - back, 12), new(-30 - back, -2), new(-33 - back, -22)), colour);
                break;
            case "bob":
                layers.Add(Curves.Closed(new(-10, -36), new(16, -35), new(27, -14), new(27, 14), new(19, 26), new(-20, 27), new(-30 - back, 16), new(-28 - back, -16)), colour);
                break;
            case "flames":
                Flames.Add(layers, new(0, 8), 1, person.Hair, SKColor.Parse("FFB838"));
                break;
            case "snakes":
                Snakes.AddBehind(layers, person.Hair);
                goto default;
            case "ponytail":
                layers.Add(Curves.Closed(new(-14, -30), new(-26, -40), new(-44, -32), new(-47, -8), new(-40, 14), new(-47, 27), new(-47, 27), new(-30, 20), new(-27, 2), new(-31, -14), new(-21, -20)), person.Hair);
                layers.Cut(Curves.Open(new(-24, -30), new(-38, -22), new(-36, 2), new(-40, 18)));
                layers.Add(Curves.Closed(new(-26, -33), new(-19, -37), new(-14, -26), new(-21, -21)), SKColor.Parse("E0AE52"));
                goto default;
            case "bun":
                layers.Add(Curves.Oval(-10 - back, -37, 11, 10), person.Hair);
                layers.Cut(Curves.Open(new(-18 - back, -40), new(-10 - back, -45), new(-3 - back, -36), new(-10 - back, -32), new(-15 - back, -37)));
                goto default;
            case "bald":
                if (person.Age > 1)
                    layers.Add(Curves.Closed(new(-14, -22), new(-26 - back, -17), new(-29 - back, -2), new(-26 - back, 14), new(-12, 20)), person.Hair);
                break;
            case "curls":
                foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-27, 20, 8), (26, 20, 8), (-30, 7, 9), (29, 7, 9), (-31, -8, 9), (29, -8, 9)])
                    if (person.IsWoman || y < 10)
                        layers.Add(Curves.Oval(x * (person.IsWoman ? 1 : 0.84f) - back * 0.4f, y, r, r), colour);
                goto default;
            default:
                layers.Add(Curves.Closed(new(-10, -35), new(14, -34), new(24, -14), new(20, 10), new(-14, 16), new(-25 - back, 8), new(-25 - back, -16)), colour);
                break;
        }
    }

    /// <summary>What frames the face and falls before the shoulders.</summary>
    public static void AddBefore(Layers layers, Person person, Head head)
    {
        float back = person.Turn * 4;
        var colour = person.Hair;
        SKPoint[] crown = [new(-21, 5), new(-25 - back, 0), new(-26 - back, -17), new(-18, -34), new(1, -38), new(18, -34), new(25, -17), new(22.6f, 0), new(20.4f, 1)];
        switch (person.Style)
        {
            case "bald":
                return;
            case "swept":
                layers.Add(Curves.Closed([.. crown[..3], new(-20, -35), new(-4, -43), new(17, -43), new(28, -30), new(24, -14), .. crown[7..], head.On(18.4f, -9), head.On(15, -17), head.On(4, -17), head.On(-8, -24), head.On(-12, -23), head.On(-15.5f, -13), head.On(-17.4f, -3)]), colour);
                Strands(layers, (new(-12, -26), new(2, -36), new(20, -33)), (new(-10, -24), new(6, -27), new(21, -22)), (new(-17, -22), new(-22, -14), new(-23, -5)));
                break;
            case "crop":
                SKPoint a = head.On(9, -12), b = head.On(-2, -13), c = head.On(-11, -13);
                layers.Add(Curves.Closed(
                    new(-21, 4), new(-25 - back, -4), new(-27 - back, -20), new(-22, -35), new(-12, -37), new(-8, -42), new(-8, -42), new(2, -38), new(8, -41), new(8, -41), new(17, -35), new(26, -28), new(24, -14), new(21, -2),
                    head.On(18.4f, -7), head.On(16, -17), a, a, head.On(5, -20), b, b, head.On(-5, -20), c, c, head.On(-14, -18), head.On(-17.2f, -4)), colour);
                Strands(layers, (new(-6, -35), new(6, -31), new(13, -19)), (new(-9, -34), new(-6, -27), new(-1, -19)), (new(-12, -33), new(-20, -25), new(-21, -10)));
                break;
            case "curls":
                layers.Add(Curves.Closed([.. crown, head.On(18, -8), head.On(12, -19), head.On(0, -20), head.On(-12, -19), head.On(-17.5f, -6)]), colour);
                foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-25, -15, 8), (25, -16, 8), (-20, -28, 8), (20, -28, 8), (-8, -35, 8.5f), (8, -35, 8.5f), (13, -19, 6), (-14, -19, 6.5f), (0, -23, 7)])
                    layers.Add(Curves.Oval(x - back * 0.4f, y, r, r), colour, 0.8f);
                break;
            case "bob":
                layers.Add(Curves.Closed(new(-19, -24), new(-29 - back, -10), new(-30 - back, 12), new(-24, 25), head.On(-17, 23), head.On(-15, 8), head.On(-16.5f, -8)), colour);
                layers.Add(Curves.Closed(new(19, -24), new(27, -10), new(28, 12), new(22, 24), head.On(19.4f, 18), head.On(17.6f, 4), head.On(17.5f, -8)), colour);
                layers.Add(Curves.Closed([.. crown[2..7], new(22, -10), head.On(16, -10), head.On(5, -12), head.On(-5, -12), head.On(-16, -10), new(-22, -10)]), colour);
                Strands(layers, (new(2, -33), new(10, -26), head.On(9, -14)), (new(-2, -33), new(-3, -24), head.On(-1, -14)), (new(-7, -32), new(-14, -24), head.On(-11, -14)));
                break;
            case "snakes":
                Snakes.AddBefore(layers, person.Hair, head);
                break;
            case "waves":
                layers.Add(Curves.Closed(new(-10, -32), new(-30 - back, -24), new(-28 - back, -6), new(-37 - back, 8), new(-29 - back, 22), new(-38 - back, 40), new(-27, 56), new(-18, 46), new(-25, 32), new(-18, 20), head.On(-15.8f, 8), head.On(-17, -6), head.On(-9, -18)), colour);
                layers.Add(Curves.Closed(new(0, -36), new(23, -34), new(31, -16), new(25, 0), new(33, 12), new(25, 24), new(27, 34), new(20, 24), new(22, 10), head.On(18, -4), head.On(14, -14), head.On(0, -20), head.On(-10, -19)), colour);
                layers.Add(Curves.Closed(new(-30 - back, -14), new(-22, -38), new(0, -43), new(10, -37), new(2, -27), head.On(-8, -20), head.On(-15, -10)), colour);
                Strands(layers, (new(-27 - back, -2), new(-32 - back, 10), new(-27 - back, 22)), (new(-27, 26), new(-32, 38), new(-26, 48)), (new(24, -22), new(21, -4), new(27, 10)), (new(0, -35), new(-14, -28), new(-22, -14)));
                break;
            case "long":
                layers.Add(Curves.Closed(new(-12, -30), new(-27 - back, -22), new(-29 - back, 4), new(-32 - back, 26), new(-29, 46), new(-20, 57), new(-15, 44), new(-21, 26), head.On(-15.5f, 8), head.On(-16, -8), head.On(-8, -20)), colour);
                layers.Add(Curves.Closed(new(4, -33), new(22, -30), new(27, -8), new(26, 16), new(30, 34), new(25, 50), new(19, 40), new(20.5f, 22), head.On(18.6f, 6), head.On(17.4f, -8), head.On(7, -19), head.On(-6, -22)), colour);
                layers.Add(Curves.Closed(new(-26 - back, -14), new(-20, -34), new(0, -39), new(14, -37), new(6, -30), head.On(-4, -22), head.On(-12, -14), head.On(-17, -6)), colour);
                Strands(layers, (new(-24, 0), new(-27, 22), new(-22, 44)), (new(23, -8), new(22, 14), new(25, 36)), (new(4, -33), new(-12, -28), new(-20, -14)));
                break;
            default:
                layers.Add(Curves.Closed([.. crown, head.On(18.4f, -7), head.On(14, -17), head.On(2, -22), head.On(-5, -25), head.On(-12, -18), head.On(-17.4f, -6)]), colour);
                Strands(layers, (new(-4, -28), new(10, -32), new(21, -18)), (new(-6, -28), new(-18, -27), new(-23, -10)), (new(-5, -35), new(-4, -31), head.On(-5, -24)));
                break;
        }

        AddShine(layers);
        if (person.Style == "braids")
            for (int i = 0; i < 5; i++)
                layers.Add(Curves.Oval(24 + i * 0.8f, 14 + i * 7.2f, 5.4f - i * 0.4f, 4.8f), i == 4 ? SKColor.Parse("E0AE52") : colour, 0.8f);
        if (person.Style is "braid" or "braids")
            for (int i = 0; i < 6; i++)
                layers.Add(Curves.Closed(new(-27 + i * 0.9f - i % 2 * 2, 13 + i * 7.4f), new(-17 + i * 0.9f - i % 2 * 2, 12 + i * 7.4f), new(-16 + i * 0.9f, 20 + i * 7.4f), new(-21 + i * 0.9f, 24 + i * 7.4f), new(-28 + i * 0.9f, 20 + i * 7.4f)), i == 5 ? SKColor.Parse("E0AE52") : colour, 0.8f);
    }

    public static void AddBeard(Layers layers, Person person, Head head)
    {
        float turn = person.Turn, low = person.Beard == "longbeard" ? 56 : 38;
        var colour = person.Hair.Mix(SKColor.Parse("3A1828"), 0.1f);
        if (person.Beard is "bearded" or "longbeard")
        {
            layers.Add(Curves.Closed(
                new(-20.6f, 0), new(-22, 12), new(-20, 25), new(-11 + turn * 3, low - 2), new(-1 + turn * 7, low), new(9 + turn * 7, low - 3), new(19 + turn * 2, 24), new(21, 12), new(20.4f, 0),
                head.On(17.5f, 6), head.On(12, 13), head.On(0, 12.5f), head.On(-12, 13), head.On(-17.5f, 6)), colour);
            Strands(layers, (new(-15, 16), new(-13, 24), new(-6 + turn * 4, low - 7)), (new(15, 16), new(13, 24), new(7 + turn * 5, low - 7)), (new(turn * 6, 25), new(1 + turn * 7, 30), new(turn * 7, low - 5)));
        }
        else if (person.Beard == "goatee")
            layers.Add(Curves.Closed(head.On(-6, 21), head.On(0, 22.5f), head.On(6, 21), new(7 + turn * 7, 30), new(1 + turn * 7, 43), new(1 + turn * 7, 43), new(-7 + turn * 7, 30)), colour);

        if (person.Beard == "shaven")
            return;
        float wide = person.Beard == "goatee" ? 9 : 12.5f, thick = person.Beard == "goatee" ? 2.2f : 4.2f, middle = head.On(0, 0).X + turn * 1.8f;
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            var end = head.On(side * wide, person.Mood == "merry" ? 13.5f : 17.5f);
            layers.Add(Curves.Closed(new(middle, 11.6f), head.On(side * 6, 11.4f), end, end, head.On(side * 6, 14 + thick), new(middle, 15.6f)), colour.Mix(SKColors.White, 0.08f), 0.8f);
        }
    }

    /// <summary>A band of light across the crown, frayed as hair is.</summary>
    private static void AddShine(Layers layers)
    {
        const int Locks = 9;
        var edge = new SKPoint[2 * Locks];
        for (int i = 0; i < Locks; i++)
        {
            float way = 198 + i * 9.5f, thick = 3.2f * MathF.Sin((i + 0.5f) * MathF.PI / Locks);
            edge[i] = Limb.From(new(0, -8), way, 26 + thick + i % 2 * 2.2f);
            edge[^(i + 1)] = Limb.From(new(0, -8), way, 26 - thick - i % 2 * 1.6f);
        }

        layers.Tint(Polygon.Of(edge), SKColors.White.Fade(0.26f));
    }

    private static void Strands(Layers layers, params ReadOnlySpan<(SKPoint From, SKPoint Over, SKPoint To)> lines)
    {
        foreach (var (from, over, to) in lines)
            layers.Pen((from, over, to, 1.5f), (new(from.X + 2.6f, from.Y + 3), new(over.X + 2.4f, over.Y), new((over.X + to.X) / 2 + 2, (over.Y + to.Y) / 2), 0.8f));
    }
}
