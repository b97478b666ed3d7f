using Artwork.Pictures.Figures;

namespace Artwork.Pictures.Beasts;

/// <summary>Which beasts are painted instead of drawn as outlines: the file in this folder lists them by the figure's name.</summary>
internal static class Bestiary
{
    private static readonly Lazy<Dictionary<string, string>> Loaded = new(() => FigureFiles.Read("Beasts"));

    public static IReadOnlyDictionary<string, string> Lines => Loaded.Value;

    public static Beast? Find(string name) => Lines.TryGetValue(name, out string? line) ? new Beast(name, line) : null;
}
