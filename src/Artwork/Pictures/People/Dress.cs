using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Neck, shoulders and what covers them, in the measures of <see cref="Head"/>.</summary>
internal static class Dress
{
    /// <summary>Where the picture of a bust ends below, and that of someone whose arms are seen, from nearby or not.</summary>
    public const float Foot = 66, Chest = 84, Waist = 106;

    public static void Add(Layers layers, Person person, Outfit outfit, Extent extent)
    {
        float neck = NeckOf(person);
        var skin = Headgear.HidesFace(person.Hat) ? Mail.Mix(Dusk, 0.3f) : person.Has("bone") ? person.Skin.Mix(Dusk, 0.8f) : person.Skin;
        layers.Add(Curves.Closed(
            new(-neck, 12), new(neck + 2, 12), new(neck + 1, 34), new(neck + 7, 44),
            new(0, 62), new(-neck - 7, 44), new(-neck - 1, 34)), skin);
        layers.Tint(Curves.Closed(
            new(-20, 10), new(24, 10), new(24, 40), new(9, 44), new(2, 36), new(-13, 29)), skin.Mix(Shade, 0.42f));
        new Garment(layers, person, outfit, extent).Add();
    }

    /// <summary>Half its width.</summary>
    public static float NeckOf(Person person) => (person.IsWoman ? 7.5f : 10.5f) + person.Stature.Flesh * 1.2f - (person.Age == 0 ? 1.5f : 0);

    /// <summary>Where buttons and buckles are, on a body that turns with the head.</summary>
    public static float FrontOf(Person person) => person.Turn * 10;

    /// <summary>From the middle to the tip of the farther shoulder.</summary>
    public static float FarOf(Person person) => WidthOf(person) * (1 - person.Turn * 0.16f);

    /// <summary>From the middle to the tip of the nearer shoulder.</summary>
    public static float WidthOf(Person person) =>
        (person.IsWoman ? 39 : 45) + person.Stature.Flesh * 5 + person.Stature.Shoulders - (person.Age == 0 ? 9 : 0);

    /// <summary>With the folds of the cloth below it.</summary>
    public static void AddBelt(Layers layers, Person person, Outfit outfit, bool isWhole)
    {
        if (person.Dress is "apron" or "barrel" or "ruff" || Tails.Replace(person))
            return;
        bool isNarrow = Legs.HasSkirt(person) || person.IsWoman && person.Dress == "cloak";
        float waist = (isNarrow ? person.IsWoman ? 23 : 30 : person.IsWoman ? 25.5f : 31) + person.Stature.Girth * 6.6f, front = FrontOf(person);
        if (isWhole)
            layers.Fold(
                (new(-0.62f * waist, 106), new(-0.7f * waist, 120), new(-0.66f * waist, 136), 3.4f),
                (new(-0.2f * waist, 108), new(-0.16f * waist, 122), new(-0.26f * waist, 138), 3.4f),
                (new(0.36f * waist, 108), new(0.44f * waist, 120), new(0.4f * waist, 136), 3.4f),
                (new(0.74f * waist, 106), new(0.84f * waist, 118), new(0.86f * waist, 132), 3));
        if (isWhole && person.Dress == "armour")
        {
            // A tabard, whose folds the wind moves.
            layers.Add(Curves.Closed(
                new(front - 12, 100), new(front + 12, 100), new(front + 12, 140), new(front + 17, 176), new(front + 17, 176),
                new(front + 2, 188), new(front - 14, 178), new(front - 14, 178), new(front - 13, 140)), outfit.Second);
            layers.Fold(
                (new(front - 5, 106), new(front - 7, 140), new(front - 5, 176), 4),
                (new(front + 5, 108), new(front + 6, 140), new(front + 9, 174), 4));
            layers.Trim(Curves.Open(
                new(front - 11, 100), new(front - 11, 140), new(front - 13, 176), new(front + 2, 184),
                new(front + 15, 174), new(front + 10, 140), new(front + 10, 100)), 2.4f, Gold);
        }

        bool isSash = person.Dress is "robe" or "fur";
        // A statue is of one stone.
        var (leather, metal, seam) = person.Has("marble")
            ? (outfit.Cloth.Mix(Dusk, 0.2f), outfit.Cloth.Mix(SKColors.White, 0.2f), outfit.Cloth) : (Leather, Gold, Straw);
        // Plates on the widest body flare below its belt.
        var (above, below, side) = person.Dress == "armour" && person.Stature.Girth > 3 ? (waist - 6, waist - 0.5f, -3) : (waist, waist + 1, 0);
        layers.Add(Curves.Closed(
            new(side - above, 91), new(side - above, 91), new(0, 97), new(side + above, 91), new(side + above, 91), new(side + below, 101),
            new(side + below, 101), new(0, 107), new(side - below, 101), new(side - below, 101)), isSash ? outfit.Second : leather);
        if (isSash)
        {
            layers.Fold((new(-waist, 96), new(-8, 101), new(front, 99), 2.4f), (new(waist, 95), new(12, 102), new(front, 102), 2.4f));
            layers.Add(Curves.Closed(
                new(front - 4, 100), new(front + 5, 100), new(front + 10, 134), new(front + 10, 134),
                new(front + 1, 137), new(front - 7, 133), new(front - 7, 133)), outfit.Second);
            layers.Trim(Curves.Open(new(front - 8, 130), new(front + 11, 131)), 3, outfit.Trim);
            layers.Add(Curves.Oval(front, 99, 5.6f, 5), outfit.Trim);
            return;
        }

        if (person.Has("girdle"))
        {
            AddGirdle(layers, waist, front);
            return;
        }

        layers.Trim(Curves.Open(new(-waist, 92.6f), new(0, 98.6f), new(waist, 92.6f)), 0.7f, seam);
        if (person.Taste % 3 != 0)
            AddPouch(layers, new(-waist * 0.66f, 99));
        AddBuckle(layers, new(front, 99.5f), isRound: person.Taste % 3 == 1, leather, metal);
    }

    /// <summary>Of golden links, for those who have others to carry a pouch.</summary>
    private static void AddGirdle(Layers layers, float waist, float front)
    {
        layers.Tint(Curves.Closed(new(-60, 80), new(60, 80), new(60, 120), new(-60, 120)), Gold.Mix(Dusk, 0.45f));
        for (float x = -waist + 4; x < waist; x += 8.4f)
            layers.Add(Curves.Oval(x, 101 - MathF.Abs(x) * 0.13f, 4.4f, 3.8f), Gold, 0.7f);
        layers.Add(Curves.Oval(front, 101, 9, 9), Gold);
        layers.Add(Curves.Oval(front, 101, 5.6f, 5.6f), SKColor.Parse("8A2A5A"), 0.7f);
        layers.Tint(Curves.Oval(front - 1.6f, 99, 2, 1.6f), SKColors.White.Fade(0.8f));
    }

    /// <summary>The end of the belt hangs down from a round one.</summary>
    private static void AddBuckle(Layers layers, SKPoint middle, bool isRound, SKColor leather, SKColor metal)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        if (isRound)
        {
            layers.Add(Curves.Closed(At(-1, 2), At(7, 2), At(11, 18), At(10, 30), At(6, 34), At(2, 29), At(2, 16)), leather.Mix(Dusk, 0.12f));
            layers.Trim(Curves.Open(At(6, 24), At(6, 32)), 0.7f, Straw);
            layers.Add(Curves.Oval(middle, 7.4f, 7.4f), metal);
            layers.Add(Curves.Oval(middle, 3.6f, 3.6f), leather, 0.8f);
            return;
        }

        layers.Add(Polygon.Of([At(-6, -6.5f), At(6, -6.5f), At(6, 6.5f), At(-6, 6.5f)]), metal);
        layers.Add(Polygon.Of([At(-2.6f, -3), At(2.6f, -3), At(2.6f, 3), At(-2.6f, 3)]), leather, 0.8f);
    }

    private static void AddPouch(Layers layers, SKPoint top)
    {
        SKPoint At(float x, float y) => top + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-8, 0), At(8, 1), At(11, 12), At(9, 22), At(0, 25), At(-9, 21), At(-11, 11)), Leather.Mix(Wood, 0.4f));
        layers.Add(Curves.Closed(At(-9, -3), At(-9, -3), At(9, -2), At(9, -2), At(10, 8), At(0, 15), At(-10, 7)), Leather);
        layers.Add(Curves.Oval(top.X, top.Y + 11, 2, 2), Gold, 0.7f);
    }

    /// <summary>A cape that falls behind the back, with its inner side to the viewer.</summary>
    public static void AddCape(Layers layers, Person person, Outfit outfit, bool isWhole)
    {
        if (person.Dress is not ("cloak" or "armour") || Mantle.Has(person) || person.Has("throne") || person.Has("gate")
            || person.Pose?.Thing is "horse" or "charger")
            return;
        float wide = WidthOf(person), low = isWhole ? 214 : 140, flare = isWhole ? 26 : 14;
        var lining = (person.Dress == "cloak" ? outfit.Cloth : outfit.Second).Mix(Shade, 0.22f);
        layers.Add(Curves.Closed(
            new(-wide * 0.6f, 36), new(0, 30), new(wide * 0.6f, 36), new(wide + 3, 70),
            new(wide + 6, 120), new(wide + flare * 0.4f, low - 6), new(wide + flare * 0.4f, low - 6),
            new(wide * 0.4f, low), new(-wide * 0.2f, low - 10), new(-wide * 0.7f, low + 2),
            new(-wide - flare, low - 12), new(-wide - flare, low - 12), new(-wide - 14, 120), new(-wide - 9, 70)), lining);
        layers.Fold(
            (new(-wide * 0.7f, 50), new(-wide - 2, 100), new(-wide - 10, low - 12), 5),
            (new(-wide * 0.4f, 90), new(-wide * 0.6f, 140), new(-wide * 0.62f, low), 6),
            (new(wide * 0.5f, 90), new(wide * 0.7f, 140), new(wide * 0.8f, low - 4), 6), (new(0, 120), new(4, 160), new(2, low - 6), 6));
    }
}
