namespace Game.Assets.Bundling;

/// <summary>All loaded bundles of the process, each once, however many pools hold it.</summary>
public sealed class BaseAssetBundleProvider
{
    private static BaseAssetBundleProvider? _instance;

    private readonly Dictionary<UrlVersionPair, SmartAssetBundle> _smartAssetBundles = [];

    /// <summary>Loaded bundles that no pool holds any more. They are the first to go when a pool needs room.</summary>
    private readonly Dictionary<UrlVersionPair, SmartAssetBundle> _nonReferenceAssetBundles = [];

    public static BaseAssetBundleProvider Instance => _instance ??= new BaseAssetBundleProvider();

    /// <summary>A bundle was unloaded; whoever lists it must forget it.</summary>
    public event EventHandler<AssetBundleEventArgs>? AssetBundleHasBeenUnloadedHandler;

    public bool IsLoading => _smartAssetBundles.Values.Any(static bundle => bundle.IsUnderWay);

    public void Request(string url, int version, Action<Bundle?>? action)
    {
        var key = new UrlVersionPair(url, version);
        if (!_smartAssetBundles.TryGetValue(key, out var bundle))
        {
            _smartAssetBundles[key] = bundle = new SmartAssetBundle(url, version);
            bundle.AssetBundleHasBeenUnloadedHandler += (sender, unloaded) =>
            {
                _smartAssetBundles.Remove(key);
                _nonReferenceAssetBundles.Remove(key);
                AssetBundleHasBeenUnloadedHandler?.Invoke(sender, unloaded);
            };
        }

        bundle.Request(action);
    }

    public void AddReferenceCount(string url, int version)
    {
        var key = new UrlVersionPair(url, version);
        if (!_smartAssetBundles.TryGetValue(key, out var bundle))
            throw new InvalidOperationException("Can not add reference to an unexisted resource bundle.");

        bundle.AddReferenceCount();
        _nonReferenceAssetBundles.Remove(key);
    }

    /// <summary>Gives up one reference; true when nobody holds the bundle any more.</summary>
    public bool Release(string url, int version, bool releaseResource)
    {
        var key = new UrlVersionPair(url, version);
        if (!_smartAssetBundles.TryGetValue(key, out var bundle))
        {
            Log.Warning("Can not release an unexisted resource bundle.");
            return true;
        }

        if (!bundle.Release(releaseResource))
            return false;
        if (!releaseResource)
            _nonReferenceAssetBundles.TryAdd(key, bundle);
        return true;
    }

    /// <summary>A loaded bundle that nobody holds, or none.</summary>
    public UrlVersionPair? GetNonReferenceKey() => _nonReferenceAssetBundles.Keys.FirstOrDefault();
}
