using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>
/// The colours of skin, wood, metal and all else that figures are made of, from lines such as "wood = 8A5A34". What has a second
/// colour shines by itself, from its heart to its edge.
/// </summary>
internal static class Materials
{
    /// <summary>Stand for the figure's own colour, and for the paler one of its small pieces.</summary>
    public static readonly Tone Own = ToneOf(SKColors.Black), Pale = ToneOf(SKColors.White);

    private static readonly Dictionary<string, SKColor[]> Colours = ColourBook.Lines
        .Where(line => line.Value.StartsWith('='))
        .ToDictionary(line => line.Key, line => line.Value[1..].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(SKColor.Parse).ToArray());

    private static readonly Dictionary<string, Tone> Tones = Colours.ToDictionary(material => material.Key, material => ToneOf(material.Value[0]));

    public static bool Shines(string name) => name is not ("own" or "light") && ColoursOf(name).Length > 1;

    public static (SKColor Heart, SKColor Edge) LightOf(string name) => (ColoursOf(name)[0], ColoursOf(name)[1]);

    public static Tone SurfaceOf(string name) => name switch
    {
        "own" => Own,
        "light" => Pale,
        _ => Tones.GetValueOrDefault(name) ?? throw new FormatException($"Nothing is made of \"{name}\""),
    };

    /// <summary>A colour as it is in light and in shade.</summary>
    public static Tone ToneOf(SKColor middle) =>
        new(middle.Mix(SKColors.White, 0.4f), middle, middle.Mix(SKColor.Parse("2A1040"), 0.5f),
            middle.Mix(SKColor.Parse("1A0E26"), 0.8f), SKColors.White);

    private static SKColor[] ColoursOf(string name) => Colours.GetValueOrDefault(name) ?? throw new FormatException($"Nothing is made of \"{name}\"");
}
