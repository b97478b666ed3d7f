namespace Engine.Bundles;

/// <summary>The bundles on disk, one for each address. Used by the game's own thread only, once it is made.</summary>
internal sealed class CacheIndex
{
    private readonly string folder;
    private readonly Dictionary<string, CacheEntry> entries = [];

    /// <summary>Lists the folder and clears away what an earlier run left unfinished.</summary>
    public CacheIndex(string folder)
    {
        this.folder = folder;
        try
        {
            foreach (var file in Directory.CreateDirectory(folder).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc))
            {
                if (CacheEntry.Parse(file.Name) is not { } entry || !entries.TryAdd(entry.Address, entry))
                    file.Delete();
            }
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Not all downloads are at hand: {refusal.Message}");
        }
    }

    public CacheEntry? Find(string url) => entries.GetValueOrDefault(CacheEntry.AddressOf(url));

    public string PathOf(CacheEntry entry) => Path.Combine(folder, entry.FileName);

    /// <summary>A place for a file that is not yet part of the cache.</summary>
    public string NewPath() => Path.Combine(folder, Path.GetRandomFileName());

    /// <summary>Takes a finished file into the cache, in place of what it held for the address.</summary>
    public void Adopt(string file, string url, CacheMark mark)
    {
        var old = Find(url);
        var entry = new CacheEntry(CacheEntry.AddressOf(url), CacheEntry.NameOf(url), mark.Or(old?.Mark ?? default));
        FinishedFile.Move(file, PathOf(entry));
        entries[entry.Address] = entry;
        if (old != null && old != entry)
            File.Delete(PathOf(old));
    }

    /// <summary>Forgets entries. False when the disk refused for some, which then stay.</summary>
    public bool Remove(Predicate<CacheEntry> which)
    {
        bool removedAll = true;
        foreach (var entry in entries.Values.Where(entry => which(entry)).ToList())
        {
            try
            {
                File.Delete(PathOf(entry));
                entries.Remove(entry.Address);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                removedAll = false;
            }
        }

        return removedAll;
    }
}
