using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What settles on those who stand still.</summary>
internal static class Overgrowth
{
    /// <summary>On a head. They are hungry.</summary>
    public static void AddNest(Layers layers)
    {
        var twig = SKColor.Parse("9A6A3C");
        Countryside.AddBird(layers, new(19, -52), 1.35f, SKColor.Parse("4A90D8"));
        foreach (var (x, y, lean) in (ReadOnlySpan<(float, float, float)>)[(-5, -44, -8), (-28, -46, -14)])
            AddChick(layers, new(x, y), lean);
        layers.Add(Curves.Closed(
            new(-34, -41), new(-14, -35), new(14, -35), new(34, -41), new(31, -26), new(16, -19), new(0, -18), new(-16, -19), new(-31, -26)), twig);
        var chance = new Random(5);
        for (int i = 0; i < 40; i++)
        {
            var at = new SKPoint(chance.NextSingle() * 56 - 28, -36 + chance.NextSingle() * 16);
            float way = (chance.NextSingle() - 0.5f) * 50;
            layers.Cut(Curves.Open(Limb.From(at, way, -8), Limb.From(at, way + 8, 8)), 1.1f, twig.Mix(i % 2 == 0 ? Dusk : Straw, 0.55f));
        }

        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(-22, -30), new(-39, -35)), (new(20, -27), new(38, -28))])
            layers.Add(Limb.Along((from, 2), (to, 1.4f)), twig.Mix(Straw, 0.3f), 0.6f);
    }

    /// <summary>It looks to the right, with its beak wide open.</summary>
    private static void AddChick(Layers layers, SKPoint middle, float lean)
    {
        var (down, beak) = (SKColor.Parse("F8DC6A"), SKColor.Parse("F08030"));
        using var moved = layers.Move(middle, lean);
        layers.Add(Curves.Closed(new(4, -5), new(12, -8), new(12, 0), new(11, 5), new(4, 5)), SKColor.Parse("C83848"), 0.7f);
        layers.Add(Curves.Closed(new(3, -8), new(10, -9), new(17, -8), new(17, -8), new(10, -4), new(4, -2)), beak, 0.8f);
        layers.Add(Curves.Closed(new(3, 3), new(9, 4), new(14, 7), new(14, 7), new(8, 9), new(3, 8)), beak, 0.8f);
        layers.Add(Limb.Along((new(-2, 14), 7.4f), (new(0, 0), 9)), down);
        layers.Add(Tail.Along((new(-2, -8), 1.4f), (new(-5, -13), 1.2f), (new(-10, -13), 0.6f)), down, 0.8f);
        layers.Add(Curves.Oval(2.4f, -2.4f, 3, 3.4f), SKColors.White, 0.7f);
        layers.Tint(Curves.Oval(3.4f, -2.8f, 1.5f, 1.9f), Ink);
    }

    /// <summary>Between a head and the sword beside it, which have been there just as long.</summary>
    public static void AddCobweb(Layers layers)
    {
        var silk = SKColor.Parse("DCE4F4");
        SKPoint hub = new(74, -12), tip = new(100, -48), guard = new(84, -3), nest = new(48, -22), shoulder = new(34, 40);
        SKPoint[] ends = [shoulder, nest, Limb.Towards(nest, tip, 0.45f), tip, new(91, -24), guard, Limb.Towards(guard, shoulder, 0.5f)];
        layers.AddThread(Curves.Open(nest, tip), 0.6f, silk);
        layers.AddThread(Curves.Open(guard, shoulder), 0.6f, silk);
        foreach (var end in ends)
            layers.AddThread(Curves.Open(hub, end), 0.6f, silk);
        foreach (float share in (ReadOnlySpan<float>)[0.4f, 0.76f])
        {
            for (int i = 0; i < ends.Length; i++)
            {
                SKPoint from = Limb.Towards(hub, ends[i], share), to = Limb.Towards(hub, ends[(i + 1) % ends.Length], share);
                layers.AddThread(Curves.Open(from, Limb.Towards(Limb.Towards(from, to, 0.5f), hub, 0.18f), to), 0.5f, silk);
            }
        }
    }

    /// <summary>From the ground up over whoever stands there.</summary>
    public static void AddIvy(Layers layers)
    {
        var leaf = SKColor.Parse("4E9A48");
        SKPoint[][] vines =
        [
            [new(-50, 190), new(-20, 160), new(-26, 130), new(0, 112)],
            [new(40, 190), new(22, 164), new(40, 140), new(24, 118)],
            [new(-52, 200), new(-42, 160), new(-36, 132), new(-44, 106)],
        ];
        foreach (var vine in vines)
        {
            layers.Add(Tail.Along([.. vine.Select((at, i) => (at, 2.4f - i * 0.4f))]), leaf.Mix(Dusk, 0.4f), 0.7f);
            for (int i = 0; i < vine.Length - 1; i++)
            {
                foreach (float share in (ReadOnlySpan<float>)[0.2f, 0.7f])
                    AddLeaf(layers, Limb.Towards(vine[i], vine[i + 1], share), share * 300 + i * 80, 7.4f - i * 0.6f,
                        leaf.Mix(SKColors.White, share * 0.2f));
            }

            AddLeaf(layers, vine[^1], -80, 6, leaf.Mix(SKColors.White, 0.2f));
        }
    }

    private static void AddLeaf(Layers layers, SKPoint middle, float way, float size, SKColor colour)
    {
        SKPoint At(float along, float across) => Limb.From(Limb.From(middle, way, along * size), way + 90, across * size);
        layers.Add(Curves.Closed(
            At(-0.6f, 0), At(-0.9f, 0.9f), At(0, 0.8f), At(0.3f, 1.1f), At(0.7f, 0.4f), At(1.5f, 0), At(1.5f, 0), At(0.7f, -0.4f), At(0.3f, -1.1f),
            At(0, -0.8f), At(-0.9f, -0.9f)), colour, 0.8f);
        layers.Cut(Curves.Open(At(-0.5f, 0), At(1.1f, 0)), 0.7f, colour.Mix(Dusk, 0.4f));
    }
}
