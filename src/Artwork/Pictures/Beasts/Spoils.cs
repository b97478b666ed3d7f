using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>What heroes leave behind.</summary>
internal static class Spoils
{
    private static readonly SKColor Mud = SKColor.Parse("6E4E3A");

    /// <summary>All of it in a ball. Somebody in there gives up.</summary>
    public static void AddBall(Layers layers, SKPoint middle, float radius)
    {
        using var moved = layers.Move(middle, size: radius / 44);
        foreach (var (way, reach) in (ReadOnlySpan<(float, float)>)[(-172, 66), (-128, 70), (-22, 70), (18, 62)])
            AddBlade(layers, way, reach);
        foreach (float way in (ReadOnlySpan<float>)[-150, -54, 40])
            AddHilt(layers, way);
        layers.Add(Limb.Along((new(-8, -36), 1.9f), (new(-14, -70), 1.7f)), Wood, 0.9f);
        layers.Add(Curves.Closed(
            new(-14, -69), new(-14, -69), new(2, -75), new(14, -65), new(28, -69), new(28, -69), new(25, -50), new(12, -48), new(0, -54),
            new(-11, -49), new(-11, -49)), Linen);
        layers.Fold((new(2, -71), new(1, -61), new(2, -53), 4), (new(14, -66), new(14, -57), new(13, -48), 4));
        layers.Add(Curves.Closed(
            new(-40, -22), new(-24, -42), new(0, -46), new(26, -40), new(42, -20), new(46, 4), new(38, 28), new(16, 44), new(-12, 46), new(-36, 30),
            new(-46, 6)), Mud);
        AddBoot(layers, new(36, -8), 62);
        AddShield(layers, new(-22, -20), 20, Red);
        Bones.AddBone(layers, new(-42, 8), new(-16, 26), 4.6f, Bones.Colour);
        AddShield(layers, new(28, 18), 17, SKColor.Parse("3F78C4"));
        AddBoot(layers, new(-12, 20), 150);
        Villagers.AddHelmet(layers, new(14, -16), 1.3f);
        layers.Add(Polygon.Of([new(-34, 2), new(-36, -12), new(-28, -5), new(-22, -16), new(-16, -5), new(-8, -12), new(-10, 2)]), Gold);
        Bones.AddSkull(layers, new(5, 8), 1.4f, SKColor.Parse("FFC040"), new(1, 0.6f), 2);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-9, 2), (-40, 0), (32, 37), (24, 41), (38, -2), (-14, -2)])
            layers.Add(Curves.Oval(x, y, 3.8f, 3.6f), Gold.Mix(SKColors.White, 0.15f), 0.8f);
    }

    private static void AddBlade(Layers layers, float way, float reach)
    {
        SKPoint At(float along, float across) => Limb.From(Limb.From(default, way, along), way + 90, across);
        layers.Add(Polygon.Of([At(30, -4), At(reach - 8, -3.4f), At(reach, 0), At(reach - 8, 3.4f), At(30, 4)]), Steel);
        layers.Tint(Polygon.Of([At(28, 0), At(reach, 0), At(reach - 8, 5), At(28, 5)]), Dusk.Fade(0.3f));
    }

    private static void AddHilt(Layers layers, float way)
    {
        SKPoint At(float along, float across) => Limb.From(Limb.From(default, way, along), way + 90, across);
        layers.Add(Polygon.Of([At(30, -4), At(50, -4), At(50, 4), At(30, 4)]), Steel);
        layers.Add(Limb.Along((At(50, 0), 2.4f), (At(63, 0), 2.4f)), Leather, 0.9f);
        layers.Add(Limb.Along((At(50, -11), 2.5f), (At(50, 11), 2.5f)), Gold, 0.9f);
        layers.Add(Curves.Oval(At(65, 0), 3.8f, 3.8f), Gold, 0.9f);
    }

    private static void AddShield(Layers layers, SKPoint middle, float size, SKColor colour)
    {
        layers.Add(Curves.Oval(middle, size, size * 0.94f), Steel);
        layers.Add(Curves.Oval(middle, size * 0.8f, size * 0.75f), colour, 0.8f);
        layers.Tint(Polygon.Of([
            middle + new SKPoint(-size * 0.16f, -size), middle + new SKPoint(size * 0.16f, -size), middle + new SKPoint(size * 0.16f, size),
            middle + new SKPoint(-size * 0.16f, size),
        ]), Linen);
        layers.Add(Curves.Oval(middle, size * 0.28f, size * 0.28f), Steel, 0.9f);
    }

    /// <param name="way">In degrees, where its leg is.</param>
    private static void AddBoot(Layers layers, SKPoint heel, float way)
    {
        SKPoint toe = Limb.From(heel, way - 90, 13), top = Limb.From(heel, way + 180, 16);
        layers.Add(Limb.Along((heel, 5), (toe, 4)), Leather);
        layers.Add(Limb.Along((top, 6.4f), (heel, 5.4f)), Leather.Mix(SKColors.White, 0.08f));
        layers.Add(Limb.Along((Limb.From(top, way + 90, 5), 2.8f), (Limb.From(top, way - 90, 5), 2.8f)), Leather.Mix(Straw, 0.4f), 0.9f);
    }
}
