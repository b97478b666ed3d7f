namespace Engine.Storage;

/// <summary>The folder that holds everything the game keeps between runs.</summary>
public static class DataFolder
{
    private static string path = System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Valmoor");

    /// <summary>The full path. Each run can have its own; set it before anything is read.</summary>
    public static string Path
    {
        get => path;
        set => path = System.IO.Path.GetFullPath(value);
    }

    /// <summary>
    /// The full path of a file, named by its path from the data folder or by a full path within it. Names that lead out of the
    /// folder are refused: some of them are built from what a server says.
    /// </summary>
    public static string PathOf(string name)
    {
        string full = System.IO.Path.GetFullPath(name, Path);
        string inside = System.IO.Path.EndsInDirectorySeparator(Path) ? Path : Path + System.IO.Path.DirectorySeparatorChar;
        return full.Length > inside.Length && full.StartsWith(inside, StringComparison.Ordinal)
            ? full
            : throw new ArgumentException($"'{name}' is not a file of the data folder.", nameof(name));
    }
}
