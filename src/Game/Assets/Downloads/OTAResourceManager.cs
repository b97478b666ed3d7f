using System.Collections;

namespace Game.Assets.Downloads;

/// <summary>
/// Fetches lists of bundles into the download cache before a screen needs them, one after another. The main scene has
/// the one manager.
/// </summary>
public sealed class OTAResourceManager : Component
{
    public const int MaxRequestCount = 5;
    public const float TimeoutForOneFile = 60;

    // What a list's callback gets.
    public const int ListEnded = 0;
    public const int BundleDone = 1;
    public const int BundleFailed = 2;

    private static OTAResourceManager? instance_;

    private readonly HashSet<string> assetBundleLoading = [];
    private readonly Dictionary<string, Texture?> textureCache = [];

    public static OTAResourceManager Instance() =>
        instance_.OrNone() ?? throw new InvalidOperationException("OTAResourceManager has not been instantiated!");

    public void BeginDownloadAndCache(List<OTABundleVO> otaList, Action<int>? cb, bool bCache) => StartRoutine(DownloadAndCache(otaList, cb, bCache));

    /// <param name="cb">Told of each bundle, and last of the list's end.</param>
    /// <param name="bCache">Keeps the bundles' pictures for <see cref="GetCachingTexture"/>.</param>
    public IEnumerator DownloadAndCache(List<OTABundleVO> otaList, Action<int>? cb, bool bCache)
    {
        while (!DownloadCache.IsReady)
            yield return null;
        foreach (var wanted in otaList)
        {
            bool isThere = textureCache.ContainsKey(wanted.url!);
            if (!isThere)
                yield return Download(wanted.url!, wanted.version, bCache, result => isThere = result);
            cb?.Invoke(isThere ? BundleDone : BundleFailed);
        }

        cb?.Invoke(ListEnded);
    }

    /// <summary>Calls back with a bundle's picture, which stays in memory; not at all when it can't be had.</summary>
    public IEnumerator GetCachingTexture(Action<Texture?> callback, string url, int version)
    {
        while (!DownloadCache.IsReady)
            yield return null;
        if (!textureCache.ContainsKey(url))
            yield return Download(url, version, keepsTexture: true, null);
        if (textureCache.TryGetValue(url, out var picture))
            callback(picture);
    }

    /// <summary>Forgets the pictures and gives up what is under way.</summary>
    public void ReleaseAllTexture()
    {
        StopRoutines();
        assetBundleLoading.Clear();
        textureCache.Clear();
        Resources.UnloadUnused();
    }

    protected override void Created()
    {
        if (instance_.IsAlive())
            throw new InvalidOperationException("can not instantiate more than one!");
        instance_ = this;
    }

    /// <summary>Whoever asks for a bundle that is on its way waits, and then finds it in the cache.</summary>
    private IEnumerator Download(string url, int version, bool keepsTexture, Action<bool>? done)
    {
        while (assetBundleLoading.Count >= MaxRequestCount || assetBundleLoading.Contains(url))
            yield return null;

        assetBundleLoading.Add(url);
        using var request = DownloadCache.Load(url, version);
        for (float left = TimeoutForOneFile; !request.IsDone && left > 0; left -= Clock.FrameTime)
            yield return null;
        assetBundleLoading.Remove(url);

        if (request.Bundle is { } bundle)
        {
            if (keepsTexture)
                textureCache[url] = bundle.Texture(bundle.MainAsset ?? bundle.Names.FirstOrDefault());
            else
                bundle.Unload();
        }

        done?.Invoke(request.Bundle != null);
    }
}
