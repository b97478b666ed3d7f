namespace Game.Assets.Bundling;

/// <summary>Tells which bundle something happened to.</summary>
public sealed class AssetBundleEventArgs(string url, int version) : EventArgs
{
    public string Url { get; } = url;

    public int Version { get; } = version;
}
