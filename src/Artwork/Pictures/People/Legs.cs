using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Legs in trousers and boots, or the long skirt of a dress or robe, in the measures of <see cref="Head"/>.</summary>
internal static class Legs
{
    public const float Hip = 138, Thigh = 160, Knee = 178, Foot = 252;

    public static void Add(Layers layers, Person person, Outfit outfit)
    {
        float wide = (person.IsWoman ? 32 : 33) + person.Stature.Girth * 6;
        if (Tails.Replace(person))
            Tails.Add(layers, person, outfit.Cloth);
        else if (person.Has("throne"))
            AddLap(layers, wide, outfit.Cloth, outfit.Trim);
        else if (IsLong(person))
            AddSkirt(layers, person, outfit, wide);
        else
            AddTrousers(layers, person, outfit.Second);
    }

    /// <summary>Of a dress or robe.</summary>
    private static void AddSkirt(Layers layers, Person person, Outfit outfit, float wide)
    {
        var (cloth, second, trim) = outfit;
        AddFoot(layers, -14, 243, Leather);
        AddFoot(layers, 15, 245, Leather);
        float waist = HasSkirt(person) ? (person.IsWoman ? 22 : 30) + person.Stature.Girth * 7 : wide;
        layers.Add(Curves.Closed(
            new(-waist, 98), new(waist, 98), new(waist + 3, 108), new(wide + 5, 130), new(wide + 13, 190),
            new(wide + 24, 248), new(wide + 24, 248), new(16, 240), new(-12, 245), new(-wide - 22, 240), new(-wide - 22, 240),
            new(-wide - 12, 185), new(-wide - 5, 130), new(-waist - 3, 108)), cloth);
        layers.Fold(
            (new(-waist * 0.7f, 106), new(-26, 160), new(-36, 238), 6), (new(-waist * 0.3f, 108), new(-10, 170), new(-15, 240), 5),
            (new(waist * 0.45f, 108), new(20, 170), new(25, 238), 5), (new(waist * 0.8f, 106), new(36, 160), new(47, 240), 6),
            (new(-44, 240), new(-38, 210), new(-32, 170), 5),
            (new(36, 246), new(33, 214), new(28, 176), 5), (new(4, 242), new(5, 214), new(2, 180), 5));
        if (person.Dress == "ruff")
        {
            // An open gown, over another of the second cloth.
            float front = Dress.FrontOf(person);
            layers.Add(Curves.Closed(
                new(front - 3, 104), new(front + 3, 104), new(front + 8, 170), new(front + 21, 242),
                new(front + 21, 242), new(front, 246), new(front - 19, 244), new(front - 19, 244), new(front - 8, 170)), second);
            layers.Weave(trim.Fade(0.55f), 9);
            layers.Fold(
                (new(front, 116), new(front - 2, 180), new(front - 7, 242), 4),
                (new(front + 11, 242), new(front + 8, 210), new(front + 4, 170), 4));
            layers.Trim(Curves.Open(new(front - 3, 104), new(front - 7, 170), new(front - 18, 246)), 3, trim);
            layers.Trim(Curves.Open(new(front + 3, 104), new(front + 7, 170), new(front + 20, 246)), 3, trim);
            return;
        }

        layers.Trim(Curves.Open(new(-wide - 24, 236), new(-12, 241), new(16, 236), new(wide + 25, 243)), 5, second, trim);
    }

    /// <summary>With boots, or all of steel.</summary>
    private static void AddTrousers(Layers layers, Person person, SKColor second)
    {
        float thick = 1 + person.Stature.Flesh * 0.13f;
        bool isArmoured = person.Dress == "armour";
        // Whoever wears a barrel has nothing else to wear.
        var trousers = isArmoured ? Steel.Mix(Dusk, 0.25f) : person.Dress == "barrel" ? Linen : second.Mix(SKColor.Parse("2A1E36"), 0.45f);
        foreach (var (hip, knee, ankle, lift) in StanceOf(person))
        {
            var boot = isArmoured ? Steel : Leather;
            SKPoint At(float share, float x = 0, float y = 0) => Limb.Towards(knee, ankle, share) + new SKPoint(x, y);
            layers.Add(Limb.Along(
                (new(hip, 126), 17 * thick), (Limb.Towards(new(hip, 126), knee, 0.5f), 15.4f * thick),
                (knee, 11 * thick), (At(0.8f), 8 * thick)), trousers);
            if (isArmoured)
                layers.Polish(0.7f);
            else if (person.Dress == "barrel")
                layers.Tint(Enumerable.Range(0, 14).Select(i => Curves.Oval(hip - 14 + i % 3 * 13 + i / 3 % 2 * 6, 140 + i / 3 * 11, 3, 3)), Red);
            else
                layers.Fold((At(0, 9, -4), At(0, 0, -8), At(0, -9, -20), 3.4f), (At(0, 10, -14), At(0, 4, -22), At(0, -5, -34), 3));
            AddFoot(layers, ankle.X + 1, ankle.Y + 6, boot, lift);
            layers.Add(Limb.Along((At(0.32f), 11.4f * thick), (At(0.58f), 10 * thick), (ankle, 7.4f * thick)), boot);
            if (isArmoured)
            {
                layers.Polish();
                layers.Add(Curves.Closed(
                    At(0, -13 * thick, -8), At(0, 0, -14), At(0, 13 * thick, -8),
                    At(0, 11 * thick, 8), At(0, 0, 15), At(0, -11 * thick, 8)), boot.Mix(SKColors.White, 0.15f));
                layers.Polish();
                layers.Trim(Curves.Open(At(0, -12 * thick, 6), At(0, 0, 13), At(0, 12 * thick, 6)), 1.8f, Gold);
                continue;
            }

            layers.Fold((At(0.84f, 8, 0), At(0.8f), At(0.7f, -8, 0), 3), (At(0.9f, -8, 0), At(0.92f), At(0.8f, 6, 0), 2.6f));
            // The top is turned down.
            layers.Add(Curves.Closed(
                At(0.15f, -13 * thick), At(0.15f, -13 * thick), At(0.22f), At(0.15f, 13 * thick),
                At(0.15f, 13 * thick), At(0.38f, 12 * thick), At(0.46f), At(0.38f, -12 * thick)), boot.Mix(SKColors.White, 0.18f));
        }
    }

    private static void AddFoot(Layers layers, float x, float y, SKColor colour, float lift = 0) =>
        layers.Add(Limb.Along(
            (new(x, y - 0.6f), 8.2f), (new(x + 9, y + 1.6f + lift * 0.6f), 7.2f), (new(x + 18, y + 3.4f + lift), 5.8f)), colour);

    /// <summary>Of someone who sits on a throne that is too high for them: knees towards the viewer, feet in the air.</summary>
    private static void AddLap(Layers layers, float wide, SKColor cloth, SKColor trim)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(side * x, y);
            layers.Add(Limb.Along((At(24, 160), 12), (At(27, 186), 10.4f), (At(25, 206), 7.4f)), Linen);
            layers.Add(Curves.Closed(At(16, 202), At(34, 202), At(42, 214), At(38, 230), At(24, 232), At(14, 218)), Leather);
            layers.Trim(Curves.Open(At(15, 206), At(25, 210), At(36, 206)), 2.4f, trim);
        }

        layers.Add(Curves.Closed(
            new(-wide, 100), new(wide, 100), new(wide + 12, 124), new(wide + 16, 160), new(wide + 6, 184), new(14, 184),
            new(0, 158), new(-14, 184), new(-wide - 6, 184), new(-wide - 16, 160), new(-wide - 12, 124)), cloth);
        layers.Trim(Curves.Open(new(-wide - 14, 168), new(-wide, 180), new(-14, 178), new(0, 158), new(14, 178), new(wide, 180), new(wide + 14, 168)),
            4, trim);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Bloom(new(side * 25, 146), 18, 15, SKColors.White.Fade(0.35f));
        layers.Fold((new(0, 160), new(-2, 138), new(0, 116), 6), (new(-38, 122), new(-44, 140), new(-40, 160), 4),
            (new(38, 122), new(44, 140), new(40, 160), 4));
    }

    /// <summary>The farther leg, then the nearer one, and how far the heel is off the ground. Whoever stands rests on one leg.</summary>
    private static (float Hip, SKPoint Knee, SKPoint Ankle, float Lift)[] StanceOf(Person person) =>
        person.Has("stairs") ? [(10, new(-2, 178), new(-34, 226), 9), (-8, new(36, 154), new(38, Support.Step - 14), 0)]
        : person.Pose?.IsWalking == true ? [(10, new(2, 180), new(-36, 227), 9), (-8, new(18, 180), new(36, 236), 0)]
        : person.Mood == "stern" ? [(17, new(28, 178), new(38, 235), 0), (-17, new(-28, 180), new(-37, 236), 0)]
        : person.Mood == "sly" ? [(14, new(13, 180), new(5, 234), 0), (-14, new(-4, 181), new(21, 239), 0)]
        : person.Taste % 2 == 0 ? [(15, new(16, 180), new(12, 235), 0), (-16, new(-34, 178), new(-45, 236), 0)]
        : [(16, new(35, 177), new(47, 234), 0), (-14, new(-14, 180), new(-10, 236), 0)];

    /// <summary>Whether what they wear is held at the waist and falls from there.</summary>
    public static bool HasSkirt(Person person) =>
        IsLong(person) && person.Dress is "robe" or "ruff" && Thing.CoatOf(person.Pose?.Thing) == null && !person.Has("throne");

    private static bool IsLong(Person person) =>
        person.Dress == "robe" || person.Has("gown") || person.IsWoman && person.Dress is "ruff" or "cloak" or "coat";
}
