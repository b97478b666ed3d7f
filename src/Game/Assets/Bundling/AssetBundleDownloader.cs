using System.Collections;

namespace Game.Assets.Bundling;

/// <summary>
/// Fetches bundles and small files from the content server. Answers come on a later frame; what is under way ends without
/// one when the scene does.
/// </summary>
public sealed class AssetBundleDownloader : Component
{
    private static AssetBundleDownloader? _instance;

    public static AssetBundleDownloader Instance
    {
        get
        {
            if (!_instance.IsAlive())
                _instance = World.FindComponent<AssetBundleDownloader>()
                    ?? new ViewObject(nameof(AssetBundleDownloader), World.Root).Add<AssetBundleDownloader>();
            return _instance;
        }
    }

    /// <summary>Where the player sees how a download is going, if the screen has such a place.</summary>
    private static DownloadView? m_downloadView => ModuleTransitionView.Instance?.DownloadView;

    /// <summary>
    /// Loads a bundle from the download cache, or from the server when its listed hash has changed. A file that isn't an
    /// intact bundle counts as a failure.
    /// </summary>
    /// <returns>The routine that calls back; it ends early when the scene does.</returns>
    public static Routine RequestAssetBundle(
        string url, Action<Bundle> assetBundleAction, Action<string>? errorCallback = null, bool showDownloadView = false) =>
        Instance.StartRoutine(
            Request(url.ToLowerInvariant(), isCached: true, assetBundleAction, errorCallback, showDownloadView ? m_downloadView : null));

    /// <summary>The same without the download cache: always the server's newest.</summary>
    public static Routine RequestAssetBundleWithoutCache(string url, Action<Bundle> callback, Action<string>? errorCallback = null) =>
        Instance.StartRoutine(Request(url.ToLowerInvariant(), isCached: false, callback, errorCallback, null));

    /// <summary>Takes a template out of a loaded bundle; the callback gets none when the bundle has no such template.</summary>
    public static void LoadAssetAsync(Bundle? assetBundle, string assetName, Action<ViewObject?>? callback)
    {
        if (assetBundle == null)
            Log.Info($"{assetName} is null ");
        else
            Instance.StartRoutine(LoadAsset(assetBundle, assetName, callback));
    }

    /// <summary>Loads bundles one after another; the list has an entry for each address, none where the download failed.</summary>
    public static void DownloadMulti(IReadOnlyList<string> urls, Action<List<Bundle?>>? callback) =>
        Instance.StartRoutine(LoadAll(urls, callback));

    /// <summary>Fetches a file. The callback runs only when that went well.</summary>
    public static WebRequest WebRequest(string url, Action<WebRequest>? callback)
    {
        url = url.ToLowerInvariant();
        Log.Info($"WebRequestTask {url}");
        var request = Web.Get(url, DownloadCache.WebOptions);
        Instance.StartRoutine(Fetch(request, callback));
        return request;
    }

    private static IEnumerator Request(string url, bool isCached, Action<Bundle> done, Action<string>? failed, DownloadView? view)
    {
        yield return BeReady(isCached);
        var listed = isCached ? AssetBundleManager.GetAssetBundleHash(url) : AssetBundleManager.Empty;
        view?.Begin(listed.HashText);
        var request = DownloadCache.Load(url, listed.HashText);
        while (!request.IsDone)
        {
            view?.UpdateSlider(request.Progress, (ulong)request.BytesReceived);
            yield return null;
        }

        view?.UpdateSlider(1, (ulong)request.BytesReceived);
        yield return null;
        if (request.Bundle is { } bundle)
        {
            done(bundle);
            yield break;
        }

        Log.Info($"{url} can't be had: {request.Error}");
        failed?.Invoke(request.Error!);
    }

    private static IEnumerator LoadAsset(Bundle bundle, string name, Action<ViewObject?>? callback)
    {
        yield return null;
        callback?.Invoke(bundle.Template(name));
    }

    private static IEnumerator LoadAll(IReadOnlyList<string> urls, Action<List<Bundle?>>? callback)
    {
        yield return BeReady(needsList: true);
        var bundles = new List<Bundle?>(urls.Count);
        foreach (string url in urls)
        {
            var request = DownloadCache.Load(url, AssetBundleManager.GetAssetBundleHash(url).HashText);
            yield return request;
            bundles.Add(request.Bundle);
        }

        yield return null;
        callback?.Invoke(bundles);
    }

    private static IEnumerator Fetch(WebRequest request, Action<WebRequest>? callback)
    {
        yield return request;
        if (request.Error == null)
            callback?.Invoke(request);
        else
            Log.Warning($"{request.Url} can't be had: {request.Error}");
    }

    /// <summary>Without the list of bundles nothing could be kept, and a cache that is still being opened would hold up the frame.</summary>
    private static IEnumerator BeReady(bool needsList)
    {
        while ((needsList && AssetBundleManager.IsFetching) || !DownloadCache.IsReady)
            yield return null;
    }
}
