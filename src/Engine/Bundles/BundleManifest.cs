namespace Engine.Bundles;

/// <summary>
/// The head of a bundle. A bundle is, one after another: the mark, the length of the manifest, the manifest as JSON, the
/// length of the signature, the signature of all before, and the assets in the manifest's order. Lengths have four
/// bytes, the lowest first. A bundle holds data only, nothing that runs by itself.
/// </summary>
internal sealed class BundleManifest
{
    public string? main;

    /// <summary>What lists name the content by, 32 hexadecimal digits; none when it is the hash of the whole bundle.</summary>
    public string? listedHash;

    public List<Asset> assets = [];

    public static ReadOnlySpan<byte> Mark => "BUNDLE 1"u8;

    public sealed class Asset
    {
        public string name = "";
        public string kind = "";
        public int size;

        /// <summary>The SHA-256 of the content, in Base64.</summary>
        public string hash = "";
    }
}
