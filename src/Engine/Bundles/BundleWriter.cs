using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Bundles;

/// <summary>Packs assets into a bundle.</summary>
public sealed class BundleWriter
{
    private readonly BundleManifest manifest = new();
    private readonly MemoryStream contents = new();

    /// <summary>The asset that stands for the whole bundle: the first, unless another is named here.</summary>
    public string? MainAsset { get; set; }

    /// <summary>
    /// The hash by which lists name the content, for those who list bundles before they make them. Without it the finished
    /// bundle's <see cref="DownloadCache.HashOf"/> is meant.
    /// </summary>
    public string? ListedHash { get; set; }

    /// <summary>Adds an asset. Names are unique, letter case ignored; the kind tells its readers what the bytes are.</summary>
    public BundleWriter Add(string name, string kind, byte[] bytes)
    {
        if (manifest.assets.Exists(asset => asset.name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new ArgumentException($"The bundle holds '{name}' already.", nameof(name));

        manifest.assets.Add(new BundleManifest.Asset
        {
            name = name,
            kind = kind,
            size = bytes.Length,
            hash = Convert.ToBase64String(SHA256.HashData(bytes)),
        });
        contents.Write(bytes);
        return this;
    }

    /// <summary>The finished bundle, signed when a private key is given.</summary>
    public byte[] ToBytes(ECDsa? privateKey = null)
    {
        manifest.main = MainAsset ?? manifest.assets.FirstOrDefault()?.name;
        manifest.listedHash = ListedHash;
        using var bundle = new MemoryStream();
        bundle.Write(BundleManifest.Mark);
        WriteBlock(bundle, Encoding.UTF8.GetBytes(Json.Json.Write(manifest)));
        WriteBlock(bundle, privateKey?.SignData(bundle.ToArray(), HashAlgorithmName.SHA256) ?? []);
        contents.WriteTo(bundle);
        return bundle.ToArray();
    }

    private static void WriteBlock(Stream stream, byte[] block)
    {
        Span<byte> length = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(length, block.Length);
        stream.Write(length);
        stream.Write(block);
    }
}
