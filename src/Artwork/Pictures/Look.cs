using System.Globalization;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>How a picture should look. What is left out is up to its kind or follows from its name.</summary>
public sealed record Look
{
    /// <summary>Main motif: an icon's name.</summary>
    public string? Glyph { get; init; }

    /// <summary>A smaller motif beside or behind the main one.</summary>
    public string? Second { get; init; }

    /// <summary>Colour angle, 0 red, 60 yellow, 120 green, 240 blue.</summary>
    public float? Hue { get; init; }

    /// <summary>A named set of colours; it takes precedence over the hue.</summary>
    public string? Tone { get; init; }

    public SKSizeI Size { get; init; }
    public PictureState State { get; init; }
    public PictureFrame Frame { get; init; }

    /// <summary>Quarter or other turns of the motif, in degrees clockwise.</summary>
    public float Turn { get; init; }

    public int Stars { get; init; }

    /// <summary>How far a card has evolved, from 1 on.</summary>
    public int Form { get; init; } = 1;

    public int Clan { get; init; }
    public string? Text { get; init; }

    /// <summary>The layers of a background, from back to front.</summary>
    public IReadOnlyList<string> Parts { get; init; } = [];

    /// <summary>What a world map is drawn around.</summary>
    public IReadOnlyList<Charts.Spot> Places { get; init; } = [];

    /// <summary>This look in a colour as tables give it: the name of a tone, or a hue.</summary>
    public Look In(string colour) => Pictures.Tone.Find(colour) == null
        ? this with { Hue = float.Parse(colour, CultureInfo.InvariantCulture), Tone = null }
        : this with { Tone = colour };
}
