using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>Legs in trousers and boots, or the long skirt of a dress or robe, in the measures of <see cref="Head"/>.</summary>
internal static class Legs
{
    public const float Foot = 252;

    public static void Add(Layers layers, Person person, SKColor cloth)
    {
        if (Tails.Replace(person))
        {
            Tails.Add(layers, person, cloth);
            return;
        }

        float wide = (person.IsWoman ? 32 : 33) + person.Build * 6, thick = 1 + person.Build * 0.13f;
        if (person.Has("throne"))
        {
            AddFoot(-20, 238, Leather);
            AddFoot(14, 240, Leather);
            layers.Add(Curves.Closed(new(-wide - 6, 150), new(wide + 6, 150), new(wide + 10, 190), new(wide + 16, 236), new(wide + 16, 236), new(0, 230), new(-wide - 16, 236), new(-wide - 16, 236), new(-wide - 10, 190)), cloth.Mix(SKColor.Parse("2A1040"), 0.12f));
            foreach (float x in (ReadOnlySpan<float>)[-26, -2, 24])
                layers.Cut(Curves.Open(new(x, 172), new(x * 1.1f, 200), new(x * 1.3f, 226)));
            // The lap, with both knees towards the viewer.
            layers.Add(Curves.Closed(new(-wide, 108), new(wide, 108), new(wide + 9, 140), new(wide + 6, 172), new(18, 178), new(0, 164), new(-18, 178), new(-wide - 6, 172), new(-wide - 9, 140)), cloth);
            return;
        }

        if (IsLong(person))
        {
            AddFoot(-14, 243, Leather);
            AddFoot(15, 245, Leather);
            layers.Add(Curves.Closed(
                new(-wide, 100), new(wide, 100), new(wide + 5, 130), new(wide + 13, 190), new(wide + 24, 248), new(wide + 24, 248), new(16, 240), new(-12, 245), new(-wide - 22, 240), new(-wide - 22, 240), new(-wide - 12, 185), new(-wide - 5, 130)), cloth);
            foreach (var (top, foot) in (ReadOnlySpan<(float, float)>)[(-18, -32), (-5, -9), (12, 19), (24, 44)])
                layers.Cut(Curves.Open(new(top, 146), new((top + foot) / 2, 190), new(foot, 232)));
            return;
        }

        bool isArmoured = person.Dress == "armour";
        var trousers = isArmoured ? Steel.Mix(SKColor.Parse("2A2440"), 0.25f) : cloth.Mix(SKColor.Parse("33223A"), 0.62f);
        // Who walks has the nearer leg ahead, and the heel of the other off the ground.
        bool walks = person.Pose?.IsWalking == true;
        foreach (var (hip, knee, foot, lift) in (ReadOnlySpan<(float, float, float, float)>)(walks ? [(10, 2, -36, 9), (-8, 18, 36, 0)] : [(16, 23, 27, 0), (-14, -18, -22, 0)]))
        {
            var boot = isArmoured ? Steel : Leather;
            layers.Add(Limb.Along((new(hip, 126), 17 * thick), (new(knee, 180), 11.5f * thick), (new(foot, 224 - lift), 8 * thick)), trousers);
            AddFoot(foot + 1, 242 - lift, boot, lift);
            layers.Add(Limb.Along((new(knee + (foot - knee) * 0.35f, 198), 11 * thick), (new(foot, 236 - lift), 7.8f * thick)), boot);
            layers.Add(Limb.Along((new(knee - 8 * thick, 193), 3.4f), (new(knee + 10 * thick, 193), 3.4f)), boot.Mix(SKColors.White, 0.18f));
            if (isArmoured)
                layers.Add(Curves.Oval(knee, 180, 11 * thick, 10), boot.Mix(SKColors.White, 0.15f));
        }

        void AddFoot(float x, float y, SKColor colour, float lift = 0) => layers.Add(Limb.Along((new(x, y), 7.5f), (new(x + 13, y + 4 + lift), 5.2f)), colour);
    }

    private static bool IsLong(Person person) => person.Dress == "robe" || person.Has("gown") || person.IsWoman && person.Dress is "ruff" or "cloak" or "coat";
}
