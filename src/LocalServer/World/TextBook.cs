using System.Text.Json;
using Engine.Text;

namespace LocalServer.World;

/// <summary>
/// The texts of one language by key. Each subsystem brings its own in "texts.en.json" or "NAME.texts.en.json"; what has no translation
/// yet stays English. Keys are dotted, and the client looks them up in lower case.
/// </summary>
public sealed class TextBook
{
    public const string English = "en";

    public static readonly string[] Languages = [English, "de"];

    private readonly SortedDictionary<string, string> texts = new(StringComparer.Ordinal);

    public TextBook(string language)
    {
        Language = language;
        foreach (string source in new[] { English, language }.Distinct())
        {
            var owners = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
            foreach (string file in DataFiles.All($"*texts.{source}.json"))
            {
                foreach (var (key, text) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file))!)
                {
                    if (!owners.TryAdd(key, file))
                        throw new InvalidDataException($"The text \"{key}\" stands in {owners[key]} and again in {file}.");
                    Add(key, text);
                }
            }
        }
    }

    public string Language { get; }

    public string this[string key] => texts[key.ToLowerInvariant()];

    public string? Find(string key) => texts.GetValueOrDefault(key.ToLowerInvariant());

    public void Add(string key, string text) => texts[key.ToLowerInvariant()] = text;

    /// <summary>Fills in the places of a text for good, for clients that ask for it without figures.</summary>
    public void Fill(string key, params object[] values) => Add(key, Format(key, values));

    /// <summary>The text with its places {0}, {1} ... filled in.</summary>
    public string Format(string key, params object[] values)
    {
        string text = this[key];
        for (int i = 0; i < values.Length; i++)
            text = text.Replace("{" + i + "}", Numerals.Write(values[i], Language));
        return text;
    }

    /// <summary>The tree in which the client keeps texts: "common.ok" stands under "common" as "ok".</summary>
    public JsonObject ToTree()
    {
        var root = new JsonObject();
        foreach (var (key, text) in texts)
        {
            string[] parts = key.Split('.');
            var branch = root;
            foreach (string part in parts[..^1])
            {
                if (!branch.TryGetPropertyValue(part, out var next))
                    branch[part] = next = new JsonObject();
                branch = next as JsonObject
                    ?? throw new InvalidDataException($"The text \"{key}\" lies under another text, where no one can find it.");
            }

            branch[parts[^1]] = text;
        }

        return root;
    }
}
