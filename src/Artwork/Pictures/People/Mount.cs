using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>A walking horse below its rider, in the measures of <see cref="Head"/>. Its neck and head come with the hand on the reins.</summary>
internal static class Mount
{
    /// <summary>The top of the first step of <see cref="AddStairs"/>.</summary>
    public const float Step = 212;

    private static readonly SKColor Dusk = SKColor.Parse("2A2440");

    /// <summary>With the lap of whoever sits on it; see <see cref="Legs"/>.</summary>
    public static void AddThrone(Layers layers)
    {
        layers.Add(Curves.Closed(new(-62, 250), new(-62, 250), new(-60, 10), new(-62, -34), new(-40, -52), new(-22, -58), new(0, -84), new(22, -58), new(40, -52), new(62, -34), new(60, 10), new(62, 250), new(62, 250)), Gold);
        layers.Add(Curves.Closed(new(-50, 190), new(-50, 190), new(-49, 10), new(-48, -26), new(-30, -42), new(0, -52), new(30, -42), new(48, -26), new(49, 10), new(50, 190), new(50, 190)), Red);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-33, -18), (33, -18), (-37, 8), (37, 8), (-38, 34), (38, 34)])
            layers.Add(Curves.Oval(x, y, 2.4f, 2.4f), Gold, 0.8f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Curves.Oval(side * 59, -42, 9, 9), Gold);
            layers.Add(Polygon.Of([new(side * 52, 130), new(side * 72, 130), new(side * 74, 250), new(side * 50, 250)]), Gold);
            layers.Add(Limb.Along((new(side * 58, 122), 9), (new(side * 68, 130), 10)), Red);
        }
    }

    /// <summary>Steps up to a flag, below the feet of whoever climbs them.</summary>
    public static void AddStairs(Layers layers, Outfit outfit)
    {
        const int Steps = 5;
        const float Rise = 40, Tread = 44;
        var stone = SKColor.Parse("A8A0B8");
        SKPoint pole = new(16 + (Steps - 0.4f) * Tread, Step - (Steps - 1) * Rise);
        SKPoint F(float x, float y) => pole + new SKPoint(x, y - 84);
        layers.Add(Limb.Along((pole, 2.8f), (F(0, 0), 2.4f)), Wood);
        layers.Add(Curves.Closed(F(-2, 4), F(-2, 4), F(-26, -4), F(-46, 12), F(-76, 10), F(-76, 10), F(-58, 26), F(-70, 46), F(-70, 46), F(-42, 46), F(-24, 34), F(-2, 42), F(-2, 42)), Red);
        layers.Fold((F(-22, -2), F(-24, 18), F(-20, 38), 6), (F(-48, 10), F(-48, 26), F(-44, 46), 5));
        layers.Add(Curves.Oval(pole.X, pole.Y - 86, 5, 5), Gold);
        for (int i = Steps - 1; i >= 0; i--)
        {
            float left = 16 + i * Tread, high = Step - i * Rise;
            layers.Add(Polygon.Of([new(left, high), new(left + Tread, high), new(left + Tread, Legs.Foot), new(left, Legs.Foot)]), stone.Mix(Dusk, 0.08f + i * 0.06f));
            layers.Cut(Curves.Open(new(left + 4, high + 26), new(left + Tread - 12, high + 25)), 0.9f);
            layers.Add(Polygon.Of([new(left - 4, high - 1), new(left + Tread, high - 1), new(left + Tread, high + 8), new(left - 4, high + 8)]), stone.Mix(SKColors.White, 0.3f));
            layers.Trim(Curves.Open(new(left - 4, high + 5.4f), new(left + Tread, high + 5.4f)), 2, outfit.Trim);
        }
    }

    /// <summary>The body, which the rider sits on.</summary>
    public static void Add(Layers layers, SKColor coat, SKColor cloth)
    {
        var far = coat.Mix(Dusk, 0.28f);
        var mane = Thing.ManeOf(coat);
        AddLeg(far, new(52, 172), 15, new(80, 196), 8, new(74, 224));
        AddLeg(far, new(-56, 168), 19, new(-44, 206), 9, new(-36, 243));
        layers.Add(Curves.Closed(new(-82, 130), new(-104, 122), new(-124, 150), new(-122, 196), new(-134, 224), new(-134, 224), new(-104, 212), new(-98, 176), new(-88, 152)), mane);
        AddLeg(coat, new(-72, 160), 22, new(-80, 208), 9.5f, new(-84, 243));
        AddLeg(coat, new(50, 168), 18, new(56, 206), 9, new(50, 243));
        layers.Add(Curves.Closed(
            new(78, 118), new(86, 150), new(70, 184), new(40, 194), new(0, 198), new(-40, 190), new(-66, 198), new(-100, 184), new(-104, 142), new(-84, 120), new(-46, 120), new(0, 126), new(40, 112)), coat);
        layers.Add(Curves.Closed(new(-50, 118), new(-50, 118), new(-54, 160), new(-56, 196), new(-56, 196), new(-10, 204), new(36, 196), new(36, 196), new(34, 160), new(30, 118), new(30, 118)), cloth);
        layers.Cut(Curves.Open(new(-54, 188), new(-10, 196), new(35, 188)), 4, Gold);

        void AddLeg(SKColor colour, SKPoint hip, float thick, SKPoint knee, float thin, SKPoint hoof)
        {
            layers.Add(Limb.Along((hip, thick), (knee, thin), (hoof, thin * 0.78f)), colour);
            layers.Add(Polygon.Of([new(hoof.X - 8, hoof.Y - 3), new(hoof.X + 7, hoof.Y - 3), new(hoof.X + 13, hoof.Y + 9), new(hoof.X - 10, hoof.Y + 9)]), mane);
        }
    }

    /// <summary>The shoulder, into which the neck passes without a line, and the rider's nearer leg.</summary>
    public static void AddBefore(Layers layers, Person person, SKColor coat, SKColor cloth)
    {
        layers.Add(Curves.Closed(new(34, 100), new(66, 96), new(78, 118), new(81, 140), new(74, 162), new(44, 168), new(30, 146)), coat, 0);
        bool isArmoured = person.Dress == "armour";
        var boot = isArmoured ? Steel : Leather;
        float thick = 1 + person.Build * 0.1f;
        layers.Add(Limb.Along((new(-12, 130), 17 * thick), (new(18, 160), 12 * thick), (new(8, 190), 9 * thick)), isArmoured ? Steel.Mix(Dusk, 0.25f) : cloth.Mix(Dusk, 0.62f));
        layers.Add(Limb.Along((new(8, 213), 8.5f), (new(29, 218), 6)), boot);
        layers.Add(Limb.Along((new(15, 174), 11 * thick), (new(7, 210), 8 * thick)), boot);
        if (isArmoured)
            layers.Add(Curves.Oval(18, 160, 12 * thick, 11), boot.Mix(SKColors.White, 0.15f));
    }
}
