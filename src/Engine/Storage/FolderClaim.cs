using System.Diagnostics;

namespace Engine.Storage;

/// <summary>Keeps other programs out of a folder for as long as this one uses it.</summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "in-use";

    /// <summary>Whoever only asks whether a folder is taken holds its file for much less.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromMilliseconds(100);

    private static readonly TimeSpan pause = TimeSpan.FromMilliseconds(2);

    private readonly FileStream file;

    private FolderClaim(FileStream file) => this.file = file;

    /// <summary>Null when another program has the folder.</summary>
    public static FolderClaim? TryTake(string folder)
    {
        long start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                return new FolderClaim(new FileStream(PathOf(folder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            }
            catch (IOException) when (Stopwatch.GetElapsedTime(start) < patience)
            {
                Thread.Sleep(pause);
            }
            catch (IOException) when (IsTaken(folder))
            {
                return null;
            }
        }
    }

    public static bool IsTaken(string folder)
    {
        try
        {
            // Several may ask at a time.
            using (File.OpenRead(PathOf(folder)))
                return false;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return File.Exists(PathOf(folder));
        }
    }

    public void Dispose() => file.Dispose();

    private static string PathOf(string folder) => Path.Combine(folder, FileName);
}
