namespace Artwork.Pictures;

/// <summary>One line of a recipe file: the names it holds for, the kind of picture and its look.</summary>
/// <param name="Pattern">A name, or a pattern in which * stands for any text.</param>
/// <param name="Source">File and line, for messages.</param>
public sealed record Recipe(string Pattern, string Kind, Look Look, string Source)
{
    public bool IsPattern => Pattern.Contains('*');

    /// <summary>How closely the pattern describes its names: of two that match, the higher one counts.</summary>
    public int Precision => IsPattern ? Pattern.Length : int.MaxValue;

    public bool Matches(string name) =>
        System.IO.Enumeration.FileSystemName.MatchesSimpleExpression(Pattern, name, ignoreCase: true);
}
