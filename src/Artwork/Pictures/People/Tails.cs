using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What mermaids and djinns have in place of legs, in the measures of <see cref="Head"/>.</summary>
internal static class Tails
{
    public static bool Replace(Person person) => person.Dress is "stripes" or "vest";

    /// <summary>From the hips down to the ground.</summary>
    public static void Add(Layers layers, Person person, SKColor cloth)
    {
        if (person.Dress == "vest")
        {
            layers.Add(Tail.Along(
                (new(0, 122), 32), (new(6, 156), 25), (new(-8, 192), 17), (new(6, 222), 11), (new(34, 236), 6), (new(52, 226), 2)), person.Skin);
            AddWisps(layers, person.Skin, 122);
            return;
        }

        AddFluke(layers, new(-58, 226), 196, 1, cloth);
        layers.Add(Tail.Along((new(0, 142), 31), (new(7, 160), 26), (new(0, 196), 19), (new(-24, 224), 13), (new(-58, 226), 6)), cloth);
        Scales.Lay(layers, new SKRect(-70, 100, 50, 250), 9);
    }

    /// <summary>A fish's tail that rises beside the body where the picture ends at the hips, or the smoke around them.</summary>
    public static void AddBehind(Layers layers, Person person, SKColor cloth)
    {
        if (person.Dress == "vest")
        {
            AddWisps(layers, person.Skin, 92);
            return;
        }

        layers.IsLoose = true;
        AddFluke(layers, new(-66, 38), 262, 1.15f, cloth);
        layers.Add(Tail.Along((new(10, 140), 30), (new(-34, 136), 25), (new(-66, 110), 17), (new(-76, 74), 10.5f), (new(-66, 38), 6)), cloth);
        Scales.Lay(layers, new SKRect(-100, 30, 20, 170), 9);
        layers.IsLoose = false;
    }

    private static void AddFluke(Layers layers, SKPoint root, float way, float size, SKColor cloth)
    {
        SKPoint F(float along, float across) => Limb.From(Limb.From(root, way, along * size), way + 90, across * size);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Curves.Closed(
                F(-6, 0), F(6, side * 5), F(18, side * 22), F(44, side * 36), F(44, side * 36),
                F(40, side * 14), F(22, side * 1)), cloth.Mix(SKColors.White, 0.25f));
            foreach (var (along, across) in (ReadOnlySpan<(float, float)>)[(36, 30), (36, 20), (30, 11)])
                layers.Cut(Curves.Open(F(6, side * 3), F(along * 0.6f, side * across * 0.5f), F(along, side * across)), 0.7f, cloth.Mix(Dusk, 0.4f));
        }
    }

    private static void AddWisps(Layers layers, SKColor skin, float y)
    {
        foreach (var (side, low, pale) in (ReadOnlySpan<(float, float, float)>)[(-1, 0, 0.2f), (1, 4, 0.3f), (-1, 16, 0.42f), (1, 20, 0.5f)])
            layers.Add(Tail.Along(
                (new(side * 4, y + low + 8), 13), (new(side * 30, y + low + 10), 10), (new(side * 52, y + low - 2), 7),
                (new(side * 58, y + low - 16), 4.4f), (new(side * 49, y + low - 20), 1.6f)), skin.Mix(SKColors.White, pale));
    }
}
