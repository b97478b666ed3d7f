using System.Collections;

namespace Game.Asleep.Hotfix;

/// <summary>Loads one bundle that belongs to its user alone, and one asset of it.</summary>
public sealed class AssetBundleLoader
{
    private Bundle? assetBundle;

    /// <summary>What the last load brought: a <see cref="Texture"/> or a template; none when it failed.</summary>
    public object? Obj { get; private set; }

    /// <summary>
    /// A routine to wait for. Without an asset's name it takes the bundle's main asset. The server's newest is fetched
    /// whatever the version.
    /// </summary>
    public IEnumerator LoadBundle<T>(string url, int version, string? assetName, string? assetPath) where T : class
    {
        Obj = null;
        while (!DownloadCache.IsReady)
            yield return null;

        var request = DownloadCache.Load(url, AssetBundleManager.Empty.HashText);
        yield return request;
        if (request.Bundle is not { } loaded)
        {
            Log.Info($"{url} can't be had: {request.Error}");
            yield break;
        }

        Destroy();
        assetBundle = loaded;
        Obj = loaded.Load(string.IsNullOrEmpty(assetName) ? loaded.MainAsset : assetName) as T;
    }

    /// <summary>Unloads the bundle with all that came from it.</summary>
    public void Destroy()
    {
        assetBundle?.Unload();
        assetBundle = null;
    }
}
