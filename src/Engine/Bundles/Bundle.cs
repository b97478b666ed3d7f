using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Bundles;

/// <summary>An archive of named assets: pictures, sounds, view files, texts. Letter case in names is ignored.</summary>
public sealed partial class Bundle
{
    private readonly Dictionary<string, Content> contents;
    private byte[]? data;

    private Bundle(byte[] data, Dictionary<string, Content> contents, string? mainAsset, string? listedHash)
    {
        this.data = data;
        this.contents = contents;
        MainAsset = mainAsset;
        ListedHash = listedHash;
        Names = [.. contents.Keys];
    }

    /// <summary>The names of all assets in the order in which they were packed.</summary>
    public IReadOnlyList<string> Names { get; }

    public string? MainAsset { get; }

    /// <summary>The hash by which lists name this content, when its maker chose one.</summary>
    public string? ListedHash { get; }

    /// <summary>
    /// Opens a bundle whose every part is sound, and signed by the holder of a key when one is given: the Base64 text of
    /// its SubjectPublicKeyInfo. Anything else is refused by an <see cref="InvalidDataException"/> that says why.
    /// </summary>
    public static Bundle Open(byte[] data, string? publicKey = null)
    {
        if (publicKey == "")
            throw new InvalidDataException("There is no key to check the bundle with.");
        if (!data.AsSpan().StartsWith(BundleManifest.Mark))
            throw new InvalidDataException("This is no bundle.");

        int position = BundleManifest.Mark.Length;
        var manifestText = ReadBlock(data, ref position);
        ReadOnlySpan<byte> signedPart = data.AsSpan(0, position);
        var signature = ReadBlock(data, ref position);
        if (publicKey != null && !IsSigned(signedPart, signature, publicKey))
            throw new InvalidDataException("The bundle is not signed with the expected key.");
        if (!Json.Json.TryRead(Encoding.UTF8.GetString(manifestText), out BundleManifest? manifest))
            throw new InvalidDataException($"The bundle's manifest can't be read: {Json.Json.LastError}");

        return new Bundle(data, Locate(manifest, data, position), manifest.main, manifest.listedHash);
    }

    public static Bundle Open(string path, string? publicKey = null) => Open(File.ReadAllBytes(path), publicKey);

    /// <summary>What an asset is, in the words of whoever packed it; null when there is none of that name.</summary>
    public string? KindOf(string name) => contents.TryGetValue(name, out var content) ? content.Kind : null;

    /// <summary>The bytes of an asset; null when there is none of that name or the bundle has been unloaded.</summary>
    public byte[]? Read(string name) =>
        data != null && contents.TryGetValue(name, out var content) ? data[content.Place] : null;

    /// <summary>
    /// Lets go of the bytes, and of the pictures made from them. Pictures that are to be kept only free their memory, until
    /// somebody draws them again. Sounds, texts and templates stay good.
    /// </summary>
    public void Unload(bool keepsAssets = false)
    {
        data = null;
        foreach (var texture in assets.Values.OfType<Texture>())
        {
            if (keepsAssets)
                texture.Unload();
            else
                texture.Discard();
        }

        assets.Clear();
    }

    /// <summary>The same bundle for another user, who unloads it for himself.</summary>
    internal Bundle Share() => new(data!, contents, MainAsset, ListedHash);

    private static Dictionary<string, Content> Locate(BundleManifest manifest, byte[] data, int position)
    {
        var contents = new Dictionary<string, Content>(StringComparer.OrdinalIgnoreCase);
        foreach (var asset in manifest.assets)
        {
            if (asset.size < 0 || asset.size > data.Length - position)
                throw new InvalidDataException("The bundle is cut short.");

            var place = position..(position + asset.size);
            if (Convert.ToBase64String(SHA256.HashData(data.AsSpan(place))) != asset.hash)
                throw new InvalidDataException($"The asset '{asset.name}' is damaged.");

            contents[asset.name] = new Content(asset.kind, place);
            position = place.End.Value;
        }

        return contents;
    }

    private static ReadOnlySpan<byte> ReadBlock(ReadOnlySpan<byte> data, ref int position)
    {
        var rest = data[position..];
        if (rest.Length < sizeof(int))
            throw new InvalidDataException("The bundle is cut short.");

        int length = BinaryPrimitives.ReadInt32LittleEndian(rest);
        rest = rest[sizeof(int)..];
        if (length < 0 || length > rest.Length)
            throw new InvalidDataException("The bundle is cut short.");

        position += sizeof(int) + length;
        return rest[..length];
    }

    private static bool IsSigned(ReadOnlySpan<byte> signedPart, ReadOnlySpan<byte> signature, string publicKey)
    {
        using var key = ECDsa.Create();
        key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
        return key.VerifyData(signedPart, signature, HashAlgorithmName.SHA256);
    }

    private readonly record struct Content(string Kind, Range Place);
}
