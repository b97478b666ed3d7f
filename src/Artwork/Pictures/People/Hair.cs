using Artwork.Pictures.Beasts;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Hair and beards, in the measures of <see cref="Head"/>.</summary>
internal static partial class Hair
{
    /// <summary>What holds braids and ponytails together.</summary>
    private static readonly SKColor Tie = SKColor.Parse("E0AE52");

    /// <summary>What falls behind neck and shoulders.</summary>
    public static void AddBehind(Layers layers, Person person)
    {
        AddStrays(layers, person);
        if (person.Has("profile"))
        {
            AddBehindProfile(layers, person);
            return;
        }

        var colour = person.Hair.Mix(SKColor.Parse("1E0E2A"), 0.34f);
        float back = BackOf(person);
        switch (person.Style)
        {
            case "long":
                layers.Add(Curves.Closed(
                    new(-10, -36), new(16, -35), new(27, -14), new(26, 14), new(31, 38), new(22, 56),
                    new(-24, 58), new(-36 - back, 40), new(-29 - back, 14), new(-28 - back, -16)), colour);
                break;
            case "waves":
                layers.Add(Curves.Closed(
                    new(-8, -38), new(18, -37), new(31, -18), new(26, 0), new(35, 14), new(28, 30), new(38, 48), new(22, 62), new(-26, 62),
                    new(-44 - back, 48), new(-33 - back, 30), new(-40 - back, 12), new(-30 - back, -2), new(-33 - back, -22)), colour);
                break;
            case "bob":
                layers.Add(Curves.Closed(
                    new(-10, -36), new(16, -35), new(27, -14), new(27, 14), new(19, 26),
                    new(-20, 27), new(-30 - back, 16), new(-28 - back, -16)), colour);
                break;
            case "flames":
                Flames.Add(layers, new(0, 8), 1, person.Hair, SKColor.Parse("FFB838"));
                break;
            case "snakes":
                Snakes.AddBehind(layers, person.Hair);
                goto default;
            case "ponytail":
                layers.Add(Curves.Closed(
                    new(-14, -30), new(-26, -40), new(-44, -32), new(-47, -8), new(-40, 14), new(-47, 27),
                    new(-47, 27), new(-30, 20), new(-27, 2), new(-31, -14), new(-21, -20)), person.Hair);
                layers.Cut(Curves.Open(new(-24, -30), new(-38, -22), new(-36, 2), new(-40, 18)));
                layers.Add(Curves.Closed(new(-26, -33), new(-19, -37), new(-14, -26), new(-21, -21)), Tie);
                goto default;
            case "bun":
                layers.Add(Curves.Oval(-10 - back, -37, 11, 10), person.Hair);
                layers.Cut(Curves.Open(new(-18 - back, -40), new(-10 - back, -45), new(-3 - back, -36), new(-10 - back, -32), new(-15 - back, -37)));
                goto default;
            case "bald":
                if (person.Age > 1)
                {
                    layers.Add(Curves.Closed(
                        new(-14, -22), new(-26 - back, -17), new(-29 - back, -2), new(-26 - back, 14), new(-12, 20)), person.Hair);
                    Comb(layers, (new(-18, -14), new(-25 - back, -4), new(-22 - back, 12)), (new(-19, -4), new(-22 - back, 4), new(-17, 15)));
                }

                break;
            case "curls":
                var middle = Curves.Oval(-back * 0.3f, -6, 26, 26);
                if (person.IsWoman)
                    AddCurls(layers, colour, middle, (-30 - back * 0.4f, -8, 9.5f), (-33 - back * 0.4f, 7, 9.5f),
                        (-29 - back * 0.4f, 21, 9), (-20 - back * 0.4f, 30, 7.5f), (29, -9, 9), (31, 6, 9), (28, 20, 8.5f), (20, 29, 7));
                else
                    AddCurls(layers, colour, middle, (-25 - back * 0.4f, -8, 8), (-25 - back * 0.4f, 5, 7), (24, -9, 7.5f), (23, 4, 6.5f));
                goto default;
            default:
                layers.Add(Curves.Closed(
                    new(-10, -35), new(14, -34), new(24, -14), new(20, 10), new(-14, 16), new(-25 - back, 8), new(-25 - back, -16)), colour);
                break;
        }
    }

    /// <summary>Locks that no comb holds. They leave the outline, and what is added later covers their roots.</summary>
    private static void AddStrays(Layers layers, Person person)
    {
        if (person.Style is "bald" or "curls" or "snakes" or "flames" || person.Hat is "hood" or "veil" || Headgear.HidesFace(person.Hat))
            return;
        float back = BackOf(person);
        if ((person.Style is "waves" or "long" or "swept" or "ponytail") && Headgear.ShowsHair(person.Hat))
            AddLock(layers, person.Hair, new(4, -33), new(-10, -43), new(-21, -38.5f), 3.6f);
        if (person.Style == "bob")
            return;
        // The light from behind would leave nothing of their colour.
        bool isBacklit = person.Has("left");
        if (person.Style is "long" or "waves")
        {
            if (!isBacklit)
            {
                AddLock(layers, person.Hair, new(-28 - back, 34), new(-34 - back, 52), new(-48 - back, 55), 7);
                AddLock(layers, person.Hair, new(-26 - back, -4), new(-36 - back, 8), new(-43 - back, 4), 5);
            }

            if (!person.Has("profile"))
                AddLock(layers, person.Hair, new(25, 32), new(31, 48), new(42, 50), 6);
            return;
        }

        // At the nape of those who don't comb it well.
        if (isBacklit || person.Taste % 3 == 0 || StrangeFace.Has(person))
            return;
        float length = person.Taste % 3 * 2.6f;
        AddLock(layers, person.Hair, new(-22 - back, 5), new(-27 - back, 14), new(-30 - back - length, 11.5f), 3.2f);
        if (person.Taste % 3 == 2)
            AddLock(layers, person.Hair, new(-17 - back, 11), new(-20 - back, 20), new(-27 - back, 21), 3.2f);
    }

    /// <summary>One that tapers from its root to its tip.</summary>
    private static void AddLock(Layers layers, SKColor colour, SKPoint root, SKPoint over, SKPoint tip, float half)
    {
        float across = Limb.Direction(root, over) + 90;
        using var path = new SKPathBuilder();
        path.MoveTo(Limb.From(root, across, half));
        path.QuadTo(Limb.From(over, across, half * 0.7f), tip);
        path.QuadTo(Limb.From(over, across, -half * 0.6f), Limb.From(root, across, -half));
        path.Close();
        layers.Add(path.Detach(), colour);
    }

    /// <summary>What frames the face and falls before the shoulders.</summary>
    public static void AddBefore(Layers layers, Person person, Head head)
    {
        if (person.Has("profile"))
        {
            AddProfile(layers, person);
            return;
        }

        float back = BackOf(person);
        var colour = person.Hair;
        switch (person.Style)
        {
            case "bald":
                layers.Bloom(new(-6, -24), 11, 7, SKColors.White.Fade(0.4f));
                return;
            case "swept":
                AddSwept(layers, colour, head, back);
                break;
            case "crop":
                AddCrop(layers, colour, head, back);
                break;
            case "curls":
                AddCurly(layers, colour, head, back);
                break;
            case "bob":
                AddBob(layers, colour, head, back);
                break;
            case "snakes":
                Snakes.AddBefore(layers, person.Hair, head);
                break;
            case "waves":
                AddWaves(layers, colour, head, back);
                break;
            case "long":
                AddLong(layers, colour, head, back);
                break;
            default:
                AddCombed(layers, colour, head, back, isDrawnBack: person.Style is "bun" or "ponytail");
                break;
        }

        if (person.Style != "curls")
            AddShine(layers);
        if (person.Style is "bun" or "ponytail" or "braid" && person.Age < 3)
        {
            // What has slipped out at the temples, thin at both ends.
            layers.Add(Curves.Closed(
                new(-21, -20), new(-21, -20), head.On(-17, -4), head.On(-15.2f, 15), head.On(-15.2f, 15), new(-23, 0)), colour, 0.8f);
            layers.Add(Curves.Closed(
                new(22, -20), new(22, -20), head.On(18, -4), head.On(17.4f, 11), head.On(17.4f, 11), new(23.4f, -2)), colour, 0.8f);
        }

        if (person.Style == "braids")
        {
            for (int i = -2; i < 5; i++)
                layers.Add(Curves.Oval(24 + MathF.Abs(i) * 0.8f, 14 + i * 7.2f, 5.4f - i * 0.4f, 4.8f), i == 4 ? Tie : colour, 0.8f);
        }

        if (person.Style is "braid" or "braids")
        {
            for (int i = 0; i < 6; i++)
                layers.Add(Curves.Closed(
                    new(-27 + i * 0.9f - i % 2 * 2, 13 + i * 7.4f), new(-17 + i * 0.9f - i % 2 * 2, 12 + i * 7.4f),
                    new(-16 + i * 0.9f, 20 + i * 7.4f), new(-21 + i * 0.9f, 24 + i * 7.4f), new(-28 + i * 0.9f, 20 + i * 7.4f)),
                    i == 5 ? Tie : colour, 0.8f);
        }
    }

    /// <summary>How much further the hair reaches at the back of a head that turns.</summary>
    public static float BackOf(Person person) => person.Turn * 4;

    private static SKColor BeardOf(Person person) => person.Hair.Mix(SKColor.Parse("3A1828"), 0.1f);

    public static void AddBeard(Layers layers, Person person, Head head)
    {
        if (person.Has("profile"))
        {
            AddBeardOfProfile(layers, person);
            return;
        }

        float turn = person.Turn, low = person.Beard == "longbeard" ? 56 : 38;
        var colour = BeardOf(person);
        if (person.Beard is "bearded" or "longbeard")
        {
            const int Tufts = 8;
            float narrow = person.Beard == "longbeard" ? 0.5f : 0.24f;
            // Around the chin, from the left cheek to the right one.
            SKPoint At(float along, float away)
            {
                float x = -MathF.Cos(along * MathF.PI), y = MathF.Sin(along * MathF.PI);
                return new(turn * 6 * y + x * 21.5f * (1 - narrow * y) * away, 10 + (low - 10) * y * away);
            }

            var edge = new List<SKPoint>();
            for (int i = 0; i < Tufts; i++)
            {
                var tip = At((i + 0.8f) / Tufts, 1.05f);
                edge.AddRange([At((i + 0.2f) / Tufts, 0.97f), tip, tip]);
            }

            layers.Add(Curves.Closed(
            [
                new(-20.6f, 0), .. edge, new(20.4f, 0), head.On(17.5f, 6), head.On(12, 13), head.On(0, 12.5f), head.On(-12, 13), head.On(-17.5f, 6),
            ]), colour);
            Comb(
                layers, (At(0.1f, 0.7f), At(0.2f, 0.75f), At(0.28f, 0.98f)), (At(0.2f, 0.6f), At(0.32f, 0.7f), At(0.4f, 0.98f)),
                (At(0.4f, 0.55f), At(0.46f, 0.75f), At(0.52f, 0.98f)), (At(0.66f, 0.58f), At(0.62f, 0.75f), At(0.64f, 0.98f)),
                (At(0.84f, 0.62f), At(0.78f, 0.75f), At(0.76f, 0.98f)));
        }
        else if (person.Beard == "overcast")
        {
            // Rain is to be expected.
            var chin = new SKPoint(turn * 5, 46);
            layers.Add(Polygon.Of([
                chin, chin + new SKPoint(9, 0), chin + new SKPoint(4, 14), chin + new SKPoint(10, 14), chin + new SKPoint(-3, 32),
                chin + new SKPoint(0, 19), chin + new SKPoint(-6, 19),
            ]), SKColor.Parse("FFE060"));
            foreach (var (x, y, size, mix) in (ReadOnlySpan<(float, float, float, float)>)[
                (-19, 13, 6, 0.1f), (20, 13, 6, 0), (-19, 25, 9, 0.1f), (20, 25, 9, 0), (0, 28, 15, 0.2f), (-12, 38, 10, 0.06f), (13, 38, 10, 0),
                (0, 45, 10, 0.12f),
            ])
                layers.Add(Curves.Oval(x + turn * 4, y, size, size * 0.92f), SKColor.Parse("6474A0").Mix(SKColors.White, mix), 0.9f);
        }
        else if (person.Beard == "goatee")
        {
            layers.Add(Curves.Closed(
                head.On(-6, 21), head.On(0, 22.5f), head.On(6, 21), new(7 + turn * 7, 30),
                new(1 + turn * 7, 43), new(1 + turn * 7, 43), new(-7 + turn * 7, 30)), colour);
        }

        if (person.Beard == "shaven")
            return;
        float wide = person.Beard == "goatee" ? 9 : 12.5f, thick = person.Beard == "goatee" ? 2.2f : 4.2f, middle = head.On(0, 0).X + turn * 1.8f;
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            var end = head.On(side * wide, person.Mood == "merry" ? 13.5f : 17.5f);
            layers.Add(Curves.Closed(new(middle, 11.6f), head.On(side * 6, 11.4f), end, end, head.On(side * 6, 14 + thick), new(middle, 15.6f)),
                colour.Mix(SKColors.White, 0.08f), 0.8f);
        }
    }

    /// <summary>One mass of them, each with a turn of its own.</summary>
    private static void AddCurls(Layers layers, SKColor colour, SKPath middle, params ReadOnlySpan<(float X, float Y, float Radius)> curls)
    {
        using var mass = new SKPathBuilder();
        using (middle)
            mass.AddPath(middle);
        var turns = new (SKPoint, SKPoint, SKPoint, float)[2 * curls.Length];
        for (int i = 0; i < curls.Length; i++)
        {
            var (x, y, radius) = curls[i];
            mass.AddCircle(x, y, radius);
            float way = Limb.Direction(new(0, -6), new(x, y)) + 150 + i % 3 * 16;
            SKPoint At(float turn, float share) => Limb.From(new(x, y), way + turn, radius * share);
            turns[2 * i] = (At(0, 0.95f), At(75, 1.15f), At(140, 0.62f), 2.2f);
            turns[2 * i + 1] = (At(175, 0.2f), At(250, 0.6f), At(330, 0.3f), 1.6f);
        }

        layers.Add(mass.Detach(), colour);
        layers.Pen(turns);
    }

    /// <summary>Light on the crown, and some threads in it that shine.</summary>
    private static void AddShine(Layers layers)
    {
        layers.Bloom(new(-7, -28), 17, 9, SKColors.White.Fade(0.4f));
        foreach (var (away, from, to) in (ReadOnlySpan<(float, float, float)>)[(27.5f, 205, 262), (24, 212, 278), (21, 236, 286)])
        {
            float middle = (from + to) / 2;
            SKPoint start = At(from, away), end = At(to, away);
            layers.Tint(Curves.Closed(start, start, At(middle, away + 2.6f), end, end, At(middle, away + 0.9f)), SKColors.White.Fade(0.3f));
        }

        static SKPoint At(float way, float away) => Limb.From(new(0, -8), way, away);
    }

    /// <summary>How the hair that was added last flows: the hollows between its locks.</summary>
    private static void Comb(Layers layers, params ReadOnlySpan<(SKPoint From, SKPoint Over, SKPoint To)> locks)
    {
        var folds = new (SKPoint, SKPoint, SKPoint, float)[locks.Length];
        for (int i = 0; i < locks.Length; i++)
            folds[i] = (locks[i].From, locks[i].Over, locks[i].To, i % 2 == 0 ? 3.4f : 2.4f);
        layers.Fold(folds);
    }
}
