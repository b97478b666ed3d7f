namespace Engine.Bundles;

/// <summary>A bundle on its way from the cache or the server. Like every answer it shows at the start of a later frame.</summary>
public sealed class CacheRequest : IOperation, IDisposable
{
    internal CacheRequest(string url)
    {
        Url = url;
    }

    public string Url { get; }

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : Download?.Progress ?? 0;

    /// <summary>How much came from the server; 0 for a bundle that the cache held.</summary>
    public long BytesReceived => Download?.BytesReceived ?? 0;

    /// <summary>Why there is no bundle; null when there is one.</summary>
    public string? Error { get; private set; }

    /// <summary>The bundle, the caller's own to unload.</summary>
    public Bundle? Bundle { get; private set; }

    /// <summary>The download that this request waits for, shared with others for the same address.</summary>
    internal Download? Download { get; set; }

    /// <summary>Gives up: the request is done at once, with an error. The download ends when nobody else waits for it.</summary>
    public void Abort()
    {
        if (IsDone)
            return;

        Finish(null, "The request was given up.");
        Download?.Leave(this);
    }

    /// <summary>Gives up what is under way. The bundle stays its user's.</summary>
    public void Dispose() => Abort();

    internal void Finish(Bundle? bundle, string? error)
    {
        IsDone = true;
        Bundle = bundle;
        Error = error;
    }
}
