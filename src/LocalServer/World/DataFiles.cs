namespace LocalServer.World;

/// <summary>
/// The files that designers edit, in the Data folder of each subsystem. While developing they are read where they are
/// edited, so that a change needs no build; an installed game has them next to the program.
/// </summary>
public static class DataFiles
{
    private const string InstalledFolder = "World";

    /// <summary>Even on Windows, "*points.table" leaves "giftPoints.table" out.</summary>
    private static readonly EnumerationOptions ExactCase = new() { MatchCasing = MatchCasing.CaseSensitive, IgnoreInaccessible = false };

    private static readonly string Root = FindRoot();

    /// <summary>The Data folders of all subsystems.</summary>
    public static IEnumerable<string> Folders =>
        Directory.GetDirectories(Root).Select(folder => Path.Combine(folder, "Data")).Where(Directory.Exists);

    public static string PathOf(string subsystem, string file) => Path.Combine(Root, subsystem, "Data", file);

    /// <summary>The files of all subsystems that match, in a fixed order.</summary>
    public static IEnumerable<string> All(string pattern) =>
        Folders.SelectMany(folder => Directory.GetFiles(folder, pattern, ExactCase)).Order(StringComparer.Ordinal);

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            string source = Path.Combine(folder.FullName, "src", "LocalServer");
            if (File.Exists(Path.Combine(source, "LocalServer.csproj")))
                return source;
        }

        return Path.Combine(AppContext.BaseDirectory, InstalledFolder);
    }
}
