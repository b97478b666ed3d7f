namespace Game.Assets.Audio;

/// <summary>Lets sounds come from the content server.</summary>
internal sealed class AudioBundles : IAudioBundles
{
    private const int Version = 5;

    public string AddressOf(string file) =>
        AssetBundlePathHelper.GetAssetBundlePath(file, AssetBundlePathHelper.PathType.AUDIO, true);

    public IAudioBundle Open(string address) => new SmartAssetBundle(address, Version);
}
