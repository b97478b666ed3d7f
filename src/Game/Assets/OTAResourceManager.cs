using System.Collections;

namespace Game.Assets;

/// <summary>Fetches lists of bundles into the download cache before a screen needs them.</summary>
public partial class OTAResourceManager : Component
{
    public const int MaxRequestCount = 5;
    public const float TimeoutForOneFile = 60;

    private static OTAResourceManager? instance_;

    /// <summary>A bundle is there, has failed, or the list has come to its end.</summary>
    public enum Report { End = 0, Done = 1, Failed = 2 }

    public static OTAResourceManager Instance() => instance_ ?? throw new InvalidOperationException("OTAResourceManager has not been instantiated!");

    protected override void Created() => instance_ = this;

    /// <param name="cb">Gets 1 for each bundle that is there, 2 for each that failed, and 0 at the end.</param>
    public void BeginDownloadAndCache(List<OTABundleVO> otaList, Action<int>? cb, bool bCache) { }

    public IEnumerator DownloadAndCache(List<OTABundleVO> otaList, Action<int>? cb, bool bCache) { yield break; }

    public IEnumerator GetCachingTexture(Action<Texture?> callback, string url, int version) { yield break; }

    public void ReleaseAllTexture() { }
}
