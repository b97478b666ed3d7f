namespace LocalServer.World;

/// <summary>
/// What the things of one table are called and the line that is said about each, in every language: "cards.en.table" and
/// its translations.
/// </summary>
public sealed class Names
{
    private readonly Dictionary<string, Dictionary<int, Entry>> languages = [];

    public Names(string subsystem, string table)
    {
        foreach (string language in TextBook.Languages)
        {
            languages[language] = DataRow.Read(DataFiles.PathOf(subsystem, $"{table}.{language}.table"))
                .ToDictionary(row => row.Number("id"), row => new Entry(row["name"], row["line"]));
        }
    }

    /// <summary>The entry in this language, or else in English.</summary>
    public Entry this[int id, string language] => languages[language].GetValueOrDefault(id) ?? languages[TextBook.English][id];

    public sealed record Entry(string Name, string Line);
}
