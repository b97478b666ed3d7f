using LocalServer.World;

namespace Host;

/// <summary>The game's texts for whoever looks at views without playing: the server's, and those that the client has built in.</summary>
public static class EnglishTexts
{
    private const string BuiltInFile = "Lang/localStrings";

    private static readonly Lazy<TextBook> fromServer = new(() => new TextBook(TextBook.English));
    private static readonly Lazy<Dictionary<string, string>> builtIn = new(ReadBuiltIn);

    public static string? Find(string key) => fromServer.Value.Find(key) ?? builtIn.Value.GetValueOrDefault(key.ToLowerInvariant());

    private static Dictionary<string, string> ReadBuiltIn() =>
        Json.Read<DataLocalStrVO>(Resources.Text(BuiltInFile) ?? "")?.root?.GetValueOrDefault(TextBook.English) ?? [];
}
