using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>
/// What <see cref="Mantle"/> and <see cref="Foreground"/> have for people who aren't rich: packs, steps, stray dogs and soup.
/// </summary>
internal static class Chattels
{
    private static readonly SKColor Canvas = SKColor.Parse("A07C50"), Blue = SKColor.Parse("3F78C4");

    /// <summary>All that a knight needs, on the back of somebody smaller.</summary>
    public static void AddBaggage(Layers layers)
    {
        Belongings.AddFlag(layers, new(-26, 0), new(-36, -90), Blue);
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(4, 3), (24, 9)])
        {
            SKPoint At(float across, float up) => new(x + lean * up / 30 + across, -48 - up);
            layers.Add(Limb.Along((At(0, -10), 3.4f), (At(0, 16), 3.4f)), Steel);
            layers.Add(Limb.Along((At(0, 14), 2.6f), (At(0, 29), 2.4f)), Leather);
            layers.Add(Limb.Along((At(-12, 15), 2.4f), (At(12, 12), 2.4f)), Gold);
            layers.Add(Curves.Oval(At(0, 31).X, At(0, 31).Y, 4.4f, 4.4f), Gold);
        }

        layers.IsLoose = false;
        layers.Add(Limb.Along((new(50, 30), 2.6f), (new(60, 62), 2.6f)), Iron);
        layers.Add(Curves.Oval(65, 78, 17, 18), Iron);
        layers.Add(Curves.Oval(65, 78, 12, 13), Iron.Mix(Dusk, 0.4f), 0.7f);
        layers.Add(Curves.Closed(
            new(-44, -46), new(0, -52), new(46, -44), new(56, -10), new(58, 60), new(52, 130), new(0, 142), new(-52, 130), new(-58, 60),
            new(-56, -10)), Canvas);
        layers.Fold((new(-40, -30), new(-50, 20), new(-46, 70), 6), (new(42, -30), new(51, 20), new(47, 60), 6));
        layers.Trim(Curves.Open(new(-60, 6), new(0, 14), new(60, 4)), 4, Leather, Straw);
        layers.Add(Curves.Oval(-52, 66, 31, 33), Steel);
        layers.Add(Curves.Oval(-52, 66, 25, 27), Blue, 0.8f);
        layers.Add(Light.Star(new(-56, 66), 17, 7, 8), Gold, 0.8f);
        layers.Add(Limb.Along((new(-48, -44), 14), (new(48, -48), 14)), Red);
        foreach (float x in (ReadOnlySpan<float>)[-30, 30])
            layers.Trim(Curves.Open(new(x - 2, -64), new(x + 1, -28)), 4, Leather, Straw);
        layers.Add(Curves.Oval(50, -48, 9, 13), Red.Mix(SKColors.White, 0.25f), 0.9f);
        layers.Cut(Curves.Open(new(50, -41), new(45, -45), new(48, -53), new(54, -50), new(52, -46)), 1.2f);
    }

    /// <summary>They have come to a lamp, and to be apologised to.</summary>
    public static void AddMoths(Layers layers, params ReadOnlySpan<(SKPoint Middle, float Size, float Turn)> moths)
    {
        SKColor wing = SKColor.Parse("E8D2B4"), fur = SKColor.Parse("FFF2DC");
        var place = layers.Place;
        foreach (var (middle, size, turn) in moths)
        {
            layers.Place = place.PreConcat(SKMatrix.CreateTranslation(middle.X, middle.Y)).PreConcat(SKMatrix.CreateRotationDegrees(turn))
                .PreConcat(SKMatrix.CreateScale(size, size));
            layers.Add(Curves.Closed(new(-1, 1), new(-9, 2), new(-11, 10), new(-5, 13), new(0, 7), new(5, 13), new(11, 10), new(9, 2), new(1, 1)),
                wing.Mix(Dusk, 0.16f), 0.8f);
            layers.Add(Curves.Closed(
                new(0, -2), new(-7, -13), new(-17, -12), new(-15, 1), new(-6, 5), new(0, 0), new(6, 5), new(15, 1), new(17, -12), new(7, -13)),
                wing, 0.8f);
            layers.Tint([Curves.Oval(-11, -6, 2.6f, 2.8f), Curves.Oval(11, -6, 2.6f, 2.8f)], SKColor.Parse("B06A4A"));
            layers.Add(Limb.Along((new(-4, -14), 0.5f), (new(0, -6), 0.5f), (new(4, -14), 0.5f)), fur, 0.6f);
            layers.Add(Curves.Closed(new(-3, -8), new(3, -8), new(4, -2), new(3, 8), new(0, 12), new(-3, 8), new(-4, -2)), fur, 0.8f);
            layers.Tint([Curves.Oval(-1.6f, -4.4f, 1, 1.3f), Curves.Oval(1.6f, -4.4f, 1, 1.3f)], Ink);
        }

        layers.Place = place;
    }

    /// <summary>The sword of somebody who didn't bow, where a head would have been.</summary>
    public static void AddMissedStroke(Layers layers)
    {
        layers.Add(Limb.Along((new(92, -63), 13), (new(150, -76), 17)), SKColor.Parse("3E8A6A"));
        layers.Add(Limb.Along((new(82, -61), 10), (new(88, -62), 11)), Linen);
        // All must see how close it was.
        layers.IsLoose = false;
        layers.Add(Polygon.Of([new(56, -63), new(-42, -57), new(-54, -53), new(-42, -52), new(56, -56)]), Steel);
        layers.Add(Limb.Along((new(56, -71), 2.4f), (new(58, -47), 2.4f)), Gold);
        layers.IsLoose = true;
        Fist.Add(layers, new(76, -60), new(68, -59), 176, 176, 1.1f, Leather.Mix(Linen, 0.3f));
    }

    /// <summary>Nobody's dogs, who have heard a whistle and sing along.</summary>
    public static void AddStrays(Layers layers)
    {
        AddDog(layers, new(-58, 116), 1.05f, SKColor.Parse("B9824A"));
        AddDog(layers, new(62, 122), -1, SKColor.Parse("8C8698"));
        AddDog(layers, new(2, 140), 0.8f, SKColor.Parse("E6D2B0"));
    }

    /// <param name="size">Less than 0 for one that looks to the left.</param>
    private static void AddDog(Layers layers, SKPoint head, float size, SKColor coat)
    {
        var place = layers.Place;
        layers.Place = place.PreConcat(SKMatrix.CreateTranslation(head.X, head.Y)).PreConcat(SKMatrix.CreateScale(size, MathF.Abs(size)));
        layers.Add(Curves.Closed(new(-14, 0), new(8, 4), new(15, 26), new(24, 70), new(26, 150), new(-30, 150), new(-30, 70), new(-22, 26)), coat);
        layers.Tint(Curves.Closed(new(6, 10), new(18, 22), new(30, 90), new(14, 90), new(4, 34)), Linen);
        layers.Add(Limb.Along((new(6, 2), 8), (new(21, -8), 5)), coat.Mix(Linen, 0.35f));
        layers.Add(Limb.Along((new(8, -6), 5), (new(20, -16), 4)), Red.Mix(Dusk, 0.5f), 0.7f);
        layers.Add(Limb.Along((new(2, -8), 10), (new(14, -27), 6)), coat);
        layers.Add(Curves.Oval(-2, -1, 15, 14), coat, 0);
        layers.Add(Curves.Oval(17, -32, 4.4f, 3.8f), Ink, 0.7f);
        layers.Cut(Curves.Open(new(1, -10), new(5, -6), new(9, -9)), 1.6f);
        layers.Add(Curves.Closed(new(-9, -14), new(-18, -12), new(-27, 4), new(-24, 20), new(-14, 18), new(-7, 4)), coat.Mix(Dusk, 0.36f), 0.9f);
        layers.Place = place;
    }

    /// <summary>A front door's frame with its roof, on the back of who lives there.</summary>
    public static void AddPorch(Layers layers)
    {
        SKColor paint = SKColor.Parse("E8DCC8"), tile = SKColor.Parse("B8503C");
        layers.IsLoose = false;
        layers.Add(Polygon.Of([new(-62, -56), new(62, -56), new(62, Legs.Foot), new(-62, Legs.Foot)]), SKColor.Parse("4A3550"));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Polygon.Of([new(side * 54, -58), new(side * 68, -58), new(side * 68, Legs.Foot), new(side * 54, Legs.Foot)]), paint);
            layers.Cut(Curves.Open(new(side * 61, -50), new(side * 61, Legs.Foot)), 0.8f, paint.Mix(Dusk, 0.4f));
        }

        layers.Add(Polygon.Of([new(-68, -66), new(68, -66), new(68, -52), new(-68, -52)]), paint);
        layers.Add(Polygon.Of([new(-82, -64), new(0, -104), new(82, -64), new(76, -56), new(0, -91), new(-76, -56)]), tile);
        layers.Add(Polygon.Of([new(-58, -65), new(0, -91), new(58, -65)]), paint.Mix(Dusk, 0.12f), 0.9f);
        layers.Add(Curves.Closed(new(0, -70), new(-9, -78), new(-5, -84), new(0, -80), new(5, -84), new(9, -78)), Red, 0.8f);
    }

    /// <summary>With a mat, a pot of geraniums and the milk.</summary>
    public static void AddDoorstep(Layers layers)
    {
        var stone = SKColor.Parse("B0A8B8");
        layers.Add(Polygon.Of([new(-130, 150), new(130, 150), new(134, Legs.Foot), new(-134, Legs.Foot)]), stone.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(-120, 138), new(120, 138), new(130, 154), new(-130, 154)]), stone);
        layers.Add(Polygon.Of([new(-26, 141), new(34, 141), new(40, 151), new(-32, 151)]), Red, 0.9f);
        layers.Trim(Curves.Open(new(-27, 146), new(36, 146)), 2, Straw);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-62, 112), (-48, 108), (-55, 100)])
        {
            Foliage.AddClump(layers, 3, x, y + 10, 9, SKColor.Parse("4A8A3C"));
            Countryside.AddBlossom(layers, new(x, y), 4.4f, SKColor.Parse("E8483C"));
        }

        layers.Add(Polygon.Of([new(-68, 122), new(-42, 122), new(-46, 146), new(-64, 146)]), SKColor.Parse("C8703C"));
        layers.Add(Polygon.Of([new(-71, 118), new(-39, 118), new(-40, 126), new(-70, 126)]), SKColor.Parse("D88048"));
        layers.Add(Curves.Closed(new(50, 110), new(58, 110), new(58, 120), new(64, 128), new(64, 147), new(64, 147), new(44, 147), new(44, 147),
            new(44, 128), new(50, 120)), Linen.Mix(SKColors.White, 0.6f));
        layers.Add(Polygon.Of([new(49, 108), new(59, 108), new(59, 114), new(49, 114)]), Blue, 0.8f);
    }

    /// <summary>It steams behind a cord, as crowns do that may be looked at.</summary>
    public static void AddSoup(Layers layers)
    {
        var copper = SKColor.Parse("C87840");
        layers.Add(Curves.Closed(new(-44, 120), new(48, 120), new(56, 140), new(46, 176), new(0, 188), new(-42, 176), new(-52, 140)), copper);
        layers.Polish(0.5f);
        layers.Add(Curves.Oval(2, 120, 48, 9), copper.Mix(SKColors.White, 0.25f));
        layers.Add(Curves.Oval(2, 121, 42, 6.4f), SKColor.Parse("E8A030"), 0.8f);
        foreach (float x in (ReadOnlySpan<float>)[-20, 6, 26])
            layers.Tint(Curves.Oval(x, 121 - x * 0.04f, 4.6f, 2), SKColor.Parse("5FA03C"));
        foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(-20, 92), (2, 84), (24, 94)])
            layers.Cut(Curves.Open(new(x, 114), new(x + 7, 108), new(x - 6, 100), new(x + 4, top)), 2.6f, SKColors.White.Fade(0.75f));
        foreach (float x in (ReadOnlySpan<float>)[-63, 76])
        {
            layers.Add(Limb.Along((new(x, 122), 3.4f), (new(x, Legs.Foot), 3.4f)), Gold);
            layers.Add(Curves.Oval(x, 116, 7, 7), Gold);
        }

        layers.Add(Tail.Along((new(-62, 128), 3.6f), (new(-32, 148), 3.8f), (new(6, 155), 3.8f), (new(44, 148), 3.8f), (new(75, 128), 3.6f)), Red);
    }

    /// <summary>The war, and next to it the calendar.</summary>
    public static void AddCampaign(Layers layers)
    {
        layers.Add(Polygon.Of([new(-130, 138), new(130, 138), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood.Mix(Dusk, 0.15f));
        layers.Add(Curves.Closed(new(-74, 134), new(-74, 134), new(-10, 131), new(30, 134), new(30, 134), new(38, 172), new(38, 172), new(-82, 174),
            new(-82, 174)), SKColor.Parse("EBD6A2"));
        layers.Tint(Curves.Closed(new(-86, 150), new(-50, 146), new(-20, 156), new(-14, 180), new(-90, 180)), SKColor.Parse("8FB878"));
        layers.Cut(Curves.Open(new(-34, 134), new(-26, 144), new(-6, 150), new(0, 176)), 2.6f, Blue);
        layers.Cut(Curves.Open(new(-58, 156), new(-30, 142), new(8, 146)), 2, Red);
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, SKColor)>)[
            (12, 148, Blue), (-57, 150, Red), (-42, 156, Red), (-20, 163, Red), (20, 166, Blue),
        ])
        {
            layers.Add(Polygon.Of([new(x - 7, y), new(x - 2, y - 13), new(x + 2, y - 13), new(x + 7, y)]), colour, 0.9f);
            layers.Add(Curves.Oval(x, y - 15, 4, 4), colour.Mix(SKColors.White, 0.2f), 0.9f);
        }

        layers.Add(Polygon.Of([new(36, 112), new(72, 109), new(76, 150), new(40, 153)]), Linen);
        layers.Add(Polygon.Of([new(36, 110), new(72, 107), new(73, 116), new(37, 119)]), Red, 0.9f);
        for (int day = 0; day < 12; day++)
        {
            SKPoint at = new(44 + day % 4 * 8.4f, 127 + day / 4 * 8 - day % 4);
            layers.Cut(Curves.Open(new(at.X - 2, at.Y), new(at.X, at.Y + 2), new(at.X + 3, at.Y - 3)), 1.2f, day < 9 ? Red : Blue);
        }
    }
}
