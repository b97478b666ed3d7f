using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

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
            layers.Add(Curves.Oval(At(0, 31), 4.4f, 4.4f), Gold);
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
    /// <param name="moths">Each flies the way it is turned, and is seen more or less from its side.</param>
    public static void AddMoths(Layers layers, params ReadOnlySpan<(SKPoint Middle, float Size, float Turn, float Side)> moths)
    {
        SKColor wing = SKColor.Parse("E8D2B4"), fur = SKColor.Parse("FFF2DC");
        foreach (var (middle, size, turn, side) in moths)
        {
            using var moved = layers.Move(middle, turn, size);
            // The farther wings first, which look narrower.
            foreach (float way in (ReadOnlySpan<float>)[-1, 1])
            {
                float wide = way * (way < 0 ? 1 - side : 1);
                SKPoint At(float x, float y) => new(x * wide, y);
                layers.Add(Curves.Closed(At(0, 0), At(9, 2), At(12, 11), At(6, 15), At(0, 7)), wing.Mix(Dusk, 0.2f), 0.8f);
                layers.Add(Curves.Closed(At(0, -2), At(7, -14), At(19, -14), At(17, 1), At(6, 5), At(0, 2)),
                    way < 0 ? wing.Mix(Dusk, 0.1f) : wing, 0.8f);
                layers.Tint(Curves.Oval(At(12, 0).X, -6, 3 * MathF.Abs(wide), 3.2f), SKColor.Parse("B06A4A"));
            }

            foreach (float way in (ReadOnlySpan<float>)[-1, 1])
                layers.Add(Tail.Along((new(0, -7), 0.6f), (new(way * 3, -13), 0.6f), (new(way * 7, -15), 0.9f)), fur, 0.6f);
            layers.Add(Curves.Closed(new(-3, -9), new(3, -9), new(4, -2), new(3, 8), new(0, 13), new(-3, 8), new(-4, -2)), fur, 0.8f);
            layers.Tint([Curves.Oval(-1.8f, -6, 1.1f, 1.4f), Curves.Oval(1.8f, -6, 1.1f, 1.4f)], Ink);
        }
    }

    /// <summary>The sword of somebody who didn't bow. It took a few hairs with it.</summary>
    public static void AddMissedStroke(Layers layers)
    {
        var hair = SKColor.Parse("E8B84C");
        // What was a bun.
        layers.Add(Curves.Closed(new(16, -53), new(16, -53), new(16, -67), new(26, -75), new(37, -71), new(40, -60), new(40, -60), new(28, -54)),
            hair);
        layers.Cut(Curves.Open(new(21, -58), new(23, -67), new(31, -69), new(33, -63)), 0.9f);
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(8, -54, -150), (47, -66, -40), (45, -76, -70)])
            layers.Add(Tail.Along((new(x, y), 0.5f), (Limb.From(new(x, y), turn, 6), 1.1f), (Limb.From(new(x, y), turn + 24, 13), 0.4f)), hair, 0.7f);
        layers.Add(Limb.Along((new(104, -49), 13), (new(160, -66), 17)), SKColor.Parse("3E8A6A"));
        layers.Add(Limb.Along((new(94, -46), 10), (new(100, -48), 11)), Linen);
        // All must see how close it was.
        layers.IsLoose = false;
        layers.Add(Polygon.Of([new(70, -46), new(-30, -24), new(-44, -17), new(-29, -18), new(71, -37)]), Steel);
        layers.Add(Limb.Along((new(68, -54), 2.4f), (new(72, -29), 2.4f)), Gold);
        Fist.Add(layers, new(89, -45), new(81, -43), 168, 168, 1.1f, Leather.Mix(Linen, 0.3f));
    }

    /// <summary>Nobody's dogs, who have heard a whistle. One brings its dinner, another one has had a hard life.</summary>
    public static void AddStrays(Layers layers)
    {
        AddDog(layers, new(-58, 116), 1.05f, SKColor.Parse("B9824A"), isFed: true);
        AddDog(layers, new(62, 122), -1, SKColor.Parse("8C8698"));
        AddDog(layers, new(2, 140), 0.8f, SKColor.Parse("E6D2B0"));
    }

    /// <param name="size">Less than 0 for one that looks to the left.</param>
    /// <param name="isFed">Whether it has found a fish, or what is left of one.</param>
    private static void AddDog(Layers layers, SKPoint head, float size, SKColor coat, bool isFed = false)
    {
        var patch = coat.Mix(Dusk, 0.42f);
        using var moved = layers.Transform(SKMatrix.CreateTranslation(head.X, head.Y).PreConcat(SKMatrix.CreateScale(size, MathF.Abs(size))));
        layers.Add(Curves.Closed([
            new(-14, 0), new(8, 4), .. Fur.Tufts(new(14, 20), new(25, 76), 5, 5), new(26, 150), new(-30, 150),
            .. Fur.Tufts(new(-30, 76), new(-20, 20), 5, 5),
        ]), coat);
        layers.Tint(Curves.Oval(-14, 62, 15, 20), patch);
        layers.Add(Limb.Along((new(6, 2), 8), (new(21, -8), 5)), coat.Mix(Linen, 0.35f));
        layers.Add(Limb.Along((new(8, -6), 5), (new(20, -16), 4)), Red.Mix(Dusk, 0.5f), 0.7f);
        if (isFed)
            AddFishbone(layers);
        layers.Add(Limb.Along((new(2, -8), 10), (new(14, -27), 6)), coat);
        layers.Add(Curves.Oval(-2, -1, 15, 14), coat, 0);
        layers.Tint(Curves.Oval(3, -9, 8, 8), patch);
        layers.Add(Curves.Oval(17, -32, 4.4f, 3.8f), Ink, 0.7f);
        layers.Add(Curves.Oval(4, -9, 4, 4.4f), SKColors.White, 0.7f);
        layers.Tint(Curves.Oval(5.4f, -10.4f, 2.4f, 2.8f), Ink);
        // Somebody has bitten a piece out of the ear.
        layers.Add(Curves.Closed(new(-9, -14), new(-18, -12), new(-27, 4), new(-26, 10), new(-26, 10), new(-20, 9), new(-22, 15), new(-22, 15),
            new(-14, 18), new(-7, 4)), patch, 0.9f);
    }

    private static void AddFishbone(Layers layers)
    {
        SKPoint At(float along, float across) => Limb.From(Limb.From(new(13, -10), -14, along), 76, across);
        layers.Add(Limb.Along((At(-8, 0), 1.6f), (At(26, 0), 1.4f)), Linen, 0.8f);
        foreach (float along in (ReadOnlySpan<float>)[8, 14, 20])
            layers.Add(Limb.Along((At(along - 3, -7), 1.1f), (At(along, 0), 1.3f), (At(along - 3, 7), 1.1f)), Linen, 0.7f);
        layers.Add(Polygon.Of([At(25, 0), At(34, -8), At(31, 0), At(34, 8)]), Linen, 0.8f);
    }

    /// <summary>A front door's frame with its roof, on the back of whoever lives there.</summary>
    public static void AddPorch(Layers layers)
    {
        SKColor paint = SKColor.Parse("3E8A78"), tile = SKColor.Parse("C8583C");
        layers.Add(Polygon.Of([new(-62, -56), new(62, -56), new(62, Legs.Foot), new(-62, Legs.Foot)]), SKColor.Parse("4A3550"));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Polygon.Of([new(side * 54, -58), new(side * 68, -58), new(side * 68, Legs.Foot), new(side * 54, Legs.Foot)]), paint);
            layers.Cut(Curves.Open(new(side * 61, -50), new(side * 61, Legs.Foot)), 0.8f, paint.Mix(Dusk, 0.4f));
        }

        layers.Add(Polygon.Of([new(-68, -66), new(68, -66), new(68, -52), new(-68, -52)]), paint);
        layers.Add(Polygon.Of([new(-82, -64), new(0, -104), new(82, -64), new(76, -56), new(0, -91), new(-76, -56)]), tile);
        layers.IsLoose = false;
        layers.Add(Polygon.Of([new(-58, -65), new(0, -91), new(58, -65)]), Linen, 0.9f);
        // The number of the house.
        layers.Add(Curves.Oval(0, -75, 13, 8.4f), Blue, 0.9f);
        layers.Cut(Curves.Oval(0, -77.6f, 2.4f, 2), 1.8f, SKColors.White);
        layers.Cut(Curves.Oval(0, -72.4f, 3, 2.5f), 1.8f, SKColors.White);
    }

    /// <summary>With a mat, a pot of geraniums and the milk.</summary>
    public static void AddDoorstep(Layers layers)
    {
        var stone = SKColor.Parse("B0A8B8");
        layers.Add(Polygon.Of([new(-130, 150), new(130, 150), new(134, Legs.Foot), new(-134, Legs.Foot)]), stone.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(-120, 138), new(120, 138), new(130, 154), new(-130, 154)]), stone);
        layers.Add(Polygon.Of([new(-26, 141), new(34, 141), new(40, 151), new(-32, 151)]), Red, 0.9f);
        layers.Trim(Curves.Open(new(-27, 146), new(36, 146)), 2, Straw);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-69, 128), (-55, 124), (-62, 116)])
        {
            Foliage.AddClump(layers, 3, x, y + 10, 9, SKColor.Parse("4A8A3C"));
            Countryside.AddBlossom(layers, new(x, y), 4.4f, SKColor.Parse("E8483C"));
        }

        layers.Add(Polygon.Of([new(-75, 138), new(-49, 138), new(-53, 162), new(-71, 162)]), SKColor.Parse("C8703C"));
        layers.Add(Polygon.Of([new(-78, 134), new(-46, 134), new(-47, 142), new(-77, 142)]), SKColor.Parse("D88048"));
        layers.Add(Curves.Closed(new(50, 110), new(58, 110), new(58, 120), new(64, 128), new(64, 147), new(64, 147), new(44, 147), new(44, 147),
            new(44, 128), new(50, 120)), Linen.Mix(SKColors.White, 0.6f));
        layers.Add(Polygon.Of([new(49, 108), new(59, 108), new(59, 114), new(49, 114)]), Blue, 0.8f);
    }

    /// <summary>It steams behind a cord, like crowns that may be looked at.</summary>
    public static void AddSoup(Layers layers)
    {
        var copper = SKColor.Parse("C87840");
        layers.Add(Curves.Closed(new(-44, 120), new(48, 120), new(56, 140), new(46, 176), new(0, 188), new(-42, 176), new(-52, 140)), copper);
        layers.Polish(0.5f);
        layers.Add(Curves.Oval(2, 120, 48, 9), copper.Mix(SKColors.White, 0.25f));
        layers.Add(Curves.Oval(2, 121, 42, 6.4f), SKColor.Parse("E8A030"), 0.8f);
        SKColor herb = SKColor.Parse("4F8A34"), carrot = SKColor.Parse("E8622C");
        layers.Tint([Curves.Oval(-24, 120, 5, 2.2f), Curves.Oval(12, 123.6f, 5.4f, 2.2f), Curves.Oval(30, 119.6f, 4, 1.8f)], carrot);
        layers.Tint([
            Curves.Closed(new(-14, 123), new(-14, 123), new(-8, 120), new(-1, 122), new(-1, 122), new(-8, 125)),
            Curves.Closed(new(0, 118), new(0, 118), new(6, 116), new(11, 119), new(11, 119), new(5, 120.6f)),
            Curves.Closed(new(20, 124), new(20, 124), new(25, 121.6f), new(31, 123), new(31, 123), new(26, 126)),
        ], herb);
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
        layers.Add(Polygon.Of([new(-130, 124), new(130, 124), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        layers.Add(Curves.Closed(new(-76, 128), new(-76, 128), new(-20, 125), new(30, 128), new(30, 128), new(40, 168), new(40, 168), new(-20, 171),
            new(-86, 168), new(-86, 168)), SKColor.Parse("EBD6A2"));
        layers.Tint(Curves.Closed(new(-96, 144), new(-54, 138), new(-22, 150), new(-16, 180), new(-96, 180)), SKColor.Parse("8FB878"));
        layers.Trim(Curves.Open(new(-34, 122), new(-26, 136), new(-6, 144), new(0, 176)), 3.4f, Blue);
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, SKColor)>)[
            (14, 142, Blue), (-60, 144, Red), (-40, 151, Red), (-18, 160, Red), (24, 162, Blue),
        ])
            AddMarker(layers, new(x, y), 1, colour);
        // It stands on the table like a tent.
        using var moved = layers.Move(new(7, 13));
        layers.Tint(Curves.Oval(62, 152, 30, 5), Dusk.Fade(0.5f));
        layers.Add(Polygon.Of([new(72, 99), new(88, 146), new(78, 150)]), Linen.Mix(Dusk, 0.4f));
        layers.Add(Polygon.Of([new(38, 102), new(72, 99), new(79, 150), new(40, 153)]), Linen);
        layers.Add(Polygon.Of([new(38, 102), new(72, 99), new(73.4f, 110), new(38.6f, 113)]), Red, 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[44, 52, 60, 67])
            layers.Add(Limb.Along((new(x, 105 - x * 0.06f), 1.2f), (new(x, 98 - x * 0.06f), 1.2f)), Iron, 0.6f);
        for (int day = 0; day < 12; day++)
        {
            var at = new SKPoint(46 + day % 4 * 8 + day / 4 * 0.6f, 122 + day / 4 * 9 - day % 4);
            layers.Cut(Curves.Open(new(at.X - 2, at.Y), new(at.X, at.Y + 2), new(at.X + 3, at.Y - 3)), 1.4f, day < 9 ? Red : Blue);
        }
    }

    /// <summary>An army, as those who move it see it.</summary>
    public static void AddMarker(Layers layers, SKPoint foot, float size, SKColor colour)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - y * size);
        layers.Add(Polygon.Of([At(-7, 0), At(-2, 13), At(2, 13), At(7, 0)]), colour, 0.9f);
        layers.Add(Curves.Oval(At(0, 15), 4 * size, 4 * size), colour.Mix(SKColors.White, 0.2f), 0.9f);
    }

    /// <summary>All of a castle's, on a ring that hangs from the hand.</summary>
    public static void AddKeys(Layers layers)
    {
        layers.Add(Ring(new(0, 11), 11, 1.8f), Gold.Mix(Dusk, 0.25f));
        foreach (var (x, turn, length) in (ReadOnlySpan<(float, float, float)>)[(-7, 22, 34), (8, -24, 30), (0, -2, 40)])
        {
            using var moved = layers.Move(new(x, 19), turn);
            layers.Add(Polygon.Of([new(0, length - 9), new(11, length - 9), new(11, length - 5), new(7, length - 5), new(7, length - 3),
                new(11, length - 3), new(11, length + 1), new(0, length + 1)]), Gold);
            layers.Add(Limb.Along((new(0, 12), 2.6f), (new(0, length + 2), 2.6f)), Gold);
            layers.Add(Ring(new(0, 6), 5.6f, 2.4f), Gold);
        }
    }

    private static SKPath Ring(SKPoint middle, float radius, float thick) =>
        Limb.Along([.. Enumerable.Range(0, 17).Select(i => (Limb.From(middle, i * 22.5f, radius), thick))]);
}
