namespace Engine.Bundles;

/// <summary>
/// Bundles that came from a content server, kept on disk between runs. Each address has one entry, which knows both the
/// version under which the game's data lists the bundle and its hash; either question is answered from it.
/// For the game's own thread only.
/// </summary>
public static class DownloadCache
{
    private static readonly Dictionary<(string Address, bool IsKept), Download> Downloads = [];
    private static Task<CacheIndex>? index;
    private static string? folder;

    /// <summary>
    /// The key that every downloaded bundle must be signed with, as <see cref="Bundle.Open(byte[], string?)"/> takes it.
    /// The host sets it; until then no bundle passes.
    /// </summary>
    public static string PublicKey { get; set; } = "";

    /// <summary>How the content server is reached. The host names its key here when nobody vouches for its certificate.</summary>
    public static WebOptions WebOptions { get; set; } = WebOptions.Default;

    /// <summary>Whether questions are answered without waiting for the disk.</summary>
    public static bool IsReady => IndexTask.IsCompleted;

    private static CacheIndex Index => IndexTask.GetAwaiter().GetResult();

    private static Task<CacheIndex> IndexTask
    {
        get
        {
            if (index == null || !ReferenceEquals(folder, DataFolder.Path))
            {
                folder = DataFolder.Path;
                string path = DataFolder.PathOf("downloads");
                index = Task.Run(() => new CacheIndex(path));
                // Hosts that run faster than real time wait for it, as for all that is under way.
                Web.Web.WhenDone(index, static () => { });
            }

            return index;
        }
    }

    public static bool IsCached(string url, int version) => IsCached(url, new CacheMark(version, null));

    /// <summary>Whether the cache holds the bundle with this hash of 32 hexadecimal digits, as <see cref="HashOf"/> makes it.</summary>
    public static bool IsCached(string url, string hash) => IsCached(url, CacheMark.Of(hash));

    /// <summary>Loads a bundle from the cache, or from the server when the cache lacks this version.</summary>
    public static CacheRequest Load(string url, int version) => Load(url, new CacheMark(version, null));

    /// <summary>
    /// Loads a bundle from the cache, or from the server when the cache lacks this hash. A hash of zeros stands for an
    /// unknown one: the bundle is fetched anew and not kept.
    /// </summary>
    public static CacheRequest Load(string url, string hash) => Load(url, CacheMark.Of(hash));

    /// <summary>The hash by which lists name a bundle whose maker chose no other.</summary>
    public static string HashOf(byte[] bundle) => CacheMark.HashOf(bundle);

    /// <summary>
    /// Forgets the bundles of a name, wherever they came from, letter case and extension ignored. False when some stay
    /// because the disk refused.
    /// </summary>
    public static bool ClearVersions(string name)
    {
        string key = CacheEntry.NameOf(name);
        return Index.Remove(entry => entry.Name == key);
    }

    public static bool ClearAll() => Index.Remove(_ => true);

    private static bool IsCached(string url, CacheMark mark) => Index.Find(url)?.Mark.Answers(mark) == true;

    private static CacheRequest Load(string url, CacheMark mark)
    {
        var request = new CacheRequest(url);
        if (Index.Find(url) is { } entry && entry.Mark.Answers(mark))
            Read(request, entry, mark);
        else
            Fetch(request, mark);
        return request;
    }

    private static void Read(CacheRequest request, CacheEntry entry, CacheMark mark)
    {
        var source = Index;
        string path = source.PathOf(entry);
        string publicKey = PublicKey;
        var reading = Task.Run(() => Bundle.Open(path, publicKey));
        Web.Web.WhenDone(reading, () =>
        {
            if (request.IsDone)
                return;
            if (reading.IsCompletedSuccessfully)
            {
                request.Finish(reading.Result, null);
                return;
            }

            // Damaged or cleared meanwhile: the server still has it.
            Log.Info($"{request.Url} is fetched again: {reading.Exception?.GetBaseException().Message}");
            source.Remove(other => other == entry);
            Fetch(request, mark);
        });
    }

    private static void Fetch(CacheRequest request, CacheMark mark)
    {
        var key = (CacheEntry.AddressOf(request.Url), !mark.IsNone);
        if (Downloads.TryGetValue(key, out var running) && running.Waiting.Count > 0)
        {
            running.Join(request, mark);
            return;
        }

        var target = Index;
        string? file = mark.IsNone ? null : target.NewPath();
        var download = new Download(request.Url, PublicKey, file);
        download.Join(request, mark);
        Downloads[key] = download;
        var work = download.Run();
        Web.Web.WhenDone(work, () =>
        {
            if (Downloads.GetValueOrDefault(key) == download)
                Downloads.Remove(key);
            if (work.IsCompletedSuccessfully && work.Result.IsStored)
                Keep(target, file!, request.Url, download.Mark.Or(new CacheMark(null, work.Result.Hash)));
            foreach (var waiting in download.Waiting)
                waiting.Finish(work.IsCompletedSuccessfully ? work.Result.Bundle.Share() : null, work.Exception?.GetBaseException().Message);
        });
    }

    private static void Keep(CacheIndex target, string file, string url, CacheMark mark)
    {
        try
        {
            target.Adopt(file, url, mark);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The bundle is in memory all the same; the next run clears the file away.
            Log.Warning($"{url} is not kept: {error.Message}");
        }
    }
}
