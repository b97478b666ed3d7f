namespace Game.Assets;

/// <summary>A pool of bundles with one picture each.</summary>
public sealed class TextureProvider
{
    private readonly AssetBundleProvider _assetBundleProvider;

    public TextureProvider(int capacity)
    {
        _assetBundleProvider = new AssetBundleProvider(capacity);
        _assetBundleProvider.AssetBundleHasBeenUnloadedHandler += (sender, unloaded) => AssetBundleHasBeenUnloadedHandler?.Invoke(sender, unloaded);
    }

    public event EventHandler<AssetBundleEventArgs>? AssetBundleHasBeenUnloadedHandler;

    public int Capacity
    {
        get => _assetBundleProvider.Capacity;
        set => _assetBundleProvider.Capacity = value;
    }

    /// <summary>Calls back with the picture, at once when the pool has it; not at all when its bundle can't be had.</summary>
    public void Request(string url, int version, Action<Texture?>? textureAction) =>
        _assetBundleProvider.Request(url, version, bundle =>
        {
            if (bundle != null)
                textureAction?.Invoke(bundle.Texture(bundle.Names.FirstOrDefault()));
        });

    public void Release(bool releaseResource) => _assetBundleProvider.Release(releaseResource);

    public void Release(string url, int version, bool releaseResource) =>
        _assetBundleProvider.Release(new UrlVersionPair(url, version), releaseResource);
}
