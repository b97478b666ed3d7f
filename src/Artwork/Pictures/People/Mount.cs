using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>A walking horse below its rider, in the measures of <see cref="Head"/>. Its neck and head come with the hand on the reins.</summary>
internal static class Mount
{
    /// <summary>The body, which the rider sits on.</summary>
    public static void Add(Layers layers, SKColor coat, SKColor cloth)
    {
        var far = coat.Mix(Dusk, 0.28f);
        var mane = Thing.ManeOf(coat);
        AddLeg(far, new(52, 172), 15, new(80, 196), 8, new(74, 224));
        AddLeg(far, new(-56, 168), 19, new(-44, 206), 9, new(-36, 243));
        layers.Add(Curves.Closed(
            new(-82, 130), new(-104, 122), new(-124, 150), new(-122, 196), new(-134, 224),
            new(-134, 224), new(-104, 212), new(-98, 176), new(-88, 152)), mane);
        AddLeg(coat, new(-72, 160), 22, new(-80, 208), 9.5f, new(-84, 243));
        AddLeg(coat, new(50, 168), 18, new(56, 206), 9, new(50, 243));
        layers.Add(Curves.Closed(
            new(78, 118), new(86, 150), new(70, 184), new(40, 194), new(0, 198), new(-40, 190), new(-66, 198),
            new(-100, 184), new(-104, 142), new(-84, 120), new(-46, 120), new(0, 126), new(40, 112)), coat);
        layers.Add(Curves.Closed(
            new(-50, 118), new(-50, 118), new(-54, 160), new(-56, 196), new(-56, 196),
            new(-10, 204), new(36, 196), new(36, 196), new(34, 160), new(30, 118), new(30, 118)), cloth);
        layers.Cut(Curves.Open(new(-54, 188), new(-10, 196), new(35, 188)), 4, Gold);

        void AddLeg(SKColor colour, SKPoint hip, float thick, SKPoint knee, float thin, SKPoint hoof)
        {
            layers.Add(Limb.Along((hip, thick), (knee, thin), (hoof, thin * 0.78f)), colour);
            layers.Add(Polygon.Of(
                [new(hoof.X - 8, hoof.Y - 3), new(hoof.X + 7, hoof.Y - 3), new(hoof.X + 13, hoof.Y + 9), new(hoof.X - 10, hoof.Y + 9)]), mane);
        }
    }

    /// <summary>The shoulder, into which the neck passes without a line, and the rider's nearer leg.</summary>
    public static void AddBefore(Layers layers, Person person, SKColor coat, SKColor cloth)
    {
        layers.Add(Curves.Closed(new(34, 100), new(66, 96), new(78, 118), new(81, 140), new(74, 162), new(44, 168), new(30, 146)), coat, 0);
        bool isArmoured = person.Dress == "armour";
        var boot = isArmoured ? Steel : Leather;
        float thick = 1 + person.Stature.Flesh * 0.1f;
        layers.Add(Limb.Along(
            (new(-12, 130), 17 * thick), (new(18, 160), 12 * thick),
            (new(8, 190), 9 * thick)), isArmoured ? Steel.Mix(Dusk, 0.25f) : cloth.Mix(Dusk, 0.62f));
        layers.Add(Limb.Along((new(8, 213), 8.5f), (new(29, 218), 6)), boot);
        layers.Add(Limb.Along((new(15, 174), 11 * thick), (new(7, 210), 8 * thick)), boot);
        if (isArmoured)
            layers.Add(Curves.Oval(18, 160, 12 * thick, 11), boot.Mix(SKColors.White, 0.15f));
    }
}
