using Artwork.Pictures.Figures;

namespace Artwork.Pictures.People;

/// <summary>Who is painted as a person instead of as an outline, as the files in this folder tell by the figure's name.</summary>
internal static class Cast
{
    private static readonly Lazy<Dictionary<string, string>> lines = new(() => FigureFiles.Read("People"));

    public static IReadOnlyDictionary<string, string> Lines => lines.Value;

    public static Person? Find(string name) => Lines.ContainsKey(name) ? Get(name) : null;

    /// <summary>Who has no line looks as their name would have it, and always the same.</summary>
    public static Person Get(string name)
    {
        string line = Lines.GetValueOrDefault(name, "");
        // Somebody else's name in place of words: the same person, known by another name.
        return line.StartsWith('=') ? Get(line[1..].Trim()) : new Person(name, line);
    }

    /// <summary>The name in a picture's text, which may have blanks.</summary>
    public static string? NameIn(string? text) => text?.Replace(' ', '_');

    /// <summary>A text that changes when the person looks different.</summary>
    public static string? StateOf(string? name)
    {
        if (name is null || !Lines.TryGetValue(name, out string? line))
            return null;
        return line.StartsWith('=') ? StateOf(line[1..].Trim()) : line + string.Concat(new Person(name, line).Figures.Select(ColourBook.StateOf));
    }
}
