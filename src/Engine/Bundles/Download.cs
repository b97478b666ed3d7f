namespace Engine.Bundles;

/// <summary>One download of a bundle for all who asked for its address meanwhile.</summary>
internal sealed class Download(string url, string publicKey, string? file)
{
    private readonly Transfer transfer = new(new WebCall(url, null, null, DownloadCache.WebOptions));
    private readonly List<CacheRequest> waiting = [];

    public float Progress => transfer.Progress;

    public long BytesReceived => transfer.Received;

    public IReadOnlyList<CacheRequest> Waiting => waiting;

    /// <summary>What the askers know about the bundle, the first one first.</summary>
    public CacheMark Mark { get; private set; }

    /// <summary>Fetches the bundle, checks it and puts it into the file, if there is one. All of it off the game's thread.</summary>
    public async Task<Outcome> Run()
    {
        // An answer may be there at once; what follows is still no work for a frame.
        var answer = await transfer.Run().ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        if (answer.Error != null)
            throw new HttpRequestException(answer.Error);

        var bundle = Bundle.Open(answer.Body, publicKey);
        return new Outcome(bundle, bundle.ListedHash ?? CacheMark.HashOf(answer.Body), file != null && TryWrite(file, answer.Body));
    }

    public void Join(CacheRequest request, CacheMark mark)
    {
        request.Download = this;
        waiting.Add(request);
        Mark = Mark.Or(mark);
    }

    public void Leave(CacheRequest request)
    {
        if (waiting.Remove(request) && waiting.Count == 0)
            transfer.Cancel();
    }

    /// <summary>A full disk costs the cache a bundle, not the player.</summary>
    private static bool TryWrite(string file, byte[] bytes)
    {
        if (!DiskRoom.HasSpare(Path.GetDirectoryName(file)!))
            return false;
        try
        {
            File.WriteAllBytes(file, bytes);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A bundle is not kept: {error.Message}");
            return false;
        }
    }

    public sealed record Outcome(Bundle Bundle, string Hash, bool IsStored);
}
