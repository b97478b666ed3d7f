namespace Game.Assets.Pools;

/// <summary>A pool of effects: templates that the program brings with it or that come from the content server.</summary>
public sealed class ObjectProvider(int capacity) : BundledAssets(capacity)
{
    private const string LocalFolder = "Effect/";
    private const string RemoteFolder = "effect/";

    /// <summary>Calls back once with the template of this name, or with none when it is neither here nor on the server.</summary>
    public void Request(string url, int version, Action<ViewObject?>? action) =>
        RequestFromLocal(url, action, () => RequestFromRemote(url, version, action));

    /// <summary>Takes the template from the program's own resources.</summary>
    public void RequestFromLocal(string url, Action<ViewObject?>? action, Action notFoundAction)
    {
        if (Resources.Template(LocalFolder + url) is { } template)
            action?.Invoke(template);
        else
            notFoundAction();
    }

    public void RequestFromRemote(string url, int version, Action<ViewObject?>? action) =>
        Bundles.Request(AssetBundlePathHelper.GetPathFromRoot(RemoteFolder + url, true), version, bundle =>
        {
            if (bundle == null)
                Log.Info($"[RequestFromRemote]: ObjectProvider requested [{url}] version: {version} failed!");
            action?.Invoke(bundle?.Template(url));
        });

    public void Release(string url, int version, bool releaseResource) =>
        Bundles.Release(new UrlVersionPair(AssetBundlePathHelper.GetPathFromRoot(RemoteFolder + url, true), version), releaseResource);
}
