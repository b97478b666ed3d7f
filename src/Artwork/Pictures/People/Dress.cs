using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>Neck, shoulders and what covers them, in the measures of <see cref="Head"/>.</summary>
internal static class Dress
{
    /// <summary>Where the picture of a bust ends below, and of someone whose arms are seen.</summary>
    public const float Foot = 66, Waist = 106;

    public static void Add(Layers layers, Person person, SKColor cloth, bool isBust)
    {
        float neck = NeckOf(person);
        layers.Add(Curves.Closed(new(-neck, 12), new(neck + 2, 12), new(neck + 1, 34), new(neck + 7, 44), new(0, 62), new(-neck - 7, 44), new(-neck - 1, 34)), person.Skin);
        layers.Tint(Curves.Closed(new(-20, 10), new(24, 10), new(24, 40), new(9, 44), new(2, 36), new(-13, 29)), person.Skin.Mix(SKColor.Parse("5A2038"), 0.42f));
        new Garment(layers, person, cloth, isBust).Add();
    }

    /// <summary>Half its width.</summary>
    public static float NeckOf(Person person) => (person.IsWoman ? 7.5f : 10.5f) + person.Build * 1.2f - (person.Age == 0 ? 1.5f : 0);

    /// <summary>From the middle to the tip of a shoulder.</summary>
    public static float WidthOf(Person person) => (person.IsWoman ? 39 : 45) + person.Build * 5 - (person.Age == 0 ? 9 : 0);

    /// <summary>With the folds of the cloth below it.</summary>
    public static void AddBelt(Layers layers, Person person)
    {
        if (person.Dress is "apron" or "barrel" || Tails.Replace(person))
            return;
        float waist = (person.IsWoman ? 27 : 32) + person.Build * 6.6f;
        foreach (float x in (ReadOnlySpan<float>)[-0.62f, -0.2f, 0.36f, 0.7f])
            layers.Cut(Curves.Open(new(x * waist, 108), new(x * waist * 1.08f, 122), new(x * waist * 1.12f, 134)), 0.9f);
        layers.Add(Polygon.Of([new(-waist, 94), new(0, 99), new(waist, 94), new(waist + 1, 102), new(0, 107), new(-waist - 1, 102)]), Leather);
        layers.Add(Polygon.Of([new(3, 96), new(13, 95), new(13, 107), new(3, 108)]), Gold);
    }
}
