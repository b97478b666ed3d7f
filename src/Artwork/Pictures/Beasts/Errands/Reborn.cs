using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What is seen of a phoenix below its chest: flames for a tail, claws, and the nine stones under which it lay until now.</summary>
internal static class Reborn
{
    public static readonly Errand Errand = new(166, AddBody, AddBefore) { AddOnChest = AddBelly, Bust = 76, Core = IBeastBody.Uncut };

    private static readonly SKColor Stone = SKColor.Parse("A8A0B0"), Fire = SKColor.Parse("EE5A20"), Heart = SKColor.Parse("FFB838"),
        Claw = SKColor.Parse("F0B040");

    /// <summary>Behind its chest.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        Wings.AddFeathers(layers, new(-8, 56), 1.34f, coat.Dark, coat.Tips, spread: 34);
        foreach (var (share, colour) in (ReadOnlySpan<(float, SKColor)>)[(1, Fire), (0.62f, Heart)])
        {
            foreach (var (bend, neck, tip) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
                (new(-46, 104), new(-64, 92), new(-92, 100)), (new(-40, 116), new(-58, 118), new(-84, 134)),
                (new(-26, 120), new(-40, 134), new(-58, 152)),
            ])
                Flames.AddTongue(layers, new(-14, 92), bend, neck, Limb.Towards(neck, tip, share), 14 * share, colour);
        }

        AddStones(layers, 4, 132, 47, 0);
        AddLeg(layers, new(-14, 88), new(-20, 114), coat.Own);
        AddLeg(layers, new(10, 88), new(18, 114), coat.Own);
    }

    /// <summary>Where the chest narrows to the legs.</summary>
    private static void AddBelly(Layers layers, Coat coat)
    {
        for (int i = 1; i >= 0; i--)
            Fur.Hang(layers, coat.Seed + 8 + i, 78 + i * 14, 40 - i * 10, 8, coat.Own.Mix(Dusk, 0.16f + i * 0.06f));
    }

    /// <summary>It stands on the latest ones.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddStones(layers, 5, 140, 43, 4);
        AddTalons(layers, new(-20, 118), 90, 1);
        AddTalons(layers, new(18, 118), 90, 1);
    }

    private static void AddLeg(Layers layers, SKPoint hip, SKPoint ankle, SKColor coat)
    {
        layers.Add(Limb.Along((hip, 13), (Limb.Towards(hip, ankle, 0.6f), 7)), coat.Mix(Dusk, 0.2f));
        layers.Add(Limb.Along((Limb.Towards(hip, ankle, 0.6f), 4), (ankle, 3.8f)), Claw);
    }

    /// <param name="way">In degrees, where they grasp.</param>
    public static void AddTalons(Layers layers, SKPoint ankle, float way, float size)
    {
        foreach (float turn in (ReadOnlySpan<float>)[-52, 52, 0])
        {
            SKPoint joint = Limb.From(ankle, way + turn, 13 * size), tip = Limb.From(joint, way + turn * 0.3f, 9 * size);
            layers.Add(Tail.Along((ankle, 3.8f * size), (joint, 3.4f * size), (tip, 2.6f * size)), Claw, 0.9f);
            layers.Add(Tail.Along((tip, 2.6f * size), (Limb.From(tip, way - turn * 0.2f, 6 * size), 1.8f * size),
                (Limb.From(tip, way - turn * 0.9f, 11 * size),
                0.4f)), Ink.Mix(SKColors.White, 0.2f), 0.9f);
        }
    }

    /// <summary>Each has a flame on it, and some flowers.</summary>
    private static void AddStones(Layers layers, int count, float top, float step, int number)
    {
        for (int i = 0; i < count; i++)
        {
            float x = (i - (count - 1) / 2f) * step + 4, lean = ((i + number) * 7 % 5 - 2) * 1.2f;
            SKPoint At(float across, float down) => new(x + across + lean * (1 - down / 24), top + down);
            layers.Add(Curves.Closed(
                At(-14, 26), At(-14, 26), At(-14, 4), At(-10, -6), At(0, -9), At(10, -6), At(14, 4), At(14, 26), At(14, 26)),
                Stone.Mix(Dusk, number == 0 ? 0.25f : 0.04f));
            layers.Tint(Blaze(At(0, 14), 1), Fire);
            layers.Tint(Blaze(At(0, 14), 0.62f), Heart);
            if ((i + number) % 3 == 1)
                Countryside.AddBlossom(layers, At(9, 21), 2.6f, SKColor.Parse("F8D0E0"));
        }
    }

    /// <summary>Three tongues from one root.</summary>
    private static SKPath Blaze(SKPoint root, float size)
    {
        SKPoint At(float x, float y) => new(root.X + x * size, root.Y - y * size);
        return Curves.Closed(
            At(-7, 0), At(-9, 9), At(-7, 15), At(-7, 15), At(-3, 10), At(1, 21), At(1, 21), At(4, 10), At(8, 14), At(8, 14), At(9, 7), At(7, 0));
    }
}
