namespace Game.Assets.Bundling;

/// <summary>A bundle that is loaded once for all who ask, and knows how many hold it.</summary>
public sealed class SmartAssetBundle(string url, int version) : IAudioBundle
{
    private readonly string _url = url;
    private readonly int _version = version;
    private readonly List<Action<Bundle?>?> _downloadFinishedActions = [];
    private AssetBundleState _state = AssetBundleState.UnLoaded;
    private Routine? download;

    /// <summary>The bundle was unloaded. Pictures from it stay with those who have them.</summary>
    public event EventHandler<AssetBundleEventArgs>? AssetBundleHasBeenUnloadedHandler;

    public Bundle? Bundle { get; private set; }

    public int ReferenceCount { get; private set; }

    /// <summary>A download ends without a word when its scene does.</summary>
    public bool IsUnderWay => _state == AssetBundleState.Loading && download is { IsDone: false } && download.Host.IsAlive();

    /// <summary>
    /// Calls back with the bundle: at once when it is loaded, else when it has come. If it can't be had, the callback
    /// gets none, and the next request tries again.
    /// </summary>
    public void Request(Action<Bundle?>? action)
    {
        _downloadFinishedActions.Add(action);
        if (_state == AssetBundleState.Loaded)
        {
            ResourceBundleReady(Bundle);
        }
        else if (!IsUnderWay)
        {
            _state = AssetBundleState.Loading;
            download = AssetBundleDownloader.RequestAssetBundle(_url, ResourceBundleReady, _ => ResourceBundleReady(null));
        }
    }

    public ViewObject? Template(string name) => Bundle?.Template(name);

    /// <summary>Ends a load, with a bundle or without.</summary>
    public void ResourceBundleReady(Bundle? bundle)
    {
        Bundle = bundle;
        _state = bundle != null ? AssetBundleState.Loaded : AssetBundleState.UnLoaded;

        // Those who are called may ask for the bundle again.
        Action<Bundle?>?[] waiting = [.. _downloadFinishedActions];
        _downloadFinishedActions.Clear();
        foreach (var action in waiting)
            Call(action, bundle);
    }

    public void AddReferenceCount()
    {
        if (_state != AssetBundleState.Loaded)
            throw new InvalidOperationException("Can not add reference to asset bundle which is not loaded.");

        ReferenceCount++;
    }

    /// <summary>Gives up one reference and, when asked and nobody else holds the bundle, unloads it.</summary>
    /// <returns>Whether nobody holds the bundle any more.</returns>
    public bool Release(bool releaseResource)
    {
        if (_state != AssetBundleState.Loaded)
            return false;

        ReferenceCount--;
        if (ReferenceCount > 0)
            return false;
        if (releaseResource)
            Unload();
        return true;
    }

    void IAudioBundle.Release() => Release(true);

    /// <summary>One screen's trouble with a picture is not the others'.</summary>
    private void Call(Action<Bundle?>? action, Bundle? bundle)
    {
        try
        {
            action?.Invoke(bundle);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Taking in {_url}");
        }
    }

    /// <summary>Pools also drop what somebody is looking at, so a picture lasts as long as a widget has it.</summary>
    private void Unload()
    {
        Bundle?.Unload(keepsAssets: true);
        Bundle = null;
        _state = AssetBundleState.UnLoaded;
        AssetBundleHasBeenUnloadedHandler?.Invoke(this, new AssetBundleEventArgs(_url, _version));
    }
}
