namespace Engine.Storage;

/// <summary>Keeps other programs out of a folder for as long as this one uses it.</summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "in-use";

    /// <summary>Whoever only asks whether a folder is taken mostly holds its file for less.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(2);

    private readonly FileStream file;

    private FolderClaim(FileStream file) => this.file = file;

    /// <summary>Null when another program has the folder.</summary>
    public static FolderClaim? TryTake(string folder)
    {
        while (true)
        {
            try
            {
                return new FolderClaim(Open(folder, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            }
            catch (IOException) when (IsOnlyAskedFor(folder))
            {
                Thread.Sleep(Pause);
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
            using (Open(folder, FileMode.Open, FileAccess.Read, FileShare.ReadWrite))
                return false;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return File.Exists(PathOf(folder));
        }
    }

    public void Dispose() => file.Dispose();

    /// <summary>Nobody holds the file but those who only look at it.</summary>
    private static bool IsOnlyAskedFor(string folder)
    {
        try
        {
            using (Open(folder, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite))
                return true;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static FileStream Open(string folder, FileMode mode, FileAccess access, FileShare share) => new(PathOf(folder), mode, access, share);

    private static string PathOf(string folder) => Path.Combine(folder, FileName);
}
