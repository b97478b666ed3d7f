using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What <see cref="Mantle"/> and <see cref="Foreground"/> have for those who work: bakers, florists and wardens.</summary>
internal static class Wares
{
    private static readonly SKColor Crust = SKColor.Parse("D8944A"), Stone = SKColor.Parse("A8A0B4");

    /// <summary>A wall with a cannon that shoots bread.</summary>
    public static void AddSiege(Layers layers)
    {
        layers.Add(Polygon.Of([new(-130, 150), new(130, 150), new(130, Legs.Foot), new(-130, Legs.Foot)]), Stone.Mix(Dusk, 0.2f));
        layers.Trim(Curves.Open(new(-130, 153), new(130, 153)), 5, Stone);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-46, 142), (-26, 142), (-6, 142), (-36, 128), (-16, 128), (-26, 114)])
        {
            layers.Add(Curves.Oval(x, y, 11, 9.4f), Crust);
            layers.Cut(Curves.Open(new(x - 5, y - 5), new(x, y - 2), new(x + 5, y - 5)), 1.3f);
        }

        layers.Add(Limb.Along((new(40, 116), 6.4f), (new(64, 101), 5.6f)), Crust);
        foreach (float share in (ReadOnlySpan<float>)[0.4f, 0.7f, 1])
        {
            var at = Limb.Towards(new(40, 116), new(64, 101), share);
            layers.Cut(Curves.Open(at + new SKPoint(-3, -3), at + new SKPoint(2, 3)), 1.2f);
        }

        layers.Add(Limb.Along((new(8, 136), 13), (new(46, 113), 10)), Iron);
        layers.Polish(0.5f);
        layers.Add(Limb.Along((new(39, 106), 3), (new(50, 123), 3)), Gold);
        layers.Add(Curves.Oval(18, 143, 14, 14), Wood);
        layers.Add(Curves.Oval(18, 143, 9, 9), Wood.Mix(Dusk, 0.5f), 0.8f);
        foreach (float way in (ReadOnlySpan<float>)[20, 80, 140])
            layers.Cut(Curves.Open(Limb.From(new(18, 143), way, -10), Limb.From(new(18, 143), way, 10)), 2.4f, Wood);
        layers.Add(Curves.Oval(18, 143, 3.4f, 3.4f), Gold, 0.8f);
    }

    /// <summary>Three small dragons behind a gate. They were never let in.</summary>
    public static void AddRunaways(Layers layers)
    {
        layers.Add(Polygon.Of([new(-140, 160), new(140, 160), new(140, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        foreach (var (x, size, colour) in (ReadOnlySpan<(float, float, string)>)[
            (-39, 0.84f, "D8583C"), (16, 0.94f, "5FA84A"), (71, 0.84f, "8A6AD0"),
        ])
            Countryside.AddDragonet(layers, new(x, 166), size, SKColor.Parse(colour));
    }

    /// <summary>With flowers in place of arrows, which can't miss.</summary>
    public static void AddQuiver(Layers layers)
    {
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[(-62, 4, "F0B83C"), (-50, -6, "E8486A"), (-38, 2, "F4F0FF")])
        {
            layers.Add(Limb.Along((new(x, y), 1.6f), (new(-40, 50), 1.6f)), SKColor.Parse("3E8A3C"), 0.8f);
            Countryside.AddBlossom(layers, new(x, y), 7, SKColor.Parse(colour));
        }

        layers.Add(Limb.Along((new(-48, 28), 11), (new(-22, 96), 9)), Leather);
        layers.Trim(Curves.Open(new(-60, 34), new(-36, 24)), 5, Gold);
    }

    /// <summary>Of flowers, on a stall that opens at noon.</summary>
    public static void AddBuckets(Layers layers)
    {
        SKColor leaf = SKColor.Parse("3E8A3C"), sky = SKColor.Parse("7AA8F0");
        SKColor rose = SKColor.Parse("E8486A"), sun = SKColor.Parse("F0B83C"), snow = SKColor.Parse("F4F0FF");
        layers.Add(Polygon.Of([new(-140, 156), new(240, 156), new(240, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        foreach (var (x, colour, isTulip) in (ReadOnlySpan<(float, SKColor, bool)>)[
            (-45, rose, true), (-2, snow, false), (41, sun, true), (84, sky, false), (127, rose, true),
        ])
        {
            Foliage.AddClump(layers, 5, x, 132, 15, leaf);
            foreach (var (across, y) in (ReadOnlySpan<(float, float)>)[(-11, 118), (11, 119), (0, 110)])
            {
                if (isTulip)
                    Countryside.AddTulip(layers, new(x + across, y), 6, colour);
                else
                    Countryside.AddBlossom(layers, new(x + across, y), 6, colour);
            }

            layers.Add(Polygon.Of([new(x - 18, 134), new(x + 18, 134), new(x + 14, 164), new(x - 14, 164)]), Steel);
            layers.Trim(Curves.Open(new(x - 19, 138), new(x + 19, 138)), 3, Steel.Mix(SKColors.White, 0.4f));
        }
    }
}
