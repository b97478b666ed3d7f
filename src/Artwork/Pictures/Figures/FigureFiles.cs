using System.Security.Cryptography;

namespace Artwork.Pictures.Figures;

/// <summary>The text files that say what figures are made of and what people look like. They lie beside the program.</summary>
internal static class FigureFiles
{
    private static readonly string Root = Path.Combine(AppContext.BaseDirectory, "Figures");

    private static readonly Lazy<string> Hash = new(() => Convert.ToHexString(SHA256.HashData(
        [.. Directory.EnumerateFiles(Root, "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal).SelectMany(File.ReadAllBytes)])));

    /// <summary>Changes with any of the files. Places show so many figures that it would take long to tell which picture has which line.</summary>
    public static string State => Hash.Value;

    /// <summary>The lines of all files in a folder, each as its first word and the rest; a name without a line has none.</summary>
    public static Dictionary<string, string> Read(string folder)
    {
        var lines = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var (_, name, text) in LinesOf(folder))
            lines[name] = text;
        return lines;
    }

    /// <summary>All lines with the file that each stands in.</summary>
    public static IEnumerable<(string File, string Name, string Text)> LinesOf(string folder) =>
        from file in Directory.EnumerateFiles(Path.Combine(Root, folder), "*.txt").Order(StringComparer.Ordinal)
        from line in File.ReadLines(file)
        where line.Length > 0 && line[0] != '#'
        let end = line.IndexOf(' ')
        select (Path.GetFileName(file), end < 0 ? line : line[..end], end < 0 ? "" : line[end..].Trim());
}
