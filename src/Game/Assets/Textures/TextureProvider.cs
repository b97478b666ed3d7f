namespace Game.Assets.Textures;

/// <summary>A pool of bundles with one picture each.</summary>
public sealed class TextureProvider(int capacity) : BundledAssets(capacity)
{
    /// <summary>Calls back with the picture, at once when the pool has it; not at all when its bundle can't be had.</summary>
    public void Request(string url, int version, Action<Texture?>? textureAction) =>
        Bundles.Request(url, version, bundle =>
        {
            if (bundle != null)
                textureAction?.Invoke(bundle.Texture(bundle.Names.FirstOrDefault()));
        });

    public void Release(string url, int version, bool releaseResource) =>
        Bundles.Release(new UrlVersionPair(url, version), releaseResource);
}
