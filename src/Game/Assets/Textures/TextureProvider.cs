namespace Game.Assets.Textures;

/// <summary>
/// A pool of bundles with one picture each. A picture that it drops to make room comes back by itself when somebody looks at it.
/// </summary>
public sealed class TextureProvider(int capacity) : BundledAssets(capacity)
{
    /// <summary>Calls back with the picture, at once when the pool has it; not at all when its bundle can't be had.</summary>
    public void Request(string url, int version, Action<Texture?>? textureAction) =>
        Bundles.Request(url, version, bundle =>
        {
            if (bundle == null || textureAction == null)
                return;
            Texture? picture = PictureOf(bundle);
            picture?.Missed = seen => BringBack(picture, url, version, seen);
            textureAction(picture);
        });

    public void Release(string url, int version, bool releaseResource) =>
        Bundles.Release(new UrlVersionPair(url, version), releaseResource);

    private static Texture? PictureOf(Bundle bundle) => bundle.Texture(bundle.Names.FirstOrDefault());

    /// <summary>With more in view than there is room for, some stay away, or they would drive each other out for ever.</summary>
    private void BringBack(Texture dropped, string url, int version, IReadOnlySet<Texture> seen)
    {
        if (!Bundles.Prefer(bundle => PictureOf(bundle) is { } picture && seen.Contains(picture)))
            return;
        dropped.Missed = null;
        Request(url, version, picture =>
        {
            if (picture != null)
                dropped.GiveWayTo(picture);
        });
    }
}
