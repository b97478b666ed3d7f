using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What someone sits on, climbs or lives in, in the measures of <see cref="Head"/>.</summary>
internal static class Support
{
    /// <summary>The top of the first step of <see cref="AddStairs"/>.</summary>
    public const float Step = 212;

    private const float Root = Legs.Foot - 10;

    /// <summary>The colour of a door in an oak.</summary>
    public static readonly SKColor Door = SKColor.Parse("3E9A4A");

    /// <summary>An oak with a room in it, whose door stands open.</summary>
    public static void AddOak(Layers layers)
    {
        layers.IsLoose = true;
        SKColor bark = SKColor.Parse("8A5E3C"), leaves = SKColor.Parse("5FA03C"), light = SKColor.Parse("F6B850");
        layers.Add(Curves.Closed(
            new(-70, -96), new(70, -96), new(84, -40), new(90, 60), new(96, 160), new(120, Root), new(120, Root), new(-120, Root), new(-120, Root),
            new(-84, 160), new(-72, 60), new(-74, -40)), bark);
        Fur.Lay(layers, 7, 90, 30, chance => (new SKPoint(chance.NextSingle() * 170 - 85, chance.NextSingle() * 300 - 90), 88), 1.6f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
            (-104, -74, 32), (104, -78, 32), (-70, -96, 32), (70, -98, 32), (-34, -112, 32), (36, -112, 32), (0, -118, 32),
        ])
            Foliage.AddClump(layers, 7, x, y, size, leaves.Mix(SKColors.White, (y + 118) * 0.002f));
        layers.Add(Arch(59, -66), bark.Mix(Linen, 0.4f));
        layers.Add(Arch(51, -58), light.Mix(Dusk, 0.3f));
        layers.Bloom(new(0, 10), 52, 66, light);
        layers.Weave(light.Mix(Red, 0.5f).Fade(0.6f), 16);
        layers.Add(Curves.Closed(
            new(-51, 116), new(-51, 116), new(-51, 2), new(-53, -38), new(-62, -62), new(-78, -58), new(-88, -30), new(-90, 20), new(-90, 126),
            new(-90, 126)), Door);
        foreach (float share in (ReadOnlySpan<float>)[0.33f, 0.66f])
            layers.Cut(Curves.Open(new(-51 - 39 * share, -48), new(-51 - 37 * share, 116 + 10 * share)), 1.2f);
        layers.Add(Curves.Oval(-78, 50, 3.6f, 5), Gold);
        layers.IsLoose = false;

        static SKPath Arch(float half, float top) => Curves.Closed(
            new(-half, Root), new(-half, Root), new(-half, 0), new(-half * 0.8f, top), new(half * 0.8f, top), new(half, 0), new(half, Root),
            new(half, Root));
    }

    /// <summary>An arch with its grate up, as those who go out need it.</summary>
    public static void AddGate(Layers layers)
    {
        const float left = -94, right = 154, top = -160, row = 24;
        layers.IsLoose = true;
        var stone = SKColor.Parse("80769A");
        layers.Add(Polygon.Of(new SKRect(left, top, right, Legs.Foot)), stone);
        for (int i = 0; i < 14; i++)
        {
            float y = top + i * row, shift = i % 2 * 18;
            layers.Cut(
                [Curves.Open(new(left, y), new(right, y)), .. Enumerable.Range(0, 7).Select(
                    joint => Curves.Open(new(left + joint * 36 + shift, y), new(left + joint * 36 + shift, y + row)))], 1, stone.Mix(Dusk, 0.5f));
        }

        layers.Add(Curves.Closed(
            new(-70, Legs.Foot), new(-70, Legs.Foot), new(-70, -10), new(-48, -62), new(72, -62), new(94, -10), new(94, Legs.Foot),
            new(94, Legs.Foot)), SKColor.Parse("2C2348"));
        for (float x = -48; x <= 72; x += 20)
            layers.Add(Polygon.Of([new(x - 3, -60), new(x + 3, -60), new(x + 3, -18), new(x, -8), new(x - 3, -18)]), Iron, 0.9f);
        layers.Add(Polygon.Of([new(-61, -34), new(85, -34), new(86, -28), new(-62, -28)]), Iron, 0.9f);
        layers.IsLoose = false;
    }

    /// <summary>Steps up to a flag, below the feet of whoever climbs them.</summary>
    public static void AddStairs(Layers layers, Outfit outfit)
    {
        const int Steps = 5;
        const float Rise = 40, Tread = 44;
        var stone = SKColor.Parse("A8A0B8");
        var pole = new SKPoint(16 + (Steps - 0.4f) * Tread, Step - (Steps - 1) * Rise);
        SKPoint F(float x, float y) => pole + new SKPoint(x, y - 84);
        layers.Add(Limb.Along((pole, 2.8f), (F(0, 0), 2.4f)), Wood);
        layers.Add(Curves.Closed(
            F(-2, 4), F(-2, 4), F(-26, -4), F(-46, 12), F(-76, 10), F(-76, 10), F(-58, 26),
            F(-70, 46), F(-70, 46), F(-42, 46), F(-24, 34), F(-2, 42), F(-2, 42)), Red);
        layers.Fold((F(-22, -2), F(-24, 18), F(-20, 38), 6), (F(-48, 10), F(-48, 26), F(-44, 46), 5));
        layers.Add(Curves.Oval(pole.X, pole.Y - 86, 5, 5), Gold);
        for (int i = Steps - 1; i >= 0; i--)
        {
            float left = 16 + i * Tread, high = Step - i * Rise;
            layers.Add(Polygon.Of(
                [new(left, high), new(left + Tread, high), new(left + Tread, Legs.Foot), new(left, Legs.Foot)]), stone.Mix(Dusk, 0.08f + i * 0.06f));
            layers.Cut(Curves.Open(new(left + 4, high + 26), new(left + Tread - 12, high + 25)), 0.9f);
            layers.Add(Polygon.Of([new(left - 4, high - 1), new(left + Tread, high - 1), new(left + Tread, high + 8), new(left - 4, high + 8)]),
                stone.Mix(SKColors.White, 0.3f));
            layers.Trim(Curves.Open(new(left - 4, high + 5.4f), new(left + Tread, high + 5.4f)), 2, outfit.Trim);
        }
    }
}
