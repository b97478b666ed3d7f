namespace Game.Assets.Bundling;

/// <summary>Fetches bundles anew each time and keeps them until all are released.</summary>
public sealed class SimpleAssetBundleProvider : IAssetBundleProvider<Bundle>
{
    private readonly List<Bundle> m_assetBundleList = [];

    public int Capacity { get; set; }

    /// <summary>Calls back once the bundle has come; a failure is logged.</summary>
    public void Request(string url, int version, Action<Bundle> callback) =>
        AssetBundleDownloader.RequestAssetBundleWithoutCache(
            url, bundle => OnResponseSuccessed(bundle, callback), error => OnResponseError($"{url}: {error}"));

    /// <summary>Unloads all bundles that were handed out.</summary>
    public void Release(bool releaseResource)
    {
        foreach (var bundle in m_assetBundleList)
            bundle.Unload();
        m_assetBundleList.Clear();
    }

    private static void OnResponseError(string error) => Log.Warning(error);

    private void OnResponseSuccessed(Bundle bundle, Action<Bundle> callback)
    {
        m_assetBundleList.Add(bundle);
        callback(bundle);
    }
}
