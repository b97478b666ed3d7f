using Artwork.Pictures.Beasts;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>
/// What stands between someone and the viewer on a large card, in the measures of <see cref="Head"/>. It is seen below the belt.
/// </summary>
internal static partial class Foreground
{
    /// <summary>By the word that a person's line has for it.</summary>
    private static readonly Dictionary<string, Action<Layers>> All = new()
    {
        ["snuffed"] = AddCandles,
        ["thunder"] = AddThunderhead,
        ["kings"] = AddKings,
        ["waltz"] = AddDancers,
        ["curfew"] = AddShadows,
        ["cases"] = AddCases,
        ["surrender"] = AddVanquished,
        ["threshold"] = AddHalfDoor,
        ["arrears"] = AddArrears,
        ["cosy"] = AddVeiledOrb,
        ["finish"] = AddSpectators,
        ["recruits"] = AddRecruits,
        ["roofless"] = AddRooflessHouse,
        ["jilted"] = AddHill,
        ["moths"] = layers => Chattels.AddMoths(layers, (new(58, 140), 1.6f, 22, 0), (new(-32, 130), 1.3f, 66, 0.55f)),
        ["missed"] = layers => layers.AddPlace(Chattels.AddMissedStroke),
        ["strays"] = Chattels.AddStrays,
        ["doorstep"] = Chattels.AddDoorstep,
        ["soup"] = Chattels.AddSoup,
        ["campaign"] = Chattels.AddCampaign,
        ["siege"] = Wares.AddSiege,
        ["runaways"] = Wares.AddRunaways,
        ["posies"] = Wares.AddBuckets,
        ["abed"] = Bedding.AddQuilt,
        ["reminders"] = AddReminders,
        ["sweepings"] = Loot.AddSweepings,
        ["removal"] = AddRemoval,
        ["audience"] = Festivity.AddAudience,
        ["dairy"] = AddDairy,
        ["flock"] = AddFlock,
        ["elevenses"] = AddElevenses,
        ["silver"] = Loot.AddSecondBest,
        ["scoffers"] = AddScoffers,
        ["inland"] = Workplaces.AddPasture,
        ["overgrown"] = Overgrowth.AddIvy,
        ["breakfast"] = Nightlife.AddTray,
        ["cells"] = Nightlife.AddCells,
        ["queue"] = Entourage.AddQueue,
        ["barrier"] = Entourage.AddBarrier,
        ["melee"] = Entourage.AddRanks,
        ["hail"] = Hail.AddUmbrellas,
        ["survivors"] = GardenParty.AddSurvivors,
        ["ovation"] = Stagecraft.AddFootlights,
        ["receipts"] = Callings.AddReceipts,
        ["regrets"] = Callings.AddRegrets,
    };

    public static IEnumerable<string> Names => All.Keys;

    public static bool Has(Person person) => Names.Any(person.Has);

    public static void Add(Layers layers, Person person)
    {
        foreach (var (_, add) in All.Where(thing => person.Has(thing.Key)))
        {
            layers.IsLoose = true;
            add(layers);
        }

        layers.IsLoose = false;
    }

    /// <summary>Six that burnt here before somebody came.</summary>
    private static void AddCandles(Layers layers)
    {
        foreach (var (x, top, half) in (ReadOnlySpan<(float, float, float)>)[
            (-62, 134, 8), (-42, 120, 7), (-20, 140, 9), (30, 142, 8), (52, 124, 8), (70, 138, 7),
        ])
        {
            // It smokes.
            layers.Add(Tail.Along((new(x, top - 6), 0.8f), (new(x + 4, top - 16), 1.8f), (new(x - 4, top - 28), 2), (new(x + 3, top - 42), 0.5f)),
                SKColor.Parse("8C84A8"), 0.5f);
            Belongings.AddCandle(layers, x, top, half, Legs.Foot);
        }
    }

    /// <summary>A thundercloud, which carries her, and the mail.</summary>
    private static void AddThunderhead(Layers layers)
    {
        SKColor cloud = SKColor.Parse("50628C"), bolt = SKColor.Parse("FFD850");
        foreach (var (x, y, size, mix) in (ReadOnlySpan<(float, float, float, float)>)[
            (-106, 134, 24, 0.2f), (108, 136, 24, 0.2f), (-70, 126, 24, 0.3f), (72, 128, 25, 0.3f),
            (-36, 120, 22, 0.42f), (40, 122, 23, 0.42f), (2, 130, 26, 0.5f),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.82f), cloud.Mix(SKColors.White, mix), 0.9f);
        layers.Add(Polygon.Of([new(-130, 146), new(130, 146), new(130, Legs.Foot), new(-130, Legs.Foot)]), cloud);
        AddEnvelope(layers, new(-46, 114), -18);
        AddEnvelope(layers, new(-20, 122), 9);
        AddEnvelope(layers, new(48, 118), 24);
        foreach (var (x, y, size, mix) in (ReadOnlySpan<(float, float, float, float)>)[
            (-56, 148, 25, 0.12f), (56, 150, 26, 0.12f), (-14, 152, 25, 0.2f), (24, 156, 23, 0.2f), (-84, 150, 22, 0.05f), (84, 154, 22, 0.05f),
        ])
            layers.Add(Curves.Oval(x, y, size, size * 0.82f), cloud.Mix(SKColors.White, mix), 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-42, 38])
            layers.Add(Polygon.Of([new(x, 133), new(x + 9, 133), new(x + 4, 143), new(x + 11, 143), new(x - 4, 163), new(x, 150), new(x - 7, 150)]),
                bolt);
    }

    public static void AddEnvelope(Layers layers, SKPoint middle, float turn)
    {
        using var moved = layers.Move(middle, turn);
        layers.Add(Polygon.Of([new(-13, -9), new(13, -9), new(13, 9), new(-13, 9)]), Linen);
        layers.Cut(Curves.Open(new(-13, -9), new(0, 5), new(13, -9)), 0.9f);
        layers.Add(Curves.Oval(0, 0, 3.4f, 3.4f), Red, 0.7f);
    }

    /// <summary>Envelopes. All have come back, and some of them not whole.</summary>
    private static void AddReminders(Layers layers)
    {
        var chance = new Random(9);
        for (int i = 0; i < 34; i++)
        {
            var at = new SKPoint(-120 + i % 12 * 22 + chance.NextSingle() * 10, 150 + i / 12 * 11 + chance.NextSingle() * 8);
            AddEnvelope(layers, at, chance.NextSingle() * 70 - 35);
        }
    }

    /// <summary>Suitcases: all the cases that were ever given to an advocate.</summary>
    private static void AddCases(Layers layers)
    {
        foreach (var (x, top, half, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-56, 130, 40, SKColor.Parse("C87A3C")), (58, 134, 36, SKColor.Parse("4A90B8")), (2, 118, 32, SKColor.Parse("B84A44")),
            (4, 144, 44, SKColor.Parse("D89A4A")),
        ])
        {
            layers.Add(Tail.Along((new(x - 10, top), 2), (new(x - 7, top - 7), 2), (new(x + 7, top - 7), 2), (new(x + 10, top), 2)),
                colour.Mix(Dusk, 0.3f));
            layers.Add(Polygon.Of(new SKRect(x - half, top, x + half, top + 60)), colour);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Trim(Curves.Open(new(x + side * half * 0.6f, top), new(x + side * half * 0.6f, top + 60)), 5, Straw, Leather);
            layers.Add(Polygon.Of(new SKRect(x - 10, top + 5, x + 10, top + 18)), Linen, 0.8f);
            foreach (float line in (ReadOnlySpan<float>)[8.6f, 11.6f, 14.6f])
                layers.Cut(Curves.Open(new(x - 7, top + line), new(x + (line > 14 ? 0 : 7), top + line)), 1, Wood);
        }
    }

    /// <summary>The lower half of a door in two parts, on which to lean for a chat.</summary>
    private static void AddHalfDoor(Layers layers)
    {
        layers.Add(Polygon.Of([new(-52, 126), new(52, 126), new(52, Legs.Foot), new(-52, Legs.Foot)]), Support.Door);
        foreach (float x in (ReadOnlySpan<float>)[-31, -10, 11, 32])
            layers.Cut(Curves.Open(new(x, 132), new(x, Legs.Foot)), 1.4f);
        layers.Add(Polygon.Of([new(-58, 120), new(58, 120), new(58, 130), new(-58, 130)]), Support.Door.Mix(SKColors.White, 0.25f));
        layers.Add(Curves.Oval(0, 153, 9.4f, 10.4f), Gold);
        layers.Add(Curves.Oval(0, 153, 5.8f, 6.8f), Support.Door, 0.8f);
        layers.Add(Curves.Oval(0, 142, 5.4f, 5), Gold);
    }

    /// <summary>Two chess kings, who asked for advice and listened.</summary>
    private static void AddKings(Layers layers)
    {
        layers.Add(Polygon.Of([new(-120, 135), new(120, 135), new(130, Legs.Foot), new(-130, Legs.Foot)]), Wood.Mix(Dusk, 0.2f));
        layers.Trim(Curves.Open(new(-120, 139), new(120, 139)), 5, Gold);
        AddChessKing(layers, new(24, 148), 0, SKColor.Parse("A83848"));
        AddChessKing(layers, new(54, 144), 0, SKColor.Parse("D8B070"));
    }

    public static void AddChessKing(Layers layers, SKPoint foot, float turn, SKColor colour)
    {
        using var moved = layers.Move(foot, turn);
        layers.Add(Curves.Closed(
            new(-11, 0), new(-11, 0), new(-11, -6), new(-5, -12), new(-4, -26), new(-7, -31), new(7, -31), new(4, -26), new(5, -12), new(11, -6),
            new(11, 0), new(11, 0)),
            colour);
        layers.Add(Polygon.Of([new(-6, -31), new(-9, -44), new(-4, -39), new(0, -46), new(4, -39), new(9, -44), new(6, -31)]), Gold, 0.9f);
        layers.Add(Limb.Along((new(-7, -30), 1.8f), (new(7, -30), 1.8f)), colour.Mix(SKColors.White, 0.2f), 0.8f);
    }

    /// <summary>With a bridegroom, who runs as far away as he can.</summary>
    private static void AddHill(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-130, 172), new(-90, 158), new(-50, 154), new(0, 162), new(60, 166), new(130, 160), new(140, Legs.Foot), new(140, Legs.Foot),
            new(-140, Legs.Foot), new(-140, Legs.Foot)), SKColor.Parse("6A4A3C"));
        AddRunner(layers, new(-56, 180), 1.1f);
    }

    /// <summary>He has no time for the hat.</summary>
    private static void AddRunner(Layers layers, SKPoint foot, float size)
    {
        var suit = SKColor.Parse("2E2744");
        using var moved = layers.Move(foot, size: size);
        layers.Add(Limb.Along((new(4, -20), 4.4f), (new(16, -12), 3.8f), (new(27, -17), 3.2f)), suit);
        layers.Add(Limb.Along((new(0, -20), 4.4f), (new(-14, -16), 3.8f), (new(-15, -2), 3.2f), (new(-21, -1), 2.6f)), suit);
        layers.Add(Limb.Along((new(3, -20), 6.6f), (new(-3, -36), 7.4f)), suit);
        layers.Add(Polygon.Of([new(-10, -43), new(3, -43), new(-2, -28)]), Linen, 0.7f);
        foreach (var (elbow, hand) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(-17, -40), new(-25, -52)), (new(12, -42), new(19, -54))])
        {
            layers.Add(Limb.Along((new(-3, -38), 3.6f), (elbow, 3.4f), (hand, 3)), suit, 0.9f);
            layers.Add(Curves.Oval(hand.X, hand.Y - 3, 3.4f, 3.8f), Villagers.SkinOf(layers), 0.8f);
        }

        Villagers.AddHead(layers, new(-4, -53), 1, Leather, new(1.5f, -1));
        Villagers.AddTopHat(layers, new(22, -62), 1, 30);
    }

    /// <summary>Couples who don't dare to stop.</summary>
    private static void AddDancers(Layers layers)
    {
        AddCouple(layers, new(-54, 160), -8, SKColor.Parse("E8B04A"));
        AddCouple(layers, new(58, 158), 9, SKColor.Parse("7AC0A0"));
        AddCouple(layers, new(2, 166), 6, SKColor.Parse("E88AA0"));
    }

    public static void AddCouple(Layers layers, SKPoint foot, float lean, SKColor gown)
    {
        SKColor coat = SKColor.Parse("2E2744"), skin = SKColor.Parse("F2C4A0");
        using var moved = layers.Move(foot, lean);
        layers.Add(Limb.Along((new(9, 2), 2), (new(8, -16), 3.4f), (new(7, -28), 5)), coat, 0.9f);
        layers.Add(Curves.Oval(7, -38, 4.6f, 5), skin, 0.8f);
        layers.Tint(Curves.Oval(8, -42, 5, 3.6f), Leather);
        layers.Cut(Curves.Open(new(3.6f, -37.6f), new(4.8f, -37), new(6, -37.6f)), 0.8f);
        layers.Add(Curves.Closed(
            new(-7, -30), new(-3, -30), new(-1, -18), new(8, 2), new(8, 2), new(-6, 5), new(-20, 2), new(-20, 2), new(-9, -18)), gown);
        layers.Fold((new(-6, -18), new(-9, -8), new(-12, 3), 2.4f), (new(-4, -18), new(-2, -8), new(1, 3), 2.4f));
        layers.Add(Curves.Oval(-5, -36, 4.2f, 4.8f), skin, 0.8f);
        layers.Tint(Curves.Oval(-7, -39, 5, 4), Wood);
        layers.Cut(Curves.Open(new(-4, -35.8f), new(-2.8f, -35.2f), new(-1.8f, -35.8f)), 0.8f);
        layers.Add(Limb.Along((new(-6, -27), 1.8f), (new(-16, -32), 1.6f)), skin, 0.7f);
        layers.Add(Limb.Along((new(6, -28), 2), (new(-3, -24), 1.7f)), coat, 0.7f);
    }

    /// <summary>Papers that are to be done by noon, and time itself, which has lain down.</summary>
    private static void AddArrears(Layers layers)
    {
        layers.Add(Polygon.Of([new(-120, 150), new(120, 150), new(130, Legs.Foot), new(-130, Legs.Foot)]), Wood.Mix(Dusk, 0.2f));
        foreach (var (x, count) in (ReadOnlySpan<(float, int)>)[(-44, 7), (54, 5)])
        {
            for (int i = 0; i < count; i++)
                layers.Add(Polygon.Of(
                [
                    new(x - 21 + i % 3 * 3, 152 - i * 5), new(x + 19 + i % 2 * 4, 152 - i * 5), new(x + 19 + i % 2 * 4, 146 - i * 5),
                    new(x - 21 + i % 3 * 3, 146 - i * 5),
                ]), Linen.Mix(i % 3 == 1 ? Straw : SKColors.White, 0.4f), 0.8f);
        }

        AddEnvelope(layers, new(50, 116), 8);
        AddHourglass(layers, new(2, 138));
    }

    /// <summary>On its side.</summary>
    private static void AddHourglass(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(-20, -12), At(-20, -12), At(-8, -12), At(-2, -3.4f), At(2, -3.4f), At(8, -12), At(20, -12), At(20, -12),
            At(20, 12), At(20, 12), At(8, 12), At(2, 3.4f), At(-2, 3.4f), At(-8, 12), At(-20, 12), At(-20, 12)), SKColor.Parse("BCE0F0"));
        layers.Tint(Curves.Closed(At(-24, 2), At(-12, 1), At(-4, 3), At(4, 3), At(12, 5), At(24, 4), At(24, 16), At(-24, 16)),
            SKColor.Parse("F0B040"));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Limb.Along((At(side * 21, -11), 3), (At(side * 21, 11), 3)), Gold);
    }

    /// <summary>A crystal ball under a tea cosy: nobody gets to see more than they should.</summary>
    private static void AddVeiledOrb(Layers layers)
    {
        SKColor wool = SKColor.Parse("E8743C"), cloth = SKColor.Parse("4A2E7A");
        layers.Add(Curves.Closed(
            new(-130, 150), new(-130, 150), new(0, 144), new(180, 150), new(180, 150), new(180, Legs.Foot), new(-130, Legs.Foot)), cloth);
        layers.Trim(Curves.Open(new(-130, 154), new(0, 148), new(180, 154)), 4, Gold);
        layers.Add(Curves.Closed(new(-16, 150), new(-16, 150), new(-11, 138), new(15, 138), new(20, 150), new(20, 150)), Gold);
        layers.Add(Curves.Oval(2, 119, 29, 28), SKColor.Parse("A8D8FF"));
        layers.Tint(Curves.Closed(new(-20, 118), new(-16, 118), new(-8, 138), new(4, 142), new(2, 145), new(-16, 140)), SKColors.White.Fade(0.75f));
        layers.Strew(6, 9, new(-8, 122, 26, 142), SKColor.Parse("5A60C8"));
        layers.AddGlow(new(2, 136), 34, SKColor.Parse("A0E0FF").Fade(0.8f));
        layers.Add(Curves.Closed(new(-31, 116), new(-31, 116), new(-31, 98), new(-13, 86), new(17, 86), new(35, 98), new(35, 116), new(35, 116),
            new(2, 122)), wool);
        foreach (var (y, deep) in (ReadOnlySpan<(float, float)>)[(94, 3), (104, 5)])
            layers.Trim(Curves.Open(new(-30, y), new(2, y + deep), new(34, y)), 3.4f, Linen);
        layers.Trim(Curves.Open(new(-33, 114), new(2, 120), new(37, 114)), 5, wool.Mix(SKColors.White, 0.3f), wool);
        layers.Add(Light.Star(new(2, 84), 9, 7, 11), Linen);
    }
}
