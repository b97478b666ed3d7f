using Artwork.Pictures.Beasts;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What sits on a head: drawn here if it has to fit it closely, or else a figure's outline.</summary>
internal static class Headgear
{
    /// <summary>Where outlines sit: the middle of the foot, the width, how far they are pressed down, and the turn.</summary>
    private static readonly Dictionary<string, (float X, float Foot, float Width, float Press, float Turn)> Seats = new()
    {
        ["robin-hood-hat"] = (4, -8, 66, 1, 0),
        ["jester-hat"] = (1, -10, 76, 0.84f, 0),
        ["chef-toque"] = (0, -11, 60, 0.72f, 0),
        ["outback-hat"] = (0, -8, 68, 1, -8),
        ["skimmer-hat"] = (0, -6, 66, 1, -14),
        ["tiara"] = (2, -16, 42, 1, 0),
        ["heavy-helm"] = (1, 37, 82, 0.96f, 0),
        ["pointy-hat"] = (0, -4, 80, 0.9f, 0),
        ["crown"] = (1, -14, 52, 1, 0),
        ["top-hat"] = (1, -11, 62, 0.82f, 0),
    };

    /// <summary>Whether nothing is seen of the face.</summary>
    public static bool HidesFace(string? hat) => hat == "heavy-helm";

    /// <summary>Whether most of the hair can be seen.</summary>
    public static bool ShowsHair(string? hat) => hat is null or "circlet" or "tiara" or "halo" or "crown" or "lamps";

    /// <summary>Of a high collar. Those who wear one live between red curtains.</summary>
    private static readonly SKColor CollarLining = SKColor.Parse("7E46B4");

    /// <summary>What lies behind the head, such as a hood's lining or a halo.</summary>
    public static void AddBehind(Layers layers, Person person, SKColor cloth)
    {
        float back = Hair.BackOf(person);
        if (person.Hat is "hood" or "veil")
            layers.Add(Curves.Closed(
                new(0, -45), new(24, -38), new(31, -12), new(27, 18), new(24, 44), new(-26, 44), new(-33 - back, 18),
                new(-35 - back, -14), new(-24, -38)), (person.Hat == "veil" ? Linen : cloth).Mix(SKColor.Parse("1A0C26"), 0.6f));
        if (person.Has("collar"))
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                layers.Add(Curves.Closed(
                    new(side * 2, 60), new(side * 4, 30), new(side * 24, 20), new(side * 46, -8),
                    new(side * 46, -8), new(side * 48, 28), new(side * 42, 60)), CollarLining);
                // Its outer side, of the same cloth as the coat.
                layers.Trim(Curves.Open(new(side * 46, -8), new(side * 48, 28), new(side * 42, 60)), 7, cloth);
            }
        }

        if (person.Hat == "petals")
        {
            foreach (var (far, half, light) in (ReadOnlySpan<(float, float, float)>)[(64, 19, 0), (53, 16, 0.14f)])
            {
                for (int i = 0; i < 9; i++)
                {
                    float way = -90 + (i % 2 == 0 ? i : -i - 1) * 20 + light * 70;
                    SKPoint At(float distance, float across) => Limb.From(Limb.From(new(0, -2), way, distance), way + 90, across);
                    layers.Add(Curves.Closed(
                        At(8, -half * 0.5f), At(far * 0.6f, -half * 1.1f), At(far, -half * 0.8f), At(far * 1.05f, half * 0.3f),
                        At(far * 0.86f, half * 1.1f), At(far * 0.5f, half), At(8, half * 0.5f)), cloth.Mix(SKColors.White, light));
                    layers.Cut(Curves.Open(At(far * 0.5f, half * 0.2f), At(far * 0.9f, half * 0.1f)), 0.7f, cloth.Mix(Dusk, 0.5f));
                }
            }
        }

        if (person.Hat == "halo")
        {
            var middle = new SKPoint(-back * 0.5f, -12);
            layers.Add(Light.Star(middle, 60, 43, 18), Gold);
            layers.Add(Curves.Oval(middle, 42, 42), Gold.Mix(SKColors.White, 0.45f));
            layers.Trim(Curves.Oval(middle, 36, 36), 3, Gold);
        }
    }

    /// <summary>An advocate's, for a head seen from the side. Whoever gets lost in its curls isn't found again.</summary>
    private static void AddWig(Layers layers)
    {
        var hair = SKColor.Parse("F2ECE0");
        layers.Add(Curves.Closed(
            new(19, -20), new(24, -38), new(8, -66), new(-22, -70), new(-50, -50), new(-58, -16), new(-58, 22), new(-46, 48), new(-32, 48),
            new(-20, 34), new(-12, 20), new(-4, 2), new(4, -14)), hair.Mix(Dusk, 0.2f));
        for (int row = 0; row < 7; row++)
        {
            if (row is 1 or 5)
                new Guest(layers, row == 1 ? new(-16, -46) : new(-38, 24), 1.05f, 9 - row).Add(isLost: true);
            float y = -60 + row * 16.4f, back = -46 - MathF.Min(row, 3) * 4;
            // It falls onto the shoulder in waves, and behind it.
            float end = ((float[])[14, 18, 8, -4, -13, -8, -22])[row];
            for (float x = end - 8; x > back - 4; x -= 15)
            {
                layers.Add(Curves.Oval(x, y, 9.4f, 9.6f), hair, 0.9f);
                layers.Cut(Curves.Open(new(x + 5, y - 2), new(x, y - 6), new(x - 5, y), new(x, y + 5), new(x + 3, y + 1), new(x, y - 1)), 0.9f,
                    hair.Mix(Dusk, 0.4f));
            }
        }
    }

    public static void AddBefore(Layers layers, Person person, Head head, SKColor cloth, Tone own)
    {
        float back = Hair.BackOf(person);
        switch (person.Hat)
        {
            case null:
                return;
            case "hood" or "veil":
                var colour = person.Hat == "veil" ? Linen : cloth;
                var peak = new SKPoint(person.Hat == "veil" ? -2 : -10 - back, person.Hat == "veil" ? -44 : -54);
                layers.Add(Curves.Closed(
                    peak, new(14, -44), new(29, -28), new(30, 0), new(27, 22), new(31, 44), new(22, 48),
                    new(20, 30), new(23.5f, 8), new(23, -12), head.On(12, -23), head.On(0, -26), head.On(-12, -22), new(-22, -8),
                    new(-22, 10), new(-19, 30), new(-20, 48), new(-36 - back, 46),
                    new(-33 - back, 22), new(-36 - back, 0), new(-35 - back, -26), new(-24 - back, -44)), colour);
                layers.Fold(
                    (new(-12, -47), new(-30 - back, -26), new(-30 - back, 18), 5), (new(8, -45), new(25, -28), new(27, 2), 4),
                    (new(-6, -46), new(-20 - back, -34), new(-28 - back, -14), 4),
                    (new(-34 - back, 10), new(-29 - back, 26), new(-31, 44), 4), (new(27, 12), new(24, 26), new(26, 42), 3.4f));
                // A border along the opening.
                layers.Trim(Curves.Open(
                    new(20.5f, 48), new(18.4f, 30), new(22, 8), new(21.6f, -12), head.On(11, -25), head.On(0, -28), head.On(-12, -24), new(-24, -8),
                    new(-24, 10), new(-21, 30), new(-22, 48)), 3.4f, Outfit.Of(person, cloth).Second);
                return;
            case "halo" or "petals":
                return;
            case "circlet":
                // It ends where the hair does, which cuts it off unless there is more behind.
                float end = Mantle.Has(person) || person.Has("oaken") ? 22.6f : 30;
                SKPoint[] line = [
                    new(-end - 1 - back, -22.5f), new(-21, -19.4f), head.On(-11, -17.4f), head.On(0, -16.4f), head.On(11, -17.4f),
                    new(21, -19.6f), new(end, -23),
                ];
                layers.Cut(Curves.Open(line), 4.2f);
                layers.Cut(Curves.Open(line), 2.4f, Gold);
                layers.Add(Light.Star(head.On(0, -19), 5.2f, 3f, 4), cloth.Mix(SKColors.White, 0.35f), 0.9f);
                return;
            case "band":
                layers.Add(Curves.Closed(
                    new(-24 - back, -7), new(-25 - back, -17), head.On(-12, -21), head.On(0, -21), head.On(12, -21),
                    new(23.5f, -18), new(23, -9), head.On(12, -13), head.On(0, -12), head.On(-12, -13)), cloth);
                return;
            case "bucket":
                Cooperage.AddBucket(layers, head, back);
                return;
            case "keepsake":
                Loot.AddKeptCrown(layers, back);
                goto case "kerchief";
            case "kerchief":
                layers.Add(Curves.Closed(
                    new(-18, -8), new(-28 - back, -10), new(-41 - back, 0), new(-42 - back, 20), new(-30 - back, 14), new(-20, 4)), cloth);
                layers.Add(Curves.Closed(
                    new(-24 - back, 4), new(-29 - back, -14), new(-20, -36), new(2, -43), new(20, -37),
                    new(27, -18), new(23, -6), head.On(13, -16), head.On(0, -18), head.On(-13, -15)), cloth);
                layers.Cut(Curves.Open(new(-4, -38), new(-18, -30), new(-24 - back, -8)));
                return;
            case "nightcap":
                // Of the same cloth as the night.
                layers.Add(Curves.Closed(
                    new(-25 - back, -12), new(-30 - back, -30), new(-46 - back, -38), new(-54 - back, -18), new(-57 - back, -4),
                    new(-57 - back, -4), new(-62 - back, -30), new(-52 - back, -58), new(-24, -72), new(6, -64), new(24, -44), new(27, -22),
                    new(23, -10), head.On(0, -15)), Mantle.Night);
                layers.Fold((new(4, -60), new(-22, -60), new(-42 - back, -44), 5), (new(-20, -20), new(-28 - back, -36), new(-40 - back, -46), 5));
                layers.Strew(3, 16, new(-58 - back, -68, 24, -20), Linen);
                layers.Add(Curves.Closed(
                    new(-27 - back, -5), new(-29 - back, -18), head.On(-12, -24), head.On(0, -24.5f), head.On(12, -24),
                    new(27, -20), new(25.5f, -8), head.On(12, -13), head.On(0, -12), head.On(-12, -13)), Gold);
                layers.Add(Light.Star(new(-57 - back, 2), 10, 4.4f, 5), Gold);
                return;
            case "tall":
                layers.Add(Curves.Closed(
                    new(-22 - back, -8), new(-23 - back, -14), new(-37 - back, -53), new(-37 - back, -53), new(-13, -60),
                    new(17, -57), new(17, -57), new(25, -20), new(22, -10), head.On(12, -15), head.On(0, -14), head.On(-13, -14)), cloth);
                layers.Add(Curves.Closed(
                    new(-23 - back, -9), new(-25 - back, -18), head.On(-12, -23), head.On(0, -23), head.On(12, -23),
                    new(25, -20), new(23, -10), head.On(12, -15), head.On(0, -14), head.On(-13, -14)), Gold);
                layers.Add(Curves.Closed(
                    new(-30.5f - back, -33), new(-33 - back, -41), new(-6, -45), new(21, -43), new(22, -35), new(-6, -37)), Gold);
                return;
            case "crest":
                layers.Add(Curves.Closed(
                    new(-30 - back, 4), new(-46 - back, -16), new(-40 - back, -44), new(-14, -66), new(14, -64),
                    new(26, -50), new(20, -42), new(2, -46), new(-18, -36), new(-26 - back, -14)), Red);
                for (int i = 0; i < 5; i++)
                    layers.Cut(Curves.Open(Limb.From(new(-6, -18), 184 + i * 24, 27), Limb.From(new(-6, -18), 184 + i * 24, 39)), 0.9f);
                goto case "helm";
            case "horns":
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                    layers.Add(Curves.Closed(
                        new(side * 20 - back, -26), new(side * 36 - back, -28), new(side * 44 - back, -58), new(side * 44 - back, -58),
                        new(side * 54 - back, -26), new(side * 36 - back, -12), new(side * 22 - back, -14)), Horn);
                goto case "helm";
            case "cap":
                layers.Add(Curves.Closed(
                    new(-25 - back, -10), new(-31 - back, -24), new(-22, -43), new(6, -47),
                    new(27, -36), new(28, -18), new(22, -11), head.On(0, -16)), cloth);
                layers.Cut(Curves.Open(new(-1, -43), new(-14, -36), new(-18, -16)));
                layers.Cut(Curves.Open(new(1, -43), new(14, -34), new(16, -18)));
                layers.Add(Curves.Closed(
                    head.On(-15, -17), head.On(0, -21), new(24, -18), new(34, -11), new(31, -7),
                    head.On(14, -10), head.On(0, -12), head.On(-14, -11)), cloth.Mix(Dusk, 0.25f));
                layers.Add(Curves.Oval(-1, -45, 3, 2.4f), cloth, 0.8f);
                return;
            case "pot":
                // Upside down, with its handle over the ear.
                layers.Add(Limb.Along((new(22, -20), 3.6f), (new(62, -30), 4.6f)), Leather);
                layers.Add(Curves.Closed(
                    new(-27 - back, -8), new(-27 - back, -8), new(-28 - back, -40), new(-24 - back, -50), new(0, -54), new(23, -50),
                    new(27, -40), new(26, -10), new(26, -10), head.On(0, -16)), Steel);
                layers.Polish(0.6f);
                layers.Trim(Curves.Open(new(-27 - back, -9), head.On(-12, -16), head.On(0, -17), head.On(12, -16), new(27, -11)), 4.4f, Steel);
                layers.Cut(Curves.Open(new(-25 - back, -43), new(0, -47), new(25, -43)), 0.9f);
                return;
            case "helm":
                layers.Add(Curves.Closed(
                    new(-25 - back, -10), new(-27 - back, -28), new(-14, -45), new(3, -49),
                    new(18, -44), new(27, -28), new(24, -11), head.On(0, -15)), Steel);
                layers.Cut(Curves.Open(new(3, -46), head.On(2, -34), head.On(0, -18)), 1.4f);
                layers.Add(Curves.Closed(new(-26 - back, 14), new(-27 - back, -10), new(-20, -12), new(-17, 2), new(-16, 14), new(-19, 23)), Steel);
                layers.Add(Curves.Closed(
                    new(-27 - back, -6), new(-28 - back, -17), head.On(-12, -21), head.On(0, -21), head.On(12, -21),
                    new(26, -18), new(25.5f, -8), head.On(12, -13), head.On(0, -12), head.On(-12, -13)), Gold);
                if (person.Has("profile"))
                    return;
                var tip = head.On(0, 5);
                layers.Add(Curves.Closed(
                    head.On(-3, -15), head.On(3, -15), new(tip.X + person.Turn * 3.5f + 2.2f, 6),
                    new(tip.X + person.Turn * 3.5f - 2.6f, 6)), Gold, 0.9f);
                return;
            case "drover":
                using (layers.Transform(SKMatrix.CreateRotationDegrees(-5, 0, -16)))
                {
                    layers.Add(Curves.Closed(
                        new(-46 - back, -24), new(-42 - back, -10), new(-12, -6), new(14, -6), new(42, -10), new(47, -24),
                        new(24, -25), new(-24, -25)), Leather);
                    layers.Add(Curves.Closed(
                        new(-25, -18), new(-25, -18), new(-24, -44), new(-12, -56), new(0, -46), new(12, -56), new(24, -44),
                        new(25, -18), new(25, -18), new(0, -11)), Leather);
                    layers.Trim(Curves.Open(new(-28, -21), new(0, -14.5f), new(28, -21)), 5, Red);
                }

                return;
            case "wig":
                AddWig(layers);
                return;
            case "finial":
                AddFinial(layers, head, back);
                return;
            case "lamps":
                AddLamps(layers, head, back);
                return;
            case "rooftop":
                AddRooftop(layers);
                return;
            case "nest":
                Overgrowth.AddNest(layers);
                return;
            case "stocking":
                Bedding.AddNightcap(layers, head, back);
                return;
            case var glyph:
                var (x, foot, width, press, turn) = Seats.GetValueOrDefault(glyph, (0, -11, 54, 1, 0));
                var bounds = Glyphs.Get(glyph).TightBounds;
                float height = width * bounds.Height / bounds.Width;
                using (layers.Transform(SKMatrix.CreateScale(1, press, 0, foot)))
                    layers.AddFigure(glyph, SKRect.Create(x + person.Turn * 1.5f - width / 2, foot - height, width, height), turn, own);
                return;
        }
    }

    /// <summary>The top of a bishop in chess: a smooth dome with a slit, a knob on it and a ring below.</summary>
    private static void AddFinial(Layers layers, Head head, float back)
    {
        var ivory = SKColor.Parse("F4EAD4");
        layers.Add(Curves.Oval(-4, -83, 7, 7), ivory);
        layers.Add(Curves.Closed(
            new(-25 - back, -18), new(-31 - back, -42), new(-22, -68), new(-4, -84), new(16, -68), new(29, -42), new(25, -18), new(0, -14)), ivory);
        layers.Polish(0.5f);
        layers.Tint(Polygon.Of([new(28, -74), new(40, -62), new(2, -36), new(-2, -43)]), Dusk);
        layers.Add(Curves.Closed(
            new(-27 - back, -8), new(-29 - back, -19), head.On(-12, -24), head.On(0, -25), head.On(12, -24), new(29, -20), new(27, -9),
            head.On(12, -14), head.On(0, -13), head.On(-12, -14)), ivory.Mix(Dusk, 0.1f));
    }

    /// <summary>A crown that carries small lamps, the largest in the middle.</summary>
    private static void AddLamps(Layers layers, Head head, float back)
    {
        var bronze = SKColor.Parse("A0602C");
        foreach (var (x, foot, size) in (ReadOnlySpan<(float, float, float)>)[(-26 - back, -27, 0.85f), (26, -27, 0.85f), (0, -31, 1.2f)])
        {
            using var moved = layers.Move(new(x, foot), x * 0.5f, size);
            layers.Add(Polygon.Of([new(-7, 0), new(-9, -19), new(9, -19), new(7, 0)]), SKColor.Parse("FFF6C8"), 0.9f);
            layers.Tint(Curves.Closed(new(0, -17), new(0, -17), new(5, -7), new(0, -2), new(-5, -7)), SKColor.Parse("FF9A2A"));
            layers.Add(Polygon.Of([new(-12, -18), new(-5, -26), new(5, -26), new(12, -18)]), bronze, 0.9f);
            layers.Cut(Curves.Oval(0, -30, 4, 4), 2, bronze);
            layers.AddGlow(new(0, -9), 24, SKColor.Parse("FFC050").Fade(0.6f));
        }

        layers.Add(Curves.Closed(
            new(-25 - back, -14), new(-29 - back, -28), head.On(-12, -32), head.On(0, -33), head.On(12, -32), new(29, -29), new(25, -14),
            head.On(12, -21), head.On(0, -20), head.On(-12, -21)), Gold);
    }

    /// <summary>Off a house, with its chimney and what is left of a party.</summary>
    private static void AddRooftop(Layers layers)
    {
        using var moved = layers.Transform(SKMatrix.CreateRotationDegrees(-9, 0, -14));
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(-60, -22), new(-66, -8)), (new(58, -22), new(67, -9))])
            layers.Add(Limb.Along((from, 2.4f), (to, 2)), Wood, 0.9f);
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[(48, -92, "F0C04A"), (66, -78, "4A90D8")])
        {
            layers.Add(Limb.Along((new(26, -66), 0.7f), (new(x, y + 11), 0.7f)), Linen, 0.7f);
            layers.Add(Curves.Oval(x, y, 9.6f, 11.4f), SKColor.Parse(colour));
            layers.Tint(Curves.Oval(x - 3.4f, y - 4, 2, 3), SKColors.White.Fade(0.7f));
        }

        layers.Add(Polygon.Of([new(18, -52), new(18, -76), new(33, -76), new(33, -52)]), SKColor.Parse("B8A49C"));
        layers.Add(Polygon.Of([new(15, -81), new(36, -81), new(36, -74), new(15, -74)]), SKColor.Parse("D0C0B8"), 0.9f);
        layers.Add(Polygon.Of([new(-44, -63), new(42, -63), new(67, -22), new(-68, -22)]), Red);
        for (int row = 1; row < 5; row++)
        {
            float y = -63 + row * 8.6f, half = 44 + row * 5;
            layers.Cut(Curves.Open(new(-half, y), new(half, y)), 1);
            for (float x = -half + row % 2 * 6; x < half; x += 12)
                layers.Cut(Curves.Open(new(x, y - 8), new(x, y)), 0.8f);
        }

        layers.Add(Limb.Along((new(-45, -64), 3.6f), (new(43, -64), 3.6f)), Red.Mix(Dusk, 0.25f));
        layers.Add(Limb.Along((new(-69, -20), 3), (new(68, -20), 3)), Linen);
    }
}
