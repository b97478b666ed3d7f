using System.Text;

namespace Engine.Storage;

/// <summary>
/// Whole files of the data folder. A file is written beside its place and then moved there, so whoever is stopped in the
/// middle finds the old content, never half of the new. Only the player's own account can read it, for letters and
/// addresses are among them. Names are those of <see cref="DataFolder.PathOf"/>.
/// </summary>
public static class SafeFile
{
    private const string Unfinished = ".new";

    public static bool Exists(string name) => File.Exists(DataFolder.PathOf(name));

    /// <summary>The text of a file, or null when there is none.</summary>
    public static string? ReadText(string name) => Exists(name) ? File.ReadAllText(DataFolder.PathOf(name)) : null;

    /// <summary>The content of a file, or null when there is none.</summary>
    public static byte[]? ReadBytes(string name) => Exists(name) ? File.ReadAllBytes(DataFolder.PathOf(name)) : null;

    public static void WriteText(string name, string text) => WriteBytes(name, Encoding.UTF8.GetBytes(text));

    /// <param name="name">As for all of them.</param>
    /// <param name="bytes">The new content.</param>
    /// <param name="mustLast">
    /// Forces it to the disk first, or a power cut could leave an empty file in the old one's place. Not needed for what is made
    /// again when it is damaged.
    /// </param>
    /// <param name="end">What follows the content, for callers who would copy a large one to add a little.</param>
    public static void WriteBytes(string name, ReadOnlySpan<byte> bytes, bool mustLast = true, ReadOnlySpan<byte> end = default)
    {
        string path = DataFolder.PathOf(name);
        try
        {
            Write(path, bytes, end, mustLast);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            DiskTrouble.Tell(refusal, Path.GetDirectoryName(path)!);
            throw;
        }
    }

    public static void Delete(string name)
    {
        if (Exists(name))
            File.Delete(DataFolder.PathOf(name));
    }

    /// <summary>Deletes the files of a folder, not the folders in it.</summary>
    public static void DeleteFiles(string folder)
    {
        string path = DataFolder.PathOf(folder);
        if (!Directory.Exists(path))
            return;

        foreach (string file in Directory.EnumerateFiles(path))
            File.Delete(file);
    }

    private static void Write(string path, ReadOnlySpan<byte> bytes, ReadOnlySpan<byte> end, bool mustLast)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string unfinished = path + Unfinished;
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            // The mode counts only for a file that is made anew.
            File.Delete(unfinished);
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using (var stream = new FileStream(unfinished, options))
        {
            stream.Write(bytes);
            stream.Write(end);
            stream.Flush(flushToDisk: mustLast);
        }

        FinishedFile.Move(unfinished, path);
    }
}
