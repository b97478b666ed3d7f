namespace Game.Assets.Bundling;

/// <summary>Hands out what comes in bundles.</summary>
public interface IAssetBundleProvider<out T>
{
    int Capacity { get; set; }

    void Request(string url, int version, Action<T> callback);

    void Release(bool releaseResource);
}
