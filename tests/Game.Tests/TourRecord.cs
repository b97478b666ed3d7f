namespace Game.Tests;

/// <summary>Which view files each stop of the tour showed when it was last walked. The walks run in several processes, so files keep it.</summary>
internal static class TourRecord
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "tour");

    public static void Write(string stop, IEnumerable<string> views)
    {
        Directory.CreateDirectory(Folder);
        File.WriteAllLines(FileOf(stop), views);
    }

    /// <summary>Null when the stop was never walked here.</summary>
    public static string[]? Read(string stop) => File.Exists(FileOf(stop)) ? File.ReadAllLines(FileOf(stop)) : null;

    private static string FileOf(string stop) => Path.Combine(Folder, stop + ".txt");
}
