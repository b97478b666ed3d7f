using Artwork.Pictures.Figures;

namespace Artwork.Pictures.People;

/// <summary>The figures that are painted as people instead of as outlines. The files in this folder list them by name.</summary>
internal static class Cast
{
    private static readonly Lazy<Dictionary<string, string>> Loaded = new(() => FigureFiles.Read("People"));

    public static IReadOnlyDictionary<string, string> Lines => Loaded.Value;

    public static Person? Find(string name) => Lines.ContainsKey(name) ? Get(name) : null;

    /// <summary>Those who stand together under one name; none for a single person.</summary>
    public static Person[] Group(string name) => Others(Lines.GetValueOrDefault(name)) is { Length: > 1 } friends ? [.. friends.Select(Get)] : [];

    /// <summary>Someone without a line looks as their name would have it, and always the same.</summary>
    public static Person Get(string name)
    {
        string line = Lines.GetValueOrDefault(name, "");
        return Others(line) is [var first, ..] ? Get(first) : new Person(name, line);
    }

    /// <summary>The name in a picture's text, which may have blanks.</summary>
    public static string? NameIn(string? text) => text?.Replace(' ', '_');

    /// <summary>The names that a line has in place of words: the same person, known by another name, or several with plus signs between.</summary>
    private static string[] Others(string? line) => line?.StartsWith('=') == true ? line[1..].Split('+', StringSplitOptions.TrimEntries) : [];
}
