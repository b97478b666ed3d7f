using Artwork.Pictures.Beasts;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What people hold or ride: drawn here if it has to fit them, or else a figure's outline.</summary>
internal static partial class Thing
{
    /// <summary>From the hand down to the ground.</summary>
    private const float Staff = 194;

    /// <summary>
    /// Where a hand holds an outline, in shares of its width and height; in which direction it points from there; and its longer side.
    /// </summary>
    private static readonly Dictionary<string, (float X, float Y, float Points, float Size)> Grips = new()
    {
        ["old-lantern"] = (0.5f, 0.05f, -90, 50),
        ["ladle"] = (0.13f, 0.08f, 55, 58),
        ["torch"] = (0.22f, 0.78f, -45, 62),
        ["gavel"] = (0.3f, 0.7f, -18, 50),
        ["crystal-wand"] = (0.2f, 0.8f, -45, 78),
        ["power-lightning"] = (0.88f, 0.88f, -108, 66),
        ["heavy-helm"] = (0.5f, 0.97f, -12, 68),
        ["coffee-cup"] = (0.42f, 1.24f, -12, 34),
    };

    /// <summary>What points where the hand does, which is at its origin, and needs to know no more.</summary>
    private static readonly Dictionary<string, Action<Layers>> Plain = new()
    {
        ["apple-tree"] = AddAppleTree,
        ["bread"] = AddBaguette,
        ["chess-bishop"] = AddChessBishop,
        ["dropper"] = Studies.AddDropper,
        ["dustpan"] = Loot.AddDustpan,
        ["ear-trumpet"] = Callers.AddEarTrumpet,
        ["needle"] = AddNeedle,
        ["regards"] = AddRegards,
        ["sum"] = AddSum,
        ["singing-hammer"] = AddSingingHammer,
        ["pan-flute"] = AddPanFlute,
        ["final-warning"] = AddFinalWarning,
        ["brush"] = AddBrush,
        ["excuses"] = AddExcuses,
        ["letter"] = AddLetter,
        ["oath"] = AddOath,
        ["turned-umbrella"] = Hail.AddTurned,
    };

    /// <summary>What stays upright, however the hand lies.</summary>
    private static readonly Dictionary<string, Action<Layers>> Level = new()
    {
        ["alarm-bell"] = AddAlarmBell,
        ["candlestick"] = AddCandlestick,
        ["keyring"] = Chattels.AddKeys,
        ["cheese-scale"] = AddCheeseScale,
        ["firewood"] = AddFirewood,
        ["teapot-pouring"] = AddTeapot,
        ["teacup"] = layers => Belongings.AddCup(layers, new(0, 2), 0.86f, SKColor.Parse("3F78C4")),
        ["castaway"] = AddCastaway,
        ["bad-dream"] = Nightlife.AddDream,
        ["boiled-egg"] = Nightlife.AddEgg,
        ["savings"] = AddSavings,
        ["complaint"] = Callers.AddComplaint,
        ["fib"] = Callers.AddFib,
        ["regrets"] = Callers.AddRegrets,
        ["struck-lyre"] = AddStruckLyre,
        ["fan-mirror"] = AddFanMirror,
        ["survivor"] = GardenParty.AddSurvivor,
        ["cloche"] = Callings.AddCloche,
        ["sorry-roast"] = Callings.AddSorryRoast,
        // Found at last, and held up by its heel.
        ["slipper"] = layers => Belongings.AddSlipper(layers, new(-11, 4), 1, Red),
        ["star-till"] = Callings.AddStarTill,
        ["wedding-cake"] = AddWeddingCake,
    };

    /// <summary>The coats of a horse and a charger.</summary>
    private static readonly SKColor Bay = SKColor.Parse("9A6238"), White = SKColor.Parse("E2DCE4");

    /// <summary>The coat of the horse that this is; none for anything else.</summary>
    public static SKColor? CoatOf(string? name) => name switch { "horse" => Bay, "charger" => White, _ => null };

    public static SKColor ManeOf(SKColor coat) => coat.Mix(SKColor.Parse("2A1230"), 0.62f);

    /// <summary>What covers the body, and is held with the hands in front of it.</summary>
    public static bool IsBeforeBody(string name) => name is "horse" or "charger" or "book" or "trumpet" or "roof" or "spyglass";

    /// <param name="axis">In degrees, where it points.</param>
    /// <param name="other">The nearer hand, for what needs both.</param>
    /// <param name="isLying">On the hands, whatever grip it has.</param>
    public static void Add(Layers layers, string name, SKPoint hand, float axis, SKPoint other, Tone own, string shield = "round-shield",
        bool isLying = false)
    {
        var place = layers.Place;
        var at = place.PreConcat(SKMatrix.CreateTranslation(hand.X, hand.Y));
        var upright = at.PreConcat(SKMatrix.CreateRotationDegrees(axis + 90));
        switch (name)
        {
            case var _ when Plain.TryGetValue(name, out var add):
                layers.Place = upright;
                add(layers);
                break;
            case var _ when Level.TryGetValue(name, out var add):
                layers.Place = at;
                add(layers);
                break;
            case "tulip-bow":
                layers.Place = at;
                AddBow(layers, other - hand);
                AddTulipHead(layers);
                break;
            case "roof":
                layers.Place = place;
                AddRoof(layers);
                break;
            case "horse" or "charger":
                Mount.AddHead(layers, other, CoatOf(name)!.Value);
                break;
            case "book":
                AddBook(layers, own, new SKPoint((hand.X + other.X) / 2, (hand.Y + other.Y) / 2));
                break;
            case "sewn-tunnel":
                layers.Place = at;
                AddSewnTunnel(layers, other - hand);
                break;
            case "spyglass":
                Studies.AddSpyglass(layers, other, hand);
                break;
            case "trumpet":
                Festivity.AddTrumpet(layers);
                break;
            case "shield":
                layers.Place = at;
                layers.AddFigure(shield, SKRect.Create(-32, -30, 62, 62), 0, own);
                break;
            case "sword" or "broadsword":
                layers.Place = upright;
                AddSword(layers, 4.2f, 74);
                break;
            case "king":
                // Of a game of chess, upside down.
                layers.Place = at.PreConcat(SKMatrix.CreateScale(1.3f, 1.3f));
                Foreground.AddChessKing(layers, new(0, 0), 180, Linen);
                break;
            case "shadow":
                // By the scruff of its neck.
                layers.Place = at.PreConcat(SKMatrix.CreateRotationDegrees(8));
                Foreground.AddShadow(layers, new(11, 68), 1.1f, 1);
                break;
            case "marker":
                // With a flag, as on maps of a war.
                layers.Place = at.PreConcat(SKMatrix.CreateScale(0.56f, 0.56f));
                Belongings.AddFlag(layers, new(0, 30), new(0, -56), Red);
                break;
            case "lantern-flame":
                layers.Place = upright;
                layers.Add(Limb.Along((new(-12, 25), 1.3f), (new(-10, 8), 1.3f), (new(0, 0), 1.3f), (new(10, 8), 1.3f), (new(12, 25), 1.3f)),
                    Iron, 0.8f);
                layers.AddFigure(name, SKRect.Create(-20, 12, 40, 50), 0, own);
                break;
            case "racing-moon":
                // Without a frame there is room for all of it.
                layers.Place = (layers.IsFramed
                    ? place.PreConcat(SKMatrix.CreateTranslation(37, -48))
                    : place.PreConcat(SKMatrix.CreateTranslation(76, -34)).PreConcat(SKMatrix.CreateScale(0.72f, 0.72f)))
                    .PreConcat(SKMatrix.CreateRotationDegrees(-4));
                AddRacingMoon(layers);
                break;
            case "rubber-boots":
                layers.Place = at;
                AddBoot(layers, new(0, 8), 6, Red.Mix(Dusk, 0.2f));
                AddBoot(layers, new(9, 10), -12, Red.Mix(SKColors.White, 0.06f));
                break;
            case "cuckoo-clock":
                layers.Place = at.PreConcat(SKMatrix.CreateTranslation(5, -4));
                AddCuckooClock(layers);
                break;
            case "tide-watch":
                layers.Place = at;
                AddTideWatch(layers);
                break;
            case "greatsword":
                // Its point stands on the ground.
                layers.Place = at.PreConcat(SKMatrix.CreateRotationDegrees(180));
                AddSword(layers, 5, 166);
                break;
            case "rapier":
                layers.Place = upright;
                AddSword(layers, 2, 84);
                break;
            case "broom":
                layers.Place = upright;
                layers.Add(Limb.Along((new(0, Staff), 2.4f), (new(0, -50), 2.2f)), Wood);
                layers.Add(Curves.Closed(
                    new(-5, -46), new(5, -46), new(9, -58), new(19, -86), new(19, -86),
                    new(0, -92), new(-19, -86), new(-19, -86), new(-9, -58)), Straw);
                foreach (float straw in (ReadOnlySpan<float>)[-9, -3, 4, 10])
                    layers.Cut(Curves.Open(new(straw * 0.5f, -56), new(straw, -86)), 0.9f);
                layers.Add(Limb.Along((new(-6, -52), 2), (new(6, -52), 2)), Red, 0.8f);
                break;
            case "scythe":
                layers.Place = upright;
                layers.Add(Curves.Closed(
                    new(2, -92), new(-14, -98), new(-44, -92), new(-74, -62), new(-74, -62), new(-42, -76), new(-16, -80), new(2, -78)), Steel);
                layers.Cut(Curves.Open(new(-4, -86), new(-36, -86), new(-62, -70)), 0.8f);
                layers.Add(Limb.Along((new(0, Staff), 2.4f), (new(0, -96), 2.4f)), Wood);
                layers.Add(Limb.Along((new(0, -82), 3.6f), (new(0, -91), 3.6f)), Iron);
                break;
            case "spear":
                layers.Place = upright;
                layers.Add(Limb.Along((new(0, Staff), 2.4f), (new(0, -74), 2.2f)), Wood);
                layers.Add(Polygon.Of([new(-6, -74), new(0, -98), new(6, -74), new(0, -68)]), Steel);
                break;
            default:
                var bounds = Glyphs.Get(name).TightBounds;
                // What has no grip lies on the hand, or is held at its foot.
                bool hasGrip = Grips.ContainsKey(name) && !isLying;
                float sunk = MathF.Abs(axis) < 45 ? 0 : 0.14f;
                var (x, y, points, size) = hasGrip ? Grips[name] : (0.5f, 1, axis, 46);
                float scale = size / MathF.Max(bounds.Width, bounds.Height), width = bounds.Width * scale, height = bounds.Height * scale;
                layers.Place = at.PreConcat(SKMatrix.CreateRotationDegrees(axis - points));
                layers.AddFigure(name, hasGrip ? SKRect.Create(-x * width, -y * height, width, height)
                    : SKRect.Create((isLying ? 0 : 5) - width / 2, -4 - height * (1 - sunk), width, height), 0, own);
                break;
        }

        layers.Place = place;
    }

    /// <summary>Upright, with the hand around its grip.</summary>
    private static void AddSword(Layers layers, float wide, float length)
    {
        layers.Add(Polygon.Of([new(-wide, -9), new(-wide, -length + 9), new(0, -length), new(wide, -length + 9), new(wide, -9)]), Steel);
        layers.Cut(Curves.Open(new(0, -12), new(0, -length + 14)), 0.9f);
        layers.Add(Limb.Along((new(0, -6), 2.4f), (new(0, 10), 2.2f)), Leather);
        layers.Add(Limb.Along((new(-wide * 2 - 5, -9), 2.2f), (new(wide * 2 + 5, -9), 2.2f)), Gold);
        layers.Add(Curves.Oval(0, 12.5f, 3.8f, 3.8f), Gold);
    }

    /// <summary>It has been opened without much care.</summary>
    private static void AddLetter(Layers layers)
    {
        layers.Add(Polygon.Of([new(-15, -2), new(17, -6), new(21, -30), new(16, -52), new(-17, -47), new(-13, -26)]), Linen);
        layers.Shade(Polygon.Of([new(-13, -26), new(21, -30), new(17, -6), new(-15, -2)]), 0.16f);
        for (int row = 0; row < 6; row++)
            layers.Cut(Curves.Open(new(-11, -42 + row * 5.6f), new(row == 5 ? 0 : 14 - row % 2 * 4, -45.6f + row * 5.6f)), 1, Wood);
        layers.Add(Curves.Oval(8, -11, 4.6f, 4.6f), Red, 0.8f);
    }

    /// <summary>Sworn with a crayon: a knight, his castle and the sun.</summary>
    private static void AddOath(Layers layers)
    {
        SKColor blue = SKColor.Parse("3F78C4"), green = SKColor.Parse("5FA03C"), yellow = SKColor.Parse("F0B020");
        layers.Add(Polygon.Of([new(-20, 2), new(19, -1), new(21, -28), new(19, -58), new(-21, -55), new(-19, -28)]),
            Linen.Mix(SKColors.White, 0.3f));
        layers.Cut(Curves.Open(new(-17, -13), new(0, -16), new(17, -14)), 2, green);
        layers.Cut(Curves.Oval(-8, -40, 4, 4), 1.7f, blue);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-8, -36), new(-8, -24)), (new(-8, -24), new(-12, -15)), (new(-8, -24), new(-3, -15)), (new(-14, -30), new(-1, -33)),
        ])
            layers.Cut(Curves.Open(from, to), 1.7f, blue);
        layers.Cut(Curves.Open(new(-1, -28), new(1, -48)), 2, Red);
        layers.Cut(Curves.Oval(12, -48, 3.4f, 3.4f), 2.6f, yellow);
        layers.Cut(Curves.Open(new(7, -16), new(7, -30), new(7, -30), new(10, -27), new(12, -31), new(15, -27), new(17, -31), new(17, -16)), 1.6f,
            Red);
        layers.Add(Light.Star(new(0, -3), 7, 5.8f, 9), Red, 0.8f);
    }

    /// <summary>With an arrow on the string, which the other hand holds.</summary>
    private static void AddBow(Layers layers, SKPoint nock)
    {
        SKPoint top = new(-20, -66), foot = new(-20, 62);
        layers.AddThread(Curves.Open(top, new(nock.X + 4, nock.Y)), 1.1f, Linen);
        layers.AddThread(Curves.Open(foot, new(nock.X + 4, nock.Y)), 1.1f, Linen);
        layers.AddThread(Curves.Open(new(nock.X + 4, nock.Y), new(10, -2)), 2.6f, Wood);
        layers.Add(Polygon.Of([new(18, -6), new(32, -2), new(18, 2)]), Steel, 0.9f);
        layers.Add(Limb.Along(
            (new(-24, -68), 1.8f), (new(-12, -56), 2.8f), (new(0, -28), 3.6f),
            (new(3, 0), 4), (new(0, 26), 3.6f), (new(-12, 52), 2.8f), (new(-24, 64), 1.8f)), Wood);
        layers.Add(Limb.Along((new(2, -8), 4.4f), (new(2, 8), 4.4f)), Leather);
    }

    /// <summary>The front of one, which weighs on the head of whoever carries it.</summary>
    private static void AddRoof(Layers layers)
    {
        var stone = SKColor.Parse("DDD5C6");
        Festivity.AddKing(layers, new(0, -80));
        layers.Add(Polygon.Of([new(-74, -57), new(0, -88), new(74, -57), new(74, -47), new(-74, -47)]), stone);
        layers.Add(Polygon.Of([new(-48, -57), new(0, -77), new(48, -57)]), stone.Mix(SKColor.Parse("3F78C4"), 0.45f), 0.8f);
        layers.Add(Polygon.Of([new(-67, -49), new(67, -49), new(67, -33), new(-67, -33)]), stone.Mix(Shade, 0.08f));
        for (float x = -56; x < 60; x += 16)
            layers.Add(Polygon.Of([new(x - 4, -47), new(x + 4, -47), new(x + 4, -36), new(x - 4, -36)]), stone.Mix(SKColors.White, 0.3f), 0.7f);
    }

    private static void AddBook(Layers layers, Tone own, SKPoint middle)
    {
        using var moved = layers.Move(new(middle.X, middle.Y - 10));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Polygon.Of([new(0, -12), new(side * 31, -19), new(side * 31, 14), new(0, 20)]), Linen);
            layers.Add(Polygon.Of([new(0, -9), new(side * 32, -15), new(side * 32, 18), new(0, 24)]), own.Base.Mix(Shade, 0.35f));
        }
    }
}
