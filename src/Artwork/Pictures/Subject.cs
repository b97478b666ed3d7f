using System.Globalization;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>What a painter is to draw: a name and its look, and what follows from the name.</summary>
internal sealed class Subject(string name, Look look, SKTypeface typeface, Func<int, Look?> cardLook)
{
    public string Name { get; } = name;
    public Look Look { get; } = look;
    public SKTypeface Typeface { get; } = typeface;

    /// <summary>The number at the end of the name, or 0.</summary>
    public int Id { get; } = IdOf(name);

    /// <summary>Stays the same for a name in all runs and on all machines.</summary>
    public int Seed { get; } = SeedOf(name);

    public string Glyph => Look.Glyph ?? NameReader.GlyphFor(Name);

    /// <summary>Colours that the recipe asks for, else the kind's own, else some that follow from the name.</summary>
    public Tone Tone(string? usual = null) =>
        Pictures.Tone.Of(Look) ?? (usual == null ? null : Pictures.Tone.Find(usual)) ?? Pictures.Tone.Of(Seed % 360);

    /// <summary>The look of the card that this picture shows.</summary>
    public Look? CardLook => cardLook(Id);

    public static int IdOf(string name)
    {
        var digits = name.AsSpan(name.AsSpan().LastIndexOfAnyExceptInRange('0', '9') + 1);
        return int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out int id) ? id : 0;
    }

    public static int SeedOf(string text)
    {
        uint hash = 2166136261u;
        foreach (char letter in text)
            hash = (hash ^ char.ToLowerInvariant(letter)) * 16777619u;
        hash ^= hash >> 15;
        hash *= 2246822519u;
        return (int)((hash ^ (hash >> 13)) & int.MaxValue);
    }
}
