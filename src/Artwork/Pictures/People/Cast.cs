using Artwork.Pictures.Figures;

namespace Artwork.Pictures.People;

/// <summary>Who is painted as a person instead of as an outline, as the files in this folder tell by the figure's name.</summary>
internal static class Cast
{
    private static readonly Lazy<Dictionary<string, string>> lines = new(() => FigureFiles.Read("People"));

    public static IReadOnlyDictionary<string, string> Lines => lines.Value;

    public static Person? Find(string name) => Lines.TryGetValue(name, out string? line) ? new Person(name, line) : null;

    /// <summary>A text that changes when the person looks different.</summary>
    public static string? StateOf(string? name) =>
        name is null || Find(name) is not { } person ? null : Lines[name] + string.Concat(person.Figures.Select(ColourBook.StateOf));
}
