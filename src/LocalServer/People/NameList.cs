using System.Text.Json;
using LocalServer.World;

namespace LocalServer.People;

/// <summary>The words that inhabitants' names are made of.</summary>
internal sealed record NameList(string[] Given, string[] Family, string[] Epithets)
{
    private static readonly NameList Words =
        JsonSerializer.Deserialize<NameList>(File.ReadAllText(DataFiles.PathOf("People", "names.json")), JsonSerializerOptions.Web)!;

    /// <summary>This many different names.</summary>
    public static string[] Deal(int count, Random luck)
    {
        var names = new List<string>();
        while (names.Count < count)
        {
            string given = Any(Words.Given);
            string name = luck.Next(10) switch
            {
                < 2 => given,
                < 5 => $"{given} the {Any(Words.Epithets)}",
                _ => $"{given} {Any(Words.Family)}",
            };
            if (!names.Contains(name))
                names.Add(name);
        }

        return [.. names];

        string Any(string[] words) => words[luck.Next(words.Length)];
    }
}
