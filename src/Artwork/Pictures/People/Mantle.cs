using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>
/// What fills the frame behind someone, such as a cloak as wide as a door. A frame may cut it off: nobody gets smaller for wearing it.
/// </summary>
internal static class Mantle
{
    public static readonly SKColor Night = SKColor.Parse("40389C");

    private const float Hem = Legs.Foot - 16;

    private static readonly SKColor Lamplight = SKColor.Parse("FFD46A");

    /// <summary>By the word that a person's line has for it.</summary>
    private static readonly Dictionary<string, Action<Layers, Outfit>> All = new()
    {
        ["trailing"] = (layers, outfit) =>
        {
            AddCloak(layers, outfit.Second);
            layers.Trim(Curves.Open(new(-102, Hem + 6), new(-94, 200), new(-78, 130), new(-60, 66), new(0, 20), new(60, 66), new(78, 130),
                new(94, 200), new(102, Hem + 6)), 5, Gold);
        },
        ["bridal"] = (layers, _) => AddVeil(layers),
        ["ermine"] = (layers, outfit) =>
        {
            AddCloak(layers, outfit.Second);
            AddErmine(layers, [new(-66, 62), new(-84, 130), new(-100, 200), new(-108, Hem + 6)],
                [new(66, 62), new(84, 130), new(100, 200), new(108, Hem + 6)]);
        },
        // Of the night itself.
        ["nightfall"] = (layers, _) =>
        {
            AddCloak(layers, Night);
            layers.Strew(5, 70, new(-100, 44, 100, Hem), Linen);
        },
        ["lamplit"] = (layers, _) =>
        {
            AddCloak(layers, SKColor.Parse("8C3A2E"));
            AddLanterns(layers);
        },
        ["plumage"] = (layers, _) => AddPlumes(layers),
        ["breaker"] = (layers, _) => layers.AddPlace(AddBreaker),
        ["streaming"] = (layers, outfit) => AddStreamingScarf(layers, outfit.Second),
        ["tempest"] = (layers, _) => AddTempest(layers),
        ["zodiac"] = (layers, _) => layers.AddPlace(AddHeavens),
        ["moths"] = (layers, _) => Chattels.AddMoths(layers, (new(40, -40), 0.9f, 150, 0.5f), (new(66, -4), 1.2f, 200, 0.3f)),
        ["baggage"] = (layers, _) => Chattels.AddBaggage(layers),
        ["porch"] = (layers, _) => Chattels.AddPorch(layers),
        ["posies"] = (layers, _) => Wares.AddQuiver(layers),
        ["abed"] = (layers, _) => layers.AddPlace(Bedding.AddHeadboard),
        ["barracks"] = (layers, _) => layers.AddPlace(Bedding.AddBunks),
        ["overgrown"] = (layers, _) => Overgrowth.AddCobweb(layers),
        ["loot"] = (layers, _) => Loot.AddSack(layers),
        ["diagonal"] = (layers, _) => layers.AddPlace(Workplaces.AddBoard),
        ["dragon"] = (layers, _) => layers.AddPlace(Workplaces.AddDragon),
        ["inland"] = (layers, _) => layers.AddPlace(Workplaces.AddLighthouse),
        ["complaints"] = (layers, _) => Nightlife.AddComplainants(layers),
        ["cells"] = (layers, _) => layers.AddPlace(Nightlife.AddCellWindow),
        ["breakfast"] = (layers, _) => layers.AddPlace(Nightlife.AddCoffin),
        ["shelter"] = (layers, outfit) => Entourage.AddShelter(layers, outfit.Second),
        ["melee"] = (layers, _) => layers.AddPlace(Entourage.AddMelee),
        ["revived"] = (layers, _) => Entourage.AddRevived(layers),
        ["watchdog"] = (layers, _) => Watchdog.Add(layers),
        ["admirer"] = (layers, _) => layers.AddPlace(Entourage.AddLookingGlass),
        ["hail"] = (layers, _) => Hail.AddEscort(layers),
        ["discharged"] = (layers, _) => layers.AddPlace(Callings.AddDischarged),
        ["gallery"] = (layers, _) => layers.AddPlace(Stagecraft.AddGallery),
        ["receipts"] = (layers, _) => Callings.AddStars(layers),
        ["repairs"] = (layers, _) => Stagecraft.AddRepairs(layers),
        ["ovation"] = (layers, _) => Stagecraft.AddRoses(layers),
    };

    public static IEnumerable<string> Names => All.Keys;

    public static bool Has(Person person) => Names.Any(person.Has);

    public static void AddBehind(Layers layers, Person person, Outfit outfit)
    {
        foreach (var (_, add) in All.Where(mantle => person.Has(mantle.Key)))
        {
            layers.IsLoose = true;
            add(layers, outfit);
        }

        layers.IsLoose = false;
    }

    /// <summary>From the shoulders to the ground.</summary>
    private static void AddCloak(Layers layers, SKColor cloth)
    {
        layers.Add(Curves.Closed(
            new(-20, 30), new(-46, 36), new(-66, 66), new(-84, 130), new(-98, 200), new(-102, Hem), new(-102, Hem),
            new(-40, Hem + 6), new(30, Hem), new(102, Hem + 4), new(102, Hem + 4), new(98, 200), new(84, 130), new(66, 66), new(46, 36),
            new(20, 30)), cloth);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Fold(
                (new(side * 40, 44), new(side * 58, 110), new(side * 60, 240), 8), (new(side * 52, 56), new(side * 76, 130), new(side * 86, 240), 8),
                (new(side * 30, 100), new(side * 40, 160), new(side * 38, 240), 7));
    }

    /// <summary>From the crown of the head to the ground, with a white border.</summary>
    private static void AddVeil(Layers layers)
    {
        SKPoint[] edge =
        [
            new(102, Hem), new(90, 190), new(72, 110), new(58, 50), new(44, -4), new(28, -42), new(0, -54), new(-28, -42), new(-44, -4),
            new(-58, 50), new(-72, 110), new(-90, 190), new(-102, Hem),
        ];
        layers.Add(Curves.Closed(edge), Linen.Mix(SKColor.Parse("B8A8D0"), 0.35f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Fold(
                (new(side * 26, -30), new(side * 46, 40), new(side * 60, 190), 6), (new(side * 20, -20), new(side * 32, 50), new(side * 44, 190), 6));
        layers.Trim(Curves.Open(edge), 9, Linen.Mix(SKColors.White, 0.6f));
    }

    /// <summary>What lies on the shoulders and is closed below the neck.</summary>
    public static void AddBefore(Layers layers, Person person)
    {
        float wide = Dress.WidthOf(person), neck = Dress.NeckOf(person);
        if (person.Has("baggage"))
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Add(Limb.Along((new(side * wide * 0.56f, 38), 4), (new(side * wide * 0.6f, 58), 4), (new(side * wide * 0.86f, 88), 4)),
                    Leather);
        }

        if (person.Has("gallery"))
            Stagecraft.AddFrame(layers);
        if (person.Has("ovation"))
            Stagecraft.AddToyArrow(layers);
        if (!person.Has("ermine"))
            return;
        layers.Add(Curves.Closed(
            new(-neck - 4, 26), new(0, 36), new(neck + 4, 23), new(wide * 0.88f, 24), new(wide + 8, 50), new(wide, 72), new(wide * 0.5f, 74),
            new(0, 84), new(-wide * 0.5f, 76), new(-wide - 6, 74), new(-wide - 13, 50), new(-wide * 0.9f, 28)), Pelt.Mix(SKColors.White, 0.6f));
        AddSpots(layers, Enumerable.Range(-4, 9).SelectMany(i => (SKPoint[])[
            new(i * 11, 52 - MathF.Abs(i) * 1.6f), new(i * 11 + 5, 68 - MathF.Abs(i) * 1.6f),
        ]));
    }

    /// <summary>A peacock's, from the back of a collar.</summary>
    private static void AddPlumes(Layers layers)
    {
        foreach (var (count, far, size) in (ReadOnlySpan<(int, float, float)>)[(10, 90, 1.1f), (9, 69, 0.95f)])
        {
            for (int i = 0; i < count; i++)
            {
                float way = -90 + (i - (count - 1) / 2f) * 21;
                SKPoint root = new(-2, 34), eye = Limb.From(root, way, far);
                SKPoint At(float along, float across) => Limb.From(Limb.From(eye, way, along * size), way + 90, across * size);
                layers.Add(Curves.Closed(
                    At(-far * 0.8f, 2), At(-26, 9), At(0, 16), At(18, 9), At(22, 0), At(18, -9), At(0, -16), At(-26, -9), At(-far * 0.8f, -2)),
                    SKColor.Parse(far > 75 ? "1E7A6A" : "2C9A74"), 0.9f);
                layers.Cut(Curves.Open(At(-far * 0.7f, 0), At(0, 0)), 0.8f, Gold);
                foreach (var (radius, colour) in (ReadOnlySpan<(float, string)>)[(11, "D8B040"), (8, "2E9AC8"), (4.6f, "1E2A6A")])
                    layers.Tint(Curves.Oval(At(3, 0), radius * size, radius * size), SKColor.Parse(colour));
            }
        }
    }

    /// <summary>The night sky on a wheel, with the faces of the moon, which keep away from hers.</summary>
    private static void AddHeavens(Layers layers)
    {
        var middle = new SKPoint(-2, 32);
        SKColor night = Night.Mix(Dusk, 0.3f), brass = Gold.Mix(Dusk, 0.25f);
        layers.Add(Curves.Oval(middle, 93, 93), brass);
        layers.Add(Curves.Oval(middle, 89, 89), night);
        layers.Strew(9, 60, new(-94, -70, 90, 100), Linen.Fade(0.6f));
        layers.Trim(Curves.Oval(middle, 69, 69), 1.8f, brass);
        for (int i = 1; i < 8; i++)
        {
            var moon = Limb.From(middle, i * 22.5f - 180, 79);
            layers.Add(Curves.Oval(moon, 6.6f, 6.6f), Lamplight.Mix(Dusk, 0.12f), 0.8f);
            layers.Tint(Curves.Oval(moon.X + i * 3.4f - 13.6f, moon.Y, 7, 7), night);
        }
    }

    /// <summary>A thunderstorm of his own, as wide as the frame around him.</summary>
    private static void AddTempest(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        var cloud = SKColor.Parse("4C5C84");
        var chance = new Random(3);
        for (int i = 0; i < 48; i++)
        {
            // It doesn't dare to wet his face.
            var drop = new SKPoint((i % 2 * 2 - 1) * (44 + i * 1.1f), -70 + chance.NextSingle() * 210);
            layers.AddThread(Curves.Open(drop, drop + new SKPoint(-7, 17)), 0.6f, SKColor.Parse("B8DCF8"));
        }

        foreach (var (x, y, size, mix) in (ReadOnlySpan<(float, float, float, float)>)[
            (-88, -104, 27, 0.16f), (-44, -112, 29, 0.24f), (10, -114, 30, 0.24f),
            (62, -106, 28, 0.16f), (106, -102, 27, 0.1f), (144, -104, 28, 0.1f),
            (-104, -86, 20, 0), (-76, -84, 17, 0.04f), (-50, -90, 20, 0.1f), (-22, -95, 18, 0.14f), (4, -92, 20, 0.14f), (32, -93, 18, 0.1f),
            (56, -86, 19, 0.04f), (82, -84, 17, 0), (106, -84, 20, 0), (134, -86, 21, 0),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.8f), cloud.Mix(SKColors.White, mix), 0.7f);
    }

    /// <summary>A wave that would like to know whether it may. Only a frame can hold it.</summary>
    private static void AddBreaker(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        using var moved = layers.Move(new(0, 20));
        const float Deep = Legs.Foot + 40;
        SKColor sea = SKColor.Parse("2E8ED0"), foam = SKColor.Parse("EAF8FF");
        layers.Add(Curves.Closed(
            new(180, Deep), new(180, Deep), new(150, 60), new(132, -30), new(112, -62), new(78, -78), new(44, -76), new(20, -58), new(20, -58),
            new(42, -60), new(54, -46), new(54, -14), new(52, 30), new(46, 84), new(26, 138), new(-26, 168), new(-140, 176), new(-140, 176),
            new(-140, Deep), new(-140, Deep)), sea);
        layers.Fold((new(60, -60), new(112, -20), new(96, 150), 8), (new(70, 40), new(74, 100), new(58, 220), 8),
            (new(92, -60), new(126, 0), new(122, 140), 8));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (114, -56, 12), (98, -68, 14), (78, -76, 14), (58, -76, 13), (40, -70, 11), (26, -60, 8), (18, -48, 5),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.86f), foam, 0.9f);
        // It rises out of the sea.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-96, 186), (-58, 196), (-14, 184), (26, 200), (64, 186), (100, 198)])
            layers.Cut(Curves.Open(new(x - 15, y), new(x, y - 6), new(x + 15, y)), 1.6f, foam.Fade(0.8f));
        // Its face must be seen.
        layers.IsLoose = false;
        foreach (float x in (ReadOnlySpan<float>)[62, 82])
        {
            layers.Add(Curves.Oval(x, -24, 9, 10.4f), SKColors.White);
            layers.Tint(Curves.Oval(x - 3.2f, -21, 5.2f, 6.2f), Ink);
            layers.Tint(Curves.Oval(x - 4.8f, -24, 1.9f, 2), SKColors.White);
            layers.Pen((new(x - 8, -40), new(x, -45), new(x + 8, -39), 2.6f));
        }

        foreach (float x in (ReadOnlySpan<float>)[60, 94])
            layers.Add(Curves.Oval(x, -9, 5, 3.4f), SKColor.Parse("E88AB0"), 0);
        layers.Pen((new(63, -3), new(70, -8), new(78, -3), 2.6f));
    }

    /// <summary>One that flies behind whoever wears it, who is fast.</summary>
    private static void AddStreamingScarf(Layers layers, SKColor cloth)
    {
        foreach (float low in (ReadOnlySpan<float>)[12, 0])
        {
            layers.Add(Curves.Closed(new(0, 34), new(-24, 24 + low), new(-42, 32 + low), new(-62, 14 + low), new(-80, 20 + low), new(-80, 20 + low),
                new(-76, 30 + low), new(-84, 40 + low), new(-84, 40 + low), new(-62, 34 + low), new(-42, 50 + low), new(-24, 42 + low), new(0, 50)),
                cloth.Mix(Dusk, low * 0.02f));
            layers.Strew(4, 12, new(-80, 14 + low, -14, 52 + low), Linen);
        }
    }

    /// <summary>The tails of ermines.</summary>
    private static void AddSpots(Layers layers, IEnumerable<SKPoint> places) =>
        layers.Tint(places.Select(at => Limb.Along((at, 1.7f), (new(at.X, at.Y + 6), 0.5f))), Ink);

    private static void AddErmine(Layers layers, params ReadOnlySpan<SKPoint[]> edges)
    {
        foreach (var edge in edges)
        {
            layers.Trim(Curves.Open(edge), 20, Pelt.Mix(SKColors.White, 0.6f));
            AddSpots(layers, Enumerable.Range(0, 9).Select(i => Limb.Towards(edge[i / 3], edge[i / 3 + 1], 0.2f + i % 3 * 0.3f)).ToList());
        }
    }

    /// <summary>In chains from the shoulders to the hem.</summary>
    private static void AddLanterns(Layers layers)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (int chain in (ReadOnlySpan<int>)[0, 1])
            {
                var places = Enumerable.Range(0, 8)
                    .Select(i => new SKPoint(side * (42 + chain * 14 + i * (2.4f + chain * 1.6f)), 66 + i * 21 + chain * 10)).ToList();
                layers.Trim(Curves.Open(places[0] - new SKPoint(side * 3, 20), places[^1]), 0.9f, Gold);
                foreach (float halo in (ReadOnlySpan<float>)[9.6f, 7.4f, 5.4f])
                    layers.Tint(places.Select(at => Curves.Oval(at, halo, halo * 1.1f)), Lamplight.Fade(0.2f));
                layers.Tint(places.Select(at => Curves.Oval(at, 3.2f, 4.2f)), Lamplight.Mix(SKColors.White, 0.4f));
            }
        }
    }
}
