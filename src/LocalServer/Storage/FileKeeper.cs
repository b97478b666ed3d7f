using System.Collections.Concurrent;
using Engine.Storage;

namespace LocalServer.Storage;

/// <summary>
/// Keeps the newest content of the server's files and writes it a moment later, so that no answer waits for the disk. A file
/// is whole at all times: the new content gets a name of its own first and then takes the old one's place.
/// </summary>
internal sealed class FileKeeper : IDisposable
{
    private static readonly TimeSpan Pace = TimeSpan.FromSeconds(1);

    private readonly string? folder;
    private readonly Action<string> log;
    private readonly ConcurrentDictionary<string, Func<byte[]>> waiting = new();
    private readonly Lock writing = new();
    private readonly FolderClaim? claim;
    private readonly Timer? timer;

    /// <summary>The disk has refused a file and taken none since, so its next refusals are no news.</summary>
    private bool isRefused;

    /// <param name="folder">None for a server that forgets everything when it ends.</param>
    public FileKeeper(string? folder, Action<string> log)
    {
        this.folder = folder;
        this.log = log;
        if (folder == null)
            return;

        PrivateFile.MakeFolder(folder);
        // Two servers in one folder would overwrite each other's players.
        claim = FolderClaim.TryTake(folder) ?? throw new IOException($"Another server uses {folder}");
        timer = new Timer(_ => Flush(), null, Pace, Pace);
    }

    /// <summary>The file's newest content; null when there is none, or none that the disk can read.</summary>
    public byte[]? Read(string name)
    {
        if (waiting.TryGetValue(name, out var content))
            return content();
        if (folder == null || !File.Exists(PathOf(name)))
            return null;
        try
        {
            return File.ReadAllBytes(PathOf(name));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SetAside(name);
            return null;
        }
    }

    public IEnumerable<string> Names(string pattern) =>
        folder == null ? [] : Directory.EnumerateFiles(folder, pattern).Select(f => Path.GetFileName(f));

    public void Write(string name, Func<byte[]> content)
    {
        if (folder != null)
            waiting[name] = content;
    }

    public void Delete(string name)
    {
        lock (writing)
        {
            waiting.TryRemove(name, out _);
            if (folder != null)
                File.Delete(PathOf(name));
        }
    }

    /// <summary>Puts a file aside that nobody can read, for someone to look at.</summary>
    public void SetAside(string name)
    {
        log($"{name} is damaged and was set aside.");
        Rename(name, name + ".damaged");
    }

    public void Rename(string name, string newName) => File.Move(PathOf(name), PathOf(newName), overwrite: true);

    public void Flush()
    {
        lock (writing)
        {
            foreach (var (name, content) in waiting)
            {
                try
                {
                    PrivateFile.Write(PathOf(name), content());
                    waiting.TryRemove(KeyValuePair.Create(name, content));
                    isRefused = false;
                }
                catch (Exception e) when (e is IOException or UnauthorizedAccessException)
                {
                    if (!isRefused)
                        log($"{name} could not be written, and is tried again: {e.Message}");
                    isRefused = true;
                }
            }
        }
    }

    public void Dispose()
    {
        timer?.Dispose();
        if (folder != null)
            Flush();
        claim?.Dispose();
    }

    private string PathOf(string name) => Path.Combine(folder!, name);
}
